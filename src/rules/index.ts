/**
 * The rules attach themselves to the record types: importing this file makes every computed field work. A record
 * that is created before its rules are there keeps what it is given.
 */

import { getLa } from '../app/studied';
import { Monstre } from '../model/monstre';
import { headItemsIn } from '../model/objet';
import './attacks';
import './bonuses';
import './creatures';
import './information';
import './items';
import './levels/companion-levels';
import './powers/character-powers';
import './slots/allies';
import './situational';
import './skills';
import './spells';
import './stats';
import './variables';

// The catalogues are shared by all characters: the headings of items follow the language in use, and so does a
// creature until it is worked out in a slot.
headItemsIn(getLa);
Monstre.alwaysRules({ langue: (_, given) => given || getLa() });
