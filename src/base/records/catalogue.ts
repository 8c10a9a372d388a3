import type { ProductCondition } from '../labels/products';
import type { UserMedia } from './media';
import type { PromotionRecord } from './promotion';

/** A seller in a list. */
export interface ClosetRecord {
  id: number;
  username: string;
  type?: string | null;
  roles: string[];
  media?: UserMedia;
  followers_total: number;
  promotion?: PromotionRecord | null;
  products: { id: number; main_image?: { product_small: string } | null }[];
}

/** How many matches each value of a filter has, by the filter's name. */
export type Facets<Filter extends string> = Record<Filter, Record<string, number>>;

export interface ClosetSearch {
  items: ClosetRecord[];
  /** The number of matches on all pages. */
  total: number;
  facets: Facets<'role' | 'subTypes' | 'promo' | 'shipping'>;
}

export interface ReviewRecord {
  id: number;
  /** From 1 to 5. */
  stars: number;
  /** Null if the buyer has only given stars. */
  review: string | null;
  censored_review: boolean;
  answer?: string | null;
  censored_answer: boolean;
  datetime: string;
  author: { id: number; username: string; media?: UserMedia };
  receivers: { username: string }[];
}

interface Node {
  id: string;
  name: string;
}
interface LowerNode extends Node {
  /** Hidden from buyers. */
  disabled_shop: boolean;
  /** Hidden from sellers who publish a product. */
  disabled_sell: boolean;
}
export interface SubSubCategoryNode extends LowerNode {
  singular: string;
  allowed_product_condition: ProductCondition[];
}
export interface SubCategoryNode extends LowerNode {
  sub_sub_categories: SubSubCategoryNode[];
}
export interface CategoryNode extends Node {
  sub_categories: SubCategoryNode[];
}

export interface BrandRecord {
  id: number;
  name: string;
  media?: { brand_medium: string } | null;
}

export interface SizeRecord {
  id: number;
  name: string;
  /** Only the list of sizes for the user's own profile has this and the three options. */
  category?: 'Mujer' | 'Hombre' | 'Kids';
  optionUserTop?: boolean;
  optionUserBottom?: boolean;
  optionUserShoes?: boolean;
}

export interface TagRecord {
  id: number;
  name: string;
  type: 'OCCASION' | 'STYLE' | 'MATERIAL';
}

export interface ColorRecord {
  id: number;
  name: string;
  /** "#gggggg" stands for many colours. */
  hex: string;
}
