import type { Id } from '../address';
import type { ShippingKey } from '../filters';
import type { ProductCondition } from '../labels/products';
import type { PromotionType } from '../labels/promotions';
import type { ClosetType } from '../roles';

/** Hours between two notifications: daily or weekly. */
export type AlertFrequency = 24 | 168;

interface Named {
  name: string;
}

/** A saved search. The user is notified of new products that match it. */
export interface SavedSearchAlert {
  id: number;
  alias: string;
  frequency: AlertFrequency;
  filters: {
    /** Without a name if the alert is for all categories. */
    category?: Partial<Named> | null;
    sub_category?: Partial<Named> | null;
    sub_sub_category: Named[];
    brand: Named[];
    size: Named[];
    closetTypes?: Named[];
    color?: Named[];
    tags?: Named[];
    condition: ProductCondition[];
    role: ClosetType[];
    shipping: ShippingKey[];
    minPrice?: Id | null;
    maxPrice?: Id | null;
  };
}

/** The request that creates an alert. It has ids where the response has names. */
export interface NewAlert {
  user: number;
  alias: string;
  frequency: AlertFrequency;
  filters: {
    category: Id;
    sub_category?: Id;
    sub_sub_category: Id[];
    size: Id[];
    brand: Id[];
    condition: ProductCondition[];
    promo: PromotionType[];
    shipping: ShippingKey[];
    role: ClosetType[];
    /** The user's id for an alert about the closets that she follows, otherwise 0. */
    followings: number;
    minPrice?: string | null;
    maxPrice?: string | null;
    tags: Id[];
    color: Id[];
  };
}
