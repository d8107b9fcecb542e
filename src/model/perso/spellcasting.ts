import { alwaysComputed, computed, flag, int, named, text, withSuffix } from '../../platform/fields';
import { spellLevels } from '../../text/spell-levels';

const classSlots = ['classe1', 'classe2', 'classe3', 'classe4', 'classe5'] as const;
/** `classe1_nbsorts0` to `classe5_nbsorts9`. */
const spellsPerDay = classSlots.flatMap((slot) => spellLevels.map((level) => `${slot}_nbsorts${level}` as const));

/** Caster levels and spells per day of the class slots, class options, and the companions' levels. */
export const spellcastingFields = {
  ...named('nls_profane_max nls_divin_max', computed(int())),
  ...withSuffix(classSlots, '_nls_pui', computed(int())),
  ...withSuffix(classSlots, '_nls_nb', computed(int())),
  ...withSuffix(classSlots, '_nbsorts_txt', computed(text())),
  ...withSuffix(spellsPerDay, '_utilises', int()),
  /** A number, "-" for none or "&infin;" for no limit. */
  ...withSuffix(spellsPerDay, '', computed(text('-'))),
  ...withSuffix(classSlots, '_DD', computed(int())),
  ...named('ecole_opp1 ecole_opp2', int()),
  ecoles_opp_txt: alwaysComputed(text()),
  ...named('domaine_pre1 domaine_pre2', int()),
  canalisation: text(),
  ...named('domaine_dru domaine_inq domaine_pal mystere_ora mal_ora_tongues_la1 mal_ora_tongues_la2', int()),
  ...named('lignage ecole ordre_cav ordre_sam protecteur', int()),
  ...named('magicien_fam druide_comp paladin_mont', flag()),
  ...named('familier_niv compagnon_animal_niv destrier_niv', alwaysComputed(int())),
};
