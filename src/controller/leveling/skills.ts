/*
 * Lets the player spend the skill points of a level, one rank at a time. The rank changes go
 * through the skill rules, and `showRanks` then redraws all that depends on them: the three lists,
 * the badge, the button for the top skills and the summary. Points and ranks are kept in the
 * level, not here, so each handler that changes a rank has to end in `showRanks`. Families have no
 * ranks to raise on this screen; they open a second list with their members.
 */
import { getLa } from '../../app/studied';
import type { Competence } from '../../model/competence';
import { recompute } from '../../platform/record';
import { inOrder } from '../../platform/store';
import { Button, Description, type Handlers, HtmlPanel, List, type Screen } from '../../platform/ui';
import { newLevel } from '../../rules/leveling/new-level';
import {
  addRank,
  canLoseRank,
  clearRanks,
  isClassSkill,
  pointsLeft,
  ranksAdded,
  ranksBefore,
  removeRank,
  skillsWithRanks,
  startSkills,
  topSkills,
} from '../../rules/leveling/skills';
import { labelOf } from '../../rules/texts/names';
import { wordingIn } from '../../rules/wording';
import { Competences_temp2 } from '../../store/skills';
import { languageSuffix } from '../../text/language';
import { leveling5 } from '../../view/leveling/skills';
import { markPane, openInPlace } from '../../view/parts/panes';
import { refuse } from '../refusal';
import type { Step } from './step';

export const skillRoutes: Handlers = {
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  closeFamily,
  selectComp: onSelectComp,
  compDisclose: onCompDisclose,
  selectComp2: onSelectComp2,
  compDisclose2: onCompDisclose2,
  selectCompLev: onSelectCompLev,
  compLevDisclose: onCompLevDisclose,
  pl1Tap: onPl1Tap,
  razComp: onRazComp,
};

/** The skill points of the level. */
export const skillsStep: Step = {
  // Shown at every level, even one with no points to spend, where `finish` lets the player go on
  // at once.
  isNeeded: () => true,
  start: startSkills,
  open(level) {
    const screen = leveling5.create({
      // Both questions fetch the level anew at each call, so rows drawn later follow the current
      // state.
      isClassSkill: (skill) => isClassSkill(newLevel(), skill),
      canLoseRank: (skill) => canLoseRank(newLevel(), skill),
      language: level.language,
    });
    showRanks(screen);
    // A character who has ranks mostly goes on with them.
    if (skillsWithRanks(level).length > 0) screen.set('pane', 1);
    return screen;
  },
  finish: (level) => pointsLeft(level) === 0 || refuse('Your character still has skill points to spend'),
};

function showRanks(screen: Screen): void {
  const level = newLevel();
  const ranked = screen.get('Lev5_compLis3', List<Competence>);
  ranked.rows = { version: 0, records: skillsWithRanks(level) };
  for (const itemId of ['Lev5_compLis1', 'Lev5_compLis2']) {
    const list = screen.get(itemId, List<Competence>);
    // The first two lists keep their rows and are just redrawn. The description of a selected
    // skill is told again, as its rank figures may have changed; families are passed over because
    // they have none.
    list.refresh();
    if (list.selected && !list.selected.famille) describe(screen, list.selected, list);
  }
  screen.get('Lev5_nbPC', Button).badge = pointsLeft(level);
  // A new character has no skill that can take a further rank.
  screen.get('Lev5_pl1').disabled = pointsLeft(level) === 0 || topSkills(level).length === 0;
  // Has to come before the summary is read just below, which would otherwise show the ranks from
  // before the change. The summary loses its last separator: "A ; B ; " becomes "A ; B". It stays
  // empty unless a listed skill has gained a rank.
  recompute(level.record, 'resumeComp');
  screen.get('Lev5_resumeAllPC', HtmlPanel).html = ranked.rows.records.some((skill) => skill.rk_add > 0)
    ? level.record.resumeComp.replace(/ ; $/, '')
    : '';
}

/** False, with a message, when the skill cannot take another rank. */
function raise(screen: Screen, skill: Competence): boolean {
  const refusal = addRank(newLevel(), skill);
  if (refusal) return refuse(refusal);
  showRanks(screen);
  return true;
}

// Families

function openFamily(screen: Screen, family: Competence): void {
  const name = `nomCS_${languageSuffix(getLa())}` as const;
  // Members are found by their French names whatever language is shown: a family "X" takes "X (a)"
  // but not "X" itself or "Xy (a)". Only the sorting uses the language on screen.
  const members = Competences_temp2.where((skill) => skill.nomCS_FR.startsWith(`${family.nomCS_FR} (`));
  screen.get('Lev5_compLis2', List<Competence>).rows = { version: 0, records: inOrder(members, [name]) };
  screen.get('Lev5_famille', Button).text = labelOf(family, getLa());
  openInPlace(screen.get('Lev5_compLisCont2'), true);
}

function closeFamily(screen: Screen): void {
  openInPlace(screen.get('Lev5_compLisCont2'), false);
}

// The list of all skills

function onSelectComp(screen: Screen, skill: Competence, list: List<Competence>): void {
  if (skill.famille) openFamily(screen, skill);
  else describe(screen, skill, list);
}

/**
 * Disclosing a plain skill spends a point on it right away, while a family just opens.
 */
function onCompDisclose(screen: Screen, _index: number, skill: Competence): void {
  if (skill.famille) openFamily(screen, skill);
  else raise(screen, skill);
}

function onSelectComp2(screen: Screen, skill: Competence, list: List<Competence>): void {
  describe(screen, skill, list);
}

function onCompDisclose2(screen: Screen, _index: number, skill: Competence): void {
  raise(screen, skill);
}

function describe(screen: Screen, skill: Competence, list: List<Competence>): void {
  const level = newLevel();
  const { said } = wordingIn(level.language);
  const facts = [
    `${said('Previous Rank')} : ${ranksBefore(level, skill)}`,
    `${said('Skill Points Invested')} : ${ranksAdded(level, skill)}`,
    `${said('Class Skill')} : ${said(isClassSkill(level, skill) ? 'Yes' : 'No')}`,
  ];
  const html = `<b>${skill[`nom_${languageSuffix(level.language)}`]} -</b> ${facts.join('&nbsp;; ')}.`;
  screen.get('Lev5_resumePC', Description).tell(html, list, skill);
}

// The list of skills with ranks

function onSelectCompLev(screen: Screen, skill: Competence): void {
  // The list works as a row of buttons: a tap adds a rank, and no row stays selected.
  screen.get('Lev5_compLis3', List).selected = undefined;
  raise(screen, skill);
}

/**
 * Redrawn in either case, without a message if no rank was taken away.
 */
function onCompLevDisclose(screen: Screen, _index: number, skill: Competence): void {
  removeRank(newLevel(), skill);
  showRanks(screen);
}

/** One more rank for the skills with the most ranks, as far as the points go. */
function onPl1Tap(screen: Screen): void {
  // The top skills are listed once, before any is raised, so each gets one rank at most. `every`
  // stops at the first refusal: with three top skills and two points, the first two rise, and the
  // third brings a single message.
  topSkills(newLevel()).every((skill) => raise(screen, skill));
}

function onRazComp(screen: Screen): void {
  clearRanks(newLevel());
  showRanks(screen);
  // Cleared last, because `showRanks` may just have described the selected skill again.
  screen.get('Lev5_resumePC', Description).clear();
}
