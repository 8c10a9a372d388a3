import type { Page } from '@playwright/test';
import { atHome, expect, test } from './support';
import { enter } from './support/enter';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const fill = (page: Page, label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);
const title = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

test('a guest registers, finishes it another day by the link in her mail, and is a member', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await press(page, 'Registrate');
  await press(page, 'con Mail');

  await fill(page, 'Nombre', 'Gala');
  await fill(page, 'Apellido', 'Ríos');
  await page.getByLabel('Día').pressSequentially('07');
  await page.keyboard.type('111990');
  await page.getByRole('button', { name: 'Género' }).click();
  await page.getByText('Prefiero no decir').click();
  await fill(page, 'Email', 'gala.rios@correo.test');
  await fill(page, 'Apodo de tu vestidor', 'Gala.Rios');
  await fill(page, 'Contraseña', 'ropa2027');
  await fill(page, 'Verificar contraseña', 'ropa2027');
  await press(page, 'Crear cuenta');
  await title(page, 'VALIDÁ TU MAIL');

  const link = /\/validar-email\S+/.exec((await sandbox.lastMessage()).text)![0];
  await page.goto(link);
  await press(page, 'Validar mail');

  await title(page, 'ASOCIÁ TU CELULAR');
  await fill(page, 'Cód área', '11');
  await fill(page, 'Número', '44556677');
  await press(page, 'Validar por Whatsapp');
  await expect(page.getByText('+5491144556677')).toBeVisible();
  await fill(page, 'Código', (await sandbox.lastMessage()).pin);
  await press(page, 'Validar celular');

  await atHome(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await title(page, 'Perfil');
});

test('a member changes her e-mail and her password, and comes in with the new ones', async ({
  page,
  sandbox,
}) => {
  const pin = async () => (await sandbox.lastMessage()).pin;
  await enter(page, sandbox, 'buyer');
  await page.goto('/configuracion/datos-personales');
  await press(page, 'Cambiar mail');
  await press(page, 'Enviar pin');
  await title(page, 'VALIDÁ TU MAIL');
  await fill(page, 'Código', await pin());
  await press(page, 'Validar mail');
  await fill(page, 'Mail', 'julia@correo.test');
  await press(page, 'VALIDAR MAIL');
  await expect(page.getByText('julia@correo.test')).toBeVisible();
  await expect(page.getByText('Cancelar registro')).toHaveCount(0);
  await fill(page, 'Código', await pin());
  await press(page, 'Validar mail');
  await expect(page.getByText('Cambiaste tu mail')).toBeVisible();
  await press(page, 'OK');
  await title(page, 'Mi perfil');

  await page.goto('/configuracion/datos-personales');
  await press(page, 'Cambiar contraseña');
  await fill(page, 'Nueva contraseña', 'nueva2027');
  await fill(page, 'Repetir contraseña', 'nueva2027');
  await press(page, 'GUARDAR');
  await title(page, 'VALIDÁ TU MAIL');
  await fill(page, 'Código', await pin());
  await press(page, 'Validar mail');
  await press(page, 'OK');

  const password = page.getByLabel('Contraseña', { exact: true });
  await fill(page, 'Mail o apodo', 'julia@correo.test');
  await password.fill('zofzof123');
  await password.press('Enter');
  await expect(page.getByRole('dialog', { name: 'No existe una cuenta con esos datos' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(password).toBeFocused();
  await password.fill('nueva2027');
  await press(page, 'Ingresar');
  await atHome(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await title(page, 'Perfil');
});

test('a registration that was finished or ended on another device holds nobody up on this one', async ({
  page,
  sandbox,
}) => {
  const unfinished = { isLoggedIn: false, emailVerified: false, phoneVerified: false };
  await enter(page, sandbox, 'buyer', unfinished);
  await page.goto('/');
  await atHome(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await title(page, 'Perfil');

  await enter(page, sandbox, 'buyer', unfinished);
  await sandbox.ask('POST /_sandbox/sessions/end', { username: 'juli.paz' });
  await page.goto('/');
  await expect(page.getByText(/^Tu sesión terminó/)).toBeVisible();
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await expect(page.getByRole('button', { name: 'Registrate' })).toBeVisible();
});
