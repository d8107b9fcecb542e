import { type ClasseRow, classSkillsOf } from '../model/classe';

/** `pou_niv3: '1213,'` gives the class feature 1213 at level 3. */
export const classes: readonly ClasseRow[] = [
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
    armes_aut: '17,39,5,12,55,23,24,61,11,13,',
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
];
