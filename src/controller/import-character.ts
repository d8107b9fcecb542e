import { readCharacterCode, type SentCharacter } from '../app/character-code';
import { newSaveId } from '../app/characters';
import { addObjPerso, firstCustomId } from '../app/custom-items';
import { changeItemIds } from '../app/item-ids';
import { addSample } from '../app/sample-characters';
import { t } from '../app/words';
import { setSlotField } from '../model/allies-per';
import { allySlots } from '../model/tables/creature-slots';
import { alertBox } from '../platform/ui';
import { AlliesPers, atomic, Persos, rebuildTables, sync } from '../store/persisted';

/** Typed instead of a code, it has the database written anew. */
const maintenanceWord = 'chgt_total';

/** An item that the sender had lost must not become another one here. */
const noItem = 0;

/** Adds the character of a code, or the sample character of a name. */
export async function decodeAndCreatePerso(typed: string): Promise<void> {
  const text = typed.trim();
  if (text === maintenanceWord) {
    await rebuildTables();
    return;
  }
  const sent = readCharacterCode(text);
  if (sent) atomic(() => addCharacter(sent));
  else if (!addSample(text)) {
    await alertBox(t('Alert'), t('The character could not be uploaded. Please check your code.'));
    return;
  }
  await sync();
}

function addCharacter({ character, allies, items }: SentCharacter): void {
  const ids = new Map([...items].map(([id, item]) => [id, addObjPerso(item)]));
  const idHere = (id: number) => (id < firstCustomId ? id : (ids.get(id) ?? noItem));
  const saveId = newSaveId();
  for (const record of [character, allies]) {
    changeItemIds(record, idHere);
    record.saveId = saveId;
  }
  for (const { prefix } of allySlots) setSlotField(allies, prefix, 'recalc_perso', 'tout');
  character.richesse = 0;
  Persos.add(character);
  AlliesPers.add(allies);
}
