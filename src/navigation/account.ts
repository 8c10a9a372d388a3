import type { CarrierBranchRecord, LocalityRecord, ProvinceRecord } from '../base/records/shipping';
import type { Open } from './later';

/** Balance, ways to be paid, invoices. */
type MoneyRoutes = {
  MyAccount: undefined;
  MyAccountRecords: undefined;
  PaymentMethods:
    | {
        /** A step of publishing: the account is saved without a PIN, and the review comes next. */
        fromSellingFlow?: boolean;
        /** A PIN has just confirmed a change. */
        reload?: boolean;
        fromPartner?: boolean;
      }
    | undefined;
  Bills: undefined;
};

/** Where a seller sends from, and with whom. */
type SellerShippingRoutes = {
  ShippingMethods:
    | {
        /** A step of publishing: the payout account or the review comes next. */
        firstTimeSelling?: boolean;
        /** Where the arrow leads, in place of the page before. */
        backButton?: 'editInfo';
      }
    | undefined;
  /** One carrier's branches in a locality. */
  CarrierDetails: {
    data?: CarrierBranchRecord[];
    name?: string;
    state?: ProvinceRecord;
    region?: LocalityRecord;
  };
  CarrierLocations: { data?: CarrierBranchRecord[]; name?: string };
};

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
> &
  MoneyRoutes &
  SellerShippingRoutes & { Countries: undefined };
