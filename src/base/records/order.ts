import type { OrderStatus } from '../labels/orders';
import type { ProductStatus } from '../labels/products';
import type { UserMedia } from './media';
import type { ReviewRecord } from './catalogue';
import type { PaymentRecord } from './checkout';
import type { FinancialRecord } from './money';
import type { ProductImage } from './product';
import type { PromotionRecord } from './promotion';
import type { OrderShippingRecord } from './shipping';

interface Person {
  id: number;
  username: string;
  media?: UserMedia;
}

/** A seller's campaign: less commission, or none on a first sale. */
export type SellerDiscountType = 'COMMISSION_DISCOUNT' | 'FIX_COMMISSION';

export type ChangeMotive = 'SIZE' | 'BAD_PRODUCT' | 'BAD_DESCRIPTION' | 'WRONG_PRODUCT';

/** A product as it was bought. */
export interface OrderItem {
  /** Not that of the product. */
  id: number;
  product: {
    id: number;
    title: string;
    main_image?: ProductImage | null;
    size?: { id: number; name: string } | null;
    sku?: string | null;
    status: ProductStatus;
  };
  /** Before promotions and discounts. */
  original_price: number;
  discounted_from_promotion: number;
  /** 0 for the free one of a 2x1 or 3x2. */
  buying_price: number;
  /** False when it was taken out of the order. */
  picking: boolean;
  change_requested: boolean;
  /** Null until the exchange is verified. */
  change_has_punishment?: boolean | null;
  change_comments?: string | null;
  change_motive?: ChangeMotive | null;
  /** Null without an exchange, "" when the buyer left it blank. */
  change_user_comments?: string | null;
  republished_as?: string | object | null;
}

/** Sums over the items, in pesos. */
interface OrderTotals {
  total_products_original_price: number;
  /** The same as the one above: promotions and discounts are not taken off. */
  total_products_buying_price: number;
  /** The part of the shipping that a promotion pays. */
  total_free_shippings_promotions_price: number;
  /** All that promotions take off, the shipping included. */
  total_products_promotion: number;
  /** What an exchange sent back. */
  total_products_original_price_penalty: number;
}

interface BuyerTotals {
  /** Both before a promotion pays for it. */
  total_shippings_price: number;
  total_shippings_original_price: number;
  /** By a campaign or a coupon; promotions are not in it. */
  total_products_discount: number;
  total_discount: number;
  /** The account money that was used is still in it. */
  buying_total: number;
  credit_used: number;
}

/** What an order tells its buyer alone. */
export interface BuyerSide extends BuyerTotals {
  /** Without its orders; old ones have no group. */
  purchase_order_group?: OrderGroupRecord | null;
  financial_record_in?: PaymentRecord | null;
}

/** What an order tells a seller alone: the sums count her own items. */
export interface SellerSide {
  financial_records: {
    type: FinancialRecord['type'];
    state: 'CREATED' | 'PENDING' | 'COOLDOWN' | 'READY';
    /** A negative "Sale" is the tax withheld. */
    value: number;
  }[];
  seller_discount?: { type: SellerDiscountType; type_parameter: number } | null;
  selling_subtotal: number;
  /** What she gets. */
  selling_total: number;
  /** The suppliers' part, and what her other garments bring. */
  partners_selling_total?: number | null;
  non_partners_selling_total?: number | null;
}

/** Of one purchase, or of one order in it. */
interface Purchase extends OrderTotals {
  id: number;
  status: OrderStatus;
  /** Until when the next step must be done. */
  checkpoint?: string | null;
  date_created: string;
  date_accredited?: string | null;
  date_finalized?: string | null;
  /** False only when it was paid with the money of an exchange. */
  change_allowed: boolean;
  discount?: { entity: string; type: string } | null;
  totals_for_users_promotion: { promotion: PromotionRecord['type']; user: string; amount: number }[];
}

/** One seller's share of a purchase; all VIPs and celebrities share one. */
export interface OrderRecord extends Purchase, Partial<BuyerSide>, Partial<SellerSide> {
  buyer: Person;
  sellers: (Person & {
    type?: string | null;
    /** The percentage, for sellers only. */
    zof_comission?: number;
  })[];
  products: OrderItem[];
  /** The return of an exchange stands first, the order's own last. */
  shippings: OrderShippingRecord[];
  change_status: { requested: boolean; verified: boolean; punishment: boolean };
  promotions: { type: PromotionRecord['type'] }[];
  review?: ReviewRecord | null;
  /** The chat; its first entry tells which side has read all of it. */
  comments: { seen_by_seller: boolean; seen_by_buyer: boolean }[];
}

/** One purchase, as its buyer sees it. */
export interface OrderGroupRecord extends Purchase, BuyerTotals {
  purchase_orders: OrderRecord[];
  total_purchase_orders: number;
  financial_record_in?: PaymentRecord | null;
}

/** What becomes one order: the products that travel together. */
export interface ProductsOfOrder {
  products: string[];
  /** The id of a saved destination. */
  shippingAddress?: number;
  shippingEstimate: number;
}

/** Asks what the closets' promotions take off. */
export interface PromotionsRequest {
  promotion: number[];
  productsByOrder: ProductsOfOrder[];
}

/** Asks for a campaign by its id or for a coupon by its code; the other one is "". */
export interface DiscountRequest {
  discount: number | '';
  code: string;
  shipping: number;
  productsByOrder: ProductsOfOrder[];
  previousPromotions: number[];
}

export interface CreateOrderRequest {
  buyer: number;
  /** "" without one. */
  discount: number | '';
  promotions: number[];
  productsByOrder: ProductsOfOrder[];
}
