import type { Open } from './later';

/** Closets, the own profile, money, settings. */
export type AccountRoutes = Open<
  | 'ClosetDetailScreen'
  | 'ClosetInfo'
  | 'ClosetProductFilterBy'
  | 'Social'
  | 'Comprando'
  | 'Vendiendo'
  | 'editInfo'
  | 'profileInfo'
  | 'profileSizesBrands'
  | 'profilePicture'
  | 'Settings'
  | 'ShippingMethods'
  | 'CarrierDetails'
  | 'CarrierLocations'
  | 'PaymentMethods'
  | 'Countries'
  | 'Bills'
  | 'MyAccount'
  | 'MyAccountRecords'
>;
