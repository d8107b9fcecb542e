import { showLanguage } from '../app/words';
import type { Perso } from '../model/perso';
import type { BackHandler, Routes } from '../platform/ui';
import { saveSettings, settings } from '../store/settings';
import { persoscontainer } from '../view/persoscontainer';
import { persoviewer } from '../view/persoviewer';

export const viewerRoutes: Routes = { persoviewer: { backToHomeCommand: onBackToHomeCommand } };
export const viewerBack: Record<string, BackHandler> = { persoviewer: onBackToHomeCommand };

/** Shows a character, which is then the one in use. When it fails, the screen shown stays. */
export async function openViewer(character: Perso): Promise<void> {
  settings().persoUtilise = character.id;
  const viewer = persoviewer.create(character);
  persoscontainer.destroy();
  viewer.show('left');
  showLanguage();
  saveSettings();
}

function onBackToHomeCommand(): void {
  settings().persoUtilise = '';
  saveSettings();
  persoviewer.destroy();
  persoscontainer.create().show('right');
  showLanguage();
}
