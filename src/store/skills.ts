import { skillRows } from '../data/skills';
import { Competence } from '../model/competence';
import { Store } from '../platform/store';
import { catalogue } from './catalogue';

export const Competences = catalogue(Competence, skillRows);

/** Every skill that takes ranks, for the level-up step. */
export const Competences_leveling = new Store(() => Competences.where((skill) => !skill.famille));
export const Competences_temp2 = new Store(() => Competences_leveling.records);

/** The skills with one heading in place of each family. */
export const Competences_temp1 = new Store(() => {
  const headings = Competences.where((skill) => skill.famille);
  const isSpecialty = ({ famille, nomCS_FR }: Competence) =>
    !famille && headings.some((heading) => nomCS_FR.startsWith(`${heading.nomCS_FR} (`));
  return Competences.where((skill) => !isSpecialty(skill));
});
