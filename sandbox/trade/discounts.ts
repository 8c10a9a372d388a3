import type { Discount, Market, User } from '../data/model';
import { sum } from './amounts';
import { freeShipping, productsCost, type Quote } from './quote';

/** The first purchase that was paid. */
export const firstPaid = ({ purchases }: User) => purchases.findLast(({ accredited }) => accredited);

function reduction({ kind, value }: Discount, quotes: Quote[]): number {
  const prices = quotes.flatMap(({ lines }) => lines.map(({ price, reduction }) => price - reduction));
  const toSend = quotes.map(({ to, shipping, promotions }) =>
    (kind === 'TO_HOME') === !to.store ? shipping - freeShipping(promotions) : 0,
  );
  switch (kind) {
    case 'PESOS':
      return value;
    case 'PERCENT':
      return (sum(prices) * value) / 100;
    case 'TWO_FOR_ONE':
      return sum(prices.sort((a, b) => a - b).slice(0, Math.floor(prices.length / 2)));
    case 'TO_BRANCH':
    case 'TO_HOME':
      return sum(toSend);
  }
}

/**
 * What a discount takes off these parcels. It is 0 if the discount is used up or isn't for this buyer, or if
 * the products cost too little.
 */
export function worth(discount: Discount, buyer: User, quotes: Quote[]): number {
  const products = productsCost(quotes);
  const fits =
    discount.left > 0 &&
    products >= discount.minimum &&
    (!discount.owner || discount.owner === buyer) &&
    !(discount.firstPurchaseOnly && firstPaid(buyer));
  if (!fits) return 0;
  const toPay = sum([products, ...quotes.map((one) => one.shipping - freeShipping(one.promotions))]);
  return sum([Math.min(reduction(discount, quotes), toPay)]);
}

/** Finds a discount by its id, or by the code that the buyer typed. */
export const findDiscount = ({ discounts }: Market, wanted = '') =>
  discounts.find(({ id, code }) => String(id) === wanted || code === wanted.trim().toUpperCase());

/** Campaigns that this buyer may use. */
export const offeredTo = ({ discounts }: Market, buyer: User) =>
  discounts.filter(
    ({ code, left, firstPurchaseOnly }) => !code && left > 0 && !(firstPurchaseOnly && firstPaid(buyer)),
  );
