/*
 * Builds the rows for wondrous items in two exported lists: effects that hold only for a time or
 * under a condition go through onDemand, and the items themselves through magic. Families of items
 * that differ in a few words or one number come from small builders or from grades, and the rest
 * are written out. Builders put their arguments straight into names and texts without checks, so
 * the tables have to supply finished wording in both languages. Some items touch both lists: the
 * cloak of the manta ray is described in one and has its numbers in the other.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting } from '../effects';
import { charismaSkills, grades, limited, magic, onDemand } from './item-rows';

/**
 * A pair of the same phrase in both languages, English first. The labels english and french only
 * document the positions: the compiler sees two strings, so a swapped pair compiles and puts
 * French words into the English fields. The builders below take such pairs apart by position and
 * may name the halves differently, as in [size, taille] or [load, charge]. Being readonly, a pair
 * cannot be changed by a builder that receives it.
 */
type Words = readonly [english: string, french: string];

/**
 * Covers the pearls that recall one spell, called with levels 1 to 9 and ids that run in step: the
 * id is 1778 plus the level, so level 4 has 1782. The pearl for two 6th-level spells has a literal
 * row, because its text says "up to level 6" and speaks of two spells, which one level number
 * cannot express. Nothing here rejects a level outside the range or an id used twice.
 */
function pearl(id: number, level: number): PouvoirRow {
  // The same level is written four times, in both names and both texts, so the row's name and its
  // effect line cannot disagree. It is kept only as part of these strings; no numeric field holds
  // it. limited wraps the effect because the text states a daily use, where a necklace or a
  // carpet, with no such rate, goes through gives.
  return {
    id,
    nom_EN: `Pearl of Power [level ${level}]`,
    nom_FR: `Perle de thaumaturge [niveau ${level}]`,
    ...limited({
      txtSorts: [
        `Pearl of Power - 1/day, you recall a prepared spell of level ${level}`,
        `Perle de thaumaturge - 1/j, vous rappelez un sort préparé de niveau ${level}`,
      ],
    }),
  };
}

/** The beads of a necklace, strongest first. */
function necklace(id: number, type: string, beads: string): PouvoirRow {
  // The beads string goes unchanged into the English and the French text, so it must hold only
  // notation that reads the same in both, such as dice and the multiplying x. For type II, '6d6, 2
  // x 4d6, 2 x 2d6' becomes "Necklace of Fireballs - 6d6, 2 x 4d6, 2 x 2d6 fire damage, Reflex DC
  // 14, thrown up to 70 ft". The type appears in the names but not in this text, and the DC and
  // the range are the same for each type. Nothing sorts the beads: the caller has to write them in
  // the right order.
  return {
    id,
    nom_EN: `Necklace of Fireballs ${type}`,
    nom_FR: `Collier de boules de feu ${type}`,
    ...gives({
      txtComb: [
        `Necklace of Fireballs - ${beads} fire damage, Reflex DC 14, thrown up to 70 ft`,
        `Collier de boules de feu - ${beads} points de dégâts de feu, Réflexes DD 14, lancées à 21 m au plus`,
      ],
    }),
  };
}

/**
 * The first pair names the figurine and the second tells what it does, including how often, since
 * the builder adds no rate to the text. period must therefore agree with the words by hand: the
 * calls below pass 's' where the text counts by the week, as in '2/week', pass 'o' for the
 * elephant at 4/month and for the goats, and leave it out for the lions and the owl at 1/day. A
 * changed rate needs a look at both the text and this argument, because nothing compares them.
 */
function figurine(id: number, [english, french]: Words, [use, usage]: Words, period?: 's' | 'o'): PouvoirRow {
  // The French name is lowered only where it follows the comma: 'Griffon de bronze' gives nom_FR
  // "Figurine merveilleuse, griffon de bronze", while nomV_FR and the text keep the capital
  // because they begin with it. toLowerCase works on the whole string, so a proper noun inside a
  // name would lose its capital too. English keeps its capitals, and nomV_EN puts the same words
  // in natural order, "Bronze Griffon Figurine of Wondrous Power". When period is omitted, limited
  // receives undefined, which for a parameter with a default counts the same as passing nothing.
  return {
    id,
    nom_EN: `Figurine of Wondrous Power, ${english}`,
    nomV_EN: `${english} Figurine of Wondrous Power`,
    nom_FR: `Figurine merveilleuse, ${french.toLowerCase()}`,
    nomV_FR: french,
    ...limited({ txtComb: [`${english} - ${use}`, `${french} - ${usage}`] }, period),
  };
}

