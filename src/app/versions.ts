import type { Perso } from '../model/perso';
import { atomic, Notes, Persos, PersosSave } from '../store/persisted';

/** A saved version takes the place of its character, which becomes a version itself. Notes go with the place. */
export function swapVersion(character: Perso, version: Perso): void {
  atomic(() => {
    Persos.remove(character);
    PersosSave.remove(version);
    Persos.add(version);
    PersosSave.add(character);
    for (const note of Notes.where(({ persoId }) => persoId === character.id)) note.persoId = version.id;
  });
}
