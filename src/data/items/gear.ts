/*
 * Lists everyday equipment in six groups, each passed through inCategory with its own number, and
 * joins them into one flat list. Rows are written by hand, ids included, and a price or weight
 * that doesn't apply is left out rather than set to 0. Some rows also spread in what carried
 * returns for a number. Ids don't show the group: 1987 is equipment, 1988 alchemical, 1989 writing
 * and 1990 a container, so a new id has to be checked against every group.
 */
import type { ObjetRow } from '../../model/objet';
import { carried, inCategory } from './rows';

/** Adventuring gear: prices in gold pieces, weights in pounds. */
const equipment = inCategory(1, [
  { id: 11, nom_EN: 'Firewood (1 d)', nom_FR: 'Bois de chauffage (1 j)', prix_base: 0.01, poids_base: 20 },
  { id: 1980, nom_EN: 'Compass', nom_FR: 'Boussole', prix_base: 10, poids_base: 0.5, ...carried(1563) },
  { id: 1981, nom_EN: 'Earplugs', nom_FR: "Bouchons d'oreille", prix_base: 0.03, ...carried(1565) },
  { id: 1983, nom_EN: 'Marbles', nom_FR: 'Billes', prix_base: 0.1, poids_base: 2, ...carried(1574) },
  { id: 1984, nom_EN: 'Periscope', nom_FR: 'Périscope', prix_base: 20, poids_base: 4, ...carried(1575) },
  { id: 1985, nom_EN: 'Balancing Pole', nom_FR: 'Balancier', prix_base: 0.8, poids_base: 12, ...carried(1576) },
  { id: 1987, nom_EN: 'Snowshoes', nom_FR: 'Raquettes', prix_base: 5, poids_base: 4, ...carried(1579) },
  { id: 1994, nom_EN: 'Bedroll', nom_FR: 'Sac de couchage', prix_base: 0.1, poids_base: 5 },
  { id: 1995, nom_EN: 'Bell', nom_FR: 'Cloche', prix_base: 1 },
  { id: 1996, nom_EN: 'Blanket', nom_FR: 'Couverture', prix_base: 0.5, poids_base: 3 },
  { id: 1997, nom_EN: 'Block and Tackle', nom_FR: 'Palan', prix_base: 5, poids_base: 5, ...carried(1562) },
  { id: 2000, nom_EN: 'Caltrops', nom_FR: 'Chausse-trappes', prix_base: 1, poids_base: 2 },
  { id: 2001, nom_EN: 'Candle', nom_FR: 'Bougie', prix_base: 0.01 },
  { id: 2002, nom_EN: 'Canvas (sq. yd.)', nom_FR: 'Toile (1 m²)', prix_base: 0.1, poids_base: 1 },
  { id: 2004, nom_EN: 'Chain (10 ft.)', nom_FR: 'Chaîne (3 m)', prix_base: 30, poids_base: 2 },
  { id: 2007, nom_EN: 'Crowbar', nom_FR: 'Pied-de-biche', prix_base: 2, poids_base: 5, ...carried(1564) },
  { id: 2008, nom_EN: 'Fishhook', nom_FR: 'Hameçon', prix_base: 0.1 },
  { id: 2009, nom_EN: 'Fishing Net', nom_FR: 'Filet de pêche', prix_base: 4, poids_base: 5 },
  { id: 2011, nom_EN: 'Flint and Steel', nom_FR: 'Silex et amorce', prix_base: 1 },
  { id: 2012, nom_EN: 'Grappling Hook', nom_FR: 'Grappin', prix_base: 1, poids_base: 4 },
  { id: 2013, nom_EN: 'Hammer', nom_FR: 'Marteau', prix_base: 0.5, poids_base: 2 },
  { id: 2017, nom_EN: 'Ladder', nom_FR: 'Échelle', prix_base: 0.2, poids_base: 20 },
  { id: 2018, nom_EN: 'Lamp', nom_FR: 'Lampe', prix_base: 0.1, poids_base: 1 },
  { id: 2019, nom_EN: 'Lantern, Bullseye', nom_FR: 'Lanterne sourde', prix_base: 12, poids_base: 3 },
  { id: 2020, nom_EN: 'Lantern, Hooded', nom_FR: 'Lanterne à capote', prix_base: 7, poids_base: 2 },
  { id: 2027, nom_EN: 'Mirror', nom_FR: 'Miroir', prix_base: 10, poids_base: 0.5 },
  { id: 2029, nom_EN: 'Oil', nom_FR: 'Huile', prix_base: 0.1, poids_base: 1 },
  { id: 2032, nom_EN: "Pick, Miner's", nom_FR: 'Pic de mineur', prix_base: 3, poids_base: 10 },
  { id: 2034, nom_EN: 'Piton', nom_FR: 'Piton', prix_base: 0.1, poids_base: 0.5 },
  { id: 2035, nom_EN: 'Pole', nom_FR: 'Perche', prix_base: 0.05, poids_base: 8 },
  { id: 2036, nom_EN: 'Pot, Iron', nom_FR: 'Marmite en fer', prix_base: 0.8, poids_base: 4 },
  { id: 2038, nom_EN: 'Trail Rations (1 d)', nom_FR: 'Rations de voyage (1 j)', prix_base: 0.5, poids_base: 1 },
  { id: 2039, nom_EN: 'Rope (50 ft.)', nom_FR: 'Corde (15 m)', prix_base: 1, poids_base: 10 },
  { id: 2040, nom_EN: 'Rope, Silk (50 ft.)', nom_FR: 'Corde en soie (15 m)', prix_base: 10, poids_base: 5 },
  { id: 2043, nom_EN: 'Sewing Needle', nom_FR: 'Aiguille à coudre', prix_base: 0.5 },
  { id: 2044, nom_EN: 'Signal Whistle', nom_FR: 'Sifflet', prix_base: 0.8 },
  { id: 2046, nom_EN: 'Sledge', nom_FR: 'Masse', prix_base: 1, poids_base: 10 },
  { id: 2047, nom_EN: 'Soap', nom_FR: 'Savon', prix_base: 0.01, poids_base: 0.5 },
  { id: 2048, nom_EN: 'Shovel', nom_FR: 'Pelle', prix_base: 2, poids_base: 8 },
  { id: 2049, nom_EN: 'Spyglass', nom_FR: 'Longue-vue', prix_base: 1000, poids_base: 1, ...carried(1581) },
  { id: 2050, nom_EN: 'Tent', nom_FR: 'Tente', prix_base: 10, poids_base: 20 },
  { id: 2051, nom_EN: 'Torch', nom_FR: 'Torche', prix_base: 0.01, poids_base: 1 },
  { id: 2054, nom_EN: 'Whetstone', nom_FR: 'Pierre à aiguiser', prix_base: 0.02, poids_base: 1 },
  { id: 2058, nom_EN: 'Everburning Torch', nom_FR: 'Torche éternelle', prix_base: 110, poids_base: 1 },
]);

