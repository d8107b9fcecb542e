/*
 * Holds the powers of rods and staves in two exported lists, built from bare rows that shared
 * wrappers complete. The wrapper decides when an effect counts: magic marks a row as permanently
 * active, onWeapon ties it to attacks with a weapon, and onDemand leaves it to be switched on in
 * play. An item whose effects fall under different regimes is therefore split over several rows
 * with separate ids. Two local helpers shorten the regular cases, one for a family of rods that
 * differ by feat and strength, the other for staves described by a charge code.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives, granting } from '../effects';
import { limited, magic, onDemand, onWeapon } from './item-rows';

/**
 * Position decides the id here as well: Empower is 0 and Maximize 5, counted from the first id of
 * each strength. The calls below start at 1707, 1713 and 1719, so each strength has exactly six
 * ids. A seventh feat would give the weakest strength an id of 1713, already used by the next one,
 * and the strongest an id of 1725, which is the Rod of Splendor. The last two columns are phrases
 * that get inserted into a sentence, so they stay short and without a full stop.
 */
const metamagic = [
  ['Empower', 'Extension d&apos;effet', 'half as much again', 'effets augmentés de moitié'],
  ['Extend', 'Extension de durée', 'double duration', 'durée doublée'],
  ['Enlarge', 'Extension de portée', 'double range', 'portée doublée'],
  ['Quicken', 'Incantation rapide', 'a swift action', 'une action rapide'],
  ['Silent', 'Incantation silencieuse', 'no verbal component', 'aucune composante verbale'],
  ['Maximize', 'Quintessence des sorts', 'the highest numbers', 'effets au maximum'],
] as const;

/** The six rods of one strength, which serve spells up to a level. */
function metamagicRods(first: number, highest: number, english = '', french = ''): PouvoirRow[] {
  // With 1719, 9, Greater and supérieur, the entry at place 3 becomes id 1722, "Rod of Metamagic,
  // Quicken, Greater", with the variant "Greater Quicken Metamagic Rod". When no grade word is
  // passed, the && guards leave out its comma or space too, so the middle strength reads "Rod of
  // Metamagic, Quicken". The highest level and the 3/day appear in the text alone; limited marks
  // the row as having daily uses but holds no count, so changing the sentence changes no rule.
  return metamagic.map(([feat, don, gain, frenchGain], place) => ({
    id: first + place,
    nom_EN: `Rod of Metamagic, ${feat}${english && `, ${english}`}`,
    nomV_EN: `${english && `${english} `}${feat} Metamagic Rod`,
    nom_FR: `Sceptre de métamagie [${don}]${french && ` ${french}`}`,
    nomV_FR: `Sceptre ${french && `${french} `}[${don}]`,
    ...limited({
      txtSorts: [
        `Metamagic - 3/day, ${gain} for a spell up to level ${highest}`,
        `Métamagie - 3/j, ${frenchGain} pour un sort jusqu'au niveau ${highest}`,
      ],
    }),
  }));
}

/** A staff: the caster level, then for each number of charges the spells that cost as many. */
function staff(id: number, nom_EN: string, nom_FR: string, code: string): PouvoirRow {
  // The code goes to pou_mag_bat, the staff field, and not to the pou_mag that other items use.
  // For the Staff of Fire, '8///1_1136,///2_2881,///3_2907,' means caster level 8, then spell 1136
  // for 1 charge, 2881 for 2 and 2907 for 3. Charge counts may skip numbers, as in the Staff of
  // Life, which has groups for 1 and 5. Each group ends with a comma, also after its last spell,
  // so keep that shape in new codes. Pass the names without "Staff of" or "Bâton", which are added
  // here, but with the French preposition.
  return { id, nom_EN: `Staff of ${nom_EN}`, nom_FR: `Bâton ${nom_FR}`, ...gives({ pou_mag_bat: code }) };
}

