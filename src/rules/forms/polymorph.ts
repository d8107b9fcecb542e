/*
 * Translates wild shape into the spell whose bonuses the chosen form gets; other powers, and forms
 * without a record, come back unchanged. The form's type and subtypes are tested in a fixed order
 * and the first match decides. Animals, elementals and plants then go by the wild shape level,
 * oozes and giants by the level in a druid archetype, and vermin by neither.
 */
import { archetypeIds } from '../../model/ids/archetypes';
import { giants } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { getValBazChp } from '../../text/bazar';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { reached } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { calcNivFormeAni } from '../levels/feature-levels';

/** Shamans among the druids, and the animals whose strongest forms they take from the start. */
const shamans: readonly (readonly [archetype: number, kind: string])[] = [
  [35, 'aigle'],
  [36, 'felin'],
  [37, 'canide'],
  [38, 'ours'],
  [39, 'reptile'],
];

/** The spell that a power for changing shape stands for: wild shape follows the form and the druid's level. */
export function chgtIdMeta(c: Context, power: number, formId: number): number {
  const form = power === powerIds.wildShape ? creatureRecord(formId) : undefined;
  if (!form) return power;
  const level = calcNivFormeAni(c);
  // The lookup answers false for an absent subtype, so the strict comparison lets an empty or zero
  // value count as present.
  const isSubtype = (subtype: string) => getValBazChp(form.sous_types_base, subtype, 'sstyp') !== false;

  if (form.type_base === 'animal') {
    if (isShamanForm(c, form)) return powerIds.beastShapeIII;
    return reached(level, { 0: powerIds.beastShapeI, 6: powerIds.beastShapeII, 8: powerIds.beastShapeIII });
  }
  // Only the archetype's own level counts here: anything below 12, even none at all, gives the
  // third spell.
  if (form.type_base === 'vase')
    return findNivArch(c.record, archetypeIds.caveDruid) >= 12 ? powerIds.beastShapeIV : powerIds.beastShapeIII;
  if (isSubtype('geant')) {
    const druid = findNivArch(c.record, archetypeIds.mountainDruid);
    // The mask applies only without mountain druid levels and only to the listed giants; otherwise
    // even a druid level of 0 gives the first giant form.
    if (druid === 0 && giants.includes(form.id) && c.has(powerIds.lesserMaskOfGiants)) return powerIds.maskOfGiantsForm;
    return druid >= 16 ? powerIds.giantFormII : powerIds.giantFormI;
  }
  if (isSubtype('elementaire'))
    return reached(level, {
      0: powerIds.elementalBodyI,
      8: powerIds.elementalBodyII,
      10: powerIds.elementalBodyIII,
      12: powerIds.elementalBodyIV,
    });
  if (form.type_base === 'plante')
    return reached(level, { 0: powerIds.plantShapeI, 10: powerIds.plantShapeII, 12: powerIds.plantShapeIII });
  // A form that fits no case keeps the id of wild shape itself.
  return form.type_base === 'vermine' ? powerIds.beastShapeIV : power;
}

/** The kind of animals that a shaman among the druids belongs to. */
export function shamanKind(c: Context): string | undefined {
  // With levels in two of these archetypes, the one listed first decides.
  return shamans.find(([archetype]) => findNivArch(c.record, archetype) > 0)?.[1];
}

function isShamanForm(c: Context, form: Monstre): boolean {
  return isPouIn(form.type_chamane, shamanKind(c));
}
