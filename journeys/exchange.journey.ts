/*
 * Takes one received order through an exchange, with the buyer and the seller taking turns in the
 * same page and the staff acting through the sandbox. Every step builds on the state in which the
 * one before left the order. After each action of the staff the order is opened again, and its
 * heading has to tell the new state. The last step checks the buyer's money on the server.
 */
import type { OrderRecord } from '../src/base/records/order';
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

test('a garment with a fault goes back: its buyer, the staff and its seller read the same at every step', async ({
  page,
  sandbox,
}) => {
  const { press, text } = on(page);
  // The search narrows the options before one is picked by its name. The province is chosen before
  // the locality.
  const choose = async (picker: RegExp, typed: string, option: RegExp) => {
    await press(picker);
    await page.getByRole('textbox', { name: 'Buscar' }).fill(typed);
    await page.getByRole('radio', { name: option }).click();
  };

  const buyer = await sandbox.signIn('exchanges');
  const { body: orders } = await buyer.ask<OrderRecord[]>(
    'GET /orders/{user}/buyer?search=&status[]=STATUS_RECEIVED&offset=0&pageSize=20&sort=ASC',
  );
  // The order must still allow a change, and its first parcel must not be of the carrier OFFICE.
  // One with a discount is passed over, and the last check compares the refund with the plain
  // buying price. If no order fits, the test fails when the products are read.
  const order = orders.find(
    ({ change_allowed, discount, shippings }) =>
      change_allowed && !discount && shippings[0]!.carrier.name !== 'OFFICE',
  )!;
  const [garment] = order.products;
  // These calls go to the sandbox itself and not through a member's session, so they can be made
  // whoever is signed in in the page.
  const staff = (step: string, body: object) =>
    sandbox.ask(`POST /_sandbox/orders/${order.id}/${step}`, body);
  // Signing in and opening the order belong together: the page has just one member at a time, and
  // the fresh load shows what has happened on the server since.
  const asBuyer = async () => {
    await enter(page, sandbox, 'exchanges');
    await page.goto(`/mis-compras/ordenes/${order.id}`);
  };
  const asSeller = async () => {
    await enter(page, sandbox, 'sales');
    await page.goto(`/mis-ventas/ordenes/${order.id}`);
  };

  await test.step('the buyer shows what is wrong with it', async () => {
    await asBuyer();
    await press('Solicitar cambio');
    await page.getByRole('checkbox', { name: garment!.product.title }).click();
    await press('CONTINUAR');
    await press(/^Razón del cambio/);
    await page.getByRole('radio', { name: 'El producto está en mal estado' }).click();
    await press('Agregar fotos');
    const chooser = page.waitForEvent('filechooser');
    await press('Abrir galería');
    // The path is taken from the folder in which the tests are started, so that has to be the one
    // that contains src.
    await (await chooser).setFiles('src/assets/app/icon.png');
    await expect(text('(1)')).toBeVisible();
    await press('Continuar');
    await press('Ok');
    await expect(text('Recibido - Cambio Solicitado')).toBeVisible();
  });

  await test.step('the staff see it too', async () => {
    await asSeller();
    await expect(text('PENDIENTE DE VERIFICACIÓN')).toBeVisible();
    await staff('exchanges', { punishment: true });
    // The page was loaded before the staff's decision, so the order is opened again to read the
    // new state.
    await asSeller();
    await expect(text('VERIFICADO POR ZOF')).toBeVisible();
  });

  await test.step('the buyer sends it back', async () => {
    await asBuyer();
    await press('Generar etiqueta');
    await choose(/^Provincias/, 'ciudad', /^Ciudad/);
    await choose(/^Localidades/, 'balvanera', /^Balvanera$/);
    await page
      .getByRole('radio', { name: /^Sucursal/ })
      .first()
      .click();
    await press('CONTINUAR');
    // The amount in the middle of the sentence is left open. What counts is that the seller bears
    // the cost of sending it back.
    await expect(text(/^El dinero .* La vendedora asume el costo de envío/)).toBeVisible();
    // While the order is being loaded, the button shows a spinner in place of its text, and doesn't react.
    await expect(text('Ok, Imprimir Etiqueta')).toBeVisible();
    // The download can begin right after the press, so the wait for it has to be there first.
    const label = page.waitForEvent('download');
    await press('Ok, Imprimir Etiqueta');
    expect((await label).suggestedFilename()).toMatch(/^etiqueta-\d+\.pdf$/);
    await expect(page.getByRole('button', { name: 'Cancelar Solicitud de Cambio' })).toBeVisible();
  });

  await test.step('it arrives: the money changes hands', async () => {
    // This time it is the parcel on its way back that arrives, and that completes the exchange.
    await staff('shipments', { status: 'STATUS_RECEIVED' });
    await asSeller();
    await expect(text(/^Completado - Cambio Verificado/)).toBeVisible();
    await asBuyer();
    await expect(text('Completado - Cambio Verificado')).toBeVisible();
    // One record is asked for, so the check needs the newest movement to come first. It has to be
    // the full price of the garment, as a positive value.
    const { body } = await buyer.ask<{ value: number }[]>(
      'GET /users/{user}/financial/records?offset=0&pageSize=1',
    );
    expect(body[0]!.value).toBe(garment!.buying_price);
  });
});
