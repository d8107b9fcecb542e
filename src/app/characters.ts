/** A character, its allies record and its saved versions belong together by their `saveId`. */

import { AlliesPer } from '../model/allies-per';
import { Perso } from '../model/perso';
import { AlliesPers, atomic, Persos, PersosSave } from '../store/persisted';

export function newSaveId(): number {
  return Persos.largest('saveId') + 1;
}

export function copyCharacter(source: Perso): void {
  const saveId = newSaveId();
  const belongs = (record: { saveId: number }) => record.saveId === source.saveId;
  const withNewSaveId = <R extends { saveId: number }>(record: R) => Object.assign(record, { saveId });
  atomic(() => {
    PersosSave.add(...PersosSave.where(belongs).map((version) => withNewSaveId(Perso.copy(version))));
    AlliesPers.add(...AlliesPers.where(belongs).map((allies) => withNewSaveId(AlliesPer.copy(allies))));
    Persos.add(withNewSaveId(Perso.copy(source)));
  });
}

/** Its notes stay. */
export function deleteCharacter(character: Perso): void {
  const belongs = (record: { saveId: number }) => record.saveId === character.saveId;
  atomic(() => {
    PersosSave.remove(...PersosSave.where(belongs));
    AlliesPers.remove(...AlliesPers.where(belongs));
    Persos.remove(character);
  });
}

/** Whoever reads a character relies on its allies record: one that got lost is replaced by an empty one. */
export function addMissingAllies(): void {
  const found = new Set(AlliesPers.records.map((allies) => allies.saveId));
  const missing = Persos.where((character) => !found.has(character.saveId));
  AlliesPers.add(...missing.map(({ saveId }) => new AlliesPer({ saveId })));
}
