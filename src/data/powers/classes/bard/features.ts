/*
 * Lists what bards gain as bilingual rows, spread into one flat array from calls that group them
 * by nature and by kind: features, choices and effects. Performances that touch other creatures
 * can need two rows: Satire is 6124 for the bard who performs and 6128, with type activeDon, for
 * whoever suffers it and enters the bard's number. Mockery, Careful Teamwork, the greater
 * Stealspell and Dweomercraft are paired in the same way, so a change of rule or wording belongs
 * in both rows of a pair. The Battle Dance variants are separate rows as well, because they
 * benefit the dancer alone.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, choices, daily, defence, effects, features, namesake, onAttacks, performance } from '../../features';

/**
 * One text shared by Arcane Insight (6144) and Master of Deception (6153), so an edit here changes
 * what both rows say about magical traps. The order matters: English comes first and French
 * second, as in the pairs written inline elsewhere. With as const the type stays a readonly tuple
 * of exactly two literals, where a plain array would widen to string[] and lose its length. That
 * protection exists only at compile time and does not freeze the array at run time. Arcane Insight
 * passes it to gives next to its own txtJS pair, while Master of Deception passes nothing else.
 */
const disarmsMagicalTraps = [
  'Disable Device - you can disarm magical traps',
  'Sabotage - vous pouvez désarmer les pièges magiques',
] as const;

