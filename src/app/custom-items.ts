import type { AlliesPer } from '../model/allies-per';
import { Objet } from '../model/objet';
import { ObjetPer } from '../model/objet-per';
import type { Perso } from '../model/perso';
import { Objets } from '../store/items';
import { AlliesPers, Objets_perso, Persos, PersosSave } from '../store/persisted';
import { changeItemIds } from './item-ids';
import { readItemText } from './item-text';

export const firstCustomId = 1_000_000;

const itemOf = ({ objId, txt }: ObjetPer): Objet => Objet.from({ ...readItemText(txt), id: objId });

/** Puts the stored items of the player beside the shipped ones. */
export function addCustomItems(): void {
  Objets.add(...Objets_perso.records.map(itemOf));
}

/** The item of this text, made on this device if it has none with the same text yet. Gives its id. */
export function addObjPerso(txt: string): number {
  const known = Objets_perso.find('txt', txt);
  if (known) return known.objId;
  const added = new ObjetPer({ objId: newItemId(), txt });
  Objets_perso.add(added);
  Objets.add(itemOf(added));
  return added.objId;
}

/** The first free id. One that a character still names stays taken, so that no other item slips into its place. */
export function newItemId(): number {
  const named = new Set<number>();
  const note = (id: number) => {
    named.add(id);
    return id;
  };
  for (const store of [Persos, PersosSave, AlliesPers]) {
    for (const record of store.records) changeItemIds(record, note);
  }
  let id = firstCustomId;
  while (Objets.has(id) || named.has(id)) id++;
  return id;
}

/** Changes the item ids wherever a character and its allies name them: all at once, so that none is changed twice. */
export function chgtObjId(character: Perso, allies: AlliesPer, newIdOf: (id: number) => number): void {
  changeItemIds(character, newIdOf);
  changeItemIds(allies, newIdOf);
}
