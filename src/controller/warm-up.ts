/** What the first opening of a character and of its tabs would have to do, done while the player reads the list. */

import { createIconics } from '../app/sample-characters';
import { sampleCharacters } from '../data/sample-characters';
import { inBackground } from '../platform/background';
import { recalculateVersion } from '../rules/recalculation/recalculate';
import { afficheView } from '../rules/sheet/page';
import { typeset } from '../rules/sheet/typesetting';
import { MonstresB } from '../store/creatures';
import { Objets, Objets_armesNatChoix } from '../store/items';
import { Pouvoirs_armAct } from '../store/power-lists';
import { Pouvoirs } from '../store/powers';
import { settings } from '../store/settings';

const NO_SAVE = -1;

export function warmUp(): Promise<void> {
  const rehearsals = sampleCharacters.slice(0, 2).map((sample) => () => rehearse(sample.name));
  const records = [Pouvoirs, Objets, MonstresB].flatMap((catalogue) => catalogue.makingSteps());
  const lists = [Pouvoirs_armAct, Objets_armesNatChoix].map((list) => () => list.records);
  return inBackground([...records, ...rehearsals, ...lists]);
}

/** The browser compiles a rule when it first runs. So a sample that is in no store gets a sheet that nobody sees. */
function rehearse(name: string): void {
  const sample = settings().persoUtilise === '' && createIconics(name, NO_SAVE);
  if (!sample) return;
  recalculateVersion(sample);
  typeset(afficheView(sample, ''));
}
