import { followStores } from './control';

const followers: (() => unknown)[] = [];

/**
 * Calls back whenever handlers may have changed something: when one returns or ends, when it stops at a question or
 * goes on after the answer, and after masked work.
 */
export function afterEachEvent(follower: () => unknown): void {
  followers.push(follower);
}

export function settle(): void {
  followStores();
  for (const follower of followers) follower();
}
