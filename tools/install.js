import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Runs a command that everything else depends on, and ends with a plain message when it fails. */
export function run(what, command, args, options = {}) {
  const { status, error } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    ...options,
  });
  if (status !== 0) stop(`${what} failed${error ? `: ${error.message}` : '. The reason stands above.'}`);
}

function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

/** Installs the packages that the lock file names, unless they are there. */
export function installPackages() {
  if (arePackagesInstalled()) return;
  console.log('Installing packages ...');
  run('Installing packages', 'npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error']);
}

function arePackagesInstalled() {
  const installedList = 'node_modules/.package-lock.json';
  if (!existsSync(installedList)) return false;
  const packagesIn = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
  const installed = packagesIn(installedList);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { optional, version }]) => path === '' || optional || installed[path]?.version === version,
  );
}

/** Chromium without its windows: it starts for a third of the processor time. */
const LIGHT_BROWSER = 'chromium-headless-shell';
const browserNames = [LIGHT_BROWSER, 'chromium', 'chromium-browser', 'google-chrome', 'chrome.exe'];

function onPath(name) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.map((folder) => join(folder, name)).find(existsSync);
}

/** The browser that tests run in: the one that CHROMIUM_PATH names, or the lightest on PATH. */
export function findBrowser() {
  return process.env.CHROMIUM_PATH ?? browserNames.map(onPath).find(Boolean);
}

/** Installs the light browser where this machine lets us. Where it does not, any Chromium will do. */
export function installBrowser() {
  if (process.env.CHROMIUM_PATH || onPath(LIGHT_BROWSER)) return;
  if (mayInstall()) {
    console.log('Installing Chromium ...');
    aptGet('update');
    if (!aptGet('install', LIGHT_BROWSER) && !findBrowser()) aptGet('install', 'chromium');
  }
  if (!findBrowser())
    stop(`The tests need Chromium: install it (Debian: apt install ${LIGHT_BROWSER}) or name it in CHROMIUM_PATH.`);
}

/** The browser of one journey: the one that FIREFOX_PATH names, or the one on PATH. */
export function findFirefox() {
  return process.env.FIREFOX_PATH ?? ['firefox-esr', 'firefox', 'firefox.exe'].map(onPath).find(Boolean);
}

/** Installs it where this machine lets us. Without it, that journey is skipped. */
export function installFirefox() {
  if (findFirefox() || !mayInstall()) return;
  console.log('Installing Firefox ...');
  aptGet('update');
  aptGet('install', 'firefox-esr');
}

const mayInstall = () => process.getuid?.() === 0 && onPath('apt-get');

/** Whether it succeeded. */
function aptGet(...args) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  return spawnSync('apt-get', ['-qy', '--no-install-recommends', ...args], { stdio: 'inherit', env }).status === 0;
}
