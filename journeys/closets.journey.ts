/*
 * Walks from one closet by way of a product to another closet, changes what is shown there, and
 * goes back. The label of the ninth product, read on the way out, is the mark by which the first
 * closet is recognised at the end.
 */
import { expect, test } from './support';
import { enter } from './support/enter';

test('from closet to closet and back: each is found as it was left', async ({ page, sandbox }) => {
  await enter(page, sandbox, 'buyer');
  const { id } = await sandbox.signIn('popular');
  // Hidden elements can have the same name, and first() would take one of them if they weren't
  // filtered out.
  const first = (role: 'button' | 'tab', name: string | RegExp) =>
    page.getByRole(role, { name }).filter({ visible: true }).first();
  await page.goto(`/zudevovo/id/${id}`);

  await first('tab', /Favoritos$/).click();
  const products = page.getByRole('button', { name: /, talle / }).filter({ visible: true });
  await products.nth(8).scrollIntoViewIfNeeded();
  const name = (await products.nth(8).getAttribute('aria-label'))!;
  await products.nth(8).click();
  await first('button', /^Vestidor de/).click();

  await test.step("another closet's products, narrowed to one size", async () => {
    await first('button', 'Filtrar').click();
    await page.getByRole('checkbox').filter({ visible: true }).first().click();
    await first('button', 'Aplicar filtros').click();
    await first('button', 'Sobre mí').click();
    await expect(page.getByRole('heading', { name: 'Últimas calificaciones' })).toBeVisible();
    await first('button', /^\d+ productos$/).click();
    await expect(first('button', 'Filtrar')).toBeVisible();
  });

  // One step leads back to the product, the next to the first closet. The filter and the change to
  // "Sobre mí" must not count as steps of their own.
  await page.goBack();
  await page.goBack();
  await expect(first('button', name)).toBeInViewport();
});
