/*
 * Turns the finished record of a new character into a stored one. Most fields are copied by name,
 * the rest are renamed, joined or given a starting value, and then the options, hero points,
 * allies, gold and gear are added in turn. The character and its allies share only the saveId,
 * which is therefore set before either is stored. The wealth is computed after gold and gear,
 * since it depends on both.
 */
import { newSaveId } from '../../app/characters';
import { getTextLangue } from '../../app/language';
import { AlliesPer } from '../../model/allies-per';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import type { NouveauPerso } from '../../model/nouveau-perso';
import { Perso } from '../../model/perso';
import { skills } from '../../model/tables/skills-list';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { AlliesPers, Persos } from '../../store/persisted';
import { settings } from '../../store/settings';
import { isPouIn } from '../../text/id-lists';
import { contextOf } from '../character-context';
import { addObjCreaPer } from '../items/starting-gear';
import { addObjEnt } from '../items/units';
import { pxNextNiv } from '../levels/experience';
import { checkLanguesSup } from '../recalculation/languages';
import { changeOptionBazLvl } from './option-string';

/** A new character from what the wizards collected. */
export const rankFields = skills.map((skill) => `${skill}_DM` as const);

/** What the character takes over as it is. */
const sameFields = `
  nom campagne race heritage_race age sexe liste_sort_choix taille_ft taille_m poids peau yeux cheveux origine_b
  origine_sup lateralite date_jour date_mois date_annee dieu dieu_sup alignement
  force dexterite constitution intelligence sagesse charisme
  claP_choix arch1 arch2 classe_pred1 classe_pred2 bonpv_pred1 bonpc_pred1 bonspe_pred1 bonpv_pred2 bonpc_pred2
  bonspe_pred2
  ecole_opp1 ecole_opp2 domaine_pre1 domaine_pre2 canalisation domaine_dru domaine_inq domaine_pal mystere_ora lignage
  ecole ordre_cav ordre_sam protecteur magicien_fam druide_comp paladin_mont
  prodigeSkills sagesse_inc_comp magical_talent_sort arme_HdP magical_lineage_sort gifted_adept_sort magical_knack_cla
  comp_cla_plus parents_adopt`
  .trim()
  .split(/\s+/);

const mediumTrack = 2;

/**
 * Empty names are dropped first, so no stray comma appears: "A", "" and "B" give "A, B".
 */
export const joined = (...names: string[]) => names.filter(Boolean).join(', ');

function characterOf(record: NouveauPerso): Perso {
  const { langue, PH, Non_encumbrance } = settings();
  const { traits, traits_raciaux, pouvoirs_de_classe_fin, dons, dons_sup } = record;
  // These are lists of ids with closing commas, so they can be joined directly.
  const powers = traits + traits_raciaux + pouvoirs_de_classe_fin + dons + dons_sup;
  // A looser view of the record, needed to read fields whose names are only known as text.
  const collected: Record<string, unknown> = record;
  const same = [...sameFields, ...rankFields];
  // The copied fields come first, so an entry written out below would win over a copied one of the
  // same name. A name added to the list has to exist under the same name in both the record and
  // the character.
  return Perso.from({
    ...Object.fromEntries(same.map((name) => [name, collected[name]])),
    langue,
    saveId: newSaveId(),
    px: pxNextNiv(record.niveau_crea, mediumTrack),
    PH_opt: PH,
    Non_cencumbrance_opt: Non_encumbrance,
    langues: record.langues + record.langues2,
    langues_sup: joined(record.langues_sup, record.langues_sup2),
    intelligence_comp_dernier_niv: record.intelligence,
    pv_classes: record.pv,
    classe1: record.classe,
    classe1_niv: 1,
    mal_ora_tongues_la1: record.mal_ora_tongues_la,
    grimoire1: record.sorts1,
    pouvoirs_du_perso_base: powers,
    recalc_perso: 'tout,',
  });
}

/** The wealth of a character who starts above 1st level lies in a store of its own. */
function addGold(character: Perso, { or, niveau_crea }: NouveauPerso): void {
  // At a starting level of 1 the gold goes into the backpack; at any higher one into the first
  // store, which gets its name here in the character's language.
  const place = niveau_crea === 1 ? 'sac_a_dos' : 'entrepot1';
  if (place === 'entrepot1') character.entrepot1_nom = getTextLangue('Gold', character.langue);
  addObjEnt(character, place, itemIds.goldPiece, or);
}

/** Adds the character and its allies to those of the player. */
export function createCharacter(record: NouveauPerso): Perso {
  const character = characterOf(record);
  changeOptionBazLvl(character, record);
  const powers = character.pouvoirs_du_perso_base;
  // One point to begin with and one more for each of the two powers, so between 1 and 3. The
  // powers were already joined in characterOf, so feats and class features count alike.
  character.PH = 1 + [powerIds.herosFortune, powerIds.bloodOfHeroes].filter((power) => isPouIn(powers, power)).length;
  Persos.add(character);
  AlliesPers.add(new AlliesPer({ saveId: character.saveId }));
  addGold(character, record);
  addObjCreaPer(character, powers);
  // Must follow addGold and addObjCreaPer, or the wealth would leave out what they put in.
  calculating(contextOf(character), () => recompute(character, 'richesse'));
  checkLanguesSup(character);
  return character;
}
