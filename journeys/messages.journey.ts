/*
 * Sends a question and its answer between two members who use the same page one after the other.
 * The question is asked through the server, before the seller opens the app, so her bell already
 * has something to show. Each side then comes by a notification, answers, and goes back to a list
 * that has to have changed.
 */
import { expect, test } from './support';
import { enter } from './support/enter';

test('a question reaches its seller by the bell, and the answer comes back the same way', async ({
  page,
  sandbox,
}) => {
  const seller = await sandbox.signIn('carriers-all');
  // The list is that of this seller, so the question about its first product goes to her.
  const [product] = (await sandbox.ask<{ id: number }[]>(`GET /products/${seller.id}/user`)).body;
  const buyer = await sandbox.signIn('newcomer');
  await buyer.ask(`POST /products/${product!.id}/comments`, { comment: 'Entra un talle 42?' });
  const bell = page.getByRole('tab', { name: /Notificaciones/ });
  // The text has to appear in the conversation before the test goes on, so that going back doesn't
  // overtake the sending.
  const write = async (text: string) => {
    await page.getByLabel('Tu respuesta').fill(text);
    await page.getByRole('button', { name: 'Enviar' }).click();
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  };

  await enter(page, sandbox, 'carriers-all');
  await page.goto('/');
  await expect(bell).toContainText('1');
  await bell.click();
  await page.getByRole('button', { name: /^Te hicieron una pregunta/ }).click();
  await page.getByRole('button', { name: /Entra un talle 42\?$/ }).click();
  await write('Sí, es amplio');
  await page.goBack();
  // The list still shows the questions without an answer, and this one has just got hers, so it
  // must be gone.
  await expect(page.getByRole('radio', { name: /Por responder/, checked: true })).toBeVisible();
  await expect(page.getByRole('button', { name: /Sí, es amplio$/ })).toHaveCount(0);
  await page.goBack();
  await expect(bell).not.toContainText('1');

  // Now the buyer signs in on the same phone.
  await enter(page, sandbox, 'newcomer');
  await page.goto('/notificaciones');
  await page.getByRole('button', { name: /^Respondieron tu pregunta/ }).click();
  // Opening the list leaves the answer unread. It is reading the conversation that takes the
  // number from 1 to 0.
  await expect(page.getByRole('radio', { name: '1 No Leídos' })).toBeVisible();
  await page.getByRole('button', { name: /Sí, es amplio$/ }).click();
  await write('Genial, gracias');
  await page.getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByRole('radio', { name: '0 No Leídos' })).toBeVisible();
});
