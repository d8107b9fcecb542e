/*
 * Builds the rows for ammunition, most of them generated from a list of prey and the rest written
 * out by hand. The generated slaying arrows are spread among the written rows, and the whole list
 * goes through inCategory with the number 23. Ids of slaying arrows come from places in the prey
 * list, so its order must stay as it is.
 */
import type { ObjetRow } from '../../model/objet';
import { inCategory } from './rows';

/** The kinds of creature that a slaying arrow can be made for, in the order of the ids. */
const prey = [
  ['Aberration', 'Aberration'],
  ['Animal', 'Animal'],
  ['Construct', 'Créature artificielle'],
  ['Dragon', 'Dragon'],
  ['Fey', 'Fée'],
  ['Humanoid, Dwarf', 'Humanoïde nain'],
  ['Humanoid, Elf', 'Humanoïde elfe'],
  ['Humanoid, Giant', 'Humanoïde géant'],
  ['Humanoid, Gnoll', 'Humanoïde gnoll'],
  ['Humanoid, Gnome', 'Humanoïde gnome'],
  ['Humanoid, Goblinoid', 'Humanoïde gobelinoïde'],
  ['Humanoid, Halfling', 'Humanoïde halfelin'],
  ['Humanoid, Human', 'Humanoïde humain'],
  ['Humanoid, Orc', 'Humanoïde orque'],
  ['Humanoid, Reptilian', 'Humanoïde reptilien'],
  ['Magical Beast', 'Créature magique'],
  ['Monstrous Humanoid', 'Humanoïde monstrueux'],
  ['Ooze', 'Vase'],
  ['Outsider, Air', 'Extérieur air'],
  ['Outsider, Chaotic', 'Extérieur chaotique'],
  ['Outsider, Earth', 'Extérieur terre'],
  ['Outsider, Evil', 'Extérieur mauvais'],
  ['Outsider, Fire', 'Extérieur feu'],
  ['Outsider, Good', 'Extérieur bon'],
  ['Outsider, Lawful', 'Extérieur loyal'],
  ['Outsider, Water', 'Extérieur eau'],
  ['Plant', 'Plante'],
  ['Undead', 'Mort-vivant'],
  ['Vermin', 'Vermine'],
] as const;

/**
 * Shared by the plain arrow and the magic ones, so that they all count as the same munition.
 */
const ARROW = 1;
/**
 * The bolt for a repeating crossbow has this number too, and differs from the plain one in its
 * price and weight.
 */
const BOLT = 2;
/**
 * What both strengths of slaying arrow have in common; id, names and price are set for each.
 */
const slaying = { munition: ARROW, arme_alt_base: 1, NLS_base: 13 };

/**
 * Each prey gives two rows, so the ids alternate: 2620, 2649, 2621, 2650. Dragon, at place 3, has
 * 2623 and 2652. The 29 kinds fill 2620 to 2648 and 2649 to 2677 exactly. A thirtieth would give
 * its lesser arrow 2649, which the greater arrow against aberrations already has, and an insertion
 * further up would move the ids of all that follow.
 */
const slayingArrows = prey.flatMap(([english, french], place) => [
  {
    id: 2620 + place,
    nom_EN: `Slaying Arrow [${english}]`,
    nom_FR: `Flèche mortelle [${french}]`,
    prix_base: 2282,
    ...slaying,
  },
  {
    id: 2649 + place,
    nom_EN: `Slaying Arrow, Greater [${english}]`,
    nom_FR: `Flèche mortelle supérieure [${french}]`,
    prix_base: 4057,
    ...slaying,
  },
]);

/**
 * Munitions 3 and 4 occur once each and so have no constant. Prices may be fractions, as the 0.2
 * of the repeating crossbow bolt.
 */
export const ammunitionItems: readonly ObjetRow[] = inCategory(23, [
  { id: 1966, nom_EN: 'Arrow', nom_FR: 'Flèche', munition: ARROW },
  { id: 1967, nom_EN: 'Bolt', nom_FR: 'Carreau', munition: BOLT },
  { id: 1968, nom_EN: 'Dart, Blowgun', nom_FR: 'Dard de sarbacane', munition: 3 },
  { id: 1969, nom_EN: 'Bullet', nom_FR: 'Bille', munition: 4 },
  {
    id: 1970,
    nom_EN: 'Bolt, Repeating Crossbow',
    nom_FR: "Carreau d'arbalète à répétition",
    munition: BOLT,
    prix_base: 0.2,
    poids_base: 0.2,
  },
  {
    id: 2603,
    nom_EN: 'Screaming Bolt',
    nom_FR: 'Carreau hurleur',
    munition: BOLT,
    arme_alt_base: 2,
    NLS_base: 5,
    prix_base: 267,
  },
  {
    id: 2619,
    nom_EN: 'Sleep Arrow',
    nom_FR: 'Flèche endormante',
    munition: ARROW,
    arme_alt_base: 1,
    NLS_base: 5,
    prix_base: 132,
  },
  ...slayingArrows,
  {
    id: 3969,
    nom_EN: 'Arrow, Flaming +1',
    nom_FR: 'Flèche de feu +1',
    munition: ARROW,
    arme_alt_base: 1,
    pou_arme_txt_base: '__pou_arme_feu:1__',
  },
]);
