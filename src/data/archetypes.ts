import type { ArchetypeRow } from '../model/archetype';

/** `pou_niv3` gives class features at level 3 of the class, `pou_remp_niv3` takes away those of the class. */
export const archetypes: readonly ArchetypeRow[] = [
  {
    id: 7,
    nom_EN: 'Invulnerable Rager',
    nom_FR: 'Invulnérable enragé',
    classe: 1,
    pou_niv2: '1256,', // Invulnerability
    pou_niv3: '1257,', // Extreme Endurance
    pou_remp_niv2: '1212,', // Uncanny Dodge
    pou_remp_niv3: '1213,', // Trap Sense
    pou_remp_niv5: '1214,', // Improved Uncanny Dodge
    pou_remp_niv7: '1215,', // Damage Reduction
  },
  {
    id: 10,
    nom_EN: 'Superstitious',
    nom_FR: 'Superstitieux',
    classe: 1,
    pou_niv3: '1263,', // Sixth Sense
    pou_niv7: '1264,', // Keen Senses
    pou_remp_niv3: '1213,', // Trap Sense
    pou_remp_niv7: '1215,', // Damage Reduction
  },
  {
    id: 15,
    nom_EN: 'Aquatic Druid',
    nom_FR: 'Druide aquatique',
    classe: 3,
    pou_niv2: '4622,', // Aquatic Adaptation
    pou_niv3: '4623,', // Natural Swimmer
    pou_niv4: '4624,', // Resist Ocean's Fury
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '4625,', // Seaborn
    pou_niv13: '4626,', // Deep Diver
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure, Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 16,
    nom_EN: 'Arctic Druid',
    nom_FR: 'Druide arctique',
    classe: 3,
    pou_niv2: '4627,', // Arctic Native
    pou_niv3: '4628,', // Icewalking
    pou_niv4: '4629,', // Arctic Endurance
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '4630,', // Snowcaster
    pou_niv13: '4631,', // Flurry Form
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure, Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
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
];
