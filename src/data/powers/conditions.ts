import type { PouvoirRow } from '../../model/pouvoir';
import type { BonusField } from '../../model/pouvoir-baz';
import { asking, gives } from './effects';

function abilityDamage(id: number, field: BonusField, english: string, french: string): PouvoirRow {
  return {
    id,
    nom_EN: `Ability Damage [${english}]`,
    nom_FR: `Affaiblissement temporaire [${french}]`,
    variable_a_entrer: 'var',
    ...gives({}, field),
  };
}

/** The rules of speed, armor class, abilities and others also ask for some of these by id. */
const rows: readonly PouvoirRow[] = [
  {
    id: 1265,
    nom_EN: 'Prone',
    nom_FR: 'À terre',
    ...gives({
      txtCA: [
        'Prone - -4 against melee attacks, +4 against ranged attacks',
        'À terre - -4 contre les attaques au corps à corps, +4 contre les attaques à distance',
      ],
      txtComb: [
        'Prone - -4 on melee attacks, no ranged attack except with a crossbow',
        "À terre - -4 aux attaques au corps à corps, aucune attaque à distance sauf à l'arbalète",
      ],
    }),
  },
  {
    id: 1266,
    nom_EN: 'Grappled',
    nom_FR: 'Agrippé',
    ...gives(
      {
        txtComb: [
          'Grappled - you cannot move or do anything that takes two hands',
          'Agrippé - vous ne pouvez ni vous déplacer, ni agir à deux mains',
        ],
        txtSorts: [
          'Grappled - concentration DC 10 + CMB of the grappler + spell level',
          "Agrippé - concentration DD 10 + BMO de l'adversaire + niveau du sort",
        ],
      },
      'dexterite_aut',
      'attaque_aut',
      'txtMan',
    ),
  },
  {
    id: 1267,
    nom_EN: 'Deafened',
    nom_FR: 'Assourdi',
    ...gives({
      initiative_aut: -4,
      txtComp: [
        'Perception - every check to hear something fails',
        'Perception - tout test pour entendre quelque chose échoue',
      ],
      txtSorts: ['Spell failure - 20% with a verbal component', 'Échec des sorts - 20% avec une composante verbale'],
    }),
  },
  {
    id: 1268,
    nom_EN: 'Blinded',
    nom_FR: 'Aveuglé',
    ...asking(
      'VD_change',
      gives({
        CA_aut: -2,
        acrobaties: -4,
        discretion: -4,
        equitation: -4,
        escalade: -4,
        evasion: -4,
        natation: -4,
        perception: -4,
        sabotage: -4,
        vol_rac: -4,
        txtComb: [
          'Blinded - every target has total concealment (50% miss chance)',
          'Aveuglé - toute cible a un camouflage total (50% de chances de rater)',
        ],
        txtComp: [
          'Perception - every check to see something fails',
          'Perception - tout test pour voir quelque chose échoue',
        ],
      }),
    ),
  },
  {
    id: 1269,
    nom_EN: 'Staggered',
    nom_FR: 'Chancelant',
    ...gives({
      txtComb: [
        'Staggered - one move action or one standard action a round',
        'Chancelant - une action de mouvement ou une action simple par round',
      ],
    }),
  },
  {
    id: 1270,
    nom_EN: 'Confused',
    nom_FR: 'Confus',
    ...gives({
      txtComb: [
        'Confused - each turn, 1-25: act normally, 26-50: babble, 51-75: 1d8 + Strength damage to yourself, 76-100: attack the nearest creature',
        'Confus - à chaque tour, 1-25 : agissez normalement, 26-50 : divaguez, 51-75 : infligez-vous 1d8 + Force points de dégâts, 76-100 : attaquez la créature la plus proche',
      ],
    }),
  },
  { id: 1271, nom_EN: 'Dazzled', nom_FR: 'Ébloui', ...gives({ attaque_aut: -1, perception: -1 }) },
  {
    id: 1272,
    nom_EN: 'Frightened',
    nom_FR: 'Effrayé',
    ...gives({
      test_de_carac: -2,
      JS_aut: -2,
      attaque_aut: -2,
      comp_glob_aut: -2,
      txtComb: [
        'Frightened - you flee from what frightens you, and fight only when cornered',
        'Effrayé - vous fuyez ce qui vous effraie et ne combattez que si vous êtes acculé',
      ],
    }),
  },
  {
    id: 1273,
    nom_EN: 'Entangled',
    nom_FR: 'Enchevêtré',
    ...asking(
      'VD_change',
      gives({
        dexterite_aut: -4,
        attaque_aut: -2,
        txtComb: ['Speed - cannot run nor charge', 'VD - impossible de courir ou de charger'],
        txtSorts: [
          'Entangled - concentration DC 15 + spell level',
          'Enchevêtré - concentration DD 15 + niveau du sort',
        ],
      }),
    ),
  },
  {
    id: 1274,
    nom_EN: 'Exhausted',
    nom_FR: 'Épuisé',
    evolution_de: '1277,',
    ...asking('VD_change', gives({}, 'force_aut', 'dexterite_aut')),
  },
  { id: 1275, nom_EN: 'Stunned', nom_FR: 'Étourdi', ...gives({ CA_aut: -2 }) },
  {
    id: 1276,
    nom_EN: 'Fascinated',
    nom_FR: 'Fasciné',
    ...gives({
      txtComb: [
        'Fascinated - you only watch; any obvious threat frees you',
        'Fasciné - vous ne faites que regarder ; toute menace évidente vous libère',
      ],
      txtComp: ['Perception - -4 on reactive checks', 'Perception - -4 aux tests de réaction'],
    }),
  },
  { id: 1277, nom_EN: 'Fatigued', nom_FR: 'Fatigué', ...gives({}, 'force_aut', 'dexterite_aut', 'txtComb') },
  {
    id: 1278,
    nom_EN: 'Sickened',
    nom_FR: 'Fiévreux',
    ...gives({ test_de_carac: -2, JS_aut: -2, attaque_aut: -2, degats_aut: -2, comp_glob_aut: -2 }),
  },
  {
    id: 1279,
    nom_EN: 'Dazed',
    nom_FR: 'Hébété',
    ...gives({ txtComb: ['Dazed - you cannot act', 'Hébété - vous ne pouvez pas agir'] }),
  },
  {
    id: 1280,
    nom_EN: 'Disabled',
    nom_FR: 'Hors de combat',
    ...gives({
      txtComb: [
        'Disabled - one move action or one standard action a round; a standard action costs 1 hit point',
        'Hors de combat - une action de mouvement ou une action simple par round ; une action simple coûte 1 point de vie',
      ],
    }),
  },
  {
    id: 1281,
    nom_EN: 'Pinned',
    nom_FR: 'Immobilisé',
    ...gives({
      CA_aut: -4,
      txtComb: [
        'Pinned - you can only try to free yourself, speak or use your mind',
        'Immobilisé - vous ne pouvez que tenter de vous libérer, parler ou agir par la pensée',
      ],
      txtSorts: [
        'Pinned - no somatic or material component; concentration DC 10 + CMB of the grappler + spell level',
        "Immobilisé - ni composante gestuelle, ni matérielle ; concentration DD 10 + BMO de l'adversaire + niveau du sort",
      ],
    }),
  },
  {
    id: 1282,
    nom_EN: 'Unconscious',
    nom_FR: 'Inconscient',
    ...gives({ txtComb: ['Unconscious - you are helpless', 'Inconscient - vous êtes sans défense'] }),
  },
  { id: 1283, nom_EN: 'Incorporeal', nom_FR: 'Intangible', ...gives({ rend_intangible: true }) },
  {
    id: 1284,
    nom_EN: 'Invisible',
    nom_FR: 'Invisible',
    ...gives({
      attaque_aut: 2,
      txtComb: [
        'Invisible - your target loses its Dexterity bonus to AC',
        'Invisible - la cible perd son bonus de Dextérité à la CA',
      ],
    }),
  },
  { id: 1285, nom_EN: 'Dead', nom_FR: 'Mort' },
  { id: 1286, nom_EN: 'Dying', nom_FR: 'Mourant', ...gives({}, 'txtCA') },
  {
    id: 1287,
    nom_EN: 'Nauseated',
    nom_FR: 'Nauséeux',
    ...gives({
      txtComb: ['Nauseated - one move action a round', 'Nauséeux - une action de mouvement par round'],
      txtSorts: ['Nauseated - you cannot cast spells', 'Nauséeux - vous ne pouvez pas lancer de sorts'],
    }),
  },
  {
    id: 1288,
    nom_EN: 'Panicked',
    nom_FR: 'Paniqué',
    ...gives({
      test_de_carac: -2,
      JS_aut: -2,
      comp_glob_aut: -2,
      txtComb: [
        'Panicked - you drop what you hold and flee; cornered, you cower',
        'Paniqué - vous lâchez ce que vous tenez et fuyez ; acculé, vous vous recroquevillez',
      ],
    }),
  },
  { id: 1289, nom_EN: 'Paralyzed', nom_FR: 'Paralysé', ...asking('force_aut', asking('dexterite_aut')) },
  { id: 1290, nom_EN: 'Petrified', nom_FR: 'Pétrifié' },
  { id: 1291, nom_EN: 'Flat-Footed', nom_FR: 'Pris au dépourvu' },
  {
    id: 1292,
    nom_EN: 'Cowering',
    nom_FR: 'Recroquevillé',
    ...gives({ CA_aut: -2, txtComb: ['Cowering - you cannot act', 'Recroquevillé - vous ne pouvez pas agir'] }),
  },
  { id: 1293, nom_EN: 'Bleed', nom_FR: 'Saignement' },
  {
    id: 1294,
    nom_EN: 'Helpless',
    nom_FR: 'Sans défense',
    ...asking(
      'dexterite_aut',
      gives({
        txtCA: [
          'Helpless - -4 against melee attacks; you can be given a coup de grace',
          'Sans défense - -4 contre les attaques au corps à corps ; on peut vous porter un coup de grâce',
        ],
      }),
    ),
  },
  {
    id: 1295,
    nom_EN: 'Shaken',
    nom_FR: 'Secoué',
    ...gives({ test_de_carac: -2, JS_aut: -2, attaque_aut: -2, comp_glob_aut: -2 }),
  },
  { id: 1296, nom_EN: 'Stable', nom_FR: 'Stable' },
  { id: 1297, nom_EN: 'Energy Drained', nom_FR: 'Victime d&apos;absorption d&apos;énergie' },
  abilityDamage(1298, 'force_aut', 'strength', 'force'),
  abilityDamage(1299, 'dexterite_aut', 'dexterity', 'dextérité'),
  abilityDamage(1300, 'constitution_aut', 'constitution', 'constitution'),
  abilityDamage(1301, 'intelligence_aut', 'intelligence', 'intelligence'),
  abilityDamage(1302, 'sagesse_aut', 'wisdom', 'sagesse'),
  abilityDamage(1303, 'charisme_aut', 'charisma', 'charisme'),
  {
    id: 1304,
    nom_EN: 'Negative levels',
    nom_FR: 'Niveaux négatifs',
    variable_a_entrer: 'var',
    ...gives({}, 'attaque_aut', 'comp_glob_aut', 'PV', 'BMO_aut', 'JS_aut', 'NLS_RM', 'txtComb', 'txtSorts'),
  },
];

export const conditions = rows.map((row): PouvoirRow => ({ type: 'etat', activation_utile: true, ...row }));
