import type { Store } from '../../src/platform/store';
import { Afflictions } from '../../src/store/afflictions';
import { Archetypes } from '../../src/store/archetypes';
import { Armures } from '../../src/store/armours';
import { Classes } from '../../src/store/classes';
import { Monstres_tot } from '../../src/store/creatures';
import { Domaines } from '../../src/store/domains';
import { Objets } from '../../src/store/items';
import { Langues } from '../../src/store/origins';
import { Pouvoirs } from '../../src/store/powers';
import { Races } from '../../src/store/races';
import { Armes } from '../../src/store/weapons';

export const catalogues = {
  power: Pouvoirs,
  item: Objets,
  creature: Monstres_tot,
  affliction: Afflictions,
  archetype: Archetypes,
  armour: Armures,
  class: Classes,
  domain: Domaines,
  language: Langues,
  race: Races,
  weapon: Armes,
} satisfies Record<string, Pick<Store<{ id: number }>, 'has' | 'records'>>;

export type Kind = keyof typeof catalogues;

/** One id where it is named. */
export interface Mention {
  kind: Kind;
  id: number;
  /** A file with its line, a table of rules, or a record. */
  place: string;
  /** Marked there as one that nothing tells the meaning of. */
  isUntold?: boolean;
}

export const hasRecord = ({ kind, id }: Pick<Mention, 'kind' | 'id'>): boolean => catalogues[kind].has(id);
