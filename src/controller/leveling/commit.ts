import type { Perso } from '../../model/perso';
import { masked } from '../../platform/ui';
import { callEidolon } from '../../rules/leveling/eidolon';
import { addLevel } from '../../rules/leveling/further-level';
import { createCharacter } from '../../rules/leveling/new-character';
import { type NewLevel, newLevel } from '../../rules/leveling/new-level';
import { saveVersion } from '../../rules/leveling/saved-version';
import { pendingLevels } from '../../rules/levels/experience';
import { NouveauPersoStore } from '../../store/new-character';
import { atomic, sync } from '../../store/persisted';

export interface Committed {
  character: Perso;
  isNew: boolean;
  /** The class that gained the level. */
  classId: number;
  /** How many levels the character can still gain. */
  levelsLeft: number;
}

function complete({ character: raised, record }: NewLevel): Perso {
  if (raised?.recSave) saveVersion(raised);
  if (raised) addLevel(raised, record);
  const character = raised ?? createCharacter(record);
  callEidolon(character);
  return character;
}

/**
 * Turns what the wizard collected into a new character, or into a level of an old one, and sees that it is kept.
 * Undefined when that failed.
 */
export async function commitLevel(): Promise<Committed | undefined> {
  let committed: Committed | undefined;
  await masked(async () => {
    const level = newLevel();
    const { record, character: raised } = level;
    const character = atomic(() => complete(level));
    const levelsLeft = raised ? pendingLevels(character) : record.niveau_crea - 1;
    committed = { character, isNew: !raised, classId: record.classe, levelsLeft };
    NouveauPersoStore.clear();
    await sync();
  });
  return committed;
}
