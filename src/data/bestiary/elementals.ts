/** The four elements, each in six sizes. */

import type { CreatureRow } from '../../model/creature-row';
import type { Skill } from '../../model/tables/skills-list';
import { listOf } from '../../text/id-lists';

/** `spell` is the level of the summoning spells, `body` the grade of Elemental Body that takes the form. */
const grades = [
  { names: ['Small', 'taille P'], size: 4, dice: 2, rating: 1, mind: 4, reduction: 0, spell: 2, body: 1 },
  { names: ['Medium', 'taille M'], size: 5, dice: 4, rating: 3, mind: 4, reduction: 0, spell: 4, body: 2 },
  { names: ['Large', 'taille G'], size: 6, dice: 8, rating: 5, mind: 6, reduction: 5, spell: 5, body: 3 },
  { names: ['Huge', 'taille TG'], size: 7, dice: 10, rating: 7, mind: 6, reduction: 5, spell: 6, body: 4 },
  { names: ['Greater', 'noble'], size: 7, dice: 13, rating: 9, mind: 8, reduction: 10, spell: 7, body: 0 },
  { names: ['Elder', 'seigneur'], size: 7, dice: 16, rating: 11, mind: 10, reduction: 10, spell: 8, body: 0 },
] as const;

/** An element in one of the grades: its physical scores, natural armour, slams, and the feats that it gains. */
type Stage = readonly [id: number, str: number, dex: number, con: number, armour: number, slams: number, ...number[]];

/**
 * The six entries of `stages` and the six ranks of each skill line up with `grades`: one index
 * reads all three. The types don't check the lengths, so a stage left out would fail when
 * `elemental` unpacks it, and a missing rank would come out as undefined.
 */
interface Element {
  readonly names: readonly [english: string, french: string];
  /**
   * Sorted in with the two subtypes that all elementals share, so 'air' gives 'air elementaire
   * extraplanaire' but 'terre' gives 'elementaire extraplanaire terre'.
   */
  readonly subtype: string;
  readonly language: string;
  /**
   * Copied as it stands into every grade, unlike the feats in `stages`, which add up from grade to
   * grade.
   */
  readonly bonusFeats: string;
  readonly stages: readonly Stage[];
  /** Its ranks in each grade. */
  readonly skills: { readonly [skill in Skill]?: readonly number[] };
  /**
   * Gives what the other fields can't express. `body` and `has` are merged with the shared values,
   * and win over them on the same key; `fights` and `senses` go into the row untouched.
   */
  readonly own: (grade: number, slams: number) => Pick<CreatureRow, 'body' | 'fights' | 'has' | 'senses'>;
}

/**
 * The first number grows by 10 a grade from 20 and stops at 60: grade 3 gives 50, grade 4 gives
 * 60, and grade 5 would give 70 but is held at 60. Water in grade 2 thus has '40_3553_in water
 * only'.
 */
const whirls = (grade: number, slams: number, about = '') => ({
  tourbillon_base: true,
  tourbillon_code_base: `${Math.min(60, 20 + 10 * grade)}_${slams}_${about}`,
});

const air: Element = {
  names: ['Air', "de l'Air"],
  subtype: 'air',
  language: '6,',
  bonusFeats: '1489,1316,',
  stages: [
    [1400, 12, 17, 12, 3, 3424, 2295],
    [1401, 14, 21, 14, 3, 3425, 1372],
    [1402, 18, 25, 16, 4, 3553, 1326, 1373],
    [1403, 22, 29, 18, 4, 3554, 1513],
    [1404, 24, 31, 18, 6, 4902, 1344, 1317],
    [1405, 28, 33, 18, 8, 4902, 1318],
  ],
  skills: {
    perception: [1, 4, 8, 10, 13, 16],
    acrobaties: [1, 3, 5, 6, 12, 16],
    evasion: [1, 1, 5, 6, 10, 16],
    vol: [1, 1, 5, 7, 10, 16],
    discretion: [1, 2, 5, 5, 10, 16],
    connaissances_plans: [1, 1, 4, 6, 10, 16],
  },
  own: (grade, slams) => ({
    body: { JS_change_fav_Vol: 1, VD_base: 0, VD_vol_base: 100, vol_man_base: 5 },
    fights: whirls(grade, slams),
    has: { particularites_base: '9500,', comp_de_classe_sup_base: '1,8,' },
  }),
};

