/** Horizon walkers master terrains and come to dominate them. The sheet lists both in the line of the class feature. */

import { powerIds } from '../../../../model/ids/powers';
import type { PouvoirRow } from '../../../../model/pouvoir';
import type { Bilingual } from '../../../../text/language';
import { gives, granting, told } from '../../effects';
import { choices, features, namesake, powers } from '../../features';

/**
 * Id of the row that stands for the dominances of the aligned planes as a group. Each dominance
 * built from `planes` names it beside the shared dominance id, so the row with this id near the
 * end of the list has to stay. The planes use ids up to 5899, and 5901 is taken as well.
 */
const DOMINANCE_OF_PLANES = 5900;

/** What a mastery or a dominance does, and what of it the sheet counts; without that, the sheet tells it. */
type Gift = readonly [english: string, french: string, counted?: Partial<PouvoirRow>];
/** A row of the rules works it out. */
const byRule = {};

/**
 * One entry makes two rows, a mastery and a dominance, and neither id is written here: both come
 * from the place of the entry in the array. Water at place 0 has 5841 and 5866, and the Astral
 * Plane at place 15 has 5856 and 5881.
 */
interface Terrain {
  /**
   * English first, then French; the pair is spread in that order into the last two arguments of
   * namesake.
   */
  name: Bilingual;
  mastery: Gift;
  /**
   * Its row has the mastery at the same place as its condition, so the two gifts of an entry
   * belong together. Where both touch one resistance, the dominance states the full figure and not
   * the difference: Cold has 10, then 20.
   */
  dominance: Gift;
}

