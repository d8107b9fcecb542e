import type { DomaineRow } from '../../model/domaine';

const domain = { domaine_de_base: true, niv_pou1: 1 };

/** Domains that a druid can take for a nature bond. */
const druidDomain = { druide: true, domaine_de_base: true, niv_pou1: 1 };

/** `sorts` has one spell for each spell level from 1 to 9. */
export const clericDomains: readonly DomaineRow[] = [
  {
    id: 1,
    nom_EN: 'Artifice',
    nom_FR: 'Artisanat',
    ...domain,
    sous_domaines: '167,168,169,',
    sorts: '1168,3167,2919,2913,2942,2939,2970,3009,3045,',
    pou1: '3691,', // Artificer's Touch
    pou2: '3692,', // Dancing Weapons
    niv_pou2: 8,
  },
  {
    id: 2,
    nom_EN: 'Good',
    nom_FR: 'Bien',
    ...domain,
    sous_domaines: '205,206,207,208,268,',
    sorts: '1117,2668,2533,2365,2367,2660,2371,2372,2382,',
    pou1: '3693,', // Touch of Good
    pou2: '3694,', // Holy Lance
    niv_pou2: 8,
  },
  {
    id: 3,
    nom_EN: 'Luck',
    nom_FR: 'Chance',
    ...domain,
    sous_domaines: '222,223,224,',
    sorts: '1121,1200,2642,1685,2922,2966,2691,3017,3135,',
    pou1: '3696,', // Bit of Luck
    pou2: '3697,', // Good Fortune
    niv_pou2: 6,
  },
  {
    id: 4,
    nom_EN: 'Chaos',
    nom_FR: 'Chaos',
    ...domain,
    sous_domaines: '170,171,172,173,174,175,176,',
    sorts: '1114,2668,2536,2613,2370,3112,3126,3131,2382,',
    pou1: '3699,', // Touch of Chaos
    pou2: '3700,', // Chaos Blade
    niv_pou2: 8,
  },
  {
    id: 5,
    nom_EN: 'Charm',
    nom_FR: 'Charme',
    ...domain,
    sous_domaines: '177,178,179,',
    sorts: '1126,3073,2488,2603,2574,2986,3011,3022,3047,',
    pou1: '3702,', // Dazing Touch
    pou2: '3703,', // Charming Smile
    niv_pou2: 8,
  },
  {
    id: 6,
    nom_EN: 'Weather',
    nom_FR: 'Climat',
    ...druidDomain,
    sous_domaines: '266,267,',
    sorts: '1074,2519,2521,2887,2664,1078,2520,1081,3137,',
    pou1: '3704,', // Storm Burst
    pou2: '3705,', // Lightning Lord
    niv_pou2: 8,
  },
  {
    id: 7,
    nom_EN: 'Community',
    nom_FR: 'Communauté',
    ...domain,
    sous_domaines: '180,181,182,',
    sorts: '2351,3081,3094,3099,2925,3115,3055,2359,3135,',
    pou1: '3706,', // Calming Touch
    pou2: '3707,', // Unity
    niv_pou2: 8,
  },
  {
    id: 8,
    nom_EN: 'Knowledge',
    nom_FR: 'Connaissance',
    ...domain,
    sous_domaines: '211,212,213,',
    sorts: '1120,2525,3087,3097,2570,3120,2959,3016,3046,',
    competences: '13,21,22,23,24,25,26,27,28,29,', // every Knowledge skill
    pou1: '3708,', // Lore Keeper
    pou2: '3709,', // Remote Viewing
    niv_pou2: 6,
  },
  {
    id: 9,
    nom_EN: 'Destruction',
    nom_FR: 'Destruction',
    ...domain,
    sous_domaines: '188,189,190,191,',
    sorts: '1121,2852,2878,3096,2906,3118,2977,3133,3134,',
    pou1: '3710,', // Destructive Smite
    pou2: '3711,', // Destructive Aura
    niv_pou2: 8,
  },
  {
    id: 10,
    nom_EN: 'Trickery',
    nom_FR: 'Duperie',
    ...domain,
    sous_domaines: '251,252,253,254,255,',
    sorts: '1143,2608,2984,2683,2933,2966,3029,2675,3060,',
    competences: '3,7,20,', // Bluff, Disguise, Stealth
    pou1: '3712,', // Copycat
    pou2: '3713,', // Master's Illusion
    niv_pou2: 8,
  },
  {
    id: 11,
    nom_EN: 'Water',
    nom_FR: 'Eau',
    ...druidDomain,
    sous_domaines: '261,262,263,264,265,',
    sorts: '1074,2519,2896,2976,2664,2662,1080,2392,1082,',
    pou1: '3714,', // Icicle
    pou2: '3715,', // Cold Resistance
    niv_pou2: 6,
  },
  {
    id: 12,
    nom_EN: 'Animal',
    nom_FR: 'Faune',
    ...druidDomain,
    sous_domaines: '165,166,',
    sorts: '3150,3169,3175,2493,2544,3114,3204,2497,3062,',
    competences: '26,', // Knowledge (Nature)
    pou1: '3716,', // Speak with Animals
    pou2: '3717,', // Animal Companion
    niv_pou2: 4,
  },
  {
    id: 13,
    nom_EN: 'Fire',
    nom_FR: 'Feu',
    ...druidDomain,
    sous_domaines: '200,201,202,',
    sorts: '1136,2336,2881,2907,2905,3192,1080,3034,1082,',
    pou1: '3718,', // Fire Bolt
    pou2: '3719,', // Fire Resistance
    niv_pou2: 6,
  },
  {
    id: 14,
    nom_EN: 'Plant',
    nom_FR: 'Flore',
    ...druidDomain,
    sous_domaines: '232,233,',
    sorts: '2527,1036,3174,3179,3186,3191,3195,3202,3205,',
    pou1: '3720,', // Wooden Fist
    pou2: '3721,', // Bramble Armor
    niv_pou2: 6,
  },
  {
    id: 15,
    nom_EN: 'Madness',
    nom_FR: 'Folie',
    ...domain,
    sous_domaines: '225,226,',
    sorts: '2524,2851,2878,2683,2931,2909,3011,3031,3052,',
    pou1: '3722,', // Vision of Madness
    pou2: '3723,', // Aura of Madness
    niv_pou2: 8,
  },
  {
    id: 16,
    nom_EN: 'Strength',
    nom_FR: 'Force',
    ...domain,
    sous_domaines: '245,246,',
    sorts: '1165,2622,2639,2648,3106,2897,2997,3026,3049,',
    pou1: '3725,', // Strength Surge
    pou2: '3726,', // Might of the Gods
    niv_pou2: 8,
  },
  {
    id: 17,
    nom_EN: 'Glory',
    nom_FR: 'Gloire',
    ...domain,
    sous_domaines: '203,204,',
    sorts: '2618,3206,2669,2365,3106,2971,3208,2372,3054,',
    pou1: '8500,3728,', // Channel Boost, Touch of Glory
    pou2: '3729,', // Divine Presence
    niv_pou2: 8,
  },
  {
    id: 18,
    nom_EN: 'Healing',
    nom_FR: 'Guérison',
    ...domain,
    sous_domaines: '209,210,',
    sorts: '2356,2363,2358,2360,3110,2654,3127,2359,2655,',
    pou1: '3732,', // Rebuke Death
    pou2: '3733,', // Healer's Blessing
    niv_pou2: 6,
  },
  {
    id: 19,
    nom_EN: 'War',
    nom_FR: 'Guerre',
    ...domain,
    sous_domaines: '258,259,260,',
    sorts: '1188,3074,2639,2650,2671,2660,2992,2685,3048,',
    pou1: '3734,', // Battle Rage
    pou2: '3735,', // Weapon Master
    niv_pou2: 8,
  },
  {
    id: 20,
    nom_EN: 'Liberation',
    nom_FR: 'Libération',
    ...domain,
    sous_domaines: '220,221,',
    sorts: '2659,3077,2657,1685,2922,2688,3055,3012,3044,',
    pou1: '3737,', // Liberation
    pou2: '3738,', // Freedom's Call
    niv_pou2: 8,
  },
  {
    id: 21,
    nom_EN: 'Law',
    nom_FR: 'Loi',
    ...domain,
    sous_domaines: '214,215,216,217,218,219,271,272,',
    sorts: '1116,2668,2535,2610,2369,2672,3125,3130,2382,',
    pou1: '3739,', // Touch of Law
    pou2: '3740,', // Staff of Order
    niv_pou2: 8,
  },
  {
    id: 22,
    nom_EN: 'Magic',
    nom_FR: 'Magie',
    ...domain,
    sous_domaines: '227,228,229,',
    sorts: '1124,2854,2526,3099,3109,2957,2691,3014,3042,',
    pou1: '3742,', // Hand of the Acolyte
    pou2: '3743,', // Dispelling Touch
    niv_pou2: 8,
  },
  {
    id: 23,
    nom_EN: 'Evil',
    nom_FR: 'Mal',
    ...domain,
    sous_domaines: '193,194,195,196,197,198,199,269,',
    sorts: '1115,2668,2534,2386,2368,2973,3123,2390,2382,',
    pou1: '3744,', // Touch of Evil
    pou2: '3745,', // Scythe of Evil
    niv_pou2: 8,
  },
  {
    id: 24,
    nom_EN: 'Death',
    nom_FR: 'Mort',
    ...domain,
    sous_domaines: '185,186,187,',
    sorts: '1159,3080,1205,2670,3104,2973,2393,3037,3058,',
    pou1: '3746,', // Bleeding Touch
    pou2: '3747,', // Death's Embrace
    niv_pou2: 8,
  },
  {
    id: 25,
    nom_EN: 'Nobility',
    nom_FR: 'Noblesse',
    ...domain,
    sous_domaines: '230,231,',
    sorts: '2619,3079,2639,2658,2667,2986,2955,3022,3137,',
    pou1: '3748,', // Inspiring Word
    pou2: '3749,', // Leadership
    niv_pou2: 8,
  },
  {
    id: 26,
    nom_EN: 'Darkness',
    nom_FR: 'Obscurité',
    ...domain,
    sous_domaines: '183,184,279,',
    sorts: '1074,2861,2563,2564,2378,2967,2992,3030,3051,',
    pou1: '1344,3751,', // Blind-Fight, Touch of Darkness
    pou2: '3752,', // Eyes of Darkness
    niv_pou2: 8,
  },
  {
    id: 27,
    nom_EN: 'Protection',
    nom_FR: 'Protection',
    ...domain,
    sous_domaines: '122,234,235,236,',
    sorts: '2620,3081,2642,2648,3109,2957,2955,3012,3045,',
    pou1: '3753,3754,', // Resistance, Resistant Touch
    pou2: '3755,', // Aura of Protection
    niv_pou2: 8,
  },
  {
    id: 28,
    nom_EN: 'Repose',
    nom_FR: 'Repos',
    ...domain,
    sous_domaines: '237,238,270,',
    sorts: '3071,2889,3087,2670,3104,2971,2393,3008,3058,',
    pou1: '3756,', // Gentle Rest
    pou2: '3757,', // Ward Against Death
    niv_pou2: 8,
  },
  {
    id: 29,
    nom_EN: 'Rune',
    nom_FR: 'Runes',
    ...domain,
    sous_domaines: '243,244,',
    sorts: '1174,2894,3090,2875,2969,3116,3001,3038,3053,',
    pou1: '20,3760,', // Scribe Scroll, Blast Rune
    pou2: '3761,', // Spell Rune
    niv_pou2: 8,
  },
  {
    id: 30,
    nom_EN: 'Sun',
    nom_FR: 'Soleil',
    ...domain,
    sous_domaines: '247,248,',
    sorts: '1044,2478,2669,2905,2671,3192,3198,3025,3045,',
    pou1: '3762,', // Sun's Blessing
    pou2: '3763,', // Nimbus of Light
    niv_pou2: 8,
  },
  {
    id: 31,
    nom_EN: 'Earth',
    nom_FR: 'Terre',
    ...druidDomain,
    sous_domaines: '163,164,192,',
    sorts: '3072,2484,2919,3180,2940,2897,1080,3133,1082,',
    pou1: '3765,', // Acid Dart
    pou2: '3766,', // Acid Resistance
    niv_pou2: 6,
  },
  {
    id: 32,
    nom_EN: 'Travel',
    nom_FR: 'Voyage',
    ...domain,
    sous_domaines: '249,250,',
    sorts: '3156,2848,2599,2914,2538,3120,2539,3003,3059,',
    pou1: '3767,3768,', // Speedy, Agile Feet
    pou2: '3769,', // Dimensional Hop
    niv_pou2: 8,
  },
  {
    id: 64,
    nom_EN: 'Air',
    nom_FR: 'Air',
    ...druidDomain,
    sous_domaines: '104,105,',
    sorts: '1074,1075,1076,1077,1078,1079,1080,1081,1082,',
    pou1: '3689,', // Lightning Arc
    pou2: '3690,', // Electricity Resistance
    niv_pou2: 6,
  },
  {
    id: 124,
    nom_EN: 'Void',
    nom_FR: 'Vide',
    ...domain,
    sous_domaines: '256,257,',
    sorts: '1176,1195,2599,2969,2948,2938,1198,3032,8154,',
    pou1: '8195,', // Guarded Mind
    pou2: '8196,', // Part the Veil
    niv_pou2: 8,
  },
  {
    id: 239,
    nom_EN: 'Scalykind',
    nom_FR: 'Écailles',
    ...domain,
    sous_domaines: '240,241,242,',
    sorts: '3160,1202,3163,2387,2941,2974,3197,3204,3062,',
    pou1: '7413,', // Venomous Stare
    pou2: '7414,', // Serpent Companion
    niv_pou2: 4,
  },
];
