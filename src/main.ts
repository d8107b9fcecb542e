import './platform/ui/theme.css';
import { launch } from './controller/launch';
import { installForOffline } from './platform/offline';

await launch();
await installForOffline();
