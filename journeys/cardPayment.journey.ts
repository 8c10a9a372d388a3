/*
 * Buys a product with a card in a real browser, against a sandbox server that the tests can slow
 * down and question. The first test holds the payment back, leaves the page in the middle of it,
 * and then counts the charges on the server. The second pays with a new card and afterwards with
 * the kept one, so its second step needs the first to have gone through. payByCard takes over
 * where buyAtOnce ends, at the choice of the ways to pay.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';
import { buyAtOnce } from './support/buyAtOnce';
import { enter } from './support/enter';
import { on } from './support/on';

/** Pays with a new card, from the choice of the ways to pay on. */
async function payByCard(page: Page) {
  const { press } = on(page);
  // The press of "Continuar" belongs to every value: the next label is looked for only after this
  // one has been submitted.
  const fill = async (label: string, text: string) => {
    await page.getByLabel(label).fill(text);
    await press('Continuar');
  };
  await press(/^Tarjeta de débito/);
  await press('Nueva tarjeta');
  await fill('Número de tarjeta', '4500120000001111');
  await fill('Nombre y apellido', 'Julia Paz');
  await fill('Fecha de expiración', '0739');
  await fill('Código de seguridad', '123');
  await fill('Número de documento del titular', '12345678');
  await page.getByRole('radio', { name: /^3 cuotas/ }).click();
  await press('Confirmar');
}

test('a buyer whose app closes while her card is charged doesn’t pay a second time', async ({
  page,
  sandbox,
}) => {
  const { press, text } = on(page);
  await enter(page, sandbox, 'buyer');
  await buyAtOnce(page, sandbox);
  // The rule has to be in place before the card is confirmed. It applies to one request, and the
  // DELETE further down ends the wait, so the test doesn't sit it out.
  const held = { path: '*/groups/confirms', payAfter: 600_000, times: 1 };
  await sandbox.ask('POST /_sandbox/rules', held);
  // The wait starts before the payment, because a request that goes out earlier would be missed.
  // It is awaited before the page is left, or the confirmation might never be sent.
  const sent = page.waitForRequest('**/groups/confirms');
  await payByCard(page);
  await sent;

  // The same product is still in the shop, so she could buy it again.
  await page.goto('/mis-compras');
  await press(/^El pago de tu compra \d+ todavía no llegó/);
  await expect(text('TU PAGO TODAVÍA NO LLEGÓ')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pagar', exact: true })).toBeDisabled();

  await sandbox.ask('DELETE /_sandbox/delays/payments');
  await expect(text('En proceso - Preparando')).toBeVisible();
  // The page alone can't show a double payment, so the server is asked. A length of 1 rules out
  // both a lost charge and a second one.
  const { body: charges } = await sandbox.ask<unknown[]>('GET /_sandbox/charges');
  expect(charges).toHaveLength(1);
});

test('a buyer pays with a new card, and the next time with the same one, which was kept', async ({
  page,
  sandbox,
}) => {
  const { press } = on(page);
  const fill = async (label: string, text: string) => {
    await page.getByLabel(label).fill(text);
    await press('Continuar');
  };
  await enter(page, sandbox, 'buyer');

  await test.step('types a new card and pays in three instalments', async () => {
    await buyAtOnce(page, sandbox);
    await payByCard(page);
    await expect(page.getByRole('heading', { name: 'Compra exitosa' })).toBeVisible();
    await expect(page.getByText(/^Orden Nro: \d+$/)).toBeVisible();
  });

  await test.step('finds the card again, mistypes its code, thinks about the instalments and pays', async () => {
    await buyAtOnce(page, sandbox);
    await press(/^Tarjeta de débito/);
    await press('**** 1111');
    // 302 isn't the code that payByCard typed for this card. The refusal has to leave the card
    // usable: after "OK", the right code 123 leads on to the instalments.
    await fill('Código de seguridad', '302');
    await expect(page.getByText('Revisa el código de seguridad')).toBeVisible();
    await press('OK');
    await fill('Código de seguridad', '123');
    await expect(page.getByRole('radio', { name: /^1 cuota/ })).toBeVisible();
    // Going back from the instalments ends at the list of cards, so the card is chosen and its
    // code typed once more.
    await page.goBack();
    await press('**** 1111');
    await fill('Código de seguridad', '123');
    await page.getByRole('radio', { name: /^1 cuota/ }).click();
    await press('Confirmar');
    await expect(page.getByRole('heading', { name: 'Compra exitosa' })).toBeVisible();
  });
});
