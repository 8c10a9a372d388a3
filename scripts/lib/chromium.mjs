import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync);

/** The browser that Playwright has downloaded, if there is one. */
function fromPlaywright() {
  const path = createRequire(import.meta.url)('@playwright/test').chromium.executablePath();
  return existsSync(path) ? path : undefined;
}

/** The browser in CHROMIUM_PATH, otherwise one on PATH, otherwise Playwright's. */
export const findChromium = () => process.env.CHROMIUM_PATH || onPath() || fromPlaywright();

/**
 * Like `findChromium`, but if there is no browser, it installs one with apt-get, which only root can do. Throws
 * if there is still none.
 */
export function needChromium() {
  const found = findChromium();
  if (found && existsSync(found)) return found;
  if (found) throw new Error(`CHROMIUM_PATH names ${found}, which does not exist.`);
  if (process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0) {
    console.log('Installing Chromium ...');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    for (const args of [['update'], ['install', '--yes', '--no-install-recommends', 'chromium']]) {
      spawnSync('apt-get', ['-q', ...args], { env, stdio: ['ignore', 'ignore', 'inherit'] });
    }
    if (onPath()) return onPath();
  }
  throw new Error('No browser for the journeys: run "npx playwright install chromium".');
}

/**
 * Options for Playwright's `launch`. Without these arguments the browser contacts its maker's servers at every
 * start.
 */
export const launchOptions = (executablePath) => ({
  executablePath,
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
});
