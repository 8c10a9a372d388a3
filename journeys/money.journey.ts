/*
 * Follows a seller's money from a sale to her account, and checks two pages around it: the long
 * list of movements and the ways to send. The steps of the first test share one balance and need
 * their order, since the withdrawal goes to the account named just before. Sums on the page are
 * compared with what the server says at that moment, not with fixed numbers. The sandbox moves the
 * parcel, the clock and the mails.
 */
import type { BalanceRecord, FinancialRecord } from '../src/base/records/money';
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

test('the money of a sale is released, and goes to the account that the seller names', async ({
  page,
  sandbox,
}) => {
  const { button, press, at, text } = on(page);
  const seller = await sandbox.signIn('movements');
  // The code is read when the page asks for it, since before that the last message could be
  // another one. Both the new account and the withdrawal are confirmed in this way.
  const confirm = async () => {
    await at('Validá tu mail');
    await page.getByLabel('Código').fill((await sandbox.lastMessage()).pin);
    await press('Validar mail');
  };
  // Writes a sum as the pages do, with a dot between the thousands: 25000 becomes "$25.000".
  const pesos = (value: number) => `$${value.toLocaleString('es-AR')}`;
  // Each call asks the server again, while the value kept in before stays as it was at the start.
  const balance = async () => (await seller.ask<BalanceRecord>('GET /users/{user}/financial/totals')).body;
  const before = await balance();
  await enter(page, sandbox, 'movements');

  await test.step('her buyer gets the parcel', async () => {
    await page.goto('/mi-cuenta');
    await expect(text(pesos(before.ready))).toBeVisible();
    const { body: movements } = await seller.ask<FinancialRecord[]>(
      'GET /users/{user}/financial/records?offset=0&pageSize=10',
    );
    // A movement that is still pending leads to the sale whose money can be released.
    const { purchase_order } = movements.find(({ state }) => state === 'PENDING')!;
    const order = `/_sandbox/orders/${purchase_order!.id}`;
    // The order of these calls counts: the parcel arrives, and then ten days pass on the sandbox's
    // clock before the balance is read again.
    await sandbox.ask(`POST ${order}/shipments`, { status: 'STATUS_RECEIVED' });
    await sandbox.ask('POST /_sandbox/clock', { advance: '10d' });
    await sandbox.ask('POST /_sandbox/accounts/movements/withdrawals', { status: 'ACCREDITED' });
    await press('Ver movimientos');
    await expect(text('Retiro de dinero').first()).toBeVisible();
    await press('Volver');
    const { ready } = await balance();
    // The page isn't loaded again from outside. Coming back from the movements has to be enough
    // for it to show the new sum.
    expect(ready).toBeGreaterThan(before.ready);
    await expect(text(pesos(ready))).toBeVisible();
  });

  await test.step('she names another account', async () => {
    await press('Editar medio de cobro');
    await page.getByRole('switch', { name: 'Mercado Pago' }).click();
    await press('SI, CONTINUAR');
    await page.getByLabel('Mail de usuario').fill('mora@zof.test');
    await page.getByLabel(/^Nombre y apellido/).fill('Mora Mueve');
    await page.getByLabel('DNI', { exact: true }).fill('30117987');
    await press('CONFIRMAR');
    await confirm();
    await expect(text(/^Cambiaste tu medio de cobro/)).toBeVisible();
    await press('OK');
    await expect(text('mora@zof.test')).toBeVisible();
    await press('Volver');
  });

  await test.step('she withdraws a part', async () => {
    // The withdrawal goes to the account that is set, so the new one has to be shown first.
    await expect(text('mora@zof.test')).toBeVisible();
    await press('Retirar crédito');
    await page.getByLabel('Monto', { exact: true }).fill('1.500');
    await press('RETIRAR');
    await confirm();
    await expect(text(/^Retiraste \$1\.500/)).toBeVisible();
    await press('OK');
    // The balance is asked for after the withdrawal, so the page has to show the sum that is left.
    await expect(text(pesos((await balance()).ready))).toBeVisible();
    await expect(button('Retiro en proceso')).toBeVisible();
  });

  await test.step('and looks up the sale that it came from', async () => {
    await press('Ver movimientos');
    await expect(text('$-1.500').first()).toBeVisible();
    // This page writes the total with two decimals, so 25000 is "$25.000,00". Adding ",00" works
    // for whole sums, as a fraction would bring its own decimals.
    await expect(text(`${pesos((await balance()).total)},00`)).toBeVisible();
    await page
      .getByRole('button', { name: /^Venta Crédito en cuenta/ })
      .first()
      .click();
    // The heading has to go before "Volver" is pressed. Otherwise the last check could pass
    // without the sale ever having been opened.
    await expect(page.getByRole('heading', { name: 'Movimientos de cuenta', exact: true })).toBeHidden();
    await press('Volver');
    await at('Movimientos de cuenta');
  });
});

