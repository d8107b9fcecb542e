import type { ArchetypeRow } from '../../model/archetype';

export const rangerArchetypes: readonly ArchetypeRow[] = [
  {
    id: 18,
    nom_EN: 'Beast Master',
    nom_FR: 'Maître des bêtes',
    classe: 10,
    comp: '1,8,', // Acrobatics, Escape Artist
    comp_remp: '19,21,23,63,', // Spellcraft, Knowledge (dungeoneering, geography), Profession
    pou_niv4: '3244,', // Hunter's Bond (companion)
    pou_niv6: '8151,', // Improved Empathic Link
    pou_niv12: '6654,', // Strong Bond
    pou_remp_niv4: '3243,', // Hunter's Bond
    pou_remp_niv6: '3927,', // Combat Style Feat
    pou_remp_niv12: '3988,', // Camouflage
  },
  {
    id: 67,
    nom_EN: 'Shapeshifter',
    nom_FR: 'Changeforme',
    classe: 10,
    pou_niv3: '6624,', // Shifter's Blessing
    pou_niv8: '6624,',
    pou_niv12: '6625,', // Dual Form
    pou_niv13: '6624,',
    pou_niv18: '6624,',
    pou_niv20: '6626,', // Master Shifter
    pou_remp_niv3: '3936,3985,', // Favored Terrain, Favored Terrain
    pou_remp_niv8: '3936,3940,', // Favored Terrain Bonus
    pou_remp_niv12: '3988,', // Camouflage
    pou_remp_niv13: '3936,3940,',
    pou_remp_niv18: '3936,3940,',
    pou_remp_niv20: '3991,', // Master Hunter
  },
  {
    id: 68,
    nom_EN: 'Guide',
    nom_FR: 'Guide',
    classe: 10,
    pou_niv1: '6639,', // Ranger's Focus
    pou_niv4: '6640,', // Terrain Bond
    pou_niv9: '6641,', // Ranger's Luck
    pou_niv11: '6642,', // Inspired Moment
    pou_niv16: '6643,', // Improved Ranger's Luck
    pou_remp_niv1: '33,3921,', // Favored Enemy, Favored Enemy I
    pou_remp_niv4: '3243,', // Hunter's Bond
    pou_remp_niv5: '3922,3935,', // Favored Enemy II, Favored Enemy Bonus
    pou_remp_niv9: '3262,', // Evasion
    pou_remp_niv10: '3923,3935,', // Favored Enemy III
    pou_remp_niv11: '3987,', // Quarry
    pou_remp_niv15: '3924,3935,', // Favored Enemy IV
    pou_remp_niv16: '3263,', // Improved Evasion
    pou_remp_niv19: '3990,', // Improved Quarry
    pou_remp_niv20: '3925,3935,', // Favored Enemy V
  },
  {
    id: 69,
    nom_EN: 'Infiltrator',
    nom_FR: 'Infiltrateur',
    classe: 10,
    pou_niv3: '6645,', // Adaptation
    pou_niv8: '6645,',
    pou_niv13: '6645,',
    pou_niv18: '6645,',
    pou_remp_niv3: '3936,3985,', // Favored Terrain, Favored Terrain
    pou_remp_niv8: '3936,3940,', // Favored Terrain Bonus
    pou_remp_niv13: '3936,3940,',
    pou_remp_niv18: '3936,3940,',
  },
  {
    id: 70,
    nom_EN: 'Spirit Ranger',
    nom_FR: 'Rôdeur spirituel',
    classe: 10,
    pou_niv4: '6647,', // Spirit Bond
    pou_niv12: '6648,', // Wisdom of the Spirits
    pou_remp_niv4: '3243,', // Hunter's Bond
    pou_remp_niv12: '3988,', // Camouflage
  },
  {
    id: 71,
    nom_EN: 'Urban Ranger',
    nom_FR: 'Rôdeur urbain',
    classe: 10,
    comp: '6,25,',
    comp_remp: '10,26,', // Handle Animal, Knowledge (nature)
    pou_niv3: '36,6649,', // Trapfinding, Favored Community
    pou_niv7: '6650,', // Push Through
    pou_niv8: '6649,',
    pou_niv12: '6651,', // Blend In
    pou_niv13: '6649,',
    pou_niv17: '6652,', // Invisibility Trick
    pou_niv18: '6649,',
    pou_remp_niv3: '1370,3936,3985,', // Endurance, Favored Terrain, Favored Terrain
    pou_remp_niv7: '3273,', // Woodland Stride
    pou_remp_niv8: '3936,3940,', // Favored Terrain Bonus
    pou_remp_niv12: '3988,', // Camouflage
    pou_remp_niv13: '3936,3940,',
    pou_remp_niv17: '3989,', // Hide in Plain Sight
    pou_remp_niv18: '3936,3940,',
  },
  {
    id: 72,
    nom_EN: 'Horse Lord',
    nom_FR: 'Seigneur des chevaux',
    classe: 10,
    pou_niv4: '6653,', // Mounted Bond
    pou_niv12: '6654,', // Strong Bond
    pou_niv17: '6655,', // Spiritual Bond
    pou_remp_niv4: '3243,', // Hunter's Bond
    pou_remp_niv12: '3988,', // Camouflage
    pou_remp_niv17: '3989,', // Hide in Plain Sight
  },
  {
    id: 73,
    nom_EN: 'Skirmisher',
    nom_FR: 'Tirailleur',
    classe: 10,
    pou_niv5: '4692,', // Hunter's Tricks
    pou_niv7: '4692,',
    pou_niv9: '4692,',
    pou_niv11: '4692,',
    pou_niv13: '4692,',
    pou_niv15: '4692,',
    pou_niv17: '4692,',
    pou_niv19: '4692,',
  },
  {
    id: 89,
    nom_EN: 'Trapper',
    nom_FR: 'Trappeur',
    classe: 10,
    comp: '6,',
    pou_niv1: '36,', // Trapfinding
    pou_niv5: '7705,7716,', // Ranger Trap, Ranger Trap
    pou_niv7: '7716,',
    pou_niv9: '7716,',
    pou_niv10: '8301,', // Launch Trap
    pou_niv11: '7716,',
    pou_niv13: '7716,',
    pou_niv15: '7716,',
    pou_niv17: '7716,',
    pou_niv19: '7716,',
  },
];
