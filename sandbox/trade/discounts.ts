import type { Discount, Market, User } from '../data/model';
import { sum } from './amounts';
import { freeShipping, productsCost, type Quote } from './quote';

/** The first purchase that was paid. */
export const firstPaid = ({ purchases }: User) => purchases.findLast(({ accredited }) => accredited);

const isFreeShipping = ({ kind }: Discount) => kind === 'TO_BRANCH' || kind === 'TO_HOME';

/**
 * The parcels whose products cost enough for the discount. Free shipping looks at the products of each closet alone, as
 * the cart does. All others look at the whole purchase.
 */
function largeEnough(discount: Discount, quotes: Quote[]): Quote[] {
  if (isFreeShipping(discount)) return quotes.filter((one) => productsCost([one]) > discount.minimum);
  return productsCost(quotes) >= discount.minimum ? quotes : [];
}

function reduction({ kind, value }: Discount, quotes: Quote[]): number {
  const prices = quotes.flatMap(({ lines }) => lines.map(({ price, reduction }) => price - reduction));
  switch (kind) {
    case 'PESOS':
      return value;
    case 'PERCENT':
      return (sum(prices) * value) / 100;
    case 'TWO_FOR_ONE':
      return sum(prices.sort((a, b) => a - b).slice(0, Math.floor(prices.length / 2)));
    case 'TO_BRANCH':
      return shippingCost(quotes.filter(({ to }) => to.store));
    case 'TO_HOME':
      return shippingCost(quotes);
  }
}

/** What the shipping of these parcels costs after the promotions. */
const shippingCost = (quotes: Quote[]) =>
  sum(quotes.map(({ shipping, promotions }) => shipping - freeShipping(promotions)));

/**
 * What a discount takes off these parcels. It is 0 if the discount is used up or isn't for this buyer, or if
 * the products cost too little.
 */
export function worth(discount: Discount, buyer: User, quotes: Quote[]): number {
  const counted = largeEnough(discount, quotes);
  const fits =
    discount.left > 0 &&
    counted.length > 0 &&
    (!discount.owner || discount.owner === buyer) &&
    !(discount.firstPurchaseOnly && firstPaid(buyer));
  if (!fits) return 0;
  const toPay = sum([productsCost(quotes), shippingCost(quotes)]);
  return sum([Math.min(reduction(discount, counted), toPay)]);
}

/** Finds a discount by its id, or by the code that the buyer typed. */
export const findDiscount = ({ discounts }: Market, wanted = '') =>
  discounts.find(({ id, code }) => String(id) === wanted || code === wanted.trim().toUpperCase());

/** Campaigns that this buyer may use. */
export const offeredTo = ({ discounts }: Market, buyer: User) =>
  discounts.filter(
    ({ code, left, firstPurchaseOnly }) => !code && left > 0 && !(firstPurchaseOnly && firstPaid(buyer)),
  );
