import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import { choices, daily, effects, features, powers } from '../features';

/** What witches gain by level: hexes above all. */
export const witchPowers: readonly PouvoirRow[] = [
  ...choices('Sur', [
    { id: 57, nom_EN: 'Hex', nom_FR: 'Maléfice', particularite: true },
    { id: 5190, nom_EN: 'Major Hex', nom_FR: 'Maléfice majeur' },
    { id: 5191, nom_EN: 'Grand Hex', nom_FR: 'Grand maléfice' },
  ]),
  ...features('Ext', [{ id: 58, nom_EN: "Witch's Familiar", nom_FR: 'Familier de la sorcière' }]),
  ...choices('Ext', [{ id: 71, nom_EN: 'Patron', nom_FR: 'Protecteur' }]),
  ...powers({ type: 'malefice', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('57,') }, [
    told('txtComb', {
      id: 5192,
      nom_EN: 'Coven',
      nom_FR: 'Cercle',
      resume_EN:
        'You count as a hag for a coven, and can aid a witch with this hex within 30 feet for +1 caster level.',
      resume_FR:
        'Vous comptez comme une guenaude pour un cercle, et pouvez aider une sorcière dotée de ce maléfice à 9 m ou moins pour +1 au NLS.',
    }),
  ]),
  ...powers({ type: 'malefice', typ_ExtSurMag: 'Sur', toujours_actif: true, ...granting('57,') }, [
    told('txtComb', {
      id: 5193,
      nom_EN: 'Fortune',
      nom_FR: 'Bonne fortune',
      resume_EN:
        'A creature within 30 feet rolls one d20 a round twice and keeps the better result; once per day for each creature.',
      resume_FR:
        'Une créature à 9 m ou moins lance deux fois un d20 par round et garde le meilleur ; une fois par jour et par créature.',
    }),
    told('txtComb', {
      id: 5194,
      nom_EN: 'Charm',
      nom_FR: 'Charme',
      resume_EN: 'An animal or humanoid within 30 feet becomes friendlier (Will negates).',
      resume_FR: 'Un animal ou un humanoïde à 9 m ou moins devient plus amical (Volonté annule).',
    }),
    {
      id: 5195,
      nom_EN: 'Disguise',
      nom_FR: 'Déguisement',
      ...daily,
      resume_EN: 'You can change your looks.',
      resume_FR: "Vous pouvez changer d'apparence.",
    },
    told('txtComb', {
      id: 5196,
      nom_EN: 'Blight',
      nom_FR: 'Flétrissement',
      resume_EN:
        'Land withers within a week, or an animal or plant creature that you touch wastes away (Will negates).',
      resume_FR:
        "Une terre dépérit en une semaine, ou un animal ou une plante que vous touchez s'étiole (Volonté annule).",
    }),
    {
      id: 5197,
      nom_EN: 'Tongues',
      nom_FR: 'Don des langues',
      ...daily,
      resume_EN: 'You understand, and later speak, any language.',
      resume_FR: 'Vous comprenez, puis parlez, toutes les langues.',
    },
    told('txtComb', {
      id: 5198,
      nom_EN: 'Cackle',
      nom_FR: 'Gloussement',
      resume_EN:
        'As a move action, you make agony, charm, evil eye, fortune and misfortune within 30 feet last 1 round longer.',
      resume_FR:
        'Par une action de mouvement, vous prolongez de 1 round agonie, charme, mauvais œil, bonne fortune et infortune à 9 m ou moins.',
    }),
    {
      id: 5199,
      nom_EN: 'Healing',
      nom_FR: 'Guérison',
      resume_EN: 'You heal a creature once per day.',
      resume_FR: 'Vous soignez une créature une fois par jour.',
    },
    told('txtComb', {
      id: 5200,
      nom_EN: 'Misfortune',
      nom_FR: 'Infortune',
      resume_EN: 'A creature within 30 feet rolls every d20 twice and keeps the worse result (Will negates).',
      resume_FR: 'Une créature à 9 m ou moins lance deux fois chaque d20 et garde le pire (Volonté annule).',
    }),
    told('txtComb', {
      id: 5201,
      nom_EN: 'Evil Eye',
      nom_FR: 'Mauvais œil',
      resume_EN:
        'A foe within 30 feet takes a penalty to AC, attacks, saves, ability checks or skills (Will: for 1 round only).',
      resume_FR:
        'Un ennemi à 9 m ou moins subit un malus à la CA, aux attaques, aux sauvegardes, aux tests de caractéristique ou de compétence (Volonté : 1 round seulement).',
    }),
    {
      id: 5202,
      nom_EN: 'Cauldron',
      nom_FR: 'Chaudron',
      resume_EN: 'You have Brew Potion, and +4 on Craft (alchemy) checks.',
      resume_FR: 'Vous avez Préparation de potions, et +4 en Artisanat (alchimie).',
      ...granting('57,8142,', gives({ artisanat_alchimie: 4 })),
    },
    told('txtComb', {
      id: 5203,
      nom_EN: 'Ward',
      nom_FR: 'Protection',
      resume_EN: 'Another creature has a bonus to AC and on saves until it is hit or fails a save.',
      resume_FR:
        "Une autre créature a un bonus à la CA et aux sauvegardes jusqu'à ce qu'elle soit touchée ou rate une sauvegarde.",
    }),
    told('txtComb', {
      id: 5204,
      nom_EN: 'Slumber',
      nom_FR: 'Sommeil',
      resume_EN: 'A creature within 30 feet falls asleep, whatever its Hit Dice (Will negates).',
      resume_FR: "Une créature à 9 m ou moins s'endort, quels que soient ses dés de vie (Volonté annule).",
    }),
    {
      id: 5205,
      nom_EN: 'Flight',
      nom_FR: 'Vol',
      ...daily,
      ...gives({ natation_rac: 4 }),
      resume_EN: 'You have +4 on Swim checks and fall like a feather; later you levitate and fly.',
      resume_FR: 'Vous avez +4 en Natation et tombez comme une plume ; plus tard vous lévitez et volez.',
    },
    told('txtComb', {
      id: 5209,
      nom_EN: 'Agony',
      nom_FR: 'Agonie',
      niv_min_typ: 1,
      resume_EN: 'A creature within 60 feet is nauseated (Fortitude negates, with a new save each round).',
      resume_FR: 'Une créature à 18 m ou moins est nauséeuse (Vigueur annule, avec un nouveau jet chaque round).',
    }),
    told('txtComb', {
      id: 5210,
      nom_EN: 'Nightmares',
      nom_FR: 'Cauchemars',
      niv_min_typ: 1,
      resume_EN: 'A creature within 60 feet suffers a nightmare every night (Will negates).',
      resume_FR: 'Une créature à 18 m ou moins subit un cauchemar chaque nuit (Volonté annule).',
    }),
    {
      id: 5211,
      nom_EN: 'Weather Control',
      nom_FR: 'Contrôle du climat',
      niv_min_typ: 1,
      resume_EN: 'Once per day, you control the weather.',
      resume_FR: 'Une fois par jour, vous contrôlez le climat.',
    },
    {
      id: 5212,
      nom_EN: 'Healing, Major',
      nom_FR: 'Guérison majeure',
      niv_min_typ: 1,
      resume_EN: 'You heal a creature of serious wounds once per day.',
      resume_FR: "Vous soignez les blessures graves d'une créature une fois par jour.",
    },
    {
      id: 5213,
      nom_EN: "Hag's Eye",
      nom_FR: 'Œil de guenaude',
      ...daily,
      niv_min_typ: 1,
      resume_EN: 'You see through a magical eye.',
      resume_FR: 'Vous voyez par un œil magique.',
    },
    told('txtComb', {
      id: 5214,
      nom_EN: 'Waxen Image',
      nom_FR: 'Poupée de cire',
      niv_min_typ: 1,
      resume_EN: 'A wax doll lets you command the movements of a creature within 30 feet (Will negates).',
      resume_FR: "Une poupée de cire vous laisse commander les gestes d'une créature à 9 m ou moins (Volonté annule).",
    }),
    told('txtComb', {
      id: 5215,
      nom_EN: 'Retribution',
      nom_FR: 'Représailles',
      niv_min_typ: 1,
      resume_EN: 'A creature within 60 feet suffers half of the melee damage that it deals (Will negates).',
      resume_FR:
        "Une créature à 18 m ou moins subit la moitié des dégâts qu'elle inflige au corps à corps (Volonté annule).",
    }),
    told('txtComb', {
      id: 5216,
      nom_EN: 'Vision',
      nom_FR: 'Vision',
      niv_min_typ: 1,
      resume_EN: "After a minute's touch, a creature glimpses what may come within a year.",
      resume_FR: "Après une minute de contact, une créature entrevoit ce qui peut advenir dans l'année.",
    }),
    told('txtComb', {
      id: 5217,
      nom_EN: 'Natural Disaster',
      nom_FR: 'Catastrophe naturelle',
      ...daily,
      niv_min_typ: 2,
      resume_EN: 'Once per day, you call up a storm of vengeance together with an earthquake.',
      resume_FR: 'Une fois par jour, vous déclenchez à la fois une tempête vengeresse et un tremblement de terre.',
    }),
    {
      id: 5218,
      nom_EN: 'Life Giver',
      nom_FR: 'Don de vie',
      niv_min_typ: 2,
      resume_EN: 'Once per day, you bring the dead back to life.',
      resume_FR: 'Une fois par jour, vous rendez la vie à un mort.',
    },
    told('txtComb', {
      id: 5219,
      nom_EN: 'Death Curse',
      nom_FR: 'Malédiction mortelle',
      niv_min_typ: 2,
      resume_EN:
        'A creature within 30 feet is fatigued, then exhausted (Will negates), and dies in the third round (Fortitude: damage instead).',
      resume_FR:
        'Une créature à 9 m ou moins est fatiguée, puis épuisée (Volonté annule), et meurt au troisième round (Vigueur : des dégâts à la place).',
    }),
    told('txtComb', {
      id: 5220,
      nom_EN: 'Forced Reincarnation',
      nom_FR: 'Réincarnation forcée',
      niv_min_typ: 2,
      resume_EN: 'A creature within 30 feet dies and comes back in another body (Will negates).',
      resume_FR: 'Une créature à 9 m ou moins meurt et revient dans un autre corps (Volonté annule).',
    }),
    told('txtComb', {
      id: 5221,
      nom_EN: 'Eternal Slumber',
      nom_FR: 'Sommeil éternel',
      niv_min_typ: 2,
      resume_EN: 'A creature that you touch sleeps until a wish or your death wakes it (Will negates).',
      resume_FR:
        "Une créature que vous touchez dort jusqu'à ce qu'un souhait ou votre mort la réveille (Volonté annule).",
    }),
  ]),
  ...effects(
    'Sur',
    [
      {
        id: 5207,
        nom_EN: 'Evil Eye',
        nom_FR: 'Mauvais œil',
        effet_nefaste: true,
        variable_a_entrer: 'mvoeil',
        resume_EN: 'A penalty of -2, or -4 from witch level 8, on what the witch chose.',
        resume_FR: "Un malus de -2, ou de -4 dès le niveau 8 de la sorcière, à ce qu'elle a choisi.",
      },
      {
        id: 5208,
        nom_EN: 'Ward',
        nom_FR: 'Protection',
        variable_a_entrer: 'nls',
        resume_EN: 'A deflection bonus to AC and a resistance bonus on saves, until you are hit or fail a save.',
        resume_FR:
          "Un bonus de parade à la CA et de résistance aux sauvegardes, jusqu'à ce que vous soyez touché ou ratiez une sauvegarde.",
      },
    ],
    { type: 'malefice' },
  ),
];
