/*
 * Tests the checkout through its creators, reducer and selectors, partly with a store and the
 * sandbox server and partly by feeding actions straight to `checkoutSlice`. The state keeps a
 * choice for each purchase that is begun, under the id that `saveCheckoutInfo` returns, and the
 * created purchases apart from these, under the id of their order group. Several tests hold back
 * an answer, change the shipments in the meantime, and check that the late answer isn't stored.
 */
import { waitFor } from '@testing-library/react-native';
import { purchaseOf } from '~/base/purchase/sellers';
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import type { AddressRecord } from '~/base/records/shipping';
import { attribution } from '~/platform/attribution';
import { HELD, withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import { findCampaigns } from './campaignValues';
import { findPromotions, getDiscount, setDiscounts } from './discountCreators';
import { discountOutOfStock } from './discountFamilies';
import * as payment from './paymentCreators';
import { confirmOrder } from './paymentFamilies';
import * as checkout from './purchaseCreators';
import { selectAmountToPay, selectChoice } from './selectors';
import { shipmentsNow } from './shipmentsNow';
import * as shipping from './shippingCreators';
import { checkoutSlice } from './slice';
import { initialCheckout, initialChoice, noDestinations } from './state';
import { attemptOf } from './unanswered';

const sandbox = withSandbox();

/**
 * Gives a store with a signed-in user. `state` is a function because the state is replaced at each
 * change: a value read once would go out of date.
 */
async function member() {
  const store = configureStore();
  await signIn(store, sandbox);
  return { ...store, state: () => store.getState().checkout };
}

test('the welcome campaigns are loaded; a dialog opens if the server fails, but not if there are none', async () => {
  const { dispatch, getState } = configureStore();
  // Loads one campaign after the other, so the results come as buyer, then seller. `failed` below
  // has the same order, and `toMatchObject` compares arrays by position.
  const load = async () => [
    await dispatch(checkout.getWelcomeBuyerCampaign()),
    await dispatch(checkout.getWelcomeSellerCampaign()),
  ];
  await load();
  const { welcomeBuyerCampaign: buyer, welcomeSellerCampaign: seller } = getState().checkout;
  expect(buyer.order_min_cost).toBeGreaterThan(0);
  expect(seller.name).not.toBe(buyer.name);

  const failed = [checkout.getWelcomeBuyerCampaign, checkout.getWelcomeSellerCampaign].map(({ errored }) => ({
    type: errored.type,
  }));
  // With 204 there is no campaign: both requests still end in `errored`, but no dialog opens. Only
  // the 500 sets `withError`.
  for (const [status, withError] of [
    [204, false],
    [500, true],
  ] as const) {
    await sandbox.answerAsUsual();
    await sandbox.answer('/campaign/*', { status });
    expect(await load()).toMatchObject(failed);
    expect(getState().auth.withError).toBe(withError);
  }
  // Two failed loads have passed by now, and the campaign from the first load is still stored.
  expect(getState().checkout.welcomeBuyerCampaign).toEqual(buyer);
});

test('a new purchase has nothing of the last one, which stays as it is', () => {
  const { dispatch, getState } = configureStore();
  // The total counts `final_price`: two of these products give 1000, where `selling_price` would
  // give 1200.
  const product = (id: number, seller: number) =>
    ({ id, selling_price: 600, final_price: 500, user: { id: seller, type: 'ROLE_VIP' } }) as ProductRecord;
  const first = dispatch(checkout.saveCheckoutInfo(purchaseOf([product(1, 9), product(2, 9)])));
  dispatch(setDiscounts(first, { id: 5, value: '150.00' }));
  dispatch(checkout.openCartActionSheet());
  const second = dispatch(checkout.saveCheckoutInfo(purchaseOf([product(3, 4)])));
  // The sheet was opened just before `second` was begun, so beginning a purchase has to close it.
  expect(getState().checkout.cartActionSheetOpen).toBe(false);
  expect(selectChoice(getState(), second)).toMatchObject({ sellersIds: [4], total: 500, discounts: {} });
  expect(selectChoice(getState(), first)).toMatchObject({
    sellersIds: [9],
    total: 1000,
    discounts: { id: 5 },
  });
});

describe('the shipping', () => {
  const to = (id: number) => ({ id }) as AddressRecord;
  // Unless a price is given, it follows from the address, so that a total shows which addresses
  // are in it: address 2 costs 200.
  const choice = (step: number, addressId: number, value = addressId * 100) =>
    ({
      step,
      estimateInfo: { addressId, products: [], estimate: { value } },
    }) as unknown as SellerShippingChoice;

  test('confirming a step again replaces its first choice and the price', () => {
    // Steps 0 and 1 are confirmed for 100 each, then again for 100 and 300. Only the later two may
    // count: 100 + 300 = 400, not the 600 of all four.
    const confirmed = [choice(0, 1), choice(1, 1), choice(0, 2, 100), choice(1, 1, 300)];
    // Builds the actions only. The reducer then runs them in order, each on the state that the one
    // before has left.
    const after = confirmed.map((one) => shipping.setShippingList(3, one));
    const state = after.reduce(checkoutSlice, { ...initialCheckout, choices: { 3: initialChoice } });
    expect(state.choices[3]).toMatchObject({
      shippingList: [choice(0, 2, 100), choice(1, 1, 300)],
      totalShippingEstimate: 400,
    });
  });

  test('prices that were requested for an earlier choice don’t change the present one', async () => {
    const { dispatch, getState } = await member();
    const id = dispatch(checkout.saveCheckoutInfo(purchaseOf([])));
    dispatch(shipping.setShippingList(id, choice(0, 1)));
    await sandbox.answer('*/shippings', { body: [to(1), to(2)] });
    // The price for address 1 is held until `sendLate`, which leaves the request open while the
    // choice changes.
    await sandbox.answer('*/estimates/multis', { body: [choice(0, 1, 5).estimateInfo], delay: HELD });
    const late = dispatch(shipmentsNow(id));
    // The request has to be on its way before the choice changes. Otherwise there would be no
    // outdated price to refuse.
    await waitFor(async () => expect(await sandbox.requests('/multis')).toHaveLength(1));
    dispatch(shipping.setShippingList(id, choice(0, 2)));
    await sandbox.sendLate();
    await late;
    // The late answer has a price of 5 for address 1. The choice for address 2 must keep its own
    // price of 200.
    expect(selectChoice(getState(), id).shippingList).toEqual([choice(0, 2)]);
  });

  test.each([
    ['deleted', shipping.deleteShippingAddress.done({ payload: 1 })],
    [
      'missing in the list, because it was deleted elsewhere,',
      shipping.getShippingMethods.done({ payload: [to(2)] }),
    ],
  ])('a destination that is %s is removed from all steps that have chosen it', (_, gone) => {
    // Address 1 is used twice, as the selected `oca` destination and in step 0, and has to go from
    // both places. Address 2 must survive in both.
    const before = {
      ...initialChoice,
      shippingMethodSelected: { ...noDestinations, oca: to(1), address: to(2) },
      shippingList: [choice(0, 1), choice(1, 2)],
    };
    // With step 0 gone, only the 200 for address 2 is left of the total.
    const after = {
      shippingMethodSelected: { oca: null, address: to(2) },
      shippingList: [choice(1, 2)],
      totalShippingEstimate: 200,
    };
    // Two choices hold the same destinations, because the removal has to reach all of them and not
    // just one.
    const state = { ...initialCheckout, shippingMethods: [to(1), to(2)], choices: { 3: before, 4: before } };
    expect(checkoutSlice(state, gone)).toMatchObject({
      shippingMethods: [to(2)],
      choices: { 3: after, 4: after },
    });
  });
});

describe('promotions and discounts', () => {
  const choice = (step: number) =>
    ({ step, estimateInfo: { products: [{ id: 1 }], estimate: { value: 900 } } }) as SellerShippingChoice;
  // The end lies far ahead so that the promotion counts as running whenever the test is run.
  const promotion = { id: 8, type: 'TWO_FOR_ONE', date_end: '2999-01-01' };
  const product = { id: 1, user: { id: 4, promotion } } as ProductRecord;
  // Begins a purchase with one product and confirms a shipment that carries it. If its request has
  // no products, `findPromotions` resolves to true without asking the server, and the tests would
  // check nothing.
  const begun = async () => {
    const { dispatch, getState } = await member();
    const id = dispatch(checkout.saveCheckoutInfo(purchaseOf([product])));
    dispatch(shipping.setShippingList(id, choice(0)));
    return { dispatch, id, state: () => selectChoice(getState(), id) };
  };
  const estimate = { value: 500, valueShipping: 100 };

  test('promotions are requested until their amount is known, and again for other shipments', async () => {
    const { dispatch, id, state } = await begun();
    // This body has neither amount, so the first call fails. `promotionsKnown` stays false, and
    // therefore the second call asks again.
    await sandbox.answerOnce('*/promotions', { body: {} });
    await sandbox.answer('*/promotions', { body: estimate });
    expect(await dispatch(findPromotions(id))).toBe(false);
    expect(state()).toMatchObject({ promotionsTotal: 0, promotionsKnown: false });
    expect(await dispatch(findPromotions(id))).toBe(true);
    // The total is the sum of both amounts: 500 + 100 = 600.
    expect(state()).toMatchObject({ promotionsTotal: 600, promotionEstimate: estimate });
    await sandbox.answer('*/promotions', { status: 500 });
    // The server would fail now, so true means that it wasn't asked: the amount is already known.
    expect(await dispatch(findPromotions(id))).toBe(true);
    // Another shipment makes the known amount out of date. The next call has to ask again, and
    // this time the 500 reaches the caller as false.
    dispatch(shipping.setShippingList(id, choice(1)));
    await sandbox.answerAsUsual();
    await sandbox.answer('*/promotions', { status: 500 });
    expect(await dispatch(findPromotions(id))).toBe(false);
  });

  test('a promotion that has ended does not count any more', async () => {
    const { dispatch, id, state } = await begun();
    await sandbox.answer('*/promotions', { body: estimate });
    await dispatch(findPromotions(id));
    const user = {
      ...product.user,
      promotion: { ...promotion, date_end: '2020-01-01' },
    } as ProductRecord['user'];
    // Puts the same product back, now with a promotion that is over.
    dispatch(checkout.setPurchase(id, purchaseOf([{ ...product, user }])));
    expect(await dispatch(findPromotions(id))).toBe(true);
    // The server would still answer with 500 and 100, so the zeros show that it wasn't asked.
    // `findPromotions` stores them itself when no promotion is left but an old amount is.
    expect(state()).toMatchObject({ promotionsTotal: 0, promotionEstimate: { value: 0, valueShipping: 0 } });
  });

  test('changing a shipment removes the discount, also one whose response is still missing', async () => {
    const { dispatch, id, state } = await begun();
    await sandbox.answerOnce('*/discounts', { body: { id: 5, discount: 150 } });
    // The second answer takes 80 ms, time enough to change the shipment while the request is open.
    await sandbox.answer('*/discounts', { body: { id: 5, discount: 150 }, delay: 80 });
    const wanted = { discount: 5, code: '', shipping: 0, productsByOrder: [], previousPromotions: [] };
    await dispatch(getDiscount(id, wanted));
    expect(state().discounts).toEqual({ id: 5, value: '150.00' });
    const late = dispatch(getDiscount(id, wanted));
    dispatch(shipping.setShippingList(id, choice(1)));
    // The response itself is good, but `hasPlace` finds another `shippingList` than the one for
    // which the discount was asked, so the request doesn't end in `done`.
    expect(getDiscount.done.match(await late)).toBe(false);
    // `isLost` is all that remains of the removed discount. The late 150 must not replace it.
    expect(state().discounts).toEqual({ isLost: true });
  });

  test('what the campaigns take off counts only for the shipments for which it was asked', async () => {
    const { dispatch, id, state } = await begun();
    await sandbox.answer('*/promotions', { body: estimate });
    // Neither campaign is a gift, so `findCampaigns` leaves none out and asks for the amount of
    // both.
    const campaigns = [5, 6].map((one) => ({ id: one, type: 'PESOS' }));
    await sandbox.answer('*/discounts/campaigns', { body: campaigns });
    await sandbox.answer('*/discounts', { body: { discount: 150 } });
    expect(await dispatch(findCampaigns(id))).toBe(true);
    // The values are keyed by the id of the campaign, with one request for each.
    expect(state().campaignValues).toEqual({ 5: 150, 6: 150 });

    await sandbox.answerAsUsual();
    await sandbox.answer('*/discounts/campaigns', { body: campaigns });
    // The amount differs from the first 150, so an outdated value couldn't be mistaken for the old
    // one.
    await sandbox.answer('*/discounts', { body: { discount: 900 }, delay: HELD });
    const late = dispatch(findCampaigns(id));
    // Each run makes three requests under this path, one for the campaigns and one for the amount
    // of each. Two runs make 6, so by now both amounts of the second run have been asked for.
    await waitFor(async () => expect(await sandbox.requests('/discounts')).toHaveLength(6));
    dispatch(shipping.setShippingList(id, choice(1)));
    // Changing the shipment clears the values at once. What follows checks that the late answers
    // don't bring them back.
    expect(state().campaignValues).toBeNull();
    // Releases both held amounts. `findCampaigns` waits for all of them before it stores anything.
    await sandbox.sendLate(2);
    await late;
    expect(state().campaignValues).toBeNull();
  });

  test('after a payment, the campaigns are asked again for every other purchase', () => {
    // It may have been her first purchase.
    const paid = { id: 2 } as OrderGroupRecord;
    const attempt = attemptOf(paid, { useCredit: false, useRefunds: false });
    const before = {
      ...initialCheckout,
      choices: { 3: { ...initialChoice, id: 3, campaignValues: { 5: 150 } } },
    };
    // The payment is for group 2 and the values belong to choice 3, so they are cleared although
    // that choice wasn't paid.
    const after = checkoutSlice(before, confirmOrder.done({ payload: paid, attempt }));
    expect(after.choices[3]!.campaignValues).toBeNull();
  });
});

// An amount above 0 is stored as text with two decimals. For 0, `refused` in `getDiscount`
// replaces the `done` action with `discountOutOfStock`.
test.each([
  [150, { value: '150.00' }, false],
  [0, {}, true],
])('a discount of %d', async (discount, discounts, isRefused) => {
  const { dispatch, getState } = await member();
  // An empty purchase is enough here, because `getDiscount` sends `wanted` as it is given.
  const id = dispatch(checkout.saveCheckoutInfo(purchaseOf([])));
  await sandbox.answer('*/discounts', { body: { id: 5, discount } });
  const wanted = { discount: 5, code: '', shipping: 0, productsByOrder: [], previousPromotions: [] };
  const last = await dispatch(getDiscount(id, wanted));
  expect(discountOutOfStock.match(last)).toBe(isRefused);
  expect(selectChoice(getState(), id).discounts).toMatchObject(discounts);
});

describe('paying', () => {
  const group = (id: number, fields: Partial<OrderGroupRecord> = {}) =>
    ({ id, status: 'STATUS_CREATED', purchase_orders: [], ...fields }) as unknown as OrderGroupRecord;

  test('each purchase has its own price and its own account money', () => {
    const actions = [
      payment.setOrder(group(7, { buying_total: 1200.5 })),
      payment.setPaymentAmount(7, { credit: 300 }),
      payment.setOrder(group(8, { buying_total: 500 })),
    ];
    const checkout = actions.reduce(checkoutSlice, initialCheckout);
    // Purchase 7 costs 1200.5 less its credit of 300, which is 900.5. Purchase 8 has no credit and
    // costs its full 500.
    expect([7, 8].map((id) => selectAmountToPay({ checkout }, id))).toEqual([900.5, 500]);
  });

  test('a new purchase is created only after the request that deletes the last one has ended', async () => {
    const { dispatch, state } = await member();
    // Both steps are dispatched together, but the deletion is answered 80 ms late. A creation that
    // didn't wait would be the first in `ends`.
    await sandbox.answer('/orders/*/groups', { delay: 80 });
    // Without an id the first creation fails, and the answer is used up by it. The later creation
    // gets the one with id 2.
    await sandbox.answerOnce('/orders/creates', { body: {} });
    await sandbox.answer('/orders/creates', { body: { id: 2, purchase_orders: [] } });
    const body = { buyer: 1, discount: '' as const, promotions: [], productsByOrder: [] };
    const { deleteOrder, createOrder } = payment;
    const ends: string[] = [];
    const steps = [deleteOrder(1), createOrder(body)];
    await Promise.all(steps.map(async (step) => ends.push((await dispatch(step)).type)));
    // The deletion fails here and the creation is still sent: it waits for the end of the
    // deletion, not for its success.
    expect(ends).toEqual([deleteOrder.errored.type, createOrder.errored.type]);
    await dispatch(createOrder(body));
    expect(Object.keys(state().purchases)).toEqual(['2']);

    // The same, if the app first has to find out whether the last one was paid.
    dispatch(
      confirmOrder.requested({ attempt: attemptOf(group(2), { useCredit: false, useRefunds: false }) }),
    );
    // The POSTs from the first part must be forgotten, or `indexOf` below would find one of them,
    // sent before the GET.
    await sandbox.forgetRequests();
    await sandbox.answer('/orders/*/group', { body: group(2), delay: 80 });
    await Promise.all([dispatch(payment.dropOrder(2)), dispatch(createOrder(body))]);
    const asked = (await sandbox.requests('/orders')).map(({ method }) => method);
    // The purchase is read with a delay of 80 ms, and the creation may be sent only after that.
    expect(asked.indexOf('POST')).toBeGreaterThan(asked.lastIndexOf('GET'));
    // Without an answer to its payment, the last one stays.
    expect(asked).not.toContain('DELETE');
  });

  test('a payment carries the ids of the marketing services, but does not depend on them', async () => {
    const { dispatch, state, getState } = await member();
    await sandbox.answer('*/groups/confirms', { body: group(7) });
    // The test pays twice, so the last matching request is the one that belongs to the payment
    // just made.
    const sent = async () => {
      const requests = await sandbox.requests();
      return requests.filter(({ path }) => path.endsWith('/confirms')).at(-1)?.body;
    };
    const order = { useRefunds: false, useCredit: true };
    // The service fails at the first payment and gives an id at the second.
    jest.spyOn(attribution, 'id').mockRejectedValueOnce(new Error('silent')).mockResolvedValueOnce('phone');
    await dispatch(payment.confirmOrder({ id: 7 }, order, {} as ProductRecord[]));
    // `toEqual` allows no extra fields, so without an id the request has no `marketingData` at
    // all.
    expect(await sent()).toEqual(order);
    // This promise never settles. If the payment waited for it without a limit, the test would
    // hang.
    jest.spyOn(attribution, 'googleAdId').mockReturnValueOnce(new Promise(() => undefined));
    await dispatch(payment.confirmOrder({ id: 7 }, order, []));
    // The id that did arrive is sent, even though the other one never comes.
    expect(await sent()).toMatchObject({ ...order, marketingData: { adid: 'phone' } });
    expect(state()).toMatchObject({ orderConfirmation: group(7) });
    expect(getState().auth.actionsCounter).toBe(2);
  });
});
