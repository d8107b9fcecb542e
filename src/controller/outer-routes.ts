import type { BackHandler, Routes } from '../platform/ui';
import { homeRoutes } from './home';
import { onBackOGL, onBackToHomeCommand, onOptionPersoCommand, optionsRoutes, textViewerRoutes } from './options';

/** What the screens outside a character do. */
export const outerRoutes: Routes = {
  persoscontainer: { ...homeRoutes, optionPersoCommand: onOptionPersoCommand },
  options: optionsRoutes,
  oglviewer: textViewerRoutes,
};

/** What the phone's back button does on them. The home screen's stands in `launch.ts`. */
export const outerBack: Record<string, BackHandler> = {
  options: onBackToHomeCommand,
  oglviewer: onBackOGL,
};
