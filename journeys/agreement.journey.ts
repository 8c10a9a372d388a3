/*
 * Plays resale agreements through in the browser, once from the reseller's side and once from the
 * supplier's. The page belongs to one member, while requests to `/_sandbox/relations` act for the
 * other party and for the staff. Each step starts from what the one before has left, on the page
 * and in the sandbox, so the steps can't be reordered or run alone. Between them, the tests wait
 * for something visible before they ask the sandbox or go on.
 */
import type { Page } from '@playwright/test';
import { atHome, expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

/**
 * The part of a relation that the tests read: they find it by `status` or `toDecide` and need its
 * `id` for further requests.
 */
interface Row {
  id: number;
  status: string;
  supplier: string;
  /** Whether the staff have to decide how the agreement ends. */
  toDecide: boolean;
}

/**
 * Fills in the reasons for both tests. "Otro" is chosen before the opinion is written. What
 * follows differs, so the callers handle the next dialog themselves.
 */
async function giveReason(page: Page) {
  const { press, field, easy } = on(page);
  await press('Motivos');
  await page.getByRole('radio', { name: 'Otro' }).click();
  await field('Tu opinión').fill('Me mudo');
  await easy();
  await press('Aceptar');
}

test('a reseller takes a supplier: both sign, garments are handed over, they talk, and part', async ({
  page,
  sandbox,
}) => {
  const { press, at, field, button, seen, easy } = on(page);
  // The names of the lists carry a count, as in "PENDIENTES (2)", so a pattern can match the
  // beginning alone.
  const list = (name: RegExp) => page.getByRole('radio', { name }).filter(seen).click();
  const me = await sandbox.signIn('reseller');
  const { body: account } = await me.ask<{ person_id: string }>('GET /users/{user}/stats/private');
  await enter(page, sandbox, 'reseller');
  await page.goto('/zof-pro/mi-panel');

  await test.step('she looks at who was found for her, and takes her', async () => {
    await list(/^PENDIENTES \(2\)/);
    await button('VER SOLICITUD').first().click();
    await at('Vendedor pendiente de aprobación');
    await easy();
    await press('Aceptar');
    await at('Aceptar vendedor');
    await press('Aceptar');
    // The new count shows that the approval has arrived. Only then can the request below find the
    // relation with its new status.
    await expect(page.getByRole('radio', { name: 'ACTIVOS (5)' })).toBeVisible();
  });

  const { body: all } = await sandbox.ask<Row[]>('GET /_sandbox/relations');
  // The supplier just accepted is the one waiting for a contract. Her name finds the card, and the
  // id lets the test act for her.
  const { id, supplier } = all.find(({ status }) => status === 'STATUS_PENDING_CONTRACT')!;
  const card = page.getByText(supplier, { exact: true }).filter(seen);
  await test.step('the agreement, and her signature', async () => {
    await expect(card).toBeVisible();
    await button('FIRMAR ACUERDO').first().click();
    await expect(page.getByText('ACUERDO DE REVENTA')).toBeVisible();
    await easy();
    await press('Acepto el acuerdo');
    // The DNI is the middle part of the person's id: "27-30123456-4" gives "30123456".
    await field('DNI').fill(account.person_id.split('-')[1]!);
    await easy();
    await press('Aceptar');
    await expect(button('VER ACUERDO').first()).toBeVisible();
  });
  // Takes a step as the supplier, who has no page open in this test.
  const other = (step: string) =>
    sandbox.ask(`POST /_sandbox/relations/${id}/steps`, { step, as: 'supplier' });
  await other('sign');
  await other('dispatch');

  await test.step('the garments are there', async () => {
    await list(/^ACTIVOS/);
    // The list that was open before has only one such button: two mean that the new list is there.
    await expect(button(/Confirmar recepción/)).toHaveCount(2);
    await button(/Confirmar recepción/)
      .first()
      .click();
    await expect(page.getByText(`El vendedor ${supplier} indicó`)).toBeVisible();
    await easy();
    await press('Aceptar');
    // From two buttons down to one: the receipt is confirmed for this supplier, and the other
    // delivery still waits.
    await expect(button(/Confirmar recepción/)).toHaveCount(1);
  });

  await test.step('they talk', async () => {
    await button(/^Chat/).first().click();
    await field('Tu mensaje').fill('Llegaron todas, gracias!');
    await press('Enviar');
    await expect(page.getByText('Llegaron todas, gracias!')).toBeVisible();
    // Sent while the chat is open. The page isn't reloaded, so the answer has to appear by itself.
    await sandbox.ask(`POST /_sandbox/relations/${id}/messages`, { from: 'supplier', comment: 'Qué bueno!' });
    await expect(page.getByText('Qué bueno!')).toBeVisible();
    await easy();
    await page.goBack();
  });

  await test.step('she wants to end it: that is for the staff to decide', async () => {
    await button('Terminar acuerdo').first().click();
    await giveReason(page);
    await press('Aceptar');
    await at('UPS! Tenés un acuerdo activo');
    await press('Aceptar');
    // Decides for the staff. Until then her request is only pending, so the card is looked for
    // under "FINALIZADOS" afterwards.
    await sandbox.ask(`POST /_sandbox/relations/${id}/disputes`, { end: true });
    await list(/^FINALIZADOS/);
    await expect(card).toBeVisible();
  });
});

test('a supplier reports a delivery, ends her agreement, and leaves the programme', async ({
  page,
  sandbox,
}) => {
  const { press, at, field, button, seen, easy } = on(page);
  await enter(page, sandbox, 'supplier');
  await page.goto('/zof-pro/mi-panel');
  await press('INFORMAR ENTREGA DE PRENDAS');
  await field('Cantidad de prendas').fill('12');
  // Typed key by key, unlike the quantity, so that the field receives each digit as from a
  // keyboard. The day comes first.
  await field('Fecha de entrega').pressSequentially('30122026');
  await easy();
  await press('Aceptar');
  await expect(button('INFORMAR ENTREGA DE PRENDAS')).toHaveCount(0);

  await test.step('she looks for what was said before, and keeps her place', async () => {
    await button(/^Chat/).nth(1).click();
    const list = button('Abrir Lista de prendas.pdf');
    // With the mouse wheel, because the list stays where it is only if the user herself has scrolled it.
    await list.hover();
    // A negative distance scrolls up, towards the older messages.
    await page.mouse.wheel(0, -2000);
    await expect(button('Cargar mensajes anteriores')).toBeInViewport({ ratio: 1 });
    await press('Cargar mensajes anteriores');
    // Waits until an older message is in the page, though perhaps out of sight. Checked earlier,
    // the place would be that from before the loading.
    await expect(page.getByRole('button', { name: 'Abrir foto o video' })).toBeAttached();
    await expect(list).toBeInViewport();
    // The older messages belong above the document, so the top of the list has to be out of view
    // now.
    await expect(button('Cargar mensajes anteriores')).not.toBeInViewport();
    await page.goBack();
  });

  // The same path is taken three times with three outcomes: the staff must decide, a request is
  // already pending, and she has left.
  const leave = async () => {
    await page.getByRole('tab', { name: 'Mi perfil' }).filter(seen).last().click();
    await press('Quiero darme de baja');
    await giveReason(page);
    await press('Quiero darme de baja');
  };
  await test.step('while an agreement binds her the staff decide', async () => {
    await leave();
    await at('Terminar acuerdo con el revendedor');
    await expect(page.getByText(/^Tenés acuerdos vigentes/)).toBeVisible();
    await press('Aceptar');
    await leave();
    await at('Solicitud pendiente');
    await press('OK');
  });
  const { body: all } = await sandbox.ask<Row[]>('GET /_sandbox/relations');
  // Read after the step above, because her request to leave is what puts an agreement before the
  // staff.
  const { id } = all.find(({ toDecide }) => toDecide)!;
  await sandbox.ask(`POST /_sandbox/relations/${id}/disputes`, { end: true });

  await test.step('then she can go, and begin anew', async () => {
    // Opens the panel anew, so that it loads the state after the staff's decision.
    await page.goto('/zof-pro/mi-panel');
    await leave();
    await at('Baja exitosa');
    await press('Aceptar');
    await atHome(page);
    await page.goto('/zof-pro/mi-panel');
    await expect(button('SOLICITAR UN REVENDEDOR')).toBeVisible();
  });
});
