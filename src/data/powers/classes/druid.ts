import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives, told } from '../effects';
import { attack, choices, daily, defence, features, namesake } from '../features';

/** What druids gain by level, with what the archetypes of the wild regions put in its place. */
export const druidPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 12,
      nom_EN: 'Nature Sense',
      nom_FR: 'Instinct naturel',
      ...always({ connaissances_nature: 2, survie: 2 }),
    },
    { id: 3241, nom_EN: 'Nature Bond (Animal Companion)', nom_FR: 'Pacte avec la nature (compagnon animal)' },
    { id: 3242, nom_EN: 'Nature Bond (Domain)', nom_FR: 'Pacte avec la nature (domaine)' },
    told('txtComb', {
      id: 3273,
      nom_EN: 'Woodland Stride',
      nom_FR: 'Déplacement facilité',
      resume_EN: 'Natural undergrowth neither slows nor harms you.',
      resume_FR: 'La végétation naturelle ne vous ralentit ni ne vous blesse.',
    }),
    told('txtComp', {
      id: 3274,
      nom_EN: 'Trackless Step',
      nom_FR: 'Absence de traces',
      resume_EN: 'You leave no trail in the wild, unless you want to.',
      resume_FR: 'Vous ne laissez aucune trace dans la nature, sauf si vous le voulez.',
    }),
    {
      id: 3275,
      nom_EN: "Resist Nature's Lure",
      nom_FR: "Résistance à l'appel de la nature",
      ...defence,
      ...gives({ txtJS: ['Fey and spells that use plants - +4', 'Fées et sorts utilisant des plantes - +4'] }),
    },
    {
      id: 3276,
      nom_EN: 'Venom Immunity',
      nom_FR: 'Immunité contre le venin',
      ...defence,
      ...gives({ imm_poison: true }),
    },
    {
      id: 3278,
      nom_EN: 'Timeless Body',
      nom_FR: 'Éternelle jeunesse',
      ...defence,
      ...gives({ txtComb: ['Age - no more penalties to your abilities', 'Âge - plus de malus aux caractéristiques'] }),
    },
    { id: 4632, nom_EN: 'Bonus Languages', nom_FR: 'Langues supplémentaires', ...gives({ langue_sup: '15,' }) },
    {
      id: 6172,
      nom_EN: 'Torrid Endurance',
      nom_FR: 'Endurance torride',
      ...defence,
      ...gives({
        txtJS: [
          'Torrid Endurance - +4 against disease and the abilities of animals and magical beasts; heat does not harm you',
          'Endurance torride - +4 contre les maladies et les pouvoirs des animaux et créatures magiques ; la chaleur ne vous gêne pas',
        ],
      }),
    },
    {
      id: 6174,
      nom_EN: 'Cavesense',
      nom_FR: 'Sens des cavernes',
      ...gives({ connaissances_exploration_souterraine: 2, survie: 2 }),
    },
    {
      id: 6175,
      nom_EN: 'Tunnelrunner',
      nom_FR: 'Coureur des galeries',
      ...gives({
        txtComb: [
          'Tunnelrunner - you move at normal speed through rubble and narrow passages',
          'Coureur des galeries - vous vous déplacez à vitesse normale dans les éboulis et les passages étroits',
        ],
      }),
    },
    {
      id: 6176,
      nom_EN: 'Resist Subterranean Corruption',
      nom_FR: 'Résistance à la corruption souterraine',
      ...defence,
      ...gives({
        txtJS: [
          'Resist Subterranean Corruption - +2 against the abilities of oozes and aberrations',
          'Résistance à la corruption souterraine - +2 contre les pouvoirs des vases et des aberrations',
        ],
      }),
    },
    {
      id: 6177,
      nom_EN: 'Lightfoot',
      nom_FR: 'Pas feutrés',
      ...gives({
        txtComp: [
          'Lightfoot - nobody feels you by tremorsense',
          'Pas feutrés - la perception des vibrations ne vous décèle pas',
        ],
      }),
    },
    {
      id: 6179,
      nom_EN: 'Sandwalker',
      nom_FR: 'Marcheur des sables',
      ...gives({
        txtComb: [
          'Sandwalker - sand and desert ground never slow you',
          'Marcheur des sables - le sable et le sol du désert ne vous ralentissent jamais',
        ],
      }),
    },
    {
      id: 6180,
      nom_EN: 'Desert Endurance',
      nom_FR: 'Endurance du désert',
      ...defence,
      ...gives({
        txtJS: [
          'Desert Endurance - heat does not harm you, and you need little food and water',
          "Endurance du désert - la chaleur ne vous gêne pas, et vous avez besoin de peu d'eau et de nourriture",
        ],
      }),
    },
    told('txtJS', {
      id: 6181,
      nom_EN: 'Shaded Vision',
      nom_FR: 'Vision ombragée',
      ...defence,
      resume_EN: 'Light cannot blind or dazzle you, and you have +2 against gaze attacks, figments and patterns.',
      resume_FR:
        'La lumière ne peut vous aveugler ni vous éblouir, et vous avez +2 contre les attaques de regard, les chimères et les mirages.',
    }),
    {
      id: 6211,
      nom_EN: 'Swamp Strider',
      nom_FR: 'Arpenteur des marais',
      ...gives({
        txtComb: [
          'Swamp Strider - bogs and undergrowth never slow you',
          'Arpenteur des marais - les tourbières et la végétation ne vous ralentissent jamais',
        ],
      }),
    },
    told('txtJS', {
      id: 6212,
      nom_EN: 'Pond Scum',
      nom_FR: 'Écume des marais',
      ...defence,
      resume_EN:
        '+4 against disease and the abilities of monstrous humanoids; against swarms, you have damage reduction of half your druid level.',
      resume_FR:
        '+4 contre les maladies et les pouvoirs des humanoïdes monstrueux ; contre les nuées, vous avez une réduction des dégâts de la moitié de votre niveau de druide.',
    }),
    {
      id: 6215,
      nom_EN: 'Surefooted',
      nom_FR: 'Pied sûr',
      ...gives({
        txtComb: [
          'Surefooted - slopes, rubble and scree never slow you',
          'Pied sûr - les pentes, éboulis et pierriers ne vous ralentissent jamais',
        ],
      }),
    },
    {
      id: 6216,
      nom_EN: 'Spire Walker',
      nom_FR: 'Marcheur des cimes',
      ...defence,
      ...gives({
        txtJS: [
          'Spire Walker - height and cold do not harm you, and you keep your Dexterity bonus while climbing',
          "Marcheur des cimes - l'altitude et le froid ne vous gênent pas, et vous gardez votre bonus de Dextérité en escaladant",
        ],
      }),
    },
    told('txtJS', {
      id: 6217,
      nom_EN: 'Mountain Stance',
      nom_FR: 'Posture de la montagne',
      ...defence,
      ...gives({ imm_petrification: true }),
      resume_EN: 'You cannot be petrified, and have +4 against whatever would move you.',
      resume_FR: 'Vous ne pouvez pas être pétrifié, et avez +4 contre tout ce qui vous déplacerait.',
    }),
    { id: 6226, nom_EN: 'Plains Traveler', nom_FR: 'Voyageur des plaines' },
    told('txtComp', {
      id: 6228,
      nom_EN: 'Savanna Ambush',
      nom_FR: 'Embuscade des savanes',
      resume_EN:
        'Prone in the wild, you have concealment and hide at no penalty; in a surprise round you stand up at once.',
      resume_FR:
        'À terre dans la nature, vous êtes camouflé et vous cachez sans malus ; pendant un round de surprise, vous vous relevez aussitôt.',
    }),
    told('txtComb', {
      id: 6229,
      nom_EN: 'Canny Charger',
      nom_FR: 'Chargeur rusé',
      ...attack,
      resume_EN:
        'You can charge through allies and turn once while charging, and have a +4 dodge bonus against charges.',
      resume_FR:
        "Vous pouvez charger à travers vos alliés et tourner une fois en chargeant, et avez un bonus d'esquive de +4 contre les charges.",
    }),
    {
      id: 6230,
      nom_EN: 'Spontaneous Casting',
      nom_FR: 'Incantation spontanée',
      ...gives({
        txtSorts: [
          "Spontaneous casting - any prepared spell can become a summon nature's ally spell of its level",
          "Incantation spontanée - tout sort préparé peut devenir une convocation d'alliés naturels de son niveau",
        ],
      }),
    },
    {
      id: 6231,
      nom_EN: 'Spontaneous Casting (domain)',
      nom_FR: 'Incantation spontanée (domaine)',
      ...gives({
        txtSorts: [
          'Spontaneous Casting (domain) - you can give up a prepared spell for one of your domain',
          'Incantation spontanée (domaine) - vous pouvez remplacer un sort préparé par un sort de votre domaine',
        ],
      }),
    },
    {
      id: 6232,
      ...namesake('Lorekeeper', 'Gardien du savoir', 'urban druid', 'druide urbain'),
      ...gives({
        comp_de_classe: '5,24,25,27,',
        diplomatie: 2,
        connaissances_histoire: 2,
        connaissances_folklore_local: 2,
        connaissances_noblesse: 2,
      }),
    },
    {
      id: 6233,
      nom_EN: 'Resist Temptation',
      nom_FR: 'Résistance à la tentation',
      ...defence,
      ...gives({
        txtJS: [
          'Resist Temptation - +2 against divinations and enchantments',
          'Résistance à la tentation - +2 contre les divinations et les enchantements',
        ],
      }),
    },
    {
      id: 6234,
      nom_EN: 'Mental Strength',
      nom_FR: 'Force mentale',
      ...defence,
      ...gives({ imm_charmes: true, imm_compulsions: true }),
    },
    {
      id: 6238,
      nom_EN: 'Blightblooded',
      nom_FR: 'Sang vicié',
      ...defence,
      ...gives({ imm_maladies: true, imm_fievreux: true, imm_nausee: true }),
    },
  ]),
  ...features('Sur', [
    {
      id: 2825,
      nom_EN: 'Wild Shape',
      nom_FR: 'Forme animale',
      ...attack,
      ...daily,
      activation_utile: true,
      reg_meta: true,
      variable_a_entrer: 'meta',
      resume_EN: 'You turn into an animal, and later into an elemental or a plant.',
      resume_FR: 'Vous devenez un animal, puis plus tard un élémentaire ou une plante.',
    },
    { id: 3277, nom_EN: 'A Thousand Faces', nom_FR: 'Mille visages' },
  ]),
  ...choices('Ext', [
    {
      id: 11,
      nom_EN: 'Nature Bond',
      nom_FR: 'Pacte avec la nature',
    },
  ]),
  // Aquatic druid
  ...features('Ext', [
    { id: 4622, nom_EN: 'Aquatic Adaptation', nom_FR: 'Adaptation aquatique' },
    { id: 4623, nom_EN: 'Natural Swimmer', nom_FR: 'Nageur-né' },
    {
      id: 4624,
      nom_EN: "Resist Ocean's Fury",
      nom_FR: "Résistance à la fureur de l'océan",
      ...defence,
      ...gives({
        txtJS: [
          'Water spells and creatures of the aquatic or water subtype - +4',
          "Sorts de l'eau et créatures du sous-type aquatique ou eau - +4",
        ],
      }),
    },
    told('txtComb', {
      id: 4625,
      nom_EN: 'Seaborn',
      nom_FR: 'Né de la mer',
      resume_EN: 'You breathe water as well as air, swim as fast as you walk, and cold climates do not harm you.',
      resume_FR:
        "Vous respirez dans l'eau comme dans l'air, nagez aussi vite que vous marchez, et les climats froids ne vous gênent pas.",
    }),
    { id: 4626, nom_EN: 'Deep Diver', nom_FR: 'Plongeur des profondeurs', ...defence },
  ]),
  // Arctic druid
  ...features('Ext', [
    { id: 4627, nom_EN: 'Arctic Native', nom_FR: "Natif de l'Arctique" },
    told('txtComb', {
      id: 4628,
      nom_EN: 'Icewalking',
      nom_FR: 'Marche sur la glace',
      resume_EN: 'Snow and ice never slow you, bear your weight and keep no trace of you.',
      resume_FR: 'La neige et la glace ne vous ralentissent jamais, portent votre poids et ne gardent pas vos traces.',
    }),
    {
      id: 4629,
      nom_EN: 'Arctic Endurance',
      nom_FR: 'Endurance arctique',
      ...defence,
      ...gives({
        txtRes: [
          'Cold climate - you are as comfortable as under endure elements; you cannot be dazzled',
          "Climat froid - vous êtes aussi à l'aise que sous l'effet d'endurance aux énergies destructives ; vous ne pouvez pas être ébloui",
        ],
      }),
    },
  ]),
  ...features('Sur', [
    told('txtSorts', {
      id: 4630,
      nom_EN: 'Snowcaster',
      nom_FR: 'Lanceur des neiges',
      resume_EN: 'You see through snow, and can prepare your fire spells as cold spells.',
      resume_FR: 'Vous voyez à travers la neige, et pouvez préparer vos sorts de feu comme des sorts de froid.',
    }),
    told('txtComb', {
      id: 4631,
      nom_EN: 'Flurry Form',
      nom_FR: 'Forme tourbillonnante',
      resume_EN: 'You can turn into a column of whirling snow at will, as by gaseous form.',
      resume_FR: 'Vous pouvez à volonté devenir une colonne de neige tourbillonnante, comme par état gazeux.',
    }),
  ]),
  // Druids of other regions
  ...features('Ext', [
    { id: 6171, nom_EN: 'Jungle Guardian', nom_FR: 'Gardien de la jungle' },
    { id: 6178, nom_EN: 'Desert Native', nom_FR: 'Natif du désert' },
    { id: 6210, nom_EN: 'Marshwight', nom_FR: 'Spectre des marais' },
    { id: 6213, nom_EN: 'Slippery', nom_FR: 'Insaisissable' },
    { id: 6214, nom_EN: 'Mountaineer', nom_FR: 'Montagnard' },
    told('txtComb', {
      id: 6227,
      nom_EN: 'Run Like the Wind',
      nom_FR: 'Courir comme le vent',
      ...daily,
      resume_EN: 'Once per hour, you run or charge at twice the usual speed, in light armor or none.',
      resume_FR: 'Une fois par heure, vous courez ou chargez deux fois plus vite, en armure légère ou sans armure.',
      typ_util_quot: 'h',
    }),
    { id: 6235, nom_EN: 'Nature Bond (Familiar)', nom_FR: 'Pacte avec la nature (familier)' },
    { id: 6236, nom_EN: 'Vermin Empathy', nom_FR: 'Ami de la vermine' },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6182,
      nom_EN: 'Dunemeld',
      nom_FR: 'Fusion avec les dunes',
      resume_EN:
        'You can turn into whirling sand at will, as by gaseous form, but walk and burrow at 10 feet instead of flying.',
      resume_FR:
        'Vous pouvez à volonté devenir du sable tourbillonnant, comme par état gazeux, mais marchez et creusez à 3 m au lieu de voler.',
    }),
    told('txtComb', {
      id: 6237,
      nom_EN: 'Miasma',
      nom_FR: 'Miasmes',
      ...attack,
      resume_EN:
        'Adjacent creatures are sickened for 1 round, and animals, fey and plants nauseated (Fortitude negates).',
      resume_FR:
        'Les créatures adjacentes sont fiévreuses pendant 1 round, et les animaux, fées et plantes nauséeux (Vigueur annule).',
    }),
    told('txtCA', {
      id: 6239,
      nom_EN: 'Plaguebearer',
      nom_FR: 'Porteur de peste',
      ...attack,
      resume_EN:
        'Whoever strikes you with a touch, unarmed or natural attack catches a disease as by contagion (Fortitude negates).',
      resume_FR:
        "Qui vous frappe par contact, à mains nues ou d'une arme naturelle contracte une maladie comme par contagion (Vigueur annule).",
    }),
  ]),
  ...features('Mag', [
    { id: 6173, nom_EN: 'Verdant Sentinel', nom_FR: 'Sentinelle verdoyante' },
    { id: 6218, nom_EN: 'Mountain Stone', nom_FR: 'Pierre de la montagne' },
  ]),
  // Animal shamans
  ...features('Sur', [
    {
      id: 6240,
      nom_EN: 'Totem Transformation [Eagle]',
      nom_FR: 'Transformation totémique [Aigle]',
      ...attack,
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'convTot',
      resume_EN: "You take on an eagle's wings, eyes, or beak and talons, and speak with birds.",
      resume_FR: "Vous prenez les ailes, les yeux, ou le bec et les serres de l'aigle, et parlez aux oiseaux.",
    },
    {
      id: 6241,
      nom_EN: 'Totem Transformation [Lion]',
      nom_FR: 'Transformation totémique [Lion]',
      ...attack,
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'convTot',
      resume_EN: "You take on a lion's speed, senses, or teeth and claws, and speak with felines.",
      resume_FR: 'Vous prenez la vitesse, les sens, ou les crocs et les griffes du lion, et parlez aux félins.',
    },
    {
      id: 6242,
      nom_EN: 'Totem Transformation [Wolf]',
      nom_FR: 'Transformation totémique [Loup]',
      ...attack,
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'convTot',
      resume_EN: "You take on a wolf's speed, senses or bite, and speak with canines.",
      resume_FR: 'Vous prenez la vitesse, les sens ou la morsure du loup, et parlez aux canidés.',
    },
    {
      id: 6243,
      nom_EN: 'Totem Transformation [Bear]',
      nom_FR: 'Transformation totémique [Ours]',
      ...attack,
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'convTot2',
      resume_EN: "You take on a bear's gait, senses, weapons or hide, and speak with mammals.",
      resume_FR: "Vous prenez l'allure, les sens, les armes ou le cuir de l'ours, et parlez aux mammifères.",
    },
    {
      id: 6244,
      nom_EN: 'Totem Transformation [Serpent]',
      nom_FR: 'Transformation totémique [Serpent]',
      ...attack,
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'convTot3',
      resume_EN: "You take on a serpent's gait, senses, venomous bite or scales, and speak with reptiles.",
      resume_FR:
        "Vous prenez l'allure, les sens, la morsure venimeuse ou les écailles du serpent, et parlez aux reptiles.",
    },
    told('txtSorts', {
      id: 6245,
      nom_EN: 'Totemic Summons [Eagle]',
      nom_FR: 'Convocation totémique [Aigle]',
      resume_EN:
        'You summon eagles and rocs as a standard action, with temporary hit points, and can make them young, advanced or giant.',
      resume_FR:
        'Vous convoquez des aigles et rocs par une action simple, avec des points de vie temporaires, et pouvez les rendre jeunes, évolués ou géants.',
    }),
    told('txtSorts', {
      id: 6246,
      nom_EN: 'Totemic Summons [Lion]',
      nom_FR: 'Convocation totémique [Lion]',
      resume_EN:
        'You summon felines as a standard action, with temporary hit points, and can make them young, advanced or giant.',
      resume_FR:
        'Vous convoquez des félins par une action simple, avec des points de vie temporaires, et pouvez les rendre jeunes, évolués ou géants.',
    }),
    told('txtSorts', {
      id: 6247,
      nom_EN: 'Totemic Summons [Wolf]',
      nom_FR: 'Convocation totémique [Loup]',
      resume_EN:
        'You summon canines as a standard action, with temporary hit points, and can make them young, advanced or giant.',
      resume_FR:
        'Vous convoquez des canidés par une action simple, avec des points de vie temporaires, et pouvez les rendre jeunes, évolués ou géants.',
    }),
    told('txtSorts', {
      id: 6248,
      nom_EN: 'Totemic Summons [Bear]',
      nom_FR: 'Convocation totémique [Ours]',
      resume_EN:
        'You summon bears as a standard action, with temporary hit points, and can make them young, advanced or giant.',
      resume_FR:
        'Vous convoquez des ours par une action simple, avec des points de vie temporaires, et pouvez les rendre jeunes, évolués ou géants.',
    }),
    told('txtSorts', {
      id: 6249,
      nom_EN: 'Totemic Summons [Serpent]',
      nom_FR: 'Convocation totémique [Serpent]',
      resume_EN:
        'You summon snakes as a standard action, with temporary hit points, and can make them young, advanced or giant.',
      resume_FR:
        'Vous convoquez des serpents par une action simple, avec des points de vie temporaires, et pouvez les rendre jeunes, évolués ou géants.',
    }),
  ]),
  ...choices('Nat', [{ id: 6250, ...namesake('Bonus Feat', 'Don supplémentaire', 'druid', 'druide') }]),
];
