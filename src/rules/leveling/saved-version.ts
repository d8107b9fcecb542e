import { Perso } from '../../model/perso';
import { recompute } from '../../platform/record';
import { PersosSave } from '../../store/persisted';

/** Keeps the character as it is now, in the place of an earlier version with the same classes and levels. */
export function saveVersion(character: Perso): void {
  const versions = PersosSave.where(({ saveId }) => saveId === character.saveId);
  for (const record of [character, ...versions]) recompute(record, 'txt_classes');
  const outdated = versions.findLast(({ txt_classes }) => txt_classes === character.txt_classes);
  if (outdated) PersosSave.remove(outdated);
  PersosSave.add(Perso.copy(character));
}
