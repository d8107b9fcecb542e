import { itemIds } from '../../model/ids/items';
import { weaponIds } from '../../model/ids/weapons';
import { Proprietes } from '../../store/armours';
import { TypeDeMonstres } from '../../store/creature-types';
import { Pouvoirs } from '../../store/powers';
import type { WeaponPowers } from '../../text/attack-code';
import { languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { shownName } from '../texts/names';
import { weaponEffectPowers, weaponEffectText } from './weapon-effects';

/** The powers that can be laid on a weapon for one attack. */
export const laid = {
  magicWeapon: 1188,
  greaterMagicWeapon: 1516,
  gravityBow: 1166,
  swornEnemy: 1556,
  otherEnemy: 1557,
  broken: 2819,
  keenEdge: 2891,
  shrunk: 2895,
  flameArrow: 2893,
  shillelagh: 3155,
  metalToWood: 3199,
  holySword: 3208,
  dispelled: 2526,
  holyLance: 3694,
  chaosBlade: 3700,
  woodenFist: 3720,
  staffOfOrder: 3740,
  scytheOfEvil: 3745,
  stoneFist: 1183,
  madnessBomb: 4922,
  weaponOfAwe: 5616,
  wrath: 5644,
  resoundingBlow: 5652,
  challengeEvil: 5659,
  flamesOfTheFaithful: 5696,
  grayflame: 6930,
  hellsKnight: 7621,
  unholySword: 7974,
  bane: 5023,
} as const;

/** The buttons of the Rod of Lordly Might, and the weapon that each makes of it. */
export const weaponOfButton: Readonly<Record<number, number>> = {
  1728: 2908, // Longsword +1, Flaming
  1729: 1310, // Battleaxe +4
  1730: 1174, // Shortspear +3
  1731: 1182, // Longspear +3
  1732: 1223, // Lance +3
};

const buttons = Object.keys(weaponOfButton).map(Number);

/** What of it works without magic. */
const mundane: readonly number[] = [
  ...[laid.broken, laid.dispelled, laid.madnessBomb],
  ...buttons,
  63, // Arcane Pool
];

/** Powers that are made for an item, or for kinds of weapon. */
const madeFor: Readonly<Record<number, { item: number } | { weapons: readonly number[] }>> = {
  [laid.swornEnemy]: { item: itemIds.oathbow },
  [laid.otherEnemy]: { item: itemIds.oathbow },
  ...Object.fromEntries(buttons.map((button) => [button, { item: itemIds.rodOfLordlyMight }])),
  [laid.shillelagh]: { weapons: [weaponIds.club, weaponIds.quarterstaff] },
  [laid.woodenFist]: { weapons: [weaponIds.unarmedStrike] },
  [laid.stoneFist]: { weapons: [weaponIds.unarmedStrike] },
  [laid.madnessBomb]: { weapons: [weaponIds.splashWeapon] },
};

export function suitsWeapon(power: number, item: number, weapon: number): boolean {
  const purpose = madeFor[power];
  if (!purpose) return true;
  return 'item' in purpose ? purpose.item === item : purpose.weapons.includes(weapon);
}

/** The powers that do something to this weapon. */
export function powersAtWork(
  powers: WeaponPowers,
  { item, weapon, isDispelled }: { item: number; weapon: number; isDispelled: boolean },
): WeaponPowers {
  const works = (power: number) => (!isDispelled || mundane.includes(power)) && suitsWeapon(power, item, weapon);
  return new Map([...powers].filter(([power]) => works(power)));
}

/** The enhancement that Greater Magic Weapon gives. */
export const greaterMagic = (casterLevel: number) => Math.min(Math.max(1, Math.floor(casterLevel / 4)), 5);

/** Spells that are in effect on the wielder, not laid on one weapon, are on all that it holds. */
export function spellsOnHeld(c: Context): WeaponPowers {
  const { magicWeapon, greaterMagicWeapon } = laid;
  const powers = new Map<number, string>();
  if (c.has(magicWeapon)) powers.set(magicWeapon, '1');
  if (c.has(greaterMagicWeapon)) {
    powers.set(greaterMagicWeapon, String(greaterMagic(Number(c.variable(greaterMagicWeapon)))));
  }
  return powers;
}

// Names

/** What the armor of a hellknight's order lends a weapon, by the number that is entered. */
export const abilityOfHellsKnight: Readonly<Record<string, number>> = { 1: 16, 2: 18, 3: 22 };

/** What stands behind the name of a power. */
function detailsOf(c: Context, power: number, value: string): string {
  const name = `nom_${languageSuffix(c.language)}` as const;
  if (weaponEffectPowers.includes(power)) return ` ${weaponEffectText(c, power, value)}`.trimEnd();
  switch (power) {
    case laid.greaterMagicWeapon:
      return ` [+${value}]`;
    case laid.wrath:
      return ` [${c.casterLevel(Number(value))}]`;
    case laid.hellsKnight:
      return ` [${Proprietes.getById(abilityOfHellsKnight[value])?.[name] ?? ''}]`;
    case laid.bane:
      return ` [${TypeDeMonstres.getById(baneOf(value))?.[name] ?? ''}]`;
    default:
      return '';
  }
}

/** The creature type that an entry such as "124" names. */
export function baneOf(value: string): number {
  return Number(value.slice(1)) || 0;
}

export function baneEntry(type: number): string {
  return `1${String(type).padStart(2, '0')}`;
}

/** The powers laid on a weapon by name: "magic weapon, greater [+3]" */
export function namesOfPowers(c: Context, powers: WeaponPowers, item: number): string {
  return [...powers]
    .filter(([power]) => !(power in weaponOfButton) || item === itemIds.rodOfLordlyMight)
    .map(([id, value]) => {
      const power = Pouvoirs.getById(id);
      return power ? (shownName(power, c.language) + detailsOf(c, id, value)).toLowerCase() : '';
    })
    .filter(Boolean)
    .join(', ');
}