/** Flasks that are thrown break with a splash. */
const splash = { type2: 13, arme: 267 };
/**
 * Five of these rows spread in the splash fields and so have a second type and a weapon number
 * besides their category: acid, alchemist's fire, holy water, the tanglefoot bag and the
 * thunderstone. The others lack both fields and can't be matched to a weapon through them. The
 * spread comes last in the row, so a type2 or arme written before it would be overwritten. A new
 * flask meant to be thrown needs the same spread.
 */
const alchemical = inCategory(2, [
  { id: 2055, nom_EN: 'Acid', nom_FR: 'Acide', prix_base: 10, poids_base: 1, ...splash },
  { id: 2056, nom_EN: "Alchemist's Fire", nom_FR: 'Feu grégeois', prix_base: 20, poids_base: 1, ...splash },
  { id: 2057, nom_EN: 'Antitoxin', nom_FR: 'Antidote', prix_base: 50 },
  { id: 2059, nom_EN: 'Holy Water', nom_FR: 'Eau bénite', prix_base: 25, poids_base: 1, ...splash },
  { id: 2060, nom_EN: 'Smokestick', nom_FR: 'Bâton fumigène', prix_base: 20, poids_base: 0.5 },
  { id: 2061, nom_EN: 'Sunrod', nom_FR: 'Bâton éclairant', prix_base: 2, poids_base: 1 },
  { id: 2062, nom_EN: 'Tanglefoot Bag', nom_FR: 'Sacoche immobilisante', prix_base: 50, poids_base: 4, ...splash },
  { id: 2063, nom_EN: 'Thunderstone', nom_FR: 'Pierre à tonnerre', prix_base: 30, poids_base: 1, ...splash },
  { id: 2064, nom_EN: 'Tindertwig', nom_FR: 'Allume-feu', prix_base: 1 },
  { id: 1988, nom_EN: 'Alchemical Grease', nom_FR: 'Graisse alchimique', prix_base: 5, poids_base: 1 },
]);

/**
 * The category number 4 is also the one given to clothing, so the number alone doesn't tell a
 * container from an outfit. The masterwork backpack is a row of its own with its own id, not a
 * quality worked out from the plain one: it costs 50 against 2, weighs 4 against 2, and alone in
 * this group has a carried number. The belt pouch has a second English name in natural word order,
 * as its main name puts the noun first.
 */
