/** Of two bonuses of one type only the better one counts, wherever they come from: tried on a whole character. */

import { beforeAll, expect, it } from 'vitest';
import type { Perso } from '../../src/model/perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import type { BonusField } from '../../src/model/pouvoir-baz';
import type { EquipmentSlot } from '../../src/model/tables/equipment-slots';
import type { Skill } from '../../src/model/tables/skills-list';
import { contextOf } from '../../src/rules/character-context';
import { switchOn } from '../../src/rules/play/switching';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { skillModifiers } from '../../src/rules/skills/breakdown';
import { ruledFields } from '../../src/rules/tables/bonuses';
import { Objets } from '../../src/store/items';
import { Pouvoirs_a_activer } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { character } from '../rules/character';
import { twinOf } from './sheet';
import { entryFor } from './switches';

type Figure = (perso: Perso) => number;

const armourClass: Figure = ({ CA }) => Number(/ (\d+)/.exec(CA)?.[1]);
const fortitude: Figure = ({ JS_Vig }) => JS_Vig;
const will: Figure = ({ JS_Vol }) => JS_Vol;
const manoeuvres: Figure = ({ BMO }) => BMO;
const strength: Figure = ({ force_temp }) => Number(force_temp);
const modifierOf = (perso: Perso, skill: Skill) => skillModifiers(contextOf(perso)).get(skill);
const climbing: Figure = (perso) => modifierOf(perso, 'escalade')?.total ?? 0;
const jumping: Figure = (perso) => {
  const { total = 0, special = total } = modifierOf(perso, 'acrobaties') ?? {};
  return special;
};

/** Figures, each with the fields of one type that count for it. */
const types: readonly (readonly [type: string, figure: Figure, fields: readonly BonusField[]])[] = [
  ['armour', armourClass, ['CA_arm', 'CA_arm_force', 'CA_arm_alt']],
  ['shield', armourClass, ['CA_bou', 'CA_bou_force', 'CA_bou_alt']],
  ['natural armour', armourClass, ['CA_nat']],
  ['enhancement to natural armour', armourClass, ['CA_nat_alt']],
  ['deflection', armourClass, ['CA_par']],
  ['sacred armour class', armourClass, ['CA_sac']],
  ['resistance', fortitude, ['JS_res', 'JS_Vig_res']],
  ['morale on Will saves', will, ['JS_mor', 'JS_Vol_mor']],
  ['luck on saves', fortitude, ['JS_cha', 'JS_Vig_cha']],
  ['luck on attacks', manoeuvres, ['attaque_cha']],
  ['morale on attacks', manoeuvres, ['attaque_mor']],
  ['enhancement to Strength', strength, ['force_alt']],
  ['morale in Strength', strength, ['force_mor']],
  ['competence at climbing', climbing, ['comp_glob_com', 'escalade_apt']],
  ['competence at jumping', jumping, ['comp_glob_com', 'acrobaties_apt', 'acrobaties_sauts_apt']],
  ['morale at jumping', jumping, ['comp_glob_mor', 'acrobaties_mor']],
];

/** What can give a bonus: a power switched on, or an item worn. */
interface Source {
  name: string;
  power?: Pouvoir;
  fields: ReadonlySet<string>;
  use: (perso: Perso, place: number) => void;
}

function fieldsOf({ id, opt_bazar }: Pouvoir): string[] {
  return [...ruledFields(id), ...opt_bazar.split('__').map((pair) => pair.split(':')[0])];
}

const switches: readonly Source[] = Pouvoirs_a_activer.records.map((power) => ({
  name: power.nom_EN,
  power,
  fields: new Set(fieldsOf(power)),
  use: (perso) => switchOn(perso, '', power, entryFor(contextOf(perso), power, 0)),
}));

const magicItems: readonly Source[] = Objets.where(({ pou_lie }) => pou_lie).flatMap((item) => {
  const power = Pouvoirs.getById(item.id_pou_lie);
  const use = (perso: Perso, place: number) => wear(perso, `autre${place + 1}` as EquipmentSlot, item.id);
  return power ? { name: item.nom_EN, power, fields: new Set(fieldsOf(power)), use } : [];
});

function wear(perso: Perso, slot: EquipmentSlot, item: number): void {
  Object.assign(perso, { [`objets_equipes_${slot}_base`]: item });
}

function gear(name: string, slot: EquipmentSlot, field: BonusField): Source {
  const item = Objets.find('nom_EN', name);
  if (!item) throw new Error(`no item ${name}`);
  return { name, fields: new Set([field]), use: (perso) => wear(perso, slot, item.id) };
}

const sources = [
  gear('Leather +2', 'armure', 'CA_arm'),
  gear('Shield, heavy steel +1', 'bouclier', 'CA_bou'),
  ...switches,
  ...magicItems,
];

let nobody: Perso;
let plain: Perso;

beforeAll(() => {
  nobody = character('human cleric 10 wizard 5');
  plain = sheetWith();
});

function sheetWith(...used: readonly Source[]): Perso {
  const perso = twinOf(nobody);
  for (const [place, source] of used.entries()) source.use(perso, place);
  recalculate(perso, { everything: true });
  return perso;
}

/** What a source adds to a figure; 0 where that is not just its bonus of the type. */
function gainFrom(source: Source, figure: Figure, fields: readonly BonusField[]): number {
  const perso = sheetWith(source);
  const gain = figure(perso) - figure(plain);
  const given = source.power && contextOf(perso).bonusRecords.get(source.power.id);
  return !given || fields.some((field) => given[field] === gain) ? gain : 0;
}

it.each(types)('%s', (_, figure, fields) => {
  // One source stands for all of its kind that give the same fields.
  const found = new Map<string, { source: Source; gain: number }>();
  for (const source of sources) {
    const given = fields.filter((field) => source.fields.has(field));
    const kind = `${given} ${source.power?.type}`;
    if (given.length === 0 || found.has(kind)) continue;
    const gain = gainFrom(source, figure, fields);
    if (gain > 0) found.set(kind, { source, gain });
  }
  const pairs = [...found.values()].flatMap((one, place, all) => all.slice(place + 1).map((other) => [one, other]));
  expect(pairs).not.toEqual([]);
  const addingUp = pairs.filter(([one, other]) => {
    const gain = figure(sheetWith(one.source, other.source)) - figure(plain);
    return gain > Math.max(one.gain, other.gain);
  });
  expect(addingUp.map((pair) => pair.map(({ source }) => source.name).join(' and '))).toEqual([]);
});
