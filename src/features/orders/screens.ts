import type { OrderRoutes } from '~/navigation/orders';
import type { Screens } from '~/navigation/routes';

export const orderScreens = {} satisfies Partial<Screens<keyof OrderRoutes>>;
