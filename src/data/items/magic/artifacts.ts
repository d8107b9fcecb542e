/*
 * Builds the rows of artifacts in two groups, one whose powers go to whoever wears or wields the
 * item and one whose powers go to whoever carries it, then joins them into a single list. The
 * lines are positional tuples that wornItems and carriedItems turn into rows. Fields in the eighth
 * place are spread last, so they add to the shared type1 and would win over it.
 */
import { sizes } from '../../../model/ids/sizes';
import type { ObjetRow } from '../../../model/objet';
import { alsoWeapon, carriedItems, series, wornItems } from './magic-rows';

const artifact = { type1: 26 };

const GOBLINOIDS = 31;
/**
 * Pairs of key and value, each set off by double underscores, since the keys hold single ones; the
 * last pair comes out as pou_arme_tueuse_tete1:31.
 */
const axeAgainstGoblins = `__pou_arme_aceree:1__pou_arme_lancer:1__pou_arme_tueuse_tete1:${GOBLINOIDS}__`;

const heavyShield = { type2: 12, bouclier: 24, armure_bou_alt: 5 };

/**
 * The spread makes a copy, so the extra text stays off the Shield of the Sun, which uses
 * heavyShield itself.
 */
const arodens = { ...heavyShield, pou_armure_txt: '__pou_armure_defense:1__pou_armure_resistance_a_la_magie:3__' };

/**
 * The const assertion on the axe keeps its seven values a tuple, so that the weapon fields land in
 * the eighth place. The hammer has power 0, which makes item() leave the power out.
 */
const artifactsInHand = wornItems(artifact, [
  [
    ...([3267, 'Axe of the Dwarvish Lords', 'Hache des seigneurs nains', 20, 0, 12, 2157] as const),
    alsoWeapon(80, 6, { pou_arme_txt_base: axeAgainstGoblins }),
  ],
  [4574, 'Hammer of Thunderbolts', 'Marteau des éclairs', 20, 0, 15, 0, alsoWeapon(45, 3, { taille: sizes.large })],
  [4578, 'Shield of the Sun', 'Bouclier du soleil', 20, 0, 2, 7198, heavyShield],
  [4690, 'Shield of Aroden', "Bouclier d'Aroden", 20, 0, 10, 7482, arodens],
  [4691, 'Blackaxe', 'Hachenoire', 20, 0, 50, 7484, alsoWeapon(58, 5, { taille: sizes.huge })],
]);

/**
 * Its length sets how many orbs there are: ten zeros give ids 3268 to 3277 and powers 2158 to
 * 2167. The next id, 3278, belongs to a cursed sword.
 */
const noPrice = [0, 0, 0, 0, 0, 0, 0, 0, 0, 0];

const carriedArtifacts = carriedItems(artifact, [
  [3265, 'Book of Infinite Spells', 'Livre des sorts infinis', 18, 0, 3, 2149],
  [3266, 'Shadowstaff', 'Bâton des ombres', 20, 0, 1, 2154],
  ...series(3268, 2158, 20, 5, noPrice), // Orbs of Dragonkind
  [4575, 'Perfect Golden Lute', 'Luth doré parfait', 20, 0, 3, 7194],
  [4576, 'Spindle of Perfect Knowledge', 'Fuseau des connaissances parfaites', 20, 0],
  [4579, 'Fork of the Forgotten One', "Fourche de l'Oublié", 20, 0, 12, 7199],
  [4580, 'Cloud Castle of the Storm King', 'Château dans les nuages du roi Tempête', 20, 0, 0, 7200],
  [4581, 'Moaning Diamond', 'Diamant gémissant', 20, 0, 4, 7201],
  [3304, 'Codex of the Infinite Planes', 'Codex des plans infinis', 30, 0, 300, 9126],
  [3305, 'Deck of Many Things', 'Cartes merveilleuses', 20, 0, 0, 9127],
  [3306, "Philosopher's Stone", 'Pierre philosophale', 20, 0, 3, 9128],
  [3307, 'Sphere of Annihilation', "Sphère d'annihilation", 20, 0, 0, 9129],
  [3308, 'Staff of the Magi', 'Bâton de thaumaturge', 20, 0, 5, 9130, { charges_max: 50 }],
  [3309, 'Talisman of Pure Good', 'Talisman du Bien absolu', 18, 0, 0, 9131, { charges_max: 6 }],
  [3310, 'Talisman of the Sphere', 'Talisman des sphères', 16, 0, 1, 9132],
  [3311, 'Talisman of Ultimate Evil', 'Talisman du Mal absolu', 18, 0, 0, 9133, { charges_max: 6 }],
]);

/** Nobody sells artifacts, so they have no price. */
export const artifacts: readonly ObjetRow[] = [...artifactsInHand, ...carriedArtifacts];
