/*
 * Builds the rows for wondrous items that are not worn, starting with a short onDemand group and
 * followed by a long magic group. Two helpers turn pairs of English and French text into rows for
 * the figurines and the flying carpets, and their results sit in the magic group like the
 * handwritten rows. Some items are split over both groups: the bead of karma holds its +4 as a
 * number in the onDemand row 1992, while the strands 1990 and 1991 only mention it in text, so a
 * change to that bonus touches all three. The Zoic Fetish likewise has a general row, 7476, and
 * five rows by animal kind.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import type { Bilingual } from '../../../text/language';
import { gives, told } from '../effects';
import { limited, magic, onDemand } from './item-rows';

/**
 * Makes the row of one figurine from its name and its use, both given as English first and French
 * second. The period goes to limited untouched and must agree by hand with the frequency in the
 * text, since nothing here reads that text. Uses counted by the week pass 's', such as the griffon
 * with 2/week or the raven with 24 hours a week. The elephant with 4/month and the goats, whose
 * text gives no frequency, pass 'o'. The lions and the owl, both 1/day, leave it out, so limited
 * receives undefined and any default it declares for that parameter applies.
 */
function figurine(id: number, [english, french]: Bilingual, [use, usage]: Bilingual, period?: 's' | 'o'): PouvoirRow {
  // For id 1826 the names come out as "Figurine of Wondrous Power, Ebony Fly" and "Ebony Fly
  // Figurine of Wondrous Power", then "Statuette merveilleuse (mouche d'ébène)" and plain "Mouche
  // d'ébène". The combat text becomes "Ebony Fly - 3/week, a giant fly to ride for 12 hours", so a
  // use should start in lower case or with a number and must not repeat the name. Lowercasing
  // changes the whole French name, accents included, so "Éléphant de marbre" turns into "éléphant
  // de marbre"; a proper noun in a new name would lose its capital there. The keys from limited
  // are spread last and would replace equal keys above.
  return {
    id,
    nom_EN: `Figurine of Wondrous Power, ${english}`,
    nomV_EN: `${english} Figurine of Wondrous Power`,
    nom_FR: `Statuette merveilleuse (${french.toLowerCase()})`,
    nomV_FR: french,
    ...limited({ txtComb: [`${english} - ${use}`, `${french} - ${usage}`] }, period),
  };
}

/**
 * Makes the row of one flying carpet, where the size goes into the names and the load into the
 * combat text. The load string also holds the speed, as in "200 pounds at 40 ft", because the row
 * has no separate field for it here. Unlike the figurines, carpets go through gives and take no
 * period. Nothing is converted or computed: the French values are typed in with rounded metric
 * units, 5 ft as 1,5 m and 200 pounds as 100 kg, so both languages must be edited together. Across
 * the three calls the load follows the area, with 200, 400 and 800 pounds for 25, 50 and 100
 * square feet.
 */
function carpet(id: number, [size, taille]: Bilingual, [load, charge]: Bilingual): PouvoirRow {
  // For id 2037 the names are "Carpet of Flying [5 x 10 ft]", "Tapis volant, 1,5 m x 3 m" and
  // "Tapis volant de 1,5 m x 3 m"; only French gets a second form. The combat text reads "Carpet
  // of Flying - carries 400 pounds at 40 ft". The verb comes from the template, so a load has to
  // begin with the weight. The size is left out of that text, which means that the lines of two
  // carpets differ only by their load. The comma in the French sizes is a decimal comma inside a
  // plain string and separates nothing.
  return {
    id,
    nom_EN: `Carpet of Flying [${size}]`,
    nom_FR: `Tapis volant, ${taille}`,
    nomV_FR: `Tapis volant de ${taille}`,
    ...gives({ txtComb: [`Carpet of Flying - carries ${load}`, `Tapis volant - porte ${charge}`] }),
  };
}

