import type { Screens } from '~/navigation/routes';
import type { SupportRoutes } from '~/navigation/support';

export const supportScreens = {
  Notificaciones: () => require('./Notificaciones'),
} satisfies Partial<Screens<keyof SupportRoutes | 'Notificaciones'>>;
