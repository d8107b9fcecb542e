/*
 * Lists magic weapons in two forms and joins them into one array. Weapons with names of their own
 * are short tuples that wornItems turns into rows, while the others are written out as whole rows.
 * Both mostly take their weapon fields from one helper, to which small constants and text builders
 * add abilities, materials, charges or a second bonus.
 */
import type { ObjetRow } from '../../../model/objet';
import { wornItems } from './magic-rows';

/** The kind of weapon, its enhancement bonus, and what else it is. */
function weapon(arme: number, arme_alt_base: number, more: Partial<ObjetRow> = {}): Partial<ObjetRow> {
  // The extra fields are spread last, so one of the same name would replace the kind or the bonus.
  // For the Nine Lives Stealer this gives arme 42, arme_alt_base 2, charges_max 9 and
  // prix_non_variable 8315.
  return { arme, arme_alt_base, ...more };
}

/**
 * Each key brings its own closing underscores, so neighbours share a separator: keys a and b give
 * "__a:1__b:1__".
 */
const has = (...abilities: string[]) => ({ pou_arme_txt_base: `__${abilities.map((key) => `${key}:1__`).join('')}` });
/**
 * Name all materials in one call. Two results spread into the same object would both set materiau,
 * and the later would replace the earlier.
 */
const madeOf = (...materials: string[]) => ({ materiau: `__${materials.map((key) => `${key}:true__`).join('')}` });

/**
 * Material only: the mace that uses it adds a bonus of 3, the dagger and the battleaxe have 0.
 */
const adamantine = madeOf('mat_adamantium');
/**
 * Masterwork is part of this constant, unlike the one for cold iron.
 */
const silver = { maitre_base: true, ...madeOf('mat_argentalchimique') };
/**
 * Both the second bonus and the second material must be set, since arme_alt_base and the first key
 * cover one head only.
 */
const silverHeads = { arme_alt2: 1, ...madeOf('mat_argentalchimique', 'mat_argentalchimique2') };
/**
 * The Holy Avenger uses this as it is; the masterwork longsword adds maitre_base in its own row.
 */
const coldIron = madeOf('mat_ferfroid');

/** What a weapon is still worth when its charges are gone. */
const nineLives = { charges_max: 9, prix_non_variable: 8315 };
/**
 * Of the Luck Blade's 142,960 gold pieces, 120,900 go with the three charges, or 40,300 for each.
 */
const threeWishes = { charges_max: 3, prix_non_variable: 22060 };

