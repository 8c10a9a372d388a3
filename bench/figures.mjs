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

/** From the call of the address to the first frame with a text in it, and to that with a product. */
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
/** 200 products further down, as fast as a finger flings them. Answers how long a frame took: 60 in a second are 16.7. */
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

/** From the touch of a heart to the frame in which it is full. */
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

/** Puts three products of each of twenty closets into the cart of somebody new. */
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
  // The app has news to tell before.
  const news = page.getByRole('button', { name: 'OK' });
  await news.or(first).first().waitFor();
  if (await news.isVisible()) await news.click();
  await first.waitFor();
  return scroll({ page, devTools }, [DOWN, DOWN, -DOWN, -DOWN]);
}

/** From the touch of a closet's box to the frame in which it is empty and the total is another one. */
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
 * In the order in which they are taken on one opened page. Each gets {page, devTools, url, folder, enter,
 * sandbox}, where `enter` signs in an account, and answers with a number; less is better.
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
