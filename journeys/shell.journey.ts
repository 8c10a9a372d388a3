/*
 * Drives the app's frame in a real browser: links, the back button, tabs, stored sign-ins and
 * narrow windows. Each journey talks to its own sandbox, both for data and to change what the
 * server knows, then checks the app by its visible headings and tabs. The order of the visits
 * matters, because the steps back depend on the pages opened before.
 */
import type { ProductSearch } from '../src/base/records/product';
import { atHome, expect, test } from './support';
import { enter } from './support/enter';

test('a link opens its page, the back button leads through the pages, and guests are asked to sign in', async ({
  page,
  sandbox,
}) => {
  const title = (name: string) => expect(page.getByRole('heading', { name })).toBeVisible();
  const { body } = await sandbox.ask<ProductSearch>('GET /products?pageSize=1');
  const [product] = body.items;
  await page.goto(`/producto/id/${product!.id}?utm_source=mail`);
  await title(product!.title);
  await page.getByRole('button', { name: 'Volver' }).click();
  await atHome(page);

  await page.getByRole('tab', { name: 'Comprar' }).click();
  await title('Comprar');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await title('Ya tenés cuenta?');
  await page.goBack();
  await title('Comprar');
  await page.goBack();
  await atHome(page);

  // The app sets `receive` on the window, and the optional call does nothing while it is missing.
  // The journey then fails at the heading that follows, not here.
  await page.evaluate(() => window.receive?.('notification', '/mis-ventas'));
  await title('Ya tenés cuenta?');
  await page.evaluate(() => window.receive?.('link', 'duziza://productos/marca/5'));
  await expect(page.getByRole('button', { name: 'Filtrar (1)' })).toBeVisible();
});

test('a member stays signed in after a restart, until the server ends it', async ({ page, sandbox }) => {
  const title = (name: string) => expect(page.getByRole('heading', { name })).toBeVisible();
  await enter(page, sandbox, 'buyer');
  await page.goto('/mis-compras');
  await title('Mis compras');
  await page.reload();
  await page.getByRole('tab', { name: 'Notificaciones' }).click();
  await title('Notificaciones');

  const { username } = await sandbox.signIn('buyer');
  // Leaves the app before its session ends, so that the fresh start at `/` is what meets the ended
  // session.
  await page.goto('/_sandbox');
  await sandbox.ask('POST /_sandbox/sessions/end', { username });
  await page.goto('/');
  await title('Ya tenés cuenta?');
  await page.getByRole('button', { name: 'Volver' }).click();
  await atHome(page);
  expect(await page.evaluate(() => localStorage.getItem('zof.token'))).toBeNull();
});

test('the longest name of a tab fits a narrow window', async ({ page }) => {
  for (const width of [360, 320]) {
    await page.setViewportSize({ width, height: 640 });
    await page.goto('/');
    // The range measures the text itself, the label only its box. A box of 70 with a text of 64
    // leaves 6; a text of 73 gives -3 and fails.
    const room = await page
      .getByRole('tab')
      .getByText('Notificaciones')
      .evaluate((label) => {
        const text = document.createRange();
        text.selectNodeContents(label);
        return label.getBoundingClientRect().width - text.getBoundingClientRect().width;
      });
    expect(room).toBeGreaterThanOrEqual(0);
  }
});
