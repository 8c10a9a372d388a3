import type { ClosetType } from '../roles';

/** A row of the home page, as the server defines it. */
export interface HomeSectionRecord {
  type: 'products' | 'users';
  title: string;
  /** The path of its items, "/api/es_ar/..." */
  source: string;
  /** The link of "see all". */
  target: string;
  edit_target?: string | null;
}

/** Litres of water that second-hand clothes have saved. */
export interface WaterRecord {
  /** The total at the time of `moment`. */
  total: number;
  hourly: number;
  /** "YYYY-MM-DD HH:mm:ss.SSSSSS", local time. */
  moment: { date: string };
}

export type BannerLocation =
  | 'LIVE_GENERAL_LOCATIONS'
  | 'STORE_LOCATIONS'
  | 'BUYER_LOCATIONS'
  | 'SELLER_LOCATIONS'
  | 'SELLING_LOCATIONS'
  | 'LOGIN_LOCATIONS';

export interface BannerRecord {
  id: number;
  type: 'ImageBanner' | 'TextBanner' | 'MarqueeBanner';
  media?: { original: string } | null;
  url?: string | null;
  message?: string | null;
  location?: BannerLocation | null;
  priority: number;
  /** Ids of users. If this or `user_types` isn't empty, only these users see the banner. */
  sellers?: number[] | null;
  user_types?: ClosetType[] | null;
}

/** A gift for the first purchase or the first sale, or a discount for buyers. */
export interface CampaignRecord {
  /** Pesos for buyers, a percentage for sellers. */
  type_parameter: number;
  order_min_cost: number;
  name: string;
  description: string;
}

/** Shipping is free for purchases above `order_min_cost`. `description` says to which destinations. */
export type FreeShippingCampaign = Pick<CampaignRecord, 'order_min_cost' | 'description'>;
