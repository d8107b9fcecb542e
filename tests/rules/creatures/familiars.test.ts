/*
 * Checks which improved familiars a wizard may choose at a given level and alignment, and that a
 * familiar whose own kind is celestial keeps that template in the stat block.
 */
import { expect, it } from 'vitest';
import { familiars } from '../../../src/rules/creatures/familiars';
import { character } from '../character';
import { creatureOf } from './stat-block';

const IMPROVED_FAMILIAR = 1385;
const CELESTIAL_HAWK = 1698;

it.each([
  [3, 'LG', 'Hawk, Celestial'],
  [3, 'NE', 'Rat, Dire; Viper, Fiendish'],
  [7, 'CE', 'Demon, Quasit; Homunculus; Viper, Fiendish'],
  [7, 'CG', 'Hawk, Celestial; Homunculus; Pseudodragon'],
])('improved familiars of a master of level %i who is %s', (level, alignement, expected) => {
  const master = character(`human wizard ${level}`, { owns: [3361, IMPROVED_FAMILIAR], with: { alignement } });
  // The feat is written straight into dons, a list in which the id is followed by a comma.
  master.dons = `${IMPROVED_FAMILIAR},`;
  const offered = familiars(master, true).filter(({ familier_sup }) => familier_sup > 0);
  // Sorting keeps the order in which familiars() lists them out of the comparison.
  const names = offered.map(({ nom_EN }) => nom_EN).sort();
  expect(names.join('; ')).toBe(expected);
});

it('a celestial hawk stays celestial as a familiar', () => {
  character('human wizard 7', { owns: [3361], allies: { familier: CELESTIAL_HAWK } });
  expect(creatureOf('familier')).toMatchObject({ RM: 6, niveau_txt: 'Familiar [celestial]' });
});
