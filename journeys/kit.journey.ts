/*
 * Touches the page as a finger would, and checks that buttons, fields and lists take it as they do
 * on a phone. The first test works on the samples of one page, the second on real pages where a
 * tap opens something under the same finger. Swipes are sent as raw touch events through the
 * browser's debugging protocol, taps through Playwright.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';

// Without this, Playwright refuses to tap.
test.use({ hasTouch: true });

/** Moves a finger over the page, from a point down by a distance. */
async function swipe(page: Page, from: { x: number; y: number }, down: number) {
  // Such a session exists only in browsers built on Chromium, so these swipes need one of them.
  const touches = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', moved: number) =>
    touches.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: from.x, y: from.y + moved }] });
  await touch('touchStart', 0);
  // The way is cut into ten moves, as a real finger makes many: for -220 they are at -22, -44 and
  // so on to -220. The end of the touch then names no points, since no finger is left.
  for (let step = 1; step <= 10; step++) await touch('touchMove', (down * step) / 10);
  await touches.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('buttons, fields and lists answer in a browser as on a phone', async ({ page }) => {
  await page.goto('/_kit');

  await test.step('a double tap sends once', async () => {
    const send = page.getByRole('button', { name: /^Enviar \(/ });
    await send.tap();
    // This tap follows at once and must not count. The one after the check does, so the number
    // goes from 1 to 2 and not to 3.
    await send.tap();
    await expect(send).toHaveText('Enviar (1)');
    await send.tap();
    await expect(send).toHaveText('Enviar (2)');
  });

  await test.step('Enter ends a search', async () => {
    const search = page.getByPlaceholder('Buscar en vestidores');
    await search.fill('campera');
    await search.press('Enter');
    await expect(page.getByText('Buscaste: campera')).toBeVisible();
    await expect(search).not.toBeFocused();
  });

  await test.step('a list brings one page for each scroll, and starts anew when it is pulled down', async () => {
    const count = page.getByText(/^\d+ prendas$/);
    await count.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    const { x, y } = (await count.boundingBox())!;
    // A negative distance moves the finger up, and the list brings its next page, from 12 to 24.
    await swipe(page, { x: x + 50, y: y + 280 }, -220);
    await expect(count).toHaveText('24 prendas');
    // The first pull more than makes up for the 220 pixels of the swipe, so the second one finds
    // the list at its top and starts it anew.
    await swipe(page, { x: x + 50, y: y + 50 }, 240);
    await swipe(page, { x: x + 50, y: y + 50 }, 240);
    await expect(count).toHaveText('12 prendas');
  });
});

test('the second half of a double tap presses nothing that the first one opened', async ({ page }) => {
  await page.goto('/productos/marca/5');
  const doubleTap = async (name: string | RegExp) => {
    // The place is measured once, before the first tap. The second tap then hits the same point
    // even if another page is there by now, which a tap on the button itself wouldn't do.
    const { x, y, width, height } = (await page.getByRole('button', { name }).boundingBox())!;
    const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    await tap();
    await tap();
  };
  const filter = page.getByRole('button', { name: 'Filtrar (1)' });
  const filterPage = page.getByRole('heading', { name: 'Filtrar por:' });
  await filter.waitFor();
  // On the page that opens, "Aplicar filtros" is at the same place, and would close it again.
  await doubleTap('Filtrar (1)');
  await expect(filterPage).toBeVisible();
  // The other direction: the second tap falls on the list that has come back, and must not open
  // the filter again.
  await doubleTap('Volver');
  await expect(filter).toBeVisible();
  await expect(filterPage).toBeHidden();
  await doubleTap(/^Buscar/);
  await expect(page.getByRole('dialog', { name: 'Buscar' })).toBeVisible();
});
