import { archetypes } from '../data/archetypes';
import { Archetype, type ArchetypeAni } from '../model/archetype';
import { Store } from '../platform/store';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Archetypes = catalogue(Archetype, inIdOrder(archetypes));

/** Archetypes of familiars, animal companions and mounts. None is written yet. */
export const ArchetypesAni = new Store<ArchetypeAni>();
