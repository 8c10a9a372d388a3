import { screen, waitFor } from '@testing-library/react-native';
import { getUserCart } from '~/state/users/cartCreators';
import { arrivesAt, dispatch, withScreen } from '~/testing/app';
import {
  breakCalls,
  calls,
  choose,
  cut,
  foreign,
  lost,
  orderOne,
  paid,
  payBy,
  tooEarly,
  waiting,
  type BrokenCall,
  type WayTapped,
} from '~/testing/payments';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: async () => undefined }));
// The gateway's page stays open in its tab.
jest.mock('~/platform/browserTab', () => ({
  openBrowserTab: () => new Promise(() => undefined),
  closeBrowserTab: () => undefined,
}));
/** How long the app waits for a purchase, in milliseconds. Undefined means as long as usual. */
let mockPatience: number | undefined;
jest.mock('~/base/inTime', () => {
  const { inTime } = jest.requireActual<typeof import('~/base/inTime')>('~/base/inTime');
  return { inTime: (answer: Promise<unknown>, patience: number) => inTime(answer, mockPatience ?? patience) };
});
afterEach(() => {
  mockPatience = undefined;
});

const page = withScreen('ShippingSummary');
const { sandbox, store } = page;
const { confirm, read, remove } = calls;

const lastPages: Record<WayTapped, string> = {
  transfer: 'CheckoutPaymentMethodTransfer',
  cash: 'CashMethod',
  gateway: 'CheckoutPaymentMethodAccountCreditMPWebView',
  account: 'CreditCardReviewScreen',
  card: 'CreditCardReviewScreen',
};
/** Where nothing was paid, the buyer stays on these pages after the error. From the others she is led back. */
const staysAtChoice = ['transfer', 'gateway', 'account'];

/** Pays, and loses the response. `looks` is what happens to the requests for the purchase after that. */
async function payInTheDark(way: WayTapped, ...looks: (() => BrokenCall)[]) {
  const { id, outcome, cost } = await orderOne(page);
  await breakCalls(sandbox, lost(confirm), ...looks.map((look) => look()));
  await payBy[way](sandbox);
  await screen.findByRole('button', { name: 'OK' });
  const isKept = () =>
    waitFor(async () =>
      expect(await outcome()).toEqual(
        way === 'account' ? { ...paid, spent: cost } : { ...waiting, spent: 0 },
      ),
    );
  return { id, isKept };
}

test('a card that was refused in the dark doesn’t count as a purchase', async () => {
  const { id } = await payInTheDark('card', () => tooEarly(2));
  await sandbox.control('POST', `/orders/${id}/payments`, { accept: false });
  await choose('OK');
  await arrivesAt('ShippingSummary');
  // The app finds it out only now.
  await waitFor(() =>
    expect(store.getState().checkout.payments[id]?.[0].status).toBe('STATUS_CANCELLED_BY_PAYMENT'),
  );
  expect(screen.queryByText(/^Tu compra ya está hecha/)).toBeNull();
});

test('if her session ends before the payment is known, the buyer still reads that it may be done', async () => {
  await payInTheDark(
    'transfer',
    () => cut(read),
    () => ({ ...read, status: 401 }),
  );
  await choose('OK');
  await screen.findByText(/^Puede que tu pago ya esté hecho/);
  expect(store.getState().auth.isLoggedIn).toBe(false);
});

describe.each(Object.keys(lastPages) as WayTapped[])(
  'a payment by %s that was accepted in the dark',
  (way) => {
    test('is found when she has read the error, also if the app has heard of it by then', async () => {
      const { id, isKept } = await payInTheDark(way, () => cut(read));
      // The network works again, so the app reads the purchase by itself.
      await dispatch(getUserCart());
      await waitFor(() =>
        expect(store.getState().order.currentOrderGroup).toMatchObject({ id, status: /^(?!.*CREATED)/ }),
      );
      await sandbox.forgetRequests();
      await choose('OK');
      await arrivesAt(lastPages[way]);
      await isKept();
      // The bought product is no longer in it.
      expect(await sandbox.requests('/shopping/cart')).not.toEqual([]);
    });

    test.each([
      ['answers with a foreign page', () => foreign(read, 2)],
      ['answers with an empty record', () => ({ ...read, body: {}, times: 2 })],
      ['takes too long', () => ({ ...read, delay: 600, after: true, times: 2 })],
    ])('isn’t deleted if the server %s', async (why, look) => {
      if (why === 'takes too long') mockPatience = 150;
      const { isKept } = await payInTheDark(way, look);
      await choose('OK');
      await arrivesAt('MyPurchases');
      await screen.findByText(/^Puede que tu pago ya esté hecho/);
      await isKept();
    });

    test('isn’t deleted if it arrives late, while she leaves', async () => {
      const { isKept } = await payInTheDark(way, () => tooEarly(2));
      await choose('OK');
      if (staysAtChoice.includes(way)) await choose('Volver');
      await arrivesAt('MyPurchases');
      await screen.findByText(/^Tu compra ya está hecha/);
      const tab = way === 'account' ? /^En proceso/ : /^Pendientes/;
      expect(screen.getByRole('radio', { name: tab })).toBeChecked();
      await isKept();
    });

    test('isn’t taken for deleted if a foreign page answers the deletion', async () => {
      const { isKept } = await payInTheDark(
        way,
        () => tooEarly(3),
        () => foreign(remove),
      );
      await choose('OK');
      if (staysAtChoice.includes(way)) await choose('Volver');
      await arrivesAt('MyPurchases');
      await screen.findByText(/^Tu compra ya está hecha/);
      await isKept();
    });
  },
);