/** In the order of their ids. */
const terrains: readonly Terrain[] = [
  {
    name: ['Water', 'Aquatique'],
    mastery: [
      '+4 on Swim, and +1 on attack and damage against swimming creatures.',
      '+4 en Natation, et +1 aux attaques et aux dégâts contre les créatures qui nagent.',
      gives({
        natation_apt: 4,
        txtComb: [
          'Swimming creatures - +1 (competence) to attack and damage',
          'Créatures qui nagent - +1 (compétence) aux attaques et aux dégâts',
        ],
      }),
    ],
    dominance: ['You swim at 20 feet, or 20 feet faster.', 'Vous nagez à 6 m, ou 6 m plus vite.', byRule],
  },
  {
    name: ['Desert', 'Désert'],
    mastery: [
      'What would exhaust you only fatigues you.',
      'Ce qui vous épuiserait vous fatigue seulement.',
      gives({ imm_epuisement: true }),
    ],
    dominance: [
      'Fire resistance 10 and immunity to fatigue.',
      'Résistance au feu 10 et immunité contre la fatigue.',
      gives({ res_feu: 10, imm_fatigue: true }),
    ],
  },
  {
    name: ['Forest', 'Forêt'],
    mastery: ['+4 on Stealth.', '+4 en Discrétion.', gives({ discretion_apt: 4 })],
    dominance: ['You can cast hallucinatory terrain.', 'Vous pouvez lancer terrain hallucinatoire.', byRule],
  },
  {
    name: ['Cold', 'Froid'],
    mastery: ['Cold resistance 10.', 'Résistance au froid 10.', gives({ res_froid: 10 })],
    dominance: [
      'Cold resistance 20, and +1 on attack and damage against cold creatures.',
      'Résistance au froid 20, et +1 aux attaques et aux dégâts contre les créatures du froid.',
      gives({
        res_froid: 20,
        txtComb: [
          'Cold creatures - +1 (competence) to attack and damage',
          'Créatures du froid - +1 (compétence) aux attaques et aux dégâts',
        ],
      }),
    ],
  },
  {
    name: ['Jungle', 'Jungle'],
    mastery: [
      '+4 on Escape Artist and to CMD against grapples.',
      '+4 en Évasion et au DMD contre la lutte.',
      gives({ evasion_apt: 4, lutte_DMD: 4 }),
    ],
    dominance: ['You can charm the beasts of the jungle.', 'Vous pouvez charmer les bêtes de la jungle.', byRule],
  },
  {
    name: ['Swamp', 'Marais'],
    mastery: ['+4 on Perception.', '+4 en Perception.', gives({ perception_apt: 4 })],
    dominance: [
      'Tremorsense 30 feet.',
      'Perception des vibrations à 9 m.',
      { ...gives({ per_vib: 30 }), niv_min_typ: 5 },
    ],
  },
  {
    name: ['Mountain', 'Montagne'],
    mastery: [
      '+4 on Climb, and you keep your Dexterity bonus to AC while climbing.',
      '+4 en Escalade, et vous gardez votre bonus de Dextérité à la CA en grimpant.',
      gives({
        escalade_apt: 4,
        txtCA: ['Climbing - you keep your Dexterity bonus', 'Escalade - vous gardez votre bonus de Dextérité'],
      }),
    ],
    dominance: ['DR 2/adamantine.', 'RD 2/adamantium.', gives({ RD_ada: 2 })],
  },
  {
    name: ['Plains', 'Plaine'],
    mastery: [
      'Medium armor and a medium load do not slow you.',
      'Une armure ou une charge intermédiaire ne vous ralentit pas.',
      byRule,
    ],
    dominance: ['You are 10 feet faster.', 'Votre vitesse augmente de 3 m.', gives({ VD_aut: 10 })],
  },
  {
    name: ['Underground', 'Souterrain'],
    mastery: [
      'You gain the Blind-Fight feat.',
      'Vous gagnez le don Combat en aveugle.',
      granting(`${powerIds.terrainMastery},1344,`),
    ],
    dominance: ['You see 60 feet farther in the dark.', 'Vous voyez 18 m plus loin dans le noir.', byRule],
  },
  {
    name: ['Urban', 'Urbain'],
    mastery: ['+4 on Diplomacy.', '+4 en Diplomatie.', gives({ diplomatie_apt: 4 })],
    dominance: ['You can cast charm person.', 'Vous pouvez lancer charme-personne.', byRule],
  },
  {
    name: ['Plane of Air', "Plan de l'Air"],
    mastery: [
      '+4 on Fly, and +1 on attack and damage against flying creatures.',
      '+4 en Vol, et +1 aux attaques et aux dégâts contre les créatures en vol.',
      gives({
        vol: 4,
        txtComb: [
          'Flying creatures - +1 (competence) to attack and damage',
          'Créatures en vol - +1 (compétence) aux attaques et aux dégâts',
        ],
      }),
    ],
    dominance: ['You can cast fly.', 'Vous pouvez lancer vol.', byRule],
  },
  {
    name: ['Plane of Water', "Plan de l'Eau"],
    mastery: [
      '+4 on Swim. You breathe water, and gain +1 on attack and damage against swimming creatures.',
      "+4 en Natation. Vous respirez dans l'eau, et gagnez +1 aux attaques et aux dégâts contre les créatures qui nagent.",
      gives({
        natation_apt: 4,
        txtComb: [
          'Underwater - you breathe, and gain +1 (competence) to attack and damage against swimming creatures',
          "Sous l'eau - vous respirez, et gagnez +1 (compétence) aux attaques et aux dégâts contre les créatures qui nagent",
        ],
      }),
    ],
    dominance: [
      'Water hampers neither your movement nor your attacks.',
      "L'eau ne gêne ni vos déplacements ni vos attaques.",
    ],
  },
  {
    name: ['Plane of Fire', 'Plan du Feu'],
    mastery: ['Fire resistance 10.', 'Résistance au feu 10.', gives({ res_feu: 10 })],
    dominance: [
      'Fire resistance 20, and +1 on attack and damage against fire creatures.',
      'Résistance au feu 20, et +1 aux attaques et aux dégâts contre les créatures du feu.',
      gives({
        res_feu: 20,
        txtComb: [
          'Fire creatures - +1 (competence) to attack and damage',
          'Créatures du feu - +1 (compétence) aux attaques et aux dégâts',
        ],
      }),
    ],
  },
  {
    name: ['Plane of Earth', 'Plan de la Terre'],
    mastery: ['DR 1/adamantine.', 'RD 1/adamantium.', gives({ RD_ada: 1 })],
    dominance: [
      'Tremorsense 30 feet.',
      'Perception des vibrations à 9 m.',
      { ...gives({ per_vib: 30 }), niv_min_typ: 5 },
    ],
  },
  {
    name: ['Ethereal Plane', 'Plan éthéré'],
    mastery: [
      'Fog and mist conceal one step less from you.',
      "Le camouflage de la brume et du brouillard baisse d'un cran contre vous.",
    ],
    dominance: [
      'You can cast ethereal jaunt once a day.',
      'Vous pouvez lancer forme éthérée une fois par jour.',
      { niv_min_typ: 7 },
    ],
  },
  {
    name: ['Astral Plane', 'Plan astral'],
    mastery: [
      'You fly 30 feet faster where gravity is missing or subjective.',
      'Vous volez 9 m plus vite là où la gravité est absente ou subjective.',
    ],
    dominance: ['You can cast dimension door.', 'Vous pouvez lancer porte dimensionnelle.', byRule],
  },
];

