/** What powers do under a condition: importing this file fills the tables and attaches the rules of the texts. */

import { forEveryone } from '../everyone';
import './alchemist';
import './barbarian';
import './bard';
import './battle-herald';
import './bloodlines';
import './cavalier';
import './cleric';
import './conditions';
import './core-prestige-classes';
import './creature-abilities';
import './curses-and-hexes';
import './druid';
import './elemental-mysteries';
import './energy-wards';
import './favoured-classes';
import './feats';
import './fighter';
import './hellknight';
import './inquisitor';
import './items';
import './ki-pool';
import './monk';
import './mysteries';
import './paladin';
import './prestige-classes';
import './ranger';
import './rogue';
import { genTxtCases } from './sections';
import './spell-effects';
import { genTxtSorts } from './spells';
import './summoner';
import './traits';
import './unarmed-feats';
import './wild-empathy';
import './wizard';

// The imports above run first, so the tables are filled before any of these rules is called. Each
// column passes its own name to genTxtCases, and that name has to match the one given to
// situational. The spell texts have a generator of their own that needs only the context. A new
// file of rules needs an import above, or its situational calls may never run.
forEveryone({
  txtJS: (c) => genTxtCases(c, 'txtJS'),
  txtCA: (c) => genTxtCases(c, 'txtCA'),
  txtComp: (c) => genTxtCases(c, 'txtComp'),
  txtComb: (c) => genTxtCases(c, 'txtComb'),
  txtRes: (c) => genTxtCases(c, 'txtRes'),
  txtMan: (c) => genTxtCases(c, 'txtMan'),
  txtSorts: genTxtSorts,
});
