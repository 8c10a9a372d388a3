/*
 * Covers the ways into an account: registering by mail and phone, changing mail and password, and
 * starting with a stored state that the server no longer agrees with. Links and PINs come from the
 * sandbox's last message, so a journey first waits for the page that follows the sending and only
 * then reads them. The last journey skips the forms and writes the stored sign-in with `enter`.
 */
import { atHome, expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

test('a guest registers, finishes it another day by the link in her mail, and is a member', async ({
  page,
  sandbox,
}) => {
  const { press, field, at } = on(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await press('Registrate');
  await press('con Mail');

  await field('Nombre').fill('Gala');
  await field('Apellido').fill('Ríos');
  // Only the day is typed into its own field. The next digits go wherever the focus is, so the
  // form itself must move on: `11` to the month, `1990` to the year.
  await page.getByLabel('Día').pressSequentially('07');
  await page.keyboard.type('111990');
  await page.getByRole('button', { name: 'Género' }).click();
  await page.getByText('Prefiero no decir').click();
  await field('Email').fill('gala.rios@correo.test');
  await field('Apodo de tu vestidor').fill('Gala.Rios');
  await field('Contraseña').fill('ropa2027');
  await field('Verificar contraseña').fill('ropa2027');
  await press('Crear cuenta');
  await at('VALIDÁ TU MAIL');

  // Takes the path out of the mail's text up to the next white space; `goto` completes it with the
  // sandbox's address.
  const link = /\/validar-email\S+/.exec((await sandbox.lastMessage()).text)![0];
  await page.goto(link);
  await press('Validar mail');

  await at('ASOCIÁ TU CELULAR');
  await field('Cód área').fill('11');
  await field('Número').fill('44556677');
  await press('Validar por Whatsapp');
  await expect(page.getByText('+5491144556677')).toBeVisible();
  await field('Código').fill((await sandbox.lastMessage()).pin);
  await press('Validar celular');

  await atHome(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await at('Perfil');
});

test('a member changes her e-mail and her password, and comes in with the new ones', async ({
  page,
  sandbox,
}) => {
  const { press, field, at } = on(page);
  // Reads the newest message at each call, so it must be called after the message in question was
  // sent, or it returns an earlier PIN.
  const pin = async () => (await sandbox.lastMessage()).pin;
  await enter(page, sandbox, 'buyer');
  await page.goto('/configuracion/datos-personales');
  await press('Cambiar mail');
  await press('Enviar pin');
  await at('VALIDÁ TU MAIL');
  await field('Código').fill(await pin());
  await press('Validar mail');
  await field('Mail').fill('julia@correo.test');
  await press('VALIDAR MAIL');
  // Seeing the new address first makes sure that the PIN below is the one sent there, not the one
  // that was used above.
  await expect(page.getByText('julia@correo.test')).toBeVisible();
  await expect(page.getByText('Cancelar registro')).toHaveCount(0);
  await field('Código').fill(await pin());
  await press('Validar mail');
  await expect(page.getByText('Cambiaste tu mail')).toBeVisible();
  await press('OK');
  await at('Mi perfil');

  await page.goto('/configuracion/datos-personales');
  await press('Cambiar contraseña');
  await field('Nueva contraseña').fill('nueva2027');
  await field('Repetir contraseña').fill('nueva2027');
  await press('GUARDAR');
  await at('VALIDÁ TU MAIL');
  await field('Código').fill(await pin());
  await press('Validar mail');
  await expect(page.getByText(/^\s*Cambiaste tu contraseña\. Ingresá con la nueva/)).toBeVisible();
  await press('Ingresá');

  // `exact` keeps out longer labels such as `Nueva contraseña`.
  const password = page.getByLabel('Contraseña', { exact: true });
  await field('Mail o apodo').fill('julia@correo.test');
  await password.fill('zofzof123');
  await password.press('Enter');
  await expect(page.getByRole('dialog', { name: 'La contraseña no es correcta' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(password).toBeFocused();
  await password.fill('nueva2027');
  await press('Ingresar');
  // After the sign-in she is back on the page where she began to change her password.
  await at('Datos personales');
});

test('a registration that was finished or ended on another device holds nobody up on this one', async ({
  page,
  sandbox,
}) => {
  const { at } = on(page);
  // `enter` spreads these over its own values, so the browser remembers an unfinished registration
  // although the account on the server is complete.
  const unfinished = { isLoggedIn: false, emailVerified: false, phoneVerified: false };
  await enter(page, sandbox, 'buyer', unfinished);
  await page.goto('/');
  await atHome(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await at('Perfil');

  // Stores the unfinished state again, because the visit above may have replaced it. The user name
  // below must be that of the account `buyer`, or its session goes on.
  await enter(page, sandbox, 'buyer', unfinished);
  await sandbox.ask('POST /_sandbox/sessions/end', { username: 'juli.paz' });
  await page.goto('/');
  await expect(page.getByText(/^Tu sesión venció/)).toBeVisible();
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await expect(page.getByRole('button', { name: 'Registrate' })).toBeVisible();
});
