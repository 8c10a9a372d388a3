/*
 * Follows one parcel while it is prepared, travels and arrives, and checks after each move what
 * the buyer and the seller read about it. The status is changed on the sandbox server, not by
 * either of them. Both pages stay open throughout, and each step goes on from the screens where
 * the one before it stopped.
 */
import type { Page } from '@playwright/test';
import type { OrderRecord } from '../src/base/records/order';
import { expect, test } from './support';
import { enter } from './support/enter';

const on = (page: Page) => ({
  press: (name: string | RegExp) => page.getByRole('button', { name }).click(),
  tab: (name: string) => page.getByRole('radio', { name }).click(),
  // The filter leaves out texts that are in the document but hidden. For a regular expression
  // 'exact' has no effect, so such a pattern sets its own limits.
  text: (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true }),
  search: async (words: string) => {
    await page.getByPlaceholder('Buscar pedido').fill(words);
    await page.keyboard.press('Enter');
  },
});

test('buyer and seller see the same of a parcel, wherever it is', async ({
  page,
  browser,
  baseURL,
  sandbox,
}) => {
  const buyer = await sandbox.signIn('purchases');
  const { body: orders } = await buyer.ask<OrderRecord[]>(
    'GET /orders/{user}/buyer?search=&status[]=STATUS_ACCREDITED&offset=0&pageSize=20&sort=ASC',
  );
  // The seller's page has to find this order among its sales, so the order is chosen by the
  // username of its first seller.
  const { id } = orders.find(({ sellers }) => sellers[0]?.username === 'viole.vende')!;
  const moves = (status: string) => sandbox.ask(`POST /_sandbox/orders/${id}/shipments`, { status });
  // Only the start of the name is fixed, because the text after the number changes with the
  // status: for order 12 the pattern is '^Pedido 12'.
  const row = RegExp(`^Pedido ${id}`);
  const hers = on(page);
  await enter(page, sandbox, 'purchases');
  // Two accounts at once need cookies and storage of their own, which a second tab in the same
  // context would share.
  const context = await browser.newContext({ baseURL, locale: 'es-AR' });
  const other = await context.newPage();
  const sellers = on(other);
  await enter(other, sandbox, 'sales');

  await test.step('it is to be sent', async () => {
    await page.goto('/mis-compras');
    await hers.tab('En proceso');
    await hers.search(String(id));
    // A count of one also shows that the search left a single order in preparation on the screen.
    await expect(hers.text('Preparando')).toHaveCount(1);
    await hers.press(row);
    await expect(hers.text('Cancelar orden')).toBeVisible();
    await other.goto('/mis-ventas');
    await sellers.search(String(id));
    await expect(other.getByRole('button', { name: row })).toContainText('para hacer el envío');
  });

  await test.step('it travels', async () => {
    // Neither page is opened anew after a move. The new status has to show when the buyer goes
    // back to her list and the seller changes tabs.
    await moves('STATUS_TRAVELING');
    await hers.press('Volver');
    await expect(hers.text('En camino')).toHaveCount(1);
    await sellers.tab('Enviando');
    await expect(sellers.text('En camino')).toHaveCount(1);
    await sellers.press(row);
    await expect(sellers.text(/^Enviando\s· /)).toBeVisible();
  });

  await test.step('it has arrived', async () => {
    await moves('STATUS_RECEIVED');
    await hers.tab('Finalizadas');
    await hers.press(row);
    await expect(hers.text('Calificar')).toBeVisible();
    await sellers.press('Volver');
    await sellers.tab('Finalizadas');
    await sellers.press(row);
    await expect(sellers.text('Calificación pendiente')).toBeVisible();
    await sellers.press('PARA VOS');
    await expect(sellers.text('Desglose de comisión')).toBeVisible();
  });
  await context.close();
});
