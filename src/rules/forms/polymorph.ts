import { getValBazChp } from '../../text/bazar';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { type CreatureRecord, creatureRecord } from '../creature-records';
import { findNivArch } from '../levels/class-levels';
import { calcNivFormeAni } from '../levels/feature-levels';

const wildShape = 2825;

/** Shamans among the druids, and the animals whose strongest forms they take from the start. */
const shamans: readonly (readonly [archetype: number, kind: string])[] = [
  [35, 'aigle'],
  [36, 'felin'],
  [37, 'canide'],
  [38, 'ours'],
  [39, 'reptile'],
];

export const oozeDruid = 28;
export const giantDruid = 31;

/** Giants whose form power 7170 opens, and the power that they count as. */
export const giantsOfPower7170 = [700, 753, 147, 148, 138];

/** The spell that a power for changing shape stands for: wild shape follows the form and the druid's level. */
export function chgtIdMeta(c: Context, power: number, formId: number): number {
  const form = power === wildShape ? creatureRecord(formId) : undefined;
  if (!form) return power;
  const level = calcNivFormeAni(c);
  const reached = (spellFromLevel: Record<number, number>) =>
    Object.entries(spellFromLevel).findLast(([from]) => level >= Number(from))?.[1] ?? spellFromLevel[0];
  const isSubtype = (subtype: string) => getValBazChp(form.sous_types_base, subtype, 'sstyp') !== false;

  if (form.type_base === 'animal') {
    if (isShamanForm(c, form)) return 2544;
    return reached({ 0: 2542, 6: 2543, 8: 2544 });
  }
  if (form.type_base === 'vase') return findNivArch(c.record, oozeDruid) >= 12 ? 2545 : 2544;
  if (isSubtype('geant')) {
    const druid = findNivArch(c.record, giantDruid);
    if (druid === 0 && giantsOfPower7170.includes(form.id) && c.has(7170)) return 7179;
    return druid >= 16 ? 2828 : 2827;
  }
  if (isSubtype('elementaire')) return reached({ 0: 2835, 8: 2836, 10: 2837, 12: 1080 });
  if (form.type_base === 'plante') return reached({ 0: 2829, 10: 2830, 12: 2831 });
  return form.type_base === 'vermine' ? 2545 : power;
}

/** The kind of animals that a shaman among the druids belongs to. */
export function shamanKind(c: Context): string | undefined {
  return shamans.find(([archetype]) => findNivArch(c.record, archetype) > 0)?.[1];
}

function isShamanForm(c: Context, form: CreatureRecord): boolean {
  return isPouIn(form.type_chamane, shamanKind(c));
}
