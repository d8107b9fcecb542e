import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import { attack, attackMode, choices, daily, defence, effects, features, meleeMode, namesake } from '../features';

/** What cavaliers gain by level and from their orders. */
export const cavalierPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 42,
      nom_EN: 'Challenge',
      nom_FR: 'Défi',
      ...attack,
      ...daily,
      ...meleeMode,
      resume_EN:
        'Your melee attacks add your cavalier level to damage against one foe, and you take -2 to AC against all others.',
      resume_FR:
        'Vos attaques au corps à corps ajoutent votre niveau de chevalier aux dégâts contre un ennemi, et vous subissez -2 à la CA contre tous les autres.',
    },
    { id: 44, nom_EN: 'Mount', nom_FR: 'Monture' },
    { id: 46, nom_EN: 'Tactician', nom_FR: 'Tacticien', ...daily, pouvoir_de_classe_achoix: true },
    {
      id: 4957,
      nom_EN: 'Tactician, Greater',
      nom_FR: 'Grand tacticien',
      ...daily,
      evolution_de: '46,',
      pouvoir_de_classe_achoix: true,
    },
    {
      id: 4958,
      nom_EN: 'Master Tactician',
      nom_FR: 'Maître tacticien',
      ...daily,
      evolution_de: '46,4957,',
      pouvoir_de_classe_achoix: true,
    },
    { id: 4959, nom_EN: 'Order of the Shield', nom_FR: 'Ordre du bouclier' },
    told('txtCA', {
      id: 4960,
      nom_EN: 'Resolute',
      nom_FR: 'Résolu',
      resume_EN: 'In heavy armor, some of the damage of each attack that hits you is nonlethal.',
      resume_FR: 'En armure lourde, une partie des dégâts de chaque attaque qui vous touche est non létale.',
    }),
    told('txtComb', {
      id: 4961,
      nom_EN: 'Stem the Tide',
      nom_FR: 'Endiguer la marée',
      ...attack,
      ...granting('1327,'),
      resume_EN: 'You have Stand Still, and can stop a foe with the damage of an attack instead of a combat maneuver.',
      resume_FR:
        "Vous avez le don Immobiliser, et pouvez arrêter un ennemi par les dégâts d'une attaque au lieu d'une manœuvre.",
    }),
    {
      id: 4962,
      nom_EN: 'Protect the Meek',
      nom_FR: 'Protéger les faibles',
      ...attack,
      ...gives({
        txtComb: [
          'Protect the Meek - you can move and make one melee attack as an immediate action, and are staggered on your next turn',
          'Protéger les faibles - vous pouvez vous déplacer et porter une attaque au corps à corps par une action immédiate, puis chancelez à votre prochain tour',
        ],
      }),
    },
    { id: 4963, nom_EN: 'Order of the Sword', nom_FR: "Ordre de l'épée" },
    { id: 4964, nom_EN: 'By My Honor', nom_FR: 'Sur mon honneur', ...defence },
    told('txtComb', {
      id: 4965,
      nom_EN: 'Mounted Mastery',
      nom_FR: 'Maîtrise de la monture',
      resume_EN:
        "On a mounted charge, you have a +4 dodge bonus against attacks set against it, and add your mount's Strength modifier to damage.",
      resume_FR:
        "Lors d'une charge montée, vous avez un bonus d'esquive de +4 contre les attaques préparées, et ajoutez aux dégâts le modificateur de Force de votre monture.",
    }),
    {
      id: 4966,
      nom_EN: "Knight's Challenge",
      nom_FR: 'Défi du chevalier',
      ...attack,
      ...daily,
      ...attackMode,
      resume_EN:
        'A challenge that also adds your Charisma bonus to attack and damage rolls, and +4 to confirm critical hits.',
      resume_FR:
        "Un défi qui ajoute aussi votre bonus de Charisme à l'attaque et aux dégâts, et +4 pour confirmer les critiques.",
    },
    { id: 4967, nom_EN: 'Order of the Star', nom_FR: "Ordre de l'étoile", ...defence },
    told('txtComb', {
      id: 4968,
      nom_EN: 'Calling',
      nom_FR: 'Vocation',
      ...daily,
      resume_EN: 'After a short prayer, you add your Charisma bonus to one check, attack or save within a minute.',
      resume_FR:
        'Après une courte prière, vous ajoutez votre bonus de Charisme à un test, une attaque ou une sauvegarde dans la minute.',
    }),
    told('txtComb', {
      id: 4969,
      nom_EN: 'For the Faith',
      nom_FR: 'Pour la foi',
      ...daily,
      resume_EN:
        'For 1 round, you add your Charisma bonus to attack rolls, and allies of your faith within 30 feet half of it.',
      resume_FR:
        "Pendant 1 round, vous ajoutez votre bonus de Charisme à l'attaque, et vos alliés de même foi à 9 m ou moins la moitié.",
    }),
    {
      id: 4970,
      ...namesake('Retribution', 'Représailles', 'cavalier', 'chevalier'),
      ...attack,
      ...gives({
        txtComb: [
          'Retribution - you get an attack of opportunity against whoever strikes you or an adjacent ally of your faith in melee',
          "Représailles - vous avez droit à une attaque d'opportunité contre qui vous frappe au corps à corps, ou frappe un allié adjacent de votre foi",
        ],
      }),
    },
    { id: 4972, nom_EN: 'Order of the Paw', nom_FR: 'Ordre de la patte', ...defence },
    told('txtJS', {
      id: 4973,
      nom_EN: 'Danger Ward',
      nom_FR: 'Protection contre le danger',
      ...defence,
      ...daily,
      resume_EN: 'For a minute, allies within 30 feet can reroll one failed save of the kind that you name, at +4.',
      resume_FR:
        'Pendant une minute, les alliés à 9 m ou moins peuvent relancer à +4 une sauvegarde ratée du type que vous désignez.',
    }),
    told('txtMan', {
      id: 4974,
      nom_EN: 'Canine Ferocity',
      nom_FR: 'Férocité canine',
      resume_EN: 'Your dog or wolf counts as one size larger to bull rush and overrun.',
      resume_FR: 'Votre chien ou votre loup compte comme ayant une taille de plus pour bousculer et renverser.',
    }),
    told('txtComb', {
      id: 4975,
      nom_EN: 'Giant Slayer',
      nom_FR: 'Tueur de géants',
      resume_EN: 'Your melee hits deal more damage to a challenged foe at least two sizes larger than you.',
      resume_FR:
        "Vos coups au corps à corps infligent plus de dégâts à un ennemi défié qui vous dépasse d'au moins deux tailles.",
    }),
    { id: 4976, nom_EN: 'Order of the Paw [Mount]', nom_FR: 'Ordre de la patte [Monture]', ...defence },
    { id: 4977, nom_EN: 'Canine Ferocity [Mount]', nom_FR: 'Férocité canine [Monture]' },
    { id: 4978, nom_EN: 'Order of the Cockatrice', nom_FR: 'Ordre du cockatrice' },
    told('txtComb', {
      id: 4979,
      nom_EN: 'Braggart',
      nom_FR: 'Vantard',
      ...attack,
      ...granting('1308,'),
      resume_EN:
        'You use Dazzling Display as a standard action and without a weapon, and have +2 to hit demoralized foes in melee.',
      resume_FR:
        'Vous utilisez Démonstration par une action simple et sans arme, et avez +2 pour toucher au corps à corps les ennemis démoralisés.',
    }),
    {
      id: 4980,
      nom_EN: 'Steal Glory',
      nom_FR: 'Voler la gloire',
      ...attack,
      ...gives({
        txtComb: [
          'Steal Glory - you get an attack of opportunity when another creature scores a critical hit on a foe that you threaten',
          "Voler la gloire - vous avez droit à une attaque d'opportunité quand un autre inflige un critique à un ennemi que vous menacez",
        ],
      }),
    },
    told('txtComb', {
      id: 4981,
      nom_EN: 'Moment of Triumph',
      nom_FR: 'Moment de triomphe',
      ...daily,
      resume_EN: 'For 1 round, you add your Charisma bonus to AC and nearly all rolls, and confirm every critical hit.',
      resume_FR:
        'Pendant 1 round, vous ajoutez votre bonus de Charisme à la CA et à presque tous vos jets, et confirmez tous vos critiques.',
    }),
    { id: 4983, nom_EN: 'Order of the Dragon', nom_FR: 'Ordre du dragon' },
    told('txtComb', {
      id: 4984,
      nom_EN: 'Aid Allies',
      nom_FR: 'Aide aux alliés',
      resume_EN: "Your aid another gives a greater bonus to an ally's AC, attack, save or skill check.",
      resume_FR:
        'Quand vous aidez un allié, le bonus à sa CA, à son attaque, à sa sauvegarde ou à son test est plus élevé.',
    }),
    told('txtComb', {
      id: 4986,
      nom_EN: 'Act as One',
      nom_FR: 'Agir comme un seul',
      ...attack,
      resume_EN:
        'Once per combat, you move and attack as a standard action, and allies within 30 feet do so at once, all at +2 on the attack and to AC.',
      resume_FR:
        "Une fois par combat, vous vous déplacez et attaquez par une action simple, et vos alliés à 9 m ou moins font aussitôt de même, tous avec +2 à l'attaque et à la CA.",
    }),
    { id: 4987, nom_EN: 'Order of the Lion', nom_FR: 'Ordre du lion' },
    told('txtComb', {
      id: 4988,
      nom_EN: "Lion's Call",
      nom_FR: 'Appel du lion',
      resume_EN:
        'As a standard action, you give allies within 60 feet your Charisma bonus against fear and +1 on attack rolls.',
      resume_FR:
        "Par une action simple, vous donnez aux alliés à 18 m ou moins votre bonus de Charisme contre la terreur et +1 à l'attaque.",
    }),
    told('txtComb', {
      id: 4989,
      nom_EN: 'For the King',
      nom_FR: 'Pour le roi',
      resume_EN:
        'Once per combat, a swift action gives allies within 30 feet your Charisma bonus on attack and damage rolls for 1 round.',
      resume_FR:
        "Une fois par combat, une action rapide donne aux alliés à 9 m ou moins votre bonus de Charisme à l'attaque et aux dégâts pendant 1 round.",
    }),
    {
      id: 4990,
      nom_EN: 'Shield of the Liege',
      nom_FR: 'Bouclier du suzerain',
      ...defence,
      ...gives({
        txtCA: [
          'Shield of the Liege - adjacent allies gain +2 to AC, and you can take a blow in their place',
          'Bouclier du suzerain - les alliés adjacents gagnent +2 à la CA, et vous pouvez recevoir un coup à leur place',
        ],
      }),
    },
    {
      id: 4994,
      nom_EN: 'Strategy',
      nom_FR: 'Stratégie',
      ...defence,
      activation_utile: true,
      variable_a_entrer: 'strat',
      resume_EN: "For 1 round, a cavalier's plan gives you +2 to AC or on attack rolls.",
      resume_FR: "Pendant 1 round, le plan d'un chevalier vous donne +2 à la CA ou à l'attaque.",
    },
    told('txtComb', {
      id: 4995,
      nom_EN: "Cavalier's Charge",
      nom_FR: 'Charge de cavalerie',
      ...attack,
      resume_EN: 'On a mounted charge, you have +4 on the attack instead of +2, and no penalty to AC.',
      resume_FR: "Lors d'une charge montée, vous avez +4 à l'attaque au lieu de +2, et aucun malus à la CA.",
    }),
    { id: 4996, nom_EN: 'Expert Trainer', nom_FR: 'Dresseur expérimenté' },
    told('txtComb', {
      id: 4997,
      nom_EN: 'Banner',
      nom_FR: 'Bannière',
      resume_EN: 'Allies within 60 feet who see your banner have a morale bonus against fear and on charges.',
      resume_FR:
        'Les alliés à 18 m ou moins qui voient votre bannière ont un bonus de moral contre la terreur et en charge.',
    }),
    told('txtComb', {
      id: 5000,
      nom_EN: 'Mighty Charge',
      nom_FR: 'Charge puissante',
      ...attack,
      resume_EN:
        'A mounted charge has twice the threat range, and a hit allows a free bull rush, disarm, sunder or trip.',
      resume_FR:
        'Une charge montée a une zone de critique doublée, et un coup porté permet une bousculade, un désarmement, une destruction ou un croc-en-jambe gratuit.',
    }),
    {
      id: 5003,
      nom_EN: 'Demanding Challenge',
      nom_FR: 'Défi éprouvant',
      ...attack,
      ...gives({
        txtComb: [
          'Demanding Challenge - while it is within your reach, the target of your challenge takes -2 to its AC against the attacks of others',
          "Défi éprouvant - tant qu'elle est à votre portée, la cible de votre défi subit -2 à la CA contre les attaques des autres",
        ],
      }),
    },
    told('txtComb', {
      id: 5005,
      nom_EN: 'Banner, Greater',
      nom_FR: 'Grande bannière',
      evolution_de: '4997,',
      resume_EN:
        'Allies within 60 feet who see your banner have a morale bonus against fear, charms and compulsions and on charges; waving it gives them a new save once per day.',
      resume_FR:
        "Les alliés à 18 m ou moins qui voient votre bannière ont un bonus de moral contre la terreur, les charmes et les coercitions et en charge ; l'agiter leur donne une nouvelle sauvegarde une fois par jour.",
    }),
    told('txtComb', {
      id: 5007,
      nom_EN: 'Supreme Charge',
      nom_FR: 'Charge suprême',
      ...attack,
      resume_EN:
        'A mounted charge deals double damage, triple with a lance; a critical hit stuns for 1d4 rounds (Will: staggered).',
      resume_FR:
        'Une charge montée inflige le double des dégâts, le triple à la lance ; un critique étourdit 1d4 rounds (Volonté : chancelant).',
    }),
  ]),
  ...choices('Ext', [{ id: 45, nom_EN: 'Order', nom_FR: 'Ordre' }]),
  ...choices('Nat', [{ id: 4999, ...namesake('Teamwork Feat', 'Don de travail en équipe', 'cavalier', 'chevalier') }]),
  ...effects('Ext', [
    {
      id: 4982,
      nom_EN: 'Moment of Triumph',
      nom_FR: 'Moment de triomphe',
      resume_EN: 'For 1 round, your Charisma bonus is added to AC, attacks, damage, saves and checks.',
      resume_FR:
        "Pendant 1 round, votre bonus de Charisme s'ajoute à la CA, aux attaques, aux dégâts, aux sauvegardes et aux tests.",
    },
    {
      id: 4991,
      nom_EN: "Lion's Call",
      nom_FR: 'Appel du lion',
      variable_a_entrer: 'var',
      resume_EN: "A bonus against fear and +1 on attack rolls. Enter the cavalier's Charisma bonus.",
      resume_FR: "Un bonus contre la terreur et +1 à l'attaque. Indiquez le bonus de Charisme du chevalier.",
      ...gives({ attaque_comp: 1 }),
    },
    {
      id: 4998,
      nom_EN: 'Banner',
      nom_FR: 'Bannière',
      variable_a_entrer: 'var',
      resume_EN: "A morale bonus against fear and on charges. Enter the cavalier's level.",
      resume_FR: 'Un bonus de moral contre la terreur et en charge. Indiquez le niveau du chevalier.',
    },
    {
      id: 5006,
      nom_EN: 'Banner, Greater',
      nom_FR: 'Grande bannière',
      variable_a_entrer: 'var',
      resume_EN: "A morale bonus against fear, charms and compulsions and on charges. Enter the cavalier's level.",
      resume_FR:
        'Un bonus de moral contre la terreur, les charmes et les coercitions et en charge. Indiquez le niveau du chevalier.',
    },
  ]),
];
