import type { NouveauPerso } from '../model/nouveau-perso';
import { Store } from '../platform/store';

/** Holds the wizard's record while a character is created or gains a level, and nothing at other times. */
export const NouveauPersoStore = new Store<NouveauPerso>();

/** What only a new character tells: its campaign, and its gold before some traits took their half. */
interface FirstSteps {
  campagne?: string;
  goldEntered?: number;
}

/** What the wizard has collected so far. */
export function wizardRecord(): NouveauPerso & FirstSteps {
  const [record] = NouveauPersoStore.records;
  if (!record) throw new Error('No wizard is running');
  return record;
}
