/*
 * Tries out on the app's kit page how photos, embedded web pages and new tabs behave in a browser.
 * A JPEG made on the spot goes in through the file chooser, and the prepared photo is read back
 * from the page to check its size and metadata. The later steps watch the messages that pass
 * between the app, an iframe and a popup. All steps stay on one page, so the crop works on the
 * photo prepared before it.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { expect, test } from './support';
import { on } from './support/on';

/** A photo as phones save it: landscape, with metadata that tell how to rotate it, and the make of the phone. */
const taken = () =>
  sharp({ create: { width: 2400, height: 1800, channels: 3, background: 'salmon' } })
    .withMetadata({ orientation: 6 })
    .withExifMerge({ IFD0: { Make: 'Un teléfono' } })
    .jpeg()
    .toBuffer();

/** The photo on the page, as the app would upload it. */
async function photo(page: Page) {
  const address = await page.getByAltText('La foto lista').getAttribute('src');
  // The photo is fetched inside the page, because an address such as a blob can be read only
  // there. Its bytes travel to Node as a plain list of numbers, which becomes a buffer again
  // below.
  const content = await page.evaluate(
    async (uri) => [...new Uint8Array(await (await fetch(uri)).arrayBuffer())],
    address!,
  );
  return sharp(Buffer.from(content)).metadata();
}

test('a photo, a web page and a browser tab do in a browser what they do on a phone', async ({ page }) => {
  const { press } = on(page);
  await page.goto('/_kit');

  await test.step('a photo becomes one for a product, without what the camera noted', async () => {
    // The wait begins before the press, since a chooser that opens during the press would
    // otherwise be missed.
    const chooser = page.waitForEvent('filechooser');
    await press('Elegir fotos');
    await (await chooser).setFiles({ name: 'remera.jpg', mimeType: 'image/jpeg', buffer: await taken() });
    // Orientation 6 stands for a quarter turn, so the 2400 × 1800 photo is 1800 × 2400 when
    // upright. Scaled to a height of 1250 its width is 937.5, rounded to 938. Had the rotation
    // been ignored, the width would be the larger number.
    await expect(page.getByText(/^remera.jpg: 938 × 1250/)).toBeVisible();
    await press('Preparar para publicar');
    // The shape changes here too: at a width of 800 the whole photo would be about 1066 high, so
    // part of the height has to go.
    await expect(page.getByText('Quedó de 800 × 1000')).toBeVisible();
    expect(await photo(page)).toMatchObject({ format: 'jpeg', width: 800, height: 1000 });
    // The make of the phone was written into the EXIF data, so it is gone if the whole block is.
    expect((await photo(page)).exif).toBeUndefined();
  });

  await test.step('the user chooses the part that is kept', async () => {
    await press('Recortar');
    await press('Listo');
    await expect(page.getByText('Mové y ampliá la foto')).toBeHidden();
    // Accepting the crop as it is offered must still give the size for a product.
    expect(await photo(page)).toMatchObject({ width: 800, height: 1000 });
  });

  await test.step('a page follows its links, but for those that lead to the app', async () => {
    const inside = page.frameLocator('iframe');
    await press('Página ayuda');
    await inside.getByRole('link', { name: '¿Cómo aplico un descuento?' }).click();
    await expect(inside.getByRole('heading', { name: '¿Cómo aplico un descuento?' })).toBeVisible();
    await inside.getByRole('link', { name: 'Escribinos' }).click();
    await expect(page.getByText(/^Para la app: .*nueva-consulta/)).toBeVisible();
    // One step back reaches the first page again, so the link meant for the app has left the frame
    // where it was.
    await press('Página anterior');
    await expect(inside.getByRole('heading', { name: '¿En qué te ayudamos?' })).toBeVisible();
  });

  await test.step('a page and the app talk', async () => {
    const inside = page.frameLocator('iframe');
    await press('Página propia');
    await inside.getByRole('button', { name: 'Saludar a la app' }).click();
    await expect(page.getByText('Hola, app')).toBeVisible();
    await press('Saludar a la página');
    await expect(inside.getByText('Hola, página')).toBeVisible();
  });

  await test.step('the app knows whether the user left a tab, or came back by a link in it', async () => {
    const openTab = async () => {
      // The press and the wait start together, because the popup may open before the press has
      // finished.
      const [tab] = await Promise.all([page.waitForEvent('popup'), press('Abrir pestaña')]);
      await tab.waitForLoadState();
      return tab;
    };
    await (await openTab()).close();
    await expect(page.getByText('La cerraste')).toBeVisible();
    // The test does not close this tab. The app has to tell from the message, not from the
    // closing, that the user came back.
    await (await openTab()).evaluate(() => (opener as Window).postMessage('/productos', '*'));
    await expect(page.getByText('Volviste por un enlace')).toBeVisible();
  });
});
