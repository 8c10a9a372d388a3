import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** What the browser has to load before anything is drawn. */
function firstScripts({ folder }) {
  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  const paths = [...html.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path);
  const sizes = paths.map((path) => gzipSync(readFileSync(join(folder, path))).length);
  return sizes.reduce((sum, size) => sum + size, 0) / 1024;
}

/** From the call of the address to the first frame with a text in it. */
async function firstText({ page, url }) {
  await page.addInitScript(() => {
    const look = () => {
      if (document.querySelector('#root')?.textContent) window.firstText = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await page.goto(url);
  return (await page.waitForFunction(() => window.firstText)).jsonValue();
}

async function memory({ page, devTools }) {
  await page.waitForLoadState('networkidle');
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1024 ** 2;
}

/**
 * In the order in which they are taken on one opened page. Each gets {page, devTools, url, folder} and answers
 * with a number; less is better.
 */
export const figures = [
  { name: 'first scripts, packed', unit: 'KB', take: firstScripts },
  { name: 'first text', unit: 'ms', take: firstText },
  { name: 'memory at rest', unit: 'MB', take: memory },
];
