/*
 * Visits the page of a product twice, as a guest and as a buyer. The guest types a question, and
 * the text has to survive a trip to the sign-in page and another to a listing. The buyer asks,
 * offers, looks up the shipping cost and fills her cart, in steps that follow each other on the
 * same page. Both tests pick their product from the sandbox by the same conditions.
 */
import type { ProductSearch } from '../src/base/records/product';
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

type Sandbox = Parameters<typeof enter>[1];

/** A product with several photos and no offers yet, whose seller accepts offers. */
async function findProduct(sandbox: Sandbox) {
  const { body } = await sandbox.ask<ProductSearch>('GET /products?pageSize=200');
  // The tests rest on these conditions: the viewer needs a second photo to move to, and the buyer
  // has to be able to offer. If none of the products fits, there is nothing to take an id from,
  // and the test stops right there.
  return body.items.find(
    ({ user, offers, secondary_images: photos }) =>
      user.type === 'ROLE_PREMIUM' && !user.promotion && !offers.length && photos.length > 0,
  )!;
}
test('a guest comes by a link, looks closely, and keeps what she typed while she signs in and looks around', async ({
  page,
  sandbox,
}) => {
  const { press } = on(page);
  const { id, title } = await findProduct(sandbox);
  await page.goto(`/producto/id/${id}`);
  await expect(page.getByRole('heading', { name: title })).toBeVisible();

  await press('Ampliar foto 1');
  const viewer = page.getByRole('dialog');
  // The viewer shows the position and the number of photos, such as '1/4'. The pattern allows one
  // digit for the number, so the product must have fewer than ten.
  await expect(viewer.getByText(/^1\/\d$/)).toBeVisible();
  await viewer.getByRole('button', { name: 'Siguiente' }).click();
  await expect(viewer.getByText(/^2\/\d$/)).toBeVisible();
  // The viewer has to close before the field on the page below can be used.
  await page.keyboard.press('Escape');

  const question = page.getByRole('textbox', { name: 'Tu comentario' });
  await question.fill('Tiene bolsillos?');
  await press('Enviar');
  await expect(page.getByRole('heading', { name: 'Ya tenés cuenta?' })).toBeVisible();
  await page.goBack();
  // The question was never sent, so the text can only come from what the app itself has kept.
  await expect(question).toHaveValue('Tiene bolsillos?');

  await page.getByRole('button', { name: 'Ver todo' }).last().click();
  await expect(page.getByRole('button', { name: 'Filtrar (1)' })).toBeVisible();
  await press('Volver');
  await expect(question).toHaveValue('Tiene bolsillos?');
});

test('a buyer asks, offers, learns what the shipping costs, and fills her cart', async ({
  page,
  sandbox,
}) => {
  const { press } = on(page);
  const { id, title, selling_price: price } = await findProduct(sandbox);
  const other = await sandbox.signIn('buyer');
  // This comment is there before the page opens, and its text appearing later tells that the
  // comments have loaded.
  await other.ask(`POST /products/${id}/comments`, { comment: 'Es de algodón?' });
  await enter(page, sandbox, 'newcomer');
  await page.goto(`/producto/id/${id}`);

  await test.step('asks', async () => {
    const question = page.getByRole('textbox', { name: 'Tu comentario' });
    // Only the first attempt is to fail. It brings up the dialog, and the second attempt then
    // sends the same text without typing it again.
    await sandbox.ask('POST /_sandbox/rules', {
      path: '/products/*/comments',
      method: 'POST',
      status: 400,
      times: 1,
    });
    await question.fill('Tiene bolsillos?');
    // The button is disabled while the comments load, and Tab passes over a disabled button. They begin to load when
    // the field scrolls into view, so a button that is enabled may still be disabled a moment later.
    await expect(page.getByText('Es de algodón?')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Enviar', exact: true })).toBeEnabled();
    await question.press('Tab');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('dialog')).toBeFocused();
    await page.keyboard.press('Escape');
    // The focus returns to the field, not to the button that was pressed, so she can change her
    // question at once.
    await expect(question).toBeFocused();
    await press('Enviar');
    await expect(page.getByText('Tiene bolsillos?')).toBeVisible();
  });

  await test.step('offers', async () => {
    await press('Ofertar');
    await page.getByRole('textbox', { name: 'Oferta' }).fill(String(price - 100));
    await press('OFERTAR');
    await expect(page.getByText('Oferta pendiente de')).toBeVisible();
    await press('OK');
    // One offer is all she can make for now: the button changes its name and no longer works.
    await expect(page.getByRole('button', { name: 'Ofertaste' })).toBeDisabled();
  });

  await test.step('learns the cost of shipping', async () => {
    await press(/^Envíos a todo el país/);
    await page.getByRole('textbox', { name: 'Código postal' }).fill('1425');
    await press('CALCULAR COSTO');
    // The postal code is part of the button's name, which ties the cost to the code just typed.
    await expect(page.getByRole('button', { name: /Costo de envío CP: 1425/ })).toBeVisible();
  });

  await test.step('fills her cart', async () => {
    await press('AGREGAR');
    const sheet = page.getByRole('dialog');
    await expect(sheet.getByText(title)).toBeVisible();
    await sheet.getByRole('button', { name: 'IR AL CARRITO' }).click();
    await expect(page.getByRole('heading', { name: 'NUEVO!' })).toBeVisible();
    await press('OK');
    await expect(page.getByRole('checkbox', { name: 'Seleccionar todos' })).toBeVisible();
    // Going back from the cart shows whether the product's page has learned of the change:
    // 'AGREGAR' has given way to another button.
    await page.goBack();
    await expect(page.getByRole('button', { name: 'EN TU CARRITO!' })).toBeVisible();
  });
});
