import type { PouvoirRow } from '../../../model/pouvoir';
import { aasimarTraits } from './aasimar';
import { drowTraits } from './drow';
import { duergarTraits } from './duergar';
import { dwarfTraits } from './dwarf';
import { elfTraits } from './elf';
import { gnomeTraits } from './gnome';
import { goblinTraits } from './goblin';
import { halfElfTraits } from './half-elf';
import { halfOrcTraits } from './half-orc';
import { halflingTraits } from './halfling';
import { humanTraits } from './human';
import { nobleDrowTraits } from './noble-drow';
import { orcTraits } from './orc';
import { svirfneblinTraits } from './svirfneblin';
import { tenguTraits } from './tengu';
import { tieflingTraits } from './tiefling';

/** The standard and alternate traits of the races, one file a race. */
export const traitsOfRaces: readonly PouvoirRow[] = [
  ...aasimarTraits,
  ...drowTraits,
  ...duergarTraits,
  ...dwarfTraits,
  ...elfTraits,
  ...gnomeTraits,
  ...goblinTraits,
  ...halfElfTraits,
  ...halfOrcTraits,
  ...halflingTraits,
  ...humanTraits,
  ...nobleDrowTraits,
  ...orcTraits,
  ...svirfneblinTraits,
  ...tenguTraits,
  ...tieflingTraits,
];
