/*
 * Shows the options screen and the text viewer that opens from it. The controls are filled from
 * the shared settings object, and each handler writes its own value straight back into it, so
 * there is nothing to confirm on leaving. Opening a text leaves the options screen live
 * underneath; going back destroys the viewer and shows that same screen again, just as leaving the
 * options shows the live home screen.
 */
import { genTxtView, type InformationText } from '../app/information-texts';
import { translateSamples } from '../app/sample-characters';
import { showLanguage, t } from '../app/screen-texts';
import type { Handlers, Screen } from '../platform/ui';
import { settings } from '../store/settings';
import type { Language } from '../text/language';
import { oglviewer } from '../view/about';
import { persoscontainer } from '../view/home';
import { options } from '../view/options';

export const optionsRoutes: Handlers = {
  togPH: onTogPH,
  togEnc: onTogEnc,
  spinViewFlex: onSpinViewFlex,
  changeLangue: onChangeLangue,
  backToHomeCommand: onBackToHomeCommand,
  // The first argument picks the text and the second is the title. This title does not pass
  // through `t`, so it reads the same in either language.
  OGLButtonTap: () => showText('OGL', 'Open Game License'),
  illuButtonTap: () => showText('illustrateurs', t('Illustrators')),
  liensButtonTap: () => showText('liens', t('Useful Links')),
};
export const textViewerRoutes: Handlers = { backOGL: onBackOGL };

export function onOptionPersoCommand(): void {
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

function onSpinViewFlex(_: Screen, share: number): void {
  settings().viewFlex = share;
}

/** The home screen and this one are written anew in the language chosen. */
function onChangeLangue(screen: Screen): void {
  // Stored before anything else, because the next line and `filledOptions` both read the language
  // back from the settings.
  settings().langue = screen.text('slc_langues') as Language;
  translateSamples(settings().langue);
  showLanguage();
  persoscontainer.create();
  filledOptions().show();
  // The select that the player used belonged to the screen just replaced, so the focus is put on
  // its counterpart in the new one.
  options.live.get('slc_langues').element.querySelector('select')?.focus();
}

export function onBackToHomeCommand(): void {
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
