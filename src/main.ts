import './platform/ui/theme.css';
import { openDatabase } from './platform/database/browser';
import { installForOffline } from './platform/offline';

// It opens in the background, while the rules and the catalogues are read. What players stored is under this name:
// another one would leave them without their characters.
const database = openDatabase('Velmar');
database.catch(() => undefined);

const notLoaded = document.getElementById('not-loaded');
try {
  const { launch } = await import('./controller/launch');
  notLoaded?.remove();
  await launch(database);
} catch (failure) {
  notLoaded?.classList.add('certain');
  document.body.replaceChildren(notLoaded ?? '');
  throw failure;
}
await installForOffline();
