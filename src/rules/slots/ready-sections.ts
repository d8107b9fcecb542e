/** The sections of the page that a creature has ready, so that it need not be computed. */

import type { SlotValues } from '../../model/allies-per';
import type { Monstre } from '../../model/monstre';
import { type Language, languageSuffix } from '../../text/language';

type Section = Extract<keyof SlotValues, `html${string}`>;
type ReadyField = Extract<keyof Monstre, `txt_${string}_${'EN' | 'FR'}`>;

/** The field of a creature for a section that a slot keeps. */
export function readyField(section: Section, language: Language): ReadyField {
  const name = section === 'html_obj' ? 'objets' : section.replace('html_', '');
  return `txt_${name}_${languageSuffix(language)}` as ReadyField;
}

/** '' where the creature has no ready page in that language. */
export function readySection(creature: Monstre, section: Section, language: Language): string {
  return creature[readyField(section, language)];
}
