import { asCreature, type Being } from '../model/being';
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

/** Whether the creature is of a subtype, as "__aquatique:true__" tells; a character is of none. */
export function isOfSubtype(record: Being | undefined, subtype: string): boolean {
  return getValBazChp(asCreature(record)?.sous_types ?? '', subtype, 'sstyp') !== false;
}
