import { computed, int, named, text, withSuffix } from '../../platform/fields';
import { skills } from '../tables/skills-list';
import { speedFields } from './attacks';

/** Remarks on armour class and skills, the speeds in play, and the skills. */
export const skillFields = {
  ...named('txtCA_FRi txtCA_ENi txtComp_FRi txtComp_ENi', computed(text())),
  /** Ranks and racial bonuses by key: "__perception:1__perception_rac:8__". */
  comp_base: text(),
  comp: computed(text(), { field: 'comp_base' }),
  ...speedFields,
  ...withSuffix(skills, '_DM', computed(int())),
  comp_txt: computed(text()),
  comp_mod: computed(int()),
  comp_de_classe_sup_base: computed(text()),
  comp_de_classe_sup: computed(text(), { field: 'comp_de_classe_sup_base' }),
};
