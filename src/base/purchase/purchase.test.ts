/*
 * Follows a checkout from its products to the requests sent to the server. `purchaseOf` groups one
 * shared set of products by seller, `choice` stands for the destination confirmed at a step, and
 * later tests combine both into shipping totals and request bodies. The fixtures depend on each
 * other: prices, seller ids and step numbers recur in the expected values, so changing one affects
 * several tests.
 */
import type { ProductRecord } from '../records/product';
import type { PromotionEstimate } from '../records/promotion';
import { hasFreeShippingPromo } from './freeShipping';
import { createOrderRequest, discountRequest, promotionsRequest } from './requests';
import { purchaseOf } from './sellers';
import {
  getEstimatesByShippingMethods,
  stepWithoutPrice,
  sellerShippingTotal,
  type SellerShippingChoice,
} from './shipping';

type Seller = Pick<ProductRecord['user'], 'id' | 'type' | 'promotion'>;
type Promotion = NonNullable<Seller['promotion']>;

/**
 * The clock is real in these tests, so the end is far in the future to keep the promotion running.
 */
const promotion = (id: number, type: Promotion['type'], order_min_cost?: number): Promotion => ({
  id,
  type,
  date_start: '',
  date_end: '2999-01-01',
  order_min_cost,
});
const product = (id: number, user: Seller, selling_price: number, final_price = selling_price) =>
  ({ id, user, selling_price, final_price }) as ProductRecord;

const plain: Seller = { id: 30, promotion: promotion(1, 'FREE_SHIPPING', 500) };
const other: Seller = { id: 7 };
/**
 * The ids matter: 12 is higher than celebrity 9, but this seller's product comes first in the
 * purchase, so 12 names the shared shipment.
 */
const vip: Seller = { id: 12, type: 'ROLE_VIP', promotion: promotion(2, 'TWENTY_PERCENT') };
const celebrity: Seller = { id: 9, type: 'ROLE_CELEBRITY' };

// The server has accepted an offer for this one, which has ended since.
const offers = [{ status: 'STATUS_LIVE', date_edited: '2020-01-01' }] as ProductRecord['offers'];
const purchase = purchaseOf([
  product(1, plain, 400, 300),
  { ...product(2, other, 100, 80), status: 'STATUS_LIVE', offers },
  product(3, plain, 101.5),
  product(4, vip, 1000),
  product(5, celebrity, 200),
]);
/**
 * `step` is an index into `sellersIds`, and the address id is 70 plus the step, so 72 in a request
 * belongs to step 2. Without `value` the shipment has a destination but no price, which differs
 * from a price of 0.
 */
const choice = (step: number, seller: Seller, products: number[], value?: number): SellerShippingChoice => ({
  type: 'address',
  methodInfo: null,
  step,
  estimateInfo: {
    seller: { ...seller, username: '' },
    products: products.map((id) => ({ id })),
    addressId: 70 + step,
    address: {},
    estimate: { value },
  },
});
/**
 * Out of step order on purpose of the checks below: some requests keep this order, while the order
 * request follows the sellers. The shared shipment names celebrity 9, although step 1 stands for
 * seller 12.
 */
const shippingList = [
  choice(2, plain, [1, 3], 50),
  choice(0, other, [2], 40),
  choice(1, celebrity, [5, 4], 30),
];

test('estimates are requested only for destinations to which the seller can send', () => {
  const branch = (id: number, name: string) => ({ id, store: { shipping_carrier: { name } } });
  const chosen = {
    oca: branch(1, 'Oca'),
    ca: branch(2, 'Correo Argentino'),
    address: { id: 3 },
    office: null,
  };
  // Seller 77 uses one carrier, so branch 2 is dropped. Seller 78 isn't listed and counts as
  // having no carriers, which leaves just the plain address 3. The office that wasn't chosen is
  // null and is skipped.
  const carriers = { 77: [{ name: 'Oca' }] };
  expect(getEstimatesByShippingMethods([10, 11], chosen, carriers, 77)).toEqual([
    { shippingAddress: 1, products: [10, 11] },
    { shippingAddress: 3, products: [10, 11] },
  ]);
  expect(getEstimatesByShippingMethods([10], chosen, carriers, 78)).toEqual([
    { shippingAddress: 3, products: [10] },
  ]);
});

test('each plain seller has a shipment; VIPs and celebrities share one, named by the first of them', () => {
  // The total takes agreed prices: 300 + 100 + 101.5 + 1000 + 200 = 1701.5. The ended offer counts
  // 100 instead of 80, and the VIP's 20 % isn't taken off here. The groups below add up selling
  // prices instead, so seller 30 has 501.5.
  expect(purchase).toMatchObject({ sellersIds: [7, 12, 30], total: 1701.5 });
  expect(purchase.productsBySellers).toEqual([
    { sellerId: 7, products: [2], totalsBySeller: 100 },
    { sellerId: 9, type: 'ROLE_CELEBRITY', products: [5], totalsBySeller: 200 },
    { sellerId: 12, type: 'ROLE_VIP', products: [4], totalsBySeller: 1000 },
    { sellerId: 30, products: [1, 3], totalsBySeller: 501.5 },
  ]);
  expect(purchase.allSellers.map(({ id }) => id)).toEqual([30, 7, 30, 12, 9]);
});

