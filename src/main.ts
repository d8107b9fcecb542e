import { installForOffline } from './platform/offline';

await installForOffline();
