/*
 * Builds the list of rows that describe artifacts, each with an id, an English and a French name
 * and, where there is one, its effect. Fixed bonuses and spell strings pass through gives, while
 * effects that can only be read pass through told, which takes a text column such as txtComb and a
 * row with a resume in both languages; some rows use both. The ten orbs are not written out but
 * generated from a table and spread among the magic rows. The onDemand rows come last, and both
 * name a value to enter in variable_a_entrer. Everything is computed once at import, so the table
 * and the orbs must stay above the exported list.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { daily } from '../features';
import { magic, onDemand } from './item-rows';

/**
 * English and French name of each dragon kind, in that order. The position in this table is part
 * of the data, because it decides the id of the orb: White at 0 gets 2158, Gold at 4 gets 2162 and
 * Green at 9 gets 2167. Sorting the pairs, removing one or inserting one before the end would give
 * later orbs another orb's id, so a new kind belongs at the end, where it would take 2168. With as
 * const each entry stays a readonly pair of literals, so the two names can be destructured with
 * exact types instead of coming from an array of any length.
 */
const dragons = [
  ['White', 'Blanc'],
  ['Blue', 'Bleu'],
  ['Brass', 'Airain'],
  ['Silver', 'Argent'],
  ['Gold', 'Or'],
  ['Bronze', 'Bronze'],
  ['Copper', 'Cuivre'],
  ['Black', 'Noir'],
  ['Red', 'Rouge'],
  ['Green', 'Vert'],
] as const;

/**
 * Makes one row per dragon kind, with the table index as place. Red, at index 8, becomes id 2166,
 * named Orb of Dragonkind [Red] and Orbe des dragons [Rouge]. The ids run from 2158 to 2167 and
 * must not meet those of the handwritten rows, which stop at 2157 just below and resume at 7194.
 * The summary is the same for all ten and says only "that kind", so the bracketed name is what
 * tells the reader which dragons are meant. The spread of daily comes last, so its keys would win
 * over equal keys above it. These rows still have to go through magic, which happens where the
 * exported list spreads them.
 */
const orbsOfDragonkind = dragons.map(([english, french], place) =>
  told('txtComb', {
    id: 2158 + place,
    nom_EN: `Orb of Dragonkind [${english}]`,
    nom_FR: `Orbe des dragons [${french}]`,
    resume_EN: '3/day, the breath of its ancient dragon; you dominate dragons of that kind within 500 ft (Will DC 25).',
    resume_FR:
      '3/j, le souffle de son dragon vénérable ; vous dominez les dragons de cette espèce à 150 m (Volonté DD 25).',
    ...daily,
  }),
);

