import type { MonstreB } from '../../model/monstre-b';
import type { Perso } from '../../model/perso';
import { MonstresB } from '../../store/creatures';
import { isPouIn } from '../../text/id-lists';
import { creatureRecord } from '../creature-records';
import { calcEcartAlig } from './alignment-distance';

const IMPROVED_FAMILIAR = 1385;

/** Whether a character meets what the creature asks of its master. */
function suits({ alignement, dons, familier_niv }: Perso, { id, familier_sup }: MonstreB): boolean {
  if (familier_sup === 0) return true;
  const own = creatureRecord(id)?.alignement ?? '';
  return isPouIn(dons, IMPROVED_FAMILIAR) && familier_sup <= familier_niv && calcEcartAlig(own, alignement) <= 1;
}

/** The creatures that serve as familiars. */
export function familiars(master: Perso, onlySuitable: boolean): MonstreB[] {
  return MonstresB.where((creature) => creature.familier && (!onlySuitable || suits(master, creature)));
}
