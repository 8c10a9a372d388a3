import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** The size of the scripts that the browser has to load before the first render. */
function firstScripts({ folder }) {
  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  const paths = [...html.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path);
  const sizes = paths.map((path) => gzipSync(readFileSync(join(folder, path))).length);
  return sizes.reduce((sum, size) => sum + size, 0) / 1024;
}

/**
 * The time from opening the address to the first frame with a text. Also records the first frame with a
 * product, which `firstProduct` reads.
 */
async function firstText({ page, url }) {
  await page.addInitScript(() => {
    window.first = {};
    const look = () => {
      const text = document.querySelector('#root')?.textContent;
      if (text) window.first.text ??= performance.now();
      if (text?.includes('Talle ')) window.first.product = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await page.goto(url);
  return (await page.waitForFunction(() => window.first.text)).jsonValue();
}
const firstProduct = async ({ page }) => (await page.waitForFunction(() => window.first.product)).jsonValue();

async function memory({ page, devTools }) {
  await page.waitForLoadState('networkidle');
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1024 ** 2;
}

const DOWN = -3700;
/**
 * Scrolls down by 200 products, as fast as a finger can. Resolves to the average time of a frame: with 60
 * frames in a second that is 16.7 ms.
 */
async function scroll({ page, devTools }, flings = Array(10).fill(DOWN)) {
  await page.evaluate(() => {
    window.frames = [];
    const note = (time) => {
      window.frames.push(time);
      window.noting = requestAnimationFrame(note);
    };
    window.noting = requestAnimationFrame(note);
  });
  const gesture = { x: 195, y: 500, speed: 3000, gestureSourceType: 'mouse' };
  for (const yDistance of flings)
    await devTools.send('Input.synthesizeScrollGesture', { ...gesture, yDistance });
  return page.evaluate(() => {
    cancelAnimationFrame(window.noting);
    return (window.frames.at(-1) - window.frames[0]) / (window.frames.length - 1);
  });
}
async function scrollListing({ page, devTools, url, enter }) {
  await enter('buyer');
  await page.goto(`${url}/productos?sort=relevance`);
  await page.waitForFunction(() => window.first.product);
  return scroll({ page, devTools });
}

/** The time from pressing a product's heart to the frame in which the heart is filled. */
async function heart({ page }) {
  const empty = page.getByRole('button', { name: 'Agregar a favoritos' }).filter({ visible: true });
  return empty.nth(4).evaluate(async (button) => {
    const start = performance.now();
    button.click();
    do await new Promise(requestAnimationFrame);
    while (button.getAttribute('aria-label') === 'Agregar a favoritos');
    return performance.now() - start;
  });
}

/** Puts three products of each of twenty closets into the empty cart of a new member. */
async function fillCart(sandbox) {
  const buyer = await sandbox.signIn('newcomer');
  const { body } = await sandbox.ask('GET /products?pageSize=1000');
  const closets = new Map();
  for (const { id, user } of body.items) closets.set(user.id, [...(closets.get(user.id) ?? []), id]);
  const full = [...closets.values()].filter((products) => products.length >= 3).slice(0, 20);
  for (const id of full.flatMap((products) => products.slice(0, 3)))
    await buyer.ask(`POST /users/{user}/shoppings/${id}/carts`, {});
}
const ticks = ({ page }) => page.getByRole('checkbox', { name: /^Comprar a / });
async function scrollCart({ page, devTools, url, enter, sandbox }) {
  await fillCart(sandbox);
  await enter('newcomer');
  await page.goto(`${url}/checkout/carrito`);
  const first = ticks({ page }).first();
  // The app may show a dialog first.
  const ok = page.getByRole('button', { name: 'OK' });
  await ok.or(first).first().waitFor();
  if (await ok.isVisible()) await ok.click();
  await first.waitFor();
  return scroll({ page, devTools }, [DOWN, DOWN, -DOWN, -DOWN]);
}

/** The time from unticking a closet to the frame in which its box is empty and the total has changed. */
const tick = ({ page }) =>
  ticks({ page })
    .first()
    .evaluate(async (box) => {
      const total = [...document.querySelectorAll('div')].findLast((one) => /^TOTAL\$/.test(one.textContent));
      const before = total.textContent;
      const start = performance.now();
      box.click();
      do await new Promise(requestAnimationFrame);
      while (box.getAttribute('aria-checked') === 'true' || total.textContent === before);
      return performance.now() - start;
    });

/**
 * All figures, in the order in which they are measured on one open page. `take` gets {page, devTools, url, folder,
 * enter, sandbox}, where `enter` signs in an account, and returns a number or a promise of one. Less is better.
 */
export const figures = [
  { name: 'first scripts, packed', unit: 'KB', take: firstScripts },
  { name: 'first text', unit: 'ms', take: firstText },
  { name: 'first product', unit: 'ms', take: firstProduct },
  { name: 'memory at rest', unit: 'MB', take: memory },
  { name: 'a frame of the 1st 200 products', unit: 'ms', take: scrollListing },
  { name: 'memory then', unit: 'MB', take: memory },
  { name: 'a frame of the 2nd 200 products', unit: 'ms', take: scroll },
  { name: 'memory then', unit: 'MB', take: memory },
  { name: 'a heart touched', unit: 'ms', take: heart },
  { name: 'a frame of a cart of 60 products', unit: 'ms', take: scrollCart },
  { name: 'a closet ticked', unit: 'ms', take: tick },
];
