/*
 * Describes nine humanoids as creature rows, in two ways. Eight are members of a race: `member`
 * fills in the part common to their `is`, the shared `body` gives them no hit dice, and
 * `niveaux_de_classe_base` gives them class levels instead. The boggard is written by hand as a
 * monster, with 3 hit dice, a `FP_base` of 2 and natural armour. Equipment is tied together by id
 * across three keys: what `weapons` and `obj_eq_base` refer to is also counted in
 * `possessions_base`, so a change of gear has to be made in each of them.
 */
import type { CreatureRow } from '../../model/creature-row';

/** A member of a race has levels in classes instead of hit dice. */
function member(english: string, french: string, languages: string) {
  // The names given here fill only the race; `nom_EN`, `nom_FR` and `subtypes` are set by each
  // row. Since `FP_base` starts at 0, a row that needs another value must write it after the
  // spread, as the orc does with 0.33; the halfling and the gnome add `typ_taille: 4` in the same
  // way. `languages` is a string of ids with a comma after each one, the last included: the dwarf
  // passes '10,16,'. The call makes a new object each time, so the rows share nothing through it.
  return { vrai_monstre: false, FP_base: 0, race_EN_base: english, race_FR_base: french, langues: languages };
}

/**
 * The 0 is written out because these members get their levels from `niveaux_de_classe_base`, such
 * as '43_8/0_0/0_0/0_0/0_0' for the elf, with one slot filled and four at '0_0'. None of them has
 * more ranks in a skill than the number after the first underscore: 8 for the elf, 10 for the
 * gnome with '42_10'. Five rows use this very object, so changing it in place would change all
 * five; the dwarf, the halfling and the gnome spread it to add a speed of 20. The boggard doesn't
 * use it.
 */
const body = { nbDVbase: 0 };

