/*
 * Follows one product from its refusal to a sale at a lower price, through three pairs of eyes:
 * the seller in the page, the staff through the sandbox, and a guest in a page of his own. The new
 * description, typed in the first step, is what finds the product on the server afterwards. Its id
 * then serves the approval and the guest's visits, while the sandbox's clock is moved to start and
 * end the promotion.
 */
import type { ProductRecord } from '../src/base/records/product';
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';
import { photo } from './support/photo';

test('a refused product is corrected field by field, approved, and sold at a promotion while it runs', async ({
  page,
  sandbox,
  browser,
}) => {
  const { seen, press, at, field } = on(page);
  await enter(page, sandbox, 'seller');
  await page.goto('/mis-ventas/mis-productos');
  await page.getByText('Rechazados').filter(seen).click();
  await press('Editar');

  await test.step('photos are sent at once, the rest at the end', async () => {
    await at('Editar producto');
    await press('Editar la descripción');
    await field('Descripción').fill('Ahora con las medidas');
    await press('GUARDAR');
    await press('Editar las fotos');
    await press('Borrar la foto 1');
    // The wait has to start before the press that opens the chooser, or its event could be missed.
    const chooser = page.waitForEvent('filechooser');
    await press('Abrir galería');
    await (await chooser).setFiles(await photo('teal'));
    await press('GUARDAR');
    await at('Editar producto');
    await press('Editar el precio');
    await field('Precio original').fill('25000');
    await field('Precio de venta').fill('10000');
    await press('GUARDAR');
    // The text is checked before the last "GUARDAR", so it has to survive the changes of the
    // photos and the price.
    await expect(page.getByText('Ahora con las medidas').filter(seen)).toBeVisible();
    await press('GUARDAR');
    await at('Mis Productos');
    await expect(page.getByText('Pendiente de aprobación').filter(seen).first()).toBeVisible();
    // A ratio of 1 asks for the whole button to be in view, not just an edge of it.
    await expect(page.getByRole('radio', { name: 'Pendientes' }).filter(seen)).toBeInViewport({ ratio: 1 });
  });

  const seller = await sandbox.signIn('seller');
  const { body: own } = await seller.ask<ProductRecord[]>('GET /products/{user}/user?pageSize=200');
  // If the description hasn't been saved, find gives undefined and the test ends here with an
  // error.
  const { id } = own.find(({ description }) => description === 'Ahora con las medidas')!;
  await sandbox.ask(`POST /_sandbox/products/${id}/approvals`);

  // A page opened from the browser has a context of its own, so the seller's session doesn't reach
  // it. It also needs the base URL for the short paths, and has to be closed by hand.
  const guest = await browser.newPage({ baseURL: sandbox.url });
  // The product is loaded anew for each check, so the price is the one that holds at the sandbox's
  // present time.
  const costs = async (price: string) => {
    await guest.goto(`/producto/id/${id}`);
    await expect(guest.getByText(price, { exact: true }).filter(seen).first()).toBeVisible();
  };
  await costs('$10.000');

  await page.goto('/mis-ventas/promociones');
  await page.getByRole('switch', { name: '20% off' }).click();
  await press('ACTIVAR');
  await press('OK');
  await at('Mis promociones');
  await expect(page.getByText('Wohoo! Tenés una promo programada!')).toBeVisible();
  // Two hours on, the promotion runs: 20% of 10.000 is 2.000, which leaves 8.000. Another 48 hours
  // later it is over and the full price is back.
  await sandbox.ask('POST /_sandbox/clock', { advance: '2h' });
  await costs('$8.000');
  await sandbox.ask('POST /_sandbox/clock', { advance: '48h' });
  await costs('$10.000');
  await guest.close();
});
