import { withSandbox } from '~/testing/sandbox';
import { configureStore } from '../store';
import * as checkout from './creators';
import * as f from './families';

const sandbox = withSandbox();

test('the gifts for newcomers: there are some, there are none, the server fails', async () => {
  const { dispatch, getState } = configureStore();
  const load = async () => [
    await dispatch(checkout.getWelcomeBuyerCampaign()),
    await dispatch(checkout.getWelcomeSellerCampaign()),
  ];
  await load();
  const { welcomeBuyerCampaign: buyer, welcomeSellerCampaign: seller } = getState().checkout;
  expect(buyer.order_min_cost).toBeGreaterThan(0);
  expect(seller.name).not.toBe(buyer.name);

  const failed = [f.getWelcomeBuyerCampaign, f.getWelcomeSellerCampaign].map(({ errored: { type } }) => ({
    type,
  }));
  for (const [status, withError] of [
    [204, false],
    [500, true],
  ]) {
    await sandbox.control('DELETE', '/rules');
    await sandbox.control('POST', '/rules', { path: '/campaign/*', status });
    expect(await load()).toMatchObject(failed);
    expect(getState().auth.withError).toBe(withError);
  }
  expect(getState().checkout.welcomeBuyerCampaign).toEqual(buyer);
});

test('a purchase begins with nothing of the one before', () => {
  const { dispatch, getState } = configureStore();
  const group = (sellerId: number) => ({ sellerId, products: [sellerId * 10], totalsBySeller: 500 });
  dispatch(checkout.saveCheckoutInfo({ 9: group(9), 3: group(3) }, [], [3, 9], 1000, [], 9));
  expect(getState().checkout).toMatchObject({
    productsBySellers: [group(3), group(9)],
    sellersIds: [3, 9],
    total: 1000,
    vipId: 9,
  });
  dispatch(checkout.openCartActionSheet());
  expect(getState().checkout.cartActionSheetOpen).toBe(true);
  dispatch(checkout.saveCheckoutInfo({ 4: group(4) }, [], [4], 500, []));
  expect(getState().checkout).toMatchObject({ sellersIds: [4], vipId: null, cartActionSheetOpen: false });
});