/**
 * Size and load are independent pairs, and the builder does not derive one from the other; the
 * calls below let the load grow with the area, from 200 pounds for 5 x 5 ft to 800 for 10 x 10 ft.
 * The speed has no argument of its own: it is part of the load phrase, as in '200 pounds at 40
 * ft', so a carpet with another speed is written by changing that phrase in both languages.
 */
function carpet(id: number, [size, taille]: Words, [load, charge]: Words): PouvoirRow {
  // The size appears only in the names and the load only in the text. Each language gets its own
  // units and no code converts them, so a figure has to be changed twice: 40 ft stands beside 12 m
  // and 400 pounds beside 200 kg, that is 3 m for 10 ft and 1 kg for 2 pounds. The French size
  // follows a comma in nom_FR and "de" in nomV_FR, and so must read well after both, as '1,50 m x
  // 3 m' does.
  return {
    id,
    nom_EN: `Carpet of Flying [${size}]`,
    nom_FR: `Tapis volant, ${taille}`,
    nomV_FR: `Tapis volant de ${taille}`,
    ...gives({ txtComb: [`Carpet of Flying - carries ${load}`, `Tapis volant - porte ${charge}`] }),
  };
}

/**
 * These rows hold the numbers of effects that do not last, so they stay apart from the items that
 * are simply worn or carried. Row 1977 has the natural armor of 3 and the swimming speed of 60
 * that the manta ray cloak, row 1976 in the next list, only tells of in words, because they apply
 * in salt water alone. Row 1992 likewise holds as NLS_pui the +4 that the texts of strands 1990
 * and 1991 announce for 10 minutes. A change to such a bonus therefore concerns both lists. Dust
 * of Appearance is a penalty, hence the minus sign in its row.
 */
export const elixirsAndOtherEffects = onDemand([
  { id: 1761, nom_EN: 'Elixir of Hiding', nom_FR: 'Élixir de furtivité', ...gives({ discretion_apt: 10 }) },
  { id: 1762, nom_EN: 'Elixir of Tumbling', nom_FR: 'Élixir d&apos;acrobaties', ...gives({ acrobaties_apt: 10 }) },
  { id: 1763, nom_EN: 'Elixir of Swimming', nom_FR: 'Élixir de nage', ...gives({ natation_apt: 10 }) },
  { id: 1764, nom_EN: 'Elixir of Vision', nom_FR: 'Élixir de vision', ...gives({ perception_apt: 10 }) },
  {
    id: 1790,
    nom_EN: 'Salve of Slipperiness',
    nom_FR: 'Onguent de glisse',
    ...gives({
      lutte_DMD: 10,
      evasion_apt: 20,
      txtComb: [
        'Salve of Slipperiness - webs, ropes and bonds do not hold you',
        'Onguent de glisse - toiles, cordes et liens ne vous retiennent pas',
      ],
    }),
  },
  { id: 1800, nom_EN: 'Dust of Appearance', nom_FR: 'Poudre d&apos;apparition', ...gives({ discretion: -30 }) },
  {
    id: 1977,
    nom_EN: 'Cloak of the Manta Ray (in salt water)',
    nom_FR: 'Cape de la raie manta (en eau salée)',
    ...gives({
      CA_nat: 3,
      VD_nag_change: 60,
      txtCA: [
        'Cloak of the Manta Ray - creatures take you for a manta ray',
        'Cape de la raie manta - on vous prend pour une raie manta',
      ],
    }),
  },
  {
    id: 1984,
    nom_EN: 'Candle of Invocation',
    nom_FR: 'Bougie d&apos;invocation',
    ...gives({ JS_mor: 2, attaque_mor: 2, comp_glob_mor: 2 }),
  },
  { id: 1985, nom_EN: 'Candle of Invocation (cleric)', nom_FR: 'Bougie d&apos;invocation (prêtre)' },
  { id: 1992, nom_EN: 'Bead of Karma', nom_FR: 'Perle de karma', ...gives({ NLS_pui: 4 }) },
]);

