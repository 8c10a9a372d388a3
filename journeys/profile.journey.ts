import type { Page } from '@playwright/test';
import { atHome, expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).click();
const title = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
const turn = (page: Page, name: string) => page.getByRole('switch', { name }).click();

test('a seller looks after her account, goes on vacation, and closes it in the end', async ({
  page,
  context,
  sandbox,
}) => {
  const { username } = await sandbox.signIn('empty-1');
  const { easy } = on(page);
  await enter(page, sandbox, 'empty-1');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await title(page, 'Perfil');
  await easy();

  await press(page, 'Configuración');
  await press(page, 'Datos personales');
  await press(page, 'Cambiar Nombre');
  await page.getByLabel('Nombre', { exact: true }).fill('Evangelina');
  await press(page, 'Guardar Nombre');
  await page.getByText('Cambiaste tu Nombre!').click();
  await easy();
  await press(page, 'Volver');

  await press(page, 'Notificaciones');
  const newsletter = page.getByRole('switch', { name: 'Newsletter de Molbrani, Mail' });
  await newsletter.click();
  await easy();
  await press(page, 'Volver');
  await press(page, 'Notificaciones');
  await expect(newsletter).not.toBeChecked();
  await press(page, 'Volver');

  await press(page, 'Mi perfil');
  await turn(page, 'Modo Vacaciones');
  await press(page, 'Si! Me voy de vacaciones!');
  await expect(page.getByText('Modo vacaciones activado!')).toBeVisible();
  await press(page, 'Cerrar');
  await easy();

  const guest = await context.browser()!.newPage({ baseURL: sandbox.url });
  await guest.goto(`/zudevovo/${username}`);
  await expect(guest.getByRole('img', { name: /vacaciones/i })).toBeVisible();
  await guest.close();

  await turn(page, 'Eliminar mi Zudevovo');
  await press(page, 'Si, Eliminar mi cuenta');
  await atHome(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await title(page, 'Ya tenés cuenta?');
});
