/*
 * Plays a haggle over one product in two signed-in browsers: the buyer offers, the seller counters
 * from her list of products, and the buyer reads the new price. The steps share that product and
 * must run in order, since the counteroffer answers the offer made before it. Both amounts are
 * worked out from the selling price fetched at the start. At the end the seller pauses a product
 * and puts it on sale again.
 */
import type { Page } from '@playwright/test';
import type { ProductRecord } from '../src/base/records/product';
import { expect, test } from './support';
import { enter } from './support/enter';

const on = (page: Page) => {
  // Pages under the open one stay in the document.
  const seen = { visible: true };
  // The exact match also minds upper and lower case, which keeps 'Ofertar', the button that opens
  // the dialog, apart from 'OFERTAR', the one that sends the offer.
  const press = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter(seen).first().click();
  const tab = (name: string) => page.getByRole('radio', { name }).filter(seen);
  return { seen, press, tab };
};

test('a buyer offers, the seller names another price, and takes off sale what she no longer sells', async ({
  page,
  sandbox,
  browser,
}) => {
  const { seen, press, tab } = on(page);
  const seller = await sandbox.signIn('seller');
  const { body: own } = await seller.ask<ProductRecord[]>('GET /products/{user}/user?page=1&pageSize=40');
  // With no offers on the product yet, the exchange starts from the buyer's own.
  const product = own.find(({ offers }) => offers.length === 0)!;
  const buyerPage = await browser.newPage({ baseURL: sandbox.url });
  const buyer = on(buyerPage);
  await enter(buyerPage, sandbox, 'newcomer');

  await test.step('the offer', async () => {
    await buyerPage.goto(`/producto/id/${product.id}`);
    await buyer.press('Ofertar');
    await buyerPage
      .getByRole('dialog')
      .getByRole('textbox')
      .fill(String(product.selling_price - 500));
    await buyer.press('OFERTAR');
    await buyer.press('OK');
  });

  await test.step('the answer', async () => {
    await enter(page, sandbox, 'seller');
    await page.goto('/mis-ventas/mis-productos');
    await tab('Con Oferta').click();
    await press('Ver oferta');
    await expect(page.getByText(/ te hizo una oferta$/).filter(seen)).toBeVisible();
    await press('Contraofertar');
    await page
      .getByRole('dialog')
      .getByRole('textbox')
      .fill(String(product.selling_price - 100));
    await press('CONFIRMAR');
    await tab('A la venta').click();
    await expect(page.getByText('DISPONIBLE - En oferta').filter(seen).first()).toBeVisible();
  });

  await test.step('the buyer reads it', async () => {
    await buyerPage.goto(`/producto/id/${product.id}`);
    // Written as the page writes it, with dots between thousands: a product of 15000 gets an offer
    // of 14500 and a counteroffer of 14900, which reads '$14.900'.
    const price = `$${(product.selling_price - 100).toLocaleString('es-AR')}`;
    await expect(buyerPage.getByText(price).filter(seen).first()).toBeVisible();
  });

  await test.step('a pause, and the end of it', async () => {
    const count = (name: string, total: number) =>
      expect(tab(name).getByText(String(total), { exact: true })).toBeVisible();
    await press('Pausar');
    await press('OK, CONFIRMAR');
    // The totals hold only while the sandbox seller starts with three paused products: one more
    // makes four, and activating one brings back three.
    await count('Pausados', 4);
    await tab('Pausados').click();
    await press('Activar');
    await press('OK, ACTIVAR');
    await count('Pausados', 3);
  });
  await buyerPage.close();
});
