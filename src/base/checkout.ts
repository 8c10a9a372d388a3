import type { AppliedPromotion, PromotionEstimate } from './records/promotion';

/** How the marketing events call a payment type; those without a name of their own are "undefined" there. */
export function paymentTypeToMethodKey(type: string | null | undefined): string {
  switch (type) {
    case 'Bank':
      return 'bank';
    case 'Pasarela':
      return 'mp_account_money';
    case 'Pasarela_MC':
      return 'mp_loan';
    default:
      return 'undefined';
  }
}

export type ShippingKind = 'oca' | 'ca' | 'address' | 'office';

/** A saved destination; `store` when it is a carrier's branch. */
interface Destination {
  id: number;
  store?: { shipping_carrier: { name: string } } | null;
}

export interface EstimateRequest<Product> {
  shippingAddress: number;
  products: Product[];
}

/** What to ask estimates for: every chosen destination, except branches of carriers that the seller doesn't use. */
export function getEstimatesByShippingMethods<Product>(
  products: Product[],
  chosen: Partial<Record<ShippingKind, Destination | null>>,
  carriersBySeller: Readonly<Record<string, readonly { name: string }[]>>,
  seller: string | number,
): EstimateRequest<Product>[] {
  const carriers = carriersBySeller[seller] ?? [];
  return Object.values(chosen)
    .filter((to) => to != null)
    .filter(({ store }) => !store || carriers.some(({ name }) => name === store.shipping_carrier.name))
    .map(({ id }) => ({ shippingAddress: id, products }));
}

export function promosAvailable(estimate: PromotionEstimate | null | undefined): AppliedPromotion[] {
  if (!estimate || !(Number(estimate.value) || Number(estimate.valueShipping))) return [];
  return Object.values(estimate).filter(
    (member): member is AppliedPromotion => typeof member === 'object' && Boolean(member?.promotion),
  );
}
