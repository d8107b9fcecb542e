/*
 * Adds, takes away and sets experience on a screen that replaces the viewer. Each step writes to
 * the character at once through setExperience, so there is nothing left to save on leaving.
 * Cancelling puts back the values remembered when the screen was opened.
 */
import type { Perso } from '../../model/perso';
import type { Handlers, Screen } from '../../platform/ui';
import { amountOf, levelsAt, pxNextNiv } from '../../rules/levels/experience';
import { persoviewer, tabs } from '../../view/viewer';
import { xpform } from '../../view/viewer/experience';
import { agreesToDrop, noteKept } from '../leaving';
import { areWithinBounds } from '../refusal';
import { showViewer } from '../viewer';
import { change, studied } from './character';
import { recalcView } from './summary';

export const experienceRoutes: Handlers = {
  // The result stops at zero, should the amount be negative: 300 shown and -500 added give 0.
  // Taking away stops sooner, at the experience on opening: with 1000 then and 1500 shown, minus
  // 800 gives 1000.
  addXP: (screen) => gain(screen, (shown, amount) => Math.max(0, shown + amount)),
  // What the character has already stays.
  minXP: (screen) => gain(screen, (shown, amount) => Math.max(opened.px, shown - amount)),
  NextLev: (screen) => setExperience(screen, screen.number('xp_xpNextLev')),
  checkTypXP: onCheckTypXP,
  cancelXP: showOpened,
  backXP: onBackXP,
};

/** What the character had when the screen was opened. "Cancel" gives it back. */
let opened: Pick<Perso, 'px' | 'px_prog'>;

export function onXpGestion(): void {
  const { px, px_prog } = studied();
  // Copied before the first step, since the steps overwrite both fields of the character.
  opened = { px, px_prog };
  const screen = xpform.create();
  showOpened(screen);
  // Only the amount typed but not yet used can be lost on leaving, so that alone is noted.
  noteKept(screen, (form) => String(amountOf(form.text('xp_xpAmount'))));
  persoviewer.destroy();
  screen.show('down');
}

function showOpened(screen: Screen): void {
  // The progression must be on the screen first: setExperience reads it from there.
  screen.fill({ xp_currentLevel: studied().niveau, xp_xpProg: opened.px_prog });
  setExperience(screen, opened.px);
}

function setExperience(screen: Screen, experience: number): void {
  // Out of bounds, both the character and the screen stay as they were.
  if (!areWithinBounds(experience)) return;
  const px_prog = screen.number('xp_xpProg');
  change({ px: experience, px_prog }, 'pouAct,');
  const { level, next, needed } = levelsAt(experience, px_prog);
  screen.fill({ xp_xpactuel: experience, xp_xpactuelLev: level, xp_xpNextLev: needed, xp_xpNextLevLev: next });
}

function gain(screen: Screen, sum: (shown: number, amount: number) => number): void {
  const amount = amountOf(screen.text('xp_xpAmount'));
  if (areWithinBounds(screen.number('xp_xpAmount')) && amount !== 0)
    setExperience(screen, sum(screen.number('xp_xpactuel'), amount));
  // The amount is cleared even when it was refused.
  screen.fill({ xp_xpAmount: 0 });
}

/** Another progression starts at the level shown; the one it had comes back with the experience it had. */
function onCheckTypXP(screen: Screen, progression: number): void {
  const { px, px_prog } = opened;
  setExperience(screen, progression === px_prog ? px : pxNextNiv(screen.number('xp_xpactuelLev'), progression));
}

export async function onBackXP(screen: Screen): Promise<void> {
  if (!(await agreesToDrop(screen))) return;
  xpform.destroy();
  showViewer(tabs.summary, 'up');
  // The viewer was destroyed when this screen opened, so it is made anew before its view is worked
  // out.
  recalcView(studied());
}