/** What wondrous items do that are worn nowhere. */
export const carriedPowers: readonly PouvoirRow[] = [
  ...onDemand([
    {
      id: 1992,
      nom_EN: 'Bead of Karma',
      nom_FR: 'Perle de karma',
      resume_EN: '+4 to your caster level, for 10 minutes.',
      resume_FR: '+4 à votre NLS, pendant 10 minutes.',
      ...gives({ NLS_pui: 4 }),
    },
    {
      id: 7471,
      nom_EN: 'Zoic Fetish [Mammals]',
      nom_FR: 'Fétiche zoïque [Mammifères]',
      resume_EN: 'The fetish dominates mammals, once a day.',
      resume_FR: 'Le fétiche domine les mammifères, une fois par jour.',
      ...gives({ pou_mag: '5///1j_3175d14,' }),
    },
    {
      id: 7472,
      nom_EN: 'Zoic Fetish [Birds]',
      nom_FR: 'Fétiche zoïque [Oiseaux]',
      resume_EN: 'The fetish dominates birds, once a day.',
      resume_FR: 'Le fétiche domine les oiseaux, une fois par jour.',
      ...gives({ pou_mag: '5///1j_3175d14,' }),
    },
    {
      id: 7473,
      nom_EN: 'Zoic Fetish [Reptiles]',
      nom_FR: 'Fétiche zoïque [Reptiles]',
      resume_EN: 'The fetish dominates reptiles, once a day.',
      resume_FR: 'Le fétiche domine les reptiles, une fois par jour.',
      ...gives({ pou_mag: '5///1j_3175d14,' }),
    },
    {
      id: 7474,
      nom_EN: 'Zoic Fetish [Amphibians]',
      nom_FR: 'Fétiche zoïque [Amphibiens]',
      resume_EN: 'The fetish dominates amphibians, once a day.',
      resume_FR: 'Le fétiche domine les amphibiens, une fois par jour.',
      ...gives({ pou_mag: '5///1j_3175d14,' }),
    },
    {
      id: 7475,
      nom_EN: 'Zoic Fetish [Fishes]',
      nom_FR: 'Fétiche zoïque [Poissons]',
      resume_EN: 'The fetish dominates fishes, once a day.',
      resume_FR: 'Le fétiche domine les poissons, une fois par jour.',
      ...gives({ pou_mag: '5///1j_3175d14,' }),
    },
  ]),
  ...magic([
    {
      id: 1817,
      nom_EN: 'Stone of Alarm',
      nom_FR: "Pierre d'alerte",
      ...gives({
        txtComp: [
          'Stone of Alarm - screams for 1 hour when what it guards is touched',
          "Pierre d'alerte - hurle pendant 1 heure quand on touche ce qu'elle garde",
        ],
      }),
    },
    {
      id: 1820,
      nom_EN: 'Rope of Climbing',
      nom_FR: "Corde d'escalade",
      ...gives({
        txtComp: [
          'Climb - a rope of 60 ft moves and fastens itself as you tell it',
          "Escalade - une corde de 18 m se déplace et s'attache à votre commande",
        ],
      }),
    },
    {
      id: 1822,
      nom_EN: 'Lens of Detection',
      nom_FR: 'Loupe de détection',
      ...gives({
        perception_apt: 5,
        txtComp: ['Survival - +5 (competence) to follow tracks', 'Survie - +5 (compétence) pour suivre des traces'],
      }),
    },
    figurine(
      1825,
      ['Bronze Griffon', 'Griffon de bronze'],
      ['2/week, a griffon for 6 hours', '2/semaine, un griffon pendant 6 heures'],
      's',
    ),
    figurine(
      1826,
      ['Ebony Fly', "Mouche d'ébène"],
      ['3/week, a giant fly to ride for 12 hours', '3/semaine, une mouche géante à monter pendant 12 heures'],
      's',
    ),
    figurine(1827, ['Golden Lions', "Lions d'or"], ['1/day, two lions for 1 hour', '1/j, deux lions pendant 1 heure']),
    figurine(
      1828,
      ['Ivory Goats', "Chèvres d'ivoire"],
      ['goats of travel, travail and terror', 'chèvres du voyage, du labeur et de la terreur'],
      'o',
    ),
    figurine(
      1829,
      ['Marble Elephant', 'Éléphant de marbre'],
      ['4/month, an elephant for 24 hours', '4/mois, un éléphant pendant 24 heures'],
      'o',
    ),
    figurine(
      1830,
      ['Obsidian Steed', "Destrier d'obsidienne"],
      [
        '1/week, a steed for 24 hours; it may carry good riders to a lower plane',
        '1/semaine, un destrier pendant 24 heures ; il peut emporter un cavalier bon vers un plan inférieur',
      ],
      's',
    ),
    figurine(
      1831,
      ['Onyx Dog', "Chien d'onyx"],
      ['1/week, a dog that speaks and tracks for 6 hours', '1/semaine, un chien qui parle et piste pendant 6 heures'],
      's',
    ),
    figurine(
      1832,
      ['Serpentine Owl', 'Hibou de chrysolite'],
      ['1/day, an owl for 8 hours', '1/j, un hibou pendant 8 heures'],
    ),
    figurine(
      1833,
      ['Silver Raven', "Corbeau d'argent"],
      ['24 hours a week, a raven that carries messages', '24 heures par semaine, un corbeau messager'],
      's',
    ),
    {
      id: 1961,
      nom_EN: 'Spoon, Sustaining',
      nomV_EN: 'Sustaining Spoon',
      nom_FR: 'Cuillère nourrissante',
      ...gives({
        txtComp: [
          'Sustaining Spoon - feeds four people a day',
          'Cuillère nourrissante - nourrit quatre personnes par jour',
        ],
      }),
    },
    { id: 1964, nom_EN: 'Wind Fan', nom_FR: 'Éventail enchanté', ...gives({ pou_mag: '5///1j_2475,' }) },
    {
      id: 1974,
      nom_EN: 'Boat, Folding',
      nomV_EN: 'Folding Boat',
      nom_FR: 'Bateau pliant',
      ...gives({
        txtComp: [
          'Folding Boat - a box that unfolds to a boat for 4 or a ship for 15',
          'Bateau pliant - une boîte qui devient une barque pour 4 ou un navire pour 15',
        ],
      }),
    },
    {
      id: 1989,
      nom_EN: 'Strand of Prayer Beads, Lesser',
      nomV_EN: 'Lesser Strand of Prayer Beads',
      nom_FR: 'Chapelet de prière inférieur',
      nomV_FR: 'Chapelet de prière inférieur',
      ...gives({ pou_mag: '1///1j_2351,2358n5,3091n5,2366n5,' }),
    },
    {
      id: 1990,
      nom_EN: 'Strand of Prayer Beads',
      nom_FR: 'Chapelet de prière',
      ...limited({
        pou_mag: '5///1j_2358,3091,2366,2613d17n7,2365d17n7,2610d17n7,2386d17n7,',
        txtSorts: [
          'CL - 1/day, the bead of karma gives +4 for 10 minutes',
          'NLS - 1/j, la perle de karma donne +4 pendant 10 minutes',
        ],
      }),
    },
    {
      id: 1991,
      nom_EN: 'Strand of Prayer Beads, Greater',
      nomV_EN: 'Greater Strand of Prayer Beads',
      nom_FR: 'Chapelet de prière supérieur',
      nomV_FR: 'Chapelet de prière supérieur',
      ...limited({
        pou_mag: '5///1j_2358,3091,2366,3121n11,',
        txtComb: [
          'Greater Strand of Prayer Beads - once, the bead of summons calls an outsider that aids you for 1 day',
          'Chapelet de prière supérieur - une seule fois, la perle de convocation appelle un Extérieur qui vous aide pendant 1 jour',
        ],
        txtSorts: [
          'CL - 1/day, the bead of karma gives +4 for 10 minutes',
          'NLS - 1/j, la perle de karma donne +4 pendant 10 minutes',
        ],
      }),
    },
    {
      id: 2018,
      nom_EN: 'Gem of Brightness',
      nom_FR: "Gemme d'illumination",
      ...gives({
        txtComb: [
          'Gem of Brightness - 1 charge: a ray blinds (Fortitude DC 14); 5 charges: a cone of 30 ft',
          "Gemme d'illumination - 1 charge : un rayon aveugle (Vigueur DD 14) ; 5 charges : un cône de 9 m",
        ],
      }),
    },
    {
      id: 2024,
      nom_EN: 'Pearl of the Sirines',
      nom_FR: 'Perle des sirènes',
      ...gives({
        VD_nag_change: 60,
        txtComb: [
          'Underwater - you breathe, act and cast spells freely',
          "Sous l'eau - vous respirez, agissez et lancez des sorts librement",
        ],
      }),
    },
    {
      id: 2034,
      nom_EN: 'Broom of Flying',
      nom_FR: 'Balai volant',
      ...limited({
        txtComb: [
          'Broom of Flying - 9 hours a day, flies at 40 ft with up to 200 pounds',
          "Balai volant - 9 heures par jour, vole à 12 m avec jusqu'à 100 kg",
        ],
      }),
    },
    carpet(2036, ['5 x 5 ft', '1,5 m x 1,5 m'], ['200 pounds at 40 ft', '100 kg à 12 m']),
    carpet(2037, ['5 x 10 ft', '1,5 m x 3 m'], ['400 pounds at 40 ft', '200 kg à 12 m']),
    carpet(2038, ['10 x 10 ft', '3 m x 3 m'], ['800 pounds at 40 ft', '400 kg à 12 m']),
    {
      id: 2042,
      nom_EN: 'Stone of Good Luck (Luckstone)',
      nom_FR: 'Pierre porte-bonheur',
      ...gives({ JS_cha: 1, comp_glob_cha: 1, test_de_carac_cha: 1 }),
    },
    told('txtComb', {
      id: 2052,
      nom_EN: 'Iron Bands of Binding',
      nom_FR: "Liens d'acier mystiques",
      resume_EN: '1/day, a ranged touch attack binds a Large or smaller creature (Strength or Escape Artist DC 30).',
      resume_FR:
        '1/j, une attaque de contact à distance entrave une créature de taille G ou moins (Force ou Évasion DD 30).',
      ...limited({}),
    }),
    {
      id: 2053,
      nom_EN: 'Cube of Frost Resistance',
      nom_FR: 'Cube de résistance au froid',
      ...limited({
        txtRes: [
          'Cube of Frost Resistance - within 5 ft it absorbs all cold; over 50 points in a round it fails for 1 hour, over 100 in 10 rounds it breaks',
          'Cube de résistance au froid - à 1,5 m, il absorbe tout le froid ; au-delà de 50 points en un round, il cesse 1 heure, au-delà de 100 en 10 rounds, il se brise',
        ],
      }),
    },
    {
      id: 2089,
      nom_EN: 'Lantern of Revealing',
      nom_FR: 'Lanterne révélatrice',
      ...gives({
        txtComp: [
          'Lantern of Revealing - its light shows what is invisible within 25 ft',
          'Lanterne révélatrice - sa lumière montre ce qui est invisible à 7,5 m',
        ],
      }),
    },
    told('txtComp', {
      id: 2092,
      nom_EN: 'Ring Gates',
      nom_FR: 'Anneaux de transport',
      resume_EN: '100 pounds a day pass from one ring to the other, up to 100 miles apart.',
      resume_FR: "50 kg par jour passent d'un anneau à l'autre, jusqu'à 150 km ; le compteur est en livres.",
      ...limited({}),
    }),
    { id: 2093, nom_EN: 'Crystal Ball', nom_FR: 'Boule de cristal', ...gives({ pou_mag: '10///v_2902d16,' }) },
    told('txtComp', {
      id: 2094,
      nom_EN: 'Crystal Ball with See Invisibility',
      nom_FR: "Boule de cristal avec détection de l'invisibilité",
      resume_EN: 'What you scry shows invisible creatures too.',
      resume_FR: 'Votre scrutation montre aussi les créatures invisibles.',
      ...gives({ pou_mag: '10///v_2902d16,' }),
    }),
    told('txtComp', {
      id: 2095,
      nom_EN: 'Crystal Ball with Detect Thoughts',
      nom_FR: 'Boule de cristal avec détection des pensées',
      resume_EN: 'You read the thoughts of those you scry (Will DC 13).',
      resume_FR: 'Vous lisez les pensées de ceux que vous scrutez (Volonté DD 13).',
      ...gives({ pou_mag: '10///v_2902d16,' }),
    }),
    told('txtComp', {
      id: 2096,
      nom_EN: 'Crystal Ball with Telepathy',
      nom_FR: 'Boule de cristal avec télépathie',
      resume_EN: 'You speak in thought with those you scry.',
      resume_FR: 'Vous parlez en pensée avec ceux que vous scrutez.',
      ...gives({ pou_mag: '10///v_2902d16,///1j_2488d14,' }),
    }),
    told('txtComp', {
      id: 2097,
      nom_EN: 'Crystal Ball with True Seeing',
      nom_FR: 'Boule de cristal avec vision lucide',
      resume_EN: 'You scry with true seeing.',
      resume_FR: 'Vous scrutez avec la vision lucide.',
      ...gives({ pou_mag: '10///v_2902d16,' }),
    }),
    told('txtCA', {
      id: 2106,
      nom_EN: 'Cube of Force',
      nom_FR: 'Cube de force',
      resume_EN:
        '36 charges a day; for 1 to 6 a minute, a 10-ft cube of force keeps out gases, matter, magic or everything.',
      resume_FR:
        '36 charges par jour ; pour 1 à 6 par minute, un cube de force de 3 m arrête les gaz, la matière, la magie ou tout.',
      ...limited({}),
    }),
    { id: 2108, nom_EN: 'Gem of Seeing', nom_FR: 'Gemme de vision', ...gives({ pou_mag: '10///6j_2570,' }) },
    told('txtComb', {
      id: 2116,
      nom_EN: 'Mirror of Opposition',
      nom_FR: "Miroir d'opposition",
      resume_EN: '4/day, a copy of whoever looks into it steps out and attacks them.',
      resume_FR: "4/j, un double de qui s'y regarde en sort et l'attaque.",
      ...limited({}),
    }),
    {
      id: 7476,
      nom_EN: 'Zoic Fetish',
      nom_FR: 'Fétiche zoïque',
      ...gives({ txtCA: ['Animals - +1 (insight)', 'Animaux - +1 (intuition)'] }),
    },
    told('txtSorts', {
      id: 9043,
      nom_EN: 'Blessed Book',
      nom_FR: 'Livre magique',
      resume_EN: '1,000 pages on which you write spells at no cost.',
      resume_FR: '1 000 pages où vous écrivez des sorts sans frais.',
    }),
    told('txtComb', {
      id: 9046,
      nom_EN: 'Rope of Entanglement',
      nom_FR: "Corde d'enchevêtrement",
      resume_EN: 'On command, entangles a creature within 20 ft (Strength or Escape Artist DC 20).',
      resume_FR: 'Sur ordre, enchevêtre une créature à 6 m (Force ou Évasion DD 20).',
    }),
    told('txtComp', {
      id: 9047,
      nom_EN: 'Mattock of the Titans',
      nom_FR: 'Pioche des titans',
      resume_EN: 'A Huge or larger wielder digs a 10-ft cube of earth in 10 minutes, of rock in 1 hour.',
      resume_FR: 'Un porteur de taille TG ou plus creuse un cube de terre de 3 m en 10 minutes, de roche en 1 heure.',
    }),
    told('txtComb', {
      id: 9048,
      nom_EN: 'Maul of the Titans',
      nom_FR: 'Maillet des titans',
      resume_EN: 'Triple damage against objects; -4 on attacks with less than Strength 18.',
      resume_FR: 'Dégâts triplés contre les objets ; -4 aux attaques avec moins de 18 en Force.',
    }),
    {
      id: 9049,
      nom_EN: 'Orb of Storms',
      nom_FR: 'Orbe des tempêtes',
      ...gives({ pou_mag: '18///c_1044,///1j_2520,///1o_3137,' }),
    },
    told('txtComb', {
      id: 9051,
      nom_EN: 'Instant Fortress',
      nom_FR: 'Forteresse instantanée',
      resume_EN: 'Grows into an adamantine tower 30 ft high; 10d10 damage to those in its way (Reflex DC 19).',
      resume_FR: "Devient une tour d'adamantium de 9 m ; 10d10 points de dégâts à qui se trouve là (Réflexes DD 19).",
    }),
    { id: 9052, nom_EN: 'Darkskull', nom_FR: 'Crâne des ténèbres', ...gives({ pou_mag: '9///c_2391,' }) },
    told('txtComp', {
      id: 9053,
      nom_EN: 'Well of Many Worlds',
      nom_FR: 'Puits des mondes',
      resume_EN: 'Unfolds to a two-way portal to a random plane or world.',
      resume_FR: "S'ouvre en un portail à double sens vers un plan ou un monde au hasard.",
    }),
    told('txtComb', {
      id: 9054,
      nom_EN: 'Apparatus of the Crab',
      nom_FR: 'Submersible du crabe',
      resume_EN: 'A diving vessel for two: 200 hp, hardness 15, AC 20, two pincers +12 (2d8).',
      resume_FR: 'Un submersible pour deux : 200 pv, solidité 15, CA 20, deux pinces +12 (2d8).',
    }),
    told('txtComp', {
      id: 9056,
      nom_EN: 'Cubic Gate',
      nom_FR: 'Cube des plans',
      resume_EN: 'Each of its six sides opens a gate to a plane.',
      resume_FR: 'Chacune de ses six faces ouvre un portail vers un plan.',
    }),
    told('txtComb', {
      id: 9058,
      nom_EN: 'Mirror of Life Trapping',
      nom_FR: "Miroir d'emprisonnement",
      resume_EN: 'Traps up to 15 creatures that look into it within 30 ft (Will DC 23).',
      resume_FR: "Emprisonne jusqu'à 15 créatures qui s'y regardent à 9 m (Volonté DD 23).",
    }),
    {
      id: 9059,
      nom_EN: 'Wayfinder',
      nom_FR: 'Guide magique',
      ...gives({
        pou_mag: '5///v_1095,',
        txtComp: [
          'Survival - +2 (circumstance) to avoid getting lost',
          'Survie - +2 (circonstance) pour éviter de se perdre',
        ],
      }),
    },
  ]),
];
