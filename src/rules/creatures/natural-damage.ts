/**
 * Special natural attacks: their dice grow with the creature's size, their damage with its Strength. Natural weapons are
 * items of a size.
 */

import type { Arme } from '../../model/arme';
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import type { Objet } from '../../model/objet';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { formInEffect } from '../forms/shape';
import { getBonDeg, getBonTou } from '../tables/attack-and-damage';

export const sizeSteps = ({ record }: Context) => record.typ_taille_temp - record.typ_taille;
/** The size of a form is in its own numbers. */
export const ownSizeSteps = (c: Context) => (formInEffect(c) ? 0 : sizeSteps(c));

/** The natural weapon that an item stands for. */
export function naturalWeapon(item: number): { item: Objet; weapon: Arme } | undefined {
  const found = Objets.getById(item);
  const weapon = found && Armes.getById(found.arme);
  return weapon && { item: found, weapon };
}

export type NaturalWeapon = NonNullable<ReturnType<typeof naturalWeapon>>;

export function diceOf({ item, weapon }: NaturalWeapon, steps: number, size = item.taille): string {
  return chgtTaiArme2(weapon.nat_deg, steps + item.taille - sizes.medium, size, weapon.typeB);
}

/** A Strength penalty counts once, however strong the blow. */
export function strengthDamage(c: Context, factor: number): number {
  const strength = c.modifier('force');
  return (strength > 0 ? Math.floor(strength * factor) : strength) + getBonDeg(c);
}

export const damage = (dice: string, bonus: number) => enlevePlM(`${dice}+${bonus}`);

export function attackBonus(c: Context, { weapon }: NaturalWeapon): number {
  const [strength, dexterity] = [c.modifier('force'), c.modifier('dexterite')];
  const ability = c.owns(powerIds.weaponFinesse) ? Math.max(strength, dexterity) : strength;
  return c.record.BBA + ability + getBonTou(c) + (c.owns(weapon.pou_pred) ? 1 : 0);
}
