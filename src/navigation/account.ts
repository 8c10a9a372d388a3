import type { Id } from '../base/address';
import type { ClosetTab } from '../base/labels/closets';
import type { CarrierBranchRecord, LocalityRecord, ProvinceRecord } from '../base/records/shipping';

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

/** What everybody sees of a seller. */
type ClosetRoutes = {
  /** One of the first two is given: a link may know the name alone. */
  ClosetDetailScreen: {
    userId?: Id;
    username?: string;
    /** It opens on the products. */
    tab?: ClosetTab;
    /** The own closet, opened from the profile tab: the arrow leads there. */
    fromProfile?: boolean;
  };
  ClosetInfo: { userId: Id };
  /** `listing`: the key of the page whose products it filters. */
  ClosetProductFilterBy: { userId: Id; listing: string };
};

/** The own profile and the settings. */
type ProfileRoutes = {
  Comprando: undefined;
  Vendiendo: undefined;
  /** A link names whose profile it is; the page shows the own one. */
  editInfo: { userId?: Id; username?: string } | undefined;
  profileInfo: undefined;
  profileSizesBrands: undefined;
  profilePicture: undefined;
  Settings: undefined;
  /** Which notifications she gets; the saved searches are `AlertClothes`. */
  Alerts: undefined;
  Social: undefined;
};

/** Closets, the own profile, money, settings. */
export type AccountRoutes = ClosetRoutes &
  ProfileRoutes &
  MoneyRoutes &
  SellerShippingRoutes & { Countries: undefined };
