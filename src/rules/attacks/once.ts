import type { Strike } from './strike';

/** Many rules ask for the same value of a strike: it is worked out when it is first asked for. */
export function once<V>(work: (s: Strike) => V): (s: Strike) => V {
  const known = new WeakMap<Strike, { value: V }>();
  return (s) => {
    let found = known.get(s);
    if (!found) {
      found = { value: work(s) };
      known.set(s, found);
    }
    return found.value;
  };
}
