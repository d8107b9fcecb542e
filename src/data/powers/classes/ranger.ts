/*
 * Builds one flat list of ranger and hunter powers, with the options that archetypes bring. Plain
 * features, choices and effects go straight through the shared helpers, while the ten traps pass
 * through a local function that stamps them with common fields. Choices and their outcomes are
 * separate rows: Hunter's Bond is 3243, and its two forms are 3244 and 3245. Rows refer to one
 * another by ids in strings such as '3987,' or '6624,', which the compiler does not check against
 * the numeric ids. The list is built once, when the module loads.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told, toldUnder } from '../effects';
import { attack, attackMode, choices, daily, defence, effects, features, namesake, powers } from '../features';

/**
 * Turns bare trap rows into full ones in two steps: toldUnder processes them under a common
 * bilingual heading, then powers combines the result with the shared fields. It is called twice
 * because the nature differs, with six mechanical traps as 'Ext' and four magical ones as 'Sur'.
 * The caller therefore lists only the id, names and summaries, and does not wrap a trap in told as
 * other rows of this list are. The type of nature is taken from PouvoirRow itself, so it follows
 * that model if the permitted values change.
 */
function traps(nature: PouvoirRow['typ_ExtSurMag'], rows: readonly PouvoirRow[]): PouvoirRow[] {
  // The string '7705,' is the id of the Ranger Trap feature, not of the choice 7716 that bears a
  // similar name; if 7705 is renumbered, this string must follow. That feature row spreads attack
  // and daily, so the daily use is recorded there, while the single traps get toujours_actif
  // instead. As an example, Snare Trap (7706) arrives with 'Ext' and Fire Trap (7710) with 'Sur',
  // yet both receive the same type and the same '7705,'. The granting spread comes last, so its
  // keys would win over equal ones before it.
  const shared = { type: 'piege de rodeur', typ_ExtSurMag: nature, toujours_actif: true, ...granting('7705,') };
  // The heading pair is English first, then French, the same order as the text pairs given to
  // gives. It is written once here for both calls, so 'Ext' and 'Sur' traps stand under the same
  // heading. Exploding Trap (7711) has a text that makes sense only beside Fire Trap (7710), since
  // it is added to one; no field of the row records that link, so the two texts should be kept in
  // step.
  return powers(shared, toldUnder(['Ranger Traps', 'Pièges de rôdeur'], rows));
}

