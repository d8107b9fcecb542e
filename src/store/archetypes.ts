import { archetypes } from '../data/archetypes';
import { Archetype, type ArchetypeAni } from '../model/archetype';
import { Store } from '../platform/store';
import { catalogue } from './catalogue';

export const Archetypes = catalogue(Archetype, archetypes);

/** Archetypes of familiars, animal companions and mounts. None is written yet. */
export const ArchetypesAni = new Store<ArchetypeAni>();
