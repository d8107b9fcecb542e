import { type ClasseRow, classSkillsOf } from '../../model/classe';
import { knowledge } from './skill-families';

/** Classes that stand beside those of the core rules. */
export const baseClasses: readonly ClasseRow[] = [
  {
    id: 12,
    nom_EN: 'Alchemist',
    nom_FR: 'Alchimiste',
    typeLS: 'alc',
    typ_classe: 1,
    JSRef: 2,
    JSVig: 2,
    PC: 4,
    armes_cou_gue: 1,
    armures: 1,
    liste_de_sorts: true,
    sorts_sup_par_niveau: 1,
    grimoire: true,
    type_nb_sorts_jour: 'bar',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_mysteres', 'connaissances_nature'),
    ...classSkillsOf('escamotage', 'estimation', 'perception', 'premiers_secours', 'profession', 'sabotage'),
    ...classSkillsOf('survie', 'utilisation_dobjets_magiques', 'vol'),
    pou_niv1: '37,38,40,4913,8142,', // Alchemy, Bomb, Mutagen, Throw Anything, Brew Potion
    pou_niv2: '4915,4916,8143,', // Discovery, Poison Resistance, Poison Use
    pou_niv3: '4947,', // Swift Alchemy
    pou_niv4: '4915,',
    pou_niv6: '4915,4948,', // Swift Poisoning
    pou_niv8: '4915,',
    pou_niv10: '4915,',
    pou_niv12: '4915,',
    pou_niv14: '4914,4915,', // Persistent Mutagen
    pou_niv16: '4915,',
    pou_niv18: '4915,4949,', // Instant Alchemy
    pou_niv20: '4917,', // Grand Discovery
  },
  {
    id: 13,
    nom_EN: 'Cavalier',
    nom_FR: 'Chevalier',
    typ_classe: 1,
    BBA: 1,
    or: '5d6',
    JSVig: 2,
    PC: 4,
    DV: 10,
    armes_cou_gue: 2,
    armures: 3,
    boucliers: 1,
    ...classSkillsOf('artisanat', 'bluff', 'diplomatie', 'dressage', 'equitation', 'escalade'),
    ...classSkillsOf('intimidation', 'natation', 'profession', 'psychologie'),
    pou_niv1: '42,44,45,46,', // Challenge, Mount, Order, Tactician
    pou_niv3: '4995,', // Cavalier's Charge
    pou_niv4: '4996,', // Expert Trainer
    pou_niv5: '4997,', // Banner
    pou_niv6: '17,', // Bonus Feat
    pou_niv9: '4957,', // Greater Tactician
    pou_niv11: '5000,', // Mighty Charge
    pou_niv12: '17,5003,', // Demanding Challenge
    pou_niv14: '5005,', // Greater Banner
    pou_niv17: '4958,', // Master Tactician
    pou_niv18: '17,',
    pou_niv20: '5007,', // Supreme Charge
  },
  {
    id: 14,
    nom_EN: 'Summoner',
    nom_FR: 'Conjurateur',
    typeLS: 'profane',
    typ_classe: 1,
    or: '2d6',
    JSVol: 2,
    car_sorts: 'charisme',
    armes_cou_gue: 1,
    armures: 1,
    liste_de_sorts: true,
    echange_sorts: 2,
    LS_spontane: true,
    type_nb_sorts_jour: 'bar',
    type_nb_sorts_connus: 'bar',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'dressage', 'equitation', 'linguistique', 'profession'),
    ...classSkillsOf('utilisation_dobjets_magiques', 'vol'),
    ...knowledge,
    pou_niv1: '6,47,48,5231,', // Cantrips, Summon Monster, Eidolon, Life Link
    pou_niv2: '5228,', // Bond Senses
    pou_niv4: '5230,', // Shield Ally
    pou_niv6: '5232,', // Maker's Call
    pou_niv8: '5233,', // Transposition
    pou_niv10: '5234,', // Aspect
    pou_niv12: '5236,', // Greater Shield Ally
    pou_niv14: '5237,', // Life Bond
    pou_niv16: '5238,', // Merge Forms
    pou_niv18: '5239,', // Greater Aspect
    pou_niv20: '5240,', // Twin Eidolon
  },
  {
    id: 15,
    nom_EN: 'Inquisitor',
    nom_FR: 'Inquisiteur',
    typeLS: 'divin',
    typ_classe: 1,
    or: '4d6',
    JSVig: 2,
    JSVol: 2,
    PC: 6,
    car_sorts: 'sagesse',
    armes_cou_gue: 1,
    armes_aut: '91,67,93,94,65,',
    armures: 2,
    boucliers: 1,
    liste_de_sorts: true,
    echange_sorts: 2,
    LS_spontane: true,
    type_nb_sorts_jour: 'bar',
    type_nb_sorts_connus: 'bar',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'bluff', 'connaissances_exploration_souterraine'),
    ...classSkillsOf('connaissances_mysteres', 'connaissances_nature', 'connaissances_plans'),
    ...classSkillsOf('connaissances_religion', 'deguisement', 'diplomatie', 'discretion', 'equitation'),
    ...classSkillsOf('escalade', 'intimidation', 'natation', 'perception', 'premiers_secours', 'profession'),
    ...classSkillsOf('psychologie', 'survie'),
    pou_niv1: '13,50,51,52,53,3687,', // Orisons, Domain, Judgment, Stern Gaze, Monster Lore, Aligned Spells
    pou_niv2: '34,5019,5020,', // Track, Cunning Initiative, Detect Alignment
    pou_niv3: '5021,5022,5030,', // Solo Tactics, Teamwork Feat, Teamwork Feat
    pou_niv5: '5023,5024,', // Bane, Discern Lies
    pou_niv6: '5030,',
    pou_niv8: '5017,', // Second Judgment
    pou_niv9: '5030,',
    pou_niv11: '5025,', // Stalwart
    pou_niv12: '5026,5030,', // Greater Bane
    pou_niv14: '5027,', // Exploit Weakness
    pou_niv15: '5030,',
    pou_niv16: '5018,', // Third Judgment
    pou_niv17: '5028,', // Slayer
    pou_niv18: '5030,',
    pou_niv20: '5029,', // True Judgment
  },
  {
    id: 16,
    nom_EN: 'Oracle',
    nom_FR: 'Oracle',
    typeLS: 'divin',
    typ_classe: 1,
    JSVol: 2,
    PC: 4,
    car_sorts: 'charisme',
    armes_cou_gue: 1,
    armures: 2,
    boucliers: 1,
    liste_de_sorts: true,
    echange_sorts: 1,
    LS_spontane: true,
    type_nb_sorts_jour: 'ens',
    type_nb_sorts_connus: 'ens',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_histoire', 'connaissances_plans'),
    ...classSkillsOf('connaissances_religion', 'diplomatie', 'premiers_secours', 'profession', 'psychologie'),
    pou_niv1: '13,54,55,56,6025,', // Orisons, Oracle's Curse, Mystery, Revelation, Automatic Cure/Inflict Spells
    pou_niv3: '56,',
    pou_niv7: '56,',
    pou_niv11: '56,',
    pou_niv15: '56,',
    pou_niv19: '56,',
  },
  {
    id: 17,
    nom_EN: 'Witch',
    nom_FR: 'Sorcière',
    typeLS: 'profane',
    typ_classe: 1,
    BBA: 0.5,
    JSVol: 2,
    DV: 6,
    armes_cou_gue: 1,
    liste_de_sorts: true,
    sorts_sup_par_niveau: 2,
    grimoire: true,
    type_nb_sorts_jour: 'mag',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_histoire', 'connaissances_mysteres'),
    ...classSkillsOf('connaissances_nature', 'connaissances_plans', 'intimidation', 'premiers_secours'),
    ...classSkillsOf('profession', 'utilisation_dobjets_magiques', 'vol'),
    pou_niv1: '6,57,58,71,', // Cantrips, Hex, Witch's Familiar, Patron
    pou_niv2: '57,',
    pou_niv4: '57,',
    pou_niv6: '57,',
    pou_niv8: '57,',
    pou_niv10: '5190,', // Major Hex
    pou_niv12: '5190,',
    pou_niv14: '5190,',
    pou_niv16: '5190,',
    pou_niv18: '5191,', // Grand Hex
    pou_niv20: '5191,',
  },
  {
    id: 18,
    nom_EN: 'Antipaladin',
    nom_FR: 'Antipaladin',
    typeLS: 'divin',
    typ_classe: 1,
    BBA: 1,
    or: '5d6',
    conditions: 'AL:CE//',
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
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'bluff', 'connaissances_religion', 'deguisement'),
    ...classSkillsOf('discretion', 'dressage', 'equitation', 'intimidation', 'profession', 'psychologie'),
    pou_niv1: '59,60,61,3686,', // Aura of Evil, Detect Good, Smite Good, Code of Conduct
    pou_niv2: '5338,5339,', // Unholy Resilience, Touch of Corruption
    pou_niv3: '5341,5342,5343,', // Aura of Cowardice, Plague Bringer, Cruelty
    pou_niv4: '5376,', // Channel Negative Energy
    pou_niv5: '5377,', // Fiendish Boon
    pou_niv6: '5343,',
    pou_niv8: '5384,', // Aura of Despair
    pou_niv9: '5343,',
    pou_niv11: '5386,', // Aura of Vengeance
    pou_niv12: '5343,',
    pou_niv14: '5388,', // Aura of Sin
    pou_niv15: '5343,',
    pou_niv17: '5390,', // Aura of Depravity
    pou_niv18: '5343,',
    pou_niv20: '5340,', // Unholy Champion
  },
  {
    id: 19,
    nom_EN: 'Magus',
    nom_FR: 'Magus',
    typeLS: 'profane',
    typ_classe: 1,
    or: '4d6',
    JSVig: 2,
    JSVol: 2,
    armes_cou_gue: 2,
    armures: 1,
    liste_de_sorts: true,
    sorts_sup_par_niveau: 2,
    grimoire: true,
    type_nb_sorts_jour: 'bar',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_exploration_souterraine'),
    ...classSkillsOf('connaissances_mysteres', 'connaissances_plans', 'equitation', 'escalade'),
    ...classSkillsOf('intimidation', 'natation', 'profession', 'utilisation_dobjets_magiques', 'vol'),
    pou_niv1: '6,62,63,', // Cantrips, Spell Combat, Arcane Pool
    pou_niv2: '7655,', // Spellstrike
    pou_niv3: '7656,', // Magus Arcana
    pou_niv4: '7657,', // Spell Recall
    pou_niv5: '7658,', // Bonus Feats
    pou_niv6: '7656,',
    pou_niv7: '7659,7660,', // Knowledge Pool, Medium Armor
    pou_niv8: '7661,', // Improved Spell Combat
    pou_niv9: '7656,',
    pou_niv10: '7662,', // Fighter Training
    pou_niv11: '7658,7663,', // Improved Spell Recall
    pou_niv12: '7656,',
    pou_niv13: '7664,', // Heavy Armor
    pou_niv14: '7665,', // Greater Spell Combat
    pou_niv15: '7656,',
    pou_niv16: '7666,', // Counterstrike
    pou_niv17: '7658,',
    pou_niv18: '7656,',
    pou_niv19: '7667,', // Greater Spell Access
    pou_niv20: '7668,', // True Magus
  },
  {
    id: 21,
    nom_EN: 'Gunslinger',
    nom_FR: 'Pistolier',
    typ_classe: 1,
    BBA: 1,
    or: '5d6',
    JSRef: 2,
    JSVig: 2,
    PC: 4,
    DV: 10,
    armes_cou_gue: 2,
    armures: 1,
    ...classSkillsOf('acrobaties', 'artisanat', 'bluff', 'connaissances_folklore_local'),
    ...classSkillsOf('connaissances_ingenierie', 'dressage', 'equitation', 'escalade', 'escamotage'),
    ...classSkillsOf('intimidation', 'natation', 'perception', 'premiers_secours', 'profession', 'survie'),
    pou_niv1: '8144,8145,8146,8330,8331,8332,', // Deeds, Grit, Gunsmith, Deadeye, Gunslinger's Dodge, Quick Clear
    pou_niv2: '8147,', // Nimble
    pou_niv3: '8333,8334,8335,', // Gunslinger Initiative, Pistol-Whip, Utility Shot
    pou_niv4: '17,', // Bonus Feat
    pou_niv5: '8148,', // Gun Training
    pou_niv7: '8336,8337,8338,', // Dead Shot, Startling Shot, Targeting
    pou_niv8: '17,',
    pou_niv9: '8148,',
    pou_niv11: '8339,8340,8341,', // Bleeding Wound, Expert Loading, Lightning Reload
    pou_niv12: '17,',
    pou_niv13: '8148,',
    pou_niv15: '8342,8343,8344,', // Evasive, Menacing Shot, Slinger's Luck
    pou_niv16: '17,',
    pou_niv17: '8148,',
    pou_niv19: '8345,8346,8347,', // Cheat Death, Death's Shot, Stunning Shot
    pou_niv20: '17,8149,', // True Grit
  },
  {
    id: 46,
    nom_EN: 'Hunter',
    nom_FR: 'Chasseur',
    typeLS: 'divin',
    typ_classe: 1,
    or: '4d6',
    conditions: 'AL:LN|NG|N|NE|CN//',
    JSRef: 2,
    JSVig: 2,
    PC: 6,
    car_sorts: 'sagesse',
    armes_cou_gue: 2,
    armures: 2,
    boucliers: 1,
    liste_de_sorts: true,
    echange_sorts: 2,
    LS_spontane: true,
    type_nb_sorts_jour: 'bar',
    type_nb_sorts_connus: 'bar',
    ...classSkillsOf('art_de_la_magie', 'artisanat', 'connaissances_exploration_souterraine'),
    ...classSkillsOf('connaissances_geographie', 'connaissances_nature', 'discretion', 'dressage'),
    ...classSkillsOf('equitation', 'escalade', 'intimidation', 'natation', 'perception', 'premiers_secours'),
    ...classSkillsOf('profession', 'survie'),
    pou_niv1: '13,14,3717,4660,8150,', // Orisons, Wild Empathy, Animal Companion, Animal Focus, Nature Training
    pou_niv2: '34,4661,', // Track, Precise Companion
    pou_niv3: '4664,4665,4747,', // Hunter Tactics, Teamwork Feat, Teamwork Feat
    pou_niv4: '8151,', // Improved Empathic Link
    pou_niv5: '4775,', // Woodland Stride
    pou_niv6: '4665,',
    pou_niv7: '4748,', // Bonus Tricks
    pou_niv8: '4694,3986,', // Second Animal Focus, Swift Tracker
    pou_niv9: '4665,',
    pou_niv10: '4776,', // Raise Animal Companion
    pou_niv11: '8152,', // Speak with Master
    pou_niv12: '4665,',
    pou_niv13: '4748,',
    pou_niv14: '8153,', // Greater Empathic Link
    pou_niv15: '4665,',
    pou_niv17: '4778,', // One with the Wild
    pou_niv18: '4665,',
    pou_niv19: '4748,',
    pou_niv20: '4779,', // Master Hunter
  },
];
