/*
 * Keeps two hand-written price lists, one for food and drink and one for vehicles, and joins them
 * under one export. Their ids form a single unbroken run from 2148 to 2168.
 */
import type { ObjetRow } from '../../model/objet';
import { inCategory } from './rows';

/**
 * Food shares category number 1 with the equipment in the gear list. Prices belong to the measure
 * in the name: eight mugs of ale weigh as much as a gallon, 8, but cost 0.32 instead of 0.2. The
 * next id after the wine is already the carriage's.
 */
const food = inCategory(1, [
  { id: 2148, nom_EN: 'Ale (gallon)', nom_FR: 'Bière (4 l)', prix_base: 0.2, poids_base: 8 },
  { id: 2149, nom_EN: 'Ale (mug)', nom_FR: 'Bière (chope)', prix_base: 0.04, poids_base: 1 },
  { id: 2150, nom_EN: 'Banquet (per person)', nom_FR: 'Banquet (par personne)', prix_base: 10 },
  { id: 2151, nom_EN: 'Bread', nom_FR: 'Pain', prix_base: 0.02, poids_base: 0.5 },
  { id: 2152, nom_EN: 'Cheese', nom_FR: 'Fromage', prix_base: 0.1, poids_base: 0.5 },
  { id: 2153, nom_EN: 'Meat', nom_FR: 'Viande', prix_base: 0.3, poids_base: 0.5 },
  { id: 2154, nom_EN: 'Wine, Common (pitcher)', nom_FR: 'Vin ordinaire (pichet)', prix_base: 0.2, poids_base: 6 },
  { id: 2155, nom_EN: 'Wine, Fine (bottle)', nom_FR: 'Bon vin (bouteille)', prix_base: 10, poids_base: 1.5 },
]);

/**
 * The five large ships have no weight, while the rowboat and even a single oar do. The three
 * wagons differ in price, 50, 75 and 100, but not in weight.
 */
const vehicles = inCategory(7, [
  { id: 2156, nom_EN: 'Carriage', nom_FR: 'Carrosse', prix_base: 100, poids_base: 600 },
  { id: 2157, nom_EN: 'Cart', nom_FR: 'Charrette', prix_base: 15, poids_base: 200 },
  { id: 2158, nom_EN: 'Galley', nom_FR: 'Galère', prix_base: 30000 },
  { id: 2159, nom_EN: 'Keelboat', nom_FR: 'Barge', prix_base: 3000 },
  { id: 2160, nom_EN: 'Longship', nom_FR: 'Drakkar', prix_base: 10000 },
  { id: 2161, nom_EN: 'Oar', nom_FR: 'Rame', prix_base: 2, poids_base: 10 },
  { id: 2162, nom_EN: 'Rowboat', nom_FR: 'Barque', prix_base: 50, poids_base: 100 },
  { id: 2163, nom_EN: 'Sailing Ship', nom_FR: 'Voilier', prix_base: 10000 },
  { id: 2164, nom_EN: 'Sled', nom_FR: 'Traîneau', prix_base: 20, poids_base: 300 },
  { id: 2165, nom_EN: 'Wagon, Light', nom_FR: 'Chariot léger', prix_base: 50, poids_base: 400 },
  { id: 2166, nom_EN: 'Wagon, Medium', nom_FR: 'Chariot', prix_base: 75, poids_base: 400 },
  { id: 2167, nom_EN: 'Wagon, Heavy', nom_FR: 'Chariot lourd', prix_base: 100, poids_base: 400 },
  { id: 2168, nom_EN: 'Warship', nom_FR: 'Navire de guerre', prix_base: 25000 },
]);

/** Food and drink, and what carries people and loads. */
export const goods: readonly ObjetRow[] = [...food, ...vehicles];
