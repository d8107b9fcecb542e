import type { ArchetypeRow } from '../../model/archetype';

export const barbarianArchetypes: readonly ArchetypeRow[] = [
  {
    id: 1,
    nom_EN: 'Savage Barbarian',
    nom_FR: 'Barbare sauvage',
    classe: 1,
    pou_niv3: '1248,', // Naked Courage
    pou_niv7: '1249,', // Natural Toughness
    pou_remp_niv3: '1213,', // Trap Sense
    pou_remp_niv7: '1215,', // Damage Reduction
  },
  {
    id: 2,
    nom_EN: 'Drunken Brute',
    nom_FR: 'Brute avinée',
    classe: 1,
    pou_niv1: '1250,', // Raging Drunk
    pou_remp_niv1: '2,', // Fast Movement
  },
  {
    id: 3,
    nom_EN: 'Breaker',
    nom_FR: 'Casseur',
    classe: 1,
    pou_niv1: '1251,', // Destructive
    pou_niv3: '1252,', // Battle Scavenger
    pou_remp_niv1: '2,', // Fast Movement
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 4,
    nom_EN: 'Elemental Kin',
    nom_FR: 'Frère élémentaire',
    classe: 1,
    pou_niv3: '1253,', // Elemental Fury
    pou_remp_niv3: '1213,', // Trap Sense
  },
  {
    id: 5,
    nom_EN: 'Mounted Fury',
    nom_FR: 'Furie montée',
    classe: 1,
    pou_niv1: '1254,', // Fast Rider
    pou_niv5: '1255,', // Bestial Mount
    pou_remp_niv1: '2,', // Fast Movement
    pou_remp_niv2: '1212,', // Uncanny Dodge
    pou_remp_niv5: '1214,', // Improved Uncanny Dodge
  },
  {
    id: 6,
    nom_EN: 'Totem Warrior',
    nom_FR: 'Guerrier totem',
    classe: 1,
  },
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
    id: 8,
    nom_EN: 'Hurler',
    nom_FR: 'Lanceur',
    classe: 1,
    pou_niv1: '1259,', // Skilled Thrower
    pou_remp_niv1: '2,', // Fast Movement
  },
  {
    id: 9,
    nom_EN: 'Brutal Pugilist',
    nom_FR: 'Pugiliste brutal',
    classe: 1,
    pou_niv2: '1260,', // Savage Grapple
    pou_niv3: '1261,', // Pit Fighter
    pou_niv5: '1262,', // Improved Savage Grapple
    pou_niv6: '1261,',
    pou_niv9: '1261,',
    pou_niv12: '1261,',
    pou_niv15: '1261,',
    pou_niv18: '1261,',
    pou_remp_niv2: '1212,', // Uncanny Dodge
    pou_remp_niv3: '1213,', // Trap Sense
    pou_remp_niv5: '1214,', // Improved Uncanny Dodge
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
];
