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
  /** The id of the item, not of its product. */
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
  /** Has the same value as the field above: promotions and discounts aren't taken off. */
  total_products_buying_price: number;
  /** The part of the shipping that a promotion pays. */
  total_free_shippings_promotions_price: number;
  /** All that promotions take off, the shipping included. */
  total_products_promotion: number;
  /** The price of the products that an exchange returned. */
  total_products_original_price_penalty: number;
}

interface BuyerTotals {
  /** Both are the full price of shipping, before promotions. */
  total_shippings_price: number;
  total_shippings_original_price: number;
  /** What a campaign or a coupon takes off. Promotions aren't included. */
  total_products_discount: number;
  total_discount: number;
  /** The account money that was used isn't taken off. */
  buying_total: number;
  credit_used: number;
}

/** The fields that only the buyer of an order gets. */
interface BuyerSide extends BuyerTotals {
  /** The purchase of this order, without its list of orders. Null for old orders. */
  purchase_order_group?: OrderGroupRecord | null;
  financial_record_in?: PaymentRecord | null;
}

/** The fields that only a seller gets. The sums only include her own items. */
interface SellerSide {
  /** What the order has moved in her account. */
  financial_records: {
    type: FinancialRecord['type'];
    state?: 'CREATED' | 'PENDING' | 'COOLDOWN' | 'READY';
    /** A negative "Sale" is the tax withheld. */
    value: number;
  }[];
  seller_discount?: { type: SellerDiscountType; type_parameter: number } | null;
  selling_subtotal: number;
  /** What the seller gets. */
  selling_total: number;
  /** The suppliers' part, and what the seller gets for garments of her own. */
  partners_selling_total?: number | null;
  non_partners_selling_total?: number | null;
}

/** The fields that purchases and orders have in common. */
interface Purchase extends OrderTotals {
  id: number;
  status: OrderStatus;
  /** The deadline for the next step. */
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
    /** The commission in percent. Only sellers get it. */
    zof_comission?: number;
  })[];
  products: OrderItem[];
  /** The order's own shipment is the last one. If there is an exchange, its return comes first. */
  shippings: OrderShippingRecord[];
  change_status: { requested: boolean; verified: boolean; punishment: boolean };
  promotions: { type: PromotionRecord['type'] }[];
  review?: ReviewRecord | null;
  /** Empty if nobody has written in the chat. The first entry tells which side has read all of it. */
  comments: { seen_by_seller: boolean; seen_by_buyer: boolean }[];
}

/** One purchase, as its buyer sees it. */
export interface OrderGroupRecord extends Purchase, BuyerTotals {
  purchase_orders: OrderRecord[];
  total_purchase_orders: number;
  financial_record_in?: PaymentRecord | null;
}

/** The products that are sent together, which the server makes one order. */
export interface ProductsOfOrder {
  products: string[];
  /** The id of a saved destination. */
  shippingAddress?: number;
  shippingEstimate: number;
}

/** The request for what the closets' promotions take off. */
export interface PromotionsRequest {
  promotion: number[];
  productsByOrder: ProductsOfOrder[];
}

/** The request for what a campaign (by its id) or a coupon (by its code) takes off. The other field is "". */
export interface DiscountRequest {
  discount: number | '';
  code: string;
  shipping: number;
  productsByOrder: ProductsOfOrder[];
  previousPromotions: number[];
}

export interface CreateOrderRequest {
  buyer: number;
  /** "" if there is no discount. */
  discount: number | '';
  promotions: number[];
  productsByOrder: ProductsOfOrder[];
}
