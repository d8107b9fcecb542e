import { type ClasseRow, classSkillsOf } from '../../model/classe';
import { knowledge, performing } from './skill-families';

/** Ten levels, and saves that are poor where a row does not say otherwise. */
const prestige = { typ_classe: 2, niv_max: 10, JSRef: 4, JSVig: 4, JSVol: 4 } as const;

/** Classes that a character must qualify for. */
export const prestigeClasses: readonly ClasseRow[] = [
  {
    id: 23,
    nom_EN: 'Arcane Archer',
    nom_FR: 'Archer-mage',
    ...prestige,
    BBA: 1,
    conditions: 'BBA:6//pou:1501,1503,319,|1501,1503,321,//nivSort:pro1//',
    JSRef: 3,
    JSVig: 3,
    PC: 4,
    DV: 10,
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
    id: 24,
    nom_EN: 'Horizon Walker',
    nom_FR: "Arpenteur d'horizon",
    ...prestige,
    BBA: 1,
    conditions: 'comp:23_6,//pou:1370,//',
    JSVig: 3,
    PC: 6,
    DV: 10,
    ...classSkillsOf('connaissances_geographie', 'connaissances_nature', 'connaissances_plans', 'diplomatie'),
    ...classSkillsOf('discretion', 'dressage', 'escalade', 'linguistique', 'natation', 'perception'),
    ...classSkillsOf('survie'),
    pou_niv1: '3936,3985,', // Favored Terrain, Favored Terrain
    pou_niv2: '3936,3940,5865,', // Favored Terrain Bonus, Terrain Mastery
    pou_niv3: '5890,', // Terrain Dominance
    pou_niv4: '3936,3940,5865,',
    pou_niv5: '3936,3940,',
    pou_niv6: '5865,5890,',
    pou_niv7: '3936,3940,',
    pou_niv8: '3936,3940,5865,',
    pou_niv9: '5890,',
    pou_niv10: '3936,3940,5901,', // Master of All Lands
  },
  {
    id: 25,
    nom_EN: 'Assassin',
    nom_FR: 'Assassin',
    ...prestige,
    conditions: 'AL:LE|NE|CE//comp:7_2,20_5,//',
    JSRef: 3,
    PC: 4,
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
    ...prestige,
    BBA: 1,
    conditions: 'arme:gue,//nivSort:pro3//',
    JSVig: 3,
    DV: 10,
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
    ...prestige,
    conditions: 'comp:14_3,58_5,86_5,//',
    JSRef: 3,
    JSVol: 3,
    PC: 8,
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
    ...prestige,
    conditions: 'comp:13_5,//lang:13,//nivSort:prs1//',
    JSVig: 3,
    JSVol: 3,
    DV: 12,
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
    ...prestige,
    BBA: 1,
    conditions: 'BBA:6//comp:1_2,//comp:54_2,|55_2,|56_2,|57_2,|58_2,|59_2,|60_2,|61_2,|62_2,//pou:1316,1372,1373,//',
    JSRef: 3,
    PC: 4,
    DV: 10,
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
    id: 30,
    nom_EN: 'Stalwart Defender',
    nom_FR: 'Fidèle défenseur',
    ...prestige,
    BBA: 1,
    conditions: 'BBA:7//pou:1372,1370,1486,//armu:2//',
    JSVig: 3,
    JSVol: 3,
    DV: 12,
    armes_cou_gue: 2,
    armures: 3,
    boucliers: 2,
    ...classSkillsOf('acrobaties', 'escalade', 'intimidation', 'perception', 'psychologie'),
    pou_niv1: '5905,5906,', // AC Bonus, Defensive Stance
    pou_niv2: '5907,', // Defensive Power
    pou_niv3: '1212,', // Uncanny Dodge
    pou_niv4: '5907,',
    pou_niv5: '5921,', // Damage Reduction
    pou_niv6: '5907,',
    pou_niv7: '1214,', // Improved Uncanny Dodge
    pou_niv8: '5907,',
    pou_niv9: '5922,', // Mobile Defense
    pou_niv10: '5907,5923,', // Last Word
  },
  {
    id: 31,
    nom_EN: 'Nature Warden',
    nom_FR: 'Gardien de la nature',
    ...prestige,
    conditions: 'BBA:4//comp:10_5,23_5,26_5,30_5,//poucla:14,3985,//compAni:1//nivSort:div2//',
    JSVig: 3,
    JSVol: 3,
    PC: 4,
    sorts_PrC1: '01110111010000000000',
    typ_classe_sorts1: 'divin',
    ...classSkillsOf('connaissances_geographie', 'connaissances_nature', 'dressage', 'equitation'),
    ...classSkillsOf('escalade', 'natation', 'perception', 'premiers_secours', 'psychologie', 'survie'),
    pou_niv1: '5924,5925,', // Companion Bond, Natural Empathy
    pou_niv2: '5926,5927,', // Mystic Harmony, Wild Stride
    pou_niv3: '5928,', // Animal Speech
    pou_niv4: '5929,', // Silverclaw
    pou_niv5: '3936,3940,5930,', // Favored Terrain, Favored Terrain Bonus, Survivalist
    pou_niv6: '5931,', // Woodforging
    pou_niv7: '5932,5933,', // Companion Walk, Plant Speech
    pou_niv8: '5934,', // Ironpaw
    pou_niv9: '5935,', // Guarded Lands
    pou_niv10: '3936,3940,5936,', // Companion Soul
  },
  {
    id: 32,
    nom_EN: 'Loremaster',
    nom_FR: 'Gardien du savoir',
    ...prestige,
    BBA: 0.5,
    conditions: 'gardien_du_savoir',
    JSVol: 3,
    PC: 4,
    DV: 6,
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
    id: 33,
    nom_EN: 'Battle Herald',
    nom_FR: 'Héraut de guerre',
    ...prestige,
    BBA: 1,
    conditions: 'BBA:4//comp:5_5,12_5,58_5,89_2,//poucla:5,42,//',
    JSVig: 3,
    JSVol: 3,
    PC: 4,
    DV: 10,
    ...classSkillsOf('artisanat', 'bluff', 'connaissances_folklore_local', 'connaissances_histoire'),
    ...classSkillsOf('connaissances_ingenierie', 'connaissances_noblesse', 'diplomatie', 'dressage'),
    ...classSkillsOf('equitation', 'intimidation', 'perception', 'premiers_secours', 'profession', 'psychologie'),
    pou_niv1: '5943,5958,5971,5972,', // Inspiring Command, Inspiring Command, Improved Leadership, Voice of Authority
    pou_niv2: '5973,', // Easy March
    pou_niv3: '5958,',
    pou_niv4: '5974,', // Inspire Greatness
    pou_niv5: '4997,5958,', // Banner
    pou_niv6: '4999,', // Teamwork Feat
    pou_niv7: '5958,5003,', // Demanding Challenge
    pou_niv8: '5975,', // Persistent Commands
    pou_niv9: '5958,5976,', // Inspire Last Stand
    pou_niv10: '5977,', // Complex Commands
  },
  {
    id: 34,
    nom_EN: 'Master Chymist',
    nom_FR: 'Maître chymiste',
    ...prestige,
    BBA: 1,
    conditions: 'poucla:40,//nivSort:3//pou:4941,|4953,//',
    JSRef: 3,
    JSVig: 3,
    DV: 10,
    sorts_PrC1: '01101110110000000000',
    typ_classe_sorts1: 'alc',
    ...classSkillsOf('acrobaties', 'connaissances_exploration_souterraine', 'discretion', 'escalade'),
    ...classSkillsOf('evasion', 'intimidation', 'natation', 'psychologie'),
    pou_niv1: '5980,5981,5982,', // Bomb-Thrower, Mutagenic Form, Mutate
    pou_niv2: '5983,', // Advanced Mutagen
    pou_niv3: '5999,', // Brutality
    pou_niv4: '5983,',
    pou_niv6: '5983,',
    pou_niv8: '5983,',
    pou_niv10: '5983,',
  },
  {
    id: 35,
    nom_EN: 'Shadowdancer',
    nom_FR: 'Maître des ombres',
    ...prestige,
    conditions: 'comp:20_5,//comp:56_2,//pou:1326,1372,1373,//',
    JSRef: 3,
    PC: 6,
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
    id: 36,
    nom_EN: 'Master Spy',
    nom_FR: 'Maître-espion',
    ...prestige,
    conditions: 'comp:3_7,7_7,15_5,17_5,//pou:1388,1513,//',
    JSRef: 3,
    JSVol: 3,
    PC: 6,
    ...classSkillsOf('bluff', 'deguisement', 'diplomatie', 'discretion', 'escamotage', 'evasion'),
    ...classSkillsOf('linguistique', 'perception', 'psychologie', 'sabotage', 'utilisation_dobjets_magiques'),
    ...knowledge,
    pou_niv1: '35,6000,6001,', // Sneak Attack, Art of Deception, Master of Disguise
    pou_niv2: '6002,6003,', // Glib Lie, Mask Alignment
    pou_niv3: '6004,6005,', // Nonmagical Aura, Superficial Knowledge
    pou_niv4: '6006,6007,', // Concealed Thoughts, Quick Change
    pou_niv5: '6008,6009,', // Elude Detection, Slippery Mind
    pou_niv6: '6010,', // Shift Alignment
    pou_niv8: '4043,6011,', // Death Attack, Fool Casting
    pou_niv9: '6012,', // Hidden Mind
    pou_niv10: '6013,', // Assumption
  },
  {
    id: 37,
    nom_EN: 'Arcane Trickster',
    nom_FR: 'Mystificateur profane',
    ...prestige,
    BBA: 0.5,
    conditions: 'AL:NG|CG|N|CN|NE|CE//comp:6_4,8_4,13_4,//attSour:2//sort:1107,//nivSort:pro2//',
    JSRef: 3,
    JSVol: 3,
    PC: 4,
    DV: 6,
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
    id: 38,
    nom_EN: 'Rage Prophet',
    nom_FR: 'Prophète enragé',
    ...prestige,
    conditions: 'BBA:5//comp:29_5,//poucla:3,56,//pou:1228,//nivSort:div1//',
    JSVig: 3,
    JSVol: 3,
    PC: 4,
    DV: 10,
    sorts_PrC1: '01110110110000000000',
    typ_classe_sorts1: 'divin',
    ...classSkillsOf('art_de_la_magie', 'connaissances_histoire', 'connaissances_religion', 'escalade'),
    ...classSkillsOf('intimidation', 'natation', 'premiers_secours', 'psychologie'),
    pou_niv1: '6014,6015,', // Savage Seer, Spirit Guide
    pou_niv2: '6016,6017,', // Rage Prophet Mystery, Raging Healer
    pou_niv3: '6018,', // Indomitable Caster
    pou_niv4: '6016,6019,', // Ragecaster
    pou_niv5: '6021,', // Spirit Guardian
    pou_niv6: '6016,6022,', // Enduring Rage
    pou_niv8: '6016,6023,', // Raging Spellstrength
    pou_niv9: '6024,', // Spirit Warrior
    pou_niv10: '1216,6016,', // Greater Rage
  },
  {
    id: 39,
    nom_EN: 'Mystic Theurge',
    nom_FR: 'Théurge mystique',
    ...prestige,
    BBA: 0.5,
    conditions: 'comp:13_3,29_3,//nivSort:pro2//nivSort:div2//',
    JSVol: 3,
    DV: 6,
    sorts_PrC1: '11111111110000000000',
    sorts_PrC2: '11111111110000000000',
    typ_classe_sorts1: 'profane',
    typ_classe_sorts2: 'divin',
    ...classSkillsOf('art_de_la_magie', 'connaissances_mysteres', 'connaissances_religion', 'psychologie'),
    pou_niv1: '4226,', // Combined Spells
    pou_niv10: '4227,', // Spell Synthesis
  },
  {
    id: 40,
    nom_EN: 'Holy Vindicator',
    nom_FR: 'Vengeur sacré',
    ...prestige,
    BBA: 1,
    conditions: 'BBA:5//comp:29_5,//cana:tou//pou:1328,|1333,|1334,|1335,|1337,|1338,|1339,|1340,//nivSort:div1//',
    JSVig: 3,
    JSVol: 3,
    DV: 10,
    armes_cou_gue: 2,
    armures: 3,
    boucliers: 1,
    sorts_PrC1: '01110111010000000000',
    typ_classe_sorts1: 'divin',
    ...classSkillsOf('art_de_la_magie', 'connaissances_plans', 'connaissances_religion', 'equitation'),
    ...classSkillsOf('escalade', 'intimidation', 'natation', 'premiers_secours', 'psychologie'),
    pou_niv1: '6028,', // Vindicator's Shield
    pou_niv2: '6029,', // Stigmata
    pou_niv3: '6030,', // Faith Healing
    pou_niv4: '6031,', // Divine Wrath
    pou_niv5: '6032,1332,', // Bloodfire, Channel Smite
    pou_niv6: '6033,', // Versatile Channel
    pou_niv7: '6034,', // Divine Judgment
    pou_niv9: '6035,', // Bloodrain
    pou_niv10: '6036,', // Divine Retribution
  },
  {
    id: 47,
    nom_EN: 'Harrower',
    nom_FR: 'Tireur de Tourment',
    ...prestige,
    BBA: 0.5,
    conditions:
      'AL:LG|NG|CG|LN|CN|LE|NE|CE//comp:13_5,|29_5,//comp:54_5,|55_5,|56_5,|57_5,|58_5,|59_5,|60_5,|61_5,|62_5,//nivSort:3//pou:7544,//',
    JSVol: 3,
    DV: 6,
    sorts_PrC1: '11111111110000000000',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'bluff', 'connaissances_folklore_local'),
    ...classSkillsOf('connaissances_mysteres', 'connaissances_plans', 'connaissances_religion', 'diplomatie'),
    ...classSkillsOf('profession', 'utilisation_dobjets_magiques'),
    ...performing,
    pou_niv1: '7584,', // Blessing of the Harrow
    pou_niv2: '7585,7586,', // Harrow Casting, Tower of Intelligence
    pou_niv3: '7587,', // Tower of Strength
    pou_niv4: '7588,', // Tower of Charisma
    pou_niv5: '7589,', // Spirit Deck
    pou_niv6: '7590,', // Divination
    pou_niv7: '7591,', // Tower of Constitution
    pou_niv8: '7592,', // Tower of Dexterity
    pou_niv9: '7593,', // Tower of Wisdom
    pou_niv10: '7594,', // Reading the Signs
  },
  {
    id: 48,
    nom_EN: 'Hellknight',
    nom_FR: 'Chevalier infernal',
    ...prestige,
    BBA: 1,
    conditions: 'AL:LG|LN|LE//BBA:5//comp:12_5,28_2,//armu:3//',
    JSVig: 3,
    DV: 10,
    ...classSkillsOf('connaissances_folklore_local', 'equitation', 'intimidation', 'perception', 'psychologie'),
    pou_niv1: '7597,7598,7599,7600,', // Aura of Law, Detect Chaos, Smite Chaos, Order
    pou_niv2: '7601,7602,', // Discern Lies, Hellknight Armor
    pou_niv3: '7603,7604,7618,', // Disciplines, Discipline, Force of Will
    pou_niv6: '7605,7618,', // Discipline
    pou_niv7: '7619,', // Lawbringer
    pou_niv9: '7606,7618,7620,', // Discipline, Infernal Armor
    pou_niv10: '7621,', // Hell's Knight
  },
  {
    id: 49,
    nom_EN: 'Low Templar',
    nom_FR: 'Bas-templier',
    ...prestige,
    BBA: 1,
    conditions: 'BBA:5//comp:3_5,16_5,//comp:27_2,|28_2,//pou:1345,250,//',
    JSVig: 3,
    DV: 10,
    armes_cou_gue: 2,
    armures: 3,
    boucliers: 2,
    ...classSkillsOf('artisanat', 'bluff', 'connaissances_folklore_local', 'connaissances_noblesse'),
    ...classSkillsOf('connaissances_plans', 'deguisement', 'diplomatie', 'discretion', 'dressage', 'equitation'),
    ...classSkillsOf('estimation', 'evasion', 'intimidation', 'linguistique', 'psychologie', 'survie'),
    pou_niv1: '7622,7623,', // Crusader, Flag of Convenience
    pou_niv2: '7624,', // Dirty Fighting
    pou_niv3: '35,', // Sneak Attack
    pou_niv5: '7625,7628,', // Path of Darkness/Path of Light, Live to Fight Another Day
    pou_niv6: '7629,', // Ruthless
    pou_niv9: '7630,', // Parting Shot
    pou_niv10: '7631,', // Damnation/Redemption
  },
  {
    id: 50,
    nom_EN: 'Red Mantis Assassin',
    nom_FR: 'Assassin des Mantes Rouges',
    ...prestige,
    typeLS: 'profane',
    conditions: 'AL:LE//BBA:5//comp:12_5,15_5,20_5,29_2,//pou:440,358,863,1509,//',
    JSRef: 3,
    JSVol: 3,
    PC: 6,
    car_sorts: 'charisme',
    armes_cou_gue: 1,
    armures: 1,
    liste_de_sorts: true,
    LS_spontane: true,
    type_nb_sorts_jour: 'bar',
    type_nb_sorts_connus: 'bar',
    ...classSkillsOf('acrobaties', 'bluff', 'connaissances_folklore_local', 'connaissances_nature'),
    ...classSkillsOf('connaissances_noblesse', 'connaissances_religion', 'deguisement', 'discretion'),
    ...classSkillsOf('escalade', 'estimation', 'evasion', 'intimidation', 'perception', 'premiers_secours'),
    ...classSkillsOf('psychologie'),
    pou_niv1: '35,7639,7640,', // Sneak Attack, Weapon and Armor Proficiency, Sabre Fighting
    pou_niv2: '7641,', // Prayer Attack
    pou_niv3: '7642,', // Red Shroud
    pou_niv4: '7643,', // Summon Mantis
    pou_niv5: '7644,', // Resurrection Sense
    pou_niv6: '7645,', // Mantis Form
    pou_niv8: '7646,', // Fading
    pou_niv9: '7647,', // Mantis Doom
  },
];
