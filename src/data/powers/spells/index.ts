import type { PouvoirRow } from '../../../model/pouvoir';
import { abjurations } from './abjuration';
import { basicSpells } from './basic';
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

/** The spells of the core rulebook. */
export const spells: readonly PouvoirRow[] = [
  ...basicSpells,
  ...abjurations,
  ...conjurations,
  ...divinations,
  ...enchantments,
  ...evocations,
  ...illusions,
  ...necromancies,
  ...transmutations,
  ...polymorphs,
  ...universalSpells,
  ...spellVariants,
];
