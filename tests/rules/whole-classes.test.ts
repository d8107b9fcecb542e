import { expect, it } from 'vitest';
import type { Perso } from '../../src/model/perso';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { afficheView } from '../../src/rules/sheet/page';
import { Classes } from '../../src/store/classes';
import { Pouvoirs } from '../../src/store/powers';
import { entriesOf } from '../../src/text/id-lists';
import { Player } from './leveling/career';

const PRESTIGE = 2;
const [HUMAN] = [6];

/** What a character has been before it takes up a prestige class: those that raise spells want a caster of their kind. */
const fighter = { 5: 5 };
const careersBefore: Readonly<Record<string, Readonly<Record<number, number>>>> = {
  'Mystic Theurge': { 6: 3, 9: 3 },
  profane: { 4: 5 },
  divin: { 9: 5 },
  alc: { 12: 7 },
};

function careerBefore(classId: number): Readonly<Record<number, number>> {
  const classe = Classes.getById(classId);
  if (!classe?.sorts_PrC1.includes('1')) return fighter;
  return careersBefore[classe.nom_EN] ?? careersBefore[classe.typ_classe_sorts1 || 'profane'];
}

const repeated = (ids: readonly string[]) => ids.filter((id, place) => ids.indexOf(id) < place);

function expectSound(character: Perso): void {
  const powers = entriesOf(character.pouvoirs_du_perso_base).map((id) => Pouvoirs.getById(Number(id)));
  expect(powers).not.toContain(undefined);
  const open = powers.filter(
    (power) => power?.pouvoir_de_classe_achoix && !power.particularite && !power.toujours_actif,
  );
  expect(open.map((power) => power?.nom_EN)).toEqual([]);
  const twice = repeated(entriesOf(character.pouvoirs_du_perso_base)).map((id) => Pouvoirs.getById(Number(id)));
  expect(twice.filter((power) => !power?.se_cumule).map((power) => power?.nom_EN)).toEqual([]);
  expect(repeated(entriesOf(character.grimoire1))).toEqual([]);
  expect(afficheView(character, '')).not.toMatch(/undefined|NaN|null|\[object/);
}

const classes = Classes.records.map((classe) => [classe.nom_EN, classe] as const);

it.each(classes)('%s: up to the highest level', (_, { id, typ_classe, niv_max }) => {
  const player = new Player(id);
  const before = typ_classe === PRESTIGE ? Object.entries(careerBefore(id)) : [];
  const career = [
    ...before.flatMap(([other, levels]) => Array<number>(levels).fill(Number(other))),
    ...Array<number>(niv_max).fill(id),
  ];
  const [first, ...others] = career;
  const character = player.create(HUMAN, first, 1);
  for (const classId of others) player.raise(character, classId);
  recalculate(character);
  expect(character.niveau).toBe(career.length);
  expectSound(character);
});
