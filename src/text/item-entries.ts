import { entryStartingWith, type Id } from './id-lists';

/** The entry of an item in a storage list, without its comma; '' when the item is not there. */
export function findCodeObj2(list: string, itemId: Id): string {
  return entryStartingWith(list, `${itemId}_`);
}
