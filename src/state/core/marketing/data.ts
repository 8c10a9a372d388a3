import { wayAsked } from '~/base/purchase/payment';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import { waysToPay } from '~/base/waysToPay';

interface Named {
  id?: number | string;
  name?: string;
}
/** The fields of a product that events contain. The server doesn't always send all of them. */
export interface MarketingProduct {
  id?: number | null;
  title?: string | null;
  /** Some responses contain the price as text. */
  final_price?: number | string | null;
  brand?: Named | null;
  sub_sub_category?: Named | null;
}

/** The data for an event. Each kind of event needs only some of the fields. */
export interface MarketingData {
  product?: MarketingProduct | null;
  products?: (MarketingProduct | null | undefined)[] | null;
  auth?: { user: number | null; email: string | null };
  /** The body of the request that confirmed the order. */
  order?: Pick<ConfirmOrderRequest, 'paymentInType' | 'mercadoPagoMethod' | 'cardToken'>;
  orderId?: number | string;
  paymentMethod?: string;
  userId?: number | null;
  fromBuyNow?: boolean;
  /** Which of the purchase's parcels it is, counted from 1. Each seller sends one. */
  shippingNumber?: number;
  loginMethod?: 'Email' | 'Google' | 'Apple' | 'Facebook';
  /** Doesn't send the event to the attribution service. */
  noAdjust?: boolean;
}

const text = (value: unknown): string => String(value ?? '');
/** The reports in both services expect these values in quotes. */
const quoted = (value: unknown): string => `"${text(value)}"`;

export const itemRecord = (product: MarketingProduct | null | undefined) => ({
  id: quoted(product?.id),
  price: quoted(product?.final_price),
  title: quoted(product?.title),
  brand: quoted(product?.brand?.name),
  brand_id: quoted(product?.brand?.id),
  category: quoted(product?.sub_sub_category?.name),
  category_id: quoted(product?.sub_sub_category?.id),
});
export const userRecord = ({ auth }: MarketingData) => ({
  id: auth?.user ?? null,
  email: auth?.email ?? null,
});

const price = (product: MarketingProduct | null | undefined) => Number(product?.final_price) || 0;

/** The products of a cart or a purchase, with their total. */
export function saleRecord({ products }: MarketingData) {
  const list = products ?? [];
  const sum = list.reduce((total, product) => total + price(product), 0);
  return {
    items: list.map(itemRecord),
    currency: 'ARS',
    // Rounded, because the sum of floating-point numbers can be 350.49999999999994.
    value: Number(sum.toFixed(2)),
    quantity: list.length,
  };
}

/** The methods of Mercadopago that the reports count as cash. */
const CASH = ['pagofacil', 'cargavirtual', 'rapipago', 'bapropagos'];

export function paymentType({ order = {} }: MarketingData): string {
  const way = wayAsked(order);
  if (!way) return 'credito';
  if (way === 'Mercadopago' && !CASH.includes(text(order.mercadoPagoMethod))) return '';
  return waysToPay[way].paymentType;
}
