/*
 * Builds one flat record type from typed field definitions, most of them grouped by shared type
 * and default. The skill table drives part of it: each entry yields a rank field ending in `_DM`,
 * and the table is cut in two places so that the free-text crafts and professions sit right after
 * the listed ones. Many keys repeat those of the character record in perso/class-choices,
 * perso/beliefs and perso/description, so a rename on one side has to be matched on the other.
 */
import { alwaysComputed, flag, int, named, real, text, withSuffix } from '../platform/fields';
import { recordType } from '../platform/record';
import { skills } from './tables/skills-list';

/**
 * The index just past the last listed craft, used as an exclusive slice end and then as the next
 * slice's start. If the craft stood at index 9, this would be 10: the first slice takes 0 to 9 and
 * the second begins at 10, so no skill is lost or doubled. A key absent from the table would give
 * 0, since indexOf returns -1, and the optional crafts would then come before all the skills.
 */
const afterCrafts = skills.indexOf('artisanat_vetements') + 1;
/**
 * The same cut after the last listed profession. It must not be smaller than afterCrafts, or the
 * middle slice comes out empty and the last one repeats skills already spread.
 */
const afterProfessions = skills.indexOf('profession_trappeur') + 1;

/**
 * Defaults differ from the character's on purpose of use: the six ability scores have no starting
 * value of their own here, while Perso starts them at 10. The px_prog default of 2 and the
 * guerrierDeLaFosse string do equal those in the character's fields, so change both places
 * together. The ecole_opp fields start as '' and may later hold a number, so readers must handle
 * both types.
 */
const fields = {
  // Who the character is
  nom: text(),
  ...named('heritage_race race age', int()),
  sexe: text(),
  /** A new character, not a new level. */
  creation: flag(),
  niveau_crea: int(1),
  ...named('taille_ft taille_m', text()),
  poids: real(),
  ...named('peau yeux cheveux', text()),
  origine_b: int(),
  origine_sup: text(),
  ...named('date_jour date_mois date_annee', int()),
  lateralite: text(),
  dieu: int(),
  ...named('dieu_sup alignement langues langues_sup langues2 langues_sup2', text()),
  ...named('nblangue_sup inq_bon', int()),
  px_prog: int(2),
  // Ability scores of a new character, increases at a new level
  ...named('force dexterite constitution intelligence sagesse charisme', int()),
  bon2carac: text(),
  carac_method: text('direct'),
  carac_method_point: text(),
  // The class taken and its options
  claP_choix: text('pv'),
  liste_sort_choix: int(1),
  ...named('classe pv pc arch1 arch2 PrC_sort_1 PrC_sort_2 classe_pred1 classe_pred2', int()),
  ...named('bonpv_pred1 bonpc_pred1', int()),
  bonspe_pred1: text(),
  ...named('bonpv_pred2 bonpc_pred2', int()),
  bonspe_pred2: text(),
  ...named('ecole_opp1 ecole_opp2', text<number | ''>('')),
  ...named('domaine_pre1 domaine_pre2 domaine_dru domaine_inq mystere_ora domaine_pal mal_ora_tongues_la', int()),
  ...named('lignage ecole', int()),
  tacticien: text(),
  ...named('ordre_cav ordre_sam protecteur', int()),
  ...named('magicien_fam druide_comp paladin_mont', flag()),
  ...named('don_equipe_flottant_chasseur don_equipe_flottant_inquisiteur', int()),
  ...named('canalisation maitrise_des_manoeuvres', text()),
  maitrise_des_armes: int(),
  guerrierDeLaFosse: text('00000000000000000000'),
  parents_adopt: int(),
  ...named('prodigeSkills talRoubMagMin talRoubMagMaj', text()),
  ...named('gifted_adept_sort sagesse_inc_comp magical_knack_cla magical_lineage_sort magical_talent_sort', int()),
  ...named('arme_HdP heritage_racial perfection_magique', int()),
  comp_cla_plus: text(),
  // Choices kept under the key of the same name in the character's options
  ...named('cosmopolite decouvertes malefices revelations talents pouvoirs_de_rage con_magiques_min', text()),
  ...named('con_magiques_maj sort_de_pred envPred forme_mutee mutagene_draconique mystere_prophete_enrage', text()),
  ...named('investigation_magique repertoire_etendu maitre_darme voie_adepte_armes voie_arc adaptation', text()),
  ...named('comPred eager_performer dilettanteAise sangHermeen erudit ordreChevalierInfernal forceDeVolonte', text()),
  ...named('accesSortsSup melangeDesSorts revelationsAbondantes arcanes conOfficieuses speMag', text()),
  ...named('etrangeHeritage_2 familierEvolue jugementPartial metaSpon', text()),
  ...named('talent_magique loveLost lookWork missionnaire conspHunter infernalBastard boardedMediogalti', int()),
  ...named('jenivereCrew objetEtude glorieuxModele chouchou fosterChild serpentRunner eluDivin', int()),
  ...named('secretRoyaumeImp shadowcasterNidalese bricoleurTech guideRevere varisianWanderer', int()),
  ...named('nobleScionLangue domaine_cheInf etudesDiversifiees piegeRodeur appDiva etrangeHeritage_1', int()),
  ...named('etrangeHeritage_3 maleficeMag', int()),
  // Skill ranks of this level
  ...named('comp_cla_plus_calc resumeComp', alwaysComputed(text())),
  ...withSuffix(skills.slice(0, afterCrafts), '_DM', int()),
  ...named('artisanat_nom_opt1 artisanat_nom_opt2', text()),
  ...named('artisanat_opt1_DM artisanat_opt2_DM', int()),
  ...withSuffix(skills.slice(afterCrafts, afterProfessions), '_DM', int()),
  ...named('profession_nom_opt1 profession_nom_opt2', text()),
  ...named('profession_opt1_DM profession_opt2_DM', int()),
  ...withSuffix(skills.slice(afterProfessions), '_DM', int()),
  // Traits, spells, feats and class features
  ...named('traits traits_raciaux', text()),
  ...named('cla_de_sorts1 cla_de_sorts2', int()),
  ...named('cla_de_sorts1_add cla_de_sorts2_add', flag()),
  ...named('sorts1 sorts2 sorts_moins1 sorts_moins2 dons dons_sup ordCav_epee communication_animaux', text()),
  option_de_classe: alwaysComputed(flag()),
  ...named('pouvoirs_de_classe_fin pouvoirs_de_classe', text()),
  // Starting gold
  or: int(),
  or_creaPl_typ: int(1),
  or_m: flag(),
};

/**
 * What the wizards collect: a new character, or one more level of an existing one. It is never stored; the last
 * step turns it into a character or adds it to one.
 */
export const NouveauPerso = recordType('NouveauPerso', fields);
/**
 * Shares its name with the constant above, so one import serves both as the constructor and as the
 * type of its instances; the fields are inferred and need no second list.
 */
export type NouveauPerso = InstanceType<typeof NouveauPerso>;
