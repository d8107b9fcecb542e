import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { attack, choices, daily, defence, effects, features, meleeMode, namesake, rangedMode } from '../features';

/** What fighters gain by level, and what their archetypes put in its place. */
export const fighterPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 3381, nom_EN: 'Bravery', nom_FR: 'Bravoure', ...defence },
    { id: 3382, nom_EN: 'Armor Training I', nom_FR: 'Entraînement aux armures I' },
    { id: 3383, nom_EN: 'Armor Training II', nom_FR: 'Entraînement aux armures II' },
    { id: 3384, nom_EN: 'Armor Training III', nom_FR: 'Entraînement aux armures III' },
    { id: 3385, nom_EN: 'Armor Training IV', nom_FR: 'Entraînement aux armures IV' },
    { id: 3454, nom_EN: 'Armor Mastery', nom_FR: 'Maîtrise des armures', ...defence },
    { id: 3770, nom_EN: 'Weapon Training', nom_FR: 'Entraînement aux armes' },
    { id: 6399, nom_EN: 'Deadshot', nom_FR: 'Tir mortel' },
    { id: 6400, nom_EN: 'Crossbow Expert', nom_FR: 'Expert en arbalètes' },
    { id: 6401, nom_EN: 'Deadshot, Improved', nom_FR: 'Tir mortel amélioré' },
    { id: 6402, nom_EN: 'Quick Sniper', nom_FR: 'Tireur embusqué rapide' },
    { id: 6403, nom_EN: 'Deadshot, Greater', nom_FR: 'Tir mortel supérieur' },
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
    { id: 6406, nom_EN: 'Meteor Shot', nom_FR: 'Tir météore', ...attack, ...rangedMode },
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
    { id: 6421, nom_EN: 'Defensive Flurry', nom_FR: 'Déluge défensif', ...defence },
    { id: 6422, nom_EN: 'Twin Blades', nom_FR: 'Lames jumelles', ...attack },
    { id: 6423, nom_EN: 'Doublestrike', nom_FR: 'Double frappe', ...attack, ...meleeMode },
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
          'Deadly Defense - after a full attack with both weapons, who strikes you in melee provokes an attack of opportunity',
          "Défense mortelle - après une attaque à outrance à deux armes, qui vous frappe au corps à corps provoque une attaque d'opportunité",
        ],
      }),
    },
    { id: 6429, nom_EN: 'Shattering Strike', nom_FR: 'Frappe fracassante', ...attack },
    { id: 6430, nom_EN: 'Overhand Chop', nom_FR: 'Frappe plongeante', ...attack, ...meleeMode },
    { id: 6431, nom_EN: 'Weapon Training [Two-Handed]', nom_FR: 'Entraînement aux armes [À deux mains]', ...attack },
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
    { id: 6435, nom_EN: 'Devastating Blow', nom_FR: 'Coup dévastateur', ...attack, ...meleeMode },
    { id: 6436, nom_EN: 'Deceptive Strike', nom_FR: 'Frappe trompeuse', ...attack },
    { id: 6437, ...namesake('Elusive', 'Insaisissable', 'fighter', 'guerrier'), ...defence },
    { id: 6438, nom_EN: 'Singleton', nom_FR: 'Arme unique', ...attack },
    {
      id: 6439,
      nom_EN: 'Timely Tip',
      nom_FR: 'Pichenette opportune',
      ...attack,
      ...gives({
        txtComb: [
          "Timely Tip - a disarm with your free hand can take away a foe's shield bonus instead",
          "Pichenette opportune - un désarmement de votre main libre peut priver l'ennemi de son bonus de bouclier",
        ],
      }),
    },
    {
      id: 6440,
      nom_EN: 'Interference',
      nom_FR: 'Interférence',
      ...attack,
      ...gives({
        txtComb: [
          'Interference - a successful disarm or feint with your free hand leaves the foe flat-footed',
          "Interférence - un désarmement ou une feinte réussis de votre main libre prennent l'ennemi au dépourvu",
        ],
      }),
    },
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
    { id: 6443, nom_EN: 'Leaping Attack', nom_FR: 'Attaque bondissante', ...attack, ...meleeMode },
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
    { id: 6445, nom_EN: 'Fleet Footed', nom_FR: 'Pied léger', ...daily },
    {
      id: 6446,
      nom_EN: 'Whirlwind Blitz',
      nom_FR: 'Assaut tourbillonnant',
      ...attack,
      ...gives({
        txtComb: [
          'Whirlwind Blitz - you can attack all around you as a standard action',
          'Assaut tourbillonnant - vous pouvez frapper tout autour de vous par une action simple',
        ],
      }),
    },
    { id: 6447, nom_EN: 'Spark of Life', nom_FR: 'Étincelle de vie', ...defence },
    { id: 6448, nom_EN: 'Natural Savagery', nom_FR: 'Sauvagerie naturelle', ...attack },
    { id: 6449, nom_EN: 'Savage Charge', nom_FR: 'Charge sauvage', ...defence },
    { id: 6450, nom_EN: 'Careful Claw', nom_FR: 'Griffe prudente' },
    { id: 6451, nom_EN: 'Savage Charge, Greater', nom_FR: 'Charge sauvage supérieure', ...defence },
    { id: 6468, nom_EN: 'Weapon Guard', nom_FR: 'Arme gardienne', ...defence },
    { id: 6469, nom_EN: 'Weapon Training [Chosen Weapon]', nom_FR: 'Entraînement aux armes [Arme de prédilection]' },
    { id: 6470, nom_EN: 'Reliable Strike', nom_FR: 'Frappe fiable', ...attack, ...daily },
    { id: 6471, nom_EN: 'Mirror Move', nom_FR: 'Mouvement miroir', ...defence },
    { id: 6472, nom_EN: 'Deadly Critical', nom_FR: 'Critique mortel', ...daily },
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
    { id: 6475, nom_EN: 'Pole Fighting', nom_FR: 'Combat à la hampe', ...attack, ...meleeMode },
    { id: 6476, nom_EN: 'Steadfast Pike', nom_FR: 'Pique inébranlable' },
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
    {
      id: 6480,
      nom_EN: 'Step Aside',
      nom_FR: 'Pas de côté',
      ...defence,
      ...gives({
        txtCA: [
          'Step Aside - when a foe comes close, you can step 5 feet away as an immediate action',
          "Pas de côté - quand un ennemi s'approche, vous pouvez vous écarter de 1,5 m par une action immédiate",
        ],
      }),
    },
    {
      id: 6481,
      nom_EN: 'Polearm Parry',
      nom_FR: "Parade d'hast",
      ...defence,
      ...gives({
        txtCA: [
          'Polearm Parry - you can parry a blow against an ally within your reach',
          "Parade d'hast - vous pouvez parer un coup porté contre un allié à votre portée",
        ],
      }),
    },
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
      ...asking('tout'),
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
    { id: 6494, nom_EN: 'Relentless Steed', nom_FR: 'Monture acharnée', ...daily },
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
    { id: 6500, nom_EN: 'Ready Pike', nom_FR: 'Pique en garde', ...daily },
    { id: 6501, nom_EN: 'Deft Shield', nom_FR: 'Bouclier agile', ...attack },
    { id: 6502, ...namesake('Shield Ally', 'Bouclier allié', 'fighter', 'guerrier'), ...defence },
    { id: 6503, nom_EN: 'Irresistible Advance', nom_FR: 'Avancée irrésistible' },
    { id: 6504, nom_EN: 'Shielded Fortress', nom_FR: 'Forteresse de boucliers' },
    { id: 7367, nom_EN: 'Defensive Parry', nom_FR: 'Parade défensive', ...defence },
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
          'Counterattack - once per round, who strikes you in melee provokes an attack of opportunity',
          "Contre-attaque - une fois par round, qui vous frappe au corps à corps provoque une attaque d'opportunité",
        ],
      }),
    },
    { id: 7378, nom_EN: 'Steady Charge', nom_FR: 'Charge maîtrisée', ...defence },
    { id: 7381, nom_EN: 'Lightning Strike', nom_FR: 'Frappe éclair', ...attack, ...meleeMode },
    { id: 7382, nom_EN: 'Buckler Bash', nom_FR: 'Coup de targe' },
    { id: 7383, nom_EN: 'Buckler Catch', nom_FR: 'Saisie à la targe' },
    { id: 7384, nom_EN: 'Strong Swing', nom_FR: 'Frappe puissante', ...attack },
  ]),
  ...choices('Ext', [
    { id: 3386, nom_EN: 'Weapon Training I', nom_FR: 'Entraînement aux armes I' },
    { id: 3387, nom_EN: 'Weapon Training II', nom_FR: 'Entraînement aux armes II' },
    { id: 3388, nom_EN: 'Weapon Training III', nom_FR: 'Entraînement aux armes III' },
    { id: 3389, nom_EN: 'Weapon Training IV', nom_FR: 'Entraînement aux armes IV' },
    { id: 6409, nom_EN: 'Trick Shot', nom_FR: 'Coup vicieux', base_de_deroulement: true },
    { id: 6467, ...namesake('Weapon Master', "Maître d'armes", 'fighter', 'guerrier') },
  ]),
  ...features(
    'Ext',
    [
      { id: 6415, nom_EN: 'Trick Shot [Disarm]', nom_FR: 'Coup vicieux [Désarmement]', ...attack },
      { id: 6416, nom_EN: 'Trick Shot [Feint]', nom_FR: 'Coup vicieux [Feinte]', ...attack },
      { id: 6417, nom_EN: 'Trick Shot [Sunder]', nom_FR: 'Coup vicieux [Destruction]', ...attack },
      { id: 6418, nom_EN: 'Trick Shot [Bull Rush]', nom_FR: 'Coup vicieux [Bousculade]', ...attack, niv_min_typ: 11 },
      { id: 6419, nom_EN: 'Trick Shot [Grapple]', nom_FR: 'Coup vicieux [Lutte]', ...attack, niv_min_typ: 11 },
      { id: 6420, nom_EN: 'Trick Shot [Trip]', nom_FR: 'Coup vicieux [Croc-en-jambe]', ...attack, niv_min_typ: 11 },
    ],
    { deroule_sur_pouId: 6409 },
  ),
  ...effects('Ext', [{ id: 7377, nom_EN: 'Defensive Parry', nom_FR: 'Parade défensive' }]),
];
