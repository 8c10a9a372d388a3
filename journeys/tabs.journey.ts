/*
 * Uses two tabs of one browser context, which share their storage, to show that a sign-in and a
 * sign-out in one reach the other. The first tab signs in, the second signs out, and the first
 * must then ask for a sign-in again. At the end a search followed at once by a reload shows that
 * the last change isn't lost.
 */
import type { ProductSearch } from '../src/base/records/product';
import { atHome, expect, test } from './support';

test('the tabs of a browser share a sign-in and a sign-out, and what was done last is kept', async ({
  page,
  context,
  sandbox,
}) => {
  const [product] = (await sandbox.ask<ProductSearch>('GET /products?pageSize=1')).body.items;
  const accounts =
    await sandbox.ask<{ key: string; username: string; password: string }[]>('GET /_sandbox/accounts');
  const { username, password } = accounts.body.find(({ key }) => key === 'buyer')!;
  const other = await context.newPage();
  await other.goto(`/producto/id/${product!.id}`);
  const title = other.getByRole('heading', { name: product!.title });
  await expect(title).toBeVisible();

  await page.bringToFront();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await page.getByRole('button', { name: 'Ingresá' }).click();
  await page.getByLabel('Mail o apodo').fill(username);
  await page.getByLabel('Contraseña', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Ingresar', exact: true }).click();
  await atHome(page);

  await other.bringToFront();
  // The sign-in in the other tab must leave this tab on the product it was showing.
  await expect(title).toBeVisible();
  await other.getByRole('button', { name: 'Volver' }).click();
  await other.getByRole('tab', { name: 'Perfil' }).click();
  // This tab never signed in itself: that it offers `Salir` proves that it took over the sign-in.
  await other.getByRole('button', { name: 'Salir' }).click();
  await other.getByRole('button', { name: 'SALIR', exact: true }).click();
  await atHome(other);

  await page.bringToFront();
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await expect(page.getByRole('heading', { name: 'Ya tenés cuenta?' })).toBeVisible();
  // Looks through the whole storage, not one key, so the name may not remain in any stored value.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(username);

  // The member reloads the page right after a search: the search must be stored all the same.
  await page.goto('/');
  await page.getByRole('button', { name: 'Buscar' }).click();
  await page.getByRole('textbox').fill('abrigo');
  await page.keyboard.press('Enter');
  await page.reload();
  await page.getByRole('button', { name: 'Buscar' }).click();
  await expect(page.getByRole('button', { name: 'abrigo' })).toBeVisible();
});
