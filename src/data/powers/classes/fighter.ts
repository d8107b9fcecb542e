import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import {
  attack,
  attackMode,
  choices,
  daily,
  defence,
  effects,
  features,
  meleeMode,
  namesake,
  rangedMode,
} from '../features';

/** What fighters gain by level, and what their archetypes put in its place. */
export const fighterPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 3381, nom_EN: 'Bravery', nom_FR: 'Courage', ...defence },
    { id: 3382, nom_EN: 'Armor Training I', nom_FR: 'Entraînement aux armures I' },
    { id: 3383, nom_EN: 'Armor Training II', nom_FR: 'Entraînement aux armures II', evolution_de: '3382,' },
    { id: 3384, nom_EN: 'Armor Training III', nom_FR: 'Entraînement aux armures III', evolution_de: '3382,3383,' },
    { id: 3385, nom_EN: 'Armor Training IV', nom_FR: 'Entraînement aux armures IV', evolution_de: '3382,3383,3384,' },
    { id: 3454, nom_EN: 'Armor Mastery', nom_FR: 'Maîtrise des armures', ...defence },
    { id: 3770, nom_EN: 'Weapon Training', nom_FR: 'Entraînement aux armes' },
    told('txtComb', {
      id: 6399,
      nom_EN: 'Deadshot',
      nom_FR: 'Tir mortel',
      resume_EN: 'A readied crossbow attack adds half your Dexterity bonus to its damage.',
      resume_FR: "Une attaque préparée à l'arbalète ajoute la moitié de votre bonus de Dextérité aux dégâts.",
    }),
    { id: 6400, nom_EN: 'Crossbow Expert', nom_FR: 'Expert en arbalètes' },
    told('txtComb', {
      id: 6401,
      nom_EN: 'Deadshot, Improved',
      nom_FR: 'Tir mortel amélioré',
      resume_EN: 'The target of a readied crossbow attack loses its Dexterity bonus to AC.',
      resume_FR: "La cible d'une attaque préparée à l'arbalète perd son bonus de Dextérité à la CA.",
    }),
    { id: 6402, nom_EN: 'Quick Sniper', nom_FR: 'Tireur embusqué rapide' },
    told('txtComb', {
      id: 6403,
      nom_EN: 'Deadshot, Greater',
      nom_FR: 'Tir mortel supérieur',
      evolution_de: '6399,',
      resume_EN: 'A readied crossbow attack adds your Dexterity bonus to its damage.',
      resume_FR: "Une attaque préparée à l'arbalète ajoute votre bonus de Dextérité aux dégâts.",
    }),
    {
      id: 6404,
      ...namesake('Safe Shot', 'Tir sûr', 'crossbowman', 'arbalétrier'),
      ...attack,
      ...gives({
        txtComb: [
          'Safe Shot - shooting a crossbow provokes no attacks of opportunity',
          "Tir sûr - tirer à l'arbalète ne provoque pas d'attaques d'opportunité",
        ],
      }),
    },
    told('txtComb', {
      id: 6406,
      nom_EN: 'Meteor Shot',
      nom_FR: 'Tir météore',
      ...attack,
      ...rangedMode,
      resume_EN: 'As a standard action, one crossbow attack at -4 also bull rushes or trips.',
      resume_FR: "Par une action simple, un tir d'arbalète à -4 fait aussi une bousculade ou un croc-en-jambe.",
    }),
    {
      id: 6407,
      nom_EN: 'Penetrating Shot',
      nom_FR: 'Tir pénétrant',
      ...attack,
      ...gives({
        txtComb: [
          'Penetrating Shot - after a confirmed critical hit, your bolt can strike another foe behind',
          'Tir pénétrant - après un coup critique confirmé, votre carreau peut toucher un autre ennemi derrière',
        ],
      }),
    },
    { id: 6408, nom_EN: 'Hawkeye', nom_FR: 'Œil de faucon', ...attack },
    { id: 6410, nom_EN: 'Expert Archer', nom_FR: 'Archer expert' },
    {
      id: 6411,
      ...namesake('Safe Shot', 'Tir sûr', 'archer', 'archer'),
      ...attack,
      ...gives({
        txtComb: [
          'Safe Shot - shooting a bow provokes no attacks of opportunity',
          "Tir sûr - tirer à l'arc ne provoque pas d'attaques d'opportunité",
        ],
      }),
    },
    { id: 6412, nom_EN: 'Evasive Archer', nom_FR: 'Archer insaisissable', ...defence },
    {
      id: 6413,
      nom_EN: 'Volley',
      nom_FR: 'Volée',
      ...attack,
      ...gives({
        txtComb: [
          'Volley - as a full-round action, you shoot at every creature within a 15-foot radius',
          'Volée - par une action complexe, vous tirez sur chaque créature dans un rayon de 4,5 m',
        ],
      }),
    },
    {
      id: 6414,
      nom_EN: 'Ranged Defense',
      nom_FR: 'Défense à distance',
      ...defence,
      ...gives({
        txtCA: [
          'Ranged Defense - with a bow in hand, you have damage reduction 5/- against ranged weapons and can catch an arrow',
          'Défense à distance - arc en main, vous avez une réduction de dégâts 5/- contre les armes à distance et pouvez attraper une flèche',
        ],
      }),
    },
    told('txtCA', {
      id: 6421,
      nom_EN: 'Defensive Flurry',
      nom_FR: 'Déluge défensif',
      ...defence,
      resume_EN:
        'After a full attack with two weapons, you have a dodge bonus against melee attacks until your next turn.',
      resume_FR:
        "Après une attaque à outrance à deux armes, vous avez un bonus d'esquive au corps à corps jusqu'à votre prochain tour.",
    }),
    { id: 6422, nom_EN: 'Twin Blades', nom_FR: 'Lames jumelles', ...attack },
    {
      id: 6423,
      nom_EN: 'Doublestrike',
      nom_FR: 'Double frappe',
      ...attack,
      ...attackMode,
      resume_EN: 'As a standard action, you strike once with each of your two weapons.',
      resume_FR: 'Par une action simple, vous frappez une fois avec chacune de vos deux armes.',
    },
    { id: 6424, nom_EN: 'Improved Balance', nom_FR: 'Équilibre amélioré' },
    {
      id: 6425,
      nom_EN: 'Equal Opportunity',
      nom_FR: 'Occasions égales',
      ...attack,
      ...gives({
        txtComb: [
          'Equal Opportunity - for an attack of opportunity, you strike with both weapons',
          "Occasions égales - lors d'une attaque d'opportunité, vous frappez avec vos deux armes",
        ],
      }),
    },
    { id: 6426, nom_EN: 'Perfect Balance', nom_FR: 'Équilibre parfait' },
    {
      id: 6427,
      nom_EN: 'Deft Doublestrike',
      nom_FR: 'Double frappe habile',
      ...attack,
      ...gives({
        txtComb: [
          'Deft Doublestrike - when both weapons hit, you can try to disarm, sunder or trip as an immediate action',
          'Double frappe habile - si vos deux armes touchent, vous pouvez tenter de désarmer, détruire ou faire un croc-en-jambe par une action immédiate',
        ],
      }),
    },
    {
      id: 6428,
      nom_EN: 'Deadly Defense',
      nom_FR: 'Défense mortelle',
      ...attack,
      ...gives({
        txtComb: [
          'Deadly Defense - after a full attack with both weapons, whoever strikes you in melee provokes an attack of opportunity',
          "Défense mortelle - après une attaque à outrance à deux armes, qui vous frappe au corps à corps provoque une attaque d'opportunité",
        ],
      }),
    },
    { id: 6429, nom_EN: 'Shattering Strike', nom_FR: 'Frappe fracassante', ...attack },
    {
      id: 6430,
      nom_EN: 'Overhand Chop',
      nom_FR: 'Frappe plongeante',
      ...attack,
      ...meleeMode,
      resume_EN: 'A single attack with a two-handed weapon adds twice your Strength bonus.',
      resume_FR: 'Une attaque unique à deux mains ajoute le double de votre bonus de Force.',
    },
    told('txtComb', {
      id: 6431,
      nom_EN: 'Weapon Training [Two-Handed]',
      nom_FR: 'Entraînement aux armes [À deux mains]',
      ...attack,
      resume_EN: 'Your weapon training counts only for melee weapons held in both hands.',
      resume_FR: 'Votre entraînement aux armes ne vaut que pour les armes de corps à corps tenues à deux mains.',
    }),
    { id: 6432, nom_EN: 'Backswing', nom_FR: 'Retour de lame', ...attack },
    {
      id: 6433,
      nom_EN: 'Piledriver',
      nom_FR: 'Marteau-pilon',
      ...attack,
      ...gives({
        txtComb: [
          'Piledriver - a single blow with a two-handed weapon can also bull rush or trip',
          "Marteau-pilon - un coup unique d'une arme à deux mains peut aussi bousculer ou faire un croc-en-jambe",
        ],
      }),
    },
    { id: 6434, nom_EN: 'Power Attack, Greater', nom_FR: 'Attaque en puissance supérieure', ...attack },
    {
      id: 6435,
      nom_EN: 'Devastating Blow',
      nom_FR: 'Coup dévastateur',
      ...attack,
      ...meleeMode,
      resume_EN: 'As a standard action, one two-handed attack at -5 threatens a critical hit whenever it hits.',
      resume_FR: "Par une action simple, une attaque à deux mains à -5 est un critique possible dès qu'elle touche.",
    },
    { id: 6436, nom_EN: 'Deceptive Strike', nom_FR: 'Frappe trompeuse', ...attack },
    { id: 6437, ...namesake('Elusive', 'Insaisissable', 'fighter', 'guerrier'), ...defence },
    { id: 6438, nom_EN: 'Singleton', nom_FR: 'Arme unique', ...attack },
    told('txtComb', {
      id: 6439,
      nom_EN: 'Timely Tip',
      nom_FR: 'Pichenette opportune',
      ...attack,
      resume_EN: "As a move action, a disarm check takes away a foe's shield bonus against your next attack.",
      resume_FR:
        'Par une action de mouvement, un test de désarmement prive un ennemi de son bonus de bouclier contre votre prochaine attaque.',
    }),
    told('txtComb', {
      id: 6440,
      nom_EN: 'Interference',
      nom_FR: 'Interférence',
      ...attack,
      resume_EN:
        'As a move action, a disarm or trip check leaves a foe flat-footed until it is hit or your next turn begins.',
      resume_FR:
        "Par une action de mouvement, un test de désarmement ou de croc-en-jambe prend un ennemi au dépourvu jusqu'à ce qu'il soit touché ou que votre prochain tour commence.",
    }),
    {
      id: 6441,
      nom_EN: 'Reversal',
      nom_FR: 'Renversement de situation',
      ...attack,
      ...gives({
        txtComb: [
          'Reversal - once per round, you can turn an attack on you towards an adjacent foe',
          'Renversement de situation - une fois par round, vous pouvez détourner une attaque contre vous vers un ennemi adjacent',
        ],
      }),
    },
    { id: 6442, nom_EN: 'Agility', nom_FR: 'Agilité', ...defence },
    {
      id: 6443,
      nom_EN: 'Leaping Attack',
      nom_FR: 'Attaque bondissante',
      ...attack,
      ...attackMode,
      resume_EN: 'A bonus on attack and damage rolls after you have moved at least 5 feet.',
      resume_FR: "Un bonus à l'attaque et aux dégâts après un déplacement d'au moins 1,5 m.",
    },
    {
      id: 6444,
      nom_EN: 'Rapid Attack',
      nom_FR: 'Attaque rapide',
      ...attack,
      ...gives({
        txtComb: [
          'Rapid Attack - you can give up your best attack to move during a full attack',
          'Attaque rapide - vous pouvez renoncer à votre meilleure attaque pour vous déplacer pendant une attaque à outrance',
        ],
      }),
    },
    told('txtComp', {
      id: 6445,
      nom_EN: 'Fleet Footed',
      nom_FR: 'Pied léger',
      ...daily,
      ...gives({ VD_aut: 10 }),
      resume_EN: 'You can always take 10 on Acrobatics checks, and a few times per day take 20.',
      resume_FR: 'Vous pouvez toujours faire 10 en Acrobaties, et 20 quelques fois par jour.',
    }),
    told('txtComb', {
      id: 6446,
      nom_EN: 'Whirlwind Blitz',
      nom_FR: 'Assaut tourbillonnant',
      ...attack,
      resume_EN: 'You make a full attack or a Whirlwind Attack as a standard action.',
      resume_FR: 'Vous portez une attaque à outrance ou une attaque en rotation par une action simple.',
    }),
    { id: 6447, nom_EN: 'Spark of Life', nom_FR: 'Étincelle de vie', ...defence },
    { id: 6448, nom_EN: 'Natural Savagery', nom_FR: 'Sauvagerie naturelle', ...attack },
    { id: 6449, nom_EN: 'Savage Charge', nom_FR: 'Charge sauvage', ...defence },
    told('txtCA', {
      id: 6450,
      nom_EN: 'Careful Claw',
      nom_FR: 'Griffe prudente',
      resume_EN:
        'Creatures that harm those who touch them deal less damage to you when you strike with natural weapons.',
      resume_FR:
        'Les créatures qui blessent ceux qui les touchent vous infligent moins de dégâts quand vous frappez avec vos armes naturelles.',
    }),
    { id: 6451, nom_EN: 'Savage Charge, Greater', nom_FR: 'Charge sauvage supérieure', ...defence },
    { id: 6468, nom_EN: 'Weapon Guard', nom_FR: 'Arme gardienne', ...defence },
    { id: 6469, nom_EN: 'Weapon Training [Chosen Weapon]', nom_FR: 'Entraînement aux armes [Arme de prédilection]' },
    told('txtComb', {
      id: 6470,
      nom_EN: 'Reliable Strike',
      nom_FR: 'Frappe fiable',
      ...attack,
      ...daily,
      resume_EN:
        'As an immediate action, you reroll an attack, a confirmation, a miss chance or damage with your chosen weapon.',
      resume_FR:
        "Par une action immédiate, vous relancez une attaque, une confirmation, un risque d'échec ou des dégâts avec votre arme de prédilection.",
    }),
    { id: 6471, nom_EN: 'Mirror Move', nom_FR: 'Mouvement miroir', ...defence },
    told('txtComb', {
      id: 6472,
      nom_EN: 'Deadly Critical',
      nom_FR: 'Critique mortel',
      ...daily,
      resume_EN: 'As an immediate action, a critical hit with your chosen weapon has its multiplier raised by 1.',
      resume_FR:
        "Par une action immédiate, le multiplicateur d'un critique de votre arme de prédilection augmente de 1.",
    }),
    {
      id: 6473,
      nom_EN: 'Critical Specialist',
      nom_FR: 'Spécialiste des critiques',
      ...attack,
      ...gives({
        txtComb: [
          'Critical Specialist - +4 to the DC against the effects of your critical hits with your chosen weapon',
          'Spécialiste des critiques - +4 au DD contre les effets de vos coups critiques avec votre arme de prédilection',
        ],
      }),
    },
    {
      id: 6474,
      nom_EN: 'Unstoppable Strike',
      nom_FR: 'Frappe imparable',
      ...attack,
      ...gives({
        txtComb: [
          'Unstoppable Strike - a single blow of your chosen weapon is a touch attack that ignores damage reduction',
          'Frappe imparable - un coup unique de votre arme de prédilection est une attaque de contact qui ignore la réduction de dégâts',
        ],
      }),
    },
    {
      id: 6475,
      nom_EN: 'Pole Fighting',
      nom_FR: 'Combat à la hampe',
      ...attack,
      ...meleeMode,
      resume_EN: 'You strike adjacent foes with a reach weapon, at a penalty that shrinks with your level.',
      resume_FR:
        'Vous frappez les ennemis adjacents avec une arme à allonge, avec un malus qui diminue avec votre niveau.',
    },
    told('txtComb', {
      id: 6476,
      nom_EN: 'Steadfast Pike',
      nom_FR: 'Pique inébranlable',
      resume_EN: 'Readied attacks and attacks of opportunity with a spear or polearm gain a bonus.',
      resume_FR: "Les attaques préparées et d'opportunité à la lance ou à l'arme d'hast reçoivent un bonus.",
    }),
    { id: 6477, nom_EN: 'Polearm Training', nom_FR: "Entraînement aux armes d'hast" },
    {
      id: 6478,
      nom_EN: 'Flexible Flanker',
      nom_FR: 'Tenaille souple',
      ...attack,
      ...gives({
        txtComb: [
          'Flexible Flanker - with a polearm, you can flank from any adjacent square that you choose',
          "Tenaille souple - avec une arme d'hast, vous pouvez prendre en tenaille depuis une case adjacente de votre choix",
        ],
      }),
    },
    { id: 6479, nom_EN: 'Sweeping Fend', nom_FR: 'Parade balayante' },
    told('txtCA', {
      id: 6480,
      nom_EN: 'Step Aside',
      nom_FR: 'Pas de côté',
      ...defence,
      resume_EN:
        'When a foe that you threaten steps next to you, you step 5 feet as an immediate action and gain a +2 dodge bonus against it.',
      resume_FR:
        "Quand un ennemi que vous menacez vient à votre contact, vous vous écartez de 1,5 m par une action immédiate et gagnez un bonus d'esquive de +2 contre lui.",
    }),
    told('txtCA', {
      id: 6481,
      nom_EN: 'Polearm Parry',
      nom_FR: "Parade d'hast",
      ...defence,
      resume_EN:
        'As an immediate action, you give an ally a +2 shield bonus and DR 5/- against a foe that you threaten.',
      resume_FR:
        'Par une action immédiate, vous donnez à un allié un bonus de bouclier de +2 et une RD 5/- contre un ennemi que vous menacez.',
    }),
    { id: 6483, nom_EN: 'Active Defense', nom_FR: 'Défense active', ...defence },
    { id: 6484, nom_EN: 'Shield Fighter', nom_FR: 'Combattant au bouclier', ...attack },
    { id: 6485, nom_EN: 'Shield Buffet', nom_FR: 'Frappe du bouclier' },
    {
      id: 6486,
      nom_EN: 'Shield Guard',
      nom_FR: 'Garde du bouclier',
      ...defence,
      ...gives({
        txtCA: [
          'Shield Guard - you choose an adjacent square from which nobody can flank you',
          "Garde du bouclier - vous choisissez une case adjacente d'où nul ne peut vous prendre en tenaille",
        ],
      }),
    },
    { id: 6487, nom_EN: 'Shield Mastery', nom_FR: 'Maîtrise du bouclier', ...defence },
    { id: 6488, nom_EN: 'Shield Ward', nom_FR: 'Protection du bouclier', ...defence },
    {
      id: 6490,
      nom_EN: 'Steadfast Mount',
      nom_FR: 'Monture inébranlable',
      ...defence,
      activation_utile: true,
      variable_a_entrer: 'monTen',
      resume_EN: 'For the mount: a bonus to AC and on saves while its rider sits on it or stands beside it.',
      resume_FR:
        'Pour la monture : un bonus à la CA et aux sauvegardes tant que son cavalier la monte ou lui est adjacent.',
    },
    { id: 6491, nom_EN: 'Armored Charger', nom_FR: 'Cavalier cuirassé', ...attack },
    { id: 6492, nom_EN: 'Mounted Mettle', nom_FR: 'Fougue montée' },
    {
      id: 6493,
      nom_EN: 'Leap from the Saddle',
      nom_FR: 'Bond de selle',
      ...attack,
      ...gives({
        txtComb: [
          'Leap from the Saddle - after a move of your mount, you can jump off and make a full attack',
          'Bond de selle - après un déplacement de votre monture, vous pouvez sauter à terre et porter une attaque à outrance',
        ],
      }),
    },
    told('txtComb', {
      id: 6494,
      nom_EN: 'Relentless Steed',
      nom_FR: 'Monture acharnée',
      ...daily,
      resume_EN: 'Your mount keeps its speed in heavy barding, and you can reroll its save or your Ride check.',
      resume_FR:
        "Votre monture garde sa vitesse en barde lourde, et vous pouvez relancer sa sauvegarde ou votre test d'Équitation.",
    }),
    told('txtComb', {
      id: 8300,
      nom_EN: 'Ride Them Down',
      nom_FR: 'Charge dévastatrice',
      ...attack,
      resume_EN:
        'You can make a full attack while your mount moves at its speed; with the Trample feat, an overrun can replace any of the attacks.',
      resume_FR:
        'Vous pouvez porter une attaque à outrance pendant que votre monture se déplace de sa vitesse ; avec le don Piétinement, un renversement peut remplacer chacune des attaques.',
    }),
    { id: 6495, ...namesake('Relentless Steed', 'Monture acharnée', 'fighter', 'guerrier'), ...defence },
    {
      id: 6496,
      nom_EN: 'Unavoidable Onslaught',
      nom_FR: 'Assaut inévitable',
      ...attack,
      ...gives({
        txtComb: [
          'Unavoidable Onslaught - allies and difficult terrain do not hinder your charge on a mount',
          'Assaut inévitable - les alliés et les terrains difficiles ne gênent pas votre charge montée',
        ],
      }),
    },
    { id: 6497, nom_EN: 'Indomitable Steed', nom_FR: 'Monture indomptable', ...defence },
    { id: 6498, nom_EN: 'Stand Firm', nom_FR: 'Tenez bon', ...defence },
    { id: 6499, nom_EN: 'Phalanx Fighting', nom_FR: 'Combat en phalange' },
    told('txtComb', {
      id: 6500,
      nom_EN: 'Ready Pike',
      nom_FR: 'Pique en garde',
      ...daily,
      resume_EN:
        'As an immediate action, you brace a weapon against a charge, with a bonus on attack and damage rolls.',
      resume_FR:
        "Par une action immédiate, vous calez une arme contre une charge, avec un bonus à l'attaque et aux dégâts.",
    }),
    { id: 6501, nom_EN: 'Deft Shield', nom_FR: 'Bouclier agile', ...attack },
    { id: 6502, ...namesake('Shield Ally', 'Bouclier allié', 'fighter', 'guerrier'), ...defence },
    { id: 6503, nom_EN: 'Irresistible Advance', nom_FR: 'Avancée irrésistible' },
    { id: 6504, nom_EN: 'Shielded Fortress', nom_FR: 'Forteresse de boucliers' },
    told('txtCA', {
      id: 7367,
      nom_EN: 'Defensive Parry',
      nom_FR: 'Parade défensive',
      ...defence,
      resume_EN:
        'After a full attack with an Aldori dueling sword, you have a bonus against melee attacks until your next turn.',
      resume_FR:
        "Après une attaque à outrance à l'épée de duel aldorie, vous avez un bonus au corps à corps jusqu'à votre prochain tour.",
    }),
    {
      id: 7368,
      nom_EN: 'Disarming Strike',
      nom_FR: 'Frappe désarmante',
      ...attack,
      ...gives({
        txtComb: [
          'Disarming Strike - a successful disarm also deals the damage of your weapon',
          'Frappe désarmante - un désarmement réussi inflige aussi les dégâts de votre arme',
        ],
      }),
    },
    { id: 7369, nom_EN: 'Steel Net', nom_FR: "Filet d'acier", ...defence },
    {
      id: 7370,
      nom_EN: 'Counterattack',
      nom_FR: 'Contre-attaque',
      ...attack,
      ...gives({
        txtComb: [
          'Counterattack - once per round, whoever strikes you in melee provokes an attack of opportunity',
          "Contre-attaque - une fois par round, qui vous frappe au corps à corps provoque une attaque d'opportunité",
        ],
      }),
    },
    { id: 7378, nom_EN: 'Burst of Speed', nom_FR: 'Pointe de vitesse', ...defence },
    told('txtComb', {
      id: 8302,
      nom_EN: 'Desert Stride',
      nom_FR: 'Foulée du désert',
      resume_EN: 'Each round, you cross 10 feet of difficult terrain as if it were normal.',
      resume_FR: "Chaque round, vous traversez 3 m de terrain difficile comme s'il était normal.",
    }),
    {
      id: 7381,
      nom_EN: 'Lightning Strike',
      nom_FR: 'Frappe éclair',
      ...attack,
      ...attackMode,
      resume_EN: 'One more attack in a full attack, and -2 on all of them.',
      resume_FR: "Une attaque de plus lors d'une attaque à outrance, et -2 à toutes.",
    },
    { id: 7382, nom_EN: 'Buckler Bash', nom_FR: 'Coup de targe' },
    { id: 7383, nom_EN: 'Buckler Catch', nom_FR: 'Saisie à la targe' },
    { id: 7384, nom_EN: 'Strong Swing', nom_FR: 'Frappe puissante', ...attack },
    told('txtComb', {
      id: 8303,
      nom_EN: 'Chopping Blow',
      nom_FR: 'Coup de taille',
      ...attack,
      resume_EN:
        'As a standard action, a hit with your falcata also tries to sunder, without provoking an attack of opportunity.',
      resume_FR:
        "Par une action simple, un coup de falcata réussi tente aussi une destruction, sans provoquer d'attaque d'opportunité.",
    }),
  ]),
  ...choices('Ext', [
    { id: 3386, nom_EN: 'Weapon Training I', nom_FR: 'Entraînement aux armes I' },
    { id: 3387, nom_EN: 'Weapon Training II', nom_FR: 'Entraînement aux armes II' },
    { id: 3388, nom_EN: 'Weapon Training III', nom_FR: 'Entraînement aux armes III' },
    { id: 3389, nom_EN: 'Weapon Training IV', nom_FR: 'Entraînement aux armes IV' },
    told('txtMan', {
      id: 6409,
      nom_EN: 'Trick Shot',
      nom_FR: 'Coup vicieux',
      base_de_deroulement: true,
      ...attack,
      toujours_actif: true,
      resume_EN: 'With a bow, you attempt the maneuvers that you have chosen within 30 feet, at -4.',
      resume_FR: "À l'arc, vous tentez les manœuvres choisies à 9 m ou moins, à -4.",
    }),
    { id: 6467, ...namesake('Weapon Master', "Maître d'armes", 'fighter', 'guerrier'), particularite: true },
  ]),
  ...features(
    'Ext',
    [
      {
        id: 6415,
        nom_EN: 'Trick Shot [Disarm]',
        nom_FR: 'Coup vicieux [Désarmement]',
        resume_EN: 'You can disarm with an arrow within 30 feet, at -4.',
        resume_FR: "Vous pouvez désarmer d'une flèche à 9 m ou moins, à -4.",
      },
      {
        id: 6416,
        nom_EN: 'Trick Shot [Feint]',
        nom_FR: 'Coup vicieux [Feinte]',
        resume_EN: 'You can feint with an arrow within 30 feet, at -4.',
        resume_FR: "Vous pouvez feinter d'une flèche à 9 m ou moins, à -4.",
      },
      {
        id: 6417,
        nom_EN: 'Trick Shot [Sunder]',
        nom_FR: 'Coup vicieux [Destruction]',
        resume_EN: 'You can sunder with an arrow within 30 feet, at -4.',
        resume_FR: "Vous pouvez détruire un objet d'une flèche à 9 m ou moins, à -4.",
      },
      {
        id: 6418,
        nom_EN: 'Trick Shot [Bull Rush]',
        nom_FR: 'Coup vicieux [Bousculade]',
        niv_min_typ: 11,
        resume_EN: 'You can bull rush with an arrow within 30 feet, at -4.',
        resume_FR: "Vous pouvez bousculer d'une flèche à 9 m ou moins, à -4.",
      },
      {
        id: 6419,
        nom_EN: 'Trick Shot [Grapple]',
        nom_FR: 'Coup vicieux [Lutte]',
        niv_min_typ: 11,
        resume_EN: 'You can grapple with an arrow within 30 feet, at -4.',
        resume_FR: "Vous pouvez agripper d'une flèche à 9 m ou moins, à -4.",
      },
      {
        id: 6420,
        nom_EN: 'Trick Shot [Trip]',
        nom_FR: 'Coup vicieux [Croc-en-jambe]',
        niv_min_typ: 11,
        resume_EN: 'You can trip with an arrow within 30 feet, at -4.',
        resume_FR: "Vous pouvez faire un croc-en-jambe d'une flèche à 9 m ou moins, à -4.",
      },
    ],
    { deroule_sur_pouId: 6409, particularite: false, ...granting('6409,') },
  ),
  ...effects('Ext', [
    {
      id: 7377,
      nom_EN: 'Defensive Parry',
      nom_FR: 'Parade défensive',
      resume_EN: 'The bonus to AC that follows a full attack with an Aldori dueling sword.',
      resume_FR: "Le bonus à la CA qui suit une attaque à outrance à l'épée de duel aldorie.",
    },
  ]),
];
