import type { PouvoirRow } from '../../../model/pouvoir';
import type { Bilingual } from '../../../text/language';
import { gives, granting } from '../effects';
import { daily, powers } from '../features';
import { limited, magic, onDemand } from './item-rows';

function figurine(id: number, [english, french]: Bilingual, [use, usage]: Bilingual, period?: 's' | 'o'): PouvoirRow {
  return {
    id,
    nom_EN: `Figurine of Wondrous Power, ${english}`,
    nomV_EN: `${english} Figurine of Wondrous Power`,
    nom_FR: `Figurine merveilleuse, ${french.toLowerCase()}`,
    nomV_FR: french,
    ...limited({ txtComb: [`${english} - ${use}`, `${french} - ${usage}`] }, period),
  };
}

function carpet(id: number, [size, taille]: Bilingual, [load, charge]: Bilingual): PouvoirRow {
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
    { id: 1992, nom_EN: 'Bead of Karma', nom_FR: 'Perle de karma', ...gives({ NLS_pui: 4 }) },
    { id: 7471, nom_EN: 'Zoic Fetish [Mammals]', nom_FR: 'Fétiche zoïque [Mammifères]', activation_utile: true },
    { id: 7472, nom_EN: 'Zoic Fetish [Birds]', nom_FR: 'Fétiche zoïque [Oiseaux]', activation_utile: true },
    { id: 7473, nom_EN: 'Zoic Fetish [Reptiles]', nom_FR: 'Fétiche zoïque [Reptiles]', activation_utile: true },
    { id: 7474, nom_EN: 'Zoic Fetish [Amphibians]', nom_FR: 'Fétiche zoïque [Amphibiens]', activation_utile: true },
    { id: 7475, nom_EN: 'Zoic Fetish [Fishes]', nom_FR: 'Fétiche zoïque [Poissons]', activation_utile: true },
  ]),
  ...magic([
    {
      id: 1791,
      nom_EN: 'Pipes of the Sewers',
      nom_FR: "Flûte d'Hamelin",
      ...gives({
        txtComb: [
          'Pipes of the Sewers - 1d3 rat swarms come; a DC 10 Perform check controls them',
          "Flûte d'Hamelin - 1d3 nuées de rats accourent ; un test de Représentation DD 10 les contrôle",
        ],
      }),
    },
    { id: 1802, nom_EN: 'Pipes of Sounding', nom_FR: 'Flûte à bruitages', ...gives({ pou_mag: '2///v_1100,' }) },
    { id: 1808, nom_EN: 'Horn of Fog', nom_FR: 'Corne de brume', ...gives({ pou_mag: '3///v_1074,' }) },
    {
      id: 1817,
      nom_EN: 'Stone of Alarm',
      nom_FR: 'Pierre d&apos;alarme',
      ...gives({
        txtComp: [
          'Stone of Alarm - screams for 1 hour when what it guards is touched',
          "Pierre d'alarme - hurle pendant 1 heure quand on touche ce qu'elle garde",
        ],
      }),
    },
    {
      id: 1818,
      nom_EN: 'Chime of Opening',
      nom_FR: 'Carillon d&apos;ouverture',
      ...gives({ pou_mag: '11///v_2591,' }),
    },
    {
      id: 1820,
      nom_EN: 'Rope of Climbing',
      nom_FR: 'Corde d&apos;escalade',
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
    figurine(
      1825,
      ['Bronze Griffon', 'Griffon de bronze'],
      ['2/week, a griffon for 6 hours', '2/semaine, un griffon pendant 6 heures'],
      's',
    ),
    figurine(
      1826,
      ['Ebony Fly', 'Mouche d&apos;ébène'],
      ['3/week, a giant fly to ride for 12 hours', '3/semaine, une mouche géante à monter pendant 12 heures'],
      's',
    ),
    figurine(
      1827,
      ['Golden Lions', 'Lions d&apos;or'],
      ['1/day, two lions for 1 hour', '1/j, deux lions pendant 1 heure'],
    ),
    figurine(
      1828,
      ['Ivory Goats', 'Chèvres d&apos;ivoire'],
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
      ['Obsidian Steed', 'Destrier d&apos;obsidienne'],
      [
        '1/week, a steed for 24 hours; it may carry good riders to a lower plane',
        '1/semaine, un destrier pendant 24 heures ; il peut emporter un cavalier bon vers un plan inférieur',
      ],
      's',
    ),
    figurine(
      1831,
      ['Onyx Dog', 'Chien d&apos;onyx'],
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
      ['Silver Raven', 'Corbeau d&apos;argent'],
      ['24 hours a week, a raven that carries messages', '24 heures par semaine, un corbeau messager'],
      's',
    ),
    {
      id: 1961,
      nom_EN: 'Spoon, Sustaining',
      nomV_EN: 'Sustaining Spoon',
      nom_FR: 'Cuillère nourricière',
      ...gives({
        txtComp: [
          'Sustaining Spoon - feeds four people a day',
          'Cuillère nourricière - nourrit quatre personnes par jour',
        ],
      }),
    },
    { id: 1964, nom_EN: 'Wind Fan', nom_FR: 'Éventail des vents', ...gives({ pou_mag: '5///1j_2475,' }) },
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
      id: 1969,
      nom_EN: 'Pipes of Haunting',
      nom_FR: 'Flûte de hantise',
      utilisations_quotidiennes: true,
      ...gives({
        txtComb: [
          'Pipes of Haunting - 2/day, all within 30 ft: Will DC 13 or frightened for 4 rounds',
          'Flûte de hantise - 2/j, tous à 9 m : Volonté DD 13 ou effrayés pendant 4 rounds',
        ],
      }),
    },
    {
      id: 1973,
      nom_EN: 'Horn of Goodness/evil',
      nom_FR: 'Corne du Bien et du Mal',
      ...gives({}, 'pou_mag', 'txtComb'),
    },
    {
      id: 1974,
      nom_EN: 'Boat, Folding',
      nomV_EN: 'Folding Boat',
      nom_FR: 'Bateau pliable',
      ...gives({
        txtComp: [
          'Folding Boat - a box that unfolds to a boat for 4 or a ship for 15',
          'Bateau pliable - une boîte qui devient une barque pour 4 ou un navire pour 15',
        ],
      }),
    },
    {
      id: 1975,
      nom_EN: 'Bottle of Air',
      nom_FR: 'Bouteille d&apos;air',
      ...gives({
        txtComb: [
          'Underwater - you can breathe from the bottle, as a standard action',
          "Sous l'eau - vous pouvez respirer à la bouteille, par une action simple",
        ],
      }),
    },
    { id: 1978, nom_EN: 'Harp of Charming', nom_FR: 'Harpe charmeuse', ...gives({ pou_mag: '5///v_2488d14,' }) },
    {
      id: 1987,
      nom_EN: 'Decanter of Endless Water',
      nom_FR: 'Carafe intarissable',
      ...gives({
        txtComb: [
          'Decanter of Endless Water - the geyser knocks down whoever fails a DC 12 Strength check (1d4 damage)',
          'Carafe intarissable - le geyser renverse qui rate un test de Force DD 12 (1d4 points de dégâts)',
        ],
      }),
    },
    {
      id: 1989,
      nom_EN: 'Strand of Prayer Beads, Lesser',
      nomV_EN: 'Lesser Strand of Prayer Beads',
      nom_FR: 'Chapelet de prière, inférieur',
      nomV_FR: 'Chapelet de prière inférieur',
      ...gives({ pou_mag: '1///1j_2351,2358n5,3091n5,2366n5,' }),
    },
    {
      id: 1990,
      nom_EN: 'Strand of Prayer Beads',
      nom_FR: 'Chapelet de prière',
      ...limited({
        pou_mag: '5///1j_2358,3091,2366,2613n7,2365n7,2610n7,2386d17n7,',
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
      nom_FR: 'Chapelet de prière, supérieur',
      nomV_FR: 'Chapelet de prière supérieur',
      ...limited({
        pou_mag: '5///1j_2358,3091,2366,3121n11,3054n17,',
        txtSorts: [
          'CL - 1/day, the bead of karma gives +4 for 10 minutes',
          'NLS - 1/j, la perle de karma donne +4 pendant 10 minutes',
        ],
      }),
    },
    {
      id: 2018,
      nom_EN: 'Gem of Brightness',
      nom_FR: 'Gemme de luminosité',
      ...gives({
        txtComb: [
          'Gem of Brightness - 1 charge: a ray blinds (Fortitude DC 14); 5 charges: a cone of 30 ft',
          'Gemme de luminosité - 1 charge : un rayon aveugle (Vigueur DD 14) ; 5 charges : un cône de 9 m',
        ],
      }),
    },
    { id: 2019, nom_EN: 'Lyre of Building', nom_FR: 'Lyre de bâtisseur', ...granting('4397,4398,') },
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
      id: 2032,
      nom_EN: 'Chime of Interruption',
      nom_FR: 'Carillon d&apos;interruption',
      ...gives({
        txtSorts: [
          'Chime of Interruption - for 3 minutes, spells within 30 ft need a concentration check of DC 15 + spell level',
          "Carillon d'interruption - pendant 3 minutes, les sorts à 9 m exigent un test de concentration DD 15 + niveau du sort",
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
    carpet(2036, ['5 x 5 ft', '1.5 m x 1.5 m'], ['200 pounds at 40 ft', '100 kg à 12 m']),
    carpet(2037, ['5 x 10 ft', '1.5 m x 3 m'], ['400 pounds at 40 ft', '200 kg à 12 m']),
    carpet(2038, ['10 x 10 ft', '3 m x 3 m'], ['800 pounds at 40 ft', '400 kg à 12 m']),
    {
      id: 2039,
      nom_EN: 'Horn of Blasting',
      nom_FR: 'Cor de dévastation',
      ...limited({
        txtComb: [
          'Horn of Blasting - 1/day, a 40-ft cone deals 5d6 sonic damage and deafens (Fortitude DC 16)',
          'Cor de dévastation - 1/j, un cône de 12 m inflige 5d6 points de dégâts de son et assourdit (Vigueur DD 16)',
        ],
      }),
    },
    {
      id: 2040,
      nom_EN: 'Horn of Blasting, Greater',
      nomV_EN: 'Greater Horn of Blasting',
      nom_FR: 'Cor de dévastation supérieur',
      ...limited({
        txtComb: [
          'Greater Horn of Blasting - 1/day, a 40-ft cone deals 10d6 sonic damage, stuns and deafens (Fortitude DC 19)',
          'Cor de dévastation supérieur - 1/j, un cône de 12 m inflige 10d6 points de dégâts de son, étourdit et assourdit (Vigueur DD 19)',
        ],
      }),
    },
    {
      id: 2042,
      nom_EN: 'Stone of Good Luck (Luckstone)',
      nom_FR: 'Pierre porte-bonheur',
      ...gives({ JS_cha: 1, comp_glob_cha: 1, test_de_carac: 1 }),
    },
    { id: 2052, nom_EN: 'Iron Bands of Binding', nom_FR: "Bandes de fer d'emprisonnement", ...daily },
    {
      id: 2053,
      nom_EN: 'Cube of Frost Resistance',
      nom_FR: 'Cube de résistance au froid',
      ...limited({
        txtRes: [
          'Cube of Frost Resistance - within 5 ft it stops up to 100 points of cold damage a day',
          "Cube de résistance au froid - à 1.5 m, il arrête jusqu'à 100 points de dégâts de froid par jour",
        ],
      }),
    },
    { id: 2088, nom_EN: 'Drums of Panic', nom_FR: 'Tambours de panique' },
    {
      id: 2089,
      nom_EN: 'Lantern of Revealing',
      nom_FR: 'Lanterne de révélation',
      ...gives({
        txtComp: [
          'Lantern of Revealing - its light shows what is invisible within 25 ft',
          'Lanterne de révélation - sa lumière montre ce qui est invisible à 7.5 m',
        ],
      }),
    },
    { id: 2092, nom_EN: 'Ring Gates', nom_FR: 'Anneaux-portails', ...daily },
    { id: 2093, nom_EN: 'Crystal Ball', nom_FR: 'Boule de cristal' },
    {
      id: 2094,
      nom_EN: 'Crystal Ball with See Invisibility',
      nom_FR: "Boule de cristal avec détection de l'invisibilité",
    },
    { id: 2095, nom_EN: 'Crystal Ball with Detect Thoughts', nom_FR: 'Boule de cristal avec détection des pensées' },
    { id: 2096, nom_EN: 'Crystal Ball with Telepathy', nom_FR: 'Boule de cristal avec télépathie' },
    { id: 2097, nom_EN: 'Crystal Ball with True Seeing', nom_FR: 'Boule de cristal avec vision lucide' },
    { id: 2106, nom_EN: 'Cube of Force', nom_FR: 'Cube de force', ...daily },
    { id: 2108, nom_EN: 'Gem of Seeing', nom_FR: 'Gemme de vision' },
    { id: 2116, nom_EN: 'Mirror of Opposition', nom_FR: "Miroir d'opposition", ...daily },
    { id: 7043, nom_EN: 'Scabbard of Vigor', nom_FR: 'Fourreau de vigueur', ...daily },
    { id: 7100, nom_EN: 'Horn of the Huntmaster', nom_FR: 'Corne du grand veneur', ...daily },
    { id: 7107, nom_EN: 'Doomharp', nom_FR: 'Harpe funeste' },
    { id: 7162, nom_EN: 'Horn of Antagonism', nom_FR: "Cor d'antagonisme", ...daily },
    { id: 7172, nom_EN: 'Cauldron of Resurrection', nom_FR: 'Chaudron de résurrection', ...daily },
    { id: 7476, nom_EN: 'Zoic Fetish', nom_FR: 'Fétiche zoïque' },
  ]),
  ...powers({ type: "pouvoir d'objet", typ_ExtSurMag: 'Mag', toujours_actif: true }, [
    { id: 4397, nom_EN: 'Lyre of Building [Protection]', nom_FR: 'Lyre de bâtisseur [Protection]', ...daily },
    { id: 4398, nom_EN: 'Lyre of Building [Construction]', nom_FR: 'Lyre de bâtisseur [Construction]', ...daily },
  ]),
];
