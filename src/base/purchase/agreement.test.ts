/*
 * For 40 generated carts, this checks that the app's own arithmetic gives the same amount as the
 * server's order. Each run fills a cart in the sandbox, then takes the steps of a purchase in
 * order: carriers, shipping estimates, promotions, discount, order. Each request is built from the
 * answers before it, so the steps can't be swapped. The sandbox, the members and the destinations
 * are shared by all runs, and closets keep their prices from one cart to the next.
 */
import { trySandbox } from '../../../sandbox/testing';
import { roundCents } from '../money';
import type { OrderGroupRecord } from '../records/order';
import type { ProductRecord } from '../records/product';
import type { DiscountRecord, PromotionEstimate } from '../records/promotion';
import type { AddressRecord, CarrierRecord, ShippingEstimateEntry } from '../records/shipping';
import { subtotalOf } from './promotions';
import { createOrderRequest, discountRequest, promotionsRequest } from './requests';
import { purchaseOf, shipmentOf } from './sellers';
import { getEstimatesByShippingMethods, sellerShippingTotal, type SellerShippingChoice } from './shipping';
import { amountToPay, summaryAmounts } from './totals';

type Member = Awaited<ReturnType<Awaited<ReturnType<typeof trySandbox>>['signIn']>>;

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
let buyer: Member;
let closets: Member[];
let destinations: Record<'oca' | 'ca' | 'address' | 'office', AddressRecord | null>;

beforeAll(async () => {
  sandbox = await trySandbox();
  buyer = await sandbox.signIn('buyer');
  const keys = [
    'seller',
    'vip',
    'celebrity-1',
    'celebrity-2',
    'carriers-all',
    'carriers-one',
    'carriers-office',
  ];
  closets = await Promise.all(keys.map((key) => sandbox.signIn(key)));
  // `ask` speaks for `buyer` by default, so she has to be signed in before this line.
  const saved = await ask<AddressRecord[]>('GET /users/{user}/shippings');
  // A kind for which the buyer has saved no destination becomes null.
  const at = (name: string) => saved.find(({ store }) => store?.shipping_carrier.name === name) ?? null;
  const home = saved.find(({ address }) => address) ?? null;
  destinations = { oca: at('Oca'), ca: at('Correo Argentino'), address: home, office: at('OFFICE') };
});
afterAll(() => sandbox.stop());

async function ask<T>(line: string, body?: unknown, who = buyer): Promise<T> {
  const answer = await who.ask<T>(line, body);
  // Throwing here makes a refused setup step fail with the server's answer, and not later as a
  // wrong amount.
  if (answer.status >= 300) throw new Error(`${line}: ${answer.status} ${JSON.stringify(answer.body)}`);
  return answer.body;
}

