/*
 * Builds one flat list of racial trait rows, in English and French, for the races numbered 1 to 7.
 * Each race constant is the result of race(), which stamps shared fields on two literal lists: the
 * standard traits, then the alternates that point back to them by id. Where a row has game values
 * or notes, they go through always(). The rows for a gnome's obsession are generated instead, one
 * for each Craft or Profession choice. The final array joins these parts when the module loads, so
 * the constants have to be declared above it.
 */
import type { PouvoirRow } from '../../model/pouvoir';
import { always } from './effects';
import { craftChoices, professionChoices, type SkillChoice } from './skill-choices';

/** The traits of one race; an alternate trait names the standard ones that it replaces. */
function race(number: number, standard: readonly PouvoirRow[], alternate: readonly PouvoirRow[]): PouvoirRow[] {
  // Both race fields get the same number here, while obsessions() sets just race_du_trait_racial2.
  // That keeps a trait apart from its per-skill choices: gnome trait 112 carries 4 in both fields,
  // but an Obsessive row with its skill in brackets carries 4 in the second one alone. Keep the
  // difference when adding rows of either kind. The object is made once per call and its fields
  // are copied into each row.
  const shared = { type: 'trait racial', race_du_trait_racial: number, race_du_trait_racial2: number };
  // The row is spread last in both maps, so a field written in a row wins over the shared one, and
  // a standard row could even turn trait_de_base off. For alternates race() leaves trait_de_base
  // out instead of setting it to false. Trait 43, for example, ends up with type 'trait racial', 1
  // in both race fields, trait_de_base true, and then its own id, names and summaries. The input
  // rows are not changed, and an empty list adds nothing.
  return [
    ...standard.map((row) => ({ ...shared, trait_de_base: true, ...row })),
    ...alternate.map((row) => ({ ...shared, ...row })),
  ];
}

/**
 * Integrated and Sociable both name 74, so either one costs Adaptability, and a new id for that
 * row would have to be copied into both. Multitalented, Adaptability and Elf Blood have no
 * always() call; their effect is told by the summaries alone. Notes such as txtJS and txtComp are
 * pairs with English first and French second, so the order inside the pair matters. Elven
 * Immunities writes its +2 as a note because it holds against enchantments alone, unlike the
 * halflings' JS_aut, which stands for a bonus on all saves.
 */
