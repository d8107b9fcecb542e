/** The versions of a character that were saved before new levels. */

import { t } from '../../app/screen-texts';
import { swapVersion } from '../../app/versions';
import type { Perso } from '../../model/perso';
import { type Handlers, HtmlPanel, List, masked, type Screen } from '../../platform/ui';
import { recalculateVersion } from '../../rules/recalculation/recalculate';
import { scaledPage } from '../../rules/sheet/layout';
import { afficheView } from '../../rules/sheet/page';
import { typeset } from '../../rules/sheet/typesetting';
import { PersosSave } from '../../store/persisted';
import { settings } from '../../store/settings';
import { tabs } from '../../view/viewer';
import { gestperso } from '../../view/viewer/management';
import { gestpersosaves } from '../../view/viewer/versions';
import { agrees } from '../agreement';
import { showViewer } from '../viewer';
import { studied } from './character';
import { displayNow } from './page-layout';

export const versionRoutes: Handlers = {
  selectPerso: showVersion,
  // Gets the version from the event itself; the other handlers read the selected row.
  loadPerso: (_, __: number, version: Perso) => onLoadPerso(version),
  calcPersoSave: onCalcPersoSave,
  delPersoSave: onDelPersoSave,
};

/**
 * A character and its versions share a saveId, which is what ties them together here.
 */
export function versionsOf({ saveId }: Perso): Screen {
  return gestpersosaves.create(
    PersosSave.view({ where: (version) => version.saveId === saveId, orderBy: ['txt_classes'] }),
  );
}

const selected = (screen: Screen) => screen.get('gestPer_liPersos', List<Perso>).selected;

/** A version that something was taken from since it was saved is worked out again. */
async function showVersion(screen: Screen): Promise<void> {
  const version = selected(screen);
  // Both buttons need a version to work on, so they are disabled while no row is selected.
  for (const itemId of ['gestPer_calcSave', 'gestPer_delSave']) screen.get(itemId).disabled = !version;
  // Has to finish before the page is built below, or the page would show the old numbers.
  if (version?.recalc_perso) await masked(() => recalculateVersion(version));
  screen.get('gestPer_viewPerso', HtmlPanel).html = version
    ? scaledPage(version, '', typeset(afficheView(version, '')), displayNow())
    : t('No character version selected');
}

async function onCalcPersoSave(screen: Screen): Promise<void> {
  const version = selected(screen);
  if (!version) return;
  // Works the version out even if no recalculation is pending, unlike showVersion.
  await masked(() => recalculateVersion(version));
  await showVersion(screen);
}

async function onDelPersoSave(screen: Screen): Promise<void> {
  const version = selected(screen);
  if (!version) return;
  if (!(await agrees(t('Do you really want to delete this version?')))) return;
  PersosSave.remove(version);
  // Reads the selection anew, so that page and buttons no longer stand for the removed version.
  await showVersion(screen);
}

function onLoadPerso(version: Perso): void {
  // Has to come before persoUtilise changes, while studied() still gives the character that the
  // version replaces.
  swapVersion(studied(), version);
  // Asks for a full recalculation of the version now in use.
  version.recalc_perso = 'tout,';
  settings().persoUtilise = version.id;
  gestperso.destroy();
  showViewer(tabs.more);
}
