/** npm test: installs what is missing and runs every check. It stops at the first that fails. */
import { findFirefox, installBrowser, installFirefox, installPackages, run } from './install.js';

const checks = [
  ['types', 'The check of the types'],
  ['lint', 'The check of the style'],
  ['unit', 'A test of the rules and formats'],
  ['journeys', 'A test of the app in the browser'],
];

installPackages();
installBrowser();
installFirefox();
for (const [script, what] of checks) {
  console.log(`\n== ${script}`);
  run(what, 'npm', ['run', '--silent', script]);
}
console.log(
  `\nAll checks passed${findFirefox() ? '' : ', but the journey in Firefox was skipped: Firefox is missing'}.`,
);
