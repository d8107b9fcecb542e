import type { ArchetypeRow } from '../../model/archetype';
import { barbarianArchetypes } from './barbarian';
import { bardArchetypes } from './bard';
import { druidArchetypes } from './druid';
import { fighterArchetypes } from './fighter';
import { magusArchetypes } from './magus';
import { monkArchetypes } from './monk';
import { paladinArchetypes } from './paladin';
import { rangerArchetypes } from './ranger';
import { rogueArchetypes } from './rogue';

/** Archetypes beyond the five that the app began with. */
export const moreArchetypes: readonly ArchetypeRow[] = [
  ...barbarianArchetypes,
  ...bardArchetypes,
  ...druidArchetypes,
  ...fighterArchetypes,
  ...magusArchetypes,
  ...monkArchetypes,
  ...paladinArchetypes,
  ...rangerArchetypes,
  ...rogueArchetypes,
];
