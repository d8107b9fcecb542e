import type { Offer } from './option';

/** Kinds of animals that an oracle can speak with. The app has no list of creatures yet: until then there are none. */
export const animals: Offer = () => [];
