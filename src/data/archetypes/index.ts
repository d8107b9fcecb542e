import type { ArchetypeRow } from '../../model/archetype';
import { barbarianArchetypes } from './barbarian';
import { bardArchetypes } from './bard';
import { druidArchetypes } from './druid';
import { fighterArchetypes } from './fighter';
import { inquisitorArchetypes } from './inquisitor';
import { magusArchetypes } from './magus';
import { monkArchetypes } from './monk';
import { paladinArchetypes } from './paladin';
import { rangerArchetypes } from './ranger';
import { rogueArchetypes } from './rogue';

/** `pou_niv3` gives class features at level 3 of the class, `pou_remp_niv3` takes away those of the class. */
export const archetypes: readonly ArchetypeRow[] = [
  ...barbarianArchetypes,
  ...bardArchetypes,
  ...druidArchetypes,
  ...fighterArchetypes,
  ...inquisitorArchetypes,
  ...magusArchetypes,
  ...monkArchetypes,
  ...paladinArchetypes,
  ...rangerArchetypes,
  ...rogueArchetypes,
];
