import type { ArchetypeRow } from '../../model/archetype';

export const paladinArchetypes: readonly ArchetypeRow[] = [
  {
    id: 17,
    nom_EN: 'Hospitaler',
    nom_FR: 'Hospitalier',
    classe: 8,
    // Smite Evil is given and taken once, so that the paladin keeps it, with fewer uses.
    pou_niv1: '27,',
    pou_niv4: '5183,', // Channel Positive Energy
    pou_niv11: '4633,', // Aura of Healing
    pou_remp_niv1: '27,',
    pou_remp_niv4: '3654,', // Channel Positive Energy
    pou_remp_niv11: '3680,', // Aura of Justice
  },
  {
    id: 62,
    nom_EN: 'Shining Knight',
    nom_FR: 'Chevalier étincelant',
    classe: 8,
    pou_niv3: '6605,', // Skilled Rider
    pou_niv5: '3657,', // Divine Bond (Mount)
    pou_niv11: '6606,', // Knight's Charge
    pou_remp_niv3: '3636,', // Divine Health
    pou_remp_niv5: '3655,', // Divine Bond
    pou_remp_niv11: '3680,', // Aura of Justice
  },
  {
    id: 63,
    nom_EN: 'Divine Defender',
    nom_FR: 'Défenseur divin',
    classe: 8,
    pou_niv3: '6608,', // Shared Defense
    pou_niv5: '6609,', // Divine Bond (Armor)
    pou_remp_niv3: '3637,', // Mercy
    pou_remp_niv5: '3655,', // Divine Bond
    pou_remp_niv6: '3637,',
    pou_remp_niv9: '3637,',
    pou_remp_niv12: '3637,',
    pou_remp_niv15: '3637,',
    pou_remp_niv18: '3637,',
  },
  {
    id: 64,
    nom_EN: 'Undead Scourge',
    nom_FR: 'Fléau des morts-vivants',
    classe: 8,
    pou_niv1: '5510,', // Smite Evil [Undead]
    pou_niv8: '6604,', // Aura of Life
    pou_niv11: '6611,', // Undead Annihilation
    pou_remp_niv8: '3678,', // Aura of Resolve
    pou_remp_niv11: '3680,', // Aura of Justice
  },
  {
    id: 65,
    nom_EN: 'Warrior of the Holy Light',
    nom_FR: 'Guerrier de la lumière sainte',
    classe: 8,
    pou_niv4: '6614,', // Power of Faith
    pou_niv14: '6615,', // Shining Light
    pou_remp_niv14: '3682,', // Aura of Faith
  },
  {
    id: 66,
    nom_EN: 'Sacred Servant',
    nom_FR: 'Serviteur sacré',
    classe: 8,
    pou_niv4: '6618,', // Domain
    pou_niv5: '6619,', // Divine Bond (Holy Symbol)
    pou_niv8: '6620,', // Call Celestial Ally
    pou_remp_niv5: '3655,', // Divine Bond
    pou_remp_niv8: '3678,', // Aura of Resolve
  },
  {
    id: 90,
    nom_EN: 'Oath against Chaos',
    nom_FR: 'Serment contre le chaos',
    classe: 8,
    pou_niv1: '7718,7719,', // Detect Chaos, Smite Chaos
    pou_niv4: '8304,', // Order of Good
    pou_remp_niv1: '26,27,', // Detect Evil, Smite Evil
    pou_remp_niv4: '3654,', // Channel Positive Energy
  },
  {
    id: 91,
    nom_EN: 'Oath of Charity',
    nom_FR: 'Serment de charité',
    classe: 8,
    pou_niv2: '8211,', // Charitable Hands
    pou_niv5: '8305,', // Charitable Mercy
    pou_remp_niv5: '3655,', // Divine Bond
  },
  {
    id: 92,
    nom_EN: 'Oath of Chastity',
    nom_FR: 'Serment de chasteté',
    classe: 8,
    pou_niv2: '7736,', // Pure of Mind
    pou_niv8: '8306,', // Pure of Body
    pou_remp_niv2: '24,', // Divine Grace
    pou_remp_niv8: '3678,', // Aura of Resolve
  },
  {
    id: 93,
    nom_EN: 'Oath against Corruption',
    nom_FR: 'Serment contre la corruption',
    classe: 8,
    pou_niv3: '7738,', // Aura of Purity
    pou_niv11: '7742,', // Cleansing Flame
    pou_niv20: '7740,', // Cast into the Void
    pou_remp_niv3: '3635,', // Aura of Courage
    pou_remp_niv11: '3680,', // Aura of Justice
    pou_remp_niv20: '3685,', // Holy Champion
  },
  {
    id: 94,
    nom_EN: 'Oath against Fiends',
    nom_FR: 'Serment contre les fiélons',
    classe: 8,
    pou_niv8: '7743,', // Anchoring Aura
    pou_niv9: '7744,', // Holy Vessel
    pou_remp_niv8: '3678,', // Aura of Resolve
    pou_remp_niv9: '3637,', // Mercy
  },
  {
    id: 95,
    nom_EN: 'Oath of Loyalty',
    nom_FR: 'Serment de loyauté',
    classe: 8,
    pou_niv1: '7747,', // Loyal Oath
    pou_niv8: '8307,', // Loyal Guardian
    pou_remp_niv1: '27,', // Smite Evil
  },
  {
    id: 96,
    nom_EN: 'Oath against Undeath',
    nom_FR: 'Serment contre la non-vie',
    classe: 8,
    pou_niv1: '7750,', // Detect Undead
    pou_niv3: '7751,', // Ghost Touch Aura
    pou_niv8: '7752,', // Aura of Life (Oath)
    pou_niv11: '7753,', // Superior Channeler
    pou_remp_niv1: '26,', // Detect Evil
    pou_remp_niv3: '3637,', // Mercy
    pou_remp_niv8: '3678,', // Aura of Resolve
    pou_remp_niv9: '3637,', // Mercy
    pou_remp_niv11: '3680,', // Aura of Justice
  },
  {
    id: 97,
    nom_EN: 'Oath against Savagery',
    nom_FR: 'Serment contre la sauvagerie',
    classe: 8,
    pou_niv2: '7757,', // Holy Reach
    pou_niv11: '7756,', // Hordebreaker
    pou_remp_niv2: '24,', // Divine Grace
    pou_remp_niv11: '3680,', // Aura of Justice
  },
  {
    id: 98,
    nom_EN: 'Oath of Vengeance',
    nom_FR: 'Serment de vengeance',
    classe: 8,
    pou_niv4: '8212,', // Channel Wrath
    pou_niv11: '8213,', // Powerful Justice
    pou_remp_niv4: '3654,', // Channel Positive Energy
    pou_remp_niv11: '3680,', // Aura of Justice
  },
  {
    id: 99,
    nom_EN: 'Oath against the Wyrm',
    nom_FR: 'Serment contre les dragons',
    classe: 8,
    pou_niv4: '8308,', // Breath Evasion
    pou_niv5: '7762,', // Divine Bond against Dragons
    pou_niv20: '7763,', // Champion against Dragons
    pou_remp_niv4: '3654,', // Channel Positive Energy
    pou_remp_niv20: '3685,', // Holy Champion
  },
];
