import type { Handlers, Screen } from '../../platform/ui';
import { amountOf, levelsAt, pxNextNiv } from '../../rules/levels/experience';
import { persoviewer, tabs } from '../../view/viewer';
import { xpform } from '../../view/viewer/experience';
import { showViewer } from '../viewer';
import { change, studied } from './character';
import { recalcView } from './summary';

export const experienceRoutes: Handlers = {
  addXP: (screen) => gain(screen, (shown, amount) => Math.max(0, shown + amount)),
  // What the character has already stays.
  minXP: (screen) => gain(screen, (shown, amount) => Math.max(studied().px, shown - amount)),
  NextLev: (screen) => show(screen, screen.number('xp_xpNextLev')),
  checkTypXP: onCheckTypXP,
  cancelXP: showStored,
  backXP: onBackXP,
};

export function onXpGestion(): void {
  const screen = xpform.create();
  showStored(screen);
  persoviewer.destroy();
  screen.show('down');
}

/** What is shown is kept when the screen is left. */
function showStored(screen: Screen): void {
  const { niveau, px, px_prog } = studied();
  screen.fill({ xp_currentLevel: niveau, xp_xpProg: px_prog });
  show(screen, px);
}

function show(screen: Screen, experience: number): void {
  const { level, next, needed } = levelsAt(experience, screen.number('xp_xpProg'));
  screen.fill({ xp_xpactuel: experience, xp_xpactuelLev: level, xp_xpNextLev: needed, xp_xpNextLevLev: next });
}

function gain(screen: Screen, sum: (shown: number, amount: number) => number): void {
  const amount = amountOf(screen.text('xp_xpAmount'));
  if (amount !== 0) show(screen, sum(screen.number('xp_xpactuel'), amount));
  screen.fill({ xp_xpAmount: 0 });
}

/** Another progression starts at the level shown; the stored one comes back with the stored experience. */
function onCheckTypXP(screen: Screen, progression: number): void {
  const { px, px_prog } = studied();
  show(screen, progression === px_prog ? px : pxNextNiv(screen.number('xp_xpactuelLev'), progression));
}

export function onBackXP(): void {
  const screen = xpform.live;
  change({ px: screen.number('xp_xpactuel'), px_prog: screen.number('xp_xpProg') }, 'pouAct,');
  screen.remove();
  showViewer(tabs.summary, 'up');
  recalcView(studied());
}
