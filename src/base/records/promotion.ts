/** A promotion. It applies to a whole closet. */
export interface PromotionRecord {
  id: number;
  type:
    'TWO_FOR_ONE' | 'THREE_FOR_TWO' | 'TWENTY_PERCENT' | 'THIRTY_PERCENT' | 'FORTY_PERCENT' | 'FREE_SHIPPING';
  date_start: string;
  date_end: string;
  /** For free shipping: the amount that the products have to exceed. */
  order_min_cost?: number | null;
}

export interface AppliedPromotion {
  id: number;
  promotion: PromotionRecord;
}

/** What the closets' promotions take off a purchase. All further fields are the promotions that do so. */
export interface PromotionEstimate {
  value: number;
  valueShipping: number;
  [key: string]: number | AppliedPromotion;
}

/** A discount that the buyer may choose. */
export interface DiscountCampaign {
  id: number;
  type: string;
  name: string;
  description: string;
}

export interface CouponRecord {
  id: number;
  code: string;
}

/** What a campaign or a coupon takes off a purchase. */
export interface DiscountRecord {
  id: number;
  /** 0 when it is used up or its conditions are not met. */
  discount: number;
}
