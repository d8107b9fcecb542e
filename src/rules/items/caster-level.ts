/*
 * Derives a caster level from an item's enhancement bonus and the ability texts it carries. A
 * level stored on the item replaces the armour calculation, and for weapons and ammunition it also
 * rules out the weapon one. Shields go through both calculations and keep the higher result.
 */
import { itemKinds } from '../../model/ids/item-kinds';
import type { Objet } from '../../model/objet';
import { abilitiesOf, abilityOf, weaponAbilityOf } from './abilities';

/** The caster level of an item: three times its enhancement bonus, and at least that of each special ability. */
export function casterLevelOf(item: Objet): number {
  const isShield = item.type1 === itemKinds.shield;
  const isWeapon = item.type1 === itemKinds.weapon || item.type1 === itemKinds.ammunition;
  const worn = item.NLS_base || (isShield || item.type1 === itemKinds.armour ? armourLevel(item) : 0);
  return isShield || (isWeapon && worn === 0) ? Math.max(worn, weaponLevel(item)) : worn;
}

/**
 * Looked up before the catalogue, so these levels win over the NLS of the ability's own record.
 */
const gradedLevels: Readonly<Record<string, number>> = {
  pou_armure_graisseuse_superieure: 10,
  pou_armure_ombre_superieure: 10,
  pou_armure_graisseuse_supreme: 15,
  pou_armure_ombre_supreme: 15,
};
const FORTIFICATION = 'pou_armure_defense';

function armourLevel(item: Objet): number {
  const levels = abilitiesOf(item.pou_armure_txt).map(({ key }) => {
    // Keys that differ only after this prefix share one catalogue record.
    const code = key.startsWith(FORTIFICATION) ? FORTIFICATION : key;
    return gradedLevels[code] ?? abilityOf(code)?.NLS ?? 0;
  });
  // A +2 armour with an ability of level 8 gives max(6, 8) = 8.
  return Math.max(3 * item.armure_bou_alt, ...levels);
}

function weaponLevel(item: Objet): number {
  const levels = abilitiesOf(item.pou_arme_txt).map(({ key }) => weaponAbilityOf(key)?.NLS ?? 0);
  return Math.max(3 * item.arme_alt, ...levels);
}
