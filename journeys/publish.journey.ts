/*
 * Follows a dress from three photos to the guest who finds it for sale. The seller goes through
 * the form in one page, the approval is given through the sandbox, and a page without her session
 * then searches for the product. What she enters on the way is what the guest looks for: category,
 * brand, price and discount. In between, the connection and the session break off, and the draft
 * has to outlive both.
 */
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';
import { photo } from './support/photo';

test('a seller publishes from photos to the result, the staff approve, and a guest finds the product', async ({
  page,
  context,
  sandbox,
  browser,
}) => {
  const { seen, button, press, at, field } = on(page);
  await enter(page, sandbox, 'seller');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Vender' }).click();

  await test.step('photos: the second becomes the main one, and is cut', async () => {
    const chooser = page.waitForEvent('filechooser');
    await press('Abrir galería');
    await (await chooser).setFiles([await photo('salmon'), await photo('teal'), await photo('gold')]);
    await at('Editá tus fotos');
    // The photos are named by position, so a name cannot tell whether one has moved. The address
    // of the teal photo can: after the drag it has to belong to 'La foto 1'.
    const teal = await page.getByRole('img', { name: 'La foto 2' }).getAttribute('src');
    // On a slow machine the long press may be recognised too late. Then try again, as a user would.
    await expect(async () => {
      // The position is measured anew in each attempt, as an earlier one may have moved the photo.
      const { x, y } = (await page.getByRole('img', { name: 'La foto 2' }).boundingBox())!;
      await page.mouse.move(x + 50, y + 50);
      await page.mouse.down();
      // The pointer rests here so that the press counts as a long one, which is what starts the
      // drag.
      await page.waitForTimeout(500);
      // The pointer goes up by 200 pixels: with the photo's top at 400 it moves from 450 to 250.
      // Five steps give the page a movement to follow instead of a single jump.
      await page.mouse.move(x + 50, y - 150, { steps: 5 });
      await page.mouse.up();
      await expect(page.getByRole('img', { name: 'La foto 1' })).toHaveAttribute('src', teal!, {
        timeout: 500,
      });
    }).toPass();
    await press('Recortar la foto 1');
    await press('Listo');
    await expect(button('Deshacer el recorte de la foto 1')).toBeVisible();
    await press('CONTINUAR');
  });

  await test.step('what it is', async () => {
    await at('Qué categoría es?');
    // Each name answers one question of the form, so their order is that of the questions.
    for (const name of ['Mujer', 'Ropa', 'Vestidos', 'Alma Sur', 'Como nuevo', 'M']) await press(name);
    await at('Taggea tu producto');
    // 'all' takes the buttons that are there at this moment and does not wait for more, so the
    // heading above has to be awaited first.
    for (const tags of await button(/^Busca tags como/).all()) {
      await tags.click();
      await page.getByRole('checkbox').filter(seen).first().click();
      await press(/^Cerrar/);
    }
    await press('CONTINUAR');
    await page.getByRole('checkbox', { name: 'Azul' }).filter(seen).click();
    await field('Descripción').fill('Vestido de lino que llega a la rodilla');
    await press('CONTINUAR');
    await field('Precio original').fill('25000');
    await field('Precio de venta').fill('15000');
    await press('CONTINUAR');
  });

  await test.step('the connection breaks, then her session ends, and nothing is lost', async () => {
    await at('Revisá y publicá');
    // From 25000 to 15000 is 10000 less, which is 40% of the original price.
    await expect(page.getByText('40%OFF')).toBeVisible();
    await context.setOffline(true);
    await press('PUBLICAR');
    await expect(page.getByText(/^No se pudo cargar tu producto/)).toBeVisible();
    // The connection returns before the next attempt, which is to fail for another reason: the
    // session.
    await context.setOffline(false);
    await press('OK');
    // The session ends on the server while the form stays open, so the app finds out only when she
    // publishes.
    await sandbox.ask('POST /_sandbox/sessions/end', { username: 'carla.ruiz' });
    await press('PUBLICAR');
    await press('Ingresá');
    await field('Mail o apodo').fill('carla.ruiz');
    await field('Contraseña').fill('zofzof123');
    await press('Ingresar');
    // She does not press 'PUBLICAR' again: after the sign-in, the publishing goes on by itself.
    await at('Recibimos tu producto!');
  });

  const { body: waiting } = await sandbox.ask<{ id: number }[]>('GET /_sandbox/products');
  // The newest product is taken to have the highest id: of 41, 57 and 43 it would be 57.
  const id = Math.max(...waiting.map((product) => product.id));
  await sandbox.ask(`POST /_sandbox/products/${id}/approvals`);

  await test.step('a guest finds it', async () => {
    const guest = await browser.newPage({ baseURL: sandbox.url });
    await guest.goto('/');
    await guest.getByRole('button', { name: 'Buscar' }).click();
    await guest.getByRole('textbox').fill('vestido alma sur');
    await guest.keyboard.press('Enter');
    await guest.getByRole('button', { name: /^Ordenar/ }).click();
    // Other dresses of the brand may bear the same name and price. With the newest first, the
    // first match is the one just approved.
    await guest.getByRole('radio', { name: 'Más nuevos' }).click();
    await guest
      .getByRole('button', { name: /^Vestido Alma Sur.*\$15\.000/ })
      .first()
      .click();
    await expect(guest.getByText('40% OFF').filter(seen)).toBeVisible();
    await guest.close();
  });
});
