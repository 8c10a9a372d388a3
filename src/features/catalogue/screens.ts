/*
 * Maps the names of catalogue routes to functions that load their modules. Each `require` is
 * inside a function, so importing this map doesn't run the code of the screens. A module is
 * evaluated when it is first required, and later calls get the same one from the cache.
 * `satisfies` checks the names against the route types but keeps the precise type of the object.
 */
import type { ListingRoutes, ProductRoutes } from '~/navigation/catalogue';
import type { Screens } from '~/navigation/routes';

/** Not a screen, because it is shown over all screens. It is loaded in the same way as they are. */
export const cartActionSheet = () => require('./CartActionSheet') as typeof import('./CartActionSheet');

export const catalogueScreens = {
  BuyProducts: () => require('./BuyProducts'),
  BuyClosets: () => require('./BuyClosets'),
  Favourites: () => require('./Favourites'),
  BuyScreen: () => require('./BuyScreen'),
  SubCategories: () => require('./SubCategories'),
  SubSubCategories: () => require('./SubSubCategories'),
  AlertClothes: () => require('./AlertClothes'),
  ProductFilterBy: () => require('./ProductFilterBy'),
  // A second route name for the module of `ProductFilterBy`.
  ProductFilterByBuy: () => require('./ProductFilterBy'),
  FavoritesFilterBy: () => require('./FavoritesFilterBy'),
  ClosetFilterBy: () => require('./ClosetFilterBy'),
  ProductDetailScreen: () => require('./ProductDetailScreen'),
  ProductComments: () => require('./ProductComments'),
  ProtectedPurchase: () => require('./ProtectedPurchase'),
  ProductPaymentMethods: () => require('./ProductPaymentMethods'),
  ShippingCost: () => require('./ShippingCost'),
  Offers: () => require('./Offers'),
} satisfies Partial<Screens<keyof (ListingRoutes & ProductRoutes)>>;
