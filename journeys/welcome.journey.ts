/*
 * Leads a newcomer through the first steps and then looks for her choices in two places: on her
 * own profile after a fresh load, and on the public one as a guest. What is entered in the early
 * steps, such as the description and the sizes, is what the later expectations look for, so both
 * have to change together. The helpers from `on` look only at visible elements, because earlier
 * pages stay in the document.
 */
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';
import { photo } from './support/photo';

test('a new member walks through her first steps; she and everybody else see what she chose', async ({
  page,
  sandbox,
  browser,
}) => {
  const { seen, button, press, field } = on(page);
  const about = (name: string) => page.getByText(name, { exact: true }).filter(seen);
  await enter(page, sandbox, 'newcomer');
  await page.goto('/_welcome');

  await test.step('her photo and a few words', async () => {
    await press('Cargar foto');
    // The wait for the file chooser starts before the click that opens it, so the event can't be
    // missed.
    const chooser = page.waitForEvent('filechooser');
    await press('Galería');
    await (await chooser).setFiles(await photo('teal'));
    await press('Listo');
    await expect(button('Editar foto')).toBeVisible();
    await field('Descripción').fill('Amo el lino');
    await press('CONTINUAR');
  });

  await test.step('who she is and what she likes', async () => {
    await press('Género');
    await page.getByRole('radio', { name: 'Femenino' }).click();
    for (const [label, text] of Object.entries({ Día: '15', Mes: '03', Año: '1990' }))
      await field(label).fill(text);
    await press('Categorías de interés');
    await page.getByRole('checkbox', { name: 'Mujer' }).click();
    await press('Cerrar Categorías de interés');
    await press('CONTINUAR');
    // The two sizes are checked further down: 38 as the shoe size, M as the size for `Remera`.
    await press('38');
    await press('M');
    await press('Continuar sin completar');
    await page.getByRole('checkbox', { name: 'Alma Sur' }).click();
    await press('CONTINUAR');
    await press('Continuar sin completar');
    await press('QUIERO COMPRAR');
  });

  await test.step('all of it stands on her own profile, also after a new start', async () => {
    // A full load drops what the app held in memory, so the profile must come from what was
    // stored.
    await page.goto('/zudevovo/nadie/sobre-mi');
    await expect(about('Amo el lino')).toBeVisible();
    for (const text of ['Mujer > Ropa', 'Alma Sur']) await expect(about(text)).toBeVisible();
    await expect(page.getByLabel('Remera: M')).toBeVisible();
    await press('Editar Mis talles');
    await expect(page.getByLabel('CALZADO Mujer').getByRole('checkbox', { name: '38' })).toBeChecked();
  });

  // A page made by `browser` has a context of its own. It shares no storage with `page`, so it
  // visits as a guest, and closing it closes that context too.
  const guest = await browser.newPage({ baseURL: sandbox.url });
  await guest.goto('/zudevovo/nina.sosa');
  await guest.getByRole('button', { name: 'Sobre mí' }).click();
  for (const text of ['Amo el lino', 'Mujer > Ropa', 'Alma Sur'])
    await expect(guest.getByText(text, { exact: true })).toBeVisible();
  await expect(guest.getByLabel('Calzado: 38')).toBeVisible();
  await guest.close();
});
