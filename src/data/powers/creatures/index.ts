import type { PouvoirRow } from '../../../model/pouvoir';
import { abilityDamage } from './ability-damage';
import { bestiaryPowers } from './bestiary';
import { companionPowers } from './companions';
import { eidolonPowers } from './eidolon';
import { creatureTemplates } from './templates';
import { tricks } from './tricks';
import { typeTraits } from './types';
import { universalAbilities } from './universal';

/** What creatures can do. */
export const creaturePowers: readonly PouvoirRow[] = [
  ...abilityDamage,
  ...bestiaryPowers,
  ...companionPowers,
  ...eidolonPowers,
  ...creatureTemplates,
  ...tricks,
  ...typeTraits,
  ...universalAbilities,
];
