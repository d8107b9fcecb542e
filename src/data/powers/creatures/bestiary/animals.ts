import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, daily, defence, features, namesake, weakness } from '../../features';

/** What animals and vermin can do. */
export const ofAnimals: readonly PouvoirRow[] = [
  ...features('Ext', [
    told('txtComb', {
      id: 2425,
      nom_EN: 'Docile',
      nom_FR: 'Docile',
      resume_EN: 'Unless you are trained for combat, all your natural attacks are secondary.',
      resume_FR: 'Sans dressage au combat, toutes vos attaques naturelles sont secondaires.',
    }),
    told('txtComb', {
      id: 2428,
      nom_EN: 'Blood Drain',
      nom_FR: 'Absorption de sang',
      ...attack,
      resume_EN: 'A foe that you hold at the end of your turn takes Constitution damage.',
      resume_FR: 'Un ennemi que vous tenez à la fin de votre tour subit un affaiblissement de Constitution.',
    }),
    told('txtCA', {
      id: 2435,
      nom_EN: 'Ink Cloud',
      nom_FR: "Nuage d'encre",
      ...defence,
      resume_EN: 'Under water, once a minute and as a free action, a cloud gives you total concealment for 1 minute.',
      resume_FR:
        "Sous l'eau, une fois par minute et par une action libre, un nuage vous donne un camouflage total pendant 1 minute.",
    }),
    told('txtComb', {
      id: 2436,
      nom_EN: 'Barbed Hairs',
      nom_FR: 'Poils barbelés',
      ...attack,
      resume_EN:
        'You fling hairs up to 20 ft: a foe that is hit is nauseated for 1d6 rounds (Fortitude negates). Whoever strikes you in melee without reach is pricked as well (Reflex negates).',
      resume_FR:
        "Vous projetez des poils jusqu'à 6 m : l'ennemi touché est nauséeux pendant 1d6 rounds (Vigueur annule). Qui vous frappe au corps à corps sans allonge s'y pique aussi (Réflexes annule).",
    }),
    told('txtComb', {
      id: 2437,
      nom_EN: 'Strong Webs',
      nom_FR: 'Toiles solides',
      ...attack,
      resume_EN: 'The DC to get out of your webs is 4 higher.',
      resume_FR: 'Le DD pour sortir de vos toiles augmente de 4.',
    }),
    told('txtComb', {
      id: 2438,
      nom_EN: 'Allergic Reaction',
      nom_FR: 'Réaction allergique',
      ...attack,
      resume_EN:
        'A creature that you bite or that touches you itches for a day: -2 Dexterity and Charisma (Fortitude negates).',
      resume_FR:
        'Qui est mordu par vous ou vous touche se gratte pendant un jour : -2 en Dextérité et en Charisme (Vigueur annule).',
    }),
    told('txtComb', {
      id: 2460,
      nom_EN: 'Tongue',
      nom_FR: 'Langue',
      ...attack,
      resume_EN:
        'Your tongue reaches three times as far as your other attacks; it deals no damage but can grab, and you are not grappled for it.',
      resume_FR:
        "Votre langue porte trois fois plus loin que vos autres attaques ; elle n'inflige pas de dégâts mais peut agripper, sans que vous soyez agrippé.",
    }),
    told('txtComb', {
      id: 2461,
      nom_EN: 'Electricity',
      nom_FR: 'Électricité',
      ...attack,
      resume_EN: 'On a critical hit your shock stuns for 1d4 rounds (Fortitude negates).',
      resume_FR: 'Sur un coup critique, votre décharge étourdit pendant 1d4 rounds (Vigueur annule).',
    }),
    told('txtComb', {
      id: 2462,
      nom_EN: 'Stampede',
      nom_FR: 'Débandade',
      ...attack,
      resume_EN: 'Three or more of you side by side trample foes of your own size, with +2 to the DC.',
      resume_FR: 'À trois ou plus côte à côte, vous piétinez les ennemis de votre taille, avec +2 au DD.',
    }),
    told('txtComb', {
      id: 2468,
      nom_EN: 'Death Roll',
      nom_FR: 'Vrille mortelle',
      ...attack,
      resume_EN:
        'A successful grapple check against a foe of your size or smaller deals your bite damage and knocks it prone.',
      resume_FR:
        'Un test de lutte réussi contre un ennemi de votre taille ou plus petit inflige les dégâts de votre morsure et le met à terre.',
    }),
    {
      id: 2469,
      ...namesake('Rage', 'Rage', 'animal', 'animal'),
      ...attack,
      ...daily,
      activation_utile: true,
      resume_EN: 'Once wounded you rage: +4 Strength and Constitution, +2 on Will saves, -2 to AC.',
      resume_FR: 'Une fois blessé, vous enragez : +4 en Force et en Constitution, +2 aux jets de Volonté, -2 à la CA.',
      ...gives({ force_mor: 4, constitution_mor: 4, JS_Vol_mor: 2, CA_aut: -2 }),
    },
    told('txtComb', {
      id: 2470,
      nom_EN: 'Sprint',
      nom_FR: 'Sprint',
      resume_EN:
        'A short burst of speed: a cat charges at ten times its speed once an hour, a crocodile doubles its land speed for 1 round once a minute.',
      resume_FR:
        'Une pointe de vitesse : un félin charge à dix fois sa vitesse une fois par heure, un crocodile double sa vitesse au sol pendant 1 round une fois par minute.',
    }),
    told('txtComb', {
      id: 2500,
      nom_EN: 'Sudden Strike',
      nom_FR: 'Frappe soudaine',
      ...attack,
      resume_EN: 'In a surprise round you can take a full round of actions.',
      resume_FR: "Pendant un round de surprise, vous disposez d'un round complet d'actions.",
    }),
    told('txtComb', {
      id: 2502,
      nom_EN: 'Stun',
      nom_FR: 'Étourdissement',
      ...attack,
      resume_EN:
        'A foe hit by your tail is dazed for 1 round, or stunned for 1d4 on a critical hit (Fortitude negates).',
      resume_FR:
        'Un ennemi touché par votre queue est hébété pendant 1 round, ou étourdi pendant 1d4 sur un critique (Vigueur annule).',
    }),
    told('txtComb', {
      id: 2509,
      nom_EN: 'Gnaw',
      nom_FR: 'Rongement',
      ...attack,
      resume_EN: 'You bite a foe that you hold each round without a roll, and your inner jaws attack it too.',
      resume_FR:
        "Chaque round, vous mordez sans jet l'ennemi que vous tenez, et vos mâchoires internes l'attaquent aussi.",
    }),
    told('txtComb', {
      id: 2517,
      nom_EN: 'Powerful Bite',
      nom_FR: 'Morsure puissante',
      ...attack,
      resume_EN: 'Your bite adds twice your Strength modifier to damage.',
      resume_FR: 'Votre morsure ajoute deux fois votre modificateur de Force aux dégâts.',
    }),
    told('txtComb', {
      id: 3268,
      nom_EN: 'Lunge',
      nom_FR: 'Fente',
      ...attack,
      resume_EN: 'As a full-round action, one claw attack at twice your reach, with +4 to hit.',
      resume_FR: 'Par une action complexe, une attaque de griffe au double de votre allonge, avec +4 pour toucher.',
    }),
    told('txtComb', {
      id: 3269,
      nom_EN: 'Mandibles',
      nom_FR: 'Mandibules',
      ...attack,
      resume_EN: 'You can bite a foe that you hold, as a secondary attack.',
      resume_FR: 'Vous pouvez mordre un ennemi que vous tenez, par une attaque secondaire.',
    }),
    told('txtComb', {
      id: 3270,
      ...namesake('Attach', 'Fixation', 'giant leech', 'sangsue géante'),
      ...attack,
      resume_EN: 'A bite that hits fastens you to the foe: you count as grappling, with +8 to hold on.',
      resume_FR: "Une morsure réussie vous fixe à l'ennemi : vous êtes en lutte, avec +8 pour tenir.",
    }),
    told('txtComb', {
      id: 3271,
      ...namesake('Blood Drain', 'Absorption de sang', 'giant leech', 'sangsue géante'),
      ...attack,
      resume_EN: 'Each round that you stay attached deals 1 Strength and 1 Constitution damage.',
      resume_FR: 'Chaque round où vous restez fixé inflige un affaiblissement de 1 en Force et en Constitution.',
    }),
    told('txtComb', {
      id: 10928,
      ...namesake('Blood Drain', 'Absorption de sang', 'young giant leech', 'jeune sangsue géante'),
      ...attack,
      resume_EN: 'Each round that you stay attached deals 1 Strength damage.',
      resume_FR: 'Chaque round où vous restez fixé inflige un affaiblissement de 1 en Force.',
    }),
    told('txtComb', {
      id: 3272,
      ...namesake('Blood Drain', 'Absorption de sang', 'vermin', 'vermine'),
      ...attack,
      resume_EN: 'Each round that you hold a foe deals Constitution damage.',
      resume_FR: 'Chaque round où vous tenez un ennemi inflige un affaiblissement de Constitution.',
    }),
    told('txtComb', {
      id: 3600,
      nom_EN: 'Attach',
      nom_FR: 'Fixation',
      ...attack,
      resume_EN:
        'A bite that hits fastens you to the foe and deals its damage again each round; you lose your Dexterity bonus to AC meanwhile.',
      resume_FR:
        "Une morsure réussie vous fixe à l'ennemi et inflige de nouveau ses dégâts chaque round ; vous perdez alors votre bonus de Dextérité à la CA.",
    }),
    told('txtComb', {
      id: 10927,
      ...namesake('Attach', 'Fixation', 'stirge', 'strige'),
      ...attack,
      resume_EN:
        'A touch that hits fastens you to the foe: you count as grappling, with +8 to hold on, and your AC is 12.',
      resume_FR:
        "Un contact réussi vous fixe à l'ennemi : vous êtes en lutte, avec +8 pour tenir, et votre CA est de 12.",
      ...gives({ lutte_BMO: 8 }),
    }),
    told('txtComb', {
      id: 4234,
      nom_EN: 'Gore of the Goat of Travail',
      nom_FR: 'Corne de la chèvre des titans',
      resume_EN: 'On a charge you attack with your horns alone, and each hit deals 6 more damage.',
      resume_FR:
        "Lors d'une charge, vous n'attaquez qu'avec vos cornes, et chaque coup inflige 6 points de dégâts de plus.",
    }),
    told('txtComb', {
      id: 4894,
      nom_EN: 'Leap Attack',
      nom_FR: 'Attaque bondissante',
      ...attack,
      resume_EN: 'As a standard action you make one attack at any point of a jump, without provoking as you leave.',
      resume_FR:
        "Par une action simple, vous attaquez une fois à tout moment d'un saut, sans provoquer d'attaque en vous éloignant.",
    }),
    told('txtComb', {
      id: 7224,
      ...namesake('Blood Drain', 'Absorption de sang', 'leech swarm', 'nuée de sangsues'),
      ...attack,
      resume_EN: 'A creature that begins its turn inside you takes 1d3 Strength and Constitution damage.',
      resume_FR:
        'Une créature qui commence son tour en vous subit un affaiblissement de 1d3 en Force et en Constitution.',
    }),
    {
      id: 7247,
      nom_EN: 'Powerful Leaper',
      nom_FR: 'Sauteur puissant',
      resume_EN: 'You jump with Strength instead of Dexterity.',
      resume_FR: 'Vous sautez avec la Force au lieu de la Dextérité.',
    },
    told('txtComb', {
      id: 9520,
      nom_EN: 'Luminescence',
      nom_FR: 'Luminescence',
      resume_EN: 'Your glands light a 10-ft radius, and go on for 1d6 days after death.',
      resume_FR: 'Vos glandes éclairent sur 3 m de rayon, et encore 1d6 jours après la mort.',
    }),
    told('txtComb', {
      id: 9522,
      nom_EN: 'Water Dependency',
      nom_FR: "Dépendance à l'eau",
      resume_EN: 'Out of water you last 1 hour for each point of Constitution, then begin to suffocate.',
      resume_FR: "Hors de l'eau, vous tenez 1 heure par point de Constitution, puis commencez à suffoquer.",
    }),
    told('txtComb', {
      id: 9524,
      nom_EN: 'Malleable',
      nom_FR: 'Malléable',
      resume_EN:
        'You fit through spaces made for creatures one size smaller, and squeeze through those for two sizes smaller.',
      resume_FR:
        "Vous passez là où passe une créature d'une catégorie de taille de moins, et vous faufilez là où passe une de deux de moins.",
    }),
    told('txtComb', {
      id: 9525,
      nom_EN: 'Susceptible to Salt',
      nom_FR: 'Sensibilité au sel',
      ...weakness,
      resume_EN: 'A handful of salt burns you like a flask of acid (1d6).',
      resume_FR: "Une poignée de sel vous brûle comme une flasque d'acide (1d6).",
    }),
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 4233,
      nom_EN: 'Smoke',
      nom_FR: 'Fumée',
      ...attack,
      resume_EN:
        'Your breath is a 15-ft cone of smoke that conceals for 1 round and sickens for 1d6 minutes (Fortitude negates).',
      resume_FR:
        'Votre souffle est un cône de fumée de 4,5 m qui camoufle pendant 1 round et rend fiévreux pendant 1d6 minutes (Vigueur annule).',
    }),
  ]),
];
