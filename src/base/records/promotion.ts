export interface PromotionRecord {
  id: number;
  type:
    'TWO_FOR_ONE' | 'THREE_FOR_TWO' | 'TWENTY_PERCENT' | 'THIRTY_PERCENT' | 'FORTY_PERCENT' | 'FREE_SHIPPING';
  date_start: string;
  date_end: string;
  /** From which amount a free shipping counts. */
  order_min_cost?: number | null;
}
