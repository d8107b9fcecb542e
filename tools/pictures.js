import { importTypeScript } from './run-typescript.js';

/** npm run pictures    draws all pictures anew from the tables in tools/pictures/ */
await importTypeScript('pictures.ts');
