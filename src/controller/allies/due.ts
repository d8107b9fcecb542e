import type { Perso } from '../../model/perso';
import { companionMissing, companionRaised, type Due } from '../../rules/creatures/companions-due';
import { persoviewer } from '../../view/viewer';
import { openCompanion } from './companion';
import { openFamiliar } from './familiar';
import { alliesOf } from './shown-ally';

/** Forms that open by themselves in the place of the sheet. False when there is nothing to ask for. */
function open(due: Due): boolean {
  if (!due) return false;
  const screen = due === 'familiar' ? openFamiliar() : openCompanion(due);
  persoviewer.destroy();
  screen.show('left');
  return true;
}

export const askForMissing = (character: Perso): boolean => open(companionMissing(character, alliesOf(character)));

export const askForRaised = (character: Perso, classId: number): boolean =>
  open(companionRaised(character, alliesOf(character), classId));
