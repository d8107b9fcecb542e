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

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'chrome.exe'];

/** The browser that tests run in: the one that CHROMIUM_PATH names, or one on PATH. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const found = folders.flatMap((folder) => browserNames.map((name) => join(folder, name))).find(existsSync);
  return process.env.CHROMIUM_PATH ?? found;
}

/** Where this machine has no browser and lets us, installs the one of Debian. */
export function installBrowser() {
  if (findBrowser()) return;
  const mayInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (!mayInstall)
    stop('The tests need Chromium: install it (Debian: apt install chromium) or name it in CHROMIUM_PATH.');
  console.log('Installing Chromium ...');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  run('Updating the package list', 'apt-get', ['update', '-q'], { env });
  run('Installing Chromium', 'apt-get', ['install', '-qy', '--no-install-recommends', 'chromium'], { env });
}
