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
  saleProducts: number;
  pendingProducts: number;
  rejectedProducts: number;
  pausedProducts: number;
  soldProducts: number;
}

export interface AuthState {
  /** Use `isSignedIn` to check whether the pages for members are open: `registerSuccess` opens them too. */
  isLoggedIn: boolean;
  registerSuccess: boolean;
  /** There is a token, but the user must first choose a new password, or open her closed account again. */
  signInPending: boolean;
  /**
   * The server has ended the session of a member, so she has to sign in again. Her pages stay open meanwhile, and she
   * counts as signed in. It says why the session has ended, or "renewed" when she has a new token and only the sign-in
   * pages are still open.
   */
  signInAgain: 'expired' | 'newPassword' | 'renewed' | null;
  token: string | null;
  user: number | null;
  username: string | null;
  roles: string[];
  email: string | null;
  firstname?: string;
  surname?: string;
  phone?: string | null;
  /** The e-mail and the phone that the user has entered, until a PIN confirms them. */
  tempEmail?: string | null;
  tempPhone?: string | null;
  emailVerified: boolean;
  phoneVerified: boolean;
  loading: boolean;
  pinOptions: { EMAIL?: string; SMS?: string };
  registerShowroom: boolean;
  /** The user's name for the registration form. Apple sends it only at the first sign-in. */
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
  /** The page that opens after the sign-in: the one on which a guest had to sign in, or that of a link. */
  lastRoute: string | null;
  lastRouteParams: object | null;
  /** The campaign that brought the user to the app. It is sent with the next sign-in or registration. */
  utmData: (UtmData & { expireDate: string }) | null;
  /** Purchases and publications since the last request for a review of the app. */
  actionsCounter: number;
  requestAppReview: boolean;
  /** The generic error dialog, and its text. */
  withError: boolean;
  error: string | null;
  /** The order whose review was sent or put off. */
  ratedId: number | null;
  /** The last day on which this phone knew that the user's closet was paused: "2027-01-31". */
  pausedOn: string | null;
}

export const initialAuth: AuthState = {
  isLoggedIn: false,
  registerSuccess: false,
  signInPending: false,
  signInAgain: null,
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
  pausedOn: null,
};
