import type { ListingRoutes } from '../../navigation/catalogue';
import type { Screens } from '../../navigation/routes';

export const catalogueScreens = {} satisfies Partial<Screens<keyof ListingRoutes>>;
