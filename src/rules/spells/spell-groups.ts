import { labelText } from '../../app/language';
import type { Pouvoir } from '../../model/pouvoir';
import { chgtCharHtmlRev } from '../../text/entities';
import { type Language, languageSuffix } from '../../text/language';
import { convTypeText } from '../../text/vocabulary';

/** How spells to learn are grouped, as characters keep it, with the icon that stands for it. */
export const spellGroupings = [
  { choice: 1, icon: 'A', headingOf: bySchool },
  { choice: 2, icon: 'flocon', headingOf: byLetter },
  { choice: 3, icon: 'graduate', headingOf: triRegSort },
] as const;

const descriptors = [
  ['reg_feu', 'Fire'],
  ['reg_froid', 'Cold'],
  ['reg_acide', 'Acid'],
  ['reg_elec', 'Electricity'],
  ['reg_son', 'Sonic'],
  ['reg_air', 'Air'],
  ['reg_eau', 'Water '],
  ['reg_terre', 'Earth'],
  ['reg_bois', 'Wood'],
  ['reg_metal', 'Metal'],
  ['reg_bien', 'Good'],
  ['reg_loi', 'Law'],
  ['reg_mal', 'Evil'],
  ['reg_chaos', 'Chaos'],
] as const;

/** The name of a descriptor by its flag: "Fire" for `reg_feu`. */
export function descriptorName(flag: string, language: Language): string {
  return labelText(descriptors.find(([field]) => field === flag)?.[1] ?? '', language).trim();
}

/** The first energy, element or alignment of a spell. */
export function triRegSort(spell: Pouvoir, language: Language): string {
  const descriptor = descriptors.find(([field]) => spell[field])?.[1];
  return labelText(descriptor ?? 'Without', language);
}

function bySchool({ ecole }: Pouvoir, language: Language): string {
  return chgtCharHtmlRev(convTypeText(ecole, language));
}

function byLetter(spell: Pouvoir, language: Language): string {
  return spell[`nomCS_${languageSuffix(language)}`].charAt(0).toUpperCase();
}
