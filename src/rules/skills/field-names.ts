import { Competences } from '../../store/skills';

const dropped = /[()']/g;
const joined = /[ -]/g;

/** The name that a skill's record fields begin with: "Artisanat (alchimie)" is `artisanat_alchimie`. */
export function transCompIdToCode(skillId: number): string {
  const name = Competences.getById(skillId)?.nomCS_FR ?? '';
  return name.replace(dropped, '').replace(joined, '_').toLowerCase();
}
