/*
 * Checks what a member sees when something comes between her and the app: maintenance, a newer
 * version, a failing server, a lost connection and a question about her opinion. The first test
 * causes each trouble through the sandbox or the browser context and gets past it before the next,
 * so that one message does not cover another. The second goes through the opinion dialog alone.
 */
import { atHome, expect, test } from './support';
import { enter } from './support/enter';

/**
 * Runs inside the page and sends the event that a browser sends when a tab is hidden or shown. The
 * tests need it after each change of the heartbeat, to have the app take notice.
 */
const back = () => document.dispatchEvent(new Event('visibilitychange'));

test('whatever happens to the server or the network, a member is told and goes on', async ({
  page,
  context,
  sandbox,
}) => {
  await enter(page, sandbox, 'buyer');
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  await page.goto('/');
  await atHome(page);

  // Both values are set together, so once maintenance is over there is still a notice to put off
  // with 'Más tarde'.
  await sandbox.ask('PATCH /_sandbox/heartbeat', {
    'maintainance-app': true,
    'recommended-app-version': '99.0',
  });
  await page.evaluate(back);
  await expect(page.getByText('Volvé a intentar en un rato.')).toBeVisible();
  await sandbox.ask('PATCH /_sandbox/heartbeat', { 'maintainance-app': false });
  await page.evaluate(back);
  await expect(page.getByText('Volvé a intentar en un rato.')).toBeHidden();
  await page.getByRole('button', { name: 'Más tarde' }).click();

  // The failure is asked for once only, as the test opens the same tab again at its end.
  await sandbox.ask('POST /_sandbox/rules', { path: '/users/*/stats/private', status: 503, times: 1 });
  await tab('Comprar');
  await expect(page.getByText('Ups! Parece que hay un problema en nuestros servidores')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await context.setOffline(true);
  await expect(page.getByText('UPS! Parece que no hay internet')).toBeVisible();
  // The toast slides in from the right. That must not make the page wider, or dialogs would be off centre.
  expect(await page.evaluate(() => innerWidth)).toBe(390);
  await tab('Home');
  // The connection has to be back before the retry, or the button would not go away.
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await expect(page.getByRole('button', { name: 'Reintentar' })).toBeHidden();
  await tab('Comprar');
});

test('a member who is asked for her opinion hears each step of the dialog', async ({ page, sandbox }) => {
  await enter(page, sandbox, 'buyer', { actionsCounter: 5 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Muy poco' }).click();
  // Focus on the dialog makes a screen reader say its name, so each new step has to take the
  // focus.
  await expect(page.getByRole('dialog', { name: 'Qué es lo que no te convence?' })).toBeFocused();
  await page.getByRole('radio', { name: 'Otro' }).click();
  await page.getByRole('textbox', { name: 'Comentario' }).fill('No encuentro mis compras');
  await page.getByRole('button', { name: 'ENVIAR' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
});
