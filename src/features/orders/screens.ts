import type { OrderRoutes } from '~/navigation/orders';
import type { Screens } from '~/navigation/routes';

export const orderScreens = {
  SaleDetail: () => require('./SaleDetail'),
  PurchaseDetail: () => require('./PurchaseDetail'),
  PurchaseGroupDetail: () => require('./PurchaseGroupDetail'),
} satisfies Partial<Screens<keyof OrderRoutes>>;