const halfElf = race(
  1,
  [
    {
      id: 43,
      nom_EN: 'Multitalented',
      nom_FR: 'Talents multiples',
      resume_EN: 'You have two favored classes.',
      resume_FR: 'Vous avez deux classes de prédilection.',
    },
    {
      id: 74,
      nom_EN: 'Adaptability',
      nom_FR: 'Adaptabilité',
      resume_EN: 'You gain Skill Focus for a skill of your choice.',
      resume_FR: 'Vous obtenez le don Talent pour une compétence de votre choix.',
    },
    {
      id: 75,
      nom_EN: 'Elven Immunities',
      nom_FR: 'Immunités elfiques',
      resume_EN: 'Immune to magic sleep; +2 on saves against enchantments.',
      resume_FR: "Immunité contre le sommeil magique ; +2 aux jets de sauvegarde contre l'enchantement.",
      ...always({
        imm_sommeil: true,
        txtJS: ['Enchantment spells and effects - +2 (racial)', "Sorts et effets d'enchantement - +2 (racial)"],
      }),
    },
    {
      id: 76,
      nom_EN: 'Elf Blood',
      nom_FR: 'Sang elfique',
      resume_EN: 'You count as an elf and as a human.',
      resume_FR: 'Vous comptez comme un elfe et comme un humain.',
    },
    {
      id: 77,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
  ],
  [
    {
      id: 82,
      nom_EN: 'Integrated',
      nom_FR: 'Intégré',
      trait_remplace1: 74,
      resume_EN: '+1 on Bluff, Disguise and Knowledge (local) checks.',
      resume_FR: '+1 aux tests de Bluff, de Déguisement et de Connaissances (folklore local).',
      ...always({ bluff_rac: 1, deguisement_rac: 1, connaissances_folklore_local_rac: 1 }),
    },
    {
      id: 83,
      nom_EN: 'Sociable',
      nom_FR: 'Sociable',
      trait_remplace1: 74,
      resume_EN: 'You can try a second time to improve an attitude that a failed Diplomacy check left unchanged.',
      resume_FR: "Vous pouvez tenter une seconde fois d'améliorer une attitude après un test de Diplomatie raté.",
      ...always({
        txtComp: [
          'Diplomacy - you can retry once after a failed attempt to improve an attitude',
          "Diplomatie - vous pouvez réessayer une fois après avoir échoué à améliorer l'attitude de quelqu'un",
        ],
      }),
    },
  ],
);

/**
 * Bestial gives up Orc Ferocity (86) and Rock Climber gives up Intimidating (84), so the two
 * alternates do not compete for the same standard trait. Orc Ferocity sets capacite_def and
 * utilisations_quotidiennes in the row itself, since race() adds neither. Weapon Familiarity lists
 * its weapons as '51,58,', a string with a comma after each number, and a new number should follow
 * the same form. The other half of its summary, orc weapons counting as martial, is told in words
 * and has no field in the row.
 */
const halfOrc = race(
  2,
  [
    {
      id: 84,
      nom_EN: 'Intimidating',
      nom_FR: 'Intimidant',
      resume_EN: '+2 on Intimidate checks.',
      resume_FR: "+2 aux tests d'Intimidation.",
      ...always({ intimidation_rac: 2 }),
    },
    {
      id: 85,
      nom_EN: 'Orc Blood',
      nom_FR: 'Sang orque',
      resume_EN: 'You count as an orc and as a human.',
      resume_FR: 'Vous comptez comme un orque et comme un humain.',
    },
    {
      id: 86,
      nom_EN: 'Orc Ferocity',
      nom_FR: 'Férocité orque',
      capacite_def: true,
      utilisations_quotidiennes: true,
      resume_EN: 'Once per day, you can fight on for one round after your hit points fall below 0.',
      resume_FR: 'Une fois par jour, vous pouvez vous battre un round de plus quand vos points de vie passent sous 0.',
      ...always({
        txtComb: [
          'Orc Ferocity - 1/d: below 0 hit points, you act one more round as if disabled',
          'Férocité orque - 1/j : sous 0 point de vie, vous agissez encore un round comme si vous étiez hors de combat',
        ],
      }),
    },
    {
      id: 87,
      nom_EN: 'Weapon Familiarity (Orcs)',
      nom_FR: 'Armes familières (orques)',
      resume_EN: 'Proficient with greataxes and falchions; orc weapons are martial weapons for you.',
      resume_FR:
        'Formé au maniement des grandes haches et des cimeterres à deux mains ; les armes orques sont pour vous des armes de guerre.',
      ...always({ exp_armes: '51,58,' }),
    },
  ],
  [
    {
      id: 88,
      nom_EN: 'Bestial',
      nom_FR: 'Bestial',
      trait_remplace1: 86,
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 92,
      nom_EN: 'Rock Climber',
      nom_FR: 'Grimpeur',
      trait_remplace1: 84,
      resume_EN: '+1 on Acrobatics and Climb checks.',
      resume_FR: "+1 aux tests d'Acrobaties et d'Escalade.",
      ...always({ acrobaties_rac: 1, escalade_rac: 1 }),
    },
  ],
);

/**
 * Both alternates name 99, so each costs the whole of Elven Magic: the NLS_RM bonus of 2 and the
 * Spellcraft note. The Spellcraft +2 is a note because it holds just for identifying magic items,
 * and a plain number could not express that condition. Elven Immunities and Keen Senses repeat the
 * half-elf rows 75 and 77 under their own ids, 98 and 100, because each row belongs to one race; a
 * change of wording or value has to be made in both places.
 */
const elf = race(
  3,
  [
    {
      id: 98,
      nom_EN: 'Elven Immunities',
      nom_FR: 'Immunités elfiques',
      resume_EN: 'Immune to magic sleep; +2 on saves against enchantments.',
      resume_FR: "Immunité contre le sommeil magique ; +2 aux jets de sauvegarde contre l'enchantement.",
      ...always({
        imm_sommeil: true,
        txtJS: ['Enchantment spells and effects - +2 (racial)', "Sorts et effets d'enchantement - +2 (racial)"],
      }),
    },
    {
      id: 99,
      nom_EN: 'Elven Magic',
      nom_FR: 'Magie elfique',
      resume_EN:
        '+2 on caster level checks to overcome spell resistance and on Spellcraft checks to identify magic items.',
      resume_FR:
        "+2 aux tests de niveau de lanceur de sorts contre la résistance à la magie et aux tests d'Art de la magie pour identifier des objets magiques.",
      ...always({
        NLS_RM: 2,
        txtComp: [
          'Spellcraft - +2 (racial) to identify magic items',
          'Art de la magie - +2 (racial) pour identifier des objets magiques',
        ],
      }),
    },
    {
      id: 100,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 101,
      nom_EN: 'Weapon Familiarity (Elves)',
      nom_FR: 'Armes familières (elfes)',
      resume_EN: 'Proficient with bows, longswords and rapiers; elven weapons are martial weapons for you.',
      resume_FR:
        'Formé au maniement des arcs, des épées longues et des rapières ; les armes elfiques sont pour vous des armes de guerre.',
      ...always({ exp_armes: '42,47,65,66,67,68,' }),
    },
  ],
  [
    {
      id: 107,
      nom_EN: 'Eternal Grudge',
      nom_FR: 'Rancune éternelle',
      trait_remplace1: 99,
      resume_EN: '+1 on attack rolls against dwarves and orcs.',
      resume_FR: "+1 aux jets d'attaque contre les nains et les orques.",
      ...always({
        txtComb: [
          'Eternal Grudge - +1 (racial) on attack rolls against dwarves and orcs',
          "Rancune éternelle - +1 (racial) aux jets d'attaque contre les nains et les orques",
        ],
      }),
    },
    {
      id: 108,
      nom_EN: 'Silent Hunter',
      nom_FR: 'Traqueur silencieux',
      trait_remplace1: 99,
      resume_EN: 'Moving costs you 5 less on Stealth checks, and you can hide while running at -20.',
      resume_FR:
        'Se déplacer vous coûte 5 de moins aux tests de Discrétion, et vous pouvez vous cacher en courant à -20.',
      ...always({
        txtComp: [
          'Stealth - penalty for moving reduced by 5; possible while running at -20',
          'Discrétion - malus de déplacement réduit de 5 ; possible en courant à -20',
        ],
      }),
    },
  ],
);

/**
 * Both alternates cost two standard traits, Defensive Training (109) and Hatred (110), hence
 * trait_remplace1 and trait_remplace2. Eternal Hope packs three notes into one string with ' ## '
 * between them; the English and French strings need the same notes in the same order. Gnome Magic
 * passes an empty object and the field name pou_mag, since its powers depend on Charisma and no
 * fixed value is written in the row. Obsessive has no bonus of its own: the +2 sits in the rows
 * from obsessions(), whose French names must begin with this trait's.
 */
const gnome = race(
  4,
  [
    {
      id: 109,
      nom_EN: 'Defensive Training',
      nom_FR: 'Entraînement défensif',
      capacite_def: true,
      resume_EN: '+4 dodge bonus to AC against giants.',
      resume_FR: "Bonus d'esquive de +4 à la CA contre les géants.",
      ...always({ txtCA: ['Giants - +4 (dodge)', 'Géants - +4 (esquive)'] }),
    },
    {
      id: 110,
      nom_EN: 'Hatred',
      nom_FR: 'Haine',
      resume_EN: '+1 on attack rolls against reptilian humanoids and goblinoids.',
      resume_FR: "+1 aux jets d'attaque contre les humanoïdes reptiliens et les gobelinoïdes.",
      ...always({
        txtComb: [
          'Hatred - +1 (racial) on attack rolls against reptilian humanoids and goblinoids',
          "Haine - +1 (racial) aux jets d'attaque contre les humanoïdes reptiliens et les gobelinoïdes",
        ],
      }),
    },
    {
      id: 111,
      nom_EN: 'Gnome Magic',
      nom_FR: 'Magie gnome',
      resume_EN:
        'Your illusions are harder to resist by 1. With Charisma 11 or more, you can use dancing lights, ghost sound, prestidigitation and speak with animals once per day each.',
      resume_FR:
        'Le DD de vos illusions augmente de 1. Avec un Charisme de 11 ou plus, vous utilisez une fois par jour chacun lumières dansantes, son imaginaire, prestidigitation et communication avec les animaux.',
      ...always({}, 'pou_mag'),
    },
    {
      id: 112,
      nom_EN: 'Obsessive',
      nom_FR: 'Obsession',
      resume_EN: '+2 on checks with one Craft or Profession skill of your choice.',
      resume_FR: "+2 aux tests d'une compétence d'Artisanat ou de Profession de votre choix.",
    },
    {
      id: 113,
      nom_EN: 'Illusion Resistance',
      nom_FR: 'Résistance aux illusions',
      resume_EN: '+2 on saves against illusions.',
      resume_FR: '+2 aux jets de sauvegarde contre les illusions.',
      ...always({ txtJS: ['Illusions - +2 (racial)', 'Illusions - +2 (racial)'] }),
    },
    {
      id: 114,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 115,
      nom_EN: 'Weapon Familiarity (Gnomes)',
      nom_FR: 'Armes familières (gnomes)',
      resume_EN: 'Gnome weapons are martial weapons for you.',
      resume_FR: 'Les armes gnomes sont pour vous des armes de guerre.',
    },
  ],
  [
    {
      id: 116,
      nom_EN: 'Gift of Tongues',
      nom_FR: 'Don des langues',
      trait_remplace1: 109,
      trait_remplace2: 110,
      resume_EN: '+1 on Bluff and Diplomacy checks; each rank in Linguistics teaches you one more language.',
      resume_FR:
        '+1 aux tests de Bluff et de Diplomatie ; chaque rang en Linguistique vous apprend une langue de plus.',
      ...always({ bluff_rac: 1, diplomatie_rac: 1 }),
    },
    {
      id: 118,
      nom_EN: 'Eternal Hope',
      nom_FR: 'Espoir éternel',
      trait_remplace1: 109,
      trait_remplace2: 110,
      utilisations_quotidiennes: true,
      resume_EN: '+2 on saves against fear and despair; once per day, you can reroll a natural 1.',
      resume_FR:
        'Bonus de +2 aux jets de sauvegarde contre la terreur et le désespoir ; une fois par jour, vous relancez un 1 naturel.',
      ...always({
        txtJS: [
          'Fear effects - +2 (racial) ## Despair effects - +2 (racial) ## Eternal Hope - 1/d: reroll a natural 1 on a d20',
          'Effets de terreur - +2 (racial) ## Effets de désespoir - +2 (racial) ## Espoir éternel - 1/j : relancez un 1 naturel obtenu sur un d20',
        ],
      }),
    },
  ],
);

/**
 * Outrider and Swift as Shadows both name 126, so each costs Sure-Footed. With Outrider, the 2
 * points on Acrobatics and Climb make way for 2 points on Handle Animal and Ride. Swift as Shadows
 * gives a note instead, because it reduces penalties in certain situations and adds nothing to
 * Stealth in general. Halfling Luck and Fearless use different fields for the same reason: +1 on
 * all saves is a number, while +2 against fear is text. The weapon string '24,' keeps its final
 * comma even with a single number.
 */
const halfling = race(
  5,
  [
    {
      id: 123,
      nom_EN: 'Fearless',
      nom_FR: 'Sans peur',
      resume_EN: '+2 on saves against fear.',
      resume_FR: '+2 aux jets de sauvegarde contre la terreur.',
      ...always({ txtJS: ['Fear effects - +2 (racial)', 'Effets de terreur - +2 (racial)'] }),
    },
    {
      id: 124,
      nom_EN: 'Halfling Luck',
      nom_FR: 'Chance des halfelins',
      resume_EN: '+1 on all saves.',
      resume_FR: '+1 à tous les jets de sauvegarde.',
      ...always({ JS_aut: 1 }),
    },
    {
      id: 125,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 126,
      nom_EN: 'Sure-Footed',
      nom_FR: 'Pied sûr',
      resume_EN: '+2 on Acrobatics and Climb checks.',
      resume_FR: "+2 aux tests d'Acrobaties et d'Escalade.",
      ...always({ acrobaties_rac: 2, escalade_rac: 2 }),
    },
    {
      id: 127,
      nom_EN: 'Weapon Familiarity (Halflings)',
      nom_FR: 'Armes familières (halfelins)',
      resume_EN: 'Proficient with slings; halfling weapons are martial weapons for you.',
      resume_FR: 'Formé au maniement de la fronde ; les armes halfelines sont pour vous des armes de guerre.',
      ...always({ exp_armes: '24,' }),
    },
  ],
  [
    {
      id: 128,
      nom_EN: 'Outrider',
      nom_FR: 'Cavalier émérite',
      trait_remplace1: 126,
      resume_EN: '+2 on Handle Animal and Ride checks.',
      resume_FR: "+2 aux tests de Dressage et d'Équitation.",
      ...always({ dressage_rac: 2, equitation_rac: 2 }),
    },
    {
      id: 129,
      nom_EN: 'Swift as Shadows',
      nom_FR: 'Discret comme une ombre',
      trait_remplace1: 126,
      resume_EN: 'Moving costs you 5 less on Stealth checks, sniping 10 less.',
      resume_FR: 'Se déplacer vous coûte 5 de moins aux tests de Discrétion, tirer embusqué 10 de moins.',
      ...always({
        txtComp: [
          'Stealth - penalty for moving reduced by 5, for sniping by 10',
          'Discrétion - malus de déplacement réduit de 5, de tir embusqué réduit de 10',
        ],
      }),
    },
  ],
);

/**
 * Both alternates name 72, so each costs the extra skill points. Heart of the Wilderness passes
 * survie_rac and constit_mort as names without numbers, because half a level is not a fixed
 * amount: it is 2 at level 4 and 5 at level 10. Its +5 to stabilize is fixed and is written out as
 * a note. Heart of the Fields holds just the daily part; its skill bonus belongs to the rows in
 * trait-choices that repeat the French name 'Au cœur des champs', so a new name has to be given in
 * both places.
 */
const human = race(
  6,
  [
    {
      id: 72,
      nom_EN: 'Skills',
      nom_FR: 'Compétences',
      resume_EN: 'One more skill point per level.',
      resume_FR: 'Un point de compétence de plus par niveau.',
    },
    {
      id: 73,
      nom_EN: 'Bonus Feat',
      nom_FR: 'Don supplémentaire',
      resume_EN: 'One more feat at level 1.',
      resume_FR: 'Un don de plus au niveau 1.',
    },
  ],
  [
    {
      id: 136,
      nom_EN: 'Heart of the Wilderness',
      nom_FR: 'Au cœur de la nature',
      trait_remplace1: 72,
      resume_EN:
        'Half your level on Survival checks and to the hit points below 0 at which you die; +5 on checks to stabilize.',
      resume_FR:
        "La moitié de votre niveau s'ajoute aux tests de Survie et au nombre de points de vie sous 0 qui vous tue ; +5 aux tests de stabilisation.",
      ...always(
        { txtCA: ['Stabilization - +5 (racial)', 'Stabilisation - +5 (racial)'] },
        'survie_rac',
        'constit_mort',
      ),
    },
    {
      id: 137,
      nom_EN: 'Heart of the Fields',
      nom_FR: 'Au cœur des champs',
      trait_remplace1: 72,
      utilisations_quotidiennes: true,
      resume_EN:
        'Half your level on checks with one Craft or Profession skill; once per day, you ignore an effect that would tire you.',
      resume_FR:
        "La moitié de votre niveau s'ajoute aux tests d'une compétence d'Artisanat ou de Profession ; une fois par jour, vous ignorez un effet qui vous fatiguerait.",
      ...always({
        txtJS: [
          'Heart of the Fields - 1/d: ignore an effect that would make you fatigued or exhausted',
          'Au cœur des champs - 1/j : ignorez un effet qui vous rendrait fatigué ou épuisé',
        ],
      }),
    },
  ],
);

/**
 * Each alternate here costs a different standard trait: 147 replaces Hatred (143), 150 replaces
 * Defensive Training (142) and 154 replaces Hardy (144). Deep Warrior repeats capacite_def because
 * nothing is inherited from the row that it replaces. Magic Resistant writes RM as 6, the value at
 * level 1 by its summary (5 + 1), and also passes the name RM, as the amount grows with level.
 * Greed and Stonecunning are notes because their +2 depends on the object examined. Stability
 * needs two fields, as its +4 covers two manoeuvres and not CMD as a whole.
 */
const dwarf = race(
  7,
  [
    {
      id: 140,
      nom_EN: 'Greed',
      nom_FR: 'Avidité',
      resume_EN: '+2 on Appraise checks for nonmagical goods of precious metal or with gems.',
      resume_FR: "+2 aux tests d'Estimation des objets non magiques en métal précieux ou ornés de gemmes.",
      ...always({
        txtComp: [
          'Appraise - +2 (racial) for nonmagical goods of precious metal or with gems',
          'Estimation - +2 (racial) pour les objets non magiques en métal précieux ou ornés de gemmes',
        ],
      }),
    },
    {
      id: 141,
      nom_EN: 'Stonecunning',
      nom_FR: 'Connaissance de la pierre',
      resume_EN: '+2 on Perception checks to notice unusual stonework, which you look for even when only passing by.',
      resume_FR:
        '+2 aux tests de Perception pour remarquer une maçonnerie inhabituelle, que vous cherchez même en ne faisant que passer.',
      ...always({
        txtComp: [
          'Perception - +2 (racial) to notice unusual stonework, checked whenever you pass within 10 feet',
          'Perception - +2 (racial) pour remarquer une maçonnerie inhabituelle, test automatique à 3 m ou moins',
        ],
      }),
    },
    {
      id: 142,
      nom_EN: 'Defensive Training',
      nom_FR: 'Entraînement défensif',
      capacite_def: true,
      resume_EN: '+4 dodge bonus to AC against giants.',
      resume_FR: "Bonus d'esquive de +4 à la CA contre les géants.",
      ...always({ txtCA: ['Giants - +4 (dodge)', 'Géants - +4 (esquive)'] }),
    },
    {
      id: 143,
      nom_EN: 'Hatred',
      nom_FR: 'Haine',
      resume_EN: '+1 on attack rolls against orcs and goblinoids.',
      resume_FR: "+1 aux jets d'attaque contre les orques et les gobelinoïdes.",
      ...always({
        txtComb: [
          'Hatred - +1 (racial) on attack rolls against orcs and goblinoids',
          "Haine - +1 (racial) aux jets d'attaque contre les orques et les gobelinoïdes",
        ],
      }),
    },
    {
      id: 144,
      nom_EN: 'Hardy',
      nom_FR: 'Robuste',
      resume_EN: '+2 on saves against poison, spells and spell-like abilities.',
      resume_FR: '+2 aux jets de sauvegarde contre le poison, les sorts et les pouvoirs magiques.',
      ...always({
        txtJS: [
          'Poison - +2 (racial) ## Spells and spell-like abilities - +2 (racial)',
          'Poison - +2 (racial) ## Sorts et pouvoirs magiques - +2 (racial)',
        ],
      }),
    },
    {
      id: 145,
      nom_EN: 'Stability',
      nom_FR: 'Stabilité',
      resume_EN: '+4 to CMD against bull rush and trip while you stand on the ground.',
      resume_FR: '+4 au DMD contre la bousculade et le croc-en-jambe tant que vous vous tenez au sol.',
      ...always({ bousculade_DMD: 4, croc_en_jambe_DMD: 4 }),
    },
    {
      id: 146,
      nom_EN: 'Weapon Familiarity (Dwarves)',
      nom_FR: 'Armes familières (nains)',
      resume_EN: 'Proficient with battleaxes, heavy picks and warhammers; dwarven weapons are martial weapons for you.',
      resume_FR:
        "Formé au maniement des haches d'armes, des pics de guerre lourds et des marteaux de guerre ; les armes naines sont pour vous des armes de guerre.",
      ...always({ exp_armes: '44,45,46,' }),
    },
  ],
  [
    {
      id: 147,
      nom_EN: 'Ancient Enmity',
      nom_FR: 'Ancienne inimitié',
      trait_remplace1: 143,
      resume_EN: '+1 on attack rolls against elves.',
      resume_FR: "+1 aux jets d'attaque contre les elfes.",
      ...always({
        txtComb: [
          'Ancient Enmity - +1 (racial) on attack rolls against elves',
          "Ancienne inimitié - +1 (racial) aux jets d'attaque contre les elfes",
        ],
      }),
    },
    {
      id: 150,
      nom_EN: 'Deep Warrior',
      nom_FR: 'Guerrier des profondeurs',
      trait_remplace1: 142,
      capacite_def: true,
      resume_EN: '+2 dodge bonus to AC against aberrations and +2 on checks to grapple them.',
      resume_FR: "Bonus d'esquive de +2 à la CA contre les aberrations et +2 aux tests de lutte contre elles.",
      ...always({
        txtCA: ['Aberrations - +2 (dodge)', 'Aberrations - +2 (esquive)'],
        txtMan: ['Grapple - +2 (racial) against aberrations', 'Lutte - +2 (racial) contre les aberrations'],
      }),
    },
    {
      id: 154,
      nom_EN: 'Magic Resistant',
      nom_FR: 'Résistant à la magie',
      trait_remplace1: 144,
      resume_EN: 'Spell resistance 5 + your level, but -2 on concentration checks for arcane spells.',
      resume_FR: 'Résistance à la magie de 5 + votre niveau, mais -2 aux tests de concentration des sorts profanes.',
      ...always({ RM: 6, concentration_profane: -2 }, 'RM'),
    },
  ],
);

/** What a gnome can be obsessed with. The wizard finds these by the name of the trait. */
function obsessions(firstId: number, choices: readonly SkillChoice[]): PouvoirRow[] {
  // The id is firstId plus the place in the list, not the id of the skill choice, which is left
  // out of the destructuring. The third Craft choice, at place 2, gets 867 + 2 = 869. Inserting or
  // removing a choice therefore shifts the ids of those after it. The key of the bonus is computed
  // from the skill, which gives the same _rac ending as the fields written by hand above.
  // 'Obsession' has to match the French name of trait 112, and the 4 has to match the number
  // passed to race() for gnomes.
  return choices.map(({ skill, nom_EN, nom_FR }, place) => ({
    id: firstId + place,
    nom_EN: `Obsessive [${nom_EN}]`,
    nom_FR: `Obsession [${nom_FR}]`,
    type: 'trait racial',
    race_du_trait_racial2: 4,
    ...always({ [`${skill}_rac`]: 2 }),
  }));
}

/**
 * The two bases leave limited room for growth. Craft rows start at 867, and trait-choices begins
 * its own ids at 890, so 23 Craft choices fit, 867 to 889, before the numbers would meet.
 * Profession rows start at 900 and the next base there is 930, which leaves 30 places. Soothsayer
 * is not among professionChoices, so no obsession is made for it. The races stand in the order of
 * their numbers, 1 to 7, and the generated rows come last.
 */
export const racialTraits: readonly PouvoirRow[] = [
  ...halfElf,
  ...halfOrc,
  ...elf,
  ...gnome,
  ...halfling,
  ...human,
  ...dwarf,
  ...obsessions(867, craftChoices),
  ...obsessions(900, professionChoices),
];
