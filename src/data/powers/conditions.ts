/*
 * Builds the list of states a character can be in, from prone to energy drained, as rows that pair
 * a bilingual name and summary with what the state changes. Most rows spread in the result of
 * gives, which takes fixed values first, as with -4 on initiative_aut for Deafened, and then bare
 * field names whose amount is not set in the row, as with Grappled. Text effects are pairs,
 * English before French. Some rows point to milder states through evolution_de, a list of ids with
 * a comma after each one, so renumbering 1295 also means editing 1272 and 1288. A last pass adds
 * the two properties common to the whole list.
 */
import type { PouvoirRow } from '../../model/pouvoir';
import type { BonusField } from '../../model/pouvoir-baz';
import { gives, told } from './effects';

/**
 * Makes the row for points lost in one ability, so that the six rows 1298 to 1303 differ only in
 * id, bonus field and the ability's name. The field goes to gives as a bare name, without a
 * number, because the loss is not known here: variable_a_entrer marks the row as one for which the
 * player enters a value. By the rule in the summary, 5 points lost cost -2, since only full pairs
 * count. Typing the parameter as BonusField makes the compiler refuse a misspelt field, which
 * would otherwise slip through as an ordinary string.
 */
function abilityDamage(id: number, field: BonusField, english: string, french: string): PouvoirRow {
  // The literal leaves out type and activation_utile on purpose, because the final pass over rows
  // supplies both; a row used without that pass would lack them. The two words given for the
  // ability appear only in the names, so id 1298 becomes "Ability Damage [strength]" and
  // "Affaiblissement temporaire [force]", while the summaries stay the same for the six abilities.
  // The spread of gives comes last, so a property it returns would replace one of the same name
  // written above it.
  return {
    id,
    nom_EN: `Ability Damage [${english}]`,
    nom_FR: `Affaiblissement temporaire [${french}]`,
    resume_EN: 'Enter the points lost: every two give -1 on what goes by the ability. A night of rest gives one back.',
    resume_FR:
      'Indiquez les points perdus : tous les deux points, -1 à ce qui dépend de la caractéristique. Une nuit de repos en rend un.',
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
    resume_EN: 'On the ground: -4 on melee attacks and to AC against them, +4 to AC against ranged attacks.',
    resume_FR:
      'Au sol : -4 aux attaques au corps à corps et à la CA contre elles, +4 à la CA contre les attaques à distance.',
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
    resume_EN: 'Held by a foe: -4 Dexterity, -2 on attacks, and you cannot move.',
    resume_FR: 'Tenu par un ennemi : -4 en Dextérité, -2 aux attaques, et vous ne pouvez pas vous déplacer.',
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
    resume_EN: 'You hear nothing: -4 on initiative, and spells with words fail one time in five.',
    resume_FR:
      "Vous n'entendez rien : -4 à l'initiative, et les sorts à composante verbale échouent une fois sur cinq.",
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
    resume_EN:
      'You see nothing: -2 and no Dexterity bonus to AC, -4 on most physical skills, and half of your attacks miss.',
    resume_FR:
      'Vous ne voyez rien : -2 et pas de bonus de Dextérité à la CA, -4 à la plupart des compétences physiques, et une attaque sur deux rate.',
    ...gives({
      CA_aut: -2,
      acrobaties: -4,
      discretion: -4,
      equitation: -4,
      escalade: -4,
      evasion: -4,
      natation: -4,
      perception: -4,
      sabotage: -4,
      vol: -4,
      txtComb: [
        'Blinded - every target has total concealment (50% miss chance)',
        'Aveuglé - toute cible a un camouflage total (50% de chances de rater)',
      ],
      txtComp: [
        'Perception - every check to see something fails',
        'Perception - tout test pour voir quelque chose échoue',
      ],
    }),
  },
  {
    id: 1269,
    nom_EN: 'Staggered',
    nom_FR: 'Chancelant',
    resume_EN: 'One move action or one standard action a round.',
    resume_FR: 'Une action de mouvement ou une action simple par round.',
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
    resume_EN: 'A roll decides each turn what you do.',
    resume_FR: 'Un jet décide à chaque tour de ce que vous faites.',
    ...gives({
      txtComb: [
        'Confused - each turn, 1-25: act normally, 26-50: babble, 51-75: 1d8 + Strength damage to yourself, 76-100: attack the nearest creature',
        'Confus - à chaque tour, 1-25 : agissez normalement, 26-50 : divaguez, 51-75 : infligez-vous 1d8 + Force points de dégâts, 76-100 : attaquez la créature la plus proche',
      ],
    }),
  },
  {
    id: 1271,
    nom_EN: 'Dazzled',
    nom_FR: 'Ébloui',
    resume_EN: '-1 on attacks and on checks to see.',
    resume_FR: '-1 aux attaques et aux tests pour voir.',
    ...gives({ attaque_aut: -1, perception: -1 }),
  },
  {
    id: 1272,
    nom_EN: 'Frightened',
    nom_FR: 'Effrayé',
    evolution_de: '1295,',
    resume_EN: 'You flee if you can, with -2 on attacks, saves and checks.',
    resume_FR: 'Vous fuyez si possible, avec -2 aux attaques, aux sauvegardes et aux tests.',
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
    resume_EN: 'Half speed, -2 on attacks and -4 Dexterity; no running or charging.',
    resume_FR: 'Vitesse réduite de moitié, -2 aux attaques et -4 en Dextérité ; ni course ni charge.',
    ...gives({
      dexterite_aut: -4,
      attaque_aut: -2,
      txtComb: ['Speed - cannot run nor charge', 'VD - impossible de courir ou de charger'],
      txtSorts: ['Entangled - concentration DC 15 + spell level', 'Enchevêtré - concentration DD 15 + niveau du sort'],
    }),
  },
  {
    id: 1274,
    nom_EN: 'Exhausted',
    nom_FR: 'Épuisé',
    evolution_de: '1277,',
    resume_EN: 'Half speed, -6 Strength and Dexterity. An hour of rest leaves you fatigued.',
    resume_FR: 'Vitesse réduite de moitié, -6 en Force et en Dextérité. Une heure de repos vous laisse fatigué.',
    ...gives({}, 'force_aut', 'dexterite_aut'),
  },
  {
    id: 1275,
    nom_EN: 'Stunned',
    nom_FR: 'Étourdi',
    resume_EN: 'You drop what you hold and cannot act: -2 and no Dexterity bonus to AC.',
    resume_FR: 'Vous lâchez ce que vous tenez et ne pouvez pas agir : -2 et pas de bonus de Dextérité à la CA.',
    ...gives({ CA_aut: -2 }),
  },
  {
    id: 1276,
    nom_EN: 'Fascinated',
    nom_FR: 'Fasciné',
    resume_EN: 'You do nothing but watch, with -4 on checks to react.',
    resume_FR: 'Vous ne faites que regarder, avec -4 aux tests de réaction.',
    ...gives({
      txtComb: [
        'Fascinated - you only watch; any obvious threat frees you',
        'Fasciné - vous ne faites que regarder ; toute menace évidente vous libère',
      ],
      txtComp: ['Perception - -4 on reactive checks', 'Perception - -4 aux tests de réaction'],
    }),
  },
  {
    id: 1277,
    nom_EN: 'Fatigued',
    nom_FR: 'Fatigué',
    resume_EN: '-2 Strength and Dexterity, and no running or charging, until you have rested 8 hours.',
    resume_FR: "-2 en Force et en Dextérité, ni course ni charge, jusqu'à 8 heures de repos.",
    ...gives({}, 'force_aut', 'dexterite_aut', 'txtComb'),
  },
  {
    id: 1278,
    nom_EN: 'Sickened',
    nom_FR: 'Fiévreux',
    resume_EN: '-2 on attacks, weapon damage, saves and checks.',
    resume_FR: '-2 aux attaques, aux dégâts des armes, aux sauvegardes et aux tests.',
    ...gives({ test_de_carac: -2, JS_aut: -2, attaque_aut: -2, degats_aut: -2, comp_glob_aut: -2 }),
  },
  {
    id: 1279,
    nom_EN: 'Dazed',
    nom_FR: 'Hébété',
    resume_EN: 'You cannot act, but defend yourself as usual.',
    resume_FR: 'Vous ne pouvez pas agir, mais vous vous défendez normalement.',
    ...gives({ txtComb: ['Dazed - you cannot act', 'Hébété - vous ne pouvez pas agir'] }),
  },
  {
    id: 1280,
    nom_EN: 'Disabled',
    nom_FR: 'Hors de combat',
    resume_EN: 'At 0 hit points: one action a round, half speed, and any effort costs 1 hit point.',
    resume_FR:
      'À 0 point de vie : une action par round, vitesse réduite de moitié, et tout effort coûte 1 point de vie.',
    ...gives({
      txtComb: [
        'Disabled - one move action at half speed or one standard action a round; a standard action costs 1 hit point',
        'Hors de combat - une action de mouvement, à vitesse réduite de moitié, ou une action simple par round ; une action simple coûte 1 point de vie',
      ],
    }),
  },
  {
    id: 1281,
    nom_EN: 'Pinned',
    nom_FR: 'Immobilisé',
    evolution_de: '1266,',
    resume_EN: 'Held fast: -4 and no Dexterity bonus to AC, and little to do but break free.',
    resume_FR: "Solidement tenu : -4 et pas de bonus de Dextérité à la CA, et guère d'autre choix que de vous libérer.",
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
    resume_EN: 'Knocked out, and so helpless.',
    resume_FR: 'Sans connaissance, donc sans défense.',
    ...gives({ txtComb: ['Unconscious - you are helpless', 'Inconscient - vous êtes sans défense'] }),
  },
  {
    id: 1283,
    nom_EN: 'Incorporeal',
    nom_FR: 'Intangible',
    resume_EN: 'Without a body: only magic harms you, and mostly by half.',
    resume_FR: 'Sans corps : seule la magie vous blesse, et le plus souvent à moitié.',
    ...gives({ rend_intangible: true }),
  },
  {
    id: 1284,
    nom_EN: 'Invisible',
    nom_FR: 'Invisible',
    resume_EN: 'Unseen: +2 on attacks, and your targets lose their Dexterity bonus to AC.',
    resume_FR: 'Nul ne vous voit : +2 aux attaques, et vos cibles perdent leur bonus de Dextérité à la CA.',
    ...gives({
      attaque_aut: 2,
      txtComb: [
        'Invisible - your target loses its Dexterity bonus to AC',
        'Invisible - la cible perd son bonus de Dextérité à la CA',
      ],
    }),
  },
  told('txtCA', {
    id: 1285,
    nom_EN: 'Dead',
    nom_FR: 'Mort',
    resume_EN: 'No healing helps; only magic that raises the dead brings you back.',
    resume_FR: "Aucun soin n'y fait ; seule la magie qui relève les morts vous ramène.",
  }),
  {
    id: 1286,
    nom_EN: 'Dying',
    nom_FR: 'Mourant',
    resume_EN: 'Unconscious below 0 hit points: you lose one each round until you are stable.',
    resume_FR: "Inconscient sous 0 point de vie : vous en perdez un par round jusqu'à être stabilisé.",
    ...gives({}, 'txtCA'),
  },
  {
    id: 1287,
    nom_EN: 'Nauseated',
    nom_FR: 'Nauséeux',
    resume_EN: 'One move action a round; no attacks, spells or concentration.',
    resume_FR: 'Une action de mouvement par round ; ni attaque, ni sort, ni concentration.',
    ...gives({
      txtComb: ['Nauseated - one move action a round', 'Nauséeux - une action de mouvement par round'],
      txtSorts: ['Nauseated - you cannot cast spells', 'Nauséeux - vous ne pouvez pas lancer de sorts'],
    }),
  },
  {
    id: 1288,
    nom_EN: 'Panicked',
    nom_FR: 'Paniqué',
    evolution_de: '1295,1272,',
    resume_EN: 'You drop everything and flee, with -2 on saves and checks.',
    resume_FR: 'Vous lâchez tout et fuyez, avec -2 aux sauvegardes et aux tests.',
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
  {
    id: 1289,
    nom_EN: 'Paralyzed',
    nom_FR: 'Paralysé',
    resume_EN: 'Frozen and helpless, with Strength and Dexterity 0; only your mind acts.',
    resume_FR: 'Figé et sans défense, avec 0 en Force et en Dextérité ; seul votre esprit agit.',
  },
  told('txtCA', {
    id: 1290,
    nom_EN: 'Petrified',
    nom_FR: 'Pétrifié',
    resume_EN: 'Turned to stone, and as good as unconscious.',
    resume_FR: 'Changé en pierre, et comme inconscient.',
  }),
  {
    id: 1291,
    nom_EN: 'Flat-Footed',
    nom_FR: 'Pris au dépourvu',
    resume_EN: 'Not ready yet: no Dexterity bonus to AC and no attacks of opportunity.',
    resume_FR: "Pas encore prêt : ni bonus de Dextérité à la CA, ni attaque d'opportunité.",
  },
  {
    id: 1292,
    nom_EN: 'Cowering',
    nom_FR: 'Recroquevillé',
    resume_EN: 'Too afraid to act: -2 and no Dexterity bonus to AC.',
    resume_FR: 'Trop effrayé pour agir : -2 et pas de bonus de Dextérité à la CA.',
    ...gives({ CA_aut: -2, txtComb: ['Cowering - you cannot act', 'Recroquevillé - vous ne pouvez pas agir'] }),
  },
  told('txtCA', {
    id: 1293,
    nom_EN: 'Bleed',
    nom_FR: 'Saignement',
    resume_EN: 'You take damage at the start of each turn, until any healing or a DC 15 Heal check.',
    resume_FR:
      "Vous subissez des dégâts au début de chaque tour, jusqu'à un soin ou un test de Premiers secours DD 15.",
  }),
  {
    id: 1294,
    nom_EN: 'Helpless',
    nom_FR: 'Sans défense',
    resume_EN: 'At the mercy of your foes: Dexterity 0, and open to a coup de grace.',
    resume_FR: 'À la merci de vos ennemis : Dextérité 0, et exposé à un coup de grâce.',
    ...gives({
      txtCA: [
        'Helpless - -4 against melee attacks; you can be given a coup de grace',
        'Sans défense - -4 contre les attaques au corps à corps ; on peut vous porter un coup de grâce',
      ],
    }),
  },
  {
    id: 1295,
    nom_EN: 'Shaken',
    nom_FR: 'Secoué',
    resume_EN: '-2 on attacks, saves and checks.',
    resume_FR: '-2 aux attaques, aux sauvegardes et aux tests.',
    ...gives({ test_de_carac: -2, JS_aut: -2, attaque_aut: -2, comp_glob_aut: -2 }),
  },
  told('txtCA', {
    id: 1296,
    nom_EN: 'Stable',
    nom_FR: 'Stable',
    resume_EN: 'Still below 0 hit points, but losing no more.',
    resume_FR: "Toujours sous 0 point de vie, mais vous n'en perdez plus.",
  }),
  told('txtCA', {
    id: 1297,
    nom_EN: 'Energy Drained',
    nom_FR: "Victime d'absorption d'énergie",
    resume_EN: 'Life has been drawn from you: switch on Negative levels with their number.',
    resume_FR: 'On a aspiré votre vie : activez Niveaux négatifs avec leur nombre.',
  }),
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
    resume_EN:
      'Each gives -1 on attacks, saves, checks, CMD and caster level, and takes 5 hit points. As many as your level kill you.',
    resume_FR:
      'Chacun donne -1 aux attaques, aux sauvegardes, aux tests, au DMD et au NLS, et retire 5 points de vie. Autant que votre niveau vous tuent.',
    ...gives(
      {},
      'attaque_aut',
      'comp_glob_aut',
      'PV',
      'BMO_aut',
      'DMD_aut',
      'initiative_aut',
      'JS_aut',
      'NLS_RM',
      'txtComb',
      'txtSorts',
    ),
  },
];

/**
 * Completes the rows with what they share, keeping their order. The defaults stand before the
 * spread, so a row that sets its own type or activation_utile keeps it; with the spread first, the
 * defaults would overwrite such a choice. Shaken, for instance, comes out as type 'etat',
 * activation_utile true, then id 1295 with its names and penalties. Each result is a new object,
 * so rows itself stays unchanged, and the return annotation has the merged literal checked against
 * PouvoirRow here. Ids are not compared, so a repeated one would pass unnoticed.
 */
export const conditions = rows.map((row): PouvoirRow => ({ type: 'etat', activation_utile: true, ...row }));
