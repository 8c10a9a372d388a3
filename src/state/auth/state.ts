import type { ClosetRecord } from '~/base/records/catalogue';
import type { BankPayout, GatewayPayout, PrivateStatsRecord, UserRecord } from '~/base/records/account';

export interface UtmData {
  source?: string;
  medium?: string;
  campaign?: string;
}

/** The seller's products in each tab. */
export interface ProductTotals {
  sellingProducts: number;
  reservedProducts: number;
  sendProducts: number;
  saleProducts: number;
  pendingProducts: number;
  rejectedProducts: number;
  pausedProducts: number;
  soldProducts: number;
}

export interface AuthState {
  /** The member-only part of the app is open; `registerSuccess` opens it too. */
  isLoggedIn: boolean;
  registerSuccess: boolean;
  /** A token is held that opens nothing yet: password recovery, or a closed account that may be opened again. */
  signInPending: boolean;
  token: string | null;
  user: number | null;
  username: string | null;
  roles: string[];
  email: string | null;
  firstname?: string;
  surname?: string;
  phone?: string | null;
  /** Given at registration or to the phone step, until a PIN confirms them. */
  tempEmail?: string | null;
  tempPhone?: string | null;
  emailVerified: boolean;
  phoneVerified: boolean;
  loading: boolean;
  pinOptions: { EMAIL?: string; SMS?: string };
  registerShowroom: boolean;
  /** Names that Apple gives once, for the registration's form. */
  appleData: { firstName?: string; lastName?: string };
  thumbnailPhoto: string | null;
  userRecommends: ClosetRecord[];
  statsPrivate: Partial<PrivateStatsRecord> | null;
  userDetails: Partial<UserRecord>;
  paymentMethods: {
    paymentAccountBank?: BankPayout | null;
    paymentAccountMercadopago?: GatewayPayout | null;
    paymentAccountCheck?: object | null;
  };
  totals_myproducts: Partial<ProductTotals>;
  pushToken: string | null;
  /** Where a guest stood when she was sent to sign in. */
  lastRoute: string | null;
  lastRouteParams: object | null;
  /** Campaign data that waits for the next sign-in or registration. */
  utmData: (UtmData & { expireDate: string }) | null;
  /** Purchases and publications since the last request for a review of the app. */
  actionsCounter: number;
  requestAppReview: boolean;
  /** The generic error dialog, and its text. */
  withError: boolean;
  error: string | null;
  /** The order whose review was sent or put off. */
  ratedId: number | null;
}

export const initialAuth: AuthState = {
  isLoggedIn: false,
  registerSuccess: false,
  signInPending: false,
  token: null,
  user: null,
  username: null,
  roles: [],
  email: null,
  emailVerified: false,
  phoneVerified: false,
  loading: false,
  pinOptions: {},
  registerShowroom: false,
  appleData: {},
  thumbnailPhoto: null,
  userRecommends: [],
  statsPrivate: null,
  userDetails: {},
  paymentMethods: {},
  totals_myproducts: {},
  pushToken: null,
  lastRoute: null,
  lastRouteParams: null,
  utmData: null,
  actionsCounter: 0,
  requestAppReview: true,
  withError: false,
  error: null,
  ratedId: null,
};
