/*
 * Fills the market's list of discounts: campaigns without a code, codes for anybody and coupons
 * with an owner. `code` and `coupon` both go through `add`, which supplies the defaults. The
 * account "buyer" must exist before this runs.
 */
import { freeShipping, welcomeBuyer } from '../data/campaigns';
import type { Discount, Market, User } from '../data/model';
import { account } from './people';

const ENOUGH = 10_000;

/** Adds campaigns for everybody, codes to type, and two coupons of the account "buyer". */
export function addDiscounts(market: Market) {
  // `given` is spread last, so whatever a caller passes replaces the default, including a `left`
  // of 0.
  const add = (name: string, given: Pick<Discount, 'kind' | 'value'> & Partial<Discount>) =>
    market.discounts.push({
      id: market.newId(),
      code: null,
      name,
      description: '',
      minimum: 0,
      firstPurchaseOnly: false,
      left: ENOUGH,
      owner: null,
      ...given,
    });
  const code = (typed: string, value: number, given: Partial<Discount> = {}) =>
    add(typed, { kind: 'PESOS', value, code: typed, ...given });
  // Unlike a plain code, a coupon has an owner and starts with 1 left.
  const coupon = (owner: User, typed: string, kind: Discount['kind'], value: number) =>
    add(typed, { kind, value, code: typed, left: 1, owner });

  add(welcomeBuyer.name, {
    kind: 'PESOS',
    value: welcomeBuyer.type_parameter,
    description: welcomeBuyer.description,
    minimum: welcomeBuyer.order_min_cost,
    firstPurchaseOnly: true,
  });
  for (const [i, { order_min_cost: minimum, description }] of freeShipping.entries()) {
    // Depends on the order of `freeShipping`: its first entry becomes shipping to a branch, any
    // later one to a home.
    add('Envío gratis', { kind: i ? 'TO_HOME' : 'TO_BRANCH', value: 0, description, minimum });
  }
  add('Semana del placard', {
    kind: 'PERCENT',
    value: 10,
    description: '10% menos desde $8.000',
    minimum: 8000,
  });
  add('2x1 en toda tu compra', {
    kind: 'TWO_FOR_ONE',
    value: 0,
    description: 'Las prendas de menor precio van de regalo',
  });

  code('HOLA500', 500);
  code('AGOTADO', 500, { left: 0 });
  code('GRANDE', 5000, { minimum: 1_000_000 });
  const buyer = account(market, 'buyer');
  coupon(buyer, 'JULI10', 'PERCENT', 10);
  coupon(buyer, 'GRACIAS750', 'PESOS', 750);
}
