import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { limited, magic } from './item-rows';

/** What bags, bottles, scabbards and their kin do. */
export const containerPowers: readonly PouvoirRow[] = magic([
  told('txtComb', {
    id: 9042,
    nom_EN: 'Quiver, Efficient',
    nomV_EN: 'Efficient Quiver',
    nom_FR: 'Carquois efficace',
    resume_EN: 'Holds 60 arrows, 18 javelins and 6 bows or staves, all at hand, and never weighs more.',
    resume_FR: 'Contient 60 flèches, 18 javelines et 6 arcs ou bâtons, à portée de main, sans jamais peser davantage.',
  }),
  told('txtComp', {
    id: 9037,
    nom_EN: 'Bag of Holding I',
    nom_FR: 'Sac sans fond I',
    resume_EN: 'Holds 250 pounds in 30 cubic feet and never weighs more.',
    resume_FR: 'Contient 125 kg dans 1 m³ sans jamais peser davantage.',
  }),
  told('txtComp', {
    id: 9038,
    nom_EN: 'Bag of Holding II',
    nom_FR: 'Sac sans fond II',
    resume_EN: 'Holds 500 pounds in 70 cubic feet and never weighs more.',
    resume_FR: 'Contient 250 kg dans 2 m³ sans jamais peser davantage.',
  }),
  told('txtComp', {
    id: 9039,
    nom_EN: 'Bag of Holding III',
    nom_FR: 'Sac sans fond III',
    resume_EN: 'Holds 1,000 pounds in 150 cubic feet and never weighs more.',
    resume_FR: 'Contient 500 kg dans 4 m³ sans jamais peser davantage.',
  }),
  told('txtComp', {
    id: 9040,
    nom_EN: 'Bag of Holding IV',
    nom_FR: 'Sac sans fond IV',
    resume_EN: 'Holds 1,500 pounds in 250 cubic feet and never weighs more.',
    resume_FR: 'Contient 750 kg dans 7 m³ sans jamais peser davantage.',
  }),
  told('txtComb', {
    id: 9041,
    nom_EN: 'Bag of Tricks',
    nom_FR: 'Sac à malice',
    resume_EN: '10/week, a ball thrown from it becomes an animal that serves you for 10 minutes.',
    resume_FR: "10/semaine, une boule que l'on en tire devient un animal qui vous sert pendant 10 minutes.",
    ...limited({}, 's'),
  }),
  {
    id: 1824,
    nom_EN: 'Haversack, Handy',
    nomV_EN: 'Handy Haversack',
    nom_FR: 'Havresac du mage',
    ...gives({
      txtComb: [
        'AO - taking something out of the handy haversack provokes none',
        "AO - sortir un objet du havresac du mage n'en provoque pas",
      ],
    }),
  },
  {
    id: 1967,
    nom_EN: 'Bottle, Eversmoking',
    nomV_EN: 'Eversmoking Bottle',
    nom_FR: 'Urne fumigène',
    ...gives({
      txtCA: [
        'Concealment - thick smoke spreads over 50 ft, 10 ft more each round, up to 100 ft',
        "Camouflage - une fumée épaisse s'étend sur 15 m, 3 m de plus par round, jusqu'à 30 m",
      ],
    }),
  },
  {
    id: 1975,
    nom_EN: 'Bottle of Air',
    nom_FR: "Flacon d'air pur",
    ...gives({
      txtComb: [
        'Underwater - you can breathe from the bottle, as a standard action',
        "Sous l'eau - vous pouvez respirer au flacon, par une action simple",
      ],
    }),
  },
  {
    id: 1987,
    nom_EN: 'Decanter of Endless Water',
    nom_FR: 'Carafe intarissable',
    ...gives({
      txtComb: [
        'Decanter of Endless Water - the geyser deals 1d4 damage; its holder falls without a DC 12 Strength check',
        "Carafe intarissable - le geyser inflige 1d4 points de dégâts ; qui tient la carafe tombe s'il rate un test de Force DD 12",
      ],
    }),
  },
  {
    id: 9044,
    nom_EN: 'Scabbard of Keen Edges',
    nom_FR: "Fourreau d'affûtage",
    ...gives({ pou_mag: '5///3j_2891,' }),
  },
  told('txtComp', {
    id: 9045,
    nom_EN: 'Portable Hole',
    nom_FR: 'Puits portable',
    resume_EN: 'Unfolds to a pit 6 ft wide and 10 ft deep; what lies in it weighs nothing.',
    resume_FR: "S'ouvre en un puits de 1,8 m de large et 3 m de fond ; son contenu ne pèse rien.",
  }),
  told('txtComb', {
    id: 9055,
    nom_EN: 'Efreeti Bottle',
    nom_FR: 'Urne du mauvais génie',
    resume_EN:
      'Once a day, an efreeti comes out: it serves for 10 minutes (80%), attacks (10%) or grants three wishes (10%).',
    resume_FR:
      'Une fois par jour, un éfrit en sort : il sert pendant 10 minutes (80%), attaque (10%) ou exauce trois souhaits (10%).',
    ...limited({}),
  }),
  told('txtComb', {
    id: 9057,
    nom_EN: 'Iron Flask',
    nom_FR: 'Flasque de fer',
    resume_EN: 'Traps a creature from another plane within 60 ft (Will DC 19); let out, it serves for 1 hour.',
    resume_FR: "Capture une créature d'un autre plan à 18 m (Volonté DD 19) ; libérée, elle sert pendant 1 heure.",
  }),
  told('txtComb', {
    id: 7043,
    nom_EN: 'Scabbard of Vigor',
    nom_FR: 'Fourreau de vigueur',
    resume_EN: '1/day, a weapon drawn from it is +4 for 1 round, +3 for 3, +2 for 5 or +1 for 10.',
    resume_FR: "1/j, l'arme que l'on en tire est +4 pendant 1 round, +3 pendant 3, +2 pendant 5 ou +1 pendant 10.",
    ...limited({}),
  }),
  told('txtComb', {
    id: 7172,
    nom_EN: 'Cauldron of Resurrection',
    nom_FR: 'Chaudron de résurrection',
    resume_EN: '1/day, raise dead or resurrection on a body laid in it, with the usual components.',
    resume_FR: "1/j, rappel à la vie ou résurrection sur un corps que l'on y dépose, avec les composantes habituelles.",
    ...limited({}),
  }),
]);
