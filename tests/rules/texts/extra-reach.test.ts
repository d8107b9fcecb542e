/*
 * Checks the note on attacks that reach further than the creature itself, and the names of the
 * evolutions that can cause it.
 */
import { expect, it } from 'vitest';
import { idToNameEvo } from '../../../src/rules/texts/evolution-names';
import { genAjAllonge } from '../../../src/rules/texts/extra-reach';
import { creature, type Who } from '../creature';

it.each([
  ['no other reach', {}, undefined, ''],
  ['an old dragon', { allonge: 15, typ_taille_temp: 9 }, { dragon_veritable: true }, ' (25 ft with bite)'],
  ['a kraken', { allonge: 15 }, { nom_FR: 'Kraken' }, ' (30 ft with arm, 45 ft with tentacle)'],
  ['spirits that reach no further', { allonge: 5, pouvoirs_du_perso: '6068,' }, undefined, ''],
  [
    'a tongue, in French',
    { allonge: 0, pouvoirs_du_perso: '2460,', langue: 'francais' },
    undefined,
    ' (3 m avec la langue)',
  ],
] as [string, Who['record'], Who['bestiary'], string][])('%s', (_, record, bestiary, expected) => {
  expect(genAjAllonge(creature({ record, bestiary }))).toBe(expected);
});

it('an eidolon reaches further with the attacks that evolved', () => {
  const eidolon = creature({
    owns: [5246],
    slot: 'eidolon',
    bestiary: { allonge: 5 },
    allies: { eidolon_evolutions_base: '1_1_morsure,1_1_queue2,9_1_0,' },
  });
  // The base reach of 5 ft grows to 10 for the two attacks named in the evolutions; 9_1_0 adds
  // nothing here.
  expect(genAjAllonge(eidolon)).toBe(' (10 ft with bite, tail slap #2)');
});

it('evolutions are named with their options and ranks', () => {
  // Each entry holds evolution, rank and option: rank 3 prints as x3, rank 1 is not shown, and
  // option 0 prints nothing.
  expect(idToNameEvo('2_3_0,1_1_griffes1,', 'english')).toBe('Improved Natural Armor (x3), Reach (claws #1)');
});
