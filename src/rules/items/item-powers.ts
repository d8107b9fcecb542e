/** Items work through powers: of their own, and of their special abilities. */

import { type EquipmentSlot, emptySlotItem, powerGivingSlots } from '../../model/tables/equipment-slots';
import { Objets } from '../../store/items';
import { entriesOf, listOf } from '../../text/id-lists';
import { getVarObj } from '../../text/item-entries';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { abilitiesOf, abilityOf, type KeptAbility, weaponAbilityOf } from './abilities';

const wornSlots: readonly EquipmentSlot[] = [
  ...powerGivingSlots.slice(0, powerGivingSlots.indexOf('bouclier')),
  ...(['sabots', 'selle', 'bouclier'] as const),
];
const weaponSlots = ['arme1', 'arme2', 'arme3', 'arme4', 'arme5', 'arme6'] as const;
const otherSlots = ['autre1', 'autre2', 'autre3', 'autre4', 'autre5'] as const;

/** The powers that the equipped items give: their ids stand in the order of the power-giving slots. */
export function objToPouLi(c: Context, items: readonly number[]): string {
  const worn = (slot: EquipmentSlot) => {
    const id = items[powerGivingSlots.indexOf(slot)];
    return id === emptySlotItem ? undefined : Objets.getById(id);
  };
  const ownPowers = (slots: readonly EquipmentSlot[]) =>
    slots.map((slot) => (worn(slot)?.pou_lie ? `${worn(slot)?.id_pou_lie},` : '')).join('');
  const protection = (['bouclier', 'armure'] as const).map((slot) => {
    const item = worn(slot);
    return item ? getPouLieArmuBouc(c, item.pou_armure_txt, slot) : '';
  });
  return [
    ownPowers(wornSlots),
    ...protection,
    ...weaponSlots.map((slot) => getPouLieArmes(worn(slot)?.pou_arme_txt ?? '')),
    ownPowers(weaponSlots),
    ownPowers(otherSlots),
  ].join('');
}

/** The powers behind a weapon's special abilities. */
export function getPouLieArmes(abilities: string): string {
  return listOf(
    abilitiesOf(abilities)
      .map(({ key }) => weaponAbilityOf(key)?.pou_lie ?? 0)
      .filter(Boolean),
  );
}

const GHOST_TOUCH = 1555;

/** The powers behind the special abilities of an armour or shield, those that powers confer on it included. */
export function getPouLieArmuBouc(c: Context, abilities: string, kind: 'armure' | 'bouclier'): string {
  const all = [...abilitiesOf(abilities), ...conferredAbilities(c, kind)];
  return listOf(all.map((ability) => powerOf(ability, kind)).filter(Boolean));
}

/** Grades of an ability stand behind its key, and its powers follow each other by grade. */
const grades: readonly (readonly [suffix: string, step: number])[] = [
  ['_superieure', 1],
  ['_supreme', 2],
  ['_legere', 0],
  ['_intermediaire', 1],
  ['_lourde', 2],
];

function powerOf({ key, value }: KeptAbility, kind: 'armure' | 'bouclier'): number {
  if (kind === 'bouclier' && key === 'pou_armure_spectrale') return GHOST_TOUCH;
  const isResistance = key.startsWith('pou_armure_resistance_a');
  const grade = isResistance ? undefined : grades.find(([suffix]) => key.endsWith(suffix));
  const power = abilityOf(grade ? key.slice(0, -grade[0].length) : key)?.pou_lie ?? 0;
  if (power === 0) return 0;
  return power + (isResistance ? Number(value) - 1 : (grade?.[1] ?? 0));
}

const GHOST_TOUCH_AURA = 7751;

/** The powers that confer abilities of the player's choice, and the abilities that each can confer. */
const conferring: Readonly<Record<number, { on: 'armure' | 'bouclier'; abilities: readonly number[] }>> = {
  5508: { on: 'armure', abilities: [57, 41, 42, 58, 39, 37, 36, 38, 40, 32, 35] }, // Divine Bond (Armor) [Effect]
  7745: { on: 'armure', abilities: [32, 35] }, // Holy Vessel (Armor) [Effect]
  7746: { on: 'bouclier', abilities: [47, 32, 35] }, // Holy Vessel (Shield) [Effect]
};

function conferredAbilities(c: Context, kind: 'armure' | 'bouclier'): KeptAbility[] {
  const conferred = Object.entries(conferring)
    .filter(([power, { on }]) => on === kind && c.switchedOn(Number(power)))
    .flatMap(([power, { abilities }]) => chosenAbilities(c.variable(Number(power)), abilities));
  const isGhostly = c.switchedOn(GHOST_TOUCH_AURA) && (kind === 'armure' || levelIn('paladin', c.record) >= 9);
  return isGhostly ? [...conferred, { key: 'pou_armure_spectrale', value: 'true' }] : conferred;
}

/** The enhancement bonus, then abilities with their levels, which are also what they cost: "2/41/32#3". */
function chosenAbilities(variable: string, allowed: readonly number[]): KeptAbility[] {
  return variable
    .split('/')
    .slice(1)
    .flatMap((choice) => {
      const [ability, level] = choice.split('#').map(Number);
      return allowed.includes(ability) ? [keptAs(ability, level)] : [];
    });
}

const plainKeys: Readonly<Record<number, string>> = {
  41: 'spectrale', // Ghost touch
  42: 'invulnerabilite', // Invulnerability
  47: 'attaque', // Bashing
  57: 'championne', // Champion
  58: 'vertueuse', // Righteous
};
const energyKeys: Readonly<Record<number, string>> = {
  36: 'feu', // Resistance, fire
  37: 'froid', // Resistance, cold
  38: 'electricite', // Resistance, electricity
  39: 'acide', // Resistance, acid
  40: 'son', // Resistance, sonic
};
const FORTIFICATION = 32;

function keptAs(ability: number, level: number): KeptAbility {
  if (plainKeys[ability]) return { key: `pou_armure_${plainKeys[ability]}`, value: 'true' };
  if (energyKeys[ability]) {
    return { key: `pou_armure_resistance_au_${energyKeys[ability]}`, value: String(Math.round((level - 1) / 2)) };
  }
  if (ability === FORTIFICATION) {
    // Moderate is written as its cost, 3, or as its grade, 2.
    const grade = { 1: 'legere', 2: 'intermediaire', 3: 'intermediaire' }[level] ?? 'lourde';
    return { key: `pou_armure_defense_${grade}`, value: 'true' };
  }
  return { key: 'pou_armure_resistance_a_la_magie', value: String(level - 1) };
}

/** The powers that carried items give, once for each unit. */
export function genLiObjPos(list: string): string {
  return entriesOf(list)
    .map((entry) => {
      const item = Objets.getById(Number(getVarObj(entry, 'id')));
      return item?.pou_lie_possession ? `${item.id_pou_lie_possession},`.repeat(Number(getVarObj(entry, 'nb'))) : '';
    })
    .join('');
}