/** Members of the races are warriors, an expert, a commoner and an aristocrat: forms to take, and adoptive parents. */
export const humanoids: readonly CreatureRow[] = [
  {
    id: 490,
    nom_EN: 'Dwarf',
    nom_FR: 'Nain',
    is: member('Dwarf', 'Nain', '10,16,'),
    subtypes: 'nain',
    abilities: [13, 11, 14, 10, 10, 7],
    body: { ...body, VD_base: 20 },
    weapons: [96, 21, 37], // dwarven waraxe, dagger, light crossbow
    has: {
      niveaux_de_classe_base: '43_1/0_0/0_0/0_0/0_0',
      pv_pred: 1,
      dons_base: '334,',
      particularites_base: '140,141,142,143,144,145,146,2824,4383,',
      possessions_base: '1_96,1_21,1_37,1_1625,20_1967,12_1,1_2056,1_1638,',
      obj_eq_base: '__objets_equipes_armure_base:1625__objets_equipes_bouclier_base:1638__',
    },
    skills: { intimidation: 1, perception: 1 },
  },
  {
    id: 492,
    nom_EN: 'Human',
    nom_FR: 'Humain',
    is: member('Human', 'Humain', '10,'),
    subtypes: 'humain',
    abilities: [15, 12, 11, 8, 10, 9],
    body,
    weapons: [36, 70, 21, 41], // longspear, greatsword, dagger, javelin
    has: {
      niveaux_de_classe_base: '43_8/0_0/0_0/0_0/0_0',
      pv_pred: 1,
      dons_base: '1486,1487,',
      particularites_base: '72,73,',
      possessions_base: '1_36,1_70,1_21,1_41,1_1625,2_1,',
      obj_eq_base: '__objets_equipes_armure_base:1625__',
    },
    skills: { artisanat_armes: 1, profession_soldat: 1, survie: 1 },
  },
  {
    id: 494,
    nom_EN: 'Elf',
    nom_FR: 'Elfe',
    is: member('Elf', 'Elfe', '10,18,'),
    subtypes: 'elfe',
    abilities: [14, 14, 10, 10, 10, 9],
    body,
    weapons: [103, 1519], // elven curve blade, composite longbow +1
    has: {
      niveaux_de_classe_base: '43_8/0_0/0_0/0_0/0_0',
      pv_pred: 8,
      dons_base: '1512,1501,1507,322,',
      particularites_base: '98,99,100,101,2820,',
      possessions_base: '1_1657,1_103,1_1519,71_1,40_1966,1_2945,6_3969,',
      obj_eq_base: '__objets_equipes_armure_base:1657__',
    },
    skills: { discretion: 8, perception: 8 },
  },
  {
    id: 496,
    nom_EN: 'Halfling',
    nom_FR: 'Halfelin',
    is: { ...member('Halfling', 'Halfelin', '10,24,'), typ_taille: 4 },
    subtypes: 'halfelin',
    abilities: [6, 15, 9, 12, 10, 12],
    body: { ...body, VD_base: 20 },
    weapons: [335], // dagger
    has: {
      niveaux_de_classe_base: '45_1/0_0/0_0/0_0/0_0',
      pv_pred: 1,
      dons_base: '1475,',
      particularites_base: '123,124,125,126,127,',
      possessions_base: '1_335,1_2120,228_1,',
    },
    skills: {
      connaissances_folklore_local: 1,
      connaissances_noblesse: 1,
      diplomatie: 1,
      discretion: 1,
      evasion: 1,
      perception: 1,
    },
  },
  {
    id: 498,
    nom_EN: 'Half-Elf',
    nom_FR: 'Demi-elfe',
    is: member('Half-Elf', 'Demi-elfe', '10,18,'),
    subtypes: 'elfe humain',
    abilities: [8, 14, 13, 11, 9, 10],
    body,
    weapons: [21], // dagger
    has: {
      niveaux_de_classe_base: '44_1/0_0/0_0/0_0/0_0',
      pv_pred: 1,
      arme_HdP: 5,
      dons_base: '1370,181,',
      particularites_base: '74,75,76,77,43,2821,',
      possessions_base: '1_21,1_2069,1_2087,203_1,',
    },
    skills: { bluff: 1, perception: 1 },
  },
  {
    id: 500,
    nom_EN: 'Half-Orc',
    nom_FR: 'Demi-orque',
    is: member('Half-Orc', 'Demi-orque', '10,28,'),
    subtypes: 'humain orque',
    abilities: [16, 12, 13, 9, 10, 8],
    body,
    weapons: [74, 41], // greataxe, javelin
    has: {
      niveaux_de_classe_base: '43_5/0_0/0_0/0_0/0_0',
      pv_pred: 5,
      dons_base: '1317,1486,1489,',
      particularites_base: '84,85,86,87,2823,',
      possessions_base: '1_74,4_41,1_1625,25_1,',
      obj_eq_base: '__objets_equipes_armure_base:1625__',
    },
    skills: { intimidation: 5 },
  },
  {
    id: 502,
    nom_EN: 'Gnome',
    nom_FR: 'Gnome',
    is: { ...member('Gnome', 'Gnome', '10,21,32,'), typ_taille: 4 },
    subtypes: 'gnome',
    abilities: [8, 13, 14, 14, 10, 13],
    body: { ...body, VD_base: 20 },
    weapons: [335, 351], // dagger, light crossbow
    has: {
      niveaux_de_classe_base: '42_10/0_0/0_0/0_0/0_0',
      dons_base: '1501,1507,1509,1486,204,',
      particularites_base: '109,110,111,112,113,114,115,2822,',
      possessions_base: '1_335,1_351,20_1967,300_1,',
    },
    skills: {
      artisanat_alchimie: 10,
      bluff: 10,
      diplomatie: 10,
      discretion: 10,
      estimation: 10,
      evasion: 10,
      perception: 10,
      utilisation_dobjets_magiques: 10,
    },
  },
  {
    id: 504,
    nom_EN: 'Orc',
    nom_FR: 'Orque',
    is: { ...member('Orc', 'Orque', '10,28,'), alignement: 'CE', FP_base: 0.33 },
    subtypes: 'orque',
    abilities: [17, 11, 12, 7, 8, 6],
    body,
    weapons: [67, 41], // falchion, javelin
    has: {
      niveaux_de_classe_base: '43_1/0_0/0_0/0_0/0_0',
      dons_base: '305,',
      particularites_base: '4422,',
      ferocite_base: true,
      sensibilite_a_la_lumiere_base: true,
      possessions_base: '1_67,4_41,1_1620,',
      obj_eq_base: '__objets_equipes_armure_base:1620__',
    },
    senses: { vis_noi: 60 },
    skills: { intimidation: 1 },
  },
  {
    id: 505,
    nom_EN: 'Boggard',
    nom_FR: 'Bourbiérin',
    is: { alignement: 'CE', langues: '8,', FP_base: 2 },
    abilities: [15, 9, 14, 8, 11, 10],
    body: {
      nbDVbase: 3,
      JS_change_hum_ext: true,
      JS_change_fav_Ref: 1,
      JS_change_fav_Vol: 1,
      CA_nat: 3,
      VD_base: 20,
      VD_nag_base: 30,
    },
    attacks: [4904], // tongue
    weapons: [31], // morningstar
    fights: { code_attaques: 'arm1b2_nat1', att_spe_base: '4429,9527,' },
    has: {
      dons_base: '1486,269,',
      particularites_base: '2409,4591,',
      possessions_base: '1_31,1_1618,',
      obj_eq_base: '__objets_equipes_armure_base:1618__',
      txtComp_FRi: 'Discrétion - +8 dans les marais',
      txtComp_ENi: 'Stealth - +8 in swamps',
    },
    senses: { vis_noc: 1, vis_noi: 60 },
    skills: { acrobaties: 3, acrobaties_sauts: 16, perception_rac: 4 },
  },
];
