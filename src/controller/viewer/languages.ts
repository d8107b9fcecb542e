import type { Perso } from '../../model/perso';
import type { Langue } from '../../model/pick-list-entries';
import { Store } from '../../platform/store';
import type { Handlers, Screen } from '../../platform/ui';
import { readLanguages, speak } from '../../rules/stats/spoken-languages';
import { Langues } from '../../store/origins';
import { entriesOf } from '../../text/id-lists';
import { gestpersolang } from '../../view/viewer/languages';
import { change, studied } from './character';

export const languageRoutes: Handlers = {
  addLangue: (_, __: number, language: Langue) => spoken.add(language),
  delLangue: (_, __: number, language: Langue) => spoken.remove(language),
  valID2: onValChangeLangues,
};

/** The languages as the player has them on the screen: the character speaks them once they are validated. */
const spoken = new Store<Langue>();

export function languagesOf(character: Perso): Screen {
  const languages = entriesOf(character.langues).map((id) => Langues.getById(Number(id)));
  spoken.replace(languages.filter((language) => language !== undefined));
  const screen = gestpersolang.create(character.langue, spoken);
  screen.fill({ gestPer_languesOther: character.langues_sup });
  return screen;
}

function onValChangeLangues(screen: Screen): void {
  const { known, others } = readLanguages(screen.text('gestPer_languesOther'));
  spoken.add(...known);
  screen.fill({ gestPer_languesOther: others });
  speak(studied(), spoken.records, others);
  change({}, 'pouAct,');
}