/** Random numbers that are the same for the same seed. */
function dice(seed: number) {
  // The state must never become 0, or all later rolls would be 0; the seeds 1 to 40 avoid that.
  // Products stay far below 2^53, so the arithmetic is exact. Seed 1 starts at 7919, its first
  // state is 382258049, and `roll(5)` then gives 4.
  let state = seed * 7919;
  const roll = (sides: number) => {
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
  return { roll, pick: <T>(list: readonly T[]) => list[roll(list.length)]! };
}

/**
 * Uneven prices make percentages leave cents: 30 % of 3333 is 999.9. Such sums show whether both
 * sides round alike.
 */
const prices = [100, 101, 999, 1599, 3333, 7501, 15000, 15001, 15002, 15003, 48000];
/**
 * FREE_SHIPPING stands twice to be picked twice as often, and null leaves a closet without a
 * promotion.
 */
const promotions = [
  'TWO_FOR_ONE',
  'THREE_FOR_TWO',
  'TWENTY_PERCENT',
  'THIRTY_PERCENT',
  'FORTY_PERCENT',
  'FREE_SHIPPING',
  'FREE_SHIPPING',
  null,
];

/**
 * Returns products of several closets with new prices. Some closets have a promotion, some products an
 * accepted offer.
 */
async function fillCart({ roll, pick }: ReturnType<typeof dice>) {
  // After three days the offers and promotions of the previous cart are over.
  await sandbox.ask('POST /_sandbox/clock', { advance: '3d' });
  const cart: ProductRecord[] = [];
  // The set drops closets that were picked twice, so five picks may leave fewer than five sellers.
  const chosen = new Set(Array.from({ length: 1 + roll(5) }, () => pick(closets)));
  for (const seller of chosen) {
    const onSale = await ask<ProductRecord[]>(`GET /products/${seller.id}/user`);
    const old = onSale[0]!.user.promotion;
    // The old promotion goes first, so that only the one picked below can apply to this closet.
    if (old) await ask(`DELETE /promotions/${old.id}`, undefined, seller);
    const type = pick(promotions);
    const [dateStart, dateEnd] = [-1, 1].map((days) =>
      new Date(Date.now() + days * 86_400_000).toISOString(),
    );
    if (type) await ask('POST /promotions', { dateStart, dateEnd, type, user: seller.id }, seller);
    for (const { id, original_price } of onSale.slice(0, 1 + roll(6))) {
      // The new price never exceeds the original one: a pick of 15000 for a product of 9000
      // becomes 9000.
      const value = Math.min(pick(prices), original_price);
      await ask(`POST /products/${id}/prices`, { value }, seller);
      if (roll(3) === 0) {
        const half = Math.ceil(value / 2);
        // The offer is at least half the price and stays below it. For 101, `half` is 51 and the
        // roll adds 0 to 49, which gives 51 to 100. The buyer makes the offer and the seller
        // accepts it.
        await ask(`POST /offers/${id}/products`, { value: half + roll(value - half) });
        await ask(`PATCH /offers/${id}/product`, {}, seller);
      }
      // The product is read again because the copy in `onSale` is older than its new price and
      // offer.
      cart.push(await ask<ProductRecord>(`GET /products/${id}`));
    }
  }
  return cart;
}

test.each(Array.from({ length: 40 }, (_, seed) => seed + 1))(
  'cart %i costs what the server asks for',
  async (seed) => {
    const { roll, pick } = dice(seed);
    const purchase = purchaseOf(await fillCart({ roll, pick }));

    const users = purchase.sellersIds.map((id) => `user[]=${id}`).join('&');
    const carriers = await ask<Record<string, CarrierRecord[]>>(`GET /users/shipping/carriers?${users}`);
    const shippingList: SellerShippingChoice[] = [];
    for (const [step, sellerId] of purchase.sellersIds.entries()) {
      const { products } = shipmentOf(sellerId, purchase.productsBySellers);
      const addressBySellers = getEstimatesByShippingMethods(products, destinations, carriers, sellerId);
      const estimates = await ask<ShippingEstimateEntry[]>('POST /shipping/estimates/multis', {
        addressBySellers,
      });
      shippingList.push({ type: 'address', methodInfo: null, step, estimateInfo: pick(estimates) });
    }

    const wanted = promotionsRequest({ ...purchase, shippingList });
    // Without promotions to ask about there is no request, and zeros keep the sums below working.
    const promotionEstimate = wanted.promotion.length
      ? await ask<PromotionEstimate>('POST /users/{user}/promotions', wanted)
      : { value: 0, valueShipping: 0 };
    const totalShippingEstimate = shippingList.reduce(
      (sum, one) => sum + one.estimateInfo.estimate.value!,
      0,
    );
    const chosen = { ...purchase, shippingList, promotionEstimate, totalShippingEstimate };
    // About half of the carts use the code. The request takes `chosen`, so the promotions and the
    // shipping must be known by now.
    const { id, discount } = roll(2)
      ? await ask<DiscountRecord>(
          'POST /users/{user}/discounts',
          discountRequest({ code: 'HOLA500' }, chosen),
        )
      : { id: 0, discount: 0 };
    // Credit and refunds are 0, so the whole total is left to pay and can be compared with
    // `buying_total`.
    const checkout = {
      ...chosen,
      promotionsTotal: promotionEstimate.value + promotionEstimate.valueShipping,
      discounts: discount ? { id, value: discount.toFixed(2) } : {},
      paymentMethodAmount: { credit: 0, refunds: 0, others: 0 },
    };
    const group = await ask<OrderGroupRecord>('POST /orders/creates', createOrderRequest(buyer.id, checkout));

    expect(amountToPay(checkout)).toBe(group.buying_total);
    const lines = summaryAmounts(checkout);
    expect([lines.total, lines.products]).toEqual([
      group.buying_total,
      subtotalOf(purchase.completeProducts),
    ]);
    // A third way to the same total: the sellers' cards are added up and the discount is taken off
    // once. If the cards came to 300 and the discount to 500, the result would be 0, not -200.
    const cards = shippingList.reduce((sum, one) => sum + sellerShippingTotal(one, purchase), 0);
    expect(Math.max(0, roundCents(cards - discount))).toBe(group.buying_total);
  },
);
