/** How the browsers are started so that they spend little processor time. None of it changes what a page does or shows. */
import { findBrowser } from '../../tools/install.js';

const scriptEngine = [
  // A page lives for seconds: optimising its code, and threads for that, cost more than they gain.
  '--disable-optimizing-compilers',
  '--liftoff-only',
  '--single-threaded',
  // What one page compiled serves the next. A script that is read while it arrives would be compiled anew.
  '--no-script-streaming',
  '--no-flush-bytecode',
  // Garbage is collected seldom, and memory is not given back only to be asked for again.
  '--min-semi-space-size=32',
  '--initial-old-space-size=700',
  '--no-memory-reducer',
];

export const chromiumSwitches = [
  `--js-flags=${scriptEngine.join(' ')}`,
  // No graphics card, real or imitated.
  '--disable-gpu',
  '--disable-software-rasterizer',
  // A guard of the browser's own memory against hostile pages.
  '--enable-features=PartitionAllocBackupRefPtr:brp-mode/disabled',
];

/** All tabs run in one process. In the Chromium without windows, the rest of the browser can run there too. */
export const oneProcess = findBrowser()?.includes('headless-shell') ? '--single-process' : '--process-per-site';

export const firefoxPreferences = {
  // No spare processes.
  'dom.ipc.processPrelaunch.enabled': false,
  'dom.ipc.processCount': 1,
  'browser.tabs.remote.separatePrivilegedContentProcess': false,
  'extensions.webextensions.remote': false,
  'network.process.enabled': false,
  // No optimised code.
  'javascript.options.ion': false,
  'javascript.options.wasm_optimizingjit': false,
  // No errands of its own.
  'browser.newtab.preload': false,
  'places.history.enabled': false,
  'ui.caretBlinkTime': 0,
};
