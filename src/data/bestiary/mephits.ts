/** The ten mephits have one body; element, breath and magic tell them apart. */

import type { CreatureRow } from '../../model/creature-row';

/**
 * The key doubles as the creature's subtype, and `language` goes into its list of languages.
 * `body` is spread over the body all mephits share, so it holds just what differs: air turns a fly
 * speed of 40 into 60, water adds a swim speed of 30, and an empty one changes nothing.
 */
const elements = {
  air: { language: 6, body: { VD_vol_base: 60, vol_man_base: 5 } },
  terre: { language: 34, body: {} },
  feu: { language: 25, body: {} },
  eau: { language: 5, body: { VD_nag_base: 30 } },
  froid: { language: 5, body: {} },
} as const;

interface Kind {
  /**
   * Also written into the summoning code, which so names the creature's own row: 1430 gives
   * '6///1j_2_1:1430:25'.
   */
  readonly id: number;
  /**
   * The French part brings its own preposition and article, since it goes straight after 'Méphite
   * '.
   */
  readonly names: readonly [english: string, french: string];
  readonly element: keyof typeof elements;
  /** Dice and energy. A breath of 1d4 also sickens. */
  readonly breath: string;
  /** Spell-like abilities by frequency, and other powers. */
  readonly magic: string;
  /**
   * Must end in a comma, because the sickening breath is appended with no separator: salt gets
   * '2483,9519,'. Left out, it counts as an empty string.
   */
  readonly powers?: string;
  /** How fast it flies, if not as all of its element. */
  readonly flies?: number;
}

const kinds: readonly Kind[] = [
  { id: 1430, names: ['Air', "de l'air"], element: 'air', breath: '1d8/slashing', magic: '1h_2474,///1j_2475,' },
  {
    id: 1431,
    names: ['Dust', 'de la poussière'],
    element: 'air',
    breath: '1d4/slashing',
    magic: '1h_2474,///1j_1075,',
    flies: 50,
  },
  {
    id: 1432,
    names: ['Earth', 'de la terre'],
    element: 'terre',
    breath: '1d8/bludgeoning',
    magic: '1j_2484,',
    powers: '2485,',
  },
  { id: 1433, names: ['Fire', 'du feu'], element: 'feu', breath: '1d8/fire', magic: '1h_2609,///1j_2478,' },
  { id: 1434, names: ['Ice', 'de la glace'], element: 'froid', breath: '1d4/cold', magic: '1h_1138,///1j_2479,' },
  { id: 1435, names: ['Magma', 'du magma'], element: 'feu', breath: '1d8/fire', magic: '1j_2480,', powers: '2481,' },
  { id: 1436, names: ['Ooze', 'de la vase'], element: 'eau', breath: '1d4/acid', magic: '1h_2476,///1j_2477,' },
  { id: 1437, names: ['Salt', 'du sel'], element: 'terre', breath: '1d4/slashing', magic: '1h_2482,', powers: '2483,' },
  {
    id: 1438,
    names: ['Steam', 'de la vapeur'],
    element: 'feu',
    breath: '1d4/fire',
    magic: '1h_2474,',
    powers: '2486,',
  },
  { id: 1439, names: ['Water', "de l'eau"], element: 'eau', breath: '1d8/acid', magic: '1h_2476,///1j_2477,' },
];

/**
 * Added when the breath code starts with '1d4', so a change of dice there also adds or drops this.
 */
const SICKENING_BREATH = '9519,';

/**
 * The order of the spreads in `body` settles the fly speed: 40 for all, then the element's, then
 * `flies`. Dust goes from 40 to 60 to 50, yet keeps air's 5 in `vol_man_base`. Without `flies` the
 * last spread adds nothing.
 */
export const mephits: readonly CreatureRow[] = kinds.map(
  ({ id, names, element, breath, magic, flies, powers = '' }) => ({
    id,
    nom_EN: `Mephit, ${names[0]}`,
    nom_FR: `Méphite ${names[1]}`,
    is: {
      type_base: 'exterieur',
      langues: `10,${elements[element].language},`,
      typ_taille: 4,
      FP_base: 3,
      familier: true,
      familier_sup: 7,
      conv_allies_nat: 4,
      conv_monstres: 4,
      nomV_EN: `${names[0]} Mephit`,
    },
    subtypes: element,
    abilities: [13, 15, 12, 6, 11, 14],
    body: {
      nbDVbase: 3,
      JS_change_hum_ext: true,
      JS_change_fav_Vig: 1,
      CA_nat: 3,
      VD_vol_base: 40,
      vol_man_base: 3,
      ailes: true,
      ...elements[element].body,
      ...(flies && { VD_vol_base: flies }),
    },
    attacks: [3370], // 2 claws 1d3
    fights: {
      att_spe_base: powers + (breath.startsWith('1d4') ? SICKENING_BREATH : ''),
      souffle_base: true,
      souffle_code_base: `Ref/1_15/cone_${breath}_4`,
      pou_mag_base: `6///${magic}`,
      convocation_base: true,
      convocation_code_base: `6///1j_2_1:${id}:25`,
    },
    has: { dons_base: '1372,1489,', particularites_base: '9518,', guerison_acceleree_base: 2 },
    skills: { bluff: 3, discretion: 3, perception: 3, vol: 3 },
    defences: { RD_magie: 5 },
  }),
);
