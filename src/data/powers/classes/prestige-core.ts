import type { PouvoirRow } from '../../../model/pouvoir';
import { skillRows } from '../../skills';
import { gives, granting } from '../effects';
import { attack, choices, daily, defence, features, namesake } from '../features';

/** Craft, Knowledge, Perform and Profession as a whole */
const skillGroups = [93, 94, 95, 96];

/** What the prestige classes of the core rules give. */
export const corePrestigePowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4022, nom_EN: 'Enhance Arrows (magic)', nom_FR: 'Flèche magique (magie)', ...attack },
    { id: 4023, nom_EN: 'Enhance Arrows', nom_FR: 'Flèche magique', ...attack },
    { id: 4024, nom_EN: 'Enhance Arrows (elemental)', nom_FR: 'Flèche magique (élémentaire)', ...attack },
    { id: 4025, nom_EN: 'Enhance Arrows (distance)', nom_FR: 'Flèche magique (distance)', ...attack },
    { id: 4026, nom_EN: 'Enhance Arrows (elemental burst)', nom_FR: 'Flèche magique (énergie intense)', ...attack },
    { id: 4027, nom_EN: 'Enhance Arrows (aligned)', nom_FR: 'Flèche magique (alignement)', ...attack },
    {
      id: 4028,
      nom_EN: 'Imbue Arrow',
      nom_FR: 'Flèche imprégnée',
      ...attack,
      ...gives({
        txtComb: [
          'Imbue Arrow - you can place an area spell on an arrow, which bursts where the arrow strikes',
          'Flèche imprégnée - vous pouvez placer un sort de zone sur une flèche : il éclate là où elle frappe',
        ],
      }),
    },
    { id: 4033, nom_EN: 'Enhance Arrows (flaming)', nom_FR: 'Flèche magique (feu)', ...attack, activation_utile: true },
    { id: 4034, nom_EN: 'Enhance Arrows (frost)', nom_FR: 'Flèche magique (froid)', ...attack, activation_utile: true },
    {
      id: 4035,
      nom_EN: 'Enhance Arrows (shock)',
      nom_FR: 'Flèche magique (foudre)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4036,
      nom_EN: 'Enhance Arrows (flaming burst)',
      nom_FR: 'Flèche magique (feu intense)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4037,
      nom_EN: 'Enhance Arrows (icy burst)',
      nom_FR: 'Flèche magique (froid intense)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4038,
      nom_EN: 'Enhance Arrows (shocking burst)',
      nom_FR: 'Flèche magique (foudre intense)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4039,
      nom_EN: 'Enhance Arrows (anarchic)',
      nom_FR: 'Flèche magique (anarchique)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4040,
      nom_EN: 'Enhance Arrows (axiomatic)',
      nom_FR: 'Flèche magique (axiomatique)',
      ...attack,
      activation_utile: true,
    },
    { id: 4041, nom_EN: 'Enhance Arrows (holy)', nom_FR: 'Flèche magique (sainte)', ...attack, activation_utile: true },
    {
      id: 4042,
      nom_EN: 'Enhance Arrows (unholy)',
      nom_FR: 'Flèche magique (impie)',
      ...attack,
      activation_utile: true,
    },
    { id: 4046, nom_EN: 'True Death', nom_FR: 'Vraie mort' },
    {
      id: 4048,
      ...namesake('Hide in Plain Sight', 'Dissimulation', 'assassin', 'assassin'),
      ...gives({
        txtComp: [
          'Hide in Plain Sight - within 10 feet of dim light, you can hide even while watched',
          "Dissimulation - à 3 m ou moins d'une lumière faible, vous pouvez vous cacher même si l'on vous observe",
        ],
      }),
    },
    { id: 4050, nom_EN: 'Angel of Death', nom_FR: 'Ange de la mort', ...daily },
    {
      id: 4052,
      nom_EN: 'Spell Critical',
      nom_FR: 'Sort critique',
      ...attack,
      ...gives({
        txtComb: [
          'Spell Critical - after a confirmed critical hit, you can cast a spell on its victim as a swift action',
          'Sort critique - après un coup critique confirmé, vous pouvez lancer un sort sur sa victime par une action rapide',
        ],
      }),
    },
    { id: 4059, nom_EN: 'Epic Tales', nom_FR: 'Sagas épiques' },
    { id: 4061, nom_EN: 'Inspire Action', nom_FR: "Inspiration à l'action" },
    { id: 4062, nom_EN: 'Call Down the Legends', nom_FR: 'Appel des légendes', ...daily },
    {
      id: 4063,
      nom_EN: 'Greater Epic Tales',
      nom_FR: 'Sagas épiques supérieures',
      ...gives({
        txtComb: [
          'Greater Epic Tales - who reads your epic tale aloud spreads its effect to others',
          "Sagas épiques supérieures - qui lit votre saga à voix haute en étend les effets à d'autres",
        ],
      }),
    },
    { id: 4064, nom_EN: 'Lay of the Exalted Dead', nom_FR: 'Lai des morts glorieux', ...daily },
    { id: 4080, nom_EN: 'Breath Weapon', nom_FR: 'Souffle', ...attack, ...daily },
    { id: 4083, ...namesake('Wings', 'Ailes', 'dragon disciple', 'disciple draconien') },
    {
      id: 8245,
      ...namesake('Hide in Plain Sight', 'Dissimulation', 'shadowdancer', 'maître des ombres'),
      ...gives({
        txtComp: [
          'Hide in Plain Sight - within 10 feet of dim light, you can hide even while watched',
          "Dissimulation - à 3 m ou moins d'une lumière faible, vous pouvez vous cacher même si l'on vous observe",
        ],
      }),
    },
    { id: 4211, nom_EN: 'Summon Shadow', nom_FR: "Convocation d'ombre" },
    { id: 4215, nom_EN: 'Shadow Jump', nom_FR: "Saut d'ombre", ...daily },
    {
      id: 4217,
      nom_EN: 'Shadow Master',
      nom_FR: 'Seigneur des ombres',
      ...defence,
      ...gives({
        txtComb: [
          'Shadow Master - in dim light: damage reduction 10/-, +2 (luck) on saving throws, and your critical hits blind',
          'Seigneur des ombres - sous une lumière faible : réduction de dégâts 10/-, +2 (chance) aux jets de sauvegarde, et vos coups critiques aveuglent',
        ],
      }),
    },
    { id: 4221, nom_EN: 'Ranged Legerdemain', nom_FR: 'Escamotage à distance' },
    { id: 4224, nom_EN: 'Invisible Thief', nom_FR: 'Voleur invisible', ...daily },
    { id: 4226, nom_EN: 'Combined Spells', nom_FR: 'Sorts combinés', ...attack },
    { id: 4227, nom_EN: 'Spell Synthesis', nom_FR: 'Synthèse des sorts', ...attack, ...daily },
  ]),
  ...features('Mag', [
    { id: 4029, nom_EN: 'Seeker Arrow', nom_FR: 'Flèche chercheuse', ...attack, ...daily },
    { id: 4030, nom_EN: 'Phase Arrow', nom_FR: 'Flèche de phase', ...attack, ...daily },
    { id: 4031, nom_EN: 'Hail of Arrows', nom_FR: 'Pluie de flèches', ...attack, ...daily },
    { id: 4032, nom_EN: 'Arrow of Death', nom_FR: 'Flèche de mort', ...attack },
    { id: 4082, nom_EN: 'Dragon Form', nom_FR: 'Forme de dragon', ...daily },
    { id: 4210, nom_EN: 'Shadow Illusion', nom_FR: "Illusion d'ombre", ...daily },
    { id: 4214, nom_EN: 'Shadow Call', nom_FR: "Appel de l'ombre", ...daily },
    { id: 4216, nom_EN: 'Shadow Power', nom_FR: "Pouvoir de l'ombre", ...daily },
  ]),
  ...features('Ext', [
    { id: 4043, nom_EN: 'Death Attack', nom_FR: 'Attaque mortelle', ...attack },
    { id: 4044, nom_EN: 'Save Bonus Against Poison', nom_FR: 'Bonus aux sauvegardes contre le poison', ...defence },
    { id: 4045, nom_EN: 'Hidden Weapons', nom_FR: 'Armes dissimulées' },
    {
      id: 4047,
      nom_EN: 'Quiet Death',
      nom_FR: 'Mort discrète',
      ...attack,
      ...gives({
        txtComb: [
          'Quiet Death - when a death attack kills in a surprise round, a Stealth check keeps others from noticing it',
          "Mort discrète - quand une attaque mortelle tue pendant un round de surprise, un test de Discrétion évite d'être remarqué",
        ],
      }),
    },
    { id: 4049, nom_EN: 'Swift Death', nom_FR: 'Mort rapide', ...daily },
    { id: 4051, nom_EN: 'Diverse Training', nom_FR: 'Entraînement diversifié' },
    { id: 4053, nom_EN: 'Deep Pockets', nom_FR: 'Poches profondes' },
    { id: 4054, nom_EN: 'Master Scribe', nom_FR: 'Maître scribe' },
    { id: 4055, nom_EN: 'Deep Pockets (encumbrance)', nom_FR: 'Poches profondes (encombrement)' },
    { id: 4056, nom_EN: 'Live to Tell the Tale', nom_FR: 'Survivre pour le raconter', ...daily },
    { id: 4057, nom_EN: 'Pathfinding', nom_FR: 'Découverte des sentiers' },
    {
      id: 4058,
      nom_EN: 'Improved Aid',
      nom_FR: 'Aide améliorée',
      ...gives({
        txtComb: [
          'Improved Aid - aiding another grants +4 instead of +2',
          "Aide améliorée - aider quelqu'un accorde +4 au lieu de +2",
        ],
      }),
    },
    { id: 4060, nom_EN: 'Whispering Campaign', nom_FR: 'Rumeurs' },
    { id: 4076, nom_EN: 'Natural Armor Increase', nom_FR: "Augmentation de l'armure naturelle" },
    { id: 4077, nom_EN: 'Ability Boost', nom_FR: 'Augmentation de caractéristique' },
    { id: 4079, nom_EN: 'Dragon Bite', nom_FR: 'Morsure de dragon', ...attack },
    { id: 4081, nom_EN: 'Blindsense', nom_FR: 'Perception aveugle' },
    { id: 4084, nom_EN: 'Canny Defense', nom_FR: 'Défense astucieuse', ...defence },
    { id: 4085, nom_EN: 'Precise Strike', nom_FR: 'Frappe précise', ...attack },
    { id: 4086, nom_EN: 'Improved Reaction', nom_FR: 'Réaction améliorée' },
    {
      id: 4087,
      nom_EN: 'Parry',
      nom_FR: 'Parade',
      ...defence,
      ...gives({
        txtCA: [
          'Parry - in a full attack, you can give up an attack to parry one against you or an adjacent ally',
          "Parade - lors d'une attaque à outrance, vous pouvez renoncer à une attaque pour en parer une contre vous ou un allié adjacent",
        ],
      }),
    },
    { id: 4088, nom_EN: 'Enhanced Mobility', nom_FR: 'Mobilité accrue', ...defence },
    { id: 4089, nom_EN: 'Grace', nom_FR: 'Grâce du duelliste', ...defence },
    {
      id: 4090,
      nom_EN: 'Riposte',
      ...attack,
      ...gives({
        txtComb: [
          'Riposte - a successful parry earns you an attack of opportunity',
          "Riposte - une parade réussie vous donne droit à une attaque d'opportunité",
        ],
      }),
    },
    {
      id: 4091,
      nom_EN: 'Acrobatic Charge',
      nom_FR: 'Charge acrobatique',
      ...attack,
      ...gives({
        txtComb: [
          'Acrobatic Charge - you can charge over difficult terrain',
          'Charge acrobatique - vous pouvez charger en terrain difficile',
        ],
      }),
    },
    { id: 4092, nom_EN: 'Elaborate Defense', nom_FR: 'Défense élaborée', ...defence },
    {
      id: 4093,
      nom_EN: 'No Retreat',
      nom_FR: 'Pas de retraite',
      ...attack,
      ...gives({
        txtComb: [
          'No Retreat - an adjacent foe that withdraws provokes an attack of opportunity',
          "Pas de retraite - un ennemi adjacent qui bat en retraite provoque une attaque d'opportunité",
        ],
      }),
    },
    {
      id: 4094,
      nom_EN: 'Crippling Critical',
      nom_FR: 'Critique handicapant',
      ...attack,
      ...gives({
        txtComb: [
          'Crippling Critical - your critical hits also hamper their victim: slower, weaker, clumsier or bleeding',
          'Critique handicapant - vos coups critiques handicapent aussi leur victime : plus lente, plus faible, plus maladroite ou en sang',
        ],
      }),
    },
    { id: 4100, nom_EN: 'Secret Health', nom_FR: 'Santé secrète', ...granting('4098,') },
    { id: 4101, nom_EN: 'Secrets of Inner Strength', nom_FR: 'Secrets de la force intérieure', ...granting('4098,') },
    { id: 4102, nom_EN: 'The Lore of True Stamina', nom_FR: 'Savoir de la vraie endurance', ...granting('4098,') },
    {
      id: 4103,
      nom_EN: 'Secret Knowledge of Avoidance',
      nom_FR: "Connaissance secrète de l'évitement",
      ...granting('4098,'),
    },
    { id: 4104, nom_EN: 'Weapon Trick', nom_FR: "Astuce d'arme", ...granting('4098,') },
    { id: 4105, nom_EN: 'Dodge Trick', nom_FR: "Astuce d'esquive", ...defence, ...granting('4098,') },
    { id: 4107, nom_EN: 'Newfound Arcana', nom_FR: 'Arcanes découverts', ...granting('4098,') },
    { id: 4108, nom_EN: 'More Newfound Arcana', nom_FR: 'Nouveaux arcanes découverts', ...granting('4098,') },
    { id: 4201, nom_EN: 'Lore', nom_FR: 'Savoir' },
    {
      id: 4203,
      nom_EN: 'Greater Lore',
      nom_FR: 'Savoir supérieur',
      ...gives({
        txtComp: [
          'Greater Lore - +10 on Spellcraft checks to identify magic items',
          "Savoir supérieur - +10 aux tests d'Art de la magie pour identifier des objets magiques",
        ],
      }),
    },
    { id: 4204, nom_EN: 'True Lore', nom_FR: 'Savoir véritable', ...daily },
    { id: 4208, nom_EN: 'Darkvision', nom_FR: 'Vision dans le noir' },
    {
      id: 4212,
      ...namesake('Slippery Mind', 'Esprit fuyant', 'shadowdancer', 'maître des ombres'),
      ...defence,
      ...gives({
        txtJS: [
          'Slippery Mind - one round after a failed save against an enchantment, you can try again once',
          'Esprit fuyant - un round après un échec contre un enchantement, vous pouvez retenter le jet une fois',
        ],
      }),
    },
    { id: 4222, nom_EN: 'Impromptu Sneak Attack', nom_FR: 'Attaque sournoise impromptue', ...attack, ...daily },
    { id: 4223, nom_EN: 'Tricky Spells', nom_FR: 'Sorts astucieux', ...daily },
    { id: 4225, nom_EN: 'Surprise Spells', nom_FR: 'Sorts surprises' },
  ]),
  ...choices('Ext', [
    { id: 4078, ...namesake('Bloodline Feat', 'Don de lignage', 'dragon disciple', 'disciple draconien') },
    { id: 4098, nom_EN: 'Secret', particularite: true },
    { id: 4099, nom_EN: 'Instant Mastery', nom_FR: 'Maîtrise instantanée', ...granting('4098,') },
    { id: 4106, nom_EN: 'Applicable Knowledge', nom_FR: 'Savoir applicable', ...granting('4098,') },
    { id: 4202, nom_EN: 'Bonus Language', nom_FR: 'Langue supplémentaire', se_cumule: true },
    { id: 4209, nom_EN: 'Rogue Talent', nom_FR: 'Talent de roublard' },
  ]),
  // Four ranks in one skill: the id is that of the skill behind 4108
  ...features(
    'Ext',
    skillRows
      .filter(({ id }) => !skillGroups.includes(id))
      .map(({ id, nom_EN, nom_FR = nom_EN }) => ({
        id: 4108 + id,
        nom_EN: `Instant Mastery [${nom_EN}]`,
        nom_FR: `Maîtrise instantanée [${nom_FR}]`,
      })),
  ),
];
