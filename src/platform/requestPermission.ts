import { showAlert } from './alert';
import { permissions } from './permission';
import type { Permission } from './permission.types';

export const openSettings = (): Promise<void> =>
  permissions.openSettings().catch((error: unknown) => console.warn('cannot open settings', error));

/**
 * Asks the user for a permission that she hasn't given yet. If she refuses, resolves to false and shows a
 * dialog that leads to the settings.
 */
export async function requestPermission(what: Permission, label: string): Promise<boolean> {
  if ((await permissions.isAllowed(what)) || (await permissions.ask(what))) return true;
  showAlert(
    'Permisos requeridos',
    `Molbrani necesita acceso a tu ${label}. Por favor habilitar los permisos desde la configuración de tu aplicación.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OPEN SETTINGS', onPress: () => void openSettings() },
    ],
  );
  return false;
}
