/** What the first opening of a character and of its tabs would have to do, done while the player reads the list. */

import type { Perso } from '../model/perso';
import { inBackground } from '../platform/background';
import { isMasked, List, layOutUnseen, shownScreen } from '../platform/ui';
import { contextOf } from '../rules/character-context';
import { isWorkedOut } from '../rules/recalculation/changes';
import { recalculateAhead } from '../rules/recalculation/recalculate';
import { titleOf } from '../rules/sheet/title';
import type { ListedCharacter } from '../store/character-list';
import { MonstresB } from '../store/creatures';
import { Objets } from '../store/items';
import { Persos } from '../store/persisted';
import { Pouvoirs } from '../store/powers';
import { settings } from '../store/settings';
import { persoscontainer } from '../view/home';
import { persoviewer, tabs } from '../view/viewer';
import { noteCurrentSheet } from './note-sheet';
import { fillTab } from './viewer/tabs';

type Work = (character: Perso) => void;

function workOut(character: Perso): void {
  recalculateAhead(character);
  noteCurrentSheet(character);
}

/** Milliseconds without scrolling after which the player is reading. */
const AT_REST = 100;

/** What saves most comes first. Tabs are much alike for all characters, so one rehearses them. */
export function warmUp(): Promise<void> {
  addEventListener('scroll', noticeScroll, { capture: true, passive: true });
  const inSight = newlyInSight();
  const [first, others] = [inSight.slice(0, 1), inSight.slice(1)];
  return inBackground([
    ...Pouvoirs.makingSteps(),
    ...stepsFor(first, workOut, rehearsalOf(tabs.summary)),
    ...stepsFor(others, workOut),
    ...Objets.makingSteps(),
    ...stepsFor(first, rehearsalOf(tabs.attacks), rehearsalOf(tabs.inventory)),
    ...stepsFor(others, rehearsalOf(tabs.summary)),
    ...MonstresB.makingSteps(),
  ]);
}

let scrolling: ReturnType<typeof setTimeout> | undefined;

function noticeScroll(): void {
  clearTimeout(scrolling);
  scrolling = setTimeout(() => inBackground(stepsFor(newlyInSight(), workOut)), AT_REST);
}

const isReadingList = () => shownScreen()?.name === persoscontainer.screenName && !isMasked();

const seen = new Set<string>();

/** The ids of the characters whose rows are on the screen for the first time. */
function newlyInSight(): string[] {
  if (!isReadingList()) return [];
  const { inSight } = persoscontainer.live.get('persosCont_list', List<ListedCharacter>);
  const ids = inSight.map(({ id }) => id).filter((id) => !seen.has(id));
  for (const id of ids) seen.add(id);
  return ids;
}

function stepsFor(ids: string[], ...works: Work[]): (() => void)[] {
  return ids.flatMap((id) => works.map((work) => () => asIfOpen(id, work)));
}

/** Screens and catalogues follow the character in use. Once the player has gone on, nothing is done. */
function asIfOpen(id: string, work: Work): void {
  const character = Persos.getById(id);
  if (!character || !isReadingList()) return;
  settings().persoUtilise = id;
  try {
    work(character);
  } finally {
    settings().persoUtilise = '';
  }
}

/**
 * The browser compiles code when it first runs, and shapes words when it first sets them: so it gets a viewer that
 * nobody sees. Only the Summary can do with what is stored.
 */
function rehearsalOf(tab: number): Work {
  return (character) => {
    if (tab !== tabs.summary && !isWorkedOut(contextOf(character))) return;
    const viewer = persoviewer.create(character, titleOf(character), tab);
    fillTab();
    layOutUnseen(viewer.element);
    viewer.remove();
  };
}