/**
 * Three groups are joined, so list order is not id order: 1728 to 1732 and 1735 come after 1738.
 * The Rod of Flailing shows why the groups matter. Row 1734 describes its 1/day use as text, while
 * 1735 carries the actual CA_par: 4 and JS_res: 4 under onDemand; moved into the first group,
 * those bonuses would be marked as permanently active. The five button rows have names but no
 * effects of their own, and onWeapon with 'CC' sets both activation_sur_arme and
 * activation_sur_armeCC on them.
 */
export const rods = [
  ...magic([
    {
      id: 1698,
      nom_EN: 'Rod of Absorption',
      nom_FR: 'Sceptre d&apos;absorption',
      ...gives({
        txtSorts: [
          'Rod of Absorption - absorbs spells aimed at you and stores their levels for your own',
          "Sceptre d'absorption - absorbe les sorts qui vous visent et garde leurs niveaux pour les vôtres",
        ],
      }),
    },
    { id: 1699, nom_EN: 'Rod of Negation', nom_FR: 'Sceptre d&apos;annulation' },
    {
      id: 1700,
      nom_EN: 'Rod of Flame Extinguishing',
      nom_FR: 'Sceptre d&apos;extinction des feux',
      ...limited({
        txtComb: [
          'Rod of Flame Extinguishing - 1 charge puts out a large fire, 2 charges a magical one',
          "Sceptre d'extinction des feux - 1 charge éteint un grand feu, 2 charges un feu magique",
        ],
      }),
    },
    {
      id: 1701,
      nom_EN: 'Rod of Enemy Detection',
      nom_FR: 'Sceptre de détection de l&apos;ennemi',
      ...limited({
        txtComb: [
          'Rod of Enemy Detection - 3/day, points out hostile creatures within 60 ft for 10 minutes',
          "Sceptre de détection de l'ennemi - 3/j, désigne les créatures hostiles à 18 m pendant 10 minutes",
        ],
      }),
    },
    {
      id: 1702,
      nom_EN: 'Rod of Metal and Mineral Detection',
      nom_FR: 'Sceptre de détection des métaux et des minéraux',
      ...gives({
        txtComp: [
          'Rod of Metal and Mineral Detection - points to the largest mass of a metal within 30 ft',
          "Sceptre de détection des métaux et des minéraux - indique la plus grande masse d'un métal à 9 m",
        ],
      }),
    },
    {
      id: 1703,
      nom_EN: 'Rod of Withering',
      nom_FR: 'Sceptre de flétrissement',
      ...gives({
        txtComb: [
          'Rod of Withering - a hit deals 1d4 Strength and 1d4 Constitution damage (Fortitude DC 17)',
          'Sceptre de flétrissement - un coup inflige 1d4 points de Force et 1d4 de Constitution (Vigueur DD 17)',
        ],
      }),
    },
    {
      id: 1704,
      nom_EN: 'Rod of Alertness',
      nom_FR: 'Sceptre de vigilance',
      ...limited({
        initiative_int: 1,
        pou_mag: '11///v_2352,2353,2354,2355,1039,2658,1095,2551,',
        txtComb: [
          'Rod of Alertness - 1/day, planted in the ground, it guards and helps allies within 120 ft',
          'Sceptre de vigilance - 1/j, planté dans le sol, il garde et aide les alliés à 36 m',
        ],
      }),
    },
    {
      id: 1705,
      nom_EN: 'Rod of the Viper',
      nom_FR: 'Sceptre de la vipère',
      ...limited({
        txtComb: [
          'Rod of the Viper - 1/day, its head becomes a venomous snake for 10 minutes',
          'Sceptre de la vipère - 1/j, sa tête devient un serpent venimeux pendant 10 minutes',
        ],
      }),
    },
    {
      id: 1706,
      nom_EN: 'Rod of Thunder and Lightning',
      nom_FR: 'Sceptre de foudre et de tonnerre',
      utilisations_quotidiennes: true,
      ...granting('4389,4390,4391,4392,4393,', asking('base')),
    },
    ...metamagicRods(1707, 3, 'Lesser', 'inférieur'),
    ...metamagicRods(1713, 6),
    ...metamagicRods(1719, 9, 'Greater', 'supérieur'),
    {
      id: 1725,
      nom_EN: 'Rod of Splendor',
      nom_FR: 'Sceptre de splendeur',
      ...granting('4394,4395,', gives({ charisme_alt: 4 })),
    },
    {
      id: 1726,
      nom_EN: 'Rod of Security',
      nom_FR: 'Sceptre de sécurité',
      ...limited({
        txtComb: [
          'Rod of Security - takes up to 200 creatures to a safe paradise; 200 days, shared by them',
          "Sceptre de sécurité - emmène jusqu'à 200 créatures dans un paradis sûr ; 200 jours, partagés entre elles",
        ],
      }),
    },
    {
      id: 1727,
      nom_EN: 'Rod of Lordly Might',
      nom_FR: 'Sceptre de suzeraineté',
      ...gives({ pou_mag: '19///v_2590d14,2489d16,4396d17,' }),
    },
    {
      id: 1733,
      nom_EN: 'Rod of Rulership',
      nom_FR: 'Sceptre de souveraineté',
      ...limited({
        txtComb: [
          'Rod of Rulership - 300 HD of creatures within 120 ft obey you; 500 minutes in all',
          'Sceptre de souveraineté - 300 DV de créatures à 36 m vous obéissent ; 500 minutes en tout',
        ],
      }),
    },
    {
      id: 1734,
      nom_EN: 'Rod of Flailing',
      nom_FR: 'Sceptre-fléau',
      ...limited({
        txtComb: [
          'Rod of Flailing - 1/day, +4 to AC and saves for 10 minutes, as a free action',
          'Sceptre-fléau - 1/j, +4 à la CA et aux JS pendant 10 minutes, par une action libre',
        ],
      }),
    },
    {
      id: 1736,
      nom_EN: 'Rod of the Python',
      nom_FR: 'Sceptre du python',
      ...asking(
        'base',
        gives({
          txtComb: [
            'Rod of the Python - thrown to the ground, it becomes a giant snake that obeys you',
            'Sceptre du python - jeté au sol, il devient un serpent géant qui vous obéit',
          ],
        }),
      ),
    },
    {
      id: 1737,
      nom_EN: 'Rod, Immovable',
      nomV_EN: 'Immovable Rod',
      nom_FR: 'Sceptre inamovible',
      ...gives({
        txtMan: [
          'Immovable Rod - stays where it is up to 8,000 pounds; Strength DC 30 to move it 10 ft',
          "Sceptre inamovible - reste en place jusqu'à 4 tonnes ; Force DD 30 pour le déplacer de 3 m",
        ],
      }),
    },
    {
      id: 1738,
      nom_EN: 'Rod of Wonder',
      nom_FR: 'Sceptre merveilleux',
      ...gives({
        txtComb: [
          'Rod of Wonder - a random effect at each use',
          'Sceptre merveilleux - un effet au hasard à chaque utilisation',
        ],
      }),
    },
  ]),
  ...onWeapon('CC', [
    { id: 1728, nom_EN: 'Button 1 [+1 Flaming Longsword]', nom_FR: 'Bouton 1 [Épée longue de feu +1]' },
    { id: 1729, nom_EN: 'Button 2 [+4 Battleaxe]', nom_FR: 'Bouton 2 [Hache d&apos;armes +4]' },
    { id: 1730, nom_EN: 'Button 3 [+3 Shortspear]', nom_FR: 'Bouton 3 [Épieu +3]' },
    { id: 1731, nom_EN: 'Button 3 [+3 Longspear]', nom_FR: 'Bouton 3 [Pique +3]' },
    { id: 1732, nom_EN: 'Button 3 [+3 Lance]', nom_FR: 'Bouton 3 [Lance d&apos;arçon +3]' },
  ]),
  ...onDemand([
    {
      id: 1735,
      nom_EN: 'Rod of Flailing (protection)',
      nom_FR: 'Sceptre-fléau (protection)',
      ...gives({ CA_par: 4, JS_res: 4 }),
    },
  ]),
];

