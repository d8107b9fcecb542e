import { type ClasseRow, classSkillsOf } from '../../model/classe';
import { knowledge, performing } from './skill-families';

/** Prestige classes of the core rules. */
export const corePrestigeClasses: readonly ClasseRow[] = [
  {
    id: 23,
    nom_EN: 'Arcane Archer',
    nom_FR: 'Archer-mage',
    typ_classe: 2,
    BBA: 1,
    conditions: 'BBA:6//pou:1501,1503,319,|1501,1503,321,//nivSort:pro1//',
    JSRef: 3,
    JSVig: 3,
    PC: 4,
    DV: 10,
    niv_max: 10,
    armes_cou_gue: 2,
    armures: 2,
    boucliers: 1,
    sorts_PrC1: '01110111010000000000',
    typ_classe_sorts1: 'profane',
    ...classSkillsOf('discretion', 'equitation', 'perception', 'survie'),
    pou_niv1: '4022,4023,', // Enhance Arrows (magic), Enhance Arrows
    pou_niv2: '4028,', // Imbue Arrow
    pou_niv3: '4024,', // Enhance Arrows (elemental)
    pou_niv4: '4029,', // Seeker Arrow
    pou_niv5: '4025,', // Enhance Arrows (distance)
    pou_niv6: '4030,', // Phase Arrow
    pou_niv7: '4026,', // Enhance Arrows (elemental burst)
    pou_niv8: '4031,', // Hail of Arrows
    pou_niv9: '4027,', // Enhance Arrows (aligned)
    pou_niv10: '4032,', // Arrow of Death
  },
  {
    id: 25,
    nom_EN: 'Assassin',
    nom_FR: 'Assassin',
    typ_classe: 2,
    conditions: 'AL:LE|NE|CE//comp:7_2,20_5,//',
    JSRef: 3,
    PC: 4,
    niv_max: 10,
    armes_aut: '21,22,91,5,23,65,66,47,33,28,',
    armures: 1,
    ...classSkillsOf('acrobaties', 'bluff', 'deguisement', 'diplomatie', 'discretion', 'escalade'),
    ...classSkillsOf('escamotage', 'evasion', 'intimidation', 'linguistique', 'natation', 'perception'),
    ...classSkillsOf('psychologie', 'sabotage', 'utilisation_dobjets_magiques'),
    pou_niv1: '35,4043,8143,', // Sneak Attack, Death Attack, Poison Use
    pou_niv2: '1212,4044,', // Uncanny Dodge, Save Bonus Against Poison
    pou_niv4: '4045,4046,', // Hidden Weapons, True Death
    pou_niv5: '1214,', // Improved Uncanny Dodge
    pou_niv6: '4047,', // Quiet Death
    pou_niv8: '4048,', // Hide in Plain Sight
    pou_niv9: '4049,', // Swift Death
    pou_niv10: '4050,', // Angel of Death
  },
  {
    id: 26,
    nom_EN: 'Eldritch Knight',
    nom_FR: 'Chevalier occulte',
    typ_classe: 2,
    BBA: 1,
    conditions: 'arme:gue,//nivSort:pro3//',
    JSVig: 3,
    DV: 10,
    niv_max: 10,
    sorts_PrC1: '01111111110000000000',
    typ_classe_sorts1: 'profane',
    ...classSkillsOf('art_de_la_magie', 'connaissances_mysteres', 'connaissances_noblesse', 'equitation'),
    ...classSkillsOf('escalade', 'linguistique', 'natation', 'psychologie'),
    pou_niv1: '17,4051,', // Bonus Feat, Diverse Training
    pou_niv5: '17,',
    pou_niv9: '17,',
    pou_niv10: '4052,', // Spell Critical
  },
  {
    id: 27,
    nom_EN: 'Pathfinder Chronicler',
    nom_FR: 'Chroniqueur',
    typ_classe: 2,
    conditions: 'comp:14_3,32_5,58_5,86_5,//',
    JSRef: 3,
    JSVol: 3,
    PC: 8,
    niv_max: 10,
    ...classSkillsOf('bluff', 'deguisement', 'diplomatie', 'equitation', 'escamotage', 'estimation'),
    ...classSkillsOf('evasion', 'intimidation', 'linguistique', 'perception', 'psychologie', 'survie'),
    ...classSkillsOf('utilisation_dobjets_magiques'),
    ...knowledge,
    ...performing,
    pou_niv1: '4,4053,4054,', // Bardic Knowledge, Deep Pockets, Master Scribe
    pou_niv2: '4056,4057,', // Live to Tell the Tale, Pathfinding
    pou_niv3: '5,4058,', // Bardic Performance, Improved Aid
    pou_niv4: '4059,', // Epic Tales
    pou_niv5: '4060,', // Whispering Campaign
    pou_niv6: '4061,', // Inspire Action
    pou_niv7: '4062,', // Call Down the Legends
    pou_niv8: '4063,', // Greater Epic Tales
    pou_niv10: '4064,', // Lay of the Exalted Dead
  },
  {
    id: 28,
    nom_EN: 'Dragon Disciple',
    nom_FR: 'Disciple draconien',
    typ_classe: 2,
    conditions: 'comp:13_5,//lang:13,//nivSort:prs1//',
    JSVig: 3,
    JSVol: 3,
    DV: 12,
    niv_max: 10,
    sorts_PrC1: '01110111010000000000',
    typ_classe_sorts1: 'profane',
    ...classSkillsOf('art_de_la_magie', 'diplomatie', 'evasion', 'perception', 'vol'),
    ...knowledge,
    pou_niv1: '4065,4076,', // Blood of Dragons, Natural Armor Increase
    pou_niv2: '4077,4078,4079,', // Ability Boost, Bloodline Feat, Dragon Bite
    pou_niv3: '4080,', // Breath Weapon
    pou_niv5: '4078,4081,', // Blindsense
    pou_niv7: '4082,', // Dragon Form
    pou_niv8: '4078,',
    pou_niv9: '4083,', // Wings
  },
  {
    id: 29,
    nom_EN: 'Duelist',
    nom_FR: 'Duelliste',
    typ_classe: 2,
    BBA: 1,
    conditions: 'BBA:6//comp:1_2,//comp:54_2,|55_2,|56_2,|57_2,|58_2,|59_2,|60_2,|61_2,|62_2,//pou:1316,1372,1373,//',
    JSRef: 3,
    PC: 4,
    DV: 10,
    niv_max: 10,
    armes_cou_gue: 2,
    armures: 1,
    ...classSkillsOf('acrobaties', 'bluff', 'evasion', 'perception', 'psychologie'),
    ...performing,
    pou_niv1: '4084,4085,', // Canny Defense, Precise Strike
    pou_niv2: '4086,4087,', // Improved Reaction, Parry
    pou_niv3: '4088,', // Enhanced Mobility
    pou_niv4: '1326,4089,', // Combat Reflexes, Grace
    pou_niv5: '4090,', // Riposte
    pou_niv6: '4091,', // Acrobatic Charge
    pou_niv7: '4092,', // Elaborate Defense
    pou_niv9: '1495,4093,', // Deflect Arrows, No Retreat
    pou_niv10: '4094,', // Crippling Critical
  },
  {
    id: 32,
    nom_EN: 'Loremaster',
    nom_FR: 'Gardien du savoir',
    typ_classe: 2,
    BBA: 0.5,
    conditions: 'gardien_du_savoir',
    JSVol: 3,
    PC: 4,
    DV: 6,
    niv_max: 10,
    sorts_PrC1: '11111111110000000000',
    ...classSkillsOf('art_de_la_magie', 'diplomatie', 'dressage', 'estimation', 'linguistique'),
    ...classSkillsOf('premiers_secours', 'utilisation_dobjets_magiques'),
    ...knowledge,
    ...performing,
    pou_niv1: '4098,', // Secret
    pou_niv2: '4201,', // Lore
    pou_niv3: '4098,',
    pou_niv4: '4202,', // Bonus Language
    pou_niv5: '4098,',
    pou_niv6: '4203,', // Greater Lore
    pou_niv7: '4098,',
    pou_niv8: '4202,',
    pou_niv9: '4098,',
    pou_niv10: '4204,', // True Lore
  },
  {
    id: 35,
    nom_EN: 'Shadowdancer',
    nom_FR: 'Maître des ombres',
    typ_classe: 2,
    conditions: 'comp:20_5,//comp:56_2,//pou:1326,1372,1373,//',
    JSRef: 3,
    PC: 6,
    niv_max: 10,
    armes_aut: '13,91,21,22,5,6,23,9,15,17,47,33,65,66,28,',
    armures: 1,
    ...classSkillsOf('acrobaties', 'bluff', 'deguisement', 'diplomatie', 'discretion', 'escamotage'),
    ...classSkillsOf('evasion', 'perception'),
    ...performing,
    pou_niv1: '8245,', // Hide in Plain Sight
    pou_niv2: '1212,3262,4208,', // Uncanny Dodge, Evasion, Darkvision
    pou_niv3: '4209,4210,4211,', // Rogue Talent, Shadow Illusion, Summon Shadow
    pou_niv4: '4214,4215,', // Shadow Call, Shadow Jump
    pou_niv5: '1214,4014,', // Improved Uncanny Dodge, Defensive Roll
    pou_niv6: '4209,',
    pou_niv7: '4212,', // Slippery Mind
    pou_niv8: '4216,', // Shadow Power
    pou_niv9: '4209,',
    pou_niv10: '3263,4217,', // Improved Evasion, Shadow Master
  },
  {
    id: 37,
    nom_EN: 'Arcane Trickster',
    nom_FR: 'Mystificateur profane',
    typ_classe: 2,
    BBA: 0.5,
    conditions: 'AL:NG|CG|N|CN|NE|CE//comp:6_4,8_4,13_4,//attSour:2//sort:1107,//nivSort:pro2//',
    JSRef: 3,
    JSVol: 3,
    PC: 4,
    DV: 6,
    niv_max: 10,
    sorts_PrC1: '11111111110000000000',
    typ_classe_sorts1: 'profane',
    ...classSkillsOf('acrobaties', 'art_de_la_magie', 'bluff', 'deguisement', 'diplomatie', 'discretion'),
    ...classSkillsOf('escalade', 'escamotage', 'estimation', 'evasion', 'natation', 'perception'),
    ...classSkillsOf('psychologie', 'sabotage'),
    ...knowledge,
    pou_niv1: '4221,', // Ranged Legerdemain
    pou_niv2: '35,', // Sneak Attack
    pou_niv3: '4222,', // Impromptu Sneak Attack
    pou_niv5: '4223,', // Tricky Spells
    pou_niv9: '4224,', // Invisible Thief
    pou_niv10: '4225,', // Surprise Spells
  },
  {
    id: 39,
    nom_EN: 'Mystic Theurge',
    nom_FR: 'Théurge mystique',
    typ_classe: 2,
    BBA: 0.5,
    conditions: 'comp:13_3,29_3,//nivSort:pro2//nivSort:div2//',
    JSVol: 3,
    DV: 6,
    niv_max: 10,
    sorts_PrC1: '11111111110000000000',
    sorts_PrC2: '11111111110000000000',
    typ_classe_sorts1: 'profane',
    typ_classe_sorts2: 'divin',
    ...classSkillsOf('art_de_la_magie', 'connaissances_mysteres', 'connaissances_religion', 'psychologie'),
    pou_niv1: '4226,', // Combined Spells
    pou_niv10: '4227,', // Spell Synthesis
  },
];
