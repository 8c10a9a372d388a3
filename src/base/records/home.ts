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
  /** Up to `moment`. */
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
  /** User ids; with an entry here or in `user_types` it is only for these. */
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

/** From this amount on the shipping is free; `description` says where to. */
export type FreeShippingCampaign = Pick<CampaignRecord, 'order_min_cost' | 'description'>;
