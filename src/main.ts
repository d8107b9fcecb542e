import './platform/ui/theme.css';
import { openDatabase } from './platform/database/browser';
import { installForOffline } from './platform/offline';

// It opens in the background, while the rules and the catalogues are read.
const database = openDatabase('Velmar');
database.catch(() => undefined);

const { launch } = await import('./controller/launch');
await launch(database);
await installForOffline();
