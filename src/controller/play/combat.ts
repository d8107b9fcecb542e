/** Fights, and the time between them. */

import { t } from '../../app/screen-texts';
import { type Handlers, Label, masked, promptBox, say, Toolbar } from '../../platform/ui';
import { delay, endCombat, endShortPowers, nextRound, passTime, startCombat } from '../../rules/play/combat';
import { restForNight } from '../../rules/play/rest';
import { tpsQuiPasse } from '../../rules/powers/ending';
import { persoviewer, roundTitle } from '../../view/viewer';
import { agrees, answerTo } from '../agreement';
import { areWithinBounds } from '../refusal';
import { studied } from '../viewer/character';
import { press, recalcView } from '../viewer/summary';

export const combatRoutes: Handlers = {
  activeCombatCommand: onActiveCombatCommand,
  // The count starts from the text on the label and not from the character, so several taps add up
  // even while nothing is stored.
  moinsTap: () => changeCount(countShown() - 1),
  plusButtonTap: () => changeCount(countShown() + 1),
  // Nothing is left to store here: `changeCount` wrote each change to the character while the
  // count was unvalidated. Showing the bar as no longer new swaps the validate button for the
  // delay button.
  validInitTap: () => showBar(),
  delayInitTap: onDelayInitTap,
  nextRoundTap: onNextRoundTap,
};

export const timeRoutes: Handlers = { tpsQuiPasse: onTpsQuiPasse, restButtonTap: onRestGeneral };

const showSheet = () => masked(() => recalcView(studied()));

/** The bar of the fight: the round, and the initiative count with what can be done about it. */
function showBar(isNew = false): void {
  // Everything on the bar is read from the character, so callers change the character first and
  // call this afterwards.
  const { mode_combat_on, rd_comb, init_comb } = studied();
  const viewer = persoviewer.live;
  const bar = viewer.get('ttb_viewerCombat', Toolbar);
  bar.hidden = !mode_combat_on;
  bar.title = roundTitle(rd_comb);
  showCount(init_comb);
  // This button's visibility is also state: `isRolled` reads it to decide whether a changed count
  // is stored.
  viewer.get('combttb_valid').hidden = !isNew;
  viewer.get('combttb_delay').hidden = isNew;
  press('viewCombBut', mode_combat_on);
}

const countLabel = () => persoviewer.live.get('ttb_viewerInit', Label);

function showCount(count: number): void {
  const text = `Init ${count}`;
  // Compared before the label is overwritten, so a redraw with the same count is not announced
  // again.
  if (text !== countLabel().text) say(text);
  countLabel().text = text;
}

function countShown(): number {
  // Reads back what `showCount` wrote: 'Init 14' splits at the space and gives 14, and 'Init -2'
  // gives -2. A change to that text must be made in both places.
  return Number(countLabel().text.split(' ')[1]);
}

async function onActiveCombatCommand(): Promise<void> {
  const character = studied();
  if (character.mode_combat_on) {
    await leaveCombat();
    return;
  }
  startCombat(character);
  showBar(true);
  const rounds = await askForRounds('How many rounds have passed since the last combat mode?');
  // Called even when the answer is '', and the sheet is worked out again only if it reports a
  // change.
  if (tpsQuiPasse(character, rounds)) await showSheet();
}

async function leaveCombat(): Promise<void> {
  const question = 'Would you like to deactivate the abilities which have less than 10 remaining rounds?';
  const withShortPowers = await answerTo(t(question));
  // No answer at all leaves the fight running. Both yes and no end it; they differ only in what
  // happens to the short powers.
  if (withShortPowers === undefined) return;
  const character = studied();
  endCombat(character);
  showBar();
  if (withShortPowers) {
    endShortPowers(character);
    await showSheet();
  }
}

/** '' when none have passed. */
async function askForRounds(question: string): Promise<string> {
  const rounds = await promptBox(t('Delay'), t(question), { ok: t('Validate'), cancel: t('No Delay'), isNumber: true });
  // The bounds are checked on the number, but the text is returned as it was typed. A closed
  // prompt and a number out of bounds both end as ''.
  return rounds !== undefined && areWithinBounds(Number(rounds) || 0) ? rounds : '';
}

async function onTpsQuiPasse(): Promise<void> {
  const rounds = await askForRounds('How many rounds have passed?');
  if (rounds === '') return;
  if (!passTime(studied(), rounds)) return;
  await showSheet();
  showBar();
}

const isRolled = () => !persoviewer.live.get('combttb_valid').hidden;

/** A count that was rolled and not validated yet counts as it is shown, also once another screen has been open. */
function changeCount(count: number): void {
  showCount(count);
  // After validation the taps move only the label, which then holds the count to delay to. With 15
  // stored, three taps on minus show 12 and the character keeps 15 until `onDelayInitTap` hands
  // over the 12.
  if (isRolled()) studied().init_comb = count;
}

async function onDelayInitTap(): Promise<void> {
  // A refused delay returns before the redraw, so the label keeps the count that was tried.
  if (!delay(studied(), countShown())) return;
  await showSheet();
  showBar();
}

async function onNextRoundTap(): Promise<void> {
  // The character moves on first; the sheet and then the bar are drawn from the result.
  nextRound(studied());
  await showSheet();
  showBar();
}

async function onRestGeneral(): Promise<void> {
  const question =
    'Your character is going to rest for a full night. It will affect her hit points, spells and damaged abilities. Is that what you want?';
  if (!(await agrees(t(question)))) return;
  restForNight(studied());
  await showSheet();
}
