import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives, granting } from '../effects';
import { daily, powers } from '../features';
import { limited, magic, onDemand, onWeapon } from './item-rows';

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

export const rodPowers: readonly PouvoirRow[] = [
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
      nom_FR: 'Sceptre de prestance',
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
      nom_FR: 'Sceptre des seigneurs de la guerre',
      ...gives({ pou_mag: '19///v_2590d14,2489d16,4396d17,' }),
    },
    {
      id: 1733,
      nom_EN: 'Rod of Rulership',
      nom_FR: 'Sceptre de suzeraineté',
      ...limited({
        txtComb: [
          'Rod of Rulership - 300 HD of creatures within 120 ft obey you; 500 minutes in all',
          'Sceptre de suzeraineté - 300 DV de créatures à 36 m vous obéissent ; 500 minutes en tout',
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
  ...powers({ type: "pouvoir d'objet", typ_ExtSurMag: 'Mag', toujours_actif: true }, [
    {
      id: 4389,
      nom_EN: 'Rod of Thunder and Lightning [Thunder]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Tonnerre]',
      ...daily,
    },
    {
      id: 4390,
      nom_EN: 'Rod of Thunder and Lightning [Lightning]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Foudre]',
      ...daily,
    },
    {
      id: 4391,
      nom_EN: 'Rod of Thunder and Lightning [Thunderclap]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Coup de tonnerre]',
      ...daily,
    },
    {
      id: 4392,
      nom_EN: 'Rod of Thunder and Lightning [Lightning Stroke]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Coup de foudre]',
      ...daily,
    },
    {
      id: 4393,
      nom_EN: 'Rod of Thunder and Lightning [Thunder and Lightning]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Tonnerre et foudre]',
      ...daily,
    },
    { id: 4394, nom_EN: 'Rod of Splendor [Clothing]', nom_FR: 'Sceptre de prestance [Vêtements]', ...daily },
    { id: 4395, nom_EN: 'Rod of Splendor [Palatial Tent]', nom_FR: 'Sceptre de prestance [Tente palatiale]', ...daily },
  ]),
];
