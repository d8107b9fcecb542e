import { computed, derived, flag, int, named, text } from '../../platform/fields';
import { raceNameFields } from '../creature-names';
import { bodiesWithHands } from '../perso/always';

export const noClasses = '0_0/0_0/0_0/0_0/0_0';

const handsOfRace: Readonly<Record<string, number>> = { Girallon: 4, Xill: 4, Marilith: 6 };

function hands({ race_FR, type_de_corps }: { race_FR: string; type_de_corps: string }): number {
  return handsOfRace[race_FR] ?? (bodiesWithHands.includes(type_de_corps) ? 2 : 0);
}

/** Type, class levels, race, subtypes and body. */
export const kindFields = {
  type_base: computed(text('humanoide')),
  type: computed(text('humanoide'), { field: 'type_base' }),
  /** Five classes with their levels: "43_5/0_0/0_0/0_0/0_0". */
  niveaux_de_classe_base: text(noClasses),
  niveaux_de_classe: computed(text(noClasses), { field: 'niveaux_de_classe_base' }),
  dragon_veritable: flag(),
  /** The age of a true dragon, 1 to 12. */
  dragon_vet_cat_age: int(),
  vrai_monstre: flag(true),
  ...raceNameFields,
  /** Subtypes by key: "__aquatique:true__". */
  sous_types_base: text(),
  sous_types: computed(text(), { field: 'sous_types_base' }),
  type_de_corps: computed(text('bipede_mains')),
  nbmains: derived(int(), hands),
  /** All natural attacks of a herbivore are secondary. */
  ...named('ailes herbivore', computed(flag())),
};

/** Alignment, languages, senses by nature and deity. */
export const mindFields = {
  alignement: computed(text('N')),
  ne_sait_pas_parler: computed(flag()),
  langues: computed(text()),
  /** Senses by key: "__vis_noi_base:60__odorat_base:1__". */
  sens_base: text(),
  dieu: int(),
};
