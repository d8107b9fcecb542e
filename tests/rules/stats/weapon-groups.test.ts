/*
 * Checks that `entAuxArmes` offers only weapon groups not yet chosen.
 */
import { expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import { entAuxArmes } from '../../../src/rules/stats/weapon-groups';
import { Pouvoirs } from '../../../src/store/powers';
import { transListe } from '../../../src/text/id-lists';

it('weapon training offers the groups that are left', () => {
  // Two named groups are added to the store, so choosing 3390 must leave Axes on offer and drop
  // Crossbows.
  Pouvoirs.add(
    new Pouvoir({ id: 3390, nom_EN: 'Weapon Training I [crossbows]' }),
    new Pouvoir({ id: 3391, nom_EN: 'Weapon Training I [axes]' }),
  );
  expect(entAuxArmes('3390,', 'english')).toMatch(/^\[.*\{text: "Axes", value: 3391\}.*\]$/);
  expect(entAuxArmes('3390,', 'english')).not.toContain('Crossbows');
  expect(entAuxArmes(transListe('3390-3404,3450,'), 'english')).toBe('');
});
