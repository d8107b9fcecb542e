/** The weapons that an applicant is trained with. */

import { getTextLangue } from '../../app/language';
import type { Classe } from '../../model/classe';
import { weaponGrades } from '../../model/ids/grades';
import type { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { Armes } from '../../store/weapons';
import { getValBazChp } from '../../text/bazar';
import { entriesOf } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';

/** The groups of weapons as the text of proficiencies names them. */
const groups = {
  'All weapons': weaponGrades.exotic,
  'Martial weapons': weaponGrades.martial,
  'Simple weapons': weaponGrades.simple,
};

export interface WeaponTraining {
  /** The hardest weapons that the applicant is trained with as a group: 1 simple, 2 martial, 3 exotic; 0 none. */
  group: number;
  /** Single weapons. */
  weapons: ReadonlySet<number>;
}

/** What of an applicant counts for it. */
interface Trainee {
  readonly character: Perso | undefined;
  readonly newClass: Classe | undefined;
  readonly newClassLevel: number;
  readonly gained: string;
  readonly chosenNow: string;
}

export function weaponTraining(who: Trainee): WeaponTraining {
  const { character, newClass } = who;
  const language = character?.langue ?? 'english';
  const known = new Set(character?.expertise.split(', '));
  const named = Armes.where((weapon) => known.has(weapon[`nomV_${languageSuffix(language)}`]));
  const ofPowers = entriesOf(who.chosenNow + who.gained).flatMap((id) =>
    entriesOf(getValBazChp(Pouvoirs.getById(Number(id))?.opt_bazar ?? '', 'exp_armes', 'str')),
  );
  const isNew = who.newClassLevel === 1;
  const ofClass = isNew ? entriesOf(newClass?.armes_aut) : [];
  const learnt = Object.entries(groups).find(([name]) => known.has(getTextLangue(name, language)))?.[1] ?? 0;
  return {
    group: Math.max(learnt, isNew ? (newClass?.armes_cou_gue ?? 0) : 0),
    weapons: new Set([...named.map((weapon) => weapon.id), ...[...ofPowers, ...ofClass].map(Number)]),
  };
}
