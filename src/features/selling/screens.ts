import type { SellingRoutes } from '~/navigation/selling';
import type { Screens } from '~/navigation/routes';

export const sellingScreens = {} satisfies Partial<Screens<keyof SellingRoutes>>;
