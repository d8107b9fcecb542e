import { genTxtView, type InformationText } from '../app/information-texts';
import { translateSamples } from '../app/sample-characters';
import { showLanguage, t } from '../app/screen-texts';
import type { Handlers, Screen } from '../platform/ui';
import { sync } from '../store/persisted';
import { createSettings, OptionsLogicielStore, saveSettings, settings } from '../store/settings';
import type { Language } from '../text/language';
import { oglviewer } from '../view/about';
import { persoscontainer } from '../view/home';
import { options } from '../view/options';

export const optionsRoutes: Handlers = {
  togPH: onTogPH,
  togEnc: onTogEnc,
  changeLangue: onChangeLangue,
  backToHomeCommand: onBackToHomeCommand,
  OGLButtonTap: () => showText('OGL', 'Open Game License'),
  illuButtonTap: () => showText('illustrateurs', t('Illustrators')),
  liensButtonTap: () => showText('liens', t('Useful Links')),
};
export const textViewerRoutes: Handlers = { backOGL: onBackOGL };

export function onOptionPersoCommand(): void {
  if (OptionsLogicielStore.size === 0) {
    createSettings();
    saveSettings();
  }
  filledOptions().show('left');
}

function filledOptions(): Screen {
  const { langue, viewFlex, PH, Non_encumbrance } = settings();
  const screen = options.create();
  screen.fill({ slc_langues: langue, slc_viewFlex: viewFlex, slc_PH: PH, slc_encumbrance: Non_encumbrance });
  return screen;
}

function onTogPH(screen: Screen): void {
  settings().PH = screen.checked('slc_PH');
}

function onTogEnc(screen: Screen): void {
  settings().Non_encumbrance = screen.checked('slc_encumbrance');
}

/** The home screen and this one are written anew in the language chosen. */
async function onChangeLangue(screen: Screen): Promise<void> {
  settings().langue = screen.text('slc_langues') as Language;
  settings().viewFlex = screen.number('slc_viewFlex');
  translateSamples(settings().langue);
  showLanguage();
  persoscontainer.create();
  filledOptions().show();
  options.live.get('slc_langues').element.querySelector('select')?.focus();
  await sync();
}

export function onBackToHomeCommand(): void {
  settings().viewFlex = options.live.number('slc_viewFlex');
  saveSettings();
  options.destroy();
  persoscontainer.live.show('right');
}

function showText(kind: InformationText, title: string): void {
  oglviewer.create(title, genTxtView(kind, settings().langue)).show('up');
}

export function onBackOGL(): void {
  oglviewer.destroy();
  options.live.show('down');
}
