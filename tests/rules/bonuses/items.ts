import { Objets } from '../../../src/store/items';
import type { Who } from '../creature';

/** Someone who wears a shield of a kind: 18 buckler, 20 light, 24 heavy, 25 tower. */
export function shield(kind: number): Who {
  const item = Objets.find('bouclier', kind);
  if (!item) throw new Error(`no shield of kind ${kind}`);
  return { record: { objets_equipes_bouclier: item.id } };
}

/** Someone who attacks with weapons, given by their ids, in one hand each. */
export function armed(...weapons: readonly number[]): Who {
  const items = weapons.map((weapon) => {
    const item = Objets.find('arme', weapon);
    if (!item) throw new Error(`no item is weapon ${weapon}`);
    return item.id;
  });
  const modes = '0'.repeat(35);
  const twoWeapons = weapons.length > 1 ? 1 : 0;
  return {
    record: { att1: `0${weapons.length}${twoWeapons}11001${modes}///${items.map((id) => `${id}_0_110///`).join('')}` },
  };
}
