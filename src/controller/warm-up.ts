/** What the first opening of a character and of its tabs would have to do, done while the player reads the list. */

import { createIconics } from '../app/sample-characters';
import { sampleCharacters } from '../data/sample-characters';
import type { Perso } from '../model/perso';
import { inBackground } from '../platform/background';
import { layOutUnseen, type Screen } from '../platform/ui';
import { storedAttack } from '../rules/attacks/attack-options';
import { contextOf } from '../rules/character-context';
import { recalculate } from '../rules/recalculation/recalculate';
import { MonstresB } from '../store/creatures';
import { Objets, Objets_armesNatChoix } from '../store/items';
import { Pouvoirs_armAct } from '../store/power-lists';
import { Pouvoirs } from '../store/powers';
import { persoscontainer } from '../view/home';
import { persoviewer, tabs } from '../view/viewer';
import { persoviewbase } from '../view/viewer/summary';
import { attackScreenOf } from './attacks/screen';
import { showAttack } from './attacks/showing';
import { inventoryScreenOf } from './viewer/inventory';
import { showPages } from './viewer/pages';

const NO_SAVE = -1;

export function warmUp(): Promise<void> {
  const rehearsals = sampleCharacters.slice(0, 2).flatMap(({ name }) => rehearsalOf(name));
  const records = [Pouvoirs, Objets, MonstresB].flatMap((catalogue) => catalogue.makingSteps());
  const lists = [Pouvoirs_armAct, Objets_armesNatChoix].map((list) => () => list.records);
  return inBackground([...records, ...rehearsals, ...lists]);
}

/**
 * The browser compiles code when it first runs. So a sample that is in no store gets a sheet and screens that nobody
 * sees, as long as no real ones are there.
 */
function rehearsalOf(name: string): (() => unknown)[] {
  const sample = createIconics(name, NO_SAVE);
  if (!sample) return [];
  const steps = [
    () => recalculate(sample),
    () => rehearse(persoviewer.create(sample, tabs.summary)),
    () => rehearse(summaryOf(sample)),
    () => rehearse(attacksOf(sample)),
    () => rehearse(inventoryScreenOf(sample)),
  ];
  return steps.map((step) => () => persoscontainer.isLive && step());
}

function rehearse(screen: Screen): void {
  layOutUnseen(screen.element);
  screen.remove();
}

function summaryOf(sample: Perso): Screen {
  const summary = persoviewbase.create(sample);
  summary.reveal('rtb_viewer');
  showPages(sample);
  return summary;
}

function attacksOf(sample: Perso): Screen {
  const screen = attackScreenOf(sample);
  const attack = storedAttack(sample, 1);
  if (attack) showAttack(contextOf(sample), screen, attack);
  return screen;
}
