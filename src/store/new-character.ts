import type { NouveauPerso } from '../model/nouveau-perso';
import { Store } from '../platform/store';

/** Holds the wizard's record while a character is created or gains a level, and nothing at other times. */
export const NouveauPersoStore = new Store<NouveauPerso>();
