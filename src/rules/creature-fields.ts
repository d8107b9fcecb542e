import type { Monstre } from '../model/monstre';
import type { Perso } from '../model/perso';
import { getValBazChp } from '../text/bazar';

/** How much a creature regenerates, by what stops it, in the order of the text about it. */
export const regenerations = [
  'regeneration_feuOuAcide',
  'regeneration_armesEffetsMauvais',
  'regeneration_artefactEffetsMauvais',
  'regeneration_ArmesEffetsBons',
  'regeneration_ferFroid',
  'regeneration_froidArmesEffetsMauvais',
  'regeneration_ArmesEffetsBonsEtArgent',
  'regeneration_bonEtMythique',
] as const;

export type Regeneration = (typeof regenerations)[number];

/** A creature as such; undefined for a character, who has no challenge rating. Both answer to the same field names. */
export function creatureFields(record: Perso | undefined): Monstre | undefined {
  const creature = record as unknown as Monstre | undefined;
  return creature?.FP === undefined ? undefined : creature;
}

export function isCreature(record: Perso | undefined): boolean {
  return creatureFields(record) !== undefined;
}

/** Whether the creature is of a subtype, as "__aquatique:true__" tells; a character is of none. */
export function isOfSubtype(record: object | undefined, subtype: string): boolean {
  const { sous_types = '' } = (record ?? {}) as Partial<Monstre>;
  return getValBazChp(sous_types, subtype, 'sstyp') !== false;
}
