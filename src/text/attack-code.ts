/**
 * Attack codes: how an attack is stored. "01011001" + 35 digits + "///58_0_110" + 80 characters + "///" is one longsword:
 * eight digits about the attack, a digit for each combat mode, then its weapons, each with what is laid on it.
 */

export interface AttackCode {
  ranged: boolean;
  /** With a weapon in each hand, or with both ends of one. */
  twoWeapons: boolean;
  /** The second weapon is a light one, or there is none. */
  lightOffHand: boolean;
  type: AttackType;
  naturalAttacks: number;
  /** How many combat modes the player chose. */
  modesChosen: number;
  /** The hands on the first weapon. */
  hands: number;
  /** The powers of the combat modes switched on. */
  modes: ReadonlySet<number>;
  weapons: readonly AttackWeapon[];
}

export const attackTypes = {
  oneWeapon: 1,
  twoWeapons: 2,
  doubleWeapon: 3,
  ranged: 4,
  twoRanged: 5,
  natural: 6,
} as const;
export type AttackType = (typeof attackTypes)[keyof typeof attackTypes];

export interface AttackWeapon {
  /** Items; no ammunition is 0. */
  item: number;
  ammunition: number;
  /** 1 for the first weapon or a primary natural attack, 2 for the second weapon or a secondary one. */
  rank: number;
  /** A natural attack that deals half as much again of the Strength bonus counts as held in two hands. */
  hands: number;
  /** Used as if its wielder were trained with it. */
  trained: boolean;
  powers: WeaponPowers;
}

/** The powers laid on a weapon, with what was entered for each; "1" where nothing is. */
export type WeaponPowers = ReadonlyMap<number, string>;

/** The combat modes in the order of their digits. */
export const combatModes: readonly number[] = [
  ...[1317, 1389, 1390, 1391, 1392, 1494, 1501, 1507, 1508, 1512, 27, 2339, 3592, 22, 3710, 3742, 3987, 3990],
  ...[42, 4966, 5001, 5002, 5593, 5923, 6406, 6423, 6430, 6435, 6443, 6475, 6556, 7381, 7599, 62, 7719],
];

/** A weapon power has one character, or as many as its value takes; an entered number is cut to what fits. */
interface Place {
  power: number;
  width?: number;
  highest?: number;
}

const flags = (...powers: number[]): Place[] => powers.map((power) => ({ power }));

/** The five buttons of one rod share a place. */
const buttons = [1728, 1729, 1730, 1731, 1732];

export const weaponPowers: readonly Place[] = [
  ...flags(1188),
  { power: 1516, highest: 5 },
  ...flags(1166, 1556, 1557, buttons[0], 2819, 2891, 2895, 2893, 3155, 3199, 3208, 2526),
  { power: 3235, width: 13 },
  { power: 3658, width: 12 },
  ...flags(3694, 3700, 3720, 3740, 3745, 1183, 4922),
  { power: 5380, width: 11 },
  ...flags(5616),
  { power: 5644, highest: 9 },
  ...flags(5652, 5659, 5696, 6930),
  { power: 7621, width: 1 },
  { power: 63, width: 12 },
  ...flags(7974),
  { power: 5023, width: 3 },
];

/** The highest number that can be entered for a weapon power; undefined for one that takes no number. */
export function highestEntry(power: number): number | undefined {
  return weaponPowers.find((place) => place.power === power)?.highest;
}

/** Pairs of a power and what was entered for it; the first pair of a power counts, and power 0 is none. */
export function genPouCodeArme(pairs: readonly (readonly [power: number, entered: string | number])[]): WeaponPowers {
  const chosen = new Map(pairs.toReversed());
  const powers = new Map<number, string>();
  for (const { power, width, highest } of weaponPowers) {
    const found = power === buttons[0] ? (buttons.find((button) => chosen.has(button)) ?? power) : power;
    const entered = chosen.get(found);
    if (entered === undefined) continue;
    const value = highest ? Math.min(Number(entered) || 0, highest) : width ? entered : 1;
    if (isPresent(String(value))) powers.set(found, String(value));
  }
  return powers;
}

function isPresent(value: string): boolean {
  return value[0] >= '1' && value[0] <= '9';
}

function readPowers(code: string): WeaponPowers {
  const powers = new Map<number, string>();
  let start = 0;
  for (const { power, width = 1 } of weaponPowers) {
    const value = code.slice(start, start + width);
    start += width;
    if (!isPresent(value)) continue;
    if (power === buttons[0]) powers.set(buttons[Number(value) - 1] ?? power, '1');
    else powers.set(power, value);
  }
  return powers;
}

function writePowers(powers: WeaponPowers): string {
  const button = buttons.findIndex((power) => powers.has(power)) + 1;
  return weaponPowers
    .map(({ power, width = 1 }) => {
      const value = power === buttons[0] ? String(button) : (powers.get(power) ?? '');
      return value.padEnd(width, '0').slice(0, width);
    })
    .join('');
}

const separator = '///';
const header = 8;

/** The attack of a code; undefined for an empty one. */
export function readAttack(code: string): AttackCode | undefined {
  if (code === '') return undefined;
  const [head, ...weapons] = code.split(separator);
  const digit = (place: number) => Number(head[place]) || 0;
  return {
    ranged: head[0] === '1',
    twoWeapons: head[2] === '1',
    lightOffHand: head[3] === '1',
    type: digit(4) as AttackType,
    naturalAttacks: digit(5),
    modesChosen: digit(6),
    hands: digit(7),
    modes: new Set(combatModes.filter((_, place) => head[header + place] === '1')),
    weapons: weapons.filter(Boolean).slice(0, digit(1)).map(readWeapon),
  };
}

function readWeapon(code: string): AttackWeapon {
  const [item, ammunition, rest = ''] = code.split('_');
  return {
    item: Number(item) || 0,
    ammunition: Number(ammunition) || 0,
    rank: Number(rest[0]) || 1,
    hands: Number(rest[1]) || 1,
    trained: rest[2] === '1',
    powers: readPowers(rest.slice(3)),
  };
}

export function writeAttack(attack: AttackCode): string {
  const { ranged, twoWeapons, lightOffHand, type, naturalAttacks, modesChosen, hands, modes, weapons } = attack;
  const head = [ranged, weapons.length, twoWeapons, lightOffHand, type, naturalAttacks, modesChosen, hands];
  const written = weapons.map(({ item, ammunition, rank, hands, trained, powers }) => {
    return `${item}_${ammunition}_${rank}${hands}${Number(trained)}${writePowers(powers)}${separator}`;
  });
  return [...head.map(Number), ...combatModes.map((mode) => (modes.has(mode) ? 1 : 0)), separator, ...written].join('');
}
