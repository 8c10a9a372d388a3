import type { RelationSummary } from './partner';
import type { ProductCondition, ProductStatus } from '../labels/products';
import type { Sanction } from './account';
import type { UserMedia } from './media';
import type { ColorRecord, Facets, TagRecord } from './catalogue';
import type { PromotionRecord } from './promotion';
import type { LocalityRecord } from './shipping';

/** The URLs of one photo in its different sizes. */
export interface ProductImage {
  original: string;
  product_small: string;
  product_medium: string;
  product_big: string;
  default_small: string;
  default_big: string;
}

/** The seller, as part of each of her products. */
export interface SellerSummary {
  id: number;
  username: string;
  type?: string | null;
  roles: string[];
  media?: UserMedia;
  promotion?: PromotionRecord | null;
  sanctions: Sanction[];
  average_review_stars?: number | null;
  last_activity: string;
  selling_address?: { region: LocalityRecord } | null;
}

export interface OfferRecord {
  id: number;
  status: 'STATUS_PENDING' | 'STATUS_LIVE';
  value: number;
  value_counter?: number | null;
  /** The 48 hours of the offer begin here. */
  date_edited: string;
  user: { id: number; username: string; media?: UserMedia };
}

/** A product, in lists, on its own page and in the cart. */
export interface ProductRecord {
  id: number;
  title: string;
  description: string;
  status: ProductStatus;
  condition: ProductCondition;
  original_price: number;
  selling_price: number;
  /** The selling price, unless an offer is live. */
  final_price: number;
  stock: number;
  sku?: string | null;
  main_image?: ProductImage | null;
  secondary_images: ProductImage[];
  size: { id: number; name: string };
  brand: { id: number; name: string };
  color?: ColorRecord | null;
  tags: TagRecord[];
  sub_sub_category: {
    id: string;
    name: string;
    singular: string;
    /** Only while the product waits for its tags and colour. */
    tags?: TagRecord[];
    sub_category: { id: string; name: string; category: { id: string; name: string } };
  };
  user: SellerSummary;
  /** The live or pending one first. */
  offers: OfferRecord[];
  /** Users who want to be notified when it is on sale again. */
  waiting_on_reservation_drop: { id: number }[];
  count_comments: number;
  count_favourite: number;
  views: number;
  last_rejection?: string | null;
  /** The newer listing made from this one. */
  republished_as?: { id: number } | null;
  /** The agreement of a supplier and a reseller under which it is sold. */
  related_partner_relation?: RelationSummary | null;
  partnerRelation?: RelationSummary | null;
}

export interface ProductSearch {
  items: ProductRecord[];
  /** The number of matches on all pages. */
  total: number;
  facets?: Facets<
    'brand' | 'size' | 'condition' | 'role' | 'subTypes' | 'promo' | 'shipping' | 'tags' | 'color'
  > & { price: { min: number; max: number } };
}
