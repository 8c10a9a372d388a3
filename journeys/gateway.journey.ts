/*
 * Tries the gateway in both ways in which it can open: in a new tab, where the buyer cancels, and
 * in place of the app, where she pays. The second step starts from the summary to which the
 * cancelled purchase leads back. It ends in an app that had to be loaded again, and which still
 * has to know the order.
 */
import { expect, test } from './support';
import { buyAtOnce } from './support/buyAtOnce';
import { enter } from './support/enter';
import { on } from './support/on';

test('a buyer leaves the gateway’s page, and pays there the second time, though the app was ended meanwhile', async ({
  page,
  sandbox,
}) => {
  const { press } = on(page);
  const summary = page.getByRole('heading', { name: 'Tu compra', exact: true });
  await enter(page, sandbox, 'buyer');

  await test.step('cancels there, and is back where she can buy the same once more', async () => {
    await buyAtOnce(page, sandbox);
    // The new tab may open as soon as the button is pressed, so the wait for it starts earlier.
    const opened = page.waitForEvent('popup');
    await press('Dinero en Mercado Pago');
    await (await opened).getByRole('button', { name: 'Cancelar y volver' }).click();
    await expect(page.getByText('Cancelaste la compra por MercadoPago')).toBeVisible();
    await press('OK');
    await expect(summary).toBeVisible();
  });

  await test.step('pays there, and reads what she has bought in an app that was started anew', async () => {
    // If the browser blocks the new tab, the gateway's page replaces the app.
    await page.evaluate(() => void (window.open = () => null));
    await press('Ir a pagar');
    await press('Dinero en Mercado Pago');
    // This button is on the gateway's page, which now fills the same tab, so press finds it
    // without a wait for a popup.
    await press('Pagar, y avisar 6 segundos después');
    await expect(page.getByRole('heading', { name: 'Wohoo!' })).toBeVisible();
    await expect(page.getByText(/^Orden Nro: \d+$/)).toBeVisible();
    await press('Ir a mis compras');
    await expect(page.getByRole('heading', { name: 'Mis compras' })).toBeVisible();
  });
});