/** What artifacts do. */
export const artifactPowers: readonly PouvoirRow[] = [
  ...magic([
    told('txtComb', {
      id: 2149,
      nom_EN: 'Book of Infinite Spells',
      nom_FR: 'Livre des sorts infinis',
      resume_EN:
        'Once a day you cast the spell of the open page, four times if it is on your list; the page may then turn for good.',
      resume_FR:
        "Une fois par jour, vous lancez le sort de la page ouverte, quatre fois s'il est sur votre liste ; la page peut alors tourner à jamais.",
    }),
    told('txtComb', {
      id: 2154,
      nom_EN: 'The Shadowstaff',
      nom_FR: 'Bâton des ombres',
      resume_EN: '-2 on attacks, saves and checks in bright light and in total darkness.',
      resume_FR: "-2 aux attaques, aux JS et aux tests en pleine lumière et dans l'obscurité totale.",
      ...gives({ CA_aut: 4, JS_Ref_aut: 4, pou_mag: '20///3j_2378,///1o_2382,' }),
    }),
    {
      id: 2157,
      nom_EN: 'Axe of the Dwarvish Lords',
      nom_FR: 'Hache des seigneurs nains',
      ...gives({
        vis_noi: 60,
        artisanat_armes: 10,
        artisanat_armures: 10,
        artisanat_bijoux: 10,
        artisanat_constructions_en_pierre: 10,
        artisanat_pieges: 10,
        pou_mag: '20///1s_2382,',
      }),
    },
    ...orbsOfDragonkind,
    { id: 7194, nom_EN: 'Perfect Golden Lute', nom_FR: 'Luth doré parfait' },
    {
      id: 7198,
      nom_EN: 'The Shield of the Sun',
      nom_FR: 'Le Bouclier du soleil',
      ...gives({ RM: 15, res_acide: 10, res_elec: 10, res_feu: 10, res_froid: 10, res_son: 10 }),
    },
    told('txtSorts', {
      id: 7199,
      nom_EN: 'Fork of the Forgotten One',
      nom_FR: "Fourche de l'Oublié",
      resume_EN: 'What it summons is always evil.',
      resume_FR: "Ce qu'elle convoque est toujours mauvais.",
      ...gives({ diplomatie: 10, intimidation: 10, pou_mag: '20///1j_2382,///3j_2609,' }),
    }),
    {
      id: 7200,
      nom_EN: 'Cloud Castle of the Storm King',
      nom_FR: 'Château dans les nuages du roi Tempête',
      ...gives({ pou_mag: '20///c_1075,2956,///1j_3137,' }),
    },
    told('txtComb', {
      id: 7201,
      nom_EN: 'The Moaning Diamond',
      nom_FR: 'Le Diamant gémissant',
      resume_EN: 'It calls an elder earth elemental, which serves you until it is slain.',
      resume_FR: "Il appelle un élémentaire de la terre ancien, qui vous sert jusqu'à sa mort.",
      ...gives({ pou_mag: '20///3j_2919,' }),
    }),
    {
      id: 7482,
      nom_EN: 'Shield of Aroden',
      nom_FR: "Bouclier d'Aroden",
      ...gives({ pou_mag: '20///1j_2905,' }),
    },
    told('txtComb', {
      id: 7484,
      nom_EN: 'Blackaxe',
      nom_FR: 'Hachenoire',
      resume_EN: 'It heals you when you strike a living tree, which turns to ash.',
      resume_FR: 'Elle vous soigne quand vous frappez un arbre vivant, qui tombe en cendres.',
      ...gives({ pou_mag: '20///1i_2654,' }),
    }),
    told('txtSorts', {
      id: 9126,
      nom_EN: 'Codex of the Infinite Planes',
      nom_FR: 'Codex des plans infinis',
      resume_EN: 'Each use asks for a Spellcraft check (DC 40 + twice the spell level), or a catastrophe follows.',
      resume_FR:
        "Chaque utilisation exige un test d'Art de la magie (DD 40 + deux fois le niveau du sort), sous peine de catastrophe.",
      ...gives({ pou_mag: '30///v_3059,2653,1082,3054,3128,3032,2595,3057,' }),
    }),
    told('txtComp', {
      id: 9127,
      nom_EN: 'Deck of Many Things',
      nom_FR: 'Cartes merveilleuses',
      resume_EN: 'Say how many cards you draw; each brings fortune or ruin at once.',
      resume_FR: 'Annoncez combien de cartes vous tirez ; chacune apporte aussitôt la fortune ou la ruine.',
    }),
    told('txtComp', {
      id: 9128,
      nom_EN: "Philosopher's Stone",
      nom_FR: 'Pierre philosophale',
      resume_EN:
        'Once, turns 5,000 pounds of iron to silver or 1,000 of lead to gold, or makes an oil of true resurrection.',
      resume_FR:
        'Une fois, change 2 500 kg de fer en argent ou 500 kg de plomb en or, ou donne une huile de résurrection suprême.',
    }),
    told('txtComb', {
      id: 9129,
      nom_EN: 'Sphere of Annihilation',
      nom_FR: "Sphère d'annihilation",
      resume_EN: 'Destroys all that it touches; 1d20 + level + Intelligence against DC 30 moves it from within 40 ft.',
      resume_FR: "Détruit tout ce qu'elle touche ; 1d20 + niveau + Intelligence contre DD 30 la déplace depuis 12 m.",
    }),
    told('txtSorts', {
      id: 9130,
      nom_EN: 'Staff of the Magi',
      nom_FR: 'Bâton de thaumaturge',
      resume_EN: 'With its spell resistance lowered, it absorbs spells as charges; past 50 it explodes.',
      resume_FR:
        'Sa résistance à la magie abaissée, il absorbe les sorts sous forme de charges ; au-delà de 50, il explose.',
      ...gives({
        RM: 23,
        pou_mag: '20///v_1039,1165d15,1118,1095,1146,1107,',
        pou_mag_bat: '20///1_2526,2881,2664,2608,2591,2548,2945,2480,2907,2859,///2_2382,2595,1197,',
      }),
    }),
    told('txtComb', {
      id: 9131,
      nom_EN: 'Talisman of Pure Good',
      nom_FR: 'Talisman du Bien absolu',
      resume_EN: 'For 1 charge, a good divine caster has the earth swallow an evil one within 100 ft.',
      resume_FR: 'Pour 1 charge, un lanceur de sorts divins bon fait engloutir par la terre un lanceur mauvais à 30 m.',
    }),
    told('txtComb', {
      id: 9132,
      nom_EN: 'Talisman of the Sphere',
      nom_FR: 'Talisman des sphères',
      resume_EN: 'Doubles your modifier to control a sphere of annihilation.',
      resume_FR: "Double votre modificateur pour contrôler une sphère d'annihilation.",
    }),
    told('txtComb', {
      id: 9133,
      nom_EN: 'Talisman of Ultimate Evil',
      nom_FR: 'Talisman du Mal absolu',
      resume_EN: 'For 1 charge, an evil divine caster has the earth swallow a good one within 100 ft.',
      resume_FR: 'Pour 1 charge, un lanceur de sorts divins mauvais fait engloutir par la terre un lanceur bon à 30 m.',
    }),
  ]),
  ...onDemand([
    {
      id: 7193,
      nom_EN: 'Spindle of Perfect Knowledge',
      nom_FR: 'Fuseau des connaissances parfaites',
      resume_EN: 'You have at least 5 ranks in two Knowledge skills of your choice.',
      resume_FR: 'Vous avez au moins 5 rangs dans deux Connaissances de votre choix.',
      variable_a_entrer: 'CompCon2',
    },
    {
      id: 7196,
      nom_EN: 'Emblem of the Four Alignments',
      nom_FR: 'Emblème des quatre alignements',
      resume_EN: 'Gives the spells of the alignment that you choose, at caster level 20.',
      resume_FR: "Donne les sorts de l'alignement choisi, au NLS 20.",
      variable_a_entrer: 'alig4',
    },
  ]),
];
