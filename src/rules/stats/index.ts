/** The statistics of a character: importing this file attaches their rules. */

import './abilities';
import './added-powers';
import './alignment-and-languages';
import './armour-class';
import './base-attack-and-initiative';
import './class-features';
import './class-lines';
import './damage-reduction';
import './encumbrance';
import './hit-points';
import './immunities';
import './manoeuvres';
import './pictures';
import './proficiency';
import './race-and-type';
import './saving-throws';
import './senses';
import './size-and-reach';
import './speeds';
import './worn-state';
