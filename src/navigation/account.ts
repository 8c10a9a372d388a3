import type { Id } from '../base/address';
import type { ClosetTab } from '../base/labels/closets';
import type { CarrierBranchRecord, LocalityRecord, ProvinceRecord } from '../base/records/shipping';

/** The seller's money: balance, payout accounts, invoices. */
type MoneyRoutes = {
  MyAccount: undefined;
  MyAccountRecords: undefined;
  PaymentMethods:
    | {
        /** Opened as a step of publishing: the account is saved without a PIN, and the review comes next. */
        fromSellingFlow?: boolean;
      }
    | undefined;
  Bills: undefined;
};

/** The address and the carriers with which a seller sends her parcels. */
type SellerShippingRoutes = {
  ShippingMethods:
    | {
        /** Opened as a step of publishing: the payout account or the review comes next. */
        firstTimeSelling?: boolean;
        /** The page that the back arrow opens, instead of going back one page. */
        backButton?: 'editInfo';
      }
    | undefined;
  /** One carrier's branches in a locality. */
  CarrierDetails: {
    data: CarrierBranchRecord[];
    name: string;
    state?: ProvinceRecord;
    region: LocalityRecord;
  };
  CarrierLocations: { data: CarrierBranchRecord[]; name: string };
};

/** A seller's closet, which everybody can see. */
type ClosetRoutes = {
  /** Needs `userId` or `username`: a link may have only the name. */
  ClosetDetailScreen: {
    userId?: Id;
    username?: string;
    /** The tab to show first, by default the products. */
    tab?: ClosetTab;
    /** The user has opened her own closet from the profile tab, so the back arrow leads there. */
    fromProfile?: boolean;
  };
  ClosetInfo: { userId: Id };
  /** `listing`: the key of the route whose products the filter belongs to. */
  ClosetProductFilterBy: { userId: Id; listing: string };
};

/** The own profile and the settings. */
type ProfileRoutes = {
  Comprando: undefined;
  Vendiendo: undefined;
  /**
   * Links say whose profile it is, but the page always shows the signed-in user's own one. With `toSwitches` it opens at
   * its end, where the switch is that pauses the closet.
   */
  editInfo: { userId?: Id; username?: string; toSwitches?: boolean } | undefined;
  profileInfo: undefined;
  profileSizesBrands: undefined;
  profilePicture: undefined;
  Settings: undefined;
  /** The settings for notifications. The saved searches are in `AlertClothes`. */
  Alerts: undefined;
  /** `tab`: the closets that the user follows, or her followers. */
  Social: { tab?: Extract<ClosetTab, 'following' | 'followers'> } | undefined;
};

/** Closets, the own profile, money, settings. */
export type AccountRoutes = ClosetRoutes &
  ProfileRoutes &
  MoneyRoutes &
  SellerShippingRoutes & { Countries: undefined };
