import type { AccountRoutes } from '~/navigation/account';
import type { Screens } from '~/navigation/routes';

export const accountScreens = {} satisfies Partial<Screens<keyof AccountRoutes>>;
