import type { Market, Order, Relation, User } from '../data/model';
import { ago, deal, type Deal } from '../trade/deal';
import { askExchange, verifyExchange } from '../trade/exchanges';
import { review, type Tailor } from './past';
import { officeFor } from './wallet';

const PRICE = 9000;

/**
 * Returns the two functions with which most accounts get their money: one buys something, the other also
 * returns it.
 */
export function dealings(market: Market, garment: Tailor) {
  const buy = (
    who: User,
    days: number,
    given: Deal = {},
    seller = 'sales',
    relation: Relation | null = null,
  ) => {
    const product = garment(seller, { sellingPrice: PRICE, originalPrice: PRICE, relation });
    const order = deal(market, who, [product], { days, ...given }).orders[0]!;
    if (given.parcels === 'STATUS_RECEIVED') review(market, order, 5, 'Gracias!');
    return order;
  };
  /**
   * Buys something and returns it. It is collected at an office and brought back there, so that nobody pays
   * for shipping.
   */
  const exchange = (who: User, days: number, seller?: string) => {
    const order: Order = buy(who, days, { to: officeFor(market, who), parcels: 'STATUS_RECEIVED' }, seller);
    const at = ago(days - 2);
    askExchange(order, [{ item: order.items[0]!, motive: 'SIZE', comment: '', photos: [] }], at);
    verifyExchange(order, false, at);
  };
  return { buy, exchange };
}
