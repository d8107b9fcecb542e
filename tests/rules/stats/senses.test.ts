/*
 * Checks the text for senses, the range of darkvision, senses added by powers, and telepathy.
 * `genSensTxt` turns a record into text, while the other tests let `workedOut` derive a field from
 * powers and conditions.
 */
import { expect, it } from 'vitest';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { genSensTxt } from '../../../src/rules/stats/senses';
import type { Who } from '../creature';
import { under, workedOut } from './worked-out';

const boots = { objets_equipes_pieds: 4086 };

// One field holds either a grade or a range: odorat 0.5 and 2 are worded, 30 is shown as a
// distance, 9 m in French. With the boots, tremorsense of 20 ft is tied to solid ground, but 30 ft
// is not.
it.each([
  ['none', {}, '-'],
  ['only an added one', { ajout_sens: 'detect magic' }, 'detect magic'],
  ['by their grade', { vis_noc: 2, odorat: 0.5 }, 'extraordinary low-light vision, smeller'],
  ['with their range', { vis_noi: 60, odorat: 30 }, 'darkvision 60 ft, scent 30 ft'],
  ['in metres', { odorat: 30, langue: 'francais' }, 'odorat 9 m'],
  [
    'of the keenest in French',
    { vis_noc: 2, odorat: 2, langue: 'francais' },
    'vision nocturne exceptionnelle, odorat surd&eacute;velopp&eacute;',
  ],
  ['through the ground', { per_vib: 20, ...boots }, 'tremorsense 20 ft (on solid ground)'],
  ['better than through the ground', { per_vib: 30, ...boots }, 'tremorsense 30 ft'],
] as [string, Who['record'], string][])('senses: %s', (_, record, expected) => {
  expect(genSensTxt(under([], { record }))).toBe(expected);
});

it.each([
  ['orc blood alone', [], {}, 60],
  ['better eyes by nature', [{ vis_noi: 60, typ_ExtSurMag: 'Ext' }], {}, 90],
  ['no better ones by magic', [{ vis_noi: 60, typ_ExtSurMag: 'Mag' }], {}, 60],
  ['dominance underground', [], { owns: [5874] }, 120],
] as [string, Partial<PouvoirBaz>[], Who, number][])('darkvision: %s', (_, bonuses, who, expected) => {
  // `who` is spread last, so a row with its own `has` would lose 4480. A natural 60 raises the
  // range to 90, a magical one leaves it at 60.
  expect(workedOut(under(bonuses, { has: [4480], ...who }), 'vis_noi').vis_noi).toBe(expected);
});

it('powers add senses by name, spells in italics and without a figure', () => {
  const named = (nom_EN: string, nom_FR: string, typ_ExtSurMag: string) => ({
    ...{ nom_EN, nom_FR, nomV_EN: nom_EN, nomV_FR: nom_FR, typ_ExtSurMag, ajout_sens: true },
  });
  const tracking = 'Pistage des t&eacute;l&eacute;portations';
  // The powers are given in reverse to show that names are sorted. The last one lacks the
  // `ajout_sens` flag and so is not listed.
  const hero = under([named('Track Teleport', tracking, 'Sur'), named('Detect Magic', '', 'Mag'), { vis_noc: 1 }]);
  expect(workedOut(hero, 'ajout_sens').ajout_sens).toBe('<i>detect magic</i>, track teleport 60 ft');
});

it.each([
  [0, ''],
  [1, 'telepathy (touch)'],
  [100, 'telepathy 100 ft'],
])('telepathy %i stands among the languages', (telepathie, expected) => {
  expect(workedOut(under([], { record: { telepathie } }), 'ajout_langues').ajout_langues).toBe(expected);
});
