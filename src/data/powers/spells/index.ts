import type { PouvoirRow } from '../../../model/pouvoir';
import { abjurations } from './abjuration';
import { conjurations } from './conjuration';
import { divinations } from './divination';
import { enchantments } from './enchantment';
import { evocations } from './evocation';
import { illusions } from './illusion';
import { necromancies } from './necromancy';
import { polymorphs } from './polymorph';
import { transmutations } from './transmutation';
import { universalSpells } from './universal';
import { spellVariants } from './variants';

/** One file a school, in the order of the ids. Spells that give another form stand in polymorph.ts. */
export const spells: readonly PouvoirRow[] = [
  ...abjurations,
  ...conjurations,
  ...divinations,
  ...enchantments,
  ...evocations,
  ...illusions,
  ...necromancies,
  ...polymorphs,
  ...transmutations,
  ...universalSpells,
  ...spellVariants,
];
