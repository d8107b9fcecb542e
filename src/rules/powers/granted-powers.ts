import { Pouvoirs } from '../../store/powers';
import type { Context } from '../context';
import { idSet } from '../id-sets';

/**
 * The powers that others bring along for good: what the catalogue gives with each power owned, what a power owned
 * but not always in effect works out for the creature, and what the powers in effect give. Each gives it once.
 */
export function concatPouAddGlob(c: Context, owned: string): string {
  const inEffect = new Set(c.active.map((power) => power.numId));
  const granted = c.active.map((power) => power.pouvoirs_ajoutes_glob);
  for (const id of idSet(owned)) {
    const power = inEffect.has(id) ? undefined : Pouvoirs.getById(id);
    if (!power) continue;
    const worksItOut = !power.toujours_actif && c.bonusRecords.get(id);
    granted.push(worksItOut ? worksItOut.pouvoirs_ajoutes_glob : power.pouvoirs_ajoutes_glob);
  }
  return granted.join('');
}

/** The powers that better ones of the list have replaced. */
export function supersededPowers(powers: string): string {
  let superseded = '';
  for (const id of idSet(powers)) superseded += Pouvoirs.getById(id)?.evolution_de ?? '';
  return superseded;
}
