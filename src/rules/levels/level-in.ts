import type { Perso } from '../../model/perso';
import type { ClassSlot } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Pouvoirs } from '../../store/powers';
import type { Context } from '../context';
import { findNivCla } from './class-levels';
import { calcNivDomaine, calcNivLignage } from './feature-levels';

/** The levels that bonuses grow with. */
export const classIds = {
  barbarian: 1,
  bard: 2,
  druid: 3,
  sorcerer: 4,
  fighter: 5,
  wizard: 6,
  monk: 7,
  paladin: 8,
  cleric: 9,
  ranger: 10,
  rogue: 11,
  alchemist: 12,
  cavalier: 13,
  summoner: 14,
  inquisitor: 15,
  oracle: 16,
  witch: 17,
  antipaladin: 18,
  magus: 19,
  gunslinger: 21,
  arcaneArcher: 23,
  assassin: 25,
  pathfinderChronicler: 27,
  dragonDisciple: 28,
  duelist: 29,
  stalwartDefender: 30,
  natureWarden: 31,
  loremaster: 32,
  battleHerald: 33,
  masterChymist: 34,
  shadowdancer: 35,
  masterSpy: 36,
  arcaneTrickster: 37,
  rageProphet: 38,
  mysticTheurge: 39,
  holyVindicator: 40,
  hunter: 46,
  harrower: 47,
  hellknight: 48,
  lowTemplar: 49,
  redMantisAssassin: 50,
} as const;

export function levelIn(classe: keyof typeof classIds, who: Perso): number {
  return findNivCla(who, classIds[classe]);
}

/** The level behind an animal focus: a hunter's companion has its master's. */
export function hunterLevel(c: Context): number {
  return levelIn('hunter', c.slot.kind === 'companion' ? c.master : c.record);
}

/** The level in a domain, or in an oracle's mystery. */
export function domainLevel(c: Context, domain: number): number {
  return calcNivDomaine(c, domain, true);
}

/** The level in the bloodlines that a power belongs to. */
export function bloodlineLevel(c: Context, power: number): number {
  return calcNivLignage(c, Pouvoirs.getById(power)?.lignage ?? '');
}

/** The value of the highest step that the level reaches: `steps(level, { 0: 2, 8: 4, 15: 6 })`. */
export function steps(level: number, values: Readonly<Record<number, number>>): number {
  const reached = Object.keys(values).findLast((from) => level >= Number(from));
  return reached === undefined ? 0 : values[Number(reached)];
}

/** The highest class slot without a spell list: a borrowed list of paladin spells goes there. 0 when there is none. */
export function getSortsClaNumLibre(record: Perso): ClassSlot | 0 {
  if (findNivCla(record, classIds.paladin) > 0) return 0;
  const free = ([5, 4, 3, 2, 1] as const).find((slot) => !Classes.getById(record[`classe${slot}`])?.liste_de_sorts);
  return free ?? 0;
}
