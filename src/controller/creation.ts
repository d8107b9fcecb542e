/*
 * Leads the player through the steps to a new character. The order of the steps array drives
 * everything: going on opens the next step that is needed, going back reopens an earlier one, and
 * after the last step the first level takes over. Each screen is named after the number of its
 * step, and its routes are built from that name. What the player has chosen lives in the store of
 * the new character, not here.
 */
import { NouveauPerso } from '../model/nouveau-perso';
import type { BackHandler, Routes, Screen } from '../platform/ui';
import { NouveauPersoStore } from '../store/new-character';
import { persoscontainer } from '../view/home';
import { abilityScores } from './creation/ability-scores';
import { classStep, reopenClassStep } from './creation/class-step';
import { identity } from './creation/identity';
import { race } from './creation/race';
import { raceOptions } from './creation/race-options';
import type { Step } from './creation/step';
import { traitOptions } from './creation/trait-options';
import { traits } from './creation/traits';
import { agreesToGoBack, beginWizard, noteChoice, noteStep } from './leaving';
import { onCancel, startLeveling } from './leveling';

/** The steps to a new character. Those of its first level follow. */
const steps: readonly Step[] = [race, raceOptions, abilityScores, identity, traits, traitOptions, classStep];

/**
 * The shared routes come after those of the step, so they win if a step uses the same name.
 */
export const creationRoutes: Routes = Object.fromEntries(
  steps.map((step) => [
    `crea${step.number}`,
    {
      ...step.routes,
      cancelCreate: onCancel,
      [`crea${step.number}Back`]: (screen: Screen) => goBack(screen, step),
      [`valCrea${step.number}`]: (screen: Screen) => goOn(screen, step),
    },
  ]),
);

/** The phone's back button does what "Previous" does, and leaves the first step as "Cancel" does. */
export const creationBack: Record<string, BackHandler> = Object.fromEntries(
  steps.map((step) => [`crea${step.number}`, (screen: Screen) => goBack(screen, step)]),
);

/**
 * The new record has to be in the store before the first step opens, as steps work on that record.
 */
export function startCreation(): void {
  NouveauPersoStore.replace([new NouveauPerso({ creation: true })]);
  const first = race.open();
  persoscontainer.destroy();
  first.show('left');
  beginWizard();
  noteStep(first);
}

/**
 * The choice is noted before finish runs, and a finish that returns false keeps the player on the
 * step. Steps without isNeeded count as needed.
 */
async function goOn(screen: Screen, step: Step): Promise<void> {
  noteChoice(screen, step);
  if (!step.finish(screen)) return;
  const next = steps.slice(steps.indexOf(step) + 1).find((later) => later.isNeeded?.() ?? true);
  if (next) change(screen, next.open(), 'left');
  else await startLeveling(reopenClassStep);
}

/**
 * Steps that can't be reopened are passed over, and if none is left this cancels. The player is
 * asked about all steps after the one returned to: going from the fifth step to the third because
 * the fourth has no reopen, that is the fourth and those after it.
 */
async function goBack(screen: Screen, step: Step): Promise<void> {
  const before = steps.slice(0, steps.indexOf(step)).findLast((earlier) => earlier.reopen);
  if (!before?.reopen) return onCancel();
  const isAgreed = await agreesToGoBack(screen, steps.slice(steps.indexOf(before) + 1));
  if (isAgreed) change(screen, before.reopen(), 'right');
}

/**
 * The target is already built when this is called, so the old screen is removed only once there is
 * another to show.
 */
function change(from: Screen, to: Screen, transition: 'left' | 'right'): void {
  from.remove();
  to.show(transition);
  noteStep(to);
}
