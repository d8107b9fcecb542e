import type { ArchetypeRow } from '../../model/archetype';

export const monkArchetypes: readonly ArchetypeRow[] = [
  {
    id: 14,
    nom_EN: 'Martial Artist',
    nom_FR: 'Artiste martial',
    classe: 7,
    pou_niv3: '8204,', // Pain Points
    pou_niv4: '8205,8206,', // Exploit Weakness, Martial Arts Master
    pou_niv5: '8207,', // Extreme Endurance
    pou_niv7: '8208,', // Physical Resistance
    pou_niv12: '21,', // Bonus Feat [Monk]
    pou_niv13: '8210,', // Defensive Roll
    pou_niv19: '8310,', // Greater Defensive Roll
    pou_remp_niv3: '3616,', // Still Mind
    pou_remp_niv4: '3617,3618,', // Ki Pool, Slow Fall
    pou_remp_niv5: '3623,', // Purity of Body
    pou_remp_niv7: '3624,', // Wholeness of Body
    pou_remp_niv11: '3625,', // Diamond Body
    pou_remp_niv12: '3626,', // Abundant Step
    pou_remp_niv13: '3627,', // Diamond Soul
    pou_remp_niv17: '3278,3630,', // Timeless Body, Tongue of the Sun and Moon
    pou_remp_niv19: '3631,', // Empty Body
    pou_remp_niv20: '3632,', // Perfect Self
  },
  {
    id: 52,
    nom_EN: 'Weapon Adept',
    nom_FR: 'Adepte des armes',
    classe: 7,
    pou_niv1: '5430,', // Perfect Strike
    pou_niv2: '6550,', // Way of the Weapon Master
    pou_niv9: '3262,', // Evasion
    pou_niv17: '6551,', // Uncanny Initiative
    pou_niv20: '6552,', // Pure Power
    pou_remp_niv1: '23,1491,', // Stunning Fist, Stunning Fist
    pou_remp_niv2: '3262,',
    pou_remp_niv9: '3263,', // Improved Evasion
    pou_remp_niv17: '3278,', // Timeless Body
    pou_remp_niv20: '3632,', // Perfect Self
  },
  {
    id: 53,
    nom_EN: 'Zen Archer',
    nom_FR: 'Archer zen',
    classe: 7,
    armes: '65,66,67,68,', // Bows
    pou_niv1: '5430,', // Perfect Strike
    pou_niv2: '6553,', // Way of the Bow
    pou_niv3: '6554,6555,', // Zen Archery, Point Blank Master
    pou_niv5: '6556,', // Ki Arrows
    pou_niv9: '6557,', // Reflexive Shot
    pou_niv11: '6558,', // Trick Shot
    pou_niv17: '6559,', // Ki Focus Bow
    pou_remp_niv1: '23,1491,', // Stunning Fist, Stunning Fist
    pou_remp_niv2: '3262,', // Evasion
    pou_remp_niv3: '3615,3616,', // Maneuver Training, Still Mind
    pou_remp_niv5: '3623,', // Purity of Body
    pou_remp_niv9: '3263,', // Improved Evasion
    pou_remp_niv11: '3625,', // Diamond Body
    pou_remp_niv17: '3630,', // Tongue of the Sun and Moon
  },
  {
    id: 54,
    nom_EN: 'Drunken Master',
    nom_FR: 'Maître ivre',
    classe: 7,
    pou_niv3: '6560,', // Drunken Ki
    pou_niv5: '6561,', // Drunken Strength
    pou_niv11: '6562,', // Drunken Courage
    pou_niv13: '6563,', // Drunken Resilience
    pou_niv19: '6564,', // Firewater Breath
    pou_remp_niv3: '3616,', // Still Mind
    pou_remp_niv5: '3623,', // Purity of Body
    pou_remp_niv11: '3625,', // Diamond Body
    pou_remp_niv13: '3627,', // Diamond Soul
    pou_remp_niv19: '3631,', // Empty Body
  },
  {
    id: 55,
    nom_EN: 'Monk of the Healing Hand',
    nom_FR: 'Moine de la main qui guérit',
    classe: 7,
    pou_niv7: '6565,', // Ancient Healing Hand
    pou_niv11: '6566,', // Ki Sacrifice
    pou_niv20: '6567,', // True Sacrifice
    pou_remp_niv7: '3624,', // Wholeness of Body
    pou_remp_niv11: '3625,', // Diamond Body
    pou_remp_niv15: '3628,', // Quivering Palm
    pou_remp_niv20: '3632,', // Perfect Self
  },
  {
    id: 56,
    nom_EN: 'Monk of the Empty Hand',
    nom_FR: 'Moine de la main vide',
    classe: 7,
    armes_remp: '2,4,13,21,22,5,30,25,72,73,17,74,12,28,75,24,18,77,',
    pou_niv1: '6568,', // Weapon and Armor Proficiency [Monk of the Empty Hand]
    pou_niv3: '6569,', // Versatile Improvisation
    pou_niv4: '6570,', // Ki Pool [Monk of the Empty Hand]
    pou_niv5: '6571,', // Ki Weapons
    pou_remp_niv3: '3616,', // Still Mind
    pou_remp_niv5: '3623,', // Purity of Body
    pou_remp_niv11: '3625,', // Diamond Body
  },
  {
    id: 57,
    nom_EN: 'Monk of the Sacred Mountain',
    nom_FR: 'Moine de la montagne sacrée',
    classe: 7,
    pou_niv2: '6572,', // Iron Monk
    pou_niv4: '6573,', // Bastion Stance
    pou_niv5: '6574,', // Iron Limb Defense
    pou_niv9: '6575,', // Adamantine Monk
    pou_niv17: '6576,', // Vow of Silence
    pou_remp_niv2: '3262,', // Evasion
    pou_remp_niv4: '3618,', // Slow Fall
    pou_remp_niv5: '3622,', // High Jump
    pou_remp_niv9: '3263,', // Improved Evasion
    pou_remp_niv17: '3630,', // Tongue of the Sun and Moon
  },
  {
    id: 58,
    nom_EN: 'Monk of the Four Winds',
    nom_FR: 'Moine des quatre vents',
    classe: 7,
    pou_niv1: '5506,6580,', // Elemental Fist, Elemental Fist
    pou_niv12: '6581,', // Slow Time
    pou_niv17: '6582,', // Aspect Master
    pou_niv20: '6583,', // Immortality
    pou_remp_niv1: '23,1491,', // Stunning Fist, Stunning Fist
    pou_remp_niv12: '3626,', // Abundant Step
    pou_remp_niv17: '3278,', // Timeless Body
    pou_remp_niv20: '3632,', // Perfect Self
  },
  {
    id: 59,
    nom_EN: 'Hungry Ghost Monk',
    nom_FR: 'Moine du fantôme affamé',
    classe: 7,
    pou_niv1: '5428,', // Punishing Kick
    pou_niv5: '6591,', // Steal Ki
    pou_niv7: '6592,', // Life Funnel
    pou_niv11: '6593,', // Life from a Stone
    pou_niv13: '6594,', // Sipping Demon
    pou_remp_niv1: '23,1491,', // Stunning Fist, Stunning Fist
    pou_remp_niv5: '3623,', // Purity of Body
    pou_remp_niv7: '3624,', // Wholeness of Body
    pou_remp_niv11: '3625,', // Diamond Body
    pou_remp_niv13: '3627,', // Diamond Soul
  },
  {
    id: 60,
    nom_EN: 'Monk of the Lotus',
    nom_FR: 'Moine du lotus',
    classe: 7,
    pou_niv1: '5597,', // Touch of Serenity
    pou_niv12: '6596,', // Touch of Surrender
    pou_niv15: '6597,', // Touch of Peace
    pou_niv17: '6598,', // Learned Master
    pou_remp_niv1: '23,1491,', // Stunning Fist, Stunning Fist
    pou_remp_niv12: '3626,', // Abundant Step
    pou_remp_niv15: '3628,', // Quivering Palm
    pou_remp_niv17: '3630,', // Tongue of the Sun and Moon
  },
  {
    id: 61,
    nom_EN: 'Ki Mystic',
    nom_FR: 'Mystique ki',
    classe: 7,
    pou_niv3: '6599,3617,', // Ki Mystic, Ki Pool
    pou_niv5: '6600,', // Mystic Insight
    pou_niv11: '6601,', // Mystic Visions
    pou_niv13: '6602,', // Mystic Prescience
    pou_niv19: '6603,', // Mystic Persistence
    pou_remp_niv3: '3616,', // Still Mind
    pou_remp_niv4: '3617,', // Ki Pool
    pou_remp_niv5: '3623,', // Purity of Body
    pou_remp_niv11: '3625,', // Diamond Body
    pou_remp_niv13: '3627,', // Diamond Soul
    pou_remp_niv19: '3631,', // Empty Body
  },
];
