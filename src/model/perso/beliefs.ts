import { computed, int, text } from '../../platform/fields';

/** Deity, alignment, languages and experience. */
export const beliefFields = {
  dieu: int(),
  dieu_sup: text(),
  alignement: text('LG'),
  alignement_temp: computed(text('LG'), { field: 'alignement' }),
  langues: text(),
  langues_sup: text(),
  langues_parlees: computed(text(), { field: 'langues_parlees_stxt' }),
  langues_parlees_stxt: computed(text()),
  px: int(),
  px_prog: int(2),
};
