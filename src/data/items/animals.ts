/*
 * Holds the price list for mounts, other animals, their tack and their upkeep, passed through
 * inCategory with the number 5. A combat-trained mount is a row of its own and not an option on
 * the plain one, so its price and weight are written out: the heavy horse goes from 200 and 2000
 * to 300 and 3000. Feed and stabling are priced for a single day, and stabling has no weight.
 */
import type { ObjetRow } from '../../model/objet';
import { inCategory, worn } from './rows';

/**
 * Spread into the six saddles, military, pack and riding, plain and exotic, so that they all name
 * the same slot; saddlebags do not have it. The two military saddles also spread worn(1589) after
 * it, so a key that both held would take its value from worn.
 */
const saddle = { emplacement: 'selle' };

/** Animals and what they need. */
export const animals: readonly ObjetRow[] = inCategory(5, [
  { id: 2129, nom_EN: 'Bit and Bridle', nom_FR: 'Mors et bride', prix_base: 2, poids_base: 1 },
  { id: 2130, nom_EN: 'Dog, Guard', nom_FR: 'Chien de garde', prix_base: 25, poids_base: 25 },
  { id: 2131, nom_EN: 'Dog, Riding', nom_FR: 'Chien de selle', prix_base: 150, poids_base: 50 },
  { id: 2132, nom_EN: 'Donkey or Mule', nom_FR: 'Âne ou mule', prix_base: 8, poids_base: 600 },
  { id: 2133, nom_EN: 'Feed (per day)', nom_FR: 'Nourriture pour animal (1 j)', prix_base: 0.05, poids_base: 10 },
  { id: 2134, nom_EN: 'Horse, Heavy', nom_FR: 'Cheval lourd', prix_base: 200, poids_base: 2000 },
  {
    id: 2135,
    nom_EN: 'Horse, Heavy (combat trained)',
    nom_FR: 'Cheval lourd (dressé pour le combat)',
    prix_base: 300,
    poids_base: 3000,
  },
  { id: 2136, nom_EN: 'Horse, Light', nom_FR: 'Cheval léger', prix_base: 75, poids_base: 900 },
  {
    id: 2137,
    nom_EN: 'Horse, Light (combat trained)',
    nom_FR: 'Cheval léger (dressé pour le combat)',
    prix_base: 110,
    poids_base: 1200,
  },
  { id: 2138, nom_EN: 'Pony', nom_FR: 'Poney', prix_base: 30, poids_base: 800 },
  {
    id: 2139,
    nom_EN: 'Pony (combat trained)',
    nom_FR: 'Poney (dressé pour le combat)',
    prix_base: 45,
    poids_base: 900,
  },
  {
    id: 2140,
    nom_EN: 'Saddle, Military',
    nom_FR: 'Selle de guerre',
    prix_base: 20,
    poids_base: 30,
    ...saddle,
    ...worn(1589),
  },
  { id: 2141, nom_EN: 'Saddle, Pack', nom_FR: 'Selle de bât', prix_base: 5, poids_base: 15, ...saddle },
  { id: 2142, nom_EN: 'Saddle, Riding', nom_FR: "Selle d'équitation", prix_base: 10, poids_base: 25, ...saddle },
  {
    id: 2143,
    nom_EN: 'Saddle, Exotic Military',
    nom_FR: 'Selle de guerre exotique',
    prix_base: 60,
    poids_base: 40,
    ...saddle,
    ...worn(1589),
  },
  {
    id: 2144,
    nom_EN: 'Saddle, Exotic Pack',
    nom_FR: 'Selle de bât exotique',
    prix_base: 15,
    poids_base: 20,
    ...saddle,
  },
  {
    id: 2145,
    nom_EN: 'Saddle, Exotic Riding',
    nom_FR: 'Selle de monte exotique',
    prix_base: 30,
    poids_base: 30,
    ...saddle,
  },
  { id: 2146, nom_EN: 'Saddlebags', nom_FR: 'Fontes', prix_base: 4, poids_base: 8 },
  { id: 2147, nom_EN: 'Stabling (per day)', nom_FR: 'Écurie (1 j)', prix_base: 0.5 },
]);
