/** Creatures are worked out as characters are, but for these rules: importing this file attaches them. */

import './ability-scores';
import './base-creature';
import './belongings';
import './challenge-rating';
import './class-line';
import './healing';
import './hit-dice';
import './kind';
import './natural-attacks';
import './owned-powers';
import './senses';
import './size';
import './skills';
import './special-abilities';
import './speeds';
import './spell-like-abilities';
import './spells';
