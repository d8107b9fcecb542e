/*
 * Lets the player choose which powers are shortcuts, from two lists: the powers on offer and those
 * already chosen. Both are filtered by the same kind. The choice is held twice, as a text of ids
 * on the character and as records in `chosen`, and adding or removing must change both.
 * `openShortcuts` fills the store from the character, so it has to run before the other handlers.
 */
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Store, type View } from '../../platform/store';
import { type Handlers, List, type Screen, Segmented, Select } from '../../platform/ui';
import { beginsAsKind, shortcutsOf } from '../../rules/play/offered-powers';
import { Pouvoirs_a_activer } from '../../store/power-lists';
import { enleveNum } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { markPane } from '../../view/parts/panes';
import { raccourcisgest } from '../../view/play/shortcuts';
import { tabs } from '../../view/viewer';
import { showViewer } from '../viewer';
import { studied } from '../viewer/character';

export const shortcutRoutes: Handlers = {
  changeType: onChangeTypRac,
  addRac: onAddRac,
  delRac: onDelRac,
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  backButtonTap: onBackRac,
};

const chosen = new Store<Pouvoir>();
/**
 * The order matters: the shortcuts come second, and `showChosen` counts them by that place.
 */
let lists: readonly View<Pouvoir>[] = [];

export function openShortcuts(character: Perso): Screen {
  const orderBy = [`nomCS_${languageSuffix(character.langue)}`] as const;
  chosen.replace(shortcutsOf(character));
  const [offered, shortcuts] = [Pouvoirs_a_activer.view({ orderBy }), chosen.view({ orderBy })];
  lists = [offered, shortcuts];
  const screen = raccourcisgest.create(character.langue, offered, shortcuts);
  const kinds = screen.get('rac_typAct', Select).options.map(({ value }) => Number(value));
  // Opens on the first kind that has a shortcut. Where none has, the select keeps the kind it
  // starts with.
  const used = kinds.find((kind) => chosen.records.some((power) => beginsAsKind(power, kind)));
  if (used) screen.fill({ rac_typAct: used });
  // Called directly so that both lists are filtered before the screen is returned.
  onChangeTypRac(screen, screen.number('rac_typAct'));
  return screen;
}

/**
 * A shortcut cannot be added again. A narrow screen shows one list at a time: the name of the other one tells that it
 * has grown.
 */
function showChosen(screen: Screen): void {
  screen.get('rac_listPou', List).refresh();
  // Counts the filtered view, so the badge gives the shortcuts of the kind shown and not their
  // total.
  screen.get('pane', Segmented).buttons[1].badge = lists[1].records.length;
}

function onChangeTypRac(screen: Screen, kind: number): void {
  for (const list of lists) list.show({ where: (power) => beginsAsKind(power, kind) });
  showChosen(screen);
}

function onAddRac(screen: Screen, __: number, power: Pouvoir): void {
  // Each id is followed by a comma, the last one too: '12,' with power 7 added becomes '12,7,'.
  studied().raccourcis += `${power.id},`;
  chosen.add(power);
  showChosen(screen);
}

function onDelRac(screen: Screen, __: number, power: Pouvoir): void {
  const character = studied();
  character.raccourcis = enleveNum(power.id, character.raccourcis);
  chosen.remove(power);
  showChosen(screen);
}

export function onBackRac(screen: Screen): void {
  screen.remove();
  showViewer(tabs.more);
}