test('a long list goes on while somebody keeps scrolling', async ({ page, sandbox }) => {
  const { press, text } = on(page);
  // A browser isn't idle then.
  await page.addInitScript(() => {
    // The function takes the callback and never runs it, as if the browser had no quiet moment. It
    // is put in place before the scripts of each page that is loaded, so it has to be set up ahead
    // of the first visit.
    window.requestIdleCallback = () => 0;
  });
  await enter(page, sandbox, 'movements');
  await page.goto('/mi-cuenta');
  await press('Ver movimientos');
  await expect(text('Retiro de dinero').first()).toBeVisible();
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 600);
  // The further movements have to come even so.
  await expect(text('Bonificación por ventas').first()).toBeVisible();
});

test('a new seller says from where she sends and with whom, and changes it later', async ({
  page,
  sandbox,
}) => {
  const { button, press, text } = on(page);
  // The label of a picker may go on after the name of the field, so its start is enough. The
  // option has to match as a whole, since the search takes just a part of the word.
  const choose = async (field: string, typed: string, name: string) => {
    await press(RegExp(`^${field}`));
    await page.getByRole('textbox', { name: 'Buscar' }).fill(typed);
    await page.getByRole('radio', { name, exact: true }).click();
  };
  const carrier = (name: string) => page.getByRole('switch', { name });
  await enter(page, sandbox, 'newcomer');
  await page.goto('/configuracion/medios-de-envio');
  await choose('Provincias', 'córd', 'Córdoba');
  await choose('Localidades', 'cór', 'Córdoba');
  await page.getByLabel('Código postal').fill('5000');
  await expect(carrier('Oca')).toBeChecked();
  // The carrier is already on, but the street and the number are still empty, so nothing can be
  // saved yet.
  await expect(button('GUARDAR')).toBeDisabled();
  await page.getByLabel('Calle').fill('San Martín');
  await page.getByLabel('Altura').fill('123');
  await press('GUARDAR');
  // The page closes once the data is saved. Loading it again before that could cut the saving off.
  await expect(page.getByRole('heading', { name: 'Medios de envío', exact: true })).toBeHidden();

  await page.goto('/configuracion/medios-de-envio');
  // After a fresh load, the street can't be left over from the typing: it has been kept.
  await expect(page.getByLabel('Calle')).toHaveValue('San Martín');
  await carrier('Correo Argentino').click();
  await press('SI, CONTINUAR');
  // Correo Argentino has just been switched off, and the app answers the attempt to do the same
  // with Oca by a notice.
  await carrier('Oca').click();
  await expect(text(/^Tenés que habilitar al menos/)).toBeVisible();
  await press('Cerrar');
  await button('Ver sucursales').last().click();
  await press('Ver sucursales en el mapa');
  await expect(button(/^Córdoba/).first()).toBeVisible();
  await page.getByText('Volver', { exact: true }).click();
  await press('Volver');
  // The switch was changed but not saved, and the visit to the branches and their map must not
  // have undone it.
  await expect(carrier('Correo Argentino')).not.toBeChecked();
  await press('GUARDAR');
  await expect(page.getByRole('heading', { name: 'Medios de envío', exact: true })).toBeHidden();
});
