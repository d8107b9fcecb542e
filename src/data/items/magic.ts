/*
 * Lists magic items in six groups, each given its category number by inCategory, and joins them
 * into one list. An item that can also strike keeps its category and gets a second type with a
 * weapon number. Spreads of worn and carried add further fields to some rows.
 */
import type { ObjetRow } from '../../model/objet';
import { carried, inCategory, worn } from './rows';

/** Rods, staves, scrolls, wondrous items and artifacts. */
const WEAPON = 13;

/**
 * A scroll names its spell in sort_lie and, unlike a wand, has no charges_max.
 */
const scrolls = inCategory(17, [
  {
    id: 122,
    nom_EN: 'Scroll of Bull&apos;s Strength',
    nom_FR: 'Parchemin de force de taureau',
    prix_base: 150,
    sort_lie: 2622,
    NLS_base: 3,
  },
]);

/**
 * The price covers the full 50 charges, which makes 750 / 50 = 15 for each.
 */
const wands = inCategory(19, [
  {
    id: 3970,
    nom_EN: 'Wand of Cure Light Wounds',
    nom_FR: 'Baguette de soins légers',
    prix_base: 750,
    sort_lie: 2356,
    NLS_base: 1,
    charges_max: 50,
  },
]);

/**
 * Each rod is also a weapon. The Rod of Cancellation has no arme_alt_base, so it strikes without a
 * bonus from that field, and the Rod of Flailing alone has a second bonus in arme_alt2.
 */
const rods = inCategory(16, [
  {
    id: 2880,
    nom_EN: 'Rod of Cancellation',
    nom_FR: "Sceptre d'oblitération",
    type2: WEAPON,
    arme: 114,
    NLS_base: 17,
    prix_base: 11000,
    poids_base: 5,
  },
  {
    id: 2884,
    nom_EN: 'Rod of the Viper',
    nom_FR: 'Sceptre de la vipère',
    type2: WEAPON,
    arme: 14,
    arme_alt_base: 2,
    NLS_base: 10,
    prix_base: 19000,
    poids_base: 5,
    ...carried(1705),
  },
  {
    id: 2885,
    nom_EN: 'Rod of Withering',
    nom_FR: 'Sceptre de flétrissement',
    type2: WEAPON,
    arme: 9,
    arme_alt_base: 1,
    NLS_base: 13,
    prix_base: 25000,
    poids_base: 5,
  },
  {
    id: 2907,
    nom_EN: 'Rod of Lordly Might',
    nom_FR: 'Sceptre de suzeraineté',
    type2: WEAPON,
    arme: 9,
    arme_alt_base: 2,
    NLS_base: 19,
    prix_base: 70000,
    poids_base: 10,
    ...carried(1727),
  },
  {
    id: 2910,
    nom_EN: 'Rod of Flailing',
    nom_FR: 'Sceptre-fléau',
    type2: WEAPON,
    arme: 84,
    arme_alt_base: 3,
    arme_alt2: 3,
    NLS_base: 9,
    prix_base: 50000,
    poids_base: 5,
    ...carried(1734),
  },
]);

/**
 * The staff spreads in worn and then carried. Should both return the same field, the later one
 * would win.
 */
const staves = inCategory(18, [
  {
    id: 2928,
    nom_EN: 'Staff of Power',
    nom_FR: 'Bâton de puissance',
    type2: WEAPON,
    arme: 17,
    arme_alt_base: 2,
    charges_max: 10,
    NLS_base: 15,
    prix_base: 235000,
    poids_base: 5,
    ...worn(1760),
    ...carried(1753),
  },
]);

/**
 * Items put on name their slot in emplacement. The elixir has none, and the maul has a weapon
 * number instead: 63, the greatclub that creatures also use.
 */
const wondrousItems = inCategory(20, [
  { id: 2945, nom_EN: 'Elixir of Hiding', nom_FR: 'Élixir de furtivité', NLS_base: 5, prix_base: 250 },
  {
    id: 3085,
    nom_EN: 'Bracers of Archery, Lesser',
    nom_FR: "Brassards d'archer inférieurs",
    emplacement: 'poignets',
    NLS_base: 4,
    prix_base: 5000,
    poids_base: 1,
  },
  {
    id: 3086,
    nom_EN: 'Bracers of Archery, Greater',
    nom_FR: "Brassards d'archer supérieurs",
    emplacement: 'poignets',
    NLS_base: 8,
    prix_base: 25000,
    poids_base: 1,
  },
  {
    id: 3112,
    nom_EN: 'Hand of Glory',
    nom_FR: 'Main de gloire',
    emplacement: 'cou',
    NLS_base: 5,
    prix_base: 8000,
    poids_base: 2,
    ...worn(1982),
  },
  {
    id: 3188,
    nom_EN: 'Maul of the Titans',
    nom_FR: 'Maillet des titans',
    type2: WEAPON,
    arme: 63,
    arme_alt_base: 3,
    NLS_base: 15,
    prix_base: 25305,
    poids_base: 160,
  },
  {
    id: 3242,
    nom_EN: 'Robe of Stars',
    nom_FR: 'Robe des étoiles',
    emplacement: 'corps',
    NLS_base: 15,
    prix_base: 58000,
    poids_base: 1,
    ...worn(2104),
  },
  {
    id: 4086,
    nom_EN: 'Tremor Boots',
    nom_FR: 'Bottes des vibrations',
    emplacement: 'pieds',
    NLS_base: 5,
    prix_base: 10000,
    poids_base: 1,
  },
]);

/**
 * Artifacts have no price, so the field is absent. The shield takes second type 12 and puts its
 * bonus in armure_bou_alt, where weapons use arme_alt_base.
 */
const artifacts = inCategory(26, [
  {
    id: 4574,
    nom_EN: 'Hammer of Thunderbolts',
    nom_FR: 'Marteau de tonnerre',
    type2: WEAPON,
    arme: 45,
    taille: 6,
    arme_alt_base: 3,
    NLS_base: 20,
    poids_base: 15,
  },
  {
    id: 4578,
    nom_EN: 'Shield of the Sun',
    nom_FR: 'Bouclier du soleil',
    type2: 12,
    bouclier: 24,
    armure_bou_alt: 5,
    NLS_base: 20,
  },
]);

/**
 * Rows follow the groups, not the ids: 122 comes first, then 3970, then 2880.
 */
export const magicItems: readonly ObjetRow[] = [
  ...scrolls,
  ...wands,
  ...rods,
  ...staves,
  ...wondrousItems,
  ...artifacts,
];
