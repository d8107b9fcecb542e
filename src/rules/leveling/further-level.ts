/** One more level for a character, from what the wizard collected. */

import { powerIds } from '../../model/ids/powers';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import { recompute } from '../../platform/record';
import { addStrLetByLet } from '../../text/digit-strings';
import { effacerItemListe, isPouIn } from '../../text/id-lists';
import { addObjLevPer } from '../items/starting-gear';
import { slotOfClass } from '../levels/class-levels';
import { checkLanguesSup } from '../recalculation/languages';
import { freeSlot } from './class-choice';
import { joined, rankFields } from './new-character';
import { changeOptionBazLvl } from './option-string';
import { intelligenceWith } from './skills';

type Shared = keyof Perso & keyof NouveauPerso & string;

/**
 * Splits at single spaces, so a double space or a line break in a list would produce a wrong name.
 * The cast means that the compiler does not check the names themselves.
 */
const names = <const S extends string>(list: S) => list.split(' ') as Shared[];

/** Numbers that add up, and lists that the level goes on. */
const added = [
  ...names('force dexterite constitution intelligence sagesse charisme'),
  ...names('bonpv_pred1 bonpv_pred2 bonpc_pred1 bonpc_pred2 prodigeSkills comp_cla_plus'),
  ...rankFields,
];

/** Choices that the level makes, or makes anew. */
const replaced = [
  ...names('bonspe_pred1 bonspe_pred2 classe_pred2 ecole_opp1 ecole_opp2 canalisation'),
  ...names('domaine_pre1 domaine_pre2 domaine_dru domaine_inq domaine_pal mystere_ora lignage ecole'),
  ...names('ordre_cav ordre_sam protecteur don_equipe_flottant_chasseur don_equipe_flottant_inquisiteur arme_HdP'),
  ...names('magicien_fam druide_comp paladin_mont'),
];

type Fields = Record<string, unknown>;

/**
 * Both constants are views of the same objects under a looser type, so writing to `before` changes
 * the character itself.
 */
function mergeFields(character: Perso, record: NouveauPerso): void {
  const before: Fields = character;
  const level: Fields = record;
  // The cast to number serves the compiler only: numbers are added, 15 and 1 giving 16, while
  // lists kept as text are appended by the same operator, "12," and "15," giving "12,15,".
  for (const name of added) Object.assign(before, { [name]: (before[name] as number) + (level[name] as number) });
  // A field left empty or 0 in the record is skipped, so the character keeps the earlier choice.
  for (const name of replaced.filter((name) => level[name])) {
    // The type that the character already has is kept: where it holds a number, a choice collected
    // as text is converted.
    before[name] = typeof before[name] === 'number' ? Number(level[name]) : level[name];
  }
}

/** A rogue's two spells: "1074/1121". */
function mergeTalents(character: Perso, { talRoubMagMin, talRoubMagMaj }: NouveauPerso): void {
  // Each half is replaced on its own: "1074/1121" with a new second spell 1200 becomes
  // "1074/1200".
  const [minor = '', major = ''] = character.talRoubMagie.split('/');
  character.talRoubMagie = `${talRoubMagMin || minor}/${talRoubMagMaj || major}`;
}

function addTongue(character: Perso, { mal_ora_tongues_la }: NouveauPerso): void {
  if (mal_ora_tongues_la === 0) return;
  // 0 marks a free place. The first is filled once; after that the language goes to the second.
  character[character.mal_ora_tongues_la1 === 0 ? 'mal_ora_tongues_la1' : 'mal_ora_tongues_la2'] = mal_ora_tongues_la;
}

function gainHeroPoints(character: Perso, { dons }: NouveauPerso): void {
  const owns = (power: number) => isPouIn(character.pouvoirs_du_perso_base + dons, power);
  // One point a level, two with Blood of Heroes, and one more only in the level that takes Hero's
  // Fortune.
  const gained = (owns(powerIds.bloodOfHeroes) ? 2 : 1) + (isPouIn(dons, powerIds.herosFortune) ? 1 : 0);
  // The cap is 5 with Hero's Fortune and 3 without. A character with 3 points who takes that feat
  // now gets 3 + 2 = 5; one with neither power stays at 3.
  character.PH = Math.min(owns(powerIds.herosFortune) ? 5 : 3, character.PH + gained);
}

function raiseClass(character: Perso, { classe, arch1, arch2, PrC_sort_1, PrC_sort_2 }: NouveauPerso): void {
  const slot = slotOfClass(character, classe);
  if (slot) {
    character[`classe${slot}_niv`] += 1;
    return;
  }
  const free = freeSlot(character);
  if (!free) throw new Error('The character has no room for another class');
  // Each class slot owns two archetypes and two PrC_sort fields: slot 2 fills arch3 and arch4,
  // PrC_sort_21 and PrC_sort_22. An empty PrC_sort choice is stored as -1.
  Object.assign(character, {
    [`classe${free}`]: classe,
    [`classe${free}_niv`]: 1,
    [`arch${2 * free - 1}`]: arch1,
    [`arch${2 * free}`]: arch2,
    [`PrC_sort_${free}1`]: PrC_sort_1 || -1,
    [`PrC_sort_${free}2`]: PrC_sort_2 || -1,
  });
}

function learnSpells(character: Perso, record: NouveauPerso): void {
  for (const turn of [1, 2] as const) {
    // The slot is looked up by class, so a class gained in this level must already have been
    // entered by raiseClass. Without a matching class the turn is skipped.
    const slot = slotOfClass(character, record[`cla_de_sorts${turn}`]);
    if (!slot) continue;
    const known = character[`grimoire${slot}`] + record[`sorts${turn}`];
    // New spells are appended first and the given-up ones are then taken out of the joined list.
    character[`grimoire${slot}`] = effacerItemListe(record[`sorts_moins${turn}`], known);
  }
}

/**
 * Changes the character in place. The order matters: hero points are counted from the old powers
 * plus the new feats, and raiseClass comes before the spells, which need the slot, and before the
 * recomputed level and class texts.
 */
export function addLevel(character: Perso, record: NouveauPerso): void {
  const { langues, langues2, langues_sup, langues_sup2, pouvoirs_de_classe_fin, dons, dons_sup } = record;
  gainHeroPoints(character, record);
  mergeFields(character, record);
  mergeTalents(character, record);
  addTongue(character, record);
  changeOptionBazLvl(character, record);
  character.langues += langues + langues2;
  character.langues_sup = joined(character.langues_sup, langues_sup, langues_sup2);
  character.pv_classes += record.pv;
  character.guerrierDeLaFosse = addStrLetByLet(character.guerrierDeLaFosse, record.guerrierDeLaFosse);
  // The maximum keeps this value from ever falling.
  character.intelligence_comp_dernier_niv = Math.max(
    character.intelligence_comp_dernier_niv,
    intelligenceWith(record, character),
  );
  character.pouvoirs_du_perso_base += pouvoirs_de_classe_fin + dons + dons_sup;
  raiseClass(character, record);
  learnSpells(character, record);
  recompute(character, 'niveau', 'txt_classes', 'txt_classes2');
  character.recalc_perso = 'tout,';
  checkLanguesSup(character);
  addObjLevPer(character, record);
}
