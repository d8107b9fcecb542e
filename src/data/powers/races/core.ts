import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting } from '../effects';
import { namesake, powers } from '../features';
import { ofRace } from './of-race';

/** Senses of the core races, and more traits that their members can have in place of the standard ones. */
export const otherCoreTraits: readonly PouvoirRow[] = [
  // Half-elves
  ...powers({ ...ofRace(1), trait_de_base: true, typ_ExtSurMag: 'Ext' }, [
    {
      id: 2821,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'half-elf', 'demi-elfe'),
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
  ]),
  ...powers(ofRace(1), [
    {
      id: 78,
      nom_EN: 'Ancestral Arms',
      nom_FR: 'Armes ancestrales',
      trait_remplace1: 74,
      resume_EN: 'You are proficient with one martial or exotic weapon of your choice.',
      resume_FR: 'Vous savez manier une arme de guerre ou exotique de votre choix.',
    },
    {
      id: 79,
      nom_EN: 'Dual Minded',
      nom_FR: 'Double esprit',
      trait_remplace1: 74,
      ...gives({ JS_Vol_aut: 2 }),
      resume_EN: '+2 on Will saves.',
      resume_FR: '+2 aux jets de Volonté.',
    },
    {
      id: 80,
      nom_EN: 'Water Child',
      nom_FR: "Enfant de l'eau",
      trait_remplace1: 74,
      ...gives({
        natation_rac: 4,
        txtComp: ['Swim - you can always take 10', 'Natation - vous pouvez toujours faire 10'],
      }),
      resume_EN: '+4 on Swim checks, on which you can always take 10.',
      resume_FR: '+4 aux tests de Natation, où vous pouvez toujours faire 10.',
    },
    {
      id: 81,
      nom_EN: 'Arcane Training',
      nom_FR: 'Formation aux arcanes',
      trait_remplace1: 43,
      ...gives({
        txtSorts: [
          'Scrolls and wands - you use those of your favored arcane class as if one level higher in it',
          'Parchemins et baguettes - vous utilisez ceux de votre classe profane de prédilection comme avec un niveau de plus',
        ],
      }),
      resume_EN:
        'You have a single favored class, an arcane one, and use its scrolls and wands as if one level higher.',
      resume_FR:
        "Vous n'avez qu'une classe de prédilection, profane, et en utilisez les parchemins et baguettes comme avec un niveau de plus.",
    },
  ]),
  // Half-orcs
  ...powers({ ...ofRace(2), trait_de_base: true, typ_ExtSurMag: 'Ext' }, [
    {
      id: 2823,
      ...namesake('Darkvision', 'Vision dans le noir', 'half-orc', 'demi-orque'),
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
  ]),
  ...powers(ofRace(2), [
    {
      id: 89,
      nom_EN: 'Chain Fighter',
      nom_FR: 'Combattant à la chaîne',
      trait_remplace1: 87,
      ...gives({ exp_armes: '43,56,' }),
      resume_EN: 'Proficient with flails; dire flails and spiked chains are martial weapons for you.',
      resume_FR:
        "Formé au maniement des fléaux d'armes ; le fléau double et la chaîne cloutée sont pour vous des armes de guerre.",
    },
    {
      id: 90,
      nom_EN: 'Cavewight',
      nom_FR: 'Créature des cavernes',
      trait_remplace1: 84,
      ...gives({
        connaissances_exploration_souterraine_rac: 1,
        txtComp: ['Survival - +1 (racial) underground', 'Survie - +1 (racial) sous terre'],
      }),
      resume_EN: '+1 on Knowledge (dungeoneering) checks and on Survival checks underground.',
      resume_FR: '+1 aux tests de Connaissances (exploration souterraine) et, sous terre, de Survie.',
    },
    {
      id: 91,
      nom_EN: 'Gatecrasher',
      nom_FR: 'Fracasseur',
      trait_remplace1: 86,
      ...gives({
        destruction_BMO: 2,
        txtComp: ['Strength - +2 (racial) to break objects', 'Force - +2 (racial) pour briser des objets'],
      }),
      resume_EN: '+2 on Strength checks to break objects and on checks to sunder.',
      resume_FR: "+2 aux tests de Force pour briser des objets et aux tests de destruction d'arme.",
    },
    {
      id: 94,
      nom_EN: 'Beastmaster',
      nom_FR: 'Maître des bêtes',
      trait_remplace1: 86,
      ...gives({ dressage_rac: 2 }),
      resume_EN: '+2 on Handle Animal checks; whips and nets are martial weapons for you.',
      resume_FR: '+2 aux tests de Dressage ; le fouet et le filet sont pour vous des armes de guerre.',
    },
  ]),
  // Elves
  ...powers({ ...ofRace(3), trait_de_base: true, typ_ExtSurMag: 'Ext' }, [
    {
      id: 2820,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'elf', 'elfe'),
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
  ]),
  ...powers(ofRace(3), [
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
      resume_EN:
        'Your divination and sleep spells are harder to resist by 1; with Charisma 15 or more, you can cast dream once per day.',
      resume_FR:
        'Le DD de vos sorts de divination et de sommeil augmente de 1 ; avec un Charisme de 15 ou plus, vous lancez songe une fois par jour.',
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
  // Gnomes
  ...powers({ ...ofRace(4), trait_de_base: true, typ_ExtSurMag: 'Ext' }, [
    {
      id: 2822,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'gnome', 'gnome'),
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
  ]),
  ...powers(ofRace(4), [
    {
      id: 117,
      nom_EN: 'Academician',
      nom_FR: 'Érudit',
      trait_remplace1: 112,
      resume_EN: '+2 on checks with one Knowledge skill of your choice.',
      resume_FR: "+2 aux tests d'une compétence de Connaissances de votre choix.",
    },
    {
      id: 119,
      nom_EN: 'Warden of Nature',
      nom_FR: 'Gardien de la nature',
      trait_remplace1: 109,
      trait_remplace2: 110,
      ...gives({
        txtCA: ['Aberrations, oozes and vermin - +2 (dodge)', 'Aberrations, vases et vermine - +2 (esquive)'],
        txtComb: [
          'Warden of Nature - +1 (racial) on attack rolls against aberrations, oozes and vermin',
          "Gardien de la nature - +1 (racial) aux jets d'attaque contre les aberrations, les vases et la vermine",
        ],
      }),
      resume_EN: '+2 to AC and +1 on attack rolls against aberrations, oozes and vermin.',
      resume_FR: "+2 à la CA et +1 aux jets d'attaque contre les aberrations, les vases et la vermine.",
    },
    {
      id: 120,
      nom_EN: 'Magical Linguist',
      nom_FR: 'Linguiste magique',
      trait_remplace1: 111,
      trait_remplace2: 113,
      ...gives({
        txtJS: [
          'Language-dependent spells, glyphs, symbols and other magical writings - +2 (racial)',
          'Sorts dépendant du langage, glyphes, symboles et autres écrits magiques - +2 (racial)',
        ],
      }),
      resume_EN:
        'Your language-dependent spells are harder to resist by 1, you resist those of others at +2, and with Charisma 11 or more you have four spell-like abilities.',
      resume_FR:
        'Le DD de vos sorts dépendant du langage augmente de 1, vous résistez à +2 à ceux des autres et, avec un Charisme de 11 ou plus, vous avez quatre pouvoirs magiques.',
    },
    {
      id: 121,
      nom_EN: 'Master Tinker',
      nom_FR: 'Maître bricoleur',
      trait_remplace1: 109,
      trait_remplace2: 110,
      ...gives({
        sabotage_rac: 1,
        connaissances_ingenierie_rac: 1,
        txtComb: [
          'Master Tinker - proficient with any weapon you made yourself',
          'Maître bricoleur - vous savez manier toute arme fabriquée de vos mains',
        ],
      }),
      resume_EN: '+1 on Disable Device and Knowledge (engineering) checks; proficient with any weapon you made.',
      resume_FR:
        '+1 aux tests de Sabotage et de Connaissances (ingénierie) ; formé au maniement de toute arme que vous fabriquez.',
    },
    {
      id: 122,
      nom_EN: 'Pyromaniac',
      nom_FR: 'Pyromane',
      trait_remplace1: 111,
      trait_remplace2: 113,
      resume_EN:
        'You use fire magic as if one level higher, and with Charisma 11 or more you have four spell-like abilities.',
      resume_FR:
        'Vous utilisez la magie du feu comme avec un niveau de plus et, avec un Charisme de 11 ou plus, vous avez quatre pouvoirs magiques.',
    },
  ]),
  // Halflings
  ...powers(ofRace(5), [
    {
      id: 131,
      nom_EN: 'Warslinger',
      nom_FR: 'Frondeur',
      trait_remplace1: 126,
      ...gives({
        txtComb: [
          'Warslinger - reloading a sling is a free action',
          'Frondeur - recharger une fronde est une action libre',
        ],
      }),
      resume_EN: 'You reload a sling as a free action.',
      resume_FR: 'Vous rechargez une fronde par une action libre.',
    },
    {
      id: 134,
      nom_EN: 'Craven',
      nom_FR: 'Poltron',
      trait_remplace1: 123,
      trait_remplace2: 124,
      ...gives({
        initiative_aut: 1,
        txtComb: ['Craven - -2 on attack rolls while afraid', "Poltron - -2 aux jets d'attaque quand vous avez peur"],
      }),
      resume_EN: '+1 on initiative checks; fear makes you faster and harder to hit, but a worse attacker.',
      resume_FR:
        "+1 aux tests d'initiative ; la peur vous rend plus rapide et plus dur à toucher, mais moins bon à l'attaque.",
    },
    {
      id: 135,
      nom_EN: 'Practicality',
      nom_FR: 'Sens pratique',
      trait_remplace1: 123,
      trait_remplace2: 126,
      ...gives({ psychologie_rac: 2, txtJS: ['Illusions - +2 (racial)', 'Illusions - +2 (racial)'] }),
      resume_EN:
        '+2 on Sense Motive checks, on saves against illusions and on checks with one Craft or Profession skill.',
      resume_FR:
        "+2 aux tests de Psychologie, aux jets de sauvegarde contre les illusions et aux tests d'une compétence d'Artisanat ou de Profession.",
    },
  ]),
  // Humans
  ...powers(ofRace(6), [
    {
      id: 138,
      nom_EN: 'Heart of the Slums',
      nom_FR: 'Au cœur des taudis',
      trait_remplace1: 72,
      ...gives({
        discretion_rac: 2,
        escamotage: 2,
        txtComp: ['Survival - +4 (racial) in cities and underground', 'Survie - +4 (racial) en ville et sous terre'],
        txtJS: [
          'Disease - roll twice, take the better result',
          'Maladies - lancez deux fois le dé, gardez le meilleur résultat',
        ],
      }),
      resume_EN:
        '+2 on Sleight of Hand and Stealth checks, +4 on Survival checks in cities and underground; you roll twice against disease.',
      resume_FR:
        "+2 aux tests d'Escamotage et de Discrétion, +4 aux tests de Survie en ville et sous terre ; deux jets contre les maladies.",
    },
    {
      id: 139,
      nom_EN: 'Heart of the Streets',
      nom_FR: 'Au cœur des rues',
      trait_remplace1: 72,
      ...gives({
        JS_Ref_aut: 1,
        txtCA: ['Beside two or more allies - +1 (dodge)', 'À côté de deux alliés ou plus - +1 (esquive)'],
      }),
      resume_EN: '+1 on Reflex saves and, next to two or more allies, to AC.',
      resume_FR: '+1 aux jets de Réflexes et, à côté de deux alliés ou plus, à la CA.',
    },
    {
      id: 4427,
      nom_EN: 'Adoptive Parentage',
      nom_FR: 'Parents adoptifs',
      trait_remplace1: 73,
      resume_EN: 'You know the languages and weapons of the humanoids who raised you, or gain a feat that suits them.',
      resume_FR:
        'Vous connaissez les langues et les armes des humanoïdes qui vous ont élevé, ou obtenez un don qui leur correspond.',
    },
    {
      id: 4433,
      nom_EN: 'Silver Tongued',
      nom_FR: "Voix d'argent",
      trait_remplace1: 72,
      ...gives({
        bluff_rac: 2,
        diplomatie_rac: 2,
        txtComp: [
          'Diplomacy - you can shift an attitude by three steps',
          'Diplomatie - vous pouvez modifier une attitude de trois crans',
        ],
      }),
      resume_EN: '+2 on Bluff and Diplomacy checks; you can change an attitude by three steps instead of two.',
      resume_FR:
        '+2 aux tests de Bluff et de Diplomatie ; vous pouvez modifier une attitude de trois crans au lieu de deux.',
    },
  ]),
  // Dwarves
  ...powers({ ...ofRace(7), trait_de_base: true }, [
    {
      id: 2824,
      ...namesake('Darkvision', 'Vision dans le noir', 'dwarf', 'nain'),
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
    {
      id: 4383,
      nom_EN: 'Slow and Steady',
      nom_FR: 'Lent mais inébranlable',
      resume_EN: 'Neither armor nor load slows you.',
      resume_FR: "Ni l'armure ni la charge ne vous ralentissent.",
    },
  ]),
  ...powers(ofRace(7), [
    {
      id: 148,
      nom_EN: 'Craftsman',
      nom_FR: 'Artisan',
      trait_remplace1: 140,
      ...gives({
        txtComp: [
          'Craft and Profession - +2 (racial) for work in metal or stone',
          'Artisanat et Profession - +2 (racial) pour travailler le métal ou la pierre',
        ],
      }),
      resume_EN: '+2 on Craft and Profession checks for work in metal or stone.',
      resume_FR: "+2 aux tests d'Artisanat et de Profession pour travailler le métal ou la pierre.",
    },
    {
      id: 149,
      nom_EN: 'Stonesinger',
      nom_FR: 'Chantepierre',
      trait_remplace1: 141,
      resume_EN: 'You use earth magic as if one level higher.',
      resume_FR: 'Vous utilisez la magie de la terre comme avec un niveau de plus.',
    },
    {
      id: 151,
      nom_EN: 'Relentless',
      nom_FR: 'Implacable',
      trait_remplace1: 145,
      ...gives({
        txtMan: [
          'Bull rush and overrun - +2 (racial) while you both stand on the ground',
          'Bousculade et renversement - +2 (racial) tant que vous vous tenez tous deux au sol',
        ],
      }),
      resume_EN: '+2 on checks to bull rush or overrun an opponent who stands on the ground like you.',
      resume_FR: '+2 aux tests de bousculade et de renversement contre un adversaire au sol comme vous.',
    },
    {
      id: 152,
      nom_EN: 'Lorekeeper',
      nom_FR: 'Gardien du savoir',
      trait_remplace1: 140,
      ...gives({
        txtComp: [
          'Knowledge (history) - +2 (racial) about dwarves and their enemies; usable untrained',
          'Connaissances (histoire) - +2 (racial) au sujet des nains et de leurs ennemis, même sans formation',
        ],
      }),
      resume_EN: '+2 on Knowledge (history) checks about dwarves and their enemies.',
      resume_FR: '+2 aux tests de Connaissances (histoire) au sujet des nains et de leurs ennemis.',
    },
    {
      id: 153,
      nom_EN: 'Stubborn',
      nom_FR: 'Têtu',
      trait_remplace1: 144,
      ...gives({
        txtJS: [
          'Charms and compulsions - +2 (racial); after a failed save, another one the next round',
          'Charmes et compulsions - +2 (racial) ; après un échec, un autre jet au round suivant',
        ],
      }),
      resume_EN: '+2 on Will saves against charms and compulsions, with a second try after a failure.',
      resume_FR: '+2 aux jets de Volonté contre les charmes et compulsions, avec un second essai après un échec.',
    },
  ]),
];
