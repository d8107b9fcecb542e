/*
 * Removes a player-made item in two stages: first from the characters, saved versions and allies
 * that refer to it, together with its stored record, then from the shared catalogue.
 */
import { forgetItem } from '../../app/item-ids';
import { findStudiedAlliesPer } from '../../app/studied';
import { allySlots } from '../../model/tables/creature-slots';
import { Objets } from '../../store/items';
import { atomic, Objets_perso, Persos, PersosSave } from '../../store/persisted';
import { changeRecalcPerso } from '../slots/requests';

/** Deletes an item that the player made, with all that any character, saved version or ally has of it. */
export function deleteCustomItem(id: number): void {
  atomic(() => {
    for (const perso of [...Persos.records, ...PersosSave.records]) {
      const allies = findStudiedAlliesPer(perso);
      // Recomputing is requested only for an owner whose fields really named the item.
      if (forgetItem(perso, id).length > 0) changeRecalcPerso(perso, '', 'tout,');
      const ofAllies = allies ? forgetItem(allies, id) : [];
      for (const { prefix } of allySlots) {
        // One record holds the fields of several allies, so the prefix tells which of them lost
        // something.
        if (ofAllies.some((field) => field.startsWith(prefix))) changeRecalcPerso(perso, prefix, 'tout,');
      }
    }
    Objets_perso.remove(...Objets_perso.where(({ objId }) => objId === id));
  });
  Objets.remove(...Objets.where((item) => item.id === id));
}