/**
 * These pairs end up inside sentences, so the French half is the word that follows "RD/". Axis
 * gives "Your weapons overcome DR/chaotic." and "Vos armes passent la RD/chaos."
 */
const chaotic: Bilingual = ['chaotic', 'chaos'];
const lawful: Bilingual = ['lawful', 'loi'];
const good: Bilingual = ['good', 'bien'];
const evil: Bilingual = ['evil', 'mal'];
/**
 * The last two pairs are materials and not alignments, but they pass through the same sentences:
 * row 5899 of Nirvana reads "DR/silver".
 */
const silver: Bilingual = ['silver', 'argent'];
const coldIron: Bilingual = ['cold iron', 'fer froid'];

/** The aligned planes follow the terrains. Each dominance of one gives weapons a quality against its natives. */
const planes: readonly { name: Bilingual; qualities: Readonly<Record<number, Bilingual>> }[] = [
  { name: ['Axis', 'Axis'], qualities: { 5882: chaotic } },
  { name: ['Maelstrom', 'Maelström'], qualities: { 5883: lawful } },
  { name: ['Abaddon', 'Abaddon'], qualities: { 5884: good, 5891: silver } },
  { name: ['Abyss', 'Abysses'], qualities: { 5885: good, 5892: lawful, 5893: coldIron } },
  { name: ['Hell', 'Enfer'], qualities: { 5886: good, 5894: chaotic, 5895: silver } },
  { name: ['Elysium', 'Élysée'], qualities: { 5887: evil, 5896: lawful, 5897: coldIron } },
  { name: ['Heaven', 'Paradis'], qualities: { 5888: evil, 5898: chaotic } },
  { name: ['Nirvana', 'Nirvana'], qualities: { 5889: evil, 5899: silver } },
];

/**
 * The id of a mastery depends on its place alone. The 16 terrains take 5841 to 5856 and the 8
 * aligned planes 5857 to 5864, just below the dominances, which start at 5866. An entry put in the
 * middle of either array renumbers the masteries after it, and the conditions that name them.
 */
const masteryAt = (place: number) => 5841 + place;

/**
 * Adds the texts of a gift to a half-built row and settles whether they go through told. With a
 * third element, its fields join the row; without one, as in the mastery of the Astral Plane, told
 * receives the row.
 */
function giving([resume_EN, resume_FR, counted]: Gift, row: PouvoirRow): PouvoirRow {
  const described = { ...row, resume_EN, resume_FR };
  // The test is on presence, not on content: byRule is an empty object, which is truthy, so it
  // adds nothing yet keeps the row away from told. As counted is spread last, its value wins over
  // a field of the same name in the row. A gift that sets its own list of added powers must
  // therefore repeat the shared id, as Underground does beside 1344.
  return counted ? { ...described, ...counted } : told('txtComb', described);
}

/**
 * The fields set here are the base of the row; the gift is laid over them by giving and may
 * replace them.
 */
function masteryOf(place: number, name: Bilingual, gift: Gift): PouvoirRow {
  const names = namesake('Terrain Mastery', 'Maîtrise du terrain', ...name);
  return giving(gift, { id: masteryAt(place), ...names, pouvoirs_ajoutes_glob: `${powerIds.terrainMastery},` });
}