const containers = inCategory(4, [
  {
    id: 1990,
    nom_EN: 'Backpack, Masterwork',
    nom_FR: 'Sac à dos de maître',
    prix_base: 50,
    poids_base: 4,
    ...carried(1561),
  },
  { id: 1991, nom_EN: 'Backpack', nom_FR: 'Sac à dos', prix_base: 2, poids_base: 2 },
  { id: 1992, nom_EN: 'Barrel', nom_FR: 'Tonneau', prix_base: 2, poids_base: 30 },
  { id: 1993, nom_EN: 'Basket', nom_FR: 'Panier', prix_base: 0.4, poids_base: 1 },
  { id: 1998, nom_EN: 'Bottle', nom_FR: 'Bouteille', prix_base: 2, poids_base: 1 },
  { id: 1999, nom_EN: 'Bucket', nom_FR: 'Seau', prix_base: 0.5, poids_base: 2 },
  { id: 2006, nom_EN: 'Chest', nom_FR: 'Coffre', prix_base: 2, poids_base: 25 },
  { id: 2010, nom_EN: 'Flask', nom_FR: 'Flasque', prix_base: 0.03, poids_base: 1.5 },
  { id: 2016, nom_EN: 'Jug', nom_FR: 'Cruche', prix_base: 0.03, poids_base: 9 },
  { id: 2028, nom_EN: 'Mug', nom_FR: 'Chope', prix_base: 0.02, poids_base: 1 },
  { id: 2033, nom_EN: 'Pitcher', nom_FR: 'Pichet', prix_base: 0.02, poids_base: 5 },
  { id: 2037, nom_EN: 'Pouch, Belt', nom_FR: 'Bourse', nomV_EN: 'Belt Pouch', prix_base: 1, poids_base: 0.5 },
  { id: 2041, nom_EN: 'Sack', nom_FR: 'Sac', prix_base: 0.1, poids_base: 0.5 },
  { id: 2052, nom_EN: 'Vial', nom_FR: 'Fiole', prix_base: 1 },
  { id: 2053, nom_EN: 'Waterskin', nom_FR: 'Outre', prix_base: 1, poids_base: 4 },
]);

/**
 * Paper and parchment are priced by the sheet, so ten sheets of paper cost 4 and ten of parchment
 * 2. Neither has a weight, so a stack adds none through these rows. The footprint book and the two
 * maps are the rows with a carried number, and each costs 50. The spellbook's id, 2100, lies well
 * beyond the others in the group.
 */
const writing = inCategory(6, [
  { id: 1979, nom_EN: 'Footprint Book', nom_FR: "Livre d'empreintes", prix_base: 50, poids_base: 3, ...carried(1566) },
  { id: 1982, nom_EN: 'Map, Area', nom_FR: 'Carte de région', prix_base: 50, ...carried(1572) },
  { id: 1989, nom_EN: 'Map, City', nom_FR: 'Plan de ville', prix_base: 50, ...carried(1573) },
  { id: 2003, nom_EN: 'Scroll Case', nom_FR: 'Étui à parchemins', prix_base: 1, poids_base: 0.5 },
  { id: 2005, nom_EN: 'Chalk', nom_FR: 'Craie', prix_base: 0.01 },
  { id: 2014, nom_EN: 'Ink, Black', nom_FR: 'Encre noire', prix_base: 8 },
  { id: 2015, nom_EN: 'Inkpen', nom_FR: 'Porte-plume', prix_base: 0.1 },
  { id: 2030, nom_EN: 'Paper (sheet)', nom_FR: 'Papier (feuille)', prix_base: 0.4 },
  { id: 2031, nom_EN: 'Parchment (sheet)', nom_FR: 'Parchemin (feuille)', prix_base: 0.2 },
  { id: 2042, nom_EN: 'Sealing Wax', nom_FR: 'Cire à cacheter', prix_base: 1, poids_base: 1 },
  { id: 2100, nom_EN: 'Spellbook', nom_FR: 'Grimoire', prix_base: 15, poids_base: 3 },
]);

/**
 * One row still goes in as an array, because inCategory is given a list everywhere. The ring's id,
 * 2045, falls between two pieces of plain equipment, 2044 and 2046, though its category differs
 * from theirs.
 */
const jewellery = inCategory(22, [{ id: 2045, nom_EN: 'Signet Ring', nom_FR: 'Chevalière', prix_base: 5 }]);

/**
 * Holly and mistletoe have neither price nor weight, and the wooden symbol has a price but no
 * weight. Code that reads these rows has to accept both fields as absent. The silver symbol costs
 * 25 times as much as the wooden one and weighs 1. The number 8 is also the type1 of the Uskwood
 * Token among the keepsakes.
 */
const religious = inCategory(8, [
  { id: 2071, nom_EN: 'Holly and Mistletoe', nom_FR: 'Houx et gui' },
  { id: 2072, nom_EN: 'Holy Symbol, Wooden', nom_FR: 'Symbole sacré en bois', prix_base: 1 },
  { id: 2073, nom_EN: 'Holy Symbol, Silver', nom_FR: 'Symbole sacré en argent', prix_base: 25, poids_base: 1 },
]);

/**
 * Rows come out group by group, not by id: the alchemical list ends with 1988, and the containers
 * after it begin with 1990, while equipment opens with 11 and ends with 2058. Look a row up by its
 * id, never by its place. A new group has to be spread in here as well, or its rows stay out of
 * the exported list.
 */
export const gear: readonly ObjetRow[] = [
  ...equipment,
  ...alchemical,
  ...containers,
  ...writing,
  ...jewellery,
  ...religious,
];
