/** npm test: installs what is missing and runs every check. It stops at the first that fails. */
import { installBrowser, installPackages, run } from './install.js';

const checks = [
  ['types', 'The check of the types'],
  ['lint', 'The check of style and folder order'],
  ['unit', 'A test of the rules and formats'],
  ['journeys', 'A test of the app in the browser'],
];

installPackages();
installBrowser();
for (const [script, what] of checks) {
  console.log(`\n== ${script}`);
  run(what, 'npm', ['run', '--silent', script]);
}
console.log('\nAll checks passed.');
