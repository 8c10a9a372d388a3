import type { PromotionRecord } from './promotion';
import type { CarrierRecord, LocalityRecord } from './shipping';
import type { UserMedia } from './media';

// All dates are strings in ISO 8601.

/** The response to a sign-in or a registration. It is the only record in camelCase. */
export interface SignInAnswer {
  token: string;
  data: {
    id: number;
    username: string;
    firstName: string;
    lastName: string;
    roles: string[];
    phoneVerified: boolean;
    emailVerified: boolean;
    showroom_valid: boolean;
    /** State of the account. */
    status: number;
  };
}

export interface BankPayout {
  bank: string;
  name: string;
  /** Tax id, "NN-NNNNNNNN-N". */
  person_id: string;
  /** 22 digits, or an alias. */
  account_number: string;
}

export interface GatewayPayout {
  name: string;
  email: string;
  person_id: string;
}

/** The account to which a seller's money is paid. At most one of the three is set. */
export interface PayoutSlots {
  payment_account_bank?: BankPayout | null;
  payment_account_mercadopago?: GatewayPayout | null;
  /** Payment by cheque no longer exists. The app can only remove it. */
  payment_account_check?: object | null;
}

export interface UserProfileRecord {
  related_class: 'SubCategory' | 'Brand' | 'Size';
  related_entity: number | string;
  size_type?: 'top' | 'bottom' | 'shoes';
  category?: { name: 'Mujer' | 'Hombre' | 'Kids' };
}

export interface Sanction {
  type: string;
  active: boolean;
}

interface Named {
  id: number;
  name: string;
}

export interface UserRecord extends PayoutSlots {
  id: number;
  username: string;
  first_name: string;
  last_name: string;
  /** The type of the closet, which is also among `roles`. Null for a plain user. */
  type: string | null;
  roles: string[];
  sub_types: string[];
  media?: UserMedia;
  description?: string | null;
  creation_date: string;
  last_activity: string;
  following_total: number;
  average_review_stars?: number | null;
  /** The owner sees all of it, others only the region. */
  selling_address?: {
    region: LocalityRecord;
    street?: string;
    /** Old addresses don't have it. */
    number?: string | null;
    additional?: string | null;
    postal_code?: string;
  } | null;
  shipping_carrier: CarrierRecord[];
  brands: Named[];
  size_top?: Named | null;
  size_bottom?: Named | null;
  size_shoes?: Named | null;
  user_profiles: UserProfileRecord[];
  promotion?: PromotionRecord | null;
  sanctions: Sanction[];
  /** Only members of the programme of resellers and suppliers have it. */
  partner?: { id: number; active_program: boolean } | null;
}

type Topic =
  | 'price_drop'
  | 'new_product'
  | 'promotion'
  | 'product_availability'
  | 'my_promotions'
  | 'new_followers'
  | 'new_likes'
  | 'newsletter';
/** Which notifications a user wants by mail and which as a push message. */
export type NotificationPreferences = Record<`${Topic}_mail` | `${Topic}_push`, boolean>;

export interface StatusCount {
  status: string;
  /** A string in some responses. */
  total: number | string;
}

/** The signed-in user's own summary, read at every change of screen. */
export interface PrivateStatsRecord {
  roles: string[];
  type?: string | null;
  name: string;
  last_name: string;
  email?: string | null;
  phone?: string | null;
  emailVerified: boolean;
  phoneVerified: boolean;
  birth_date?: string | null;
  gender?: 'male' | 'female' | 'dont_tell' | null;
  person_id?: string | null;
  stars: number;
  account_total_balance: number;
  total_products: number;
  total_followers: number;
  notifications_count: number;
  /** A percentage. */
  zof_commission: number;
  last_activity: string;
  hasPaymentAccount: boolean;
  hasShippingOptions: boolean;
  withraw_pending: boolean;
  payment_options: PayoutSlots;
  shipping_options: CarrierRecord[];
  promotion?: PromotionRecord | null;
  communicationsPreferences: NotificationPreferences;
  /** The order that waits for a review. */
  pending_review?: { id: number };
  first_purchase_date?: string | null;
  products_favourite_last_updated?: string | null;
  users_following_last_updated?: string | null;
  COUNTERS_GROUP_BUYING: StatusCount[];
  COUNTERS_GROUP_SELLING: StatusCount[];
  COUNTERS_GROUP_PRODUCTS: StatusCount[];
  COUNTERS_GROUP_COMMENTS: { buyer: { unseen: number }; seller: { unseen: number } };
}

export interface PublicStatsRecord {
  total_products: number;
  total_followers: number;
  total_favourites: number;
  total_sales: number;
  total_reviews: number;
  last_activity: string;
}

/** This installation of the app, as the server stores it. */
export interface DeviceRecord {
  id: number;
  adjust_id?: string | null;
  device_token?: string | null;
  os_version: string;
  app_version: string;
}

/** The tax agency's data about a tax id. The names of the fields are the agency's. */
export interface TaxAgencyRecord {
  RazonSocial: string;
  TipoDoc: string;
  NroDoc: string;
  Domicilio: string;
  CiudadNombre: string;
}
