/*
 * Maps the entries of the More menu to what they do and leads back to that menu. An entry either
 * runs a task while the viewer stays, or builds a screen that takes the viewer's place. Two tables
 * keyed by entry id hold these cases, and both kinds of function receive the studied character.
 */
import type { Perso } from '../../model/perso';
import type { Screen } from '../../platform/ui';
import type { MenuEntry } from '../../rules/play/menu';
import { recalculate } from '../../rules/recalculation/recalculate';
import { scaledPage } from '../../rules/sheet/layout';
import { htmlViewSkills } from '../../rules/sheet/skills-table';
import { persoviewer, tabs } from '../../view/viewer';
import { noteviewer } from '../../view/viewer/note';
import { gennoteform } from '../../view/viewer/note-form';
import { compform } from '../../view/viewer/skills';
import { openCompanion } from '../allies/companion';
import { openFamiliar } from '../allies/familiar';
import { levelUp } from '../leveling';
import { openShortcuts } from '../play/shortcuts';
import { sendCharacterCode } from '../send-character';
import { openSpells } from '../spells/screen';
import { showViewer } from '../viewer';
import { studied } from './character';
import { openFormulae } from './dice';
import { openItemSaves } from './item-saves';
import { openManagement } from './management';
import { openMasterpieces } from './masterpieces';
import { openLegends, openNotes } from './notes';
import { openOptions } from './options';
import { displayNow } from './page-layout';

/** The screens behind the entries of the More menu. */
const screens: Readonly<Record<number, (character: Perso) => Screen>> = {
  2: openSkills,
  3: openLegends,
  4: openShortcuts,
  5: openNotes,
  6: openFormulae,
  // Wrapped in a function because openCompanion takes the name of a companion here, not the
  // character.
  8: () => openCompanion('compAni'),
  9: openFamiliar,
  10: () => openCompanion('destrier'),
  11: openOptions,
  12: openManagement,
  16: openMasterpieces,
  13: openItemSaves,
  14: () => openCompanion('eidolon'),
};

/**
 * Recalculates first, since the table of skills is written from the character's figures.
 */
function openSkills(character: Perso): Screen {
  recalculate(character);
  return compform.create(scaledPage(character, '', htmlViewSkills(character), displayNow()));
}

/** Entries that do something else than to open a screen. */
const works: Readonly<Record<number, (character: Perso) => unknown>> = {
  1: openSpells,
  7: levelUp,
  15: sendCharacterCode,
};

export async function onSelectMore(_: Screen, { id }: MenuEntry): Promise<void> {
  const character = studied();
  // This table is tried first. The other is then called without a test, so an id must be present
  // in one of the two.
  if (works[id]) {
    await works[id](character);
    return;
  }
  const screen = screens[id](character);
  // The viewer goes only once the new screen is built; if building it throws, the viewer is still
  // there.
  persoviewer.destroy();
  screen.show('left');
}

/** From a screen of the menu back to it. */
export function onCancelView(screen: Screen): void {
  // The note viewer and editor are separate from the list of notes, so removing the screen passed
  // in would not remove them.
  for (const opened of [noteviewer, gennoteform]) opened.destroy();
  screen.remove();
  showViewer(tabs.more);
}
