/*
 * Checks lists, hearts, follows and photos on sample pages, mostly by comparing a count before and
 * after a touch. The steps of the first test share one page and one signed-in buyer, and each
 * leaves its changes behind, so counts are read just before they are needed. The sandbox delays or
 * refuses answers, which makes the state between a touch and its answer visible. The second test
 * cuts the network off instead.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support';
import { enter } from './support/enter';

/** Scrolls the page to a list and turns the mouse wheel over the list. */
async function scrollList(page: Page, title: Locator, length: number) {
  await title.evaluate((element) => element.scrollIntoView());
  // The box is measured from the edge of the visible part of the page, so it has to be read after
  // the scroll. The wheel acts on what lies under the pointer, which is why the mouse is first
  // moved 300 pixels below the top of the title.
  const { x, y } = (await title.boundingBox())!;
  await page.mouse.move(x + 50, y + 300);
  await page.mouse.wheel(0, length);
}

test('products and closets come page by page and answer to a touch', async ({ page, sandbox }) => {
  await enter(page, sandbox, 'buyer');
  await page.goto('/_kit');

  await test.step('a page for each scroll', async () => {
    const products = page.getByText(/^\d+ productos$/);
    await expect(products).toHaveText('40 productos');
    // On a busy machine the browser may not have rendered the list yet, and the wheel scrolls something else.
    // Then try again.
    await expect(async () => {
      await scrollList(page, products, 20_000);
      await expect(products).not.toHaveText('40 productos', { timeout: 2000 });
    }).toPass();
    await expect(products).toHaveText('80 productos');
    // A negative length turns the wheel back up, twice as far as one turn went down.
    await scrollList(page, products, -40_000);
  });

  await test.step('a heart is counted at once, and stays on the server', async () => {
    const heart = page.getByRole('button', { name: /a favoritos, \d+$/ }).first();
    // The label ends with the count: from "…, 12" this reads 12, and after the click the button
    // has to be called "Sacar de favoritos, 13".
    const count = Number(/\d+$/.exec((await heart.getAttribute('aria-label'))!)![0]);
    await heart.click();
    await expect(page.getByRole('button', { name: `Sacar de favoritos, ${count + 1}` })).toBeVisible();
    // The button may change before its request has arrived, so the server's list of requests is
    // asked again until the favourite is in it.
    await expect
      .poll(async () => JSON.stringify((await sandbox.ask('GET /_sandbox/requests')).body))
      .toMatch(/favourites\/\d+\/products/);
  });

  await test.step('a refused follow is taken back', async () => {
    await page.getByText(/^\d+ vestidores$/).evaluate((element) => element.scrollIntoView());
    const followed = page.getByRole('button', { name: 'Siguiendo' });
    // Some closets may be followed already, so the checks below count from this number. With 3 at
    // the start, they expect 4 while the answer is held back, 3 after the refusal and 5 after the
    // follow that succeeds.
    const before = await followed.count();
    // The button is looked up anew at each call. Once the refusal has brought "Seguir" back, the
    // second call can press it again.
    const follow = () => page.getByRole('button', { name: 'Seguir', exact: true }).first().click();
    // The delay keeps the error away until the follow has been seen on the page. Without it, the
    // button could change back before the check.
    const late = { path: '/follows/*', status: 500, delay: 600_000, times: 1 };
    await sandbox.ask('POST /_sandbox/rules', late);
    await follow();
    await expect(followed).toHaveCount(before + 1);
    // The request may not have reached the server at the first try, so the DELETE is repeated
    // until it reports that one held answer was sent.
    await expect
      .poll(async () => (await sandbox.ask<{ sent: number }>('DELETE /_sandbox/delays')).body.sent)
      .toBe(1);
    await expect(followed).toHaveCount(before);
    await follow();
    // The same closet is on the page twice.
    await expect(followed).toHaveCount(before + 2);
  });

  await test.step('arrows move the products of a closet', async () => {
    // The first button with each of these names belongs to another sample on the page.
    const back = page.getByRole('button', { name: 'Anterior' });
    // The arrow back is there only once a list has been moved, so the number of these buttons
    // tells whether the closet's list has: 1, then 2, then 1 again.
    await expect(back).toHaveCount(1);
    await page.getByRole('button', { name: 'Siguiente' }).nth(1).click();
    await expect(back).toHaveCount(2);
    await back.nth(1).click();
    await expect(back).toHaveCount(1);
  });
});

test('photos that a loss of the network cut off come once it is back', async ({ page, context }) => {
  await page.goto('/productos?sort=new');
  const card = page.getByRole('button', { name: /talle/ }).nth(12);
  await expect(card).toBeAttached();
  // An image that hasn't loaded has a natural width of 0, and one of 200 pixels or less doesn't
  // count as the photo either.
  const hasPhoto = () =>
    card
      .locator('img')
      .evaluateAll((all: HTMLImageElement[]) => all.some(({ naturalWidth }) => naturalWidth > 200));

  // The network has to go before the scroll. In the other order the photo could load at once, and
  // there would be nothing to recover. nth counts from 0, so this is the thirteenth card.
  await context.setOffline(true);
  await card.scrollIntoViewIfNeeded();
  await expect(page.getByText('UPS! Parece que no hay internet')).toBeVisible();
  expect(await hasPhoto()).toBe(false);
  await context.setOffline(false);
  await expect.poll(hasPhoto).toBe(true);
});
