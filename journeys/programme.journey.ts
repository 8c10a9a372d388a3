/*
 * Takes a guest from the explanation of reselling to a request for a reseller, with the sign-in in
 * between. Signing in has to bring her back to the screen that she left. No reseller works in the
 * locality she chooses, yet her request must be kept: opening the address of the form afterwards
 * tells her that it was sent.
 */
import { atHome, expect, test } from './support';
import { on } from './support/on';

test('a guest asks for a reseller, and reads later that her request is known', async ({ page, sandbox }) => {
  const { press, at, field, button, seen, easy } = on(page);
  // A choice takes two clicks, on the button that opens the list and on a radio button in it. The
  // exact name keeps out longer names that contain it.
  const choose = async (title: string, name: string) => {
    await press(title);
    await page.getByRole('radio', { name, exact: true }).click();
  };
  await page.goto('/como-funciona/como-revender/');
  await at('CÓMO FUNCIONA?');
  await page.frameLocator('iframe').getByRole('button', { name: 'Reproducir' }).click();
  await easy();
  await press('SOLICITAR UN REVENDEDOR');
  await at('VENDÉ SIN OCUPARTE DE NADA');
  await easy();

  await test.step('she signs in, and is where she was', async () => {
    await press('SOLICITAR UN REVENDEDOR');
    await press('Ingresá');
    // The account is looked up because the sign-in form itself is part of this path and has to be
    // filled in by hand.
    const { body } =
      await sandbox.ask<{ key: string; username: string; password: string }[]>('GET /_sandbox/accounts');
    const { username, password } = body.find(({ key }) => key === 'seller')!;
    await field('Mail o apodo').fill(username);
    await field('Contraseña').fill(password);
    await press('Ingresar');
    await at('VENDÉ SIN OCUPARTE DE NADA');
    // The same button that asked her to sign in a moment ago now opens the form.
    await press('SOLICITAR UN REVENDEDOR');
    await at('COMPLETÁ TUS DATOS');
  });

  await test.step('what she has, and where', async () => {
    // The first row fills itself with her own locality. Only then can she add another.
    await expect(button('Provincia')).toHaveCount(0);
    await press('Agregar localidad +');
    await choose('Provincia', 'Mendoza');
    await choose('Localidad', 'Godoy Cruz');
    await choose('Marca', 'Alma Sur');
    // The field bears the name of the brand, so the brand has to be chosen first.
    await field('Cantidad de Alma Sur').fill('25');
    await press('Categorías');
    await page.getByRole('checkbox', { name: 'Mujer' }).click();
    await press('Cerrar Categorías');
    await easy();
    await press('SOLICITAR UN REVENDEDOR');
    await at('UPS! No hay revendedores en tu localidad.');
    await easy();
    // Pages below the open one may have a 'Volver' of their own, hence the filter and the last
    // match.
    await page.getByRole('button', { name: 'Volver' }).filter(seen).last().click();
    await atHome(page);
  });

  await page.goto('/zof-pro/solicitar-revendedor');
  await at('Tu solicitud fue enviada!');
  // Exactly one button means that the message is not shown twice, one over the other.
  await expect(button('OK')).toHaveCount(1);
  await press('OK');
  await atHome(page);
});