const earth: Element = {
  names: ['Earth', 'de Terre'],
  subtype: 'terre',
  language: '34,',
  bonusFeats: '1320,',
  stages: [
    [40, 16, 8, 13, 7, 3433, 1317],
    [1407, 20, 8, 17, 9, 3434, 1318],
    [1408, 24, 8, 17, 10, 3526, 1321, 1324],
    [1409, 28, 8, 19, 12, 4902, 9547],
    [1410, 30, 8, 21, 14, 4903, 1325, 1322],
    [1411, 34, 8, 21, 16, 4903, 2444],
  ],
  skills: {
    perception: [1, 4, 8, 10, 13, 16],
    discretion: [1, 1, 7, 10, 13, 16],
    escalade: [1, 2, 5, 6, 12, 16],
    estimation: [1, 1, 5, 5, 8, 16],
    connaissances_exploration_souterraine: [1, 2, 2, 3, 8, 16],
    connaissances_plans: [1, 2, 5, 6, 10, 16],
  },
  own: () => ({
    body: { JS_change_fav_Ref: 1, VD_base: 20, VD_cre_base: 20 },
    fights: { att_spe_base: '9501,' },
    has: {
      particularites_base: '2439,',
      comp_de_classe_sup_base: '4,2,21,',
    },
    senses: { per_vib: 60 },
  }),
};

/**
 * One entry for each grade, in the order of `grades`.
 */
const burns = ['1d4', '1d6', '1d8', '2d6', '2d8', '2d10'];

const fire: Element = {
  names: ['Fire', 'du Feu'],
  subtype: 'feu',
  language: '25,',
  bonusFeats: '1489,1316,',
  stages: [
    [1412, 10, 13, 10, 3, 3424, 1372],
    [1413, 12, 17, 14, 3, 3425, 1373],
    [1414, 14, 21, 14, 4, 3553, 1374, 1513],
    [1415, 18, 25, 16, 5, 3554, 1326],
    [1416, 24, 27, 18, 6, 4902, 1344, 1375],
    [1417, 26, 29, 18, 8, 4902, 1376],
  ],
  skills: {
    perception: [1, 4, 8, 10, 13, 16],
    acrobaties: [1, 2, 6, 6, 12, 16],
    escalade: [1, 1, 4, 6, 10, 16],
    evasion: [1, 2, 4, 6, 10, 16],
    intimidation: [1, 2, 6, 6, 12, 16],
    connaissances_plans: [1, 1, 4, 6, 8, 16],
  },
  // The first three grades move at 50, and from index 3 (Huge) on at 60.
  own: (grade) => ({
    body: { JS_change_fav_Vol: 1, VD_base: grade < 3 ? 50 : 60 },
    fights: { combustion_base: true, combustion_code_base: burns[grade] },
    has: { comp_de_classe_sup_base: '1,4,8,12,' },
  }),
};