// The sum has to exceed the minimum by more than one peso: 501.5 passes for 500, but 501 doesn't.
test.each([
  ['more than the minimum and one peso', [501.5], 500, true],
  ['the minimum and one peso', [501], 500, false],
  ['no minimum', [10], undefined, true],
  ['what others sell', [300, 300], 500, false],
])('free shipping by the promotion of a closet: %s', (_, prices, minimum, free) => {
  const seller = { id: 1, promotion: promotion(1, 'FREE_SHIPPING', minimum) };
  // Index 0 belongs to the seller with the promotion and later ones to another. In the last row,
  // 300 + 300 would pass the minimum, but just the first 300 counts.
  const bought = purchaseOf(prices.map((price, index) => product(index, index ? other : seller, price)));
  expect(hasFreeShippingPromo(choice(0, seller, [0], 40).estimateInfo, bought)).toBe(free);
  expect(hasFreeShippingPromo(choice(0, other, [1], 40).estimateInfo, bought)).toBe(false);
});

test('a promotion that has ended pays no shipping', () => {
  const ended = { ...promotion(1, 'FREE_SHIPPING'), date_end: '2001-01-01' };
  const seller = { id: 1, promotion: ended };
  const { estimateInfo } = choice(0, seller, [0], 40);
  expect(hasFreeShippingPromo(estimateInfo, purchaseOf([product(0, seller, 900)]))).toBe(false);
});

test('a step is missing until its shipment has a price', () => {
  const steps = { sellersIds: [7, 9, 30] };
  expect(stepWithoutPrice({ ...steps, shippingList: [] })).toBe(0);
  // Shipments are matched by step number, not by seller or position. Step 0 is done because a
  // price of 0 is still a price; step 1 has no value and is the one reported.
  const chosen = [choice(2, plain, [1], 40), choice(0, other, [2], 0), choice(1, vip, [4])];
  expect(stepWithoutPrice({ ...steps, shippingList: chosen })).toBe(1);
  chosen[2] = choice(1, vip, [4], 30);
  expect(stepWithoutPrice({ ...steps, shippingList: chosen })).toBe(-1);
});

test('the total of a shipment includes its products and the shipping', () => {
  const totals = shippingList.map((one) => sellerShippingTotal(one, purchase));
  // The first drops its shipping of 50: agreed prices are 300 + 101.5, while the selling prices,
  // 501.5, pass the minimum. The second is 100 + 40. The third joins both sellers: 1000 less 20 %,
  // plus 200, plus 30.
  expect(totals).toEqual([401.5, 140, 1030]);
});

test('the requests for promotions, for a discount and for an order', () => {
  const applied = promotion(2, 'TWENTY_PERCENT');
  const promotionEstimate: PromotionEstimate = {
    value: 200,
    valueShipping: 50,
    a: { id: 1, promotion: plain.promotion! },
    b: { id: 2, promotion: applied },
  };
  const checkout = {
    ...purchase,
    shippingList,
    totalShippingEstimate: 120,
    promotionEstimate,
    discounts: {},
  };
  const chosen = [
    { products: ['1', '3'], shippingAddress: 72, shippingEstimate: 50 },
    { products: ['2'], shippingAddress: 70, shippingEstimate: 40 },
    { products: ['5', '4'], shippingAddress: 71, shippingEstimate: 30 },
  ];
  expect(promotionsRequest(checkout)).toEqual({ promotion: [1, 2], productsByOrder: chosen });
  expect(discountRequest({ code: 'HOLA' }, checkout)).toEqual({
    discount: '',
    code: 'HOLA',
    shipping: 120,
    productsByOrder: chosen,
    previousPromotions: [1, 2],
  });
  // Plain sellers come first by ascending id, 7 before 30, and the shared shipment is last, so the
  // order differs from `shippingList`.
  expect(createOrderRequest(5, checkout)).toEqual({
    buyer: 5,
    discount: '',
    promotions: [1, 2],
    productsByOrder: [chosen[1], chosen[0], chosen[2]],
  });

  // No promotion applies, one seller has no destination yet, and one shipment has no price.
  const unfinished = {
    ...checkout,
    discounts: { id: 8 },
    promotionEstimate: { ...promotionEstimate, value: 0, valueShipping: 0 },
    shippingList: [choice(0, other, [2]), choice(1, celebrity, [5, 4], 0)],
  };
  // Seller 7 disappears because its shipment has no price. Seller 30 has no choice at all and
  // stays, with estimate 0 and an undefined address, which `toEqual` ignores. The shared shipment
  // stays because its price is 0, not missing.
  expect(createOrderRequest(5, unfinished)).toEqual({
    buyer: 5,
    discount: 8,
    promotions: [],
    productsByOrder: [
      { products: ['1', '3'], shippingEstimate: 0 },
      { products: ['5', '4'], shippingAddress: 71, shippingEstimate: 0 },
    ],
  });
});
