/**
 * Id lists ("402,404,") as sets. A recalculation asks the same lists thousands of times; a set is kept by the
 * text that it was read from, so a changed list is read anew.
 */

const known = new Map<string, ReadonlySet<number>>();

export function idSet(list: string): ReadonlySet<number> {
  let ids = known.get(list);
  if (!ids) {
    if (known.size > 500) known.clear();
    ids = new Set(list.split(',').filter(Boolean).map(Number));
    known.set(list, ids);
  }
  return ids;
}