/**
 * Ids are written out for each staff, so inserting or moving a row changes no other. Two rows
 * bypass the helper. The Staff of the Woodlands hands gives a further argument, 'pou_mag', which
 * staff has no parameter for. Row 1760 has no charge code at all: it keeps the +2 luck bonuses to
 * CA_cha and JS_cha apart from the spells of the Staff of Power in 1753, and like every row here
 * it is marked permanently active by magic.
 */
export const staves = magic([
  staff(1739, 'Charming', 'de charme', '8///1_1126,///2_2574,'),
  staff(1740, 'Fire', 'de feu', '8///1_1136,///2_2881,///3_2907,'),
  staff(1741, 'Swarming Insects', 'd&apos;essaims d&apos;insectes', '9///1_2858,///3_3105,'),
  staff(1742, 'Size Alteration', 'de changement de taille', '8///1_1165,1184,///2_2895,///3_1206,2921,'),
  staff(1743, 'Healing', 'de guérison', '8///1_2634,2358,///2_3091,///3_2366,'),
  staff(1744, 'Frost', 'de givre', '10///1_2664,///2_2602,///3_2662,'),
  staff(1745, 'Abjuration', 'd&apos;abjuration', '13///1_1043,2847,2526,///2_2677,2651,///3_2955,'),
  staff(1746, 'Illumination', 'd&apos;illumination', '15///1_1093,1096,///2_2637,///3_3025,'),
  staff(1747, 'Defense', 'de défense', '15///1_1043,2618,3081,///3_3130,'),
  staff(1748, 'Conjuration', 'd&apos;invocation', '13///1_1154,2858,2477,///2_2913,2935,///3_2379,'),
  staff(1749, 'Earth and Stone', 'de terre et de pierre', '11///1_2945,///2_2978,'),
  {
    id: 1750,
    nom_EN: 'Staff of the Woodlands',
    nom_FR: 'Bâton des forêts',
    ...gives({ pou_mag_bat: '13///1_3152,2335,///2_1036,///3_2495,3186,///4_3195,' }, 'pou_mag'),
  },
  staff(1751, 'Life', 'de vie', '11///1_2654,///5_2652,'),
  staff(1752, 'Passage', 'de passage', '17///1_2914,2945,///2_3003,2539,3059,'),
  staff(
    1753,
    'Power',
    'de puissance',
    '15///1_2881m1083/5,2548m1083/5,2537,1195,1138,1161m1083/5,///2_2662,2676,2672,2678,',
  ),
  staff(1754, 'Divination', 'de divination', '13///1_1123,2848,2572,///2_2900,2926,///3_2570,'),
  staff(1755, 'Enchantment', 'd&apos;enchantement', '13///1_1130,2849,2488,///2_2903,2927,///3_2961,'),
  staff(1756, 'Evocation', 'd&apos;évocation', '13///1_1138,2852,2881,///2_2664,2678,///3_1079,'),
  staff(1757, 'Illusion', 'd&apos;illusion', '13///1_1143,2547,2601,///2_2910,2663,///3_2966,'),
  staff(1758, 'Necromancy', 'de nécromancie', '13///1_1159,2860,2888,///2_2917,2952,///3_2972,'),
  staff(1759, 'Transmutation', 'de transmutation', '13///1_1185,2577,2892,///2_2943,2944,///3_2977,'),
  {
    id: 1760,
    nom_EN: 'Staff of Power (luck)',
    nom_FR: 'Bâton de puissance (chance)',
    ...gives({ CA_cha: 2, JS_cha: 2 }),
  },
]);
