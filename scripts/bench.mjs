// npm run bench: how fast the app is beside a bare page of the same libraries.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { figures } from '../bench/figures.mjs';
import { launchOptions, needChromium } from './lib/chromium.mjs';
import { pack } from './lib/pack.mjs';
import { expo } from './lib/run.mjs';
import { root, setUp } from './lib/setUp.mjs';
import { buildWebApp } from './lib/webApp.mjs';

const ROUNDS = Number(process.env.ROUNDS ?? 5);
/**
 * The factor for Chromium's CPU throttling: 4 makes the processor about four times slower.
 */
const SLOWER = 4;

// Static imports load before any statement runs. The packages below are imported dynamically, so
// that they load only after `setUp` has finished.
await setUp();
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const { trySandbox } = await tsImport('../sandbox/testing.ts', import.meta.url);
const { enter } = await tsImport('../journeys/support/enter.ts', import.meta.url);

/**
 * Ends the whole run with the build's output, so that no figures are taken from a page that failed
 * to build.
 */
function built({ ok, output }) {
  if (ok) return;
  console.error(output);
  process.exit(1);
}

/** Builds a copy of the app's page whose only script is `bench/bare.tsx`. */
async function buildBarePage(app) {
  const folder = join(root, '.build/bare');
  mkdirSync(folder, { recursive: true });
  const script = ['--bundle-output', join(folder, 'bare.js'), '--assets-dest', folder];
  const entry = ['--platform', 'web', '--dev', 'false', '--entry-file', 'bench/bare.tsx'];
  built(await expo(['export:embed', ...entry, ...script]));
  const html = readFileSync(join(app, 'index.html'), 'utf8');
  // Removes only scripts with a `src`. The rest of the HTML stays the same as in the app, so the
  // comparison is about the scripts.
  const empty = html.replaceAll(/<script src="[^"]+"[^>]*><\/script>/g, '');
  const page = empty.replace('</body>', '<script src="/bare.js" defer></script></body>');
  writeFileSync(join(folder, 'index.html'), page);
  await pack(folder);
  return folder;
}

console.log('Building the app and the bare page ...');
const app = await buildWebApp();
built(app);
const pages = { app: app.folder, bare: await buildBarePage(app.folder) };
/**
 * One list for each figure, at the same index as in `figures`. Every round adds one value to it.
 */
const taken = { app: figures.map(() => []), bare: figures.map(() => []) };

// The servers run through all rounds, because the first responses of a new server are slow, which is no fault
// of the page.
const sandboxes = {
  app: await trySandbox({ app: pages.app, products: 500 }),
  bare: await trySandbox({ app: pages.bare, products: 500 }),
};
const browser = await chromium.launch(launchOptions(needChromium()));
for (let round = 0; round < ROUNDS; round += 1) {
  // Both pages take their turn in each round, so a machine that becomes slower or faster affects
  // both.
  for (const [name, folder] of Object.entries(pages)) {
    const sandbox = sandboxes[name];
    // A new context starts without cookies, storage or cache from the round before.
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      baseURL: sandbox.url,
      locale: 'es-AR',
    });
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    // The throttling belongs to this page, so it is set again for every new one, before the first
    // figure is taken.
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    const opened = {
      page,
      devTools,
      folder,
      sandbox,
      url: sandbox.url,
      enter: (key) => enter(page, sandbox, key),
    };
    // The figures are taken one after another on the same page, so a later one meets the state
    // that an earlier one left.
    for (const [i, { take }] of figures.entries()) taken[name][i].push(await take(opened));
    await context.close();
  }
}
await browser.close();
for (const sandbox of Object.values(sandboxes)) await sandbox.stop();

/**
 * Sorts by number, because `sort` compares as text by default, and changes the given array. Of 5
 * values it takes the third, and of 4 the higher of the middle two.
 */
const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
const row = (...cells) => cells.map((cell, i) => (i ? cell.padStart(12) : cell.padEnd(34))).join('');
console.log(`\n${row('', 'app', 'bare page', 'ratio')}`);
figures.forEach(({ name, unit }, i) => {
  const [ours, bare] = [median(taken.app[i]), median(taken.bare[i])];
  // 12.34 is shown as 12.3, and 250.6 as 251.
  const value = (number) => `${number.toFixed(number < 100 ? 1 : 0)} ${unit}`;
  console.log(row(name, value(ours), value(bare), (ours / bare).toFixed(2)));
});
