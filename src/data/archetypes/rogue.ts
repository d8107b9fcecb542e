import type { ArchetypeRow } from '../../model/archetype';

export const rogueArchetypes: readonly ArchetypeRow[] = [
  {
    id: 74,
    nom_EN: 'Acrobat',
    nom_FR: 'Acrobate',
    classe: 11,
    pou_niv1: '6696,', // Expert Acrobat
    pou_niv3: '6697,', // Second Chance
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 75,
    nom_EN: 'Swashbuckler',
    nom_FR: 'Bretteur',
    classe: 11,
    pou_niv1: '6698,', // Martial Training
    pou_niv3: '6699,', // Daring
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 76,
    nom_EN: 'Burglar',
    nom_FR: 'Cambrioleur',
    classe: 11,
    pou_niv4: '6700,', // Careful Disarm
    pou_niv8: '6701,', // Distraction
    pou_remp_niv4: '1212,', // Uncanny Dodge
    pou_remp_niv8: '1214,', // Improved Uncanny Dodge
  },
  {
    id: 77,
    nom_EN: 'Cutpurse',
    nom_FR: 'Happe-bourse',
    classe: 11,
    pou_niv1: '6702,', // Measure the Mark
    pou_niv3: '6703,', // Stab and Grab
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 78,
    nom_EN: 'Rake',
    nom_FR: 'Débauché',
    classe: 11,
    pou_niv1: '6704,', // Bravado's Blade
    pou_niv3: '6705,', // Rake's Smile
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 79,
    nom_EN: 'Poisoner',
    nom_FR: 'Empoisonneur',
    classe: 11,
    pou_niv1: '8143,', // Poison Use
    pou_niv3: '6706,', // Master Poisoner
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 80,
    nom_EN: 'Investigator',
    nom_FR: 'Enquêteur',
    classe: 11,
    pou_niv1: '6707,', // Follow Up
    pou_remp_niv1: '36,', // Trapfinding
  },
  {
    id: 81,
    nom_EN: 'Spy',
    nom_FR: 'Espion',
    classe: 11,
    pou_niv1: '6708,', // Skilled Liar
    pou_niv3: '8143,', // Poison Use
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 82,
    nom_EN: 'Scout',
    nom_FR: 'Éclaireur',
    classe: 11,
    pou_niv4: '6709,', // Scout's Charge
    pou_niv8: '6710,', // Skirmisher
    pou_remp_niv4: '1212,', // Uncanny Dodge
    pou_remp_niv8: '1214,', // Improved Uncanny Dodge
  },
  {
    id: 83,
    nom_EN: 'Trapsmith',
    nom_FR: 'Fabricant de pièges',
    classe: 11,
    pou_niv4: '6700,', // Careful Disarm
    pou_niv8: '6711,', // Trap Master
    pou_remp_niv4: '1212,', // Uncanny Dodge
    pou_remp_niv8: '1214,', // Improved Uncanny Dodge
  },
  {
    id: 84,
    nom_EN: 'Sniper',
    nom_FR: 'Tireur embusqué',
    classe: 11,
    pou_niv1: '6712,', // Accuracy
    pou_niv3: '6713,', // Deadly Range
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 85,
    nom_EN: 'Thug',
    nom_FR: 'Voyou',
    classe: 11,
    pou_niv1: '6714,', // Frightening
    pou_niv3: '6715,', // Brutal Beating
    pou_remp_niv1: '36,', // Trapfinding
    pou_remp_niv3: '1213,', // Trap Sense
  },
];
