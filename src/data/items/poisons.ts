import type { ObjetRow } from '../../model/objet';
import { carriedPoisonId, poisonsForSale } from '../powers/afflictions';
import { carried, inCategory } from './rows';

/** An item's id is this plus the id of its affliction. */
const run = 9800;
/** By affliction: Greenblood Oil, which a trait brings, has an id of its own. */
const ownIds: Readonly<Record<number, number>> = { 31: 4297 };

const inTitleCase = (name: string) => name.replaceAll(/ (?!of )\w/g, (start) => start.toUpperCase());

/** A dose of each poison that has a price. Who carries it reads what it does among the combat notes. */
export const poisonItems: readonly ObjetRow[] = inCategory(
  27,
  poisonsForSale.map(({ id, nom_EN = '', nom_FR, prix }) => ({
    id: ownIds[id] ?? run + id,
    nom_EN: inTitleCase(nom_EN),
    nom_FR,
    prix_base: prix,
    ...carried(carriedPoisonId(id)),
  })),
);
