import { t } from '../app/screen-texts';
import type { BackHandler, Routes } from '../platform/ui';
import { agrees } from './agreement';
import { homeRoutes } from './home';
import { onBackOGL, onBackToHomeCommand, onOptionPersoCommand, optionsRoutes, textViewerRoutes } from './options';

/** What the screens outside a character do. */
export const outerRoutes: Routes = {
  persoscontainer: { ...homeRoutes, optionPersoCommand: onOptionPersoCommand },
  options: optionsRoutes,
  oglviewer: textViewerRoutes,
};

/** What the phone's back button does on them. */
export const outerBack: Record<string, BackHandler> = {
  persoscontainer: wantsToQuit,
  options: onBackToHomeCommand,
  oglviewer: onBackOGL,
};

function wantsToQuit(): Promise<boolean> {
  return agrees(t('Do you want to quit the app?'), t('Exit'));
}
