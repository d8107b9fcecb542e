import { importTypeScript } from './run-typescript.js';

/** npm run -s gaps    prints what the rules and catalogues lack, the ids marked as untold, and the next free ids */
const { findGaps, nextIds } = await importTypeScript('gaps.ts');
const { gaps, untold } = findGaps();
console.log([gaps.join('\n') || 'No gaps.', untold.join('\n'), nextIds()].filter(Boolean).join('\n\n'));
process.exitCode = gaps.length === 0 ? 0 : 1;
