/*
 * Walks through the shop as a guest who looks around, searches and filters, and as a member who
 * keeps a favourite. The guest's journey runs on one page, so each step starts from the list and
 * the filters that the step before left behind. Both end at the favourite button, which leads the
 * guest to the sign-in and the member to her list.
 */
import { expect, test } from './support';
import { enter } from './support/enter';

test('a guest finds a cheap dress by looking around, and signs in to keep it', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Recién llegados' })).toBeVisible();

  await test.step('rows load as they come into view', async () => {
    // The wheel turns whatever lies under the mouse, so the mouse has to be over the rows first.
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 900);
    const dresses = page.getByRole('heading', { name: 'Un vestido para cada plan' });
    await dresses.scrollIntoViewIfNeeded();
    await expect(page.getByRole('button', { name: /^Vestido.*talle/ }).first()).toBeVisible();
  });

  await test.step('a search, in another order, for a child', async () => {
    await press('Buscar');
    await page.getByRole('textbox').fill('vestido');
    await page.keyboard.press('Enter');
    await press('Ordenar: Destacados');
    await page.getByRole('radio', { name: 'Menor precio' }).click();
    const products = page.getByRole('button', { name: /talle/ }).filter({ visible: true });
    // A locator is looked up anew at each use, so after a filter this means the first product of
    // the new list. Scrolling to the ninth product takes it out of view; seeing it again proves
    // that the list went back to its top.
    const cheapest = products.first();
    await expect(cheapest).toBeInViewport();
    await products.nth(8).scrollIntoViewIfNeeded();
    await expect(cheapest).not.toBeInViewport();
    await press('Filtrar');
    await page.getByRole('radio', { name: 'Mujer' }).click();
    await press('Aplicar filtros');
    await expect(cheapest).toBeInViewport();
    await press('Filtrar');
    await page.getByRole('radio', { name: 'Kids' }).click();
    await press('Aplicar filtros');
    await expect(page.getByRole('button', { name: 'Filtrar (1)' })).toBeVisible();
    // Accepts sizes such as `talle 10` or `talle 3-6 meses`, but not `talle M`.
    await expect(
      page.getByRole('button', { name: /^Vestid.*talle (\d+|\d-\d meses)$/ }).first(),
    ).toBeVisible();
  });

  await press(/^Agregar a favoritos/);
  await expect(page.getByRole('heading', { name: 'Ya tenés cuenta?' })).toBeVisible();
});

test('a member keeps a product from the home page among her favourites', async ({ page, sandbox }) => {
  await enter(page, sandbox, 'buyer');
  await page.goto('/');
  const product = page.getByRole('button', { name: /talle/ }).first();
  const name = (await product.getAttribute('aria-label'))!;
  await page
    .getByRole('button', { name: /^Agregar a favoritos/ })
    .first()
    .click();
  // Without `exact`, `VER` would also match `Volver`, because names are then compared by part and
  // without regard to case.
  await page.getByRole('button', { name: 'VER', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Mis Favoritos' })).toBeVisible();
  await expect(page.getByRole('button', { name }).filter({ visible: true }).first()).toBeVisible();
});
