/**
 * The skills by the names that record fields are built from (`acrobaties_DM`, `acrobaties_cla`), each with its id
 * in the skill catalogue, in the order of these fields.
 */

/** Ranks go into the specialties of a family; as a class skill the family counts as a whole. */
export const skillFamilies = {
  artisanat: {
    artisanat_alchimie: 33,
    artisanat_arcs: 37,
    artisanat_armures: 34,
    artisanat_pieges: 53,
    artisanat_armes: 52,
    artisanat_armes_a_feu: 97,
    artisanat_engin_de_siege: 98,
    artisanat_bijoux: 43,
    artisanat_calligraphie: 38,
    artisanat_constructions_en_bois: 39,
    artisanat_constructions_en_pierre: 51,
    artisanat_etoffes: 40,
    artisanat_livres: 36,
    artisanat_navires: 49,
    artisanat_paniers: 35,
    artisanat_peintures: 46,
    artisanat_poterie: 47,
    artisanat_sculptures: 48,
    artisanat_serrures: 45,
    artisanat_souliers: 50,
    artisanat_travail_du_cuir: 44,
    artisanat_travail_du_verre: 42,
    artisanat_vetements: 41,
  },
  profession: {
    profession_architecte: 63,
    profession_avocat: 65,
    profession_berger: 87,
    profession_bibliothecaire: 79,
    profession_boucher: 67,
    profession_boulanger: 64,
    profession_brasseur: 66,
    profession_bucheron: 92,
    profession_clerc: 68,
    profession_conducteur_dattelage: 71,
    profession_courtisan: 70,
    profession_cuisinier: 69,
    profession_devin: 99,
    profession_fermier: 73,
    profession_herboriste: 77,
    profession_ingenieur: 72,
    profession_jardinier: 76,
    profession_joueur: 75,
    profession_maitre_decurie: 88,
    profession_marchand: 80,
    profession_marin: 85,
    profession_meunier: 82,
    profession_mineur: 83,
    profession_pecheur: 74,
    profession_porteur: 84,
    profession_sage_femme: 81,
    profession_scribe: 86,
    profession_soldat: 89,
    profession_tanneur: 90,
    profession_tavernier: 78,
    profession_trappeur: 91,
  },
} as const;

/** The skills that a class can have as class skills; a family has the id of its first specialty. */
export const classSkills = {
  acrobaties: 1,
  art_de_la_magie: 19,
  artisanat: 33,
  bluff: 3,
  connaissances_exploration_souterraine: 21,
  connaissances_folklore_local: 25,
  connaissances_geographie: 23,
  connaissances_histoire: 24,
  connaissances_ingenierie: 22,
  connaissances_mysteres: 13,
  connaissances_nature: 26,
  connaissances_noblesse: 27,
  connaissances_plans: 28,
  connaissances_religion: 29,
  deguisement: 7,
  diplomatie: 5,
  discretion: 20,
  dressage: 10,
  equitation: 16,
  escalade: 4,
  escamotage: 18,
  estimation: 2,
  evasion: 8,
  intimidation: 12,
  linguistique: 14,
  natation: 31,
  perception: 15,
  premiers_secours: 11,
  profession: 63,
  psychologie: 17,
  representation_chant: 62,
  representation_danse: 56,
  representation_declamation: 58,
  representation_farce: 55,
  representation_claviers: 57,
  representation_cordes: 60,
  representation_vent: 61,
  representation_percussions: 59,
  representation_scene: 54,
  sabotage: 6,
  survie: 30,
  utilisation_dobjets_magiques: 32,
  vol: 9,
} as const;

export type SkillFamily = keyof typeof skillFamilies;
export type ClassSkill = keyof typeof classSkills;
export type Skill =
  Exclude<ClassSkill, SkillFamily> | keyof typeof skillFamilies.artisanat | keyof typeof skillFamilies.profession;

export const classSkillNames = Object.keys(classSkills) as ClassSkill[];

export function isSkillFamily(name: ClassSkill): name is SkillFamily {
  return name in skillFamilies;
}

/** Every skill that ranks go into. */
export const skills = classSkillNames.flatMap((name) =>
  isSkillFamily(name) ? Object.keys(skillFamilies[name]) : name,
) as Skill[];

export const skillIds: Readonly<Record<Skill, number>> = {
  ...classSkills,
  ...skillFamilies.artisanat,
  ...skillFamilies.profession,
};
