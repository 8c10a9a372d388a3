import { wayAsked } from '~/base/purchase/payment';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import { waysToPay } from '~/base/waysToPay';

interface Named {
  id?: number | string;
  name?: string;
}
/** What is told of a product. The server leaves some of it out. */
export interface MarketingProduct {
  id?: number | null;
  title?: string | null;
  /** Some answers hold it as text. */
  final_price?: number | string | null;
  brand?: Named | null;
  sub_sub_category?: Named | null;
}

/** Each kind of event uses some of it. */
export interface MarketingData {
  product?: MarketingProduct | null;
  products?: (MarketingProduct | null | undefined)[] | null;
  auth?: { user: number | null; email: string | null };
  /** The order's confirmation, as it was sent. */
  order?: Pick<ConfirmOrderRequest, 'paymentInType' | 'mercadoPagoMethod' | 'cardToken'>;
  orderId?: number | string;
  paymentMethod?: string;
  userId?: number | null;
  fromBuyNow?: boolean;
  /** 1 for the first seller. */
  shippingNumber?: number;
  loginMethod?: 'Email' | 'Google' | 'Apple' | 'Facebook';
  /** Keeps the attribution service out of it. */
  noAdjust?: boolean;
}

const text = (value: unknown): string => String(value ?? '');
/** The services' reports were built on values in quotes. */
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

/** Several products as a whole. */
export function saleRecord({ products }: MarketingData) {
  const list = products ?? [];
  const sum = list.reduce((total, product) => total + price(product), 0);
  return {
    items: list.map(itemRecord),
    currency: 'ARS',
    // Adding in floating point leaves digits behind.
    value: Number(sum.toFixed(2)),
    quantity: list.length,
  };
}

/** The networks that the services' reports count as cash. */
const CASH = ['pagofacil', 'cargavirtual', 'rapipago', 'bapropagos'];

export function paymentType({ order = {} }: MarketingData): string {
  const way = wayAsked(order);
  if (!way) return 'credito';
  if (way === 'Mercadopago' && !CASH.includes(text(order.mercadoPagoMethod))) return '';
  return waysToPay[way].paymentType;
}
