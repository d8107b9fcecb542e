/*
 * Holds the outfits once, at Medium size, and derives a Small twin of each from its row. Both sets
 * then go through one call under the same category number. A change to an outfit's name, price or
 * weight therefore reaches its twin by itself.
 */
import { sizes } from '../../model/ids/sizes';
import type { ObjetRow } from '../../model/objet';
import { inCategory } from './rows';

/** Outfits for Medium people; those for Small ones cost as much, weigh a quarter and have ids of their own. */
const outfits: readonly ObjetRow[] = [
  { id: 2105, nom_EN: "Artisan's Outfit", nom_FR: "Tenue d'artisan", prix_base: 1, poids_base: 4 },
  { id: 2106, nom_EN: "Cleric's Vestments", nom_FR: 'Habits de prêtre', prix_base: 5, poids_base: 6 },
  { id: 2107, nom_EN: 'Cold-Weather Outfit', nom_FR: 'Tenue adaptée au froid', prix_base: 8, poids_base: 7 },
  { id: 2108, nom_EN: "Courtier's Outfit", nom_FR: 'Tenue de courtisan', prix_base: 30, poids_base: 6 },
  { id: 2109, nom_EN: "Entertainer's Outfit", nom_FR: "Tenue d'artiste", prix_base: 3, poids_base: 4 },
  { id: 2110, nom_EN: "Explorer's Outfit", nom_FR: "Tenue d'explorateur", prix_base: 10, poids_base: 8 },
  { id: 2111, nom_EN: "Monk's Outfit", nom_FR: 'Tenue de moine', prix_base: 5, poids_base: 2 },
  { id: 2112, nom_EN: "Noble's Outfit", nom_FR: 'Tenue de noble', prix_base: 75, poids_base: 10 },
  { id: 2113, nom_EN: "Peasant's Outfit", nom_FR: 'Tenue de paysan', prix_base: 0.1, poids_base: 2 },
  { id: 2114, nom_EN: 'Royal Outfit', nom_FR: 'Tenue royale', prix_base: 200, poids_base: 15 },
  { id: 2115, nom_EN: "Scholar's Outfit", nom_FR: "Tenue d'érudit", prix_base: 5, poids_base: 6 },
  { id: 2116, nom_EN: "Traveler's Outfit", nom_FR: 'Tenue de voyage', prix_base: 1, poids_base: 5 },
];

/**
 * A twin's id is the outfit's id plus the length of the list: 2105 + 12 = 2117, just after the
 * last Medium id, 2116. Adding an outfit therefore moves the id of every Small one. The default
 * weight of 0 keeps a weightless outfit from becoming NaN. Fields not named here are not passed
 * on.
 */
const smallOutfits = outfits.map(({ id, nom_EN, nom_FR, prix_base, poids_base = 0 }) => ({
  id: id + outfits.length,
  nom_EN: `${nom_EN}, S`,
  nom_FR: `${nom_FR} P`,
  nomV_EN: `${nom_EN} S`,
  prix_base,
  poids_base: poids_base / 4,
  taille: sizes.small,
}));

export const clothing = inCategory(4, [...outfits, ...smallOutfits]);
