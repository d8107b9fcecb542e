/** The two fields that name a character's classes with their levels. */

import { Perso } from '../../model/perso';
import { fullClassLine, shortClassLine } from '../texts/class-lines';

Perso.alwaysRules({ txt_classes: fullClassLine, txt_classes2: shortClassLine });
