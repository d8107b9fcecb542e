import type { ArchetypeRow } from '../../model/archetype';

export const bardArchetypes: readonly ArchetypeRow[] = [
  {
    id: 11,
    nom_EN: 'Arcane Duelist',
    nom_FR: 'Duelliste des arcanes',
    classe: 2,
    pou_niv1: '1392,', // Arcane Strike
    pou_niv2: '1399,', // Combat Casting
    pou_niv5: '18,', // Arcane Bond
    pou_niv6: '1470,', // Disruptive
    pou_niv10: '1471,3237,', // Spellbreaker, Arcane Armor
    pou_niv14: '1311,', // Penetrating Strike
    pou_niv18: '1312,', // Greater Penetrating Strike
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv2: '3212,3222,', // Versatile Performance, Well-Versed
    pou_remp_niv5: '3223,', // Lore Master
    pou_remp_niv6: '3212,',
    pou_remp_niv10: '3212,3224,', // Jack of All Trades
    pou_remp_niv14: '3212,',
    pou_remp_niv18: '3212,',
  },
  {
    id: 12,
    nom_EN: 'Songhealer',
    nom_FR: 'Soignechant',
    classe: 2,
    pou_niv2: '3238,', // Enhance Healing
    pou_remp_niv2: '3212,', // Versatile Performance
    pou_remp_niv6: '3212,', // Versatile Performance
    pou_remp_niv10: '3212,', // Versatile Performance
    pou_remp_niv14: '3212,', // Versatile Performance
    pou_remp_niv18: '3212,', // Versatile Performance
  },
  {
    id: 13,
    nom_EN: 'Dervish Dancer',
    nom_FR: 'Derviche danseur',
    classe: 2,
    armes: '31,39,',
    armes_remp: '47,79,', // Rapier, whip
    pou_niv1: '4453,4454,4460,', // Battle Dance, Inspire Courage, Fleet
    pou_niv2: '4461,', // Versatile Dance
    pou_niv6: '4457,', // Rain of Blows
    pou_niv8: '4458,', // Razor's Kiss
    pou_niv9: '4455,', // Inspire Greatness
    pou_niv12: '8202,', // Dance of Fury
    pou_niv14: '4459,', // Leaf on the Wind
    pou_niv15: '4456,', // Inspire Heroics
    pou_niv20: '8203,', // Battle Fury
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv2: '3212,', // Versatile Performance
    pou_remp_niv5: '3223,', // Lore Master
    pou_remp_niv6: '3212,',
    pou_remp_niv10: '3212,',
    pou_remp_niv14: '3212,',
    pou_remp_niv18: '3212,',
  },
  {
    id: 19,
    nom_EN: 'Archivist',
    nom_FR: 'Archiviste',
    classe: 2,
    pou_niv2: '3223,6115,', // Lore Master, Magic Lore
    pou_niv5: '3224,', // Jack of All Trades
    pou_niv10: '6116,', // Probable Path
    pou_remp_niv2: '3212,3222,', // Versatile Performance, Well-Versed
    pou_remp_niv5: '3223,',
    pou_remp_niv6: '3212,',
    pou_remp_niv10: '3212,3224,',
    pou_remp_niv14: '3212,',
    pou_remp_niv18: '3212,',
  },
  {
    id: 20,
    nom_EN: 'Street Performer',
    nom_FR: 'Artiste de rue',
    classe: 2,
    pou_niv1: '6121,6122,', // Gladhanding, Streetwise
    pou_niv5: '6123,', // Quick Change
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv5: '3223,', // Lore Master
  },
  {
    id: 21,
    nom_EN: 'Court Bard',
    nom_FR: 'Barde de cour',
    classe: 2,
    pou_niv1: '6131,', // Heraldic Expertise
    pou_niv5: '6132,', // Wide Audience
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv5: '3223,', // Lore Master
    pou_remp_niv10: '3224,', // Jack of All Trades
  },
  {
    id: 22,
    nom_EN: 'Sea Singer',
    nom_FR: 'Chantemer',
    classe: 2,
    pou_niv1: '6137,', // World Traveler
    pou_niv2: '6138,6139,', // Sea Legs, Familiar
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv2: '3212,3222,', // Versatile Performance, Well-Versed
    pou_remp_niv6: '3212,', // Versatile Performance
    pou_remp_niv10: '3212,', // Versatile Performance
    pou_remp_niv14: '3212,', // Versatile Performance
    pou_remp_niv18: '3212,', // Versatile Performance
  },
  {
    id: 23,
    nom_EN: 'Detective',
    nom_FR: 'Détective',
    classe: 2,
    pou_niv1: '6143,', // Eye for Detail
    pou_niv2: '6144,6145,', // Arcane Insight, Arcane Investigation
    pou_niv6: '6145,',
    pou_niv10: '6145,',
    pou_niv14: '6145,',
    pou_niv18: '6145,',
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv2: '3212,3222,', // Versatile Performance, Well-Versed
    pou_remp_niv6: '3212,',
    pou_remp_niv10: '3212,',
    pou_remp_niv14: '3212,',
    pou_remp_niv18: '3212,',
  },
  {
    id: 24,
    nom_EN: 'Sandman',
    nom_FR: 'Marchand de sable',
    classe: 2,
    pou_niv1: '6153,', // Master of Deception
    pou_niv2: '6154,', // Sneakspell
    pou_niv3: '1213,', // Trap Sense
    pou_niv5: '35,', // Sneak Attack
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv2: '3212,', // Versatile Performance
    pou_remp_niv5: '3223,', // Lore Master
    pou_remp_niv6: '3212,',
    pou_remp_niv10: '3212,', // Versatile Performance
    pou_remp_niv14: '3212,',
    pou_remp_niv18: '3212,',
  },
  {
    id: 25,
    nom_EN: 'Magician',
    nom_FR: 'Prestidigitateur',
    classe: 2,
    pou_niv1: '6159,1499,', // Magical Talent, Improved Counterspell
    pou_niv2: '6160,6161,', // Extended Performance, Expanded Repertoire
    pou_niv5: '18,', // Arcane Bond
    pou_niv6: '6161,',
    pou_niv10: '6161,6162,', // Wand Mastery
    pou_niv14: '6161,',
    pou_niv18: '6161,',
    pou_remp_niv1: '4,', // Bardic Knowledge
    pou_remp_niv2: '3212,3222,', // Versatile Performance, Well-Versed
    pou_remp_niv5: '3223,', // Lore Master
    pou_remp_niv6: '3212,',
    pou_remp_niv10: '3212,3224,', // Jack of All Trades
    pou_remp_niv14: '3212,',
    pou_remp_niv18: '3212,',
  },
  {
    id: 26,
    nom_EN: 'Savage Skald',
    nom_FR: 'Scalde sauvage',
    classe: 2,
    pou_remp_niv10: '3224,', // Jack of All Trades
  },
];