/**
 * In the grades calls, the parameter name is also the field name: gives({ JS_res }) is short for
 * gives({ JS_res: JS_res }), so renaming the parameter would fill another field. The pair [1775,
 * 2] thus yields "Cloak of Resistance +2" with JS_res 2, and the callback returns no id because
 * the pair carries it. Spreads flatten these families into the list, while pearl, necklace,
 * figurine and carpet return one row each and need none. Bare names after the object in gives,
 * such as 'constitution_alt' in row 2022, name fields for which the row states no value.
 */
export const wondrousItems = magic([
  { id: 1765, nom_EN: 'Hand of the Mage', nom_FR: 'Main du mage', ...gives({ pou_mag: '2///v_1107,' }) },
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
      nom_FR: `Bracelets d&apos;armure +${CA_arm_force}`,
      ...gives({ CA_arm_force }),
    }),
  ),
  ...grades(
    [
      [1774, 1],
      [1775, 2],
      [1776, 3],
      [1777, 4],
      [1778, 5],
    ],
    (JS_res) => ({
      nom_EN: `Cloak of Resistance +${JS_res}`,
      nom_FR: `Cape de résistance +${JS_res}`,
      ...gives({ JS_res }),
    }),
  ),
  pearl(1779, 1),
  pearl(1780, 2),
  pearl(1781, 3),
  pearl(1782, 4),
  pearl(1783, 5),
  pearl(1784, 6),
  pearl(1785, 7),
  pearl(1786, 8),
  pearl(1787, 9),
  {
    id: 1788,
    nom_EN: 'Pearl of Power [two 6th-level spells]',
    nom_FR: 'Perle de thaumaturge [deux sorts de niveau 6]',
    ...limited({
      txtSorts: [
        'Pearl of Power - 1/day, you recall two prepared spells up to level 6',
        "Perle de thaumaturge - 1/j, vous rappelez deux sorts préparés jusqu'au niveau 6",
      ],
    }),
  },
  {
    id: 1789,
    nom_EN: 'Phylactery of Faithfulness',
    nom_FR: 'Phylactère de foi',
    ...gives({
      txtComp: [
        'Phylactery of Faithfulness - you know what would change your alignment or displease your deity',
        'Phylactère de foi - vous savez ce qui changerait votre alignement ou déplairait à votre divinité',
      ],
    }),
  },
  {
    id: 1791,
    nom_EN: 'Pipes of the Sewers',
    nom_FR: 'Flûte des égouts',
    ...gives({
      txtComb: [
        'Pipes of the Sewers - 1d3 rat swarms come; a DC 10 Perform check controls them',
        'Flûte des égouts - 1d3 nuées de rats accourent ; un test de Représentation DD 10 les contrôle',
      ],
    }),
  },
  {
    id: 1792,
    nom_EN: 'Brooch of Shielding',
    nom_FR: 'Broche de défense',
    ...gives({
      txtRes: [
        'Brooch of Shielding - absorbs 101 damage from magic missiles',
        'Broche de défense - absorbe 101 points de dégâts de projectiles magiques',
      ],
    }),
  },
  necklace(1793, 'I', '5d6, 2 x 3d6'),
  necklace(1794, 'II', '6d6, 2 x 4d6, 2 x 2d6'),
  necklace(1795, 'III', '7d6, 2 x 5d6, 4 x 3d6'),
  necklace(1796, 'IV', '8d6, 2 x 6d6, 2 x 4d6, 4 x 2d6'),
  necklace(1797, 'V', '9d6, 2 x 7d6, 2 x 5d6, 2 x 3d6'),
  necklace(1798, 'VI', '10d6, 2 x 8d6, 2 x 6d6, 4 x 4d6'),
  necklace(1799, 'VII', '10d6, 2 x 9d6, 2 x 7d6, 2 x 5d6, 2 x 3d6'),
  { id: 1801, nom_EN: 'Hat of Disguise', nom_FR: 'Chapeau de déguisement', ...gives({ pou_mag: '1///v_1143,' }) },
  { id: 1802, nom_EN: 'Pipes of Sounding', nom_FR: 'Flûte sonore', ...gives({ pou_mag: '2///v_1100,' }) },
  ...grades(
    [
      [1803, 1],
      [1804, 2],
      [1805, 3],
      [1806, 4],
      [1807, 5],
    ],
    (CA_nat_alt) => ({
      nom_EN: `Amulet of Natural Armor +${CA_nat_alt}`,
      nom_FR: `Amulette d&apos;armure naturelle +${CA_nat_alt}`,
      ...gives({ CA_nat_alt }),
    }),
  ),
  { id: 1808, nom_EN: 'Horn of Fog', nom_FR: 'Corne de brume', ...gives({ pou_mag: '3///v_1074,' }) },
  {
    id: 1809,
    nom_EN: 'Robe of Bones',
    nom_FR: 'Robe des ossements',
    ...gives({
      txtComb: [
        'Robe of Bones - each patch taken off becomes an undead that obeys you',
        'Robe des ossements - chaque pièce détachée devient un mort-vivant qui vous obéit',
      ],
    }),
  },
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
      pou_mag: '5///c_1044,',
      txtComp: [
        'Difficult terrain - snow and ice do not slow you',
        'Terrain difficile - la neige et la glace ne vous ralentissent pas',
      ],
    }),
  },
  { id: 1812, nom_EN: 'Candle of Truth', nom_FR: 'Bougie de vérité', ...gives({ pou_mag: '3///v_3085d13,' }) },
  {
    id: 1813,
    nom_EN: 'Cloak of Elvenkind',
    nom_FR: 'Cape elfique',
    ...gives({ discretion_apt: 5 }),
  },
  { id: 1814, nom_EN: 'Eyes of the Eagle', nom_FR: 'Yeux de l&apos;aigle', ...gives({ perception_apt: 5 }) },
  {
    id: 1815,
    nom_EN: 'Goggles of Minute Seeing',
    nom_FR: 'Lunettes grossissantes',
    ...gives({ sabotage_apt: 5 }),
  },
  {
    id: 1816,
    nom_EN: 'Golembane Scarab',
    nom_FR: 'Scarabée tueur de golems',
    ...gives({
      txtComb: [
        'Golembane Scarab - you sense golems within 60 ft and ignore their damage reduction',
        'Scarabée tueur de golems - vous percevez les golems à 18 m et ignorez leur RD',
      ],
    }),
  },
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
  { id: 1818, nom_EN: 'Chime of Opening', nom_FR: 'Carillon d&apos;ouverture', ...gives({ pou_mag: '11///v_2591,' }) },
  { id: 1819, nom_EN: 'Horseshoes of Speed', nom_FR: 'Fers de vitesse', ...gives({ VD_bon: 30 }) },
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
    id: 1821,
    nom_EN: 'Dust of Disappearance',
    nom_FR: 'Poudre de disparition',
    ...gives({
      txtComb: [
        'Dust of Disappearance - once, invisible for 2d6 rounds, even while attacking',
        'Poudre de disparition - une fois, invisible pendant 2d6 rounds, même en attaquant',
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
    id: 1823,
    nom_EN: 'Vestment, Druid&apos;s',
    nomV_EN: 'Druid&apos;s Vestment',
    nom_FR: 'Habit de druide',
    pouvoirs_ajoutes_actifs: '4232,',
    ...gives({
      txtComb: ["Druid's Vestment - one more wild shape a day", 'Habit de druide - une forme animale de plus par jour'],
    }),
  },
  {
    id: 1824,
    nom_EN: 'Haversack, Handy',
    nomV_EN: 'Handy Haversack',
    nom_FR: 'Havresac magique',
    ...gives({
      txtComb: [
        'AO - taking something out of the handy haversack provokes none',
        "AO - sortir un objet du havresac magique n'en provoque pas",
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
    id: 1947,
    nom_EN: 'Ioun Stone, Clear Spindle',
    nomV_EN: 'Clear Spindle Ioun Stone',
    nom_FR: 'Pierre ioun, fuseau transparent',
    nomV_FR: 'Fuseau transparent',
    ...gives({ pas_besoin_manger: true }),
  },
  {
    id: 1948,
    nom_EN: 'Ioun Stone, Dusty Rose Prism',
    nomV_EN: 'Dusty Rose Prism Ioun Stone',
    nom_FR: 'Pierre ioun, prisme rose poussiéreux',
    nomV_FR: 'Prisme rose poussiéreux',
    ...gives({ CA_int: 1 }),
  },
  { id: 1955, nom_EN: 'Circlet of Persuasion', nom_FR: 'Diadème de persuasion', ...gives(charismaSkills(3)) },
  {
    id: 1956,
    nom_EN: 'Incense of Meditation',
    nom_FR: 'Encens de méditation',
    ...gives({
      txtSorts: [
        'Metamagic - divine spells prepared while it burns are maximized for 24 hours',
        'Métamagie - les sorts divins préparés pendant sa combustion sont au maximum pendant 24 heures',
      ],
    }),
  },
  {
    id: 1957,
    nom_EN: 'Bracers of Archery, Lesser',
    nomV_EN: 'Lesser Bracers of Archery',
    nom_FR: 'Brassards d&apos;archer inférieurs',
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
    nom_FR: 'Brassards d&apos;archer supérieurs',
    ...gives({
      txtComb: [
        'Bracers of Archery - you are proficient with every bow',
        "Brassards d'archer - vous êtes formé au maniement de tous les arcs",
      ],
    }),
  },
  {
    id: 1959,
    nom_EN: 'Helm of Comprehend Languages and Read Magic',
    nom_FR: 'Heaume de compréhension des langues et de lecture de la magie',
    ...gives({ pou_mag: '4///c_1120,1041,' }),
  },
  { id: 1960, nom_EN: 'Vest of Escape', nom_FR: 'Gilet d&apos;évasion', ...gives({ sabotage_apt: 4, evasion_apt: 6 }) },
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
  {
    id: 1962,
    nom_EN: 'Boots of Striding and Springing',
    nom_FR: 'Bottes de sept lieues',
    ...gives({ VD_bon: 10, acrobaties_sauts: 5 }),
  },
  {
    id: 1963,
    nom_EN: 'Slippers of Spider Climbing',
    nom_FR: 'Pantoufles de l&apos;araignée',
    ...limited({
      txtComp: [
        'Climb - 10 minutes a day, you walk on walls and ceilings at 20 ft',
        'Escalade - 10 minutes par jour, vous marchez sur murs et plafonds à 6 m',
      ],
    }),
  },
  { id: 1964, nom_EN: 'Wind Fan', nom_FR: 'Éventail des vents', ...gives({ pou_mag: '5///1j_2475,' }) },
  {
    id: 1965,
    nom_EN: 'Horseshoes of a Zephyr',
    nom_FR: 'Fers du zéphyr',
    ...gives({
      txtComp: [
        'Horseshoes of a Zephyr - the horse treads 4 inches above ground or water and leaves no tracks',
        "Fers du zéphyr - le cheval se déplace à 10 cm du sol ou de l'eau et ne laisse pas de traces",
      ],
    }),
  },
  {
    id: 1966,
    nom_EN: 'Gloves of Swimming and Climbing',
    nom_FR: 'Gants de nage et d&apos;escalade',
    ...gives({ natation_apt: 5, escalade_apt: 5 }),
  },
  {
    id: 1967,
    nom_EN: 'Bottle, Eversmoking',
    nomV_EN: 'Eversmoking Bottle',
    nom_FR: 'Bouteille fumigène',
    ...gives({
      txtCA: [
        'Concealment - thick smoke spreads over 50 ft, 10 ft more each round, up to 100 ft',
        "Camouflage - une fumée épaisse s'étend sur 15 m, 3 m de plus par round, jusqu'à 30 m",
      ],
    }),
  },
  {
    id: 1968,
    nom_EN: 'Amulet of Mighty Fists',
    nom_FR: 'Amulette de poings invincibles',
    ...gives({
      txtComb: [
        'Unarmed strike - +1 (enhancement) to attack and damage, natural weapons too',
        "Combat à mains nues - +1 (altération) à l'attaque et aux dégâts, armes naturelles aussi",
      ],
    }),
  },
  {
    id: 1969,
    nom_EN: 'Pipes of Haunting',
    nom_FR: 'Flûte terrifiante',
    utilisations_quotidiennes: true,
    ...gives({
      txtComb: [
        'Pipes of Haunting - 2/day, all within 30 ft: Will DC 13 or frightened for 4 rounds',
        'Flûte terrifiante - 2/j, tous à 9 m : Volonté DD 13 ou effrayés pendant 4 rounds',
      ],
    }),
  },
  {
    id: 1970,
    nom_EN: 'Robe of Useful Items',
    nom_FR: 'Robe de camelot',
    ...gives({
      txtComp: [
        'Robe of Useful Items - each patch taken off becomes what it shows',
        "Robe de camelot - chaque pièce détachée devient l'objet qu'elle représente",
      ],
    }),
  },
  {
    id: 1971,
    nom_EN: 'Crown of Blasting, Minor',
    nomV_EN: 'Minor Crown of Blasting',
    nom_FR: 'Couronne de lumière inférieure',
    ...gives({ pou_mag: '6///1j_2669,' }),
  },
  {
    id: 1972,
    nom_EN: 'Crown of Blasting, Major',
    nomV_EN: 'Major Crown of Blasting',
    nom_FR: 'Couronne de lumière supérieure',
    ...gives({ pou_mag: '17///1j_2669m1091,' }),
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
  {
    id: 1976,
    nom_EN: 'Cloak of the Manta Ray',
    nom_FR: 'Cape de la raie manta',
    ...gives({
      txtComb: [
        'Underwater - in salt water you swim, breathe and look like a manta ray',
        "Sous l'eau - en eau salée, vous nagez, respirez et paraissez comme une raie manta",
      ],
    }),
  },
  { id: 1978, nom_EN: 'Harp of Charming', nom_FR: 'Harpe charmeuse', ...gives({ pou_mag: '5///v_2488d14,' }) },
  { id: 1979, nom_EN: 'Periapt of Health', nom_FR: 'Pendentif de santé', ...gives({ imm_maladies: true }) },
  { id: 1980, nom_EN: 'Boots of Levitation', nom_FR: 'Bottes de lévitation', ...gives({ pou_mag: '3///v_1195,' }) },
  { id: 1981, nom_EN: 'Medallion of Thoughts', nom_FR: 'Médaillon des pensées', ...gives({ pou_mag: '5///v_2525,' }) },
  { id: 1982, nom_EN: 'Hand of Glory', nom_FR: 'Main de gloire', ...gives({ pou_mag: '5///1j_2637,2551,' }) },
  {
    id: 1983,
    nom_EN: 'Deck of Illusions',
    nom_FR: 'Jeu d&apos;illusions',
    ...gives({
      txtComb: [
        'Illusions - a card thrown down becomes the image of the creature it shows',
        "Illusions - une carte jetée au sol devient l'image de la créature représentée",
      ],
    }),
  },
  { id: 1986, nom_EN: 'Robe of Blending', nom_FR: 'Robe de camouflage', ...gives({ pou_mag: '10///v_2577,' }) },
  {
    id: 1987,
    nom_EN: 'Decanter of Endless Water',
    nom_FR: 'Décanteur intarissable',
    ...gives({
      txtComb: [
        'Decanter of Endless Water - the geyser knocks down whoever fails a DC 12 Strength check (1d4 damage)',
        'Décanteur intarissable - le geyser renverse qui rate un test de Force DD 12 (1d4 points de dégâts)',
      ],
    }),
  },
  {
    id: 1988,
    nom_EN: 'Necklace of Adaptation',
    nom_FR: 'Collier d&apos;adaptation',
    ...gives({
      txtJS: [
        'Necklace of Adaptation - harmful gases and vapors do not affect you; you breathe anywhere',
        "Collier d'adaptation - gaz et vapeurs nocifs ne vous affectent pas ; vous respirez partout",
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
  { id: 2011, nom_EN: 'Cape of the Mountebank', nom_FR: 'Cape du bateleur', ...gives({ pou_mag: '9///1j_2914,' }) },
  {
    id: 2012,
    nom_EN: 'Phylactery of Negative Channeling',
    nom_FR: 'Phylactère de canalisation d&apos;énergie négative',
  },
  {
    id: 2013,
    nom_EN: 'Phylactery of Positive Channeling',
    nom_FR: 'Phylactère de canalisation d&apos;énergie positive',
  },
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
  { id: 2016, nom_EN: 'Goggles of Night', nom_FR: 'Lunettes de nuit', ...gives({ vis_noi: 60 }) },
  {
    id: 2017,
    nom_EN: 'Ioun Stone, Dark Blue Rhomboid',
    nomV_EN: 'Dark Blue Rhomboid Ioun Stone',
    nom_FR: 'Pierre ioun, rhomboïde bleu foncé',
    nomV_FR: 'Rhomboïde bleu foncé',
    ...gives({ perception: 2, psychologie: 2 }),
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
  { id: 2019, nom_EN: 'Lyre of Building', nom_FR: 'Lyre de construction', ...granting('4397,4398,') },
  {
    id: 2020,
    nom_EN: 'Robe, Monk&apos;s',
    nomV_EN: 'Monk&apos;s Robe',
    nom_FR: 'Robe de moine',
    ...gives({}, 'CA_aut'),
  },
  {
    id: 2021,
    nom_EN: 'Cloak of Arachnida',
    nom_FR: 'Cape de l&apos;araignée',
    ...gives({
      pou_mag: '6///c_2844,///1j_2859,',
      txtJS: [
        'Poison - +2 (luck) on Fortitude saves against spiders',
        'Poison - +2 (chance) aux JS de Vigueur contre les araignées',
      ],
    }),
  },
  {
    id: 2022,
    nom_EN: 'Belt of Dwarvenkind',
    nom_FR: 'Ceinturon du nain',
    ...gives({ vis_noi: 60, langue_sup: '16,' }, 'constitution_alt', 'txtJS', 'txtComp'),
  },
  {
    id: 2023,
    nom_EN: 'Periapt of Wound Closure',
    nom_FR: 'Pendentif de cicatrisation',
    ...gives({ imm_saignement: true }),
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
    id: 2028,
    nom_EN: 'Boots, Winged',
    nomV_EN: 'Winged Boots',
    nom_FR: 'Bottes ailées',
    ...gives({ pou_mag: '8///3j_2599,' }),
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
    id: 2033,
    nom_EN: 'Ioun Stone, Iridescent Spindle',
    nomV_EN: 'Iridescent Spindle Ioun Stone',
    nom_FR: 'Pierre ioun, fuseau iridescent',
    nomV_FR: 'Fuseau iridescent',
    ...gives({ txtJS: ['Needs - you do not need to breathe', "Besoins - vous n'avez pas besoin de respirer"] }),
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
  {
    id: 2035,
    nom_EN: 'Bracelet of Friends',
    nom_FR: 'Bracelet des amis',
    ...gives({
      txtComb: [
        'Bracelet of Friends - each charm calls a friend of yours to you, once',
        'Bracelet des amis - chaque breloque appelle un de vos amis près de vous, une fois',
      ],
    }),
  },
  carpet(2036, ['5 x 5 ft', '1,50 m x 1,50 m'], ['200 pounds at 40 ft', '100 kg à 12 m']),
  carpet(2037, ['5 x 10 ft', '1,50 m x 3 m'], ['400 pounds at 40 ft', '200 kg à 12 m']),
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
    id: 2041,
    nom_EN: 'Ioun Stone, Pearly White Spindle',
    nomV_EN: 'Pearly White Spindle Ioun Stone',
    nom_FR: 'Pierre ioun, fuseau blanc nacré',
    nomV_FR: 'Fuseau blanc nacré',
    ...gives({
      txtRes: [
        'Pearly White Spindle - you regain 1 hit point every 10 minutes',
        'Fuseau blanc nacré - vous récupérez 1 point de vie toutes les 10 minutes',
      ],
    }),
  },
  {
    id: 2042,
    nom_EN: 'Stone of Good Luck (Luckstone)',
    nom_FR: 'Pierre porte-bonheur',
    ...gives({ JS_cha: 1, comp_glob_cha: 1, test_de_carac: 1 }),
  },
]);
