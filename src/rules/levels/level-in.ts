import { asCharacter, type Being } from '../../model/being';
import { classIds } from '../../model/ids/classes';
import type { ClassSlot } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Pouvoirs } from '../../store/powers';
import type { Context } from '../context';
import { findNivCla } from './class-levels';
import { calcNivDomaine, calcNivLignage } from './feature-levels';
import { revelationBonus } from './option-levels';

export function levelIn(classe: keyof typeof classIds, who: Being): number {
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

/** Effects that are switched on for a revelation grow with it. */
const revelationOfEffect: Readonly<Record<number, number>> = {
  5114: 5103, // Armor of Bones
  5147: 5145, // Focused Trance
  5159: 5157, // Fluid Travel
};

/** The level in the domain or mystery that a power belongs to. Revelations have what raises them besides. */
export function ownDomainLevel(c: Context, power: number): number {
  const domain = Pouvoirs.getById(power)?.domaine ?? 0;
  const isRevelation = domain !== 0 && domain === c.record.mystere_ora;
  return domainLevel(c, domain) + (isRevelation ? revelationBonus(c, revelationOfEffect[power] ?? power) : 0);
}

/** The level in the bloodlines that a power belongs to. */
export function bloodlineLevel(c: Context, power: number): number {
  return calcNivLignage(c, Pouvoirs.getById(power)?.lignage ?? '');
}

/** The highest class slot without a spell list: a borrowed list of paladin spells goes there. 0 when there is none. */
export function getSortsClaNumLibre(record: Being): ClassSlot | 0 {
  if (findNivCla(record, classIds.paladin) > 0) return 0;
  const character = asCharacter(record);
  const free = ([5, 4, 3, 2, 1] as const).find(
    (slot) => !character || !Classes.getById(character[`classe${slot}`])?.liste_de_sorts,
  );
  return free ?? 0;
}
