/*
 * Builds the elf's traits as one flat list, standard traits first and alternates second, both
 * wrapped with the number 3. An alternate refers back to the standard rows by id, through
 * trait_remplace1 and, when it costs two traits, trait_remplace2. Flat gains are given as numeric
 * fields or flags, and gains that hold only in certain situations as text notes in English and
 * French. The two summaries describe the trait in full, including parts that have no field of
 * their own, such as Lightbringer casting light at will with Intelligence 10 or more.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives, granting } from '../effects';
import { namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Alternates overlap when they name the same standard id: Lightbringer costs 98 and 99, so it
 * shares 99 with Woodcraft, whereas Urbanite costs only 100 and touches neither. The four
 * elemental resistances are separate rows, one per energy type, and all of them name 98. Woodcraft
 * splits its bonus: the fields give 1 to each skill and the note adds another 1 in forests, which
 * makes the 2 in the summary. Fleet-Footed nests gives inside granting, so the id list and the
 * initiative bonus arrive in one spread. Darkvision names 2820, the low-light row, and carries its
 * drawback in the same call.
 */
export const elfTraits: readonly PouvoirRow[] = [
  ...standardTraits(3, [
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
    {
      id: 2820,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'elf', 'elfe'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
  ]),
  ...alternateTraits(3, [
    {
      id: 102,
      nom_EN: 'Lightbringer',
      nom_FR: 'Porteur de lumière',
      trait_remplace1: 98,
      trait_remplace2: 99,
      ...gives({
        txtJS: ['Light - never blinded or dazzled by it', 'Lumière - elle ne peut ni vous aveugler, ni vous éblouir'],
        txtSorts: ['Light spells and effects - caster level +1', 'Sorts et effets de lumière - NLS +1'],
      }),
      resume_EN:
        'Light never blinds or dazzles you, your light spells gain a caster level, and with Intelligence 10 or more you can cast light at will.',
      resume_FR:
        'La lumière ne vous aveugle ni ne vous éblouit, vos sorts de lumière gagnent un NLS et, avec une Intelligence de 10 ou plus, vous lancez lumière à volonté.',
    },
    {
      id: 103,
      nom_EN: 'Urbanite',
      nom_FR: 'Citadin',
      trait_remplace1: 100,
      ...gives({
        txtComp: [
          'Diplomacy - +2 (racial) to gather information ## Sense Motive - +2 (racial) to get a hunch',
          'Diplomatie - +2 (racial) pour recueillir des informations ## Psychologie - +2 (racial) pour avoir une intuition',
        ],
      }),
      resume_EN: '+2 on Diplomacy checks to gather information and on Sense Motive checks to get a hunch.',
      resume_FR:
        '+2 aux tests de Diplomatie pour recueillir des informations et de Psychologie pour avoir une intuition.',
    },
    {
      id: 104,
      nom_EN: 'Desert Runner',
      nom_FR: 'Coureur du désert',
      trait_remplace1: 99,
      ...gives({
        txtJS: [
          'Fatigue, exhaustion, running, forced marches, starvation, thirst and hot or cold climates - +4 (racial)',
          'Fatigue, épuisement, course, marche forcée, faim, soif et climats chauds ou froids - +4 (racial)',
        ],
      }),
      resume_EN: '+4 on checks and saves against fatigue, exhaustion, hunger, thirst and harsh climates.',
      resume_FR:
        "+4 aux tests et jets de sauvegarde contre la fatigue, l'épuisement, la faim, la soif et les climats rudes.",
    },
    {
      id: 105,
      nom_EN: 'Spirit of the Waters',
      nom_FR: 'Esprit des eaux',
      trait_remplace1: 99,
      trait_remplace2: 101,
      ...gives({ natation_rac: 4, exp_armes: '20,48,98,' }),
      resume_EN: '+4 on Swim checks; proficient with longspears, tridents and nets.',
      resume_FR: '+4 aux tests de Natation ; formé au maniement de la pique, du trident et du filet.',
    },
    {
      id: 106,
      nom_EN: 'Dreamspeaker',
      nom_FR: 'Parleur de rêves',
      trait_remplace1: 98,
      ...gives({ txtSorts: ['Sleep spells - save DC +1', 'Sorts de sommeil - DD +1'] }),
      resume_EN:
        'Your divination and sleep spells are harder to resist by 1; with Charisma 15 or more, you can cast dream once per day.',
      resume_FR:
        'Le DD de vos sorts de divination et de sommeil augmente de 1 ; avec un Charisme de 15 ou plus, vous lancez songe une fois par jour.',
    },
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
    {
      id: 8077,
      nom_EN: 'Arcane Focus',
      nom_FR: 'Concentration profane',
      trait_remplace1: 101,
      ...gives({
        txtSorts: [
          'Concentration - +2 (racial) to cast arcane spells defensively',
          'Concentration - +2 (racial) pour lancer des sorts profanes sur la défensive',
        ],
      }),
      resume_EN: '+2 on concentration checks to cast arcane spells defensively.',
      resume_FR: '+2 aux tests de concentration pour lancer des sorts profanes sur la défensive.',
    },
    {
      id: 8078,
      nom_EN: 'Fleet-Footed',
      nom_FR: 'Pieds légers',
      trait_remplace1: 100,
      trait_remplace2: 101,
      ...granting('1366,', gives({ initiative_aut: 2 })),
      resume_EN: 'You gain the Run feat and +2 on initiative checks.',
      resume_FR: "Vous obtenez le don Course et +2 aux tests d'initiative.",
    },
    {
      id: 8079,
      nom_EN: 'Woodcraft',
      nom_FR: 'Habitué des bois',
      trait_remplace1: 99,
      ...gives({
        connaissances_nature_rac: 1,
        survie_rac: 1,
        txtComp: [
          'Knowledge (nature), Survival - another +1 (racial) in forests',
          'Connaissances (nature), Survie - encore +1 (racial) en forêt',
        ],
      }),
      resume_EN: '+1 on Knowledge (nature) and Survival checks, +2 in forests.',
      resume_FR: '+1 aux tests de Connaissances (nature) et de Survie, +2 en forêt.',
    },
    {
      id: 8080,
      nom_EN: 'Elemental Resistance [Acid]',
      nom_FR: 'Résistance élémentaire [Acide]',
      trait_remplace1: 98,
      ...gives({ res_acide: 5 }),
      resume_EN: 'You resist 5 points of acid damage.',
      resume_FR: "Vous résistez à 5 points de dégâts d'acide.",
    },
    {
      id: 8081,
      nom_EN: 'Elemental Resistance [Cold]',
      nom_FR: 'Résistance élémentaire [Froid]',
      trait_remplace1: 98,
      ...gives({ res_froid: 5 }),
      resume_EN: 'You resist 5 points of cold damage.',
      resume_FR: 'Vous résistez à 5 points de dégâts de froid.',
    },
    {
      id: 8082,
      nom_EN: 'Elemental Resistance [Electricity]',
      nom_FR: 'Résistance élémentaire [Électricité]',
      trait_remplace1: 98,
      ...gives({ res_elec: 5 }),
      resume_EN: 'You resist 5 points of electricity damage.',
      resume_FR: "Vous résistez à 5 points de dégâts d'électricité.",
    },
    {
      id: 8083,
      nom_EN: 'Elemental Resistance [Fire]',
      nom_FR: 'Résistance élémentaire [Feu]',
      trait_remplace1: 98,
      ...gives({ res_feu: 5 }),
      resume_EN: 'You resist 5 points of fire damage.',
      resume_FR: 'Vous résistez à 5 points de dégâts de feu.',
    },
    {
      id: 8084,
      ...namesake('Darkvision', 'Vision dans le noir', 'elf', 'elfe'),
      trait_remplace1: 2820,
      typ_ExtSurMag: 'Ext',
      ...gives({
        vis_noi: 60,
        txtComb: [
          'Darkvision - you are dazzled in bright light',
          'Vision dans le noir - une lumière vive vous éblouit',
        ],
      }),
      resume_EN: 'You see in the dark up to 60 feet, but bright light dazzles you.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m, mais une lumière vive vous éblouit.",
    },
  ]),
];
