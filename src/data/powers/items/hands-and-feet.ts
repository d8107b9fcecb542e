import type { PouvoirRow } from '../../../model/pouvoir';
import { terrains } from '../classes/training';
import { gives, told } from '../effects';
import { grades, limited, magic } from './item-rows';

/** A pair for each terrain that a ranger can favour, in the order of the terrains. */
export const bootsOfFriendlyTerrain = terrains.map(({ name: [english, french] }, place) =>
  told('txtComp', {
    id: 7051 + place,
    nom_EN: `Boots of Friendly Terrain [${english}]`,
    nom_FR: `Bottes de terrain amical [${french}]`,
    resume_EN: 'For a ranger, this terrain is a favored one, or 2 better if it was.',
    resume_FR: "Pour un rôdeur, ce milieu devient un environnement de prédilection, ou gagne +2 s'il l'était déjà.",
  }),
);

/** What items for the wrists, the hands, the feet and the hooves do. */
export const handsAndFeetPowers: readonly PouvoirRow[] = magic([
  ...grades(
    [
      [1766, 1],
      [1767, 2],
      [1768, 3],
      [1769, 4],
      [1770, 5],
      [1771, 6],
      [1772, 7],
      [1773, 8],
    ],
    (CA_arm_force) => ({
      nom_EN: `Bracers of Armor +${CA_arm_force}`,
      nom_FR: `Bracelets d'armure +${CA_arm_force}`,
      ...gives({ CA_arm_force }),
    }),
  ),
  {
    id: 1810,
    nom_EN: 'Boots of Elvenkind',
    nom_FR: 'Bottes elfiques',
    ...gives({ acrobaties_apt: 5 }),
  },
  {
    id: 1811,
    nom_EN: 'Boots of the Winterlands',
    nom_FR: 'Bottes des terres gelées',
    ...gives({
      txtJS: ['Cold climate - no save needed', 'Climat froid - aucun JS à faire'],
      txtComp: [
        'Difficult terrain - snow and ice do not slow you',
        'Terrain difficile - la neige et la glace ne vous ralentissent pas',
      ],
    }),
  },
  { id: 1819, nom_EN: 'Horseshoes of Speed', nom_FR: 'Fers à cheval de rapidité', ...gives({ VD_bon: 30 }) },
  {
    id: 1843,
    nom_EN: 'Gloves of Arrow Snaring',
    nom_FR: 'Gants anti-projectiles',
    ...limited({
      txtCA: [
        'Ranged weapons - 2/day, you catch a shot that would hit, with a free hand',
        'Armes à distance - 2/j, vous attrapez un tir qui vous toucherait, avec une main libre',
      ],
    }),
  },
  {
    id: 1957,
    nom_EN: 'Bracers of Archery, Lesser',
    nomV_EN: 'Lesser Bracers of Archery',
    nom_FR: "Brassards d'archer inférieurs",
    ...gives({
      txtComb: [
        'Bracers of Archery - you are proficient with every bow',
        "Brassards d'archer - vous êtes formé au maniement de tous les arcs",
      ],
    }),
  },
  {
    id: 1958,
    nom_EN: 'Bracers of Archery, Greater',
    nomV_EN: 'Greater Bracers of Archery',
    nom_FR: "Brassards d'archer supérieurs",
    ...gives({
      txtComb: [
        'Bracers of Archery - you are proficient with every bow',
        "Brassards d'archer - vous êtes formé au maniement de tous les arcs",
      ],
    }),
  },
  {
    id: 1962,
    nom_EN: 'Boots of Striding and Springing',
    nom_FR: 'Bottes de sept lieues',
    ...gives({ VD_bon: 10, acrobaties_sauts_apt: 5 }),
  },
  {
    id: 1963,
    nom_EN: 'Slippers of Spider Climbing',
    nom_FR: "Chaussons d'araignée",
    ...limited({
      txtComp: [
        'Climb - 10 minutes a day, you walk on walls and ceilings at 20 ft',
        'Escalade - 10 minutes par jour, vous marchez sur murs et plafonds à 6 m',
      ],
    }),
  },
  {
    id: 1965,
    nom_EN: 'Horseshoes of a Zephyr',
    nom_FR: 'Fers à cheval du zéphyr',
    ...gives({
      txtComp: [
        'Horseshoes of a Zephyr - the horse treads 4 inches above ground or water and leaves no tracks',
        "Fers à cheval du zéphyr - le cheval se déplace à 10 cm du sol ou de l'eau et ne laisse pas de traces",
      ],
    }),
  },
  {
    id: 1966,
    nom_EN: 'Gloves of Swimming and Climbing',
    nom_FR: "Gants de nage et d'escalade",
    ...gives({ natation_apt: 5, escalade_apt: 5 }),
  },
  { id: 1980, nom_EN: 'Boots of Levitation', nom_FR: 'Bottes de lévitation', ...gives({ pou_mag: '3///v_1195,' }) },
  { id: 2014, nom_EN: 'Gauntlet of Rust', nom_FR: 'Gantelet de rouille', ...gives({ pou_mag: '7///1j_3182,' }) },
  {
    id: 2015,
    nom_EN: 'Boots of Speed',
    nom_FR: 'Bottes de rapidité',
    ...limited({
      txtComb: [
        'Boots of Speed - haste, 10 rounds a day, as a free action',
        'Bottes de rapidité - rapidité, 10 rounds par jour, par une action libre',
      ],
    }),
  },
  {
    id: 2028,
    nom_EN: 'Boots, Winged',
    nomV_EN: 'Winged Boots',
    nom_FR: 'Bottes ailées',
    ...gives({ pou_mag: '8///3j_2599,' }),
  },
  {
    id: 2035,
    nom_EN: 'Bracelet of Friends',
    nom_FR: "Bracelet d'assistance",
    ...gives({
      txtComb: [
        'Bracelet of Friends - each charm calls a friend of yours to you, once',
        "Bracelet d'assistance - chaque breloque appelle un de vos amis près de vous, une fois",
      ],
    }),
  },
  {
    id: 2099,
    nom_EN: 'Boots of Teleportation',
    nom_FR: 'Bottes de téléportation',
    ...gives({ pou_mag: '9///3j_2538,' }),
  },
  ...bootsOfFriendlyTerrain,
  {
    id: 7116,
    nom_EN: 'Bracelet of Mercy',
    nom_FR: 'Bracelet de grâce',
    ...gives({
      txtComb: ['Lay on hands - one more use a day', 'Imposition des mains - une utilisation de plus par jour'],
    }),
  },
  told('txtMan', {
    id: 7118,
    nom_EN: 'Gloves of Dueling',
    nom_FR: 'Gants de duelliste',
    resume_EN: 'You do not drop your weapons when panicked or stunned.',
    resume_FR: 'Vous ne lâchez pas vos armes quand vous êtes paniqué ou étourdi.',
    ...gives({ desarmement_DMD: 4, destruction_DMD: 4 }),
  }),
  { id: 7159, nom_EN: 'Silver Smite Bracelet', nom_FR: 'Bracelet de châtiment argenté' },
  { id: 9000, nom_EN: 'Tremor Boots', nom_FR: 'Bottes des vibrations', ...gives({ per_vib: 5 }) },
  told('txtComb', {
    id: 9001,
    nom_EN: 'Glove of Storing',
    nom_FR: "Gant d'escamotage",
    resume_EN: 'As a free action, an item of up to 20 pounds vanishes into it or comes back.',
    resume_FR: 'Par une action libre, un objet de 10 kg au plus y disparaît ou en ressort.',
  }),
  told('txtComb', {
    id: 9002,
    nom_EN: 'Dimensional Shackles',
    nom_FR: 'Chaînes dimensionnelles',
    resume_EN: 'Whoever wears them cannot travel between planes or teleport (Strength DC 30).',
    resume_FR: 'Qui les porte ne peut ni changer de plan ni se téléporter (Force DD 30).',
  }),
]);
