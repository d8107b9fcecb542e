/*
 * Ties three screens, by name, to the handlers of their controls and to what the back button does
 * there. Nearly all handlers come from the home and options modules; only the question before
 * quitting is built here.
 */
import { t } from '../app/words';
import { type BackHandler, confirmBox, type Routes } from '../platform/ui';
import { homeRoutes } from './home';
import { onBackOGL, onBackToHomeCommand, onOptionPersoCommand, optionsRoutes, textViewerRoutes } from './options';

/** What the screens outside a character do. */
export const Lancement: Routes = {
  persoscontainer: { ...homeRoutes, optionPersoCommand: onOptionPersoCommand },
  options: optionsRoutes,
  oglviewer: textViewerRoutes,
};

/** What the phone's back button does on them. */
export const lancementBack: Record<string, BackHandler> = {
  persoscontainer: wantsToQuit,
  options: onBackToHomeCommand,
  oglviewer: onBackOGL,
};

function wantsToQuit(): Promise<boolean> {
  // Both answers go back to the caller, which does the rest.
  return confirmBox(t('Exit'), t('Do you want to quit the app?'), [
    { id: 'no', text: t('No') },
    { id: 'yes', text: t('Yes') },
  ]);
}
