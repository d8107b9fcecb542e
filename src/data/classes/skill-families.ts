import { classSkillsOf } from '../../model/classe';

/** Every Knowledge skill. */
export const knowledge = {
  ...classSkillsOf('connaissances_exploration_souterraine', 'connaissances_folklore_local'),
  ...classSkillsOf('connaissances_geographie', 'connaissances_histoire', 'connaissances_ingenierie'),
  ...classSkillsOf('connaissances_mysteres', 'connaissances_nature', 'connaissances_noblesse'),
  ...classSkillsOf('connaissances_plans', 'connaissances_religion'),
};

/** Every Perform skill. */
export const performing = {
  ...classSkillsOf('representation_chant', 'representation_danse', 'representation_declamation'),
  ...classSkillsOf('representation_farce', 'representation_claviers', 'representation_cordes'),
  ...classSkillsOf('representation_vent', 'representation_percussions', 'representation_scene'),
};
