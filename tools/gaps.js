import { importTypeScript } from './run-typescript.js';

/** npm run -s gaps    prints what the rules and catalogues still lack */
const { gaps } = await importTypeScript('gaps.ts');
console.log(gaps().join('\n') || 'no gaps');
