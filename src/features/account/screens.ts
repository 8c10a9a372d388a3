/*
 * Maps the names of the account routes to functions that load their screens. Each `require` is
 * inside a function, so a module is loaded only when its function is called.
 */
import type { AccountRoutes } from '~/navigation/account';
import type { Screens } from '~/navigation/routes';

/**
 * The paths are written out because the bundler has to find them without running the code.
 * `satisfies` rejects names that aren't routes but keeps the exact keys in the type; with Partial,
 * a route may be absent here.
 */
export const accountScreens = {
  ClosetDetailScreen: () => require('./ClosetDetailScreen'),
  ClosetProductFilterBy: () => require('./ClosetProductFilterBy'),
  ClosetInfo: () => require('./ClosetInfo'),
  Perfil: () => require('./Perfil'),
  Comprando: () => require('./Comprando'),
  Vendiendo: () => require('./Vendiendo'),
  Settings: () => require('./Settings'),
  editInfo: () => require('./editInfo'),
  profileInfo: () => require('./profileInfo'),
  Alerts: () => require('./Alerts'),
  Social: () => require('./Social'),
  profileSizesBrands: () => require('./profileSizesBrands'),
  profilePicture: () => require('./profilePicture'),
  MyAccount: () => require('./MyAccount'),
  MyAccountRecords: () => require('./MyAccountRecords'),
  PaymentMethods: () => require('./PaymentMethods'),
  ShippingMethods: () => require('./ShippingMethods'),
  CarrierDetails: () => require('./CarrierDetails'),
  CarrierLocations: () => require('./CarrierLocations'),
  Bills: () => require('./Bills'),
  Countries: () => require('./Countries'),
} satisfies Partial<Screens<keyof AccountRoutes | 'Perfil'>>;
