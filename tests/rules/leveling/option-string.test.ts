/*
 * Pins how changeOptionBazLvl merges the choices of a new level into the text that a character
 * keeps in option_baz. That text holds entries of a name, a colon and a value, framed by double
 * underscores, and the name decides whether a new value is appended, replaces the old one or is
 * added to it. Each row gives the stored text, the choices and the text expected afterwards.
 */
import { expect, it } from 'vitest';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import { Perso } from '../../../src/model/perso';
import { changeOptionBazLvl } from '../../../src/rules/leveling/option-string';

/**
 * Keys count from 1 and places left out become 0, so { 2: 1 } gives 0_1_0 and so on up to 44
 * numbers.
 */
const terrains = (chosen: Record<number, number>) => Array.from({ length: 44 }, (_, i) => chosen[i + 1] ?? 0).join('_');

// A community gains 2 for each mention: Sandpoint twice gives 4, and one more beside Magnimar
// gives 6 and 2. In the last row the empty place in 12__14 is filled with 0, because two
// underscores in a row would end the entry.
it.each<[string, string, Partial<NouveauPerso>, string]>([
  ['a level without choices changes nothing', '__loveLost:3__', {}, '__loveLost:3__'],
  ['lists go on', '__talents:4012,__', { talents: '3996,' }, '__talents:4012,3996,__'],
  [
    'a second choice stands beside the first',
    '__forceDeVolonte:Charms__',
    { forceDeVolonte: 'Patterns' },
    '__forceDeVolonte:Charms_Patterns__',
  ],
  [
    'a new choice takes the place of the old one',
    '__maitre_darme:12__loveLost:3__',
    { maitre_darme: '5' },
    '__maitre_darme:5__loveLost:3__',
  ],
  ['numbers, too', '__loveLost:3__', { loveLost: 8 }, '__loveLost:8__'],
  [
    'new names stand in an order of their own',
    '',
    { arcanes: '7,', tacticien: '9,', loveLost: 3 },
    '__tacticien:9,__loveLost:3__arcanes:7,__',
  ],
  [
    'favoured terrains add up, each by itself',
    `__envPred:${terrains({ 2: 1 })}__`,
    { envPred: terrains({ 2: 1, 3: 1 }) },
    `__envPred:${terrains({ 2: 2, 3: 1 })}__`,
  ],
  ['the first adaptation', '', { adaptation: '3793_7' }, '__adaptation:3793_7,__'],
  [
    'the newest one comes first',
    '__adaptation:3793_7,__',
    { adaptation: '3793_5/3791_6' },
    '__adaptation:3793_5,7,/3791_6,__',
  ],
  ['a community that is known twice as well', '', { comPred: 'Sandpoint_Sandpoint' }, '__comPred:Sandpoint_4__'],
  [
    'a further one, and a bonus for the first',
    '__comPred:Sandpoint_4__',
    { comPred: 'Magnimar_Sandpoint' },
    '__comPred:Sandpoint_6,Magnimar_2__',
  ],
  [
    'a code with a gap ends no choice',
    '__loveLost:3__',
    { accesSortsSup: '12__14' },
    '__loveLost:3__accesSortsSup:12_0_14__',
  ],
])('%s', (_, option_baz, chosen, expected) => {
  const character = new Perso({ option_baz });
  // Changes the character in place, so the result is read from option_baz.
  changeOptionBazLvl(character, new NouveauPerso(chosen));
  expect(character.option_baz).toBe(expected);
});
