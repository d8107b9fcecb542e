/*
 * Shows and changes the skill ranks of the companion, mount or eidolon in training, and the class
 * skills picked for an eidolon. Lines on the screen and skills are matched by position alone, so
 * both drawing and events go through skillsOf. Ranks and class skills are written at once through
 * keepNow, without waiting for the form to be validated, and the counts are then drawn again.
 */
import type { Competence } from '../../model/competence';
import { searchFor } from '../../platform/search';
import { inOrder } from '../../platform/store';
import { Checkbox, type Handlers, quietly, type Screen, Spinner } from '../../platform/ui';
import { intelligenceGained } from '../../rules/creatures/evolving';
import { calcVarCompAni, type GrowingKind } from '../../rules/creatures/progression';
import { isClassSkillOfEidolons, skillPoints } from '../../rules/creatures/training';
import { Competences_temp1, Competences_temp2 } from '../../store/skills';
import { compteIdListe, enleveNum, isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { countCompRankAni, getCompRankAni, rempCompRankAni } from '../../text/skill-ranks';
import { sections } from '../../view/allies/companion';
import { studied } from '../viewer/character';
import { alliesOf } from './shown-ally';
import { keepNow, kept, showCount, trained } from './trained';

export const companionSkillRoutes: Handlers = {
  compAni: showSkills,
  changeComp: onChangeComp,
  checkComp: onCheckComp,
};

/** The skills in the order of their lines. */
export function skillsOf(kind: GrowingKind): Competence[] {
  // Eidolons use their own set of skills; the others leave out those with famille set. The order
  // depends on the language, and a skill's index here is the index of its line, so filtering or
  // sorting elsewhere would assign ranks to the wrong skill.
  const skills = kind === 'eidolon' ? Competences_temp2.records : Competences_temp1.where((skill) => !skill.famille);
  return inOrder(skills, [`nomCS_${languageSuffix(studied().langue)}`]);
}

/** Shows the ranks: those for animals, those that the creature has, or those whose name was typed. */
export function showSkills(screen: Screen): void {
  const { kind } = trained();
  const isEidolon = kind === 'eidolon';
  const name = `nomCS_${languageSuffix(studied().langue)}` as const;
  const typed = isEidolon ? screen.text('compAni_compSearch').trim() : '';
  const isFound = searchFor(typed);
  const onlyAnimals = screen.checked('compAni_aniComp');
  const { competences } = kept();
  // For an eidolon the whole line is hidden, for the others the spinner itself.
  const lines = screen.all(isEidolon ? 'compAni_compLine' : 'compAni_compSpi');
  const spinners = screen.all('compAni_compSpi', Spinner);
  for (const [place, skill] of skillsOf(kind).entries()) {
    const rank = getCompRankAni(competences, skill.id);
    // A typed name overrides the animal filter. Without one, a skill is hidden only if it is not
    // for animals, has no rank and the filter is on: one with 2 ranks stays visible.
    const isWanted = typed === '' ? skill.animal || rank > 0 || !onlyAnimals : isFound(skill[name]);
    lines[place].hidden = !isWanted;
    spinners[place].max = calcVarCompAni(studied(), kind, 'DV');
    spinners[place].value = rank;
  }
  if (isEidolon) showClassSkills(screen);
  showSkillCount(screen);
}

/** The ranks that it has, and those that its Intelligence allows. */
export function showSkillCount(screen: Screen): void {
  const character = studied();
  const { intelligence, kind } = trained();
  const evolved = kind === 'eidolon' ? intelligenceGained(alliesOf(character).eidolon_evolutions_base) : 0;
  // Intelligence is put together from three parts: a base of 7, 1 on the form and 2 from
  // evolutions give 10. The form's part is read live, so the allowance follows it before
  // validation.
  const points = skillPoints(character, kind, intelligence + screen.number('compAni_inte') + evolved);
  showCount(screen, sections.skills, countCompRankAni(kept().competences), points);
}

function onChangeComp(screen: Screen, rank: number, _: string, line: Spinner): void {
  // The spinner's position among all spinners, hidden ones included, gives the skill.
  const skill = skillsOf(trained().kind)[screen.all('compAni_compSpi').indexOf(line)];
  keepNow({ competences: rempCompRankAni(kept().competences, skill.id, rank) });
  showSkillCount(screen);
}

// Class skills of an eidolon

const mostClassSkills = 4;

function showClassSkills(screen: Screen): void {
  const chosen = alliesOf(studied()).eidolon_competences_de_classe;
  const boxes = screen.all('compAni_compCheck', Checkbox);
  quietly(screen, () => {
    for (const [place, skill] of skillsOf('eidolon').entries()) {
      boxes[place].value = isClassSkillOfEidolons(skill) || isPouIn(chosen, skill.id);
      // Class skills that every eidolon has are checked and locked; those the player picked stay
      // free to be unchecked.
      boxes[place].disabled = isClassSkillOfEidolons(skill);
    }
  });
  // Only picked skills count towards the limit, not the locked ones.
  screen.fill({ compAni_compCheckNum: `${compteIdListe(chosen)}/${mostClassSkills}` });
}

function onCheckComp(screen: Screen, isChosen: boolean, box: Checkbox): void {
  const allies = alliesOf(studied());
  const skill = skillsOf('eidolon')[screen.all('compAni_compCheck').indexOf(box)];
  const chosen = allies.eidolon_competences_de_classe;
  // Taking a skill away is possible at any count. Adding one appends its id and a comma, but with
  // four already picked the list stays as it is.
  if (!isChosen) allies.eidolon_competences_de_classe = enleveNum(skill.id, chosen);
  else if (compteIdListe(chosen) < mostClassSkills) allies.eidolon_competences_de_classe = `${chosen}${skill.id},`;
  // The list was written on the record above, so nothing is passed; the call still requests the
  // recalculation.
  keepNow();
  // Redrawing from the record unchecks a box whose skill was refused.
  showClassSkills(screen);
}
