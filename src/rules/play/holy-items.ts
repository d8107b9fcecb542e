/**
 * What a paladin lends to an item: an enhancement bonus and special abilities, or more power to a holy symbol. All of it
 * costs points, which grow with the level.
 */

import { labelText } from '../../app/language';
import type { Perso } from '../../model/perso';
import { ProprieteOptions } from '../../store/pick-lists';
import type { Language } from '../../text/language';
import { findNivArch } from '../levels/class-levels';
import type { Choice } from '../texts/choices';
import { labelOf } from '../texts/names';
import type { Entered } from './entered';

type Grades = (language: Language) => readonly Choice[];

interface HolyAbility {
  /** The check box, and the start of the name of its grades. */
  box: string;
  name: string;
  /** The special ability that the item gets. */
  property: number;
  /** What it costs, or its grades with what each costs. A grade is kept by its cost. */
  cost: number | Grades;
}

export interface HolyItem {
  title: string;
  archetype: number;
  bonus: string;
  total: string;
  abilities: readonly HolyAbility[];
}

const energy: Grades = (language) => [
  { text: labelText('Normal', language), value: 3 },
  { text: labelText('Improved', language), value: 5 },
];
const fortification: Grades = (language) =>
  ProprieteOptions.records.map((grade) => ({ text: labelOf(grade, language), value: grade.bonus }));
const spellResistance: Grades = () =>
  [13, 15, 17, 19].map((resistance, place) => ({ text: String(resistance), value: 2 + place }));

export const holyItems = {
  pougest_holyArmor: {
    title: 'Holy Armor',
    archetype: 63,
    bonus: 'pougest_holyArmorAlt',
    total: 'pougest_holyArmorCalcBon',
    abilities: [
      { box: 'pougest_holyArmorPou01', name: 'Champion', property: 57, cost: 1 },
      { box: 'pougest_holyArmorPou08', name: 'Ghost Touch', property: 41, cost: 3 },
      { box: 'pougest_holyArmorPou09', name: 'Invulnerability', property: 42, cost: 3 },
      { box: 'pougest_holyArmorPou11', name: 'Righteous', property: 58, cost: 4 },
      { box: 'pougest_holyArmorPou02', name: 'Energy Resistance - Acid', property: 39, cost: energy },
      { box: 'pougest_holyArmorPou03', name: 'Energy Resistance - Cold', property: 37, cost: energy },
      { box: 'pougest_holyArmorPou05', name: 'Energy Resistance - Fire', property: 36, cost: energy },
      { box: 'pougest_holyArmorPou04', name: 'Energy Resistance - Electricity', property: 38, cost: energy },
      { box: 'pougest_holyArmorPou06', name: 'Energy Resistance - Sonic', property: 40, cost: energy },
      { box: 'pougest_holyArmorPou07', name: 'Fortification', property: 32, cost: fortification },
      { box: 'pougest_holyArmorPou10', name: 'Spell Resistance', property: 35, cost: spellResistance },
    ],
  },
  pougest_holyVessel: {
    title: 'Holy Vessel',
    archetype: 94,
    bonus: 'pougest_holyVesselAlt',
    total: 'pougest_holyVesselCalcBon',
    abilities: [
      { box: 'pougest_holyVesselPou01', name: 'Bashing', property: 47, cost: 1 },
      { box: 'pougest_holyVesselPou02', name: 'Fortification', property: 32, cost: fortification },
      { box: 'pougest_holyVesselPou03', name: 'Spell Resistance', property: 35, cost: spellResistance },
    ],
  },
} as const satisfies Record<string, HolyItem>;

export type HolyPanel = keyof typeof holyItems;

export const holySymbol = {
  archetype: 66,
  total: 'pougest_holySymbolCalcBon',
  /** Caster level, channel DC and channel dice. */
  fields: ['pougest_holySymbolNLS', 'pougest_holySymbolDD', 'pougest_holySymbolChannel'],
} as const;

export const gradeOf = (box: string): string => `${box}Opt`;

export function costOf({ box, cost }: HolyAbility, entered: Entered): number {
  return typeof cost === 'number' ? cost : Number(entered[gradeOf(box)]) || cost('english')[0].value;
}

const chosen = ({ abilities }: HolyItem, entered: Entered) => abilities.filter(({ box }) => entered[box]);

/** "2/57/39#5": the enhancement bonus, then the abilities, those with grades with their cost. */
export function writeHolyItem(item: HolyItem, entered: Entered): string {
  const abilities = chosen(item, entered).map((ability) =>
    typeof ability.cost === 'number' ? ability.property : `${ability.property}#${costOf(ability, entered)}`,
  );
  return [Number(entered[item.bonus]) || 0, ...abilities].join('/');
}

export function readHolyItem(item: HolyItem, entry: string): Entered {
  const [bonus, ...abilities] = entry.split('/');
  const grades = new Map(
    abilities.map((ability) => {
      const [property, grade] = ability.split('#').map(Number);
      return [property, grade];
    }),
  );
  const entered: Record<string, number | boolean> = { [item.bonus]: Number(bonus) || 0 };
  for (const ability of item.abilities) {
    const { box, property, cost } = ability;
    entered[box] = grades.has(property);
    if (typeof cost !== 'number') entered[gradeOf(box)] = grades.get(property) ?? costOf(ability, {});
  }
  return entered;
}

/** The points that a level in the archetype gives. */
export function pointsFor(perso: Perso, archetype: number): number {
  return Math.max(0, Math.floor((findNivArch(perso, archetype) - 2) / 3));
}

/** "6/3": the points spent, and those that there are. More can be spent: the table decides. */
export function holyItemPoints(perso: Perso, item: HolyItem, entered: Entered): string {
  const abilities = chosen(item, entered).reduce((sum, ability) => sum + costOf(ability, entered), 0);
  return `${(Number(entered[item.bonus]) || 0) + abilities}/${pointsFor(perso, item.archetype)}`;
}

export function holySymbolPoints(perso: Perso, entered: Entered): string {
  const spent = holySymbol.fields.reduce((sum, field) => sum + (Number(entered[field]) || 0), 0);
  return `${spent}/${pointsFor(perso, holySymbol.archetype)}`;
}
