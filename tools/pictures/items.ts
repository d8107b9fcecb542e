/*
 * Gathers the pictures of all item names under one `objets/` prefix. Plain tables are converted as
 * they are, while equipment and scrolls are multiplied: one base picture is copied with a
 * different corner mark for each variant. The marks are path data centred on the 24 by 24 grid,
 * which the picture drawing later moves onto its disc. Everything is computed once, when the
 * module loads.
 */
import { number } from './numbers.js';
import type { Picture } from './picture.js';
import { star } from './strokes.js';
import { type PictureTable, pictures } from './tables.js';

const kinds = pictures({
  objets_0: ['swap-bag', 'brown'],
  objets_1: ['rope-coil', 'brown'],
  objets_2: ['fizzing-flask', 'green'],
  objets_3: ['key', 'steel'],
  objets_4: ['shirt', 'teal'],
  objets_5: ['saddle', 'brown'],
  objets_6: ['book-cover', 'brown'],
  objets_7: ['old-wagon', 'brown'],
  objets_8: ['holy-symbol', 'gold'],
  objets_9: ['cut-diamond', 'teal'],
  objets_10: ['painted-pottery', 'orange'],
  objets_14: ['standing-potion', 'blue'],
  objets_15: ['diamond-ring', 'gold'],
  objets_16: ['orb-wand', 'violet'],
  objets_18: ['wizard-staff', 'violet'],
  objets_19: ['crystal-wand', 'violet'],
  objets_21: ['two-coins', 'gold'],
  objets_22: ['gem-necklace', 'gold'],
  objets_23: ['quiver', 'brown'],
  objets_24: ['sword-smithing', 'steel'],
  objets_25: ['evil-book', 'red'],
  objets_26: ['magic-lamp', 'gold'],
  objets_27: ['poison-bottle', 'green'],
  objets_28: ['cubes', 'violet'],
});

/**
 * These names end in a word and those of the table above in a number, so the two can be merged
 * without one replacing the other.
 */
const wondrous = pictures({
  objets_aucun: ['magic-lamp', 'violet'],
  objets_tete: ['pointy-hat', 'violet'],
  objets_front: ['tiara', 'violet'],
  objets_yeux: ['spectacles', 'violet'],
  objets_cou: ['gem-pendant', 'violet'],
  objets_epaules: ['cloak', 'violet'],
  objets_torse: ['shirt', 'violet'],
  objets_corps: ['robe', 'violet'],
  objets_armure: ['breastplate', 'violet'],
  objets_taille: ['belt', 'violet'],
  objets_poignets: ['bracers', 'violet'],
  objets_mains: ['gloves', 'violet'],
  objets_doigt: ['ring', 'violet'],
  objets_pieds: ['boots', 'violet'],
  objets_selle: ['saddle', 'violet'],
  objets_sabots: ['horseshoe', 'violet'],
  objets_autre: ['crystal-ball', 'violet'],
});

const coins = pictures({
  'particuliers/pc': ['two-coins', 'orange'],
  'particuliers/pa': ['two-coins', 'steel'],
  'particuliers/po': ['two-coins', 'gold'],
  'particuliers/pp': ['two-coins', 'teal'],
});

/** Armours, shields and weapons: each also as a masterwork and with every enhancement bonus. */
const equipment: PictureTable = {
  'armures/armure0': ['chest-armor', 'steel'],
  'armures/armure3': ['leather-armor', 'brown'],
  'armures/armure10': ['chain-mail', 'steel'],
  'armures/armure12': ['breastplate', 'steel'],
  'armures/armure15': ['shoulder-armor', 'steel'],
  'armures/armure17': ['lamellar', 'steel'],

  'boucliers/bouclier0': ['shield', 'steel'],
  'boucliers/bouclier19': ['round-shield', 'brown'],
  'boucliers/bouclier23': ['viking-shield', 'brown'],
  'boucliers/bouclier24': ['checked-shield', 'steel'],
  'boucliers/bouclier25': ['roman-shield', 'steel'],

  'armes/Arme15': ['spiked-mace', 'steel'],
  'armes/Arme28': ['gladius', 'steel'],
  'armes/Arme47': ['stiletto', 'steel'],
  'armes/Arbalete': ['crossbow', 'steel'],
  'armes/Arc': ['bow-arrow', 'steel'],
  'armes/LameLegere': ['plain-dagger', 'steel'],
  'armes/LameLourde': ['broadsword', 'steel'],
  'armes/ArmeDHast': ['halberd', 'steel'],
  'armes/ArmeDeProximite': ['mailed-fist', 'steel'],
  'armes/ArmeDouble': ['bo', 'steel'],
  'armes/Fleau': ['flail', 'steel'],
  'armes/Hache': ['battle-axe', 'steel'],
  'armes/Lance': ['barbed-spear', 'steel'],
  'armes/Marteau': ['warhammer', 'steel'],
  'armes/ArmeAFeu': ['blunderbuss', 'steel'],
  'armes/EnginDeSiege': ['catapult', 'steel'],
  'armes/ArmeDeLancer': ['shuriken', 'steel'],
  'armes/ArmeDeMoine': ['nunchaku', 'steel'],
};

/**
 * Suffix of a variant to its mark: `_0` has a star, `_1` to `_5` their digit. A radius of 4.1 is
 * about 87 units in the 512 view box, which stays inside the disc of radius 112.
 */
const marks: Record<string, string> = { _0: star(4.1) };
for (let bonus = 1; bonus <= 5; bonus++) marks[`_${bonus}`] = number(bonus);

const enhanced: Record<string, Picture> = {};
// Each table entry gives seven pictures: `armes/Arc` itself without a mark, then `armes/Arc_0` to
// `armes/Arc_5`.
for (const [name, picture] of Object.entries(pictures(equipment))) {
  enhanced[name] = picture;
  // The spread makes a new object for each mark, so the plain picture stored before stays
  // unmarked. The copies share one drawings array, which must therefore not be changed in place.
  for (const [suffix, mark] of Object.entries(marks)) enhanced[name + suffix] = { ...picture, mark };
}

const scrolls: Record<string, Picture> = {};
// Ten levels, with 0 included: a mark of `number(0)` is a non-empty path, so level 0 shows its
// digit like the others.
for (let level = 0; level <= 9; level++) {
  // The table has a single entry, so the first value is the scroll, and its key `scroll` is
  // dropped. The real name is made on the next line from the level.
  const [scroll] = Object.values(pictures({ scroll: ['tied-scroll', 'gold'] }));
  scrolls[`parchemins/parchemin_${level}`] = { ...(scroll as Picture), mark: number(level) };
}

/**
 * In the merge a later group would win over an earlier one with the same name. The prefix comes
 * before any folder already in the name: `parchemins/parchemin_3` becomes
 * `objets/parchemins/parchemin_3`, and `objets_3` becomes `objets/objets_3`.
 */
export const items = Object.fromEntries(
  Object.entries({ ...kinds, ...wondrous, ...coins, ...enhanced, ...scrolls }).map(([name, picture]) => [
    `objets/${name}`,
    picture,
  ]),
);
