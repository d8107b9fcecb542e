import { setSlotField } from '../model/allies-per';
import { allySlots } from '../model/tables/creature-slots';
import { AlliesPers, Persos } from '../store/persisted';
import type { SentCharacter } from './character-code';
import { newSaveId } from './characters';
import { addObjPerso, chgtObjId, firstCustomId } from './custom-items';
import { moveMoonDomain } from './upgrade';

/** An item that the sender had lost must not become another one here. */
const noItem = 0;

/** Adds what a code brought to the characters and items of this device. */
export function addSentCharacter({ character, allies, items }: SentCharacter): void {
  const ids = new Map([...items].map(([id, item]) => [id, addObjPerso(item)]));
  const idHere = (id: number) => (id < firstCustomId ? id : (ids.get(id) ?? noItem));
  chgtObjId(character, allies, idHere);
  character.saveId = newSaveId();
  allies.saveId = character.saveId;
  for (const { prefix } of allySlots) setSlotField(allies, prefix, 'recalc_perso', 'tout');
  character.richesse = 0;
  moveMoonDomain(character);
  Persos.add(character);
  AlliesPers.add(allies);
}
