import { type ClasseRow, classSkillsOf } from '../../model/classe';
import { knowledge, performing } from './skill-families';

/** The classes of the core rules. */
export const coreClasses: readonly ClasseRow[] = [
  {
    id: 1,
    nom_EN: 'Barbarian',
    nom_FR: 'Barbare',
    BBA: 1,
    conditions: 'AL:NE|N|NG|CE|CN|CG//',
    JSVig: 2,
    PC: 4,
    DV: 12,
    armes_cou_gue: 2,
    armures: 2,
    boucliers: 1,
    ...classSkillsOf('acrobaties', 'artisanat', 'connaissances_nature', 'dressage', 'equitation'),
    ...classSkillsOf('escalade', 'intimidation', 'natation', 'perception', 'survie'),
    pou_niv1: '2,3,', // Fast Movement, Rage
    pou_niv2: '1211,1212,', // Rage Power, Uncanny Dodge
    pou_niv3: '1213,', // Trap Sense
    pou_niv4: '1211,',
    pou_niv5: '1214,', // Improved Uncanny Dodge
    pou_niv6: '1211,',
    pou_niv7: '1215,', // Damage Reduction
    pou_niv8: '1211,',
    pou_niv10: '1211,',
    pou_niv11: '1216,', // Greater Rage
    pou_niv12: '1211,',
    pou_niv14: '1211,1217,', // Indomitable Will
    pou_niv16: '1211,',
    pou_niv17: '1218,', // Tireless Rage
    pou_niv18: '1211,',
    pou_niv20: '1211,1219,', // Mighty Rage
  },
  {
    id: 2,
    nom_EN: 'Bard',
    nom_FR: 'Barde',
    typeLS: 'profane',
    JSRef: 2,
    JSVol: 2,
    PC: 6,
    car_sorts: 'charisme',
    armes_cou_gue: 1,
    armes_aut: '42,47,33,28,65,79,',
    armures: 1,
    boucliers: 1,
    liste_de_sorts: true,
    echange_sorts: 2,
    LS_spontane: true,
    type_nb_sorts_jour: 'bar',
    type_nb_sorts_connus: 'bar',
    ...classSkillsOf('acrobaties', 'art_de_la_magie', 'artisanat', 'bluff', 'deguisement', 'diplomatie'),
    ...classSkillsOf('discretion', 'escalade', 'escamotage', 'estimation', 'evasion', 'intimidation'),
    ...classSkillsOf('linguistique', 'perception', 'profession', 'psychologie'),
    ...classSkillsOf('utilisation_dobjets_magiques'),
    ...knowledge,
    ...performing,
    pou_niv1: '4,5,6,', // Bardic Knowledge, Bardic Performance, Cantrips
    pou_niv2: '3212,3222,', // Versatile Performance, Well-Versed
    pou_niv5: '3223,', // Lore Master
    pou_niv6: '3212,',
    pou_niv10: '3212,3224,', // Jack of All Trades
    pou_niv14: '3212,',
    pou_niv18: '3212,',
  },
  {
    id: 3,
    nom_EN: 'Druid',
    nom_FR: 'Druide',
    typeLS: 'divin',
    or: '2d6',
    conditions: 'AL:NE|N|NG|LN|CN//',
    JSVig: 2,
    JSVol: 2,
    PC: 4,
    car_sorts: 'sagesse',
    armes_aut: '17,39,5,12,55,23,24,18,11,13,',
    armures: 2,
    boucliers: 1,
    liste_de_sorts: true,
    tous_les_sorts_connus: true,
    type_nb_sorts_jour: 'mag',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_geographie', 'connaissances_nature', 'dressage'),
    ...classSkillsOf('equitation', 'escalade', 'natation', 'perception', 'premiers_secours', 'profession', 'survie'),
    ...classSkillsOf('vol'),
    // Nature Bond, Nature Sense, Orisons, Wild Empathy, Bonus Languages, Spontaneous Casting
    pou_niv1: '11,12,13,14,4632,6230,',
    pou_niv2: '3273,', // Woodland Stride
    pou_niv3: '3274,', // Trackless Step
    pou_niv4: '3275,2825,', // Resist Nature's Lure, Wild Shape
    pou_niv9: '3276,', // Venom Immunity
    pou_niv13: '3277,', // A Thousand Faces
    pou_niv15: '3278,', // Timeless Body
  },
  {
    id: 4,
    nom_EN: 'Sorcerer',
    nom_FR: 'Ensorceleur',
    typeLS: 'profane',
    BBA: 0.5,
    or: '2d6',
    JSVol: 2,
    DV: 6,
    car_sorts: 'charisme',
    armes_cou_gue: 1,
    liste_de_sorts: true,
    LS_spontane: true,
    echange_sorts: 1,
    type_nb_sorts_jour: 'ens',
    type_nb_sorts_connus: 'ens',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'bluff', 'connaissances_mysteres', 'estimation', 'intimidation'),
    ...classSkillsOf('profession', 'utilisation_dobjets_magiques', 'vol'),
    pou_niv1: '15,16,6,', // Bloodline, Eschew Materials, Cantrips
    pou_niv7: '3380,', // Bloodline Feat
    pou_niv13: '3380,',
    pou_niv19: '3380,',
  },
  {
    id: 5,
    nom_EN: 'Fighter',
    nom_FR: 'Guerrier',
    BBA: 1,
    or: '5d6',
    JSVig: 2,
    DV: 10,
    armes_cou_gue: 2,
    armures: 3,
    boucliers: 2,
    ...classSkillsOf('artisanat', 'connaissances_exploration_souterraine', 'connaissances_ingenierie'),
    ...classSkillsOf('dressage', 'equitation', 'escalade', 'intimidation', 'natation', 'profession'),
    ...classSkillsOf('survie'),
    pou_niv1: '17,', // Bonus Feat
    pou_niv2: '17,3381,', // Bravery
    pou_niv3: '3382,', // Armor Training I
    pou_niv4: '17,',
    pou_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_niv6: '17,',
    pou_niv7: '3383,', // Armor Training II
    pou_niv8: '17,',
    pou_niv9: '3387,', // Weapon Training II
    pou_niv10: '17,',
    pou_niv11: '3384,', // Armor Training III
    pou_niv12: '17,',
    pou_niv13: '3388,', // Weapon Training III
    pou_niv14: '17,',
    pou_niv15: '3385,', // Armor Training IV
    pou_niv16: '17,',
    pou_niv17: '3389,', // Weapon Training IV
    pou_niv18: '17,',
    pou_niv19: '3454,', // Armor Mastery
    pou_niv20: '17,3455,', // Weapon Mastery
  },
  {
    id: 6,
    nom_EN: 'Wizard',
    nom_FR: 'Magicien',
    typeLS: 'profane',
    BBA: 0.5,
    or: '2d6',
    JSVol: 2,
    DV: 6,
    armes_aut: '13,5,22,21,17,',
    liste_de_sorts: true,
    sorts_sup_par_niveau: 2,
    grimoire: true,
    type_nb_sorts_jour: 'mag',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'estimation', 'linguistique', 'profession', 'vol'),
    ...knowledge,
    pou_niv1: '6,18,19,20,', // Cantrips, Arcane Bond, Arcane School, Scribe Scroll
    pou_niv5: '3561,', // Bonus Feat
    pou_niv10: '3561,',
    pou_niv15: '3561,',
    pou_niv20: '3561,',
  },
  {
    id: 7,
    nom_EN: 'Monk',
    nom_FR: 'Moine',
    or: '1d6',
    conditions: 'AL:LG|LN|LE//',
    JSRef: 2,
    JSVig: 2,
    JSVol: 2,
    PC: 4,
    armes_aut: '2,4,13,21,22,5,30,25,72,73,17,74,12,28,100,75,24,18,77,',
    ...classSkillsOf('acrobaties', 'artisanat', 'connaissances_histoire', 'connaissances_religion'),
    ...classSkillsOf('discretion', 'equitation', 'escalade', 'evasion', 'intimidation', 'natation'),
    ...classSkillsOf('perception', 'profession', 'psychologie'),
    ...performing,
    // Bonus Feat, Flurry of Blows, Stunning Fist, Improved Unarmed Strike, Stunning Fist, AC Bonus
    pou_niv1: '21,22,23,1490,1491,3613,',
    pou_niv2: '21,3262,', // Evasion
    pou_niv3: '3614,3615,3616,', // Fast Movement, Maneuver Training, Still Mind
    pou_niv4: '3617,3618,', // Ki Pool, Slow Fall
    pou_niv5: '3622,3623,', // High Jump, Purity of Body
    pou_niv6: '21,',
    pou_niv7: '3624,', // Wholeness of Body
    pou_niv9: '3263,', // Improved Evasion
    pou_niv10: '21,',
    pou_niv11: '3625,', // Diamond Body
    pou_niv12: '3626,', // Abundant Step
    pou_niv13: '3627,', // Diamond Soul
    pou_niv14: '21,',
    pou_niv15: '3628,', // Quivering Palm
    pou_niv17: '3278,3630,', // Timeless Body, Tongue of the Sun and Moon
    pou_niv18: '21,',
    pou_niv19: '3631,', // Empty Body
    pou_niv20: '3632,', // Perfect Self
  },
  {
    id: 8,
    nom_EN: 'Paladin',
    nom_FR: 'Paladin',
    typeLS: 'divin',
    BBA: 1,
    or: '5d6',
    conditions: 'AL:LG//',
    JSVig: 2,
    JSVol: 2,
    DV: 10,
    car_sorts: 'charisme',
    armes_cou_gue: 2,
    armures: 3,
    boucliers: 1,
    liste_de_sorts: true,
    tous_les_sorts_connus: true,
    type_nls: 2,
    type_nb_sorts_jour: 'rod',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_noblesse', 'connaissances_religion', 'diplomatie'),
    ...classSkillsOf('dressage', 'equitation', 'premiers_secours', 'profession', 'psychologie'),
    pou_niv1: '25,26,27,3686,', // Aura of Good, Detect Evil, Smite Evil, Code of Conduct
    pou_niv2: '24,3634,', // Divine Grace, Lay on Hands
    pou_niv3: '3635,3636,3637,', // Aura of Courage, Divine Health, Mercy
    pou_niv4: '3654,', // Channel Positive Energy
    pou_niv5: '3655,', // Divine Bond
    pou_niv6: '3637,',
    pou_niv8: '3678,', // Aura of Resolve
    pou_niv9: '3637,',
    pou_niv11: '3680,', // Aura of Justice
    pou_niv12: '3637,',
    pou_niv14: '3682,', // Aura of Faith
    pou_niv15: '3637,',
    pou_niv17: '3683,', // Aura of Righteousness
    pou_niv18: '3637,',
    pou_niv20: '3685,', // Holy Champion
  },
  {
    id: 9,
    nom_EN: 'Cleric',
    nom_FR: 'Prêtre',
    typeLS: 'divin',
    or: '4d6',
    JSVig: 2,
    JSVol: 2,
    car_sorts: 'sagesse',
    armes_cou_gue: 1,
    armures: 2,
    boucliers: 1,
    liste_de_sorts: true,
    tous_les_sorts_connus: true,
    type_nb_sorts_jour: 'mag',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_histoire', 'connaissances_mysteres'),
    ...classSkillsOf('connaissances_noblesse', 'connaissances_plans', 'connaissances_religion', 'diplomatie'),
    ...classSkillsOf('estimation', 'linguistique', 'premiers_secours', 'profession', 'psychologie'),
    pou_niv1: '13,28,29,30,3687,3688,', // Orisons, Aura, Channel Energy, Domains, Aligned Spells, Spontaneous Casting
  },
  {
    id: 10,
    nom_EN: 'Ranger',
    nom_FR: 'Rôdeur',
    typeLS: 'divin',
    BBA: 1,
    or: '5d6',
    JSRef: 2,
    JSVig: 2,
    PC: 6,
    DV: 10,
    car_sorts: 'sagesse',
    armes_cou_gue: 2,
    armures: 2,
    boucliers: 1,
    liste_de_sorts: true,
    tous_les_sorts_connus: true,
    type_nls: 2,
    type_nb_sorts_jour: 'rod',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_exploration_souterraine'),
    ...classSkillsOf('connaissances_geographie', 'connaissances_nature', 'discretion', 'dressage'),
    ...classSkillsOf('equitation', 'escalade', 'intimidation', 'natation', 'perception', 'premiers_secours'),
    ...classSkillsOf('profession', 'survie'),
    pou_niv1: '14,33,34,3921,', // Wild Empathy, Favored Enemy, Track, Favored Enemy I
    pou_niv2: '3926,3927,', // Combat Style, Combat Style Feat
    pou_niv3: '1370,3936,3985,', // Endurance, Favored Terrain, Favored Terrain
    pou_niv4: '3243,', // Hunter's Bond
    pou_niv5: '3922,3935,', // Favored Enemy II, Favored Enemy Bonus
    pou_niv6: '3927,',
    pou_niv7: '3273,', // Woodland Stride
    pou_niv8: '3936,3940,3986,', // Favored Terrain Bonus, Swift Tracker
    pou_niv9: '3262,', // Evasion
    pou_niv10: '3923,3927,3935,', // Favored Enemy III
    pou_niv11: '3987,', // Quarry
    pou_niv12: '3988,', // Camouflage
    pou_niv13: '3936,3940,',
    pou_niv14: '3927,',
    pou_niv15: '3924,3935,', // Favored Enemy IV
    pou_niv16: '3263,', // Improved Evasion
    pou_niv17: '3989,', // Hide in Plain Sight
    pou_niv18: '3927,3936,3940,',
    pou_niv19: '3990,', // Improved Quarry
    pou_niv20: '3925,3935,3991,', // Favored Enemy V, Master Hunter
  },
  {
    id: 11,
    nom_EN: 'Rogue',
    nom_FR: 'Roublard',
    or: '4d6',
    JSRef: 2,
    PC: 8,
    armes_cou_gue: 1,
    armes_aut: '91,47,33,65,28,',
    armures: 1,
    ...classSkillsOf('acrobaties', 'artisanat', 'bluff', 'connaissances_exploration_souterraine'),
    ...classSkillsOf('connaissances_folklore_local', 'deguisement', 'diplomatie', 'discretion', 'escalade'),
    ...classSkillsOf('escamotage', 'estimation', 'evasion', 'intimidation', 'linguistique', 'natation'),
    ...classSkillsOf('perception', 'profession', 'psychologie', 'sabotage', 'utilisation_dobjets_magiques'),
    ...performing,
    pou_niv1: '35,36,', // Sneak Attack, Trapfinding
    pou_niv2: '3262,3992,', // Evasion, Rogue Talents
    pou_niv3: '1213,', // Trap Sense
    pou_niv4: '1212,3992,', // Uncanny Dodge
    pou_niv6: '3992,',
    pou_niv8: '1214,3992,', // Improved Uncanny Dodge
    pou_niv10: '3993,', // Advanced Talents
    pou_niv12: '3993,',
    pou_niv14: '3993,',
    pou_niv16: '3993,',
    pou_niv18: '3993,',
    pou_niv20: '3993,3994,', // Master Strike
  },
];
