import { creatureIds } from '../../model/ids/creatures';
import type { MonstreB } from '../../model/monstre-b';
import type { Perso } from '../../model/perso';
import { MonstresB } from '../../store/creatures';
import { isPouIn } from '../../text/id-lists';
import { creatureRecord } from '../creature-records';
import { calcEcartAlig } from './alignment-distance';

const IMPROVED_FAMILIAR = 1385;

/** The alignment that is asked of the master. Celestial animals serve the good and fiendish ones the evil. */
function alignmentAsked(id: number, ofMaster: string): string {
  const { alignement = '', arch_base = '' } = creatureRecord(id) ?? {};
  if (id === creatureIds.homunculus) return ofMaster;
  if (arch_base.includes('arch_celeste')) return 'NG';
  return arch_base.includes('arch_fielon') ? 'NE' : alignement;
}

/** Whether a character meets what the creature asks of its master. */
function suits({ alignement, dons, familier_niv }: Perso, { id, familier_sup }: MonstreB): boolean {
  if (familier_sup === 0) return true;
  return (
    isPouIn(dons, IMPROVED_FAMILIAR) &&
    familier_sup <= familier_niv &&
    calcEcartAlig(alignmentAsked(id, alignement), alignement) <= 1
  );
}

/** The creatures that serve as familiars. */
export function familiars(master: Perso, onlySuitable: boolean): MonstreB[] {
  return MonstresB.where((creature) => creature.familier && (!onlySuitable || suits(master, creature)));
}
