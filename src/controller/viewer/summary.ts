import { inLetters, t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { alertBox, Button, HtmlPanel, masked, type Screen, Toolbar } from '../../platform/ui';
import { type Extent, recalculate } from '../../rules/recalculation/recalculate';
import { titleOf } from '../../rules/sheet/title';
import { changeRecalcPerso } from '../../rules/slots/requests';
import { settings } from '../../store/settings';
import { persoviewer } from '../../view/viewer';
import { keepPlace } from '../../view/viewer/keep-place';
import { persoviewbase } from '../../view/viewer/summary';
import { studied } from './character';
import { alliesShown, showFirstAlly, showPages } from './pages';

/** Bars that open beside the commands, by the commands that open them. One at most is open. */
const furtherBars: Readonly<Record<string, string>> = {
  pvb_deAppear: 'rtb_des',
  butMemEq: 'rtb_2',
  butMemAbi: 'rtb_2',
  butChTai: 'rtb_3',
};

const isPressed = (itemId: string) => persoviewer.live.get(itemId, Button).pressed;

/** Shows a switch as on or off, wherever it stands. */
export function press(itemId: string, pressed: boolean): void {
  for (const button of persoviewer.live.all(itemId, Button)) button.pressed = pressed;
}

/** Shows the bars of the switches that are on. */
export function showBars(): void {
  const summary = persoviewbase.live;
  const isOpen = isPressed('viewListBut');
  const opened = Object.keys(furtherBars).find(isPressed);
  const shown = isOpen ? ['rtb_viewer', opened && furtherBars[opened]] : [];
  keepPlace(summary.get('viewResume', HtmlPanel), () => {
    for (const bar of ['rtb_viewer', ...Object.values(furtherBars)]) summary.get(bar).hidden = !shown.includes(bar);
  });
}

function closeBars(): void {
  for (const itemId of ['viewListBut', ...Object.keys(furtherBars)]) press(itemId, false);
  showBars();
}

/** Closes the bar that was opened last, and goes back to its switch. False when none is open. */
export function closesBars(): boolean {
  const opened = [...Object.keys(furtherBars), 'viewListBut'].find(
    (itemId) => persoviewer.live.has(itemId) && isPressed(itemId),
  );
  if (!opened) return false;
  press(opened, false);
  showBars();
  const switches = persoviewer.live.all(opened, Button).map(({ element }) => element);
  switches.find((element) => element.checkVisibility())?.focus({ preventScroll: true });
  return true;
}

export function onListButtonTap(): void {
  press('viewListBut', !isPressed('viewListBut'));
  showBars();
}

/** Opens the bar of a command in the place of the one that is open, or closes it. */
export function onFurtherBar(_: Screen, { itemId }: Button): void {
  const opens = !isPressed(itemId);
  for (const other of Object.keys(furtherBars)) press(other, opens && other === itemId);
  showBars();
}

/** Works out what was asked for and shows it. When that fails, the last good pages stay. */
export function recalcView(character: Perso, extent: Extent = { onlyPages: true }): void {
  const hasWork = extent.everything || character.recalc_perso !== '';
  recalculate(character, extent);
  if (hasWork) closeBars();
  persoviewer.live.get('ttb_viewer', Toolbar).title = inLetters(titleOf(character));
  showPages(character);
}

export function onViewInfo(): void {
  const character = studied();
  character.affiche_infos = !character.affiche_infos;
  press('butViewInfo', character.affiche_infos);
  showPages(character);
}

export function onShowAllies(): void {
  const character = studied();
  character.affiche_allies = !character.affiche_allies;
  press('viewAlliesBut', character.affiche_allies);
  showPages(character);
  showFirstAlly();
  if (character.affiche_allies && alliesShown(character).length === 0) {
    void alertBox(t('Allies'), t('No ally is set to be shown.'));
  }
}

export async function onRefreshOne(): Promise<void> {
  const character = studied();
  changeRecalcPerso(character, '', 'tout,');
  await masked(() => recalcView(character));
}

export async function onRefreshAll(): Promise<void> {
  const character = studied();
  await masked(() => recalcView(character, { everything: true }));
}

const largestText = 20;

export function onChgtTai(_: Screen, { icon }: Button): void {
  const step = icon === 'add1' ? 1 : -1;
  settings().coefEcran = Math.min(largestText, Math.max(0, settings().coefEcran + step));
  showPages(studied());
}

/** Pages take the sizes that suit the screen as it is held now. */
export function onHandleOrientationChange(): void {
  showPages(studied());
}
