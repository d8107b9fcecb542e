import { creatureSlots } from '../../model/tables/creature-slots';
import { masked, type Screen, type Transition } from '../../platform/ui';
import { recalculate } from '../../rules/recalculation/recalculate';
import { tabs } from '../../view/viewer';
import { showViewer } from '../viewer';
import { studied } from '../viewer/character';

/** The prefix of the creature that is chosen as the target. */
export function targetOf(screen: Screen, itemId: string): string {
  return creatureSlots[screen.number(itemId)].prefix;
}

/** Leaves a screen for the sheet, with all that was changed. When working it out fails, the last good sheet shows. */
export function backToSheet(screen: Screen, transition: Transition): Promise<boolean> {
  return masked(() => {
    try {
      recalculate(studied(), { onlyPages: true });
    } finally {
      screen.remove();
      showViewer(tabs.summary, transition);
    }
  });
}