const water: Element = {
  names: ['Water', "de l'Eau"],
  subtype: 'eau',
  language: '5,',
  bonusFeats: '',
  stages: [
    [1418, 14, 10, 13, 6, 3433, 1317],
    [1419, 16, 12, 15, 6, 3434, 1318],
    [1420, 20, 14, 17, 6, 3553, 1372, 1319],
    [1421, 24, 18, 19, 8, 3554, 1320],
    [1422, 28, 20, 19, 9, 4902, 1322, 1481],
    [1423, 30, 22, 19, 9, 4903, 2444],
  ],
  skills: {
    perception: [1, 2, 6, 10, 13, 16],
    acrobaties: [1, 2, 4, 4, 10, 16],
    evasion: [1, 2, 6, 8, 12, 16],
    discretion: [1, 2, 4, 4, 10, 16],
    natation: [1, 2, 8, 8, 10, 16],
    connaissances_plans: [1, 2, 4, 6, 10, 16],
  },
  // The whirl adds its own two keys beside `att_spe_base`, so the order of the spread doesn't
  // matter here.
  own: (grade, slams) => ({
    body: { JS_change_fav_Vol: 1, VD_base: 20, VD_nag_base: 90 },
    fights: { att_spe_base: '2457,9502,', ...whirls(grade, slams, 'in water only') },
    has: { comp_de_classe_sup_base: '1,8,' },
  }),
};

/**
 * Takes one column out of the table of ranks: for air in grade 2, perception becomes 8 and vol 5.
 */
function ranksIn(grade: number, skills: Element['skills']): CreatureRow['skills'] {
  return Object.fromEntries(Object.entries(skills).map(([skill, ranks]) => [skill, ranks[grade]]));
}

/**
 * `grade` is an index from 0 to 5, not the `body` or `spell` number of the grade.
 */
function elemental(element: Element, grade: number): CreatureRow {
  const { names, size, dice, rating, mind, reduction, spell, body } = grades[grade];
  const [id, strength, dexterity, constitution, armour, slams] = element.stages[grade];
  const [english, french] = element.names;
  // Feats add up: a stage lists only what is new, and the row takes those of its own and all lower
  // grades. Air in grade 2 gets 2295, then 1372, then 1326 and 1373. The six empty places in the
  // pattern skip the scores, armour and slams, so a new column in `Stage` needs another one here.
  const feats = element.stages.slice(0, grade + 1).flatMap(([, , , , , , ...gained]) => gained);
  const own = element.own(grade, slams);
  // Sizes 4 and 5 both take 5, since 5 * (4 - 4) would give 0; size 6 takes 10 and size 7 takes
  // 15. Reach uses the same figure.
  const space = Math.max(5, 5 * (size - 4));
  // `own` is spread first for `fights` and `senses`. The `body` and `has` written below replace
  // its versions whole, which is why each spreads them again at its end.
  return {
    ...own,
    id,
    nom_EN: `Elemental, ${english}, ${names[0]}`,
    nom_FR: `Élémentaire ${french}, ${names[1]}`,
    is: {
      type_base: 'exterieur',
      type_de_corps: 'sans',
      typ_taille: size,
      FP_base: rating,
      langues: element.language,
      ...(grade === 0 && { familier: true, familier_sup: 5 }),
      corps_ele: body,
      conv_allies_nat: spell,
      conv_monstres: spell,
      nomV_EN: `${names[0]} ${english} Elemental`,
      nomV_FR: body > 0 ? `Élémentaire ${french} de ${names[1]}` : `Élémentaire ${names[1]} ${french}`,
    },
    subtypes: ['elementaire', 'extraplanaire', element.subtype].sort().join(' '),
    abilities: [strength, dexterity, constitution, mind, 11, 11],
    body: {
      nbDVbase: dice,
      JS_change_hum_ext: true,
      CA_nat: armour,
      espace_base: space,
      allonge_base: space,
      ...own.body,
    },
    attacks: [slams],
    has: { dons_base: listOf(feats), dons_bonus: element.bonusFeats, ...own.has },
    skills: ranksIn(grade, element.skills),
    defences: reduction > 0 ? { RD_tout: reduction } : {},
  };
}

/**
 * Gives 24 rows, all six grades of air first, then earth, fire and water. The ids come from the
 * stages, not from the position in the list.
 */
export const elementals: readonly CreatureRow[] = [air, earth, fire, water].flatMap((element) =>
  grades.map((_, grade) => elemental(element, grade)),
);
