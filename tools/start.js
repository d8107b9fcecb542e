/** npm start: installs what is missing, builds the app and serves it to browsers on this machine. */
import { installPackages } from './install.js';

installPackages();
const { build, preview } = await import('vite');
console.log('Building ...');
await build({ logLevel: 'error' });
const server = await preview({ preview: { host: 'localhost', port: Number(process.env.PORT ?? 4173) } });
console.log(`Tavrel is at ${server.resolvedUrls.local[0]} (Ctrl+C ends it)`);
