/*
 * Puts the questions that the chosen racial traits raise, and is passed over when there are none.
 * The questions are worked out from the wizard's record each time they are needed, so no list of
 * them is kept between opening and finishing. An answer about adoptive parents may bring up a
 * further choice, that of a feat they teach.
 */
import { getLa } from '../../app/studied';
import { type Screen, Select } from '../../platform/ui';
import { taughtFeats, teachFeat } from '../../rules/creation/adoptive-parents';
import { openQuestions } from '../../rules/creation/questions';
import { raceQuestions } from '../../rules/creation/race-questions';
import { wizardRecord } from '../../store/new-character';
import { listOf } from '../../text/id-lists';
import { crea15 } from '../../view/creation/race-options';
import type { Step } from './step';

export const raceOptions: Step = {
  number: 15,
  isNeeded: () => asked().length > 0,
  open,
  finish,
  routes: { changeAdoptPar: onChangeAdoptPar },
};

/** What the character's racial traits ask, where there is an answer. */
function asked() {
  const record = wizardRecord();
  return openQuestions(raceQuestions, record.traits_raciaux, record, getLa());
}

function open(): Screen {
  const screen = crea15.create();
  for (const { itemId, answers, field } of asked()) {
    screen.get(itemId, Select).setOptions(answers);
    screen.reveal(itemId);
    if (field !== 'parents_adopt') continue;
    screen.reveal('crea15_adoptParentsPan');
    // Run once by hand, so that the feats fit the answer that stands there before the player
    // touches anything.
    onChangeAdoptPar(screen);
  }
  return screen;
}

function onChangeAdoptPar(screen: Screen): void {
  const teach = teachFeat(screen.number('crea15_adoptParents'));
  const feats = screen.get('crea15_donAdoptParents', Select);
  feats.hidden = !teach;
  screen.get('crea15_adoptParentsChoix').hidden = !teach;
  if (teach) feats.setOptions(taughtFeats(screen.number('crea15_adoptParentsChoixRad'), getLa()));
}

/** Powers that were chosen become the character's own; other answers have fields of theirs. */
function finish(screen: Screen): boolean {
  const record = wizardRecord();
  const gained: number[] = [];
  // The questions are gathered once, before the loop writes, so answers stored on the way do not
  // change which ones are read.
  for (const { itemId, field } of asked()) {
    const answer = screen.number(itemId);
    if (field === 'dons_sup') gained.push(answer);
    else record[field] = answer;
  }
  // Read after the loop, which has just stored the answer. Where it was not asked, the 0 set by
  // the race step still stands and no feat is added.
  if (record.parents_adopt > 0 && teachFeat(record.parents_adopt)) gained.push(screen.number('crea15_donAdoptParents'));
  // Replaces the whole list, so finishing the step again adds nothing twice.
  record.dons_sup = listOf(gained);
  return true;
}