/** What rangers and hunters gain by level, and what archetypes put in its place. */
export const rangerPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 33, nom_EN: 'Favored Enemy', nom_FR: 'Ennemi juré', ...attack },
    { id: 34, nom_EN: 'Track', nom_FR: 'Pistage' },
    {
      id: 3244,
      nom_EN: "Hunter's Bond (companion)",
      nom_FR: 'Pacte du chasseur (compagnon)',
      resume_EN:
        'An animal companion joins you, as for a druid three levels lower. It shares your favored enemies and terrains.',
      resume_FR:
        'Un compagnon animal vous rejoint, comme pour un druide de trois niveaux de moins. Il partage vos ennemis jurés et vos environnements de prédilection.',
    },
    {
      id: 3245,
      nom_EN: "Hunter's Bond (allies)",
      nom_FR: 'Pacte du chasseur (alliés)',
      resume_EN: 'As a move action, allies within 30 ft gain half your bonus against one favored enemy.',
      resume_FR:
        'Par une action de mouvement, les alliés à 9 m gagnent la moitié de votre bonus contre un ennemi juré.',
    },
    { id: 3928, nom_EN: 'Combat Style [Two-Weapon]', nom_FR: 'Style de combat [Deux armes]' },
    { id: 3929, nom_EN: 'Combat Style [Archery]', nom_FR: 'Style de combat [Distance]' },
    { id: 3930, nom_EN: 'Combat Style [Crossbow]', nom_FR: 'Style de combat [Arbalète]' },
    { id: 3931, nom_EN: 'Combat Style [Two-Handed Weapon]', nom_FR: 'Style de combat [Arme à deux mains]' },
    { id: 3932, nom_EN: 'Combat Style [Weapon and Shield]', nom_FR: 'Style de combat [Arme et bouclier]' },
    { id: 3933, nom_EN: 'Combat Style [Natural Weapon]', nom_FR: 'Style de combat [Armes naturelles]' },
    { id: 3934, nom_EN: 'Combat Style [Mounted Combat]', nom_FR: 'Style de combat [Combat monté]' },
    { id: 3985, ...namesake('Favored Terrain', 'Environnement de prédilection', 'ranger', 'rôdeur') },
    {
      id: 3986,
      nom_EN: 'Swift Tracker',
      nom_FR: 'Pistage accéléré',
      ...gives({
        txtComp: [
          'Swift Tracker - you follow tracks at your normal speed without a penalty, and at twice that speed with only -10',
          'Pistage accéléré - vous suivez une piste à votre vitesse normale sans malus, et au double de celle-ci avec un malus de -10 seulement',
        ],
      }),
    },
    told('txtComb', {
      id: 3987,
      nom_EN: 'Quarry',
      nom_FR: 'Proie',
      ...attack,
      ...attackMode,
      resume_EN:
        'Against one favored enemy in sight, you have +2 on attack rolls, confirm every critical hit and take 10 to track it.',
      resume_FR:
        "Contre un ennemi juré en vue, vous avez +2 à l'attaque, confirmez tous vos critiques et faites 10 pour le pister.",
    }),
    { id: 3988, nom_EN: 'Camouflage', nom_FR: 'Camouflage' },
    { id: 3989, nom_EN: 'Hide in Plain Sight', nom_FR: 'Discrétion totale' },
    told('txtComb', {
      id: 3990,
      nom_EN: 'Quarry, Improved',
      nom_FR: 'Proie du maître chasseur',
      ...attack,
      ...attackMode,
      evolution_de: '3987,',
      resume_EN:
        'Against one favored enemy in sight, you have +4 on attack rolls, confirm every critical hit and take 20 to track it.',
      resume_FR:
        "Contre un ennemi juré en vue, vous avez +4 à l'attaque, confirmez tous vos critiques et faites 20 pour le pister.",
    }),
    told('txtComb', {
      id: 3991,
      nom_EN: 'Master Hunter',
      nom_FR: 'Maître chasseur',
      ...attack,
      ...daily,
      resume_EN: 'As a standard action, one hit kills a favored enemy (Fortitude negates), once per day for each kind.',
      resume_FR:
        'Par une action simple, un coup tue un ennemi juré (Vigueur annule), une fois par jour pour chaque type.',
    }),
    {
      id: 4662,
      nom_EN: 'Precise Companion [Outflank]',
      nom_FR: 'Compagnon précis [Grande tenaille]',
      resume_EN: 'You gain Outflank, and so does your companion.',
      resume_FR: 'Vous gagnez Grande tenaille, et votre compagnon aussi.',
      ...granting('4693,'),
    },
    {
      id: 4663,
      nom_EN: 'Precise Companion [Precise Shot]',
      nom_FR: 'Compagnon précis [Tir de précision]',
      resume_EN: 'You gain Precise Shot.',
      resume_FR: 'Vous gagnez Tir de précision.',
      ...granting('1503,'),
    },
    told('txtComb', {
      id: 4664,
      nom_EN: 'Hunter Tactics',
      nom_FR: 'Tactiques du chasseur',
      resume_EN: 'Your companion has all your teamwork feats.',
      resume_FR: "Votre compagnon a tous vos dons d'équipe.",
    }),
    { id: 4692, nom_EN: "Hunter's Tricks", nom_FR: 'Astuces du chasseur', ...daily, pouvoir_de_classe_achoix: true },
    { id: 4694, nom_EN: 'Second Animal Focus', nom_FR: 'Deuxième imitation animale' },
    {
      id: 4747,
      ...namesake('Teamwork Feat', 'Don de travail en équipe', 'hunter, change', 'chasseur, changement'),
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'donEq',
      resume_EN: 'You exchange your latest teamwork feat for another one.',
      resume_FR: "Vous échangez votre dernier don d'équipe contre un autre.",
    },
    { id: 4748, nom_EN: 'Bonus Tricks', nom_FR: 'Tours supplémentaires', se_cumule: true },
    told('txtComb', {
      id: 4775,
      ...namesake('Woodland Stride', 'Déplacement facilité', 'hunter', 'chasseur'),
      resume_EN: 'Natural undergrowth neither slows nor harms you or your companion.',
      resume_FR: 'La végétation naturelle ne vous ralentit ni ne vous blesse, ni votre compagnon.',
    }),
    told('txtComb', {
      id: 4778,
      nom_EN: 'One with the Wild',
      nom_FR: 'Faire un avec la vie sauvage',
      resume_EN: 'Animals akin to your animal focus do not attack you or your companion unless provoked or compelled.',
      resume_FR:
        'Les animaux proches de votre imitation animale ne vous attaquent pas, ni votre compagnon, sauf provocation ou contrainte.',
    }),
    told('txtComp', {
      id: 4779,
      ...namesake('Master Hunter', 'Maître chasseur', 'hunter', 'chasseur'),
      resume_EN: 'You follow tracks at full speed without a penalty, and keep one more animal focus all day.',
      resume_FR:
        'Vous suivez une piste à pleine vitesse sans malus, et gardez une imitation animale de plus toute la journée.',
    }),
    told('txtComb', {
      id: 6639,
      nom_EN: "Ranger's Focus",
      nom_FR: 'Concentration du rôdeur',
      ...daily,
      resume_EN:
        'As a swift action, you gain a bonus on attack and damage rolls against one creature in sight until it falls.',
      resume_FR:
        "Par une action rapide, vous gagnez un bonus à l'attaque et aux dégâts contre une créature en vue jusqu'à sa chute.",
    }),
    {
      id: 6640,
      nom_EN: 'Terrain Bond',
      nom_FR: 'Lien avec le terrain',
      ...gives({
        txtComb: [
          'Terrain Bond - in your favored terrain, allies who see you gain +2 on initiative, Perception, Stealth and Survival checks',
          "Lien avec le terrain - dans votre environnement de prédilection, les alliés qui vous voient gagnent +2 aux tests d'initiative, de Perception, de Discrétion et de Survie",
        ],
      }),
    },
    told('txtComb', {
      id: 6641,
      nom_EN: "Ranger's Luck",
      nom_FR: 'Chance du rôdeur',
      ...daily,
      resume_EN: 'You reroll one of your attacks, or have a foe reroll one that hit you.',
      resume_FR: 'Vous relancez une de vos attaques, ou faites relancer à un ennemi une attaque qui vous a touché.',
    }),
    told('txtComb', {
      id: 6642,
      nom_EN: 'Inspired Moment',
      nom_FR: "Moment d'inspiration",
      ...daily,
      resume_EN:
        'Until the end of your next turn, you gain 10 feet of speed, a move or a swift action, and +4 to AC, attacks and checks, and confirm every critical hit.',
      resume_FR:
        "Jusqu'à la fin de votre prochain tour, vous gagnez 3 m de vitesse, une action de mouvement ou une action rapide, +4 à la CA, à l'attaque et aux tests, et confirmez tous vos critiques.",
    }),
    told('txtComb', {
      id: 6643,
      nom_EN: "Improved Ranger's Luck",
      nom_FR: 'Chance du rôdeur améliorée',
      resume_EN: 'Your own reroll gains +4, that of a foe takes -4.',
      resume_FR: "Votre nouveau jet gagne +4, celui d'un ennemi subit -4.",
    }),
    { id: 6645, nom_EN: 'Adaptation', nom_FR: 'Adaptation', ...daily, pouvoir_de_classe_achoix: true },
    {
      id: 6650,
      nom_EN: 'Push Through',
      nom_FR: 'Passer en force',
      ...gives({
        txtComb: [
          'Push Through - crowds and debris in towns never slow you',
          'Passer en force - les foules et les débris des villes ne vous ralentissent jamais',
        ],
      }),
    },
    told('txtComp', {
      id: 6651,
      nom_EN: 'Blend In',
      nom_FR: 'Se mêler à la foule',
      resume_EN: 'In your favored communities, you can use Stealth in place of Disguise.',
      resume_FR: 'Dans vos communautés de prédilection, vous pouvez utiliser Discrétion à la place de Déguisement.',
    }),
    { id: 6653, nom_EN: 'Mounted Bond', nom_FR: 'Lien avec la monture' },
    { id: 6654, nom_EN: 'Strong Bond', nom_FR: 'Lien puissant' },
    { id: 7705, nom_EN: 'Ranger Trap', nom_FR: 'Piège de rôdeur', ...attack, ...daily },
    told('txtComb', {
      id: 8301,
      nom_EN: 'Launch Trap',
      nom_FR: 'Piège projeté',
      resume_EN:
        'You can fix a magical trap to an arrow, a bolt or a thrown weapon, and set it off where that strikes.',
      resume_FR:
        "Vous pouvez fixer un piège magique à une flèche, un carreau ou une arme de jet, et le déclencher à l'impact.",
    }),
    told('txtComp', {
      id: 8150,
      nom_EN: 'Nature Training',
      nom_FR: 'Entraînement naturel',
      resume_EN:
        'Your hunter levels count as druid and ranger levels for feats and options that concern your companion.',
      resume_FR:
        'Vos niveaux de chasseur comptent comme niveaux de druide et de rôdeur pour les dons et options qui touchent votre compagnon.',
    }),
    {
      id: 8152,
      ...namesake('Speak with Master', 'Communication avec le maître', 'hunter', 'chasseur'),
      ...gives({
        txtComp: [
          'Speak with Master - you and your companion understand each other as if you had a common language',
          'Communication avec le maître - votre compagnon et vous vous comprenez comme si vous partagiez une langue',
        ],
      }),
    },
  ]),
  ...choices('Ext', [
    {
      id: 3243,
      nom_EN: "Hunter's Bond",
      nom_FR: 'Pacte du chasseur',
      resume_EN: 'A bond with an animal or with your allies.',
      resume_FR: 'Un lien avec un animal ou avec vos alliés.',
    },
    { id: 3921, nom_EN: 'Favored Enemy I', nom_FR: 'Ennemi juré I' },
    { id: 3922, nom_EN: 'Favored Enemy II', nom_FR: 'Ennemi juré II' },
    { id: 3923, nom_EN: 'Favored Enemy III', nom_FR: 'Ennemi juré III' },
    { id: 3924, nom_EN: 'Favored Enemy IV', nom_FR: 'Ennemi juré IV' },
    { id: 3925, nom_EN: 'Favored Enemy V', nom_FR: 'Ennemi juré V' },
    { id: 3926, nom_EN: 'Combat Style', nom_FR: 'Style de combat' },
    { id: 3927, nom_EN: 'Combat Style Feat', nom_FR: 'Don de style de combat' },
    { id: 3935, nom_EN: 'Favored Enemy Bonus', nom_FR: 'Bonus contre un ennemi juré' },
    { id: 3936, nom_EN: 'Favored Terrain', nom_FR: 'Environnement de prédilection' },
    { id: 3940, nom_EN: 'Favored Terrain Bonus', nom_FR: "Bonus d'environnement de prédilection" },
    {
      id: 4661,
      nom_EN: 'Precise Companion',
      nom_FR: 'Compagnon précis',
      resume_EN: 'Precise Shot or Outflank as a bonus feat.',
      resume_FR: 'Tir de précision ou Grande tenaille comme don supplémentaire.',
    },
    { id: 4665, ...namesake('Teamwork Feat', 'Don de travail en équipe', 'hunter', 'chasseur') },
    { id: 6649, nom_EN: 'Favored Community', nom_FR: 'Communauté de prédilection', particularite: true },
    { id: 7716, ...namesake('Ranger Trap', 'Piège de rôdeur', 'ranger', 'rôdeur') },
  ]),
  ...features('Sur', [
    { id: 4660, nom_EN: 'Animal Focus', nom_FR: 'Imitation animale', ...daily },
    {
      id: 4707,
      nom_EN: 'Animal Focus [Bat]',
      nom_FR: 'Imitation animale [Chauve-souris]',
      activation_utile: true,
      resume_EN: 'Darkvision, and from level 15 blindsense.',
      resume_FR: 'La vision dans le noir, et dès le niveau 15 la perception aveugle.',
    },
    {
      id: 4708,
      nom_EN: 'Animal Focus [Bear]',
      nom_FR: 'Imitation animale [Ours]',
      activation_utile: true,
      resume_EN: 'An enhancement bonus to Constitution: +2, +4 from level 8, +6 from level 15.',
      resume_FR: "Un bonus d'altération à la Constitution : +2, +4 dès le niveau 8, +6 dès le niveau 15.",
    },
    {
      id: 4709,
      nom_EN: 'Animal Focus [Bull]',
      nom_FR: 'Imitation animale [Taureau]',
      activation_utile: true,
      resume_EN: 'An enhancement bonus to Strength: +2, +4 from level 8, +6 from level 15.',
      resume_FR: "Un bonus d'altération à la Force : +2, +4 dès le niveau 8, +6 dès le niveau 15.",
    },
    {
      id: 4710,
      nom_EN: 'Animal Focus [Falcon]',
      nom_FR: 'Imitation animale [Faucon]',
      activation_utile: true,
      resume_EN: 'A competence bonus on Perception checks.',
      resume_FR: 'Un bonus de compétence en Perception.',
    },
    {
      id: 4711,
      nom_EN: 'Animal Focus [Frog]',
      nom_FR: 'Imitation animale [Grenouille]',
      activation_utile: true,
      resume_EN: 'A competence bonus on Swim checks and jumps.',
      resume_FR: 'Un bonus de compétence en Natation et aux sauts.',
    },
    {
      id: 4712,
      nom_EN: 'Animal Focus [Monkey]',
      nom_FR: 'Imitation animale [Singe]',
      activation_utile: true,
      resume_EN: 'A competence bonus on Climb checks.',
      resume_FR: 'Un bonus de compétence en Escalade.',
    },
    {
      id: 4713,
      nom_EN: 'Animal Focus [Mouse]',
      nom_FR: 'Imitation animale [Souris]',
      activation_utile: true,
      resume_EN: 'Evasion, and from level 12 improved evasion.',
      resume_FR: "L'esquive totale, et dès le niveau 12 l'esquive extraordinaire.",
    },
    {
      id: 4714,
      nom_EN: 'Animal Focus [Owl]',
      nom_FR: 'Imitation animale [Hibou]',
      activation_utile: true,
      resume_EN: 'A competence bonus on Stealth checks.',
      resume_FR: 'Un bonus de compétence en Discrétion.',
    },
    {
      id: 4715,
      nom_EN: 'Animal Focus [Snake]',
      nom_FR: 'Imitation animale [Serpent]',
      ...defence,
      activation_utile: true,
      resume_EN: 'A bonus on attacks of opportunity and to AC against them.',
      resume_FR: "Un bonus aux attaques d'opportunité et à la CA contre elles.",
    },
    {
      id: 4716,
      nom_EN: 'Animal Focus [Stag]',
      nom_FR: 'Imitation animale [Cerf]',
      activation_utile: true,
      resume_EN: 'More speed on land: 5 feet, 10 from level 8, 20 from level 15.',
      resume_FR: 'Plus de vitesse au sol : 1,5 m, 3 m dès le niveau 8, 6 m dès le niveau 15.',
    },
    {
      id: 4717,
      nom_EN: 'Animal Focus [Tiger]',
      nom_FR: 'Imitation animale [Tigre]',
      activation_utile: true,
      resume_EN: 'An enhancement bonus to Dexterity: +2, +4 from level 8, +6 from level 15.',
      resume_FR: "Un bonus d'altération à la Dextérité : +2, +4 dès le niveau 8, +6 dès le niveau 15.",
    },
    {
      id: 4718,
      nom_EN: 'Animal Focus [Wolf]',
      nom_FR: 'Imitation animale [Loup]',
      activation_utile: true,
      resume_EN: 'Scent, which reaches farther as your level rises.',
      resume_FR: "L'odorat, qui porte plus loin avec votre niveau.",
    },
    {
      id: 6624,
      nom_EN: "Shifter's Blessing",
      nom_FR: 'Talent du change-forme',
      ...daily,
      base_de_deroulement: true,
      pouvoir_de_classe_achoix: true,
    },
    {
      id: 6625,
      nom_EN: 'Dual Form',
      nom_FR: 'Double forme',
      ...gives({
        txtComb: [
          "Dual Form - you take on two forms at once with your shifter's blessing",
          'Double forme - votre talent du change-forme vous donne deux formes à la fois',
        ],
      }),
    },
    told('txtComb', {
      id: 6626,
      nom_EN: 'Master Shifter',
      nom_FR: 'Maître change-forme',
      resume_EN: "Each form of your shifter's blessing makes you stronger, faster or tougher than before.",
      resume_FR: 'Chaque forme de votre talent du change-forme vous rend plus fort, plus rapide ou plus résistant.',
    }),
    told('txtComb', {
      id: 6655,
      nom_EN: 'Spiritual Bond',
      nom_FR: 'Lien spirituel',
      ...daily,
      resume_EN: 'You give your mount temporary hit points, and can share the damage that it takes while they last.',
      resume_FR:
        "Vous donnez des points de vie temporaires à votre monture, et pouvez partager ses dégâts tant qu'ils durent.",
    }),
    {
      id: 8151,
      nom_EN: 'Improved Empathic Link',
      nom_FR: 'Lien empathique amélioré',
      ...gives({
        txtComb: [
          'Improved Empathic Link - you can see through the eyes of your companion up to 1 mile away',
          "Lien empathique amélioré - vous pouvez voir par les yeux de votre compagnon jusqu'à 1,5 km",
        ],
      }),
    },
    {
      id: 8153,
      nom_EN: 'Greater Empathic Link',
      nom_FR: 'Lien empathique supérieur',
      ...gives({
        txtComb: [
          'Greater Empathic Link - your empathic link reaches 10 miles, and you speak with your companion by thought up to 1 mile away',
          "Lien empathique supérieur - votre lien empathique porte à 15 km, et vous parlez par la pensée avec votre compagnon jusqu'à 1,5 km",
        ],
      }),
    },
  ]),
  ...features('Mag', [
    { id: 4776, nom_EN: 'Raise Animal Companion', nom_FR: 'Rappel à la vie du compagnon animal' },
    told('txtSorts', {
      id: 6647,
      nom_EN: 'Spirit Bond',
      nom_FR: 'Lien avec les esprits',
      ...daily,
      resume_EN: 'In a favored terrain, you cast a ranger spell that you have not prepared.',
      resume_FR: "Dans un environnement de prédilection, vous lancez un sort de rôdeur que vous n'avez pas préparé.",
    }),
    { id: 6648, nom_EN: 'Wisdom of the Spirits', nom_FR: 'Sagesse des esprits' },
    { id: 6652, nom_EN: 'Invisibility Trick', nom_FR: "Tour d'invisibilité" },
  ]),
  ...features(
    'Sur',
    [
      {
        id: 6627,
        nom_EN: 'Form of the Eagle',
        nom_FR: "Forme de l'aigle",
        ...gives({ perception: 10 }, 'VD_vol_change', 'vol_man'),
        resume_EN: '+10 on Perception checks.',
        resume_FR: '+10 aux tests de Perception.',
      },
      told('txtComb', {
        id: 6628,
        nom_EN: 'Form of the Jackal',
        nom_FR: 'Forme du chacal',
        resume_EN: 'As a move action, you move up to half your speed without provoking attacks of opportunity.',
        resume_FR:
          "Par une action de mouvement, vous vous déplacez de la moitié de votre vitesse au plus sans provoquer d'attaque d'opportunité.",
      }),
      {
        id: 6629,
        nom_EN: 'Form of the Dragon',
        nom_FR: 'Forme du dragon',
        ...gives({}, 'CA_nat', 'VD_vol_change', 'vol_man'),
        resume_EN: '+2 natural armor.',
        resume_FR: "+2 d'armure naturelle.",
      },
      {
        id: 6630,
        nom_EN: 'Form of the Cat',
        nom_FR: 'Forme du félin',
        ...gives({}, 'VD_aut', 'acrobaties', 'escalade'),
        resume_EN: '10 feet of speed, and +4 on Acrobatics and Climb checks.',
        resume_FR: '3 m de vitesse, et +4 en Acrobaties et en Escalade.',
      },
      {
        id: 6631,
        nom_EN: 'Form of the Otter',
        nom_FR: 'Forme de la loutre',
        ...gives({}, 'VD_nag_change'),
        resume_EN: 'You swim at 30 feet.',
        resume_FR: 'Vous nagez à 9 m.',
      },
      {
        id: 6632,
        nom_EN: 'Form of the Bear',
        nom_FR: "Forme de l'ours",
        ...gives({}, 'force_alt'),
        resume_EN: '+4 Strength, and a speed of 20 feet.',
        resume_FR: '+4 en Force, et une vitesse de 6 m.',
      },
    ],
    { activation_utile: true, deroule_sur_pouId: 6624, particularite: false, ...granting('6624,') },
  ),
  ...traps('Ext', [
    {
      id: 7706,
      nom_EN: 'Snare Trap',
      nom_FR: 'Piège à collet',
      resume_EN: 'A cord holds the victim to its square (Reflex negates) until it escapes or cuts the cord.',
      resume_FR:
        "Une corde retient la victime dans sa case (Réflexes annule) jusqu'à ce qu'elle se dégage ou la coupe.",
    },
    {
      id: 7707,
      nom_EN: 'Tripwire Trap',
      nom_FR: 'Piège à fil tendu',
      resume_EN: 'The victim falls prone (Reflex negates, at -6 if it was running or charging).',
      resume_FR: 'La victime tombe à terre (Réflexes annule, à -6 si elle courait ou chargeait).',
    },
    {
      id: 7708,
      nom_EN: 'Poison Trap',
      nom_FR: 'Piège empoisonné',
      resume_EN: 'The victim is exposed to a poison, which you supply.',
      resume_FR: 'La victime est exposée à un poison, que vous fournissez.',
    },
    {
      id: 7709,
      nom_EN: 'Swarm Trap',
      nom_FR: 'Piège à nuée',
      resume_EN: 'A swarm of bats, rats or spiders, which you supply, attacks whoever is near.',
      resume_FR:
        "Une nuée de chauves-souris, de rats ou d'araignées, que vous fournissez, attaque ceux qui sont proches.",
    },
    {
      id: 7713,
      nom_EN: 'Marking Trap',
      nom_FR: 'Piège marqueur',
      resume_EN: 'Dye or scent marks the victim (Reflex negates), and makes it easier to track.',
      resume_FR: 'Une teinture ou une odeur marque la victime (Réflexes annule), et la rend plus facile à pister.',
    },
    {
      id: 7715,
      nom_EN: 'Tar Trap',
      nom_FR: 'Piège à goudron',
      resume_EN: 'Tar entangles the victim as a tanglefoot bag does (Reflex negates), and burns easily.',
      resume_FR:
        "Du goudron enchevêtre la victime comme une sacoche immobilisante (Réflexes annule), et s'enflamme aisément.",
    },
  ]),
  ...traps('Sur', [
    {
      id: 7710,
      nom_EN: 'Fire Trap',
      nom_FR: 'Piège de feu',
      resume_EN: 'Fire burns whoever sets it off (Reflex negates).',
      resume_FR: 'Le feu brûle celui qui le déclenche (Réflexes annule).',
    },
    {
      id: 7711,
      nom_EN: 'Exploding Trap',
      nom_FR: 'Piège explosif',
      resume_EN: 'Added to a fire trap (*), it fills the squares next to it with fire (Reflex negates).',
      resume_FR: 'Ajouté à un piège de feu (*), il emplit de feu les cases adjacentes (Réflexes annule).',
    },
    {
      id: 7712,
      nom_EN: 'Freezing Trap',
      nom_FR: 'Piège givrant',
      resume_EN: 'Ice harms and entangles the victim (Reflex halves and avoids the ice).',
      resume_FR: 'La glace blesse et enchevêtre la victime (Réflexes 1/2 et évite la glace).',
    },
    {
      id: 7714,
      nom_EN: 'Sleet Trap',
      nom_FR: 'Piège de neige fondue',
      resume_EN: 'Sleet fills a 20-foot radius, as with sleet storm.',
      resume_FR: 'De la neige fondue emplit un rayon de 6 m, comme avec tempête de neige.',
    },
  ]),
  ...effects('Ext', [
    {
      id: 6646,
      nom_EN: 'Adaptation',
      nom_FR: 'Adaptation',
      variable_a_entrer: 'ada',
      resume_EN: 'You take on the ability that you learned from one of your favored enemies.',
      resume_FR: "Vous adoptez la capacité apprise d'un de vos ennemis jurés.",
    },
  ]),
];
