/*
 * Leads a seller through her account, from a new name and a newsletter switched off to vacation
 * mode and the closing of the account. The order counts: a guest looks at her closet while she is
 * on vacation, and closing comes last because it ends the session that the other steps need.
 */
import type { Page } from '@playwright/test';
import { atHome, expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

const turn = (page: Page, name: string) => page.getByRole('switch', { name }).click();

test('a seller looks after her account, goes on vacation, and closes it in the end', async ({
  page,
  context,
  sandbox,
}) => {
  const { press, at, easy } = on(page);
  // The name is needed for the public address of her closet, which the guest opens later.
  const { username } = await sandbox.signIn('empty-1');
  await enter(page, sandbox, 'empty-1');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await at('Perfil');
  await easy();

  await press('Configuración');
  await press('Datos personales');
  await press('Cambiar Nombre');
  await page.getByLabel('Nombre', { exact: true }).fill('Evangelina');
  await press('Guardar Nombre');
  // The click waits until the message is there, so it also checks that the name was saved.
  await page.getByText('Cambiaste tu Nombre!').click();
  await easy();
  await press('Volver');

  await press('Notificaciones');
  const newsletter = page.getByRole('switch', { name: 'Newsletter de Molbrani, Mail' });
  await newsletter.click();
  await easy();
  await press('Volver');
  // The screen is left and opened again, so the switch has to show what was kept, not merely the
  // effect of the click. It must start switched on, as the single click is to turn it off.
  await press('Notificaciones');
  await expect(newsletter).not.toBeChecked();
  await press('Volver');

  await press('Mi perfil');
  await turn(page, 'Modo Vacaciones');
  await press('Si! Me voy de vacaciones!');
  await expect(page.getByText('Modo vacaciones activado!')).toBeVisible();
  await press('Cerrar');
  await easy();

  // A page made by the browser gets a fresh context without the seller's session, whereas one made
  // by 'context' would open the closet as the seller herself.
  const guest = await context.browser()!.newPage({ baseURL: sandbox.url });
  await guest.goto(`/zudevovo/${username}`);
  await expect(guest.getByRole('img', { name: /vacaciones/i })).toBeVisible();
  await guest.close();

  await turn(page, 'Eliminar mi Zudevovo');
  await press('Si, Eliminar mi cuenta');
  await atHome(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  // The profile tab now asks whether she has an account, which shows that she is signed out.
  await at('Ya tenés cuenta?');
});
