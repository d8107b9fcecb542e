/**
 * Powers that lay an enhancement bonus and special abilities of the player's choice on a weapon. The code begins with 1,
 * then come the bonus and a flag for each ability: "1210000001000" is a bonus of 2 with the first and the eighth.
 */

import { powerIds } from '../../model/ids/powers';
import { propertyIds } from '../../model/ids/properties';
import type { Propriete } from '../../model/propriete';
import { inOrder } from '../../platform/store';
import { Proprietes } from '../../store/armours';
import { languageSuffix } from '../../text/language';
import type { Context } from '../context';

export interface WeaponEffect {
  bonus: number;
  /** Special abilities by id. */
  abilities: readonly number[];
}

const abilitiesOfPower: Readonly<Record<number, readonly number[]>> = {
  [powerIds.bladethirst]: [7, 28, 30, 29, 5, 21, 10, 24, 2, 23, 6],
  [powerIds.holyWeapon]: [16, 25, 2, 17, 3, 18, 20, 7, 9, 24],
  [powerIds.unholyWeapon]: [15, 3, 18, 24, 22, 23, 14, 27, 7],
  [powerIds.arcanePool]: [7, 26, 3, 18, 5, 21, 4, 19, 24, 27],
};

export const weaponEffectPowers = Object.keys(abilitiesOfPower).map(Number);

const BRILLIANT_ENERGY = 25;
const DIVINE_BOND_AGAINST_DRAGONS = 7762;

/** Who has sworn to fight dragons makes a weapon their bane instead of letting it shine. */
function abilitiesFor(c: Context, power: number): readonly number[] {
  const abilities = abilitiesOfPower[power] ?? [];
  if (power !== powerIds.holyWeapon || !c.owns(DIVINE_BOND_AGAINST_DRAGONS)) return abilities;
  return abilities.map((ability) => (ability === BRILLIANT_ENERGY ? propertyIds.bane : ability));
}

/** The abilities that a player chooses from, by name; those for melee weapons and for others among them. */
export function offeredAbilities(c: Context, power: number): Propriete[] {
  const withheld: number[] = c.owns(DIVINE_BOND_AGAINST_DRAGONS) ? [propertyIds.merciful, propertyIds.disruption] : [];
  const abilities = abilitiesFor(c, power)
    .filter((id) => power !== powerIds.holyWeapon || !withheld.includes(id))
    .map((id) => Proprietes.getById(id))
    .filter((ability) => ability !== undefined);
  return inOrder(abilities, [`nomCS_${languageSuffix(c.language)}`]);
}

export const suitsReach = ({ arme_a_distance, arme_de_melee }: Propriete, isRanged: boolean): boolean =>
  isRanged ? arme_a_distance : arme_de_melee;

/** What an effect is worth as an enhancement bonus. */
export function worthOf({ bonus, abilities }: WeaponEffect): number {
  return abilities.reduce((sum, id) => sum + (Proprietes.getById(id)?.bonus ?? 0), bonus);
}

export function readWeaponEffect(c: Context, power: number, code: string): WeaponEffect {
  const flags = code.slice(2);
  const isChosen = (_: number, place: number) => flags[place] !== undefined && flags[place] !== '0';
  return { bonus: Number(code[1]) || 0, abilities: abilitiesFor(c, power).filter(isChosen) };
}

export function writeWeaponEffect(c: Context, power: number, { bonus, abilities }: WeaponEffect): string {
  const flags = abilitiesFor(c, power).map((ability) => (abilities.includes(ability) ? 1 : 0));
  return ['1', Math.min(Math.max(bonus, 0), 5), ...flags].join('');
}

/** The code of an effect without the abilities that do nothing for such a weapon. */
export function effectInReach(c: Context, power: number, code: string, isRanged: boolean): string {
  const { bonus, abilities } = readWeaponEffect(c, power, code);
  const suits = (id: number) => {
    const ability = Proprietes.getById(id);
    return ability !== undefined && suitsReach(ability, isRanged);
  };
  return writeWeaponEffect(c, power, { bonus, abilities: abilities.filter(suits) });
}

/** "[bonus +2, Keen, Speed]", '' when the effect is empty. */
export function weaponEffectText(c: Context, power: number, code: string): string {
  const { bonus, abilities } = readWeaponEffect(c, power, code);
  const names = abilities.map((id) => {
    const name = Proprietes.getById(id)?.[`nom_${languageSuffix(c.language)}`];
    return name && id === propertyIds.bane ? `${name} [Dragons]` : name;
  });
  const parts = [bonus > 0 && `bonus +${bonus}`, ...names].filter(Boolean);
  return parts.length > 0 ? `[${parts.join(', ')}]` : '';
}
