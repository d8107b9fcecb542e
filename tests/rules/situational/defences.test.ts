/*
 * Checks what powers tell about saving throws and armour class, in two tables run by cases. A row
 * sets just the facts its rule depends on, and neighbouring rows often push one power past a
 * condition, so that part of the text or all of it falls away. Where a French text is given it
 * must match to the letter, HTML entities included.
 */
import { cases } from './told';

const fighter = 5;
const rogue = 11;
const inquisitor = 15;
const sorcerer = 4;
const dwarf = 7;

// Typed options for 7618 count by position: the first gets +4, the second +2. They are escaped,
// and their ' ## ' and ' - ' become blanks, since those marks would otherwise start a new entry or
// heading. For 5797 the entered value has two parts, an amount and an alignment: '4/1' gives 5
// points against the lawful, while 7 names no alignment and leaves the text empty.
cases('saving throws', 'txtJS', [
  ['trap sense', 1213, { levels: { [rogue]: 6 } }, 'Traps - +2 on Reflex saves'],
  [
    'dwarven rogues know stone traps',
    1213,
    { levels: { [rogue]: 6 }, record: { race: dwarf, classe_pred1: rogue, bonspe_pred1: '4' } },
    'Traps - +2 on Reflex saves, +4 regarding stone traps.',
    'Pi&egrave;ges - +2 aux jets de R&eacute;flexes, +4 avec des pi&egrave;ges de pierre.',
  ],
  ['courage is naked', 1248, { levels: { 1: 3 }, record: { typ_armure_portee: 1 } }, ''],
  [
    'an evil judgment is profane',
    5014,
    { levels: { [inquisitor]: 10 }, record: { alignement: 'LE' } },
    'Curses - +3 (profane) ## Diseases - +3 (profane) ## Poison - +3 (profane)',
    'Mal&eacute;dictions - +3 (malfaisance) ## Maladies - +3 (malfaisance) ## Poison - +3 (malfaisance)',
  ],
  ['no judgment while stunned', 5014, { levels: { [inquisitor]: 10 }, has: [1275] }, ''],
  [
    'the earliest force of will is the strongest',
    7618,
    { record: { option_baz: '__forceDeVolonte:Fear effects_Charms__' } },
    'Fear effects - +4 ## Charms - +2',
    'Effets de terreur - +4 ## Charmes - +2',
  ],
  [
    'what came in with a character is shown, not run',
    7618,
    { record: { option_baz: '__forceDeVolonte:<b>a ## b - c__' } },
    '&lt;b&gt;a b c - +2',
  ],
  [
    'two aspects to ignore',
    7634,
    { owns: [7633, 7636] },
    'Aligned effects - you may choose to ignore the good and the lawful aspects of your alignment for determining alignment-based magical effects.',
  ],
  ['without a poison there is no immunity', 6808, {}, 'Poison - +2 (trait)'],
  [
    'resistance to corruption grows in steps of five',
    5797,
    { entered: { 5797: '4/1' } },
    'Corruption Resistance - you take 5 less points of damage from effects that specifically harm lawful creatures',
  ],
  ['but needs an alignment', 5797, { entered: { 5797: '4/7' } }, ''],
]);

// The same two owned powers serve 5518 and 5519: the first names aberrations, the second finds
// nothing left to name. Power 1373 falls from +8 to +4 once typ_armure_portee is 3. A penalty must
// come out as a plain -2, with no plus sign before it.
cases('armour class', 'txtCA', [
  [
    'favoured enemies: one for each step',
    5518,
    { owns: [3771, 3801] },
    'Favored Enemies - +2 (dodge) against attacks of aberrations',
    'Ennemis jur&eacute;s - +2 (esquive) contre les attaques des aberrations',
  ],
  ['nothing against other enemies', 5519, { owns: [3771, 3801] }, ''],
  [
    'an unusual anatomy has no weak spots at level 20',
    3282,
    { levels: { [sorcerer]: 20 }, record: { lignage: 65 } },
    '',
  ],
  [
    'enhanced mobility',
    1373,
    { owns: [4088] },
    'AO - +8 (dodge) against AO caused when you move out of or within a threatened area',
  ],
  [
    'is lost in heavy armour',
    1373,
    { owns: [4088], record: { typ_armure_portee: 3 } },
    'AO - +4 (dodge) against AO caused when you move out of or within a threatened area',
  ],
  [
    'signs are tidied',
    6412,
    { levels: { [fighter]: 5 } },
    'Ranged attacks - -2 (dodge)',
    'Attaques &agrave; distance - -2 (esquive)',
  ],
]);
