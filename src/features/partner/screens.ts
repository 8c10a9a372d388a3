import type { PartnerRoutes } from '~/navigation/partner';
import type { Screens } from '~/navigation/routes';

export const partnerScreens = {} satisfies Partial<Screens<keyof PartnerRoutes>>;