/** Weapons with names and powers of their own. */
const named = wornItems({ type1: 13 }, [
  [1978, 'Oathbow', 'Arc du long serment', 15, 25600, 0, 0, weapon(68, 2, { arc_for: 2 })],
  [2604, 'Sylvan Scimitar', 'Cimeterre des bois', 11, 47315, 0, 0, weapon(39, 3)],
  [2605, 'Dagger, Adamantine', "Dague d'adamantium", 0, 0, 0, 0, weapon(5, 0, adamantine)],
  [2606, 'Dagger, Masterwork Silver', 'Dague en argent de maître', 0, 0, 0, 0, weapon(5, 0, silver)],
  [2607, "Assassin's Dagger", "Dague d'assassin", 9, 10302, 0, 1623, weapon(5, 2)],
  [2608, 'Dagger of Venom', 'Dague venimeuse', 5, 8302, 0, 0, weapon(5, 1)],
  [2609, 'Flame Tongue', 'Épée ardente', 12, 20715, 0, 0, weapon(42, 1, has('pou_arme_feu_intense'))],
  [2610, 'Frost Brand', 'Épée de givre', 14, 54475, 0, 1631, weapon(54, 3, has('pou_arme_froid'))],
  [2611, 'Luck Blade', 'Épée de bonne fortune', 17, 142960, 0, 1624, weapon(28, 2, threeWishes)],
  [2612, 'Holy Avenger', 'Épée de justice', 18, 120630, 0, 1627, weapon(42, 2, coldIron)],
  [2613, 'Sword of Subtlety', 'Épée de précision', 7, 22310, 0, 0, weapon(28, 1)],
  [2614, 'Nine Lives Stealer', 'Épée aux neuf vies', 13, 23057, 0, 1629, weapon(42, 2, nineLives)],
  [2615, 'Sword of the Planes', 'Épée des plans', 15, 22315, 0, 0, weapon(42, 1)],
  [2616, 'Shatterspike', 'Brise-arme', 13, 4315, 0, 1626, weapon(42, 1)],
  [2617, 'Sun Blade', 'Épée radieuse', 10, 50335, 2, 1630, weapon(76, 2)],
  [2618, 'Sword of Life Stealing', 'Épée voleuse de vie', 17, 25715, 0, 0, weapon(42, 2)],
  [2678, 'Battleaxe, Adamantine', "Hache d'armes d'adamantium", 0, 0, 0, 0, weapon(44, 0, adamantine)],
  [2679, 'Life-Drinker', 'Hache dévitalisante', 13, 40320, 0, 0, weapon(58, 1)],
  [2680, 'Javelin of Lightning', 'Javeline de foudre', 5, 1500, 0, 9010, weapon(25, 0)],
  [2681, 'Dwarven Thrower', 'Marteau de lancer nain', 10, 60312, 0, 0, weapon(45, 2)],
  [2682, 'Mace of Smiting', 'Masse de démolition', 11, 75312, 0, 0, weapon(14, 3, adamantine)],
  [2683, 'Mace of Terror', "Masse d'épouvante", 13, 38552, 0, 1625, weapon(14, 2)],
  [2684, 'Rapier of Puncturing', "Rapière d'anémie", 13, 50320, 0, 0, weapon(47, 2, has('pou_arme_sanglante'))],
  [2685, "Shifter's Sorrow", 'Regret du changeant', 15, 12780, 0, 0, weapon(83, 1, silverHeads)],
  [2686, 'Trident of Fish Command', 'Trident de domination aquatique', 7, 18650, 0, 1632, weapon(48, 1)],
  [2687, 'Trident of Warning', "Trident d'alerte sous-marine", 7, 10115, 0, 1633, weapon(48, 2)],
  [4327, 'Beaststrike Club', 'Gourdin bestial', 6, 7300, 0, 6942, weapon(13, 1)],
  [4328, 'Dagger of Doubling', 'Dague jumelle', 5, 10302, 1, 9011, weapon(5, 1)],
  [4329, 'Undercutting Axe', 'Hache affaiblissante', 9, 23310, 0, 6949, weapon(44, 1)],
  [4330, 'Spirit Blade', 'Lame spirituelle', 10, 48502, 0, 6950, weapon(5, 3, has('pou_arme_spectrale'))],
  [
    4331,
    'Longsword, Masterwork Cold Iron',
    'Épée longue en fer froid de maître',
    0,
    0,
    0,
    0,
    weapon(42, 0, { maitre_base: true, ...coldIron }),
  ],
]);

/** Weapons that the rules of single creatures and traits name. */
const given: readonly ObjetRow[] = [
  {
    id: 1519,
    nom_EN: 'Longbow, Composite [+2] +1',
    nom_FR: 'Arc long composite [+2] +1',
    nomV_EN: 'Composite Longbow [+2] +1',
    type1: 13,
    ...weapon(68, 1, { arc_for: 2 }),
  },
  {
    id: 3800,
    nom_EN: 'Warhammer +2, Disruption',
    nom_FR: 'Marteau de guerre +2 de destruction',
    type1: 13,
    ...weapon(45, 2, has('pou_arme_destruction')),
  },
  {
    id: 4251,
    nom_EN: 'Sword, Aldori Dueling',
    nom_FR: 'Épée de duel aldorie',
    nomV_EN: 'Aldori Dueling Sword',
    type1: 13,
    arme: 298,
  },
  {
    id: 4254,
    nom_EN: 'Sword, Aldori Dueling, S',
    nom_FR: 'Épée de duel aldorie P',
    nomV_EN: 'Aldori Dueling Sword S',
    type1: 13,
    arme: 298,
    taille: 4,
  },
];

/**
 * Rows in the second list do not pass through wornItems, so they must state their own type1.
 * Nothing here checks that ids are unique across the two.
 */
export const magicWeapons: readonly ObjetRow[] = [...named, ...given];
