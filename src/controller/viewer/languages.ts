/*
 * Lets the player edit the languages of the studied character. Adding and removing work on a store
 * shared by the whole module, and the character is touched only on validation. Opening the screen
 * replaces the content of that store, so nothing carries over from a screen opened before. The
 * badge is not bound to the store: each change to it has to be followed by showCount.
 */
import type { Perso } from '../../model/perso';
import type { Langue } from '../../model/pick-list-entries';
import { Store } from '../../platform/store';
import { type Handlers, type Screen, Segmented } from '../../platform/ui';
import { readLanguages, speak } from '../../rules/stats/spoken-languages';
import { Langues } from '../../store/origins';
import { entriesOf } from '../../text/id-lists';
import { markPane } from '../../view/parts/panes';
import { gestpersolang } from '../../view/viewer/languages';
import { noteKept } from '../leaving';
import { change, studied } from './character';

export const languageRoutes: Handlers = {
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  addLangue: (screen, _: number, language: Langue) => {
    spoken.add(language);
    showCount(screen);
  },
  delLangue: (screen, _: number, language: Langue) => {
    spoken.remove(language);
    showCount(screen);
  },
  valID2: onValChangeLangues,
};

/** The languages as the player has them on the screen: the character speaks them once they are validated. */
const spoken = new Store<Langue>();

export function languagesOf(character: Perso): Screen {
  // The ids come as text. One without a record in Langues gives undefined, which the next line
  // filters out.
  const languages = entriesOf(character.langues).map((id) => Langues.getById(Number(id)));
  spoken.replace(languages.filter((language) => language !== undefined));
  const screen = gestpersolang.create(character.langue, spoken);
  screen.fill({ gestPer_languesOther: character.langues_sup });
  showCount(screen);
  // Comes after the store and the text field are filled, so that enteredOn describes the starting
  // state.
  noteKept(screen, enteredOn);
  return screen;
}

/** In whatever order they were added. */
const enteredOn = (screen: Screen) =>
  [...spoken.records.map(({ id }) => id).sort(), screen.text('gestPer_languesOther')].join();

function showCount(screen: Screen): void {
  screen.get('pane', Segmented).buttons[1].badge = spoken.size;
}

function onValChangeLangues(screen: Screen): void {
  const { known, others } = readLanguages(screen.text('gestPer_languesOther'));
  // Languages recognised in the free text join the store, and the remaining text goes back into
  // the field.
  spoken.add(...known);
  showCount(screen);
  screen.fill({ gestPer_languesOther: others });
  speak(studied(), spoken.records, others);
  // No field values are passed here, only the category; the languages themselves went through
  // speak.
  change({}, 'pouAct,');
  noteKept(screen, enteredOn);
}
