/*
 * Builds cursed items and artifacts from the same kind of tuples, with type1 telling the two
 * apart: 25 for cursed, 26 for artifacts. Within each kind, wornItems takes what is worn or
 * wielded and carriedItems the rest, and the last line joins them with the cursed items first.
 */
import type { ObjetRow } from '../../../model/objet';
import { carriedItems, series, wornItems } from './magic-rows';

/** Cursed items and artifacts: nobody sells them, so they have no price. */
const cursed = { type1: 25 };
const artifact = { type1: 26 };

/**
 * The shared part holds only type1, so the worn rows name their own emplacement.
 */
const cursedItems = [
  ...wornItems(cursed, [
    [3262, 'Helm of Opposite Alignment', "Heaume d'alignement opposé", 12, 0, 3, 2133, { emplacement: 'tete' }],
    [3263, 'Robe of Powerlessness', "Robe d'impuissance", 13, 0, 1, 2135, { emplacement: 'corps' }],
  ]),
  ...carriedItems(cursed, [[3264, 'Stone of Weight', 'Pierre de charge', 5, 0, 1, 2127]]),
];

const LARGE = 6;
const HUGE = 7;
const GOBLINOIDS = 31;
const axeAgainstGoblins = `__pou_arme_aceree:1__pou_arme_lancer:1__pou_arme_tueuse_tete1:${GOBLINOIDS}__`;

/**
 * Fields for the eighth place of a tuple; weapon(45, 3, { taille: LARGE }) adds type2 13, arme 45,
 * arme_alt_base 3 and taille 6. As more is spread last, it could replace the first three.
 */
const weapon = (arme: number, arme_alt_base: number, more: Partial<ObjetRow>) => ({
  type2: 13,
  arme,
  arme_alt_base,
  ...more,
});
const heavyShield = { type2: 12, bouclier: 24, armure_bou_alt: 5 };

const artifactsInHand = wornItems(artifact, [
  [
    ...([3267, 'Axe of the Dwarvish Lords', 'Hache des seigneurs nains', 20, 0, 12, 2157] as const),
    weapon(80, 6, { pou_arme_txt_base: axeAgainstGoblins }),
  ],
  [4574, 'Hammer of Thunderbolts', 'Marteau de tonnerre', 20, 0, 15, 0, weapon(45, 3, { taille: LARGE })],
  [4578, 'Shield of the Sun', 'Bouclier du soleil', 20, 0, 2, 7198, heavyShield],
  [4690, 'Shield of Aroden', "Bouclier d'Aroden", 20, 0, 10, 7482, heavyShield],
  [4691, 'Blackaxe', 'Hache noire', 20, 0, 50, 7484, weapon(58, 5, { taille: HUGE })],
]);

/**
 * One zero for each orb, as series makes a row for every price, even a price of 0.
 */
const noPrice = [0, 0, 0, 0, 0, 0, 0, 0, 0, 0];

const carriedArtifacts = carriedItems(artifact, [
  [3265, 'Book of Infinite Spells', 'Livre des sorts infinis', 18, 0, 3, 2149],
  [3266, 'Shadowstaff', "Bâton d'ombre", 20, 0, 1, 2154],
  ...series(3268, 2158, 20, 5, noPrice), // Orbs of Dragonkind
  [4575, 'Perfect Golden Lute', "Luth d'or parfait", 20, 0, 3, 7194],
  [4576, 'Spindle of Perfect Knowledge', 'Fuseau de savoir parfait', 20, 0],
  [4579, 'Fork of the Forgotten One', "Fourche de l'Oublié", 20, 0, 12, 7199],
  [4580, 'Cloud Castle of the Storm King', 'Château des nuages du roi des tempêtes', 20, 0, 0, 7200],
  [4581, 'Moaning Diamond', 'Diamant gémissant', 20, 0, 4, 7201],
]);

export const cursedItemsAndArtifacts: readonly ObjetRow[] = [...cursedItems, ...artifactsInHand, ...carriedArtifacts];
