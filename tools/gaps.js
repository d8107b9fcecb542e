import { importTypeScript } from './run-typescript.js';

/** npm run -s gaps    prints what the rules and catalogues still lack, and the next free ids */
const { gaps, nextIds } = await importTypeScript('gaps.ts');
console.log(gaps().join('\n') || 'no gaps');
console.log(nextIds());
