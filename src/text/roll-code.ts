/**
 * What the attack roller needs to know of the attack in use: an entry for each weapon, its fields joined by "_" and
 * followed by "|||". A weapon that cannot be rolled has an empty entry.
 */

import { signed } from './signs';
export interface RollEntry {
  name: string;
  /** One for each attack. */
  bonuses: readonly number[];
  damage: string;
  /** The damage of a critical hit; '' where it is the damage as often as the multiplier says. */
  critical: string;
  /** The damage of the first attack where that is another, and how many arrows bring their energy with it. */
  first?: { damage: string; critical: string; arrows: number };
  /** The lowest roll that threatens a critical hit. */
  threat: number;
  multiplier: number;
  /** Whether every threat is a critical hit without a second roll. */
  isConfirmed: boolean;
  /** Fire, acid, cold, electricity and sonic: dice of every hit, and those that a critical hit adds; '' for none. */
  energies: readonly (readonly [hit: string, critical: string])[];
  twoWeapons: boolean;
  /** Whether it hurts evil, good, lawful and chaotic creatures more. */
  against: readonly boolean[];
  /** The creature type that it is the bane of, 0 for none. */
  bane: number;
  vicious: boolean;
  item: number;
}

const end = '|||';
/** The line writes the name with a comma behind it. */
const afterName = ', ';

export function writeRolls(entries: readonly (RollEntry | undefined)[]): string {
  return entries.map((entry) => (entry ? written(entry) : '') + end).join('');
}

function written(entry: RollEntry): string {
  return [
    entry.name.replaceAll(/[_|]/g, ' ') + afterName,
    entry.bonuses.map(signed).join('/'),
    entry.damage,
    `${entry.threat}/${entry.multiplier}`,
    ...entry.energies.map(([hit, critical]) => `${hit || 0}/${critical || 0}`),
    Number(entry.twoWeapons),
    ...entry.against.map(Number),
    entry.bane,
    Number(entry.vicious),
    entry.item,
    entry.critical,
    Number(entry.isConfirmed),
    ...(entry.first ? [entry.first.damage, entry.first.critical, entry.first.arrows] : []),
  ].join('_');
}

/** Every weapon that can be rolled. */
export function readRolls(code: string): RollEntry[] {
  return code.split(end).filter(Boolean).map(read);
}

function read(code: string): RollEntry {
  const [name = '', bonuses = '', damage = '', critical = '', ...rest] = code.split('_');
  const [threat, multiplier] = critical.split('/').map(Number);
  const dice = (text = '0') => (text === '0' ? '' : text);
  const flags = rest.slice(5, 13).map(Number);
  // Codes of former versions end here.
  const [onCritical = '', isConfirmed, first, firstCritical = '', arrows] = rest.slice(13);
  return {
    name: name.slice(0, -afterName.length),
    bonuses: bonuses.split('/').map((bonus) => Number(bonus) || 0),
    damage,
    critical: onCritical,
    first: first ? { damage: first, critical: firstCritical, arrows: arrows === '2' ? 2 : 1 } : undefined,
    threat: threat || 20,
    multiplier: multiplier || 2,
    isConfirmed: isConfirmed === '1',
    energies: rest.slice(0, 5).map((field) => {
      const [hit, more] = field.split('/');
      return [dice(hit), dice(more)];
    }),
    twoWeapons: flags[0] === 1,
    against: flags.slice(1, 5).map((flag) => flag === 1),
    bane: flags[5] || 0,
    vicious: flags[6] === 1,
    item: flags[7] || 0,
  };
}