/** What bards gain by level, and what their archetypes put in its place. */
export const bardFeatures: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 4, nom_EN: 'Bardic Knowledge', nom_FR: 'Savoir bardique' },
    {
      id: 3213,
      nom_EN: 'Versatile Performance [Act]',
      nom_FR: 'Versatilité artistique [Scène]',
      resume_EN: 'Its bonus stands in for Bluff and Disguise.',
      resume_FR: 'Son bonus remplace ceux de Bluff et Déguisement.',
    },
    {
      id: 3214,
      nom_EN: 'Versatile Performance [Comedy]',
      nom_FR: 'Versatilité artistique [Farce]',
      resume_EN: 'Its bonus stands in for Bluff and Intimidate.',
      resume_FR: 'Son bonus remplace ceux de Bluff et Intimidation.',
    },
    {
      id: 3215,
      nom_EN: 'Versatile Performance [Dance]',
      nom_FR: 'Versatilité artistique [Danse]',
      resume_EN: 'Its bonus stands in for Acrobatics and Fly.',
      resume_FR: "Son bonus remplace ceux d'Acrobaties et Vol.",
    },
    {
      id: 3216,
      nom_EN: 'Versatile Performance [Keyboard Instruments]',
      nom_FR: 'Versatilité artistique [Claviers]',
      resume_EN: 'Its bonus stands in for Diplomacy and Intimidate.',
      resume_FR: 'Son bonus remplace ceux de Diplomatie et Intimidation.',
    },
    {
      id: 3217,
      nom_EN: 'Versatile Performance [Oratory]',
      nom_FR: 'Versatilité artistique [Déclamation]',
      resume_EN: 'Its bonus stands in for Diplomacy and Sense Motive.',
      resume_FR: 'Son bonus remplace ceux de Diplomatie et Psychologie.',
    },
    {
      id: 3218,
      nom_EN: 'Versatile Performance [Percussion Instruments]',
      nom_FR: 'Versatilité artistique [Percussions]',
      resume_EN: 'Its bonus stands in for Handle Animal and Intimidate.',
      resume_FR: 'Son bonus remplace ceux de Dressage et Intimidation.',
    },
    {
      id: 3219,
      nom_EN: 'Versatile Performance [String Instruments]',
      nom_FR: 'Versatilité artistique [Cordes]',
      resume_EN: 'Its bonus stands in for Bluff and Diplomacy.',
      resume_FR: 'Son bonus remplace ceux de Bluff et Diplomatie.',
    },
    {
      id: 3220,
      nom_EN: 'Versatile Performance [Wind Instruments]',
      nom_FR: 'Versatilité artistique [Vent]',
      resume_EN: 'Its bonus stands in for Diplomacy and Handle Animal.',
      resume_FR: 'Son bonus remplace ceux de Diplomatie et Dressage.',
    },
    {
      id: 3221,
      nom_EN: 'Versatile Performance [Sing]',
      nom_FR: 'Versatilité artistique [Chant]',
      resume_EN: 'Its bonus stands in for Bluff and Sense Motive.',
      resume_FR: 'Son bonus remplace ceux de Bluff et Psychologie.',
    },
    {
      id: 3222,
      nom_EN: 'Well-Versed',
      nom_FR: 'Érudition',
      ...defence,
      ...gives({
        txtJS: [
          'Well-Versed - +4 against bardic performance and against sonic and language-dependent effects',
          'Érudition - +4 contre les représentations bardiques et contre les effets sonores ou dépendant du langage',
        ],
      }),
    },
    { id: 3223, nom_EN: 'Lore Master', nom_FR: 'Maître du savoir', ...daily },
    { id: 3224, nom_EN: 'Jack of All Trades', nom_FR: 'Touche-à-tout' },
    { id: 3237, nom_EN: 'Arcane Armor', nom_FR: 'Armure arcanique' },
    { id: 4460, nom_EN: 'Fleet', nom_FR: 'Véloce' },
    { id: 4461, nom_EN: 'Versatile Dance', nom_FR: 'Danse polyvalente', ...defence },
    told('txtComb', {
      id: 6111,
      nom_EN: 'Naturalist',
      nom_FR: 'Naturaliste',
      ...performance,
      resume_EN:
        'Allies within 30 feet gain an insight bonus to AC, on attacks and on saves against a kind of creature that you have identified.',
      resume_FR:
        "Les alliés à 9 m ou moins gagnent un bonus d'intuition à la CA, à l'attaque et aux sauvegardes contre un type de créature que vous avez identifié.",
    }),
    told('txtComb', {
      id: 6112,
      nom_EN: 'Lamentable Belaborment',
      nom_FR: 'Sermon lamentable',
      ...performance,
      resume_EN: 'A creature that you have fascinated is dazed or confused while you go on (Will negates).',
      resume_FR: 'Une créature que vous avez fascinée est hébétée ou confuse tant que vous continuez (Volonté annule).',
    }),
    told('txtComb', {
      id: 6113,
      nom_EN: 'Pedantic Lecture',
      nom_FR: 'Cours pédant',
      ...performance,
      resume_EN: 'All creatures that you have fascinated are dazed or confused, or fall asleep (Will negates).',
      resume_FR:
        "Toutes les créatures que vous avez fascinées sont hébétées ou confuses, ou s'endorment (Volonté annule).",
    }),
    {
      id: 6115,
      nom_EN: 'Magic Lore',
      nom_FR: 'Savoir magique',
      ...gives({
        txtJS: [
          'Magic Lore - +4 against magical traps, language-dependent effects and magical writings',
          'Savoir magique - +4 contre les pièges magiques, les effets dépendant du langage et les écrits magiques',
        ],
      }),
    },
    told('txtComb', {
      id: 6116,
      nom_EN: 'Probable Path',
      nom_FR: 'Voie probable',
      ...daily,
      resume_EN: 'You take 10 on any d20 roll.',
      resume_FR: "Vous faites 10 à n'importe quel jet de d20.",
    }),
    {
      id: 6121,
      nom_EN: 'Gladhanding',
      nom_FR: 'Poignées de main',
      ...gives({
        txtComp: [
          'Gladhanding - you earn double with a performance, and can make friends of it for a minute',
          'Poignées de main - vos représentations rapportent le double, et vous pouvez vous y faire des amis pendant une minute',
        ],
      }),
    },
    { id: 6122, nom_EN: 'Streetwise', nom_FR: 'Connaissance de la rue' },
    told('txtComp', {
      id: 6123,
      ...namesake('Quick Change', 'Changement rapide', 'bard', 'barde'),
      ...daily,
      resume_EN:
        'You disguise yourself as a standard action at -5, take 10 on Bluff and Disguise checks, and a few times per day take 20.',
      resume_FR:
        'Vous vous déguisez par une action simple à -5, faites 10 en Bluff et en Déguisement, et 20 quelques fois par jour.',
    }),
    told('txtComp', {
      id: 6131,
      nom_EN: 'Heraldic Expertise',
      nom_FR: 'Expertise héraldique',
      ...daily,
      resume_EN:
        'You can reroll a check of Diplomacy or Knowledge (history, local, nobility), but keep the second result.',
      resume_FR:
        'Vous pouvez relancer un test de Diplomatie ou de Connaissances (folklore local, histoire, noblesse), mais gardez le second résultat.',
    }),
    told('txtComp', {
      id: 6137,
      nom_EN: 'World Traveler',
      nom_FR: 'Globe-trotter',
      ...daily,
      resume_EN:
        'You can reroll a check of Linguistics or Knowledge (geography, local, nature), but keep the second result.',
      resume_FR:
        'Vous pouvez relancer un test de Linguistique ou de Connaissances (folklore local, géographie, nature), mais gardez le second résultat.',
    }),
    told('txtJS', {
      id: 6138,
      nom_EN: 'Sea Legs',
      nom_FR: 'Pied marin',
      ...defence,
      ...gives({ lutte_DMD: 2, renversement_DMD: 2, croc_en_jambe_DMD: 2 }),
      resume_EN: '+4 against air and water effects and against being knocked prone.',
      resume_FR: "+4 contre les effets d'air et d'eau et contre ce qui vous jetterait à terre.",
    }),
    { id: 6139, nom_EN: 'Familiar', nom_FR: 'Familier' },
    { id: 6143, nom_EN: 'Eye for Detail', nom_FR: 'Souci du détail' },
    {
      id: 6144,
      nom_EN: 'Arcane Insight',
      nom_FR: 'Intuition profane',
      ...defence,
      ...gives({
        txtComp: disarmsMagicalTraps,
        txtJS: [
          'Arcane Insight - +4 against illusions, and on caster level checks to see through what hides',
          'Intuition profane - +4 contre les illusions, et aux tests de NLS pour percer ce qui dissimule',
        ],
      }),
    },
    {
      id: 6153,
      nom_EN: 'Master of Deception',
      nom_FR: 'Maître de la tromperie',
      ...gives({ txtComp: disarmsMagicalTraps }),
    },
    { id: 6154, nom_EN: 'Sneakspell', nom_FR: 'Sort sournois', ...attack },
    { id: 6159, nom_EN: 'Magical Talent', nom_FR: 'Talent magique' },
    {
      id: 6160,
      nom_EN: 'Extended Performance',
      nom_FR: 'Représentation prolongée',
      ...gives({
        txtComb: [
          'Extended Performance - your performance goes on for as many rounds as the level of a spell that you give up',
          "Représentation prolongée - votre représentation dure autant de rounds de plus que le niveau d'un sort que vous sacrifiez",
        ],
      }),
    },
    told('txtSorts', {
      id: 6162,
      nom_EN: 'Wand Mastery',
      nom_FR: 'Maîtrise des baguettes',
      resume_EN:
        'Your Charisma sets the DC of wands with bard spells, and from level 16 they work at your caster level.',
      resume_FR:
        'Votre Charisme fixe le DD des baguettes de sorts de barde, et dès le niveau 16 elles agissent à votre NLS.',
    }),
  ]),
  ...features('Sur', [
    { id: 5, nom_EN: 'Bardic Performance', nom_FR: 'Représentation bardique', ...attack, ...daily },
    told('txtComb', {
      id: 7,
      nom_EN: 'Countersong',
      nom_FR: 'Contre-chant',
      ...performance,
      resume_EN:
        'Creatures within 30 feet can use your Perform check as their save against sonic and language-dependent magic.',
      resume_FR:
        'Les créatures à 9 m ou moins peuvent utiliser votre test de Représentation comme sauvegarde contre la magie sonore ou dépendant du langage.',
    }),
    told('txtComb', {
      id: 8,
      nom_EN: 'Distraction',
      nom_FR: 'Distraction',
      ...performance,
      resume_EN: 'Creatures within 30 feet can use your Perform check as their save against patterns and figments.',
      resume_FR:
        'Les créatures à 9 m ou moins peuvent utiliser votre test de Représentation comme sauvegarde contre les mirages et les chimères.',
    }),
    told('txtComb', {
      id: 9,
      nom_EN: 'Fascinate',
      nom_FR: 'Fascination',
      ...performance,
      resume_EN:
        'Creatures that see and hear you sit still and take -4 on Perception checks, until something threatens them (Will negates).',
      resume_FR:
        'Les créatures qui vous voient et vous entendent restent immobiles et subissent -4 en Perception, tant que rien ne les menace (Volonté annule).',
    }),
    {
      id: 10,
      nom_EN: 'Inspire Courage',
      nom_FR: 'Inspiration vaillante',
      ...performance,
      activation_utile: true,
      variable_a_entrer: 'var',
      resume_EN:
        "A bonus on attack and damage rolls and against charm and fear. Enter the bard's bonus, or 0 for your own.",
      resume_FR:
        "Un bonus à l'attaque, aux dégâts et contre les charmes et la terreur. Indiquez le bonus du barde, ou 0 pour le vôtre.",
    },
    {
      id: 3225,
      nom_EN: 'Inspire Competence',
      nom_FR: 'Inspiration talentueuse',
      ...performance,
      activation_utile: true,
      variable_a_entrer: 'var',
      ...gives({
        txtComp: [
          'Inspire Competence - the bonus counts for one skill, chosen with the performance',
          'Inspiration talentueuse - le bonus vaut pour une seule compétence, choisie avec la représentation',
        ],
      }),
      resume_EN:
        "The bard's competence bonus counts for one skill, chosen with the performance. Enter it, or 0 for your own.",
      resume_FR:
        'Le bonus de compétence du barde vaut pour une seule compétence, choisie avec la représentation. Indiquez-le, ou 0 pour le vôtre.',
    },
    told('txtComb', {
      id: 3227,
      nom_EN: 'Dirge of Doom',
      nom_FR: 'Chant funeste',
      ...performance,
      resume_EN: 'Foes within 30 feet are shaken while they hear you.',
      resume_FR: "Les ennemis à 9 m ou moins sont secoués tant qu'ils vous entendent.",
    }),
    {
      id: 3228,
      nom_EN: 'Inspire Greatness',
      nom_FR: 'Inspiration glorieuse',
      ...performance,
      activation_utile: true,
      variable_a_entrer: 'var',
      ...gives({ attaque_comp: 2, JS_Vig_comp: 1 }, 'PV_temp'),
      resume_EN:
        '+2 on attack rolls, +1 on Fortitude saves and two more Hit Dice. Enter their temporary hit points: 2d10 and twice the Constitution modifier.',
      resume_FR:
        "+2 à l'attaque, +1 en Vigueur et deux dés de vie de plus. Indiquez leurs points de vie temporaires : 2d10 et deux fois le modificateur de Constitution.",
    },
    told('txtComb', {
      id: 3229,
      nom_EN: 'Soothing Performance',
      nom_FR: 'Représentation apaisante',
      ...performance,
      resume_EN: 'After 4 rounds, your listeners are healed and no longer fatigued, sickened or shaken.',
      resume_FR: 'Après 4 rounds, vos auditeurs sont soignés et ne sont plus fatigués, fiévreux ni secoués.',
    }),
    {
      id: 3231,
      nom_EN: 'Inspire Heroics',
      nom_FR: 'Inspiration héroïque',
      ...performance,
      activation_utile: true,
      ...gives({ CA_esq: 4, JS_mor: 4 }),
      resume_EN: 'A +4 dodge bonus to AC and a +4 morale bonus on saves.',
      resume_FR: "Un bonus d'esquive de +4 à la CA et un bonus de moral de +4 aux jets de sauvegarde.",
    },
    told('txtComb', {
      id: 3233,
      nom_EN: 'Deadly Performance',
      nom_FR: 'Représentation mortelle',
      ...performance,
      resume_EN:
        'A foe within 30 feet dies after a full round, or is staggered for 1d4 rounds if its Will save succeeds.',
      resume_FR:
        "Un ennemi à 9 m ou moins meurt après un round complet, ou chancelle 1d4 rounds s'il réussit son jet de Volonté.",
    }),
    told('txtComb', {
      id: 3234,
      nom_EN: 'Rallying Cry',
      nom_FR: 'Cri de ralliement',
      ...performance,
      resume_EN: 'Allies within 30 feet can use your Intimidate check as their save against fear and despair.',
      resume_FR:
        "Les alliés à 9 m ou moins peuvent utiliser votre test d'Intimidation comme sauvegarde contre la terreur et le désespoir.",
    }),
    told('txtComb', {
      id: 3235,
      nom_EN: 'Bladethirst',
      nom_FR: "Soif de l'acier",
      ...performance,
      ...onAttacks,
      resume_EN: 'One weapon within 30 feet gains an enhancement bonus, or weapon abilities of that worth.',
      resume_FR: "Une arme à 9 m ou moins gagne un bonus d'altération, ou des propriétés de même valeur.",
    }),
    told('txtComb', {
      id: 3236,
      nom_EN: 'Bladethirst, Mass',
      nom_FR: "Soif de l'acier de groupe",
      ...performance,
      resume_EN: 'Your bladethirst reaches several weapons: +4 for two, +3 for three, +2 for four, +1 for more.',
      resume_FR:
        "Votre soif de l'acier touche plusieurs armes : +4 pour deux, +3 pour trois, +2 pour quatre, +1 au-delà.",
    }),
    told('txtSorts', {
      id: 3238,
      nom_EN: 'Enhance Healing',
      nom_FR: 'Soins améliorés',
      ...daily,
      resume_EN: 'A healing wand, staff or scroll that you use works at your bard level.',
      resume_FR: 'Une baguette, un bâton ou un parchemin de soins que vous utilisez agit à votre niveau de barde.',
    }),
    told('txtComb', {
      id: 3239,
      nom_EN: 'Healing Performance',
      nom_FR: 'Représentation curative',
      ...performance,
      resume_EN: 'After 5 rounds, one creature is restored as by heal.',
      resume_FR: 'Après 5 rounds, une créature est soignée comme par guérison suprême.',
    }),
    told('txtComb', {
      id: 3240,
      nom_EN: 'Funereal Ballad',
      nom_FR: 'Ballade funèbre',
      ...performance,
      resume_EN: 'After 20 rounds, one dead creature returns as by resurrection.',
      resume_FR: 'Après 20 rounds, un mort revient comme par résurrection.',
    }),
    { id: 4453, nom_EN: 'Battle Dance', nom_FR: 'Danse de combat' },
    {
      id: 4454,
      nom_EN: 'Inspire Courage (Battle Dance)',
      nom_FR: 'Inspiration vaillante (Danse de combat)',
      activation_utile: true,
      resume_EN: 'You alone gain a bonus on attack and damage rolls and against charm and fear.',
      resume_FR: "Vous seul gagnez un bonus à l'attaque, aux dégâts et contre les charmes et la terreur.",
      particularite: false,
    },
    {
      id: 4455,
      nom_EN: 'Inspire Greatness (Battle Dance)',
      nom_FR: 'Inspiration glorieuse (Danse de combat)',
      activation_utile: true,
      variable_a_entrer: 'var',
      resume_EN:
        'You alone gain +2 on attack rolls, +1 on Fortitude saves and two Hit Dice. Enter their temporary hit points.',
      resume_FR:
        "Vous seul gagnez +2 à l'attaque, +1 en Vigueur et deux dés de vie. Indiquez leurs points de vie temporaires.",
      particularite: false,
    },
    {
      id: 4456,
      nom_EN: 'Inspire Heroics (Battle Dance)',
      nom_FR: 'Inspiration héroïque (Danse de combat)',
      activation_utile: true,
      resume_EN: 'You alone gain a +4 dodge bonus to AC and a +4 morale bonus on saves.',
      resume_FR: "Vous seul gagnez un bonus d'esquive de +4 à la CA et un bonus de moral de +4 aux jets de sauvegarde.",
      particularite: false,
    },
    {
      id: 4457,
      nom_EN: 'Rain of Blows (Battle Dance)',
      nom_FR: 'Pluie de coups (Danse de combat)',
      activation_utile: true,
      resume_EN: 'One more attack in a full attack, and a bonus on attack rolls, AC and Reflex saves.',
      resume_FR: "Une attaque de plus lors d'une attaque à outrance, et un bonus à l'attaque, à la CA et en Réflexes.",
      particularite: false,
    },
    {
      id: 4458,
      excused: { idleSwitch: 'It works only in light armour or none.' },
      nom_EN: "Razor's Kiss (Battle Dance)",
      nom_FR: 'Baiser du rasoir (Danse de combat)',
      activation_utile: true,
      resume_EN: 'Your manufactured weapons have twice their threat range.',
      resume_FR: 'La zone de critique de vos armes manufacturées est doublée.',
      particularite: false,
    },
    {
      id: 4459,
      nom_EN: 'Leaf on the Wind (Battle Dance)',
      nom_FR: 'Feuille au vent (Danse de combat)',
      activation_utile: true,
      resume_EN: '+6 to AC and on Reflex saves, and you heal your bard level each round.',
      resume_FR: '+6 à la CA et en Réflexes, et vous guérissez de votre niveau de barde chaque round.',
      particularite: false,
    },
    told('txtComb', {
      id: 6117,
      nom_EN: 'Disappearing Act',
      nom_FR: 'Tour de disparition',
      ...performance,
      resume_EN: 'Onlookers within 30 feet overlook a creature as if it were invisible (Will negates).',
      resume_FR: 'Les spectateurs à 9 m ou moins ignorent une créature comme si elle était invisible (Volonté annule).',
    }),
    told('txtComb', {
      id: 6118,
      nom_EN: 'Harmless Performer',
      nom_FR: 'Artiste inoffensif',
      ...performance,
      resume_EN: 'A foe that tries to attack you cannot, as with sanctuary (Will negates).',
      resume_FR: "Un ennemi qui veut vous attaquer n'y parvient pas, comme avec sanctuaire (Volonté annule).",
    }),
    told('txtComb', {
      id: 6119,
      nom_EN: 'Madcap Prank',
      nom_FR: 'Farce délirante',
      ...performance,
      resume_EN:
        'A creature within 30 feet is blinded, dazzled, deafened, entangled, prone or nauseated, at random (Reflex negates).',
      resume_FR:
        'Une créature à 9 m ou moins est aveuglée, éblouie, assourdie, enchevêtrée, à terre ou nauséeuse, au hasard (Réflexes annule).',
    }),
    told('txtComb', {
      id: 6120,
      nom_EN: 'Slip Through the Crowd',
      nom_FR: 'Se fondre dans la foule',
      ...performance,
      resume_EN: 'Those hidden by your disappearing act move freely through crowds and stay hidden when they attack.',
      resume_FR:
        'Ceux que cache votre tour de disparition traversent librement les foules et restent cachés en attaquant.',
    }),
    told('txtComb', {
      id: 6124,
      nom_EN: 'Satire',
      nom_FR: 'Satire',
      ...performance,
      resume_EN: 'Foes who hear you take a penalty on attack and damage rolls and against charm and fear.',
      resume_FR:
        "Les ennemis qui vous entendent subissent un malus à l'attaque, aux dégâts et contre les charmes et la terreur.",
    }),
    told('txtComb', {
      id: 6125,
      nom_EN: 'Mockery',
      nom_FR: 'Moquerie',
      ...performance,
      resume_EN: 'One creature takes a penalty on Charisma checks and skills.',
      resume_FR: 'Une créature subit un malus aux tests et aux compétences de Charisme.',
    }),
    told('txtComb', {
      id: 6126,
      nom_EN: 'Glorious Epic',
      nom_FR: 'Épopée glorieuse',
      ...performance,
      resume_EN: 'Foes within 30 feet are flat-footed (Will negates).',
      resume_FR: 'Les ennemis à 9 m ou moins sont pris au dépourvu (Volonté annule).',
    }),
    told('txtComb', {
      id: 6127,
      nom_EN: 'Scandal',
      nom_FR: 'Scandale',
      ...performance,
      resume_EN: 'Foes within 30 feet turn on each other as with song of discord (Will negates).',
      resume_FR:
        'Les ennemis à 9 m ou moins se retournent les uns contre les autres comme avec chant de discorde (Volonté annule).',
    }),
    { id: 6132, nom_EN: 'Wide Audience', nom_FR: 'Large public' },
    told('txtComb', {
      id: 6133,
      nom_EN: 'Sea Shanty',
      nom_FR: 'Chanson de marins',
      ...performance,
      resume_EN:
        'Allies within 30 feet can use your Perform check as their save against exhaustion, fatigue, nausea and sickness.',
      resume_FR:
        "Les alliés à 9 m ou moins peuvent utiliser votre test de Représentation comme sauvegarde contre l'épuisement, la fatigue, la nausée et la fièvre.",
    }),
    told('txtComb', {
      id: 6134,
      nom_EN: 'Still Water',
      nom_FR: 'Eaux calmes',
      ...performance,
      resume_EN: 'You calm the water within 30 feet, which lowers the DC of sailing and swimming by your bard level.',
      resume_FR:
        "Vous calmez l'eau à 9 m ou moins, ce qui réduit de votre niveau de barde le DD pour naviguer et nager.",
    }),
    told('txtComb', {
      id: 6135,
      nom_EN: 'Whistle the Wind',
      nom_FR: 'Siffler le vent',
      ...performance,
      resume_EN: 'You raise a gust of wind, which lasts a minute after 5 rounds of playing.',
      resume_FR: 'Vous levez une bourrasque, qui dure une minute après 5 rounds de représentation.',
    }),
    told('txtComb', {
      id: 6136,
      nom_EN: 'Call the Storm',
      nom_FR: 'Appel de la tempête',
      ...performance,
      resume_EN:
        'You cast control water, weather or winds, or storm of vengeance, for a round of performance per spell level.',
      resume_FR:
        "Vous lancez contrôle de l'eau, du climat ou des vents, ou tempête vengeresse, pour un round de représentation par niveau du sort.",
    }),
    told('txtComb', {
      id: 6140,
      nom_EN: 'Careful Teamwork',
      nom_FR: 'Coordination prudente',
      ...performance,
      resume_EN:
        'After 3 rounds, allies within 30 feet gain for an hour an insight bonus on initiative, Perception and Disable Device, and against traps.',
      resume_FR:
        "Après 3 rounds, les alliés à 9 m ou moins gagnent pour une heure un bonus d'intuition à l'initiative, en Perception, en Sabotage et contre les pièges.",
    }),
    told('txtComb', {
      id: 6141,
      nom_EN: 'True Confession',
      nom_FR: 'Aveux sincères',
      ...performance,
      resume_EN: 'A creature that you have seen through gives away its lies and the enchantments on it (Will negates).',
      resume_FR:
        "Une créature que vous avez percée à jour trahit ses mensonges et les enchantements qu'elle subit (Volonté annule).",
    }),
    told('txtComb', {
      id: 6142,
      nom_EN: 'Show Yourselves',
      nom_FR: 'Montrez-vous',
      ...performance,
      resume_EN: 'Foes within 30 feet have to come out of hiding (Will negates).',
      resume_FR: 'Les ennemis à 9 m ou moins doivent sortir de leur cachette (Volonté annule).',
    }),
    told('txtComb', {
      id: 6147,
      nom_EN: 'Stealspell',
      nom_FR: 'Vol de sort',
      ...performance,
      resume_EN: 'Your touch steals a spell, which you can cast while you perform (Will negates).',
      resume_FR: 'Votre contact vole un sort, que vous pouvez lancer pendant votre représentation (Volonté annule).',
    }),
    told('txtComb', {
      id: 6149,
      nom_EN: 'Dramatic Subtext',
      nom_FR: 'Sous-entendu dramatique',
      ...performance,
      resume_EN: 'After 2 rounds, you cast a spell unnoticed, and can hide as you do.',
      resume_FR: "Après 2 rounds, vous lancez un sort sans qu'on le remarque, et pouvez vous cacher ce faisant.",
    }),
    told('txtComb', {
      id: 6150,
      nom_EN: 'Stealspell, Greater',
      nom_FR: 'Vol de sort supérieur',
      ...performance,
      resume_EN: 'You learn the spells of your victim, and can steal spell resistance instead of one.',
      resume_FR:
        'Vous apprenez les sorts de votre victime, et pouvez lui voler de la résistance à la magie à la place.',
    }),
    told('txtComb', {
      id: 6152,
      nom_EN: 'Spell Catching',
      nom_FR: 'Capture de sort',
      ...performance,
      resume_EN: 'With a caster level check, you catch a spell aimed at you and cast it, or one of your own, at once.',
      resume_FR:
        "Par un test de NLS, vous captez un sort qui vous vise et le lancez aussitôt, ou lancez l'un des vôtres.",
    }),
    told('txtComb', {
      id: 6156,
      nom_EN: 'Dweomercraft',
      nom_FR: 'Art des sortilèges',
      ...performance,
      resume_EN: 'Allies gain a bonus on caster level and concentration checks and on attack rolls with spells.',
      resume_FR: "Les alliés gagnent un bonus aux tests de NLS et de concentration et aux jets d'attaque des sorts.",
    }),
    told('txtComb', {
      id: 6157,
      nom_EN: 'Spell Suppression',
      nom_FR: 'Suppression de sorts',
      ...performance,
      resume_EN: 'As an immediate action, you counter a spell of a level up to the rounds that you have performed.',
      resume_FR:
        "Par une action immédiate, vous contrez un sort d'un niveau au plus égal au nombre de rounds de représentation écoulés.",
    }),
    told('txtComb', {
      id: 6158,
      ...namesake('Metamagic Mastery', 'Maîtrise de la métamagie', 'bard', 'barde'),
      ...performance,
      resume_EN: 'You apply a metamagic feat without a longer casting time, which ends the performance.',
      resume_FR: "Vous appliquez un don de métamagie sans allonger l'incantation, ce qui met fin à la représentation.",
    }),
    told('txtComb', {
      id: 6164,
      nom_EN: 'Inspiring Blow',
      nom_FR: 'Coup inspirant',
      ...performance,
      resume_EN:
        'After a critical hit, you gain your Charisma modifier as temporary hit points, and allies +1 on their next attack.',
      resume_FR:
        'Après un critique, vous gagnez votre modificateur de Charisme en points de vie temporaires, et vos alliés +1 à leur prochaine attaque.',
    }),
    told('txtComb', {
      id: 6165,
      nom_EN: 'Incite Rage',
      nom_FR: 'Inciter la rage',
      ...performance,
      resume_EN: 'A creature within 30 feet rages as with the spell (Will negates).',
      resume_FR: 'Une créature à 9 m ou moins entre en rage comme par le sort (Volonté annule).',
    }),
    told('txtComb', {
      id: 6166,
      nom_EN: 'Song of the Fallen',
      nom_FR: 'Chant des disparus',
      ...performance,
      resume_EN: 'After 10 rounds, barbarians come to your aid as with a horn of Valhalla.',
      resume_FR: 'Après 10 rounds, des barbares viennent à votre aide comme avec un cor du Valhalla.',
    }),
    told('txtComb', {
      id: 6167,
      nom_EN: 'Berserkergang',
      nom_FR: 'Fureur du berserker',
      ...performance,
      resume_EN: 'The targets ignore pain, stunning and fear, and gain DR 5/-.',
      resume_FR: "Les cibles ignorent la douleur, l'étourdissement et la terreur, et gagnent une RD 5/-.",
    }),
    told('txtComb', {
      id: 6168,
      nom_EN: 'Battle Song',
      nom_FR: 'Chant de bataille',
      ...performance,
      resume_EN: 'All allies within 30 feet rage as with the spell.',
      resume_FR: 'Tous les alliés à 9 m ou moins entrent en rage comme par le sort.',
    }),
    { id: 8138, nom_EN: 'Bardic Masterpiece', nom_FR: "Chef-d'œuvre bardique", ...attack, electif_sup: false },
    {
      id: 8202,
      nom_EN: 'Dance of Fury',
      nom_FR: 'Danse de furie',
      ...attack,
      ...gives({
        txtComb: [
          'Dance of Fury - while you dance in battle, you can attack several times between the steps of a move',
          "Danse de furie - pendant votre danse de bataille, vous pouvez attaquer plusieurs fois au cours d'un déplacement",
        ],
      }),
    },
    told('txtComb', {
      id: 8203,
      nom_EN: 'Battle Fury',
      nom_FR: 'Furie de bataille',
      ...attack,
      resume_EN: 'As a full-round action, you move at your speed and attack once every foe that comes within reach.',
      resume_FR:
        'Par une action complexe, vous vous déplacez de votre vitesse et attaquez une fois chaque ennemi qui passe à portée.',
    }),
  ]),
  ...choices('Ext', [
    {
      id: 3212,
      nom_EN: 'Versatile Performance',
      nom_FR: 'Versatilité artistique',
      resume_EN: 'Your bonus in one kind of Perform stands in for two other skills.',
      resume_FR: 'Votre bonus dans une forme de Représentation remplace celui de deux autres compétences.',
    },
    { id: 6145, nom_EN: 'Arcane Investigation', nom_FR: 'Investigation magique' },
    { id: 6161, nom_EN: 'Expanded Repertoire', nom_FR: 'Répertoire étendu' },
  ]),
  ...features('Mag', [
    told('txtComb', {
      id: 3226,
      nom_EN: 'Suggestion',
      nom_FR: 'Suggestion',
      ...performance,
      resume_EN: 'You make a suggestion to a creature that you have fascinated (Will negates).',
      resume_FR: 'Vous faites une suggestion à une créature que vous avez fascinée (Volonté annule).',
    }),
    told('txtComb', {
      id: 3230,
      nom_EN: 'Frightening Tune',
      nom_FR: 'Mélodie effrayante',
      ...performance,
      resume_EN: 'Foes within 30 feet are frightened while they hear you (Will negates).',
      resume_FR: "Les ennemis à 9 m ou moins sont effrayés tant qu'ils vous entendent (Volonté annule).",
    }),
    told('txtComb', {
      id: 3232,
      nom_EN: 'Suggestion, Mass',
      nom_FR: 'Suggestion de groupe',
      ...performance,
      resume_EN: 'You make a suggestion to all creatures that you have fascinated (Will negates).',
      resume_FR: 'Vous faites une suggestion à toutes les créatures que vous avez fascinées (Volonté annule).',
    }),
    told('txtComb', {
      id: 6148,
      nom_EN: 'Slumber Song',
      nom_FR: 'Chant du sommeil',
      ...performance,
      resume_EN: 'A creature that you have fascinated falls asleep, whatever its Hit Dice (Will negates).',
      resume_FR: "Une créature que vous avez fascinée s'endort, quels que soient ses dés de vie (Volonté annule).",
    }),
    told('txtComb', {
      id: 6151,
      nom_EN: 'Slumber Song, Mass',
      nom_FR: 'Berceuse de groupe',
      ...performance,
      resume_EN: 'All creatures that you have fascinated fall asleep (Will negates).',
      resume_FR: "Toutes les créatures que vous avez fascinées s'endorment (Volonté annule).",
    }),
  ]),
  ...effects(
    'Sur',
    [
      {
        id: 6128,
        nom_EN: 'Satire',
        nom_FR: 'Satire',
        variable_a_entrer: 'var',
        resume_EN: "A penalty on attack and damage rolls and against charm and fear. Enter the bard's number.",
        resume_FR: "Un malus à l'attaque, aux dégâts et contre les charmes et la terreur. Indiquez la valeur du barde.",
      },
      {
        id: 6129,
        nom_EN: 'Mockery',
        nom_FR: 'Moquerie',
        variable_a_entrer: 'var',
        resume_EN: "A penalty on Charisma checks and skills. Enter the bard's number.",
        resume_FR: 'Un malus aux tests et aux compétences de Charisme. Indiquez la valeur du barde.',
      },
      {
        id: 6146,
        nom_EN: 'Careful Teamwork',
        nom_FR: 'Coordination prudente',
        variable_a_entrer: 'var',
        resume_EN:
          "An insight bonus on initiative, Perception and Disable Device, and against traps. Enter the bard's bonus.",
        resume_FR:
          "Un bonus d'intuition à l'initiative, en Perception, en Sabotage et contre les pièges. Indiquez le bonus du barde.",
        ...gives({}, 'initiative_int', 'perception', 'sabotage'),
      },
      {
        id: 6155,
        nom_EN: 'Stealspell, Greater',
        nom_FR: 'Vol de sort supérieur',
        variable_a_entrer: 'tar_casVar',
        resume_EN: 'The sandman has the spell resistance that the victim loses. Enter how much.',
        resume_FR: 'Le marchand de sable a la résistance à la magie que perd sa victime. Indiquez combien.',
      },
      {
        id: 6163,
        nom_EN: 'Dweomercraft',
        nom_FR: 'Art des sortilèges',
        variable_a_entrer: 'var',
        resume_EN:
          "A bonus on caster level and concentration checks and on attack rolls with spells. Enter the bard's bonus.",
        resume_FR:
          "Un bonus aux tests de NLS et de concentration et aux jets d'attaque des sorts. Indiquez le bonus du barde.",
        ...gives(
          {
            txtSorts: [
              'Dweomercraft - the bonus counts on other caster level checks, too',
              'Art des sortilèges - le bonus vaut aussi pour les autres tests de NLS',
            ],
          },
          'concentration',
          'NLS_RM',
        ),
      },
    ],
    { type: 'activeDon' },
  ),
];