/**
 * Takes the id apart from the place, because an aligned plane can have several dominances for one
 * mastery. The place serves to find that mastery: the Abyss is at place 19, so its rows 5885, 5892
 * and 5893 share the condition "pou:5860,//".
 */
function dominanceOf(place: number, id: number, name: Bilingual, gift: Gift): PouvoirRow {
  const names = namesake('Terrain Dominance', 'Domination du terrain', ...name);
  return giving(gift, {
    id,
    ...names,
    conditions: `pou:${masteryAt(place)},//`,
    pouvoirs_ajoutes_glob: `${powerIds.terrainDominance},`,
  });
}

/**
 * The index that flatMap passes is the place, so the order of the array fixes the ids. The range
 * 5866 to 5881 is full with 16 terrains: a seventeenth would get 5882 for its dominance, which
 * belongs to Axis.
 */
const ofTerrains = terrains.flatMap(({ name, mastery, dominance }, place) => [
  masteryOf(place, name, mastery),
  dominanceOf(place, 5866 + place, name, dominance),
]);

/**
 * Each plane yields one mastery and as many dominances as it has qualities, so Axis makes two rows
 * and Hell four.
 */
const ofPlanes = planes.flatMap(({ name, qualities }, index) => {
  // Places go on where the terrains stop: Axis is at 16, hence mastery 5857. Without the offset,
  // the planes would take the ids of the first terrains again.
  const place = terrains.length + index;
  // Object.entries gives the keys as strings, hence the Number(id) below, and lists such integer
  // keys in ascending order, however they are written above.
  const weapons = Object.entries(qualities);
  // Several dominances of one plane need the quality in their names to be told apart: 5884 and
  // 5891 become "Abaddon (good)" and "Abaddon (silver)", while Maelstrom, with one quality, keeps
  // its plain name.
  const dominances = weapons.map(([id, [english, french]]) =>
    dominanceOf(place, Number(id), weapons.length > 1 ? [`${name[0]} (${english})`, `${name[1]} (${french})`] : name, [
      `Your weapons overcome DR/${english}.`,
      `Vos armes passent la RD/${french}.`,
      granting(`${powerIds.terrainDominance},${DOMINANCE_OF_PLANES},`),
    ]),
  );
  // It has no third element, so giving passes it to told. The text names no plane and is the same
  // for each of them.
  const seeming: Gift = [
    'Divinations can show the alignment of this plane in place of yours.',
    "Les divinations peuvent révéler l'alignement de ce plan à la place du vôtre.",
  ];
  return [masteryOf(place, name, seeming), ...dominances];
});

/**
 * The two choices carry the ids that the built rows add through powerIds, so masteries and
 * dominances refer back to them. Row 5900 is written by hand because it belongs to no single
 * plane; it has names but no summary.
 */
export const horizonWalkerPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    { id: powerIds.terrainMastery, nom_EN: 'Terrain Mastery', nom_FR: 'Maîtrise du terrain', particularite: true },
    {
      id: powerIds.terrainDominance,
      nom_EN: 'Terrain Dominance',
      nom_FR: 'Domination du terrain',
      particularite: true,
      toujours_actif: true,
    },
  ]),
  ...powers({ typ_ExtSurMag: 'Ext', toujours_actif: true }, [
    ...ofTerrains,
    ...ofPlanes,
    { id: DOMINANCE_OF_PLANES, nom_EN: 'Terrain Dominance [Planes]', nom_FR: 'Domination du terrain [Plans]' },
  ]),
  ...features('Ext', [
    told('txtComb', {
      id: 5901,
      nom_EN: 'Master of All Lands',
      nom_FR: 'Maître de tous les terrains',
      resume_EN:
        'Every terrain is a favored one, and you pass all checks and saves against natural weather; allies within 60 feet gain +2 on them, or +4 in terrains that you master.',
      resume_FR:
        'Tout terrain vous est favorable, et vous réussissez tout test et jet contre le climat naturel ; les alliés à 18 m ou moins y gagnent +2, ou +4 dans les terrains que vous maîtrisez.',
    }),
  ]),
];
