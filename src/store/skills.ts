import { skillRows } from '../data/skills';
import { Competence } from '../model/competence';
import { Store } from '../platform/store';
import { catalogue } from './catalogue';

export const Competences = catalogue(Competence, skillRows);

const headings = Competences.where((skill) => skill.famille);
const specialties = Competences.where(
  (skill) => !skill.famille && headings.some((heading) => skill.nomCS_FR.startsWith(`${heading.nomCS_FR} (`)),
);

/** Every skill that takes ranks, for the level-up step. */
export const Competences_leveling = new Store(Competences.where((skill) => !skill.famille));
export const Competences_temp2 = new Store(Competences_leveling.records);

/** The skills with one heading in place of each family. */
export const Competences_temp1 = new Store(Competences.where((skill) => !specialties.includes(skill)));
