/*
 * Follows one sold order from its label to the answered rating, with seller and buyer taking turns
 * in the same browser page. Each change of role stores another sign-in and loads the order's page
 * again, while `moves` changes the parcel's status on the server. The steps build on each other:
 * there is no branch to change before the label, and no rating to answer before the buyer has
 * written one.
 */
import type { OrderRecord } from '../src/base/records/order';
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

test('a seller sends what she sold and talks with its buyer; each says how it was', async ({
  page,
  sandbox,
}) => {
  const { press, text } = on(page);
  // Narrows down from province to town to branch, each list depending on the choice before. The
  // town must match exactly, but a town can have several branches, so the first one is taken.
  const chooseBranch = async (town: string) => {
    await press(/^Provincias/);
    await page.getByRole('textbox', { name: 'Buscar' }).fill('ciudad');
    await page.getByRole('radio', { name: /^Ciudad/ }).click();
    await press(/^Localidades/);
    await page.getByRole('textbox', { name: 'Buscar' }).fill(town);
    await page.getByRole('radio', { name: town, exact: true }).click();
    await page
      .getByRole('radio', { name: RegExp(`^Sucursal ${town}`) })
      .first()
      .click();
  };
  // Needs a page with a single text box: Playwright refuses to fill when a locator matches
  // several.
  const write = async (message: string) => {
    await page.getByRole('textbox').fill(message);
    await press('Enviar');
  };

  const seller = await sandbox.signIn('sales');
  const { body: orders } = await seller.ask<OrderRecord[]>(
    'GET /orders/{user}/seller?search=&status[]=STATUS_ACCREDITED&offset=0&pageSize=40&sort=ASC',
  );
  // Takes an order whose first parcel goes with this carrier and has no `ref_id` yet. If the
  // sandbox holds none, destructuring `undefined` throws here, before any page opens.
  const { id } = orders.find(({ shippings: [parcel] }) => parcel!.carrier.name === 'Oca' && !parcel!.ref_id)!;
  const moves = (status: string) => sandbox.ask(`POST /_sandbox/orders/${id}/shipments`, { status });
  const asSeller = async () => {
    await enter(page, sandbox, 'sales');
    await page.goto(`/mis-ventas/ordenes/${id}`);
  };
  const asBuyer = async () => {
    await enter(page, sandbox, 'purchases');
    await page.goto(`/mis-compras/ordenes/${id}`);
  };

  await test.step('the seller prints a label', async () => {
    await asSeller();
    await press('Generar envío');
    await press('Confirmar');
    await chooseBranch('Balvanera');
    await press('CONTINUAR');
    // Starts to wait before the click and is awaited after it. Otherwise the download could begin
    // while nobody listens.
    const label = page.waitForEvent('download');
    await press('DESCARGAR ETIQUETA');
    await label;
    await press('IR A MIS VENTAS');
    await press(RegExp(`^Pedido ${id}`));
  });

  await test.step('she rather hands it in elsewhere', async () => {
    await press('Cambiar sucursal');
    await press('Ok, entendido');
    await chooseBranch('Almagro');
    await press('CAMBIAR SUCURSAL');
    await expect(text(/a la sucursal:\s+Almagro/)).toBeVisible();
  });

  await test.step('they talk', async () => {
    await asSeller();
    await press(/^paula\.compra/);
    await write('Hoy lo despacho');
    await expect(text('Hoy lo despacho')).toBeVisible();
    await asBuyer();
    await page.getByLabel('Hay mensajes sin leer').click();
    await expect(text('Hoy lo despacho')).toBeVisible();
    await write('Gracias!');
    await expect(text('Gracias!')).toBeVisible();
  });

  await test.step('the buyer follows the parcel, and rates it', async () => {
    await moves('STATUS_TRAVELING');
    await asBuyer();
    await press('Ver seguimiento');
    await expect(text('En camino a destino')).toBeVisible();
    // The status changes while the tracking page is open, so the order's page must show the new
    // state after the step back, without a reload.
    await moves('STATUS_RECEIVED');
    await press('Volver');
    await press('Calificar');
    await page.getByRole('radio', { name: '5 estrellas' }).click();
    await write('Divino!');
    await expect(text('"Divino!"')).toBeVisible();
  });

  await test.step('the seller answers', async () => {
    await asSeller();
    await press('Responder calificación');
    await write('Que lo disfrutes!');
    await expect(text('Que lo disfrutes!')).toBeVisible();
  });
});
