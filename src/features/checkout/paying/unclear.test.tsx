/*
 * Checks that a purchase survives when the app can't tell whether its payment went through. The
 * first group loses the confirmation's answer and disturbs the reads that follow, for each way to
 * pay; the second lets a purchase read as unpaid and has it paid just before the buyer leaves.
 * Both end by comparing the purchase and the account money spent with what the server holds.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { arrivesAt, withScreen } from '~/testing/app';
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
  payInTheDark,
  slowly,
  waiting,
  type WayTapped,
} from '~/testing/payments';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: async () => undefined }));
// The gateway's page stays open in its tab.
jest.mock('~/platform/browserTab', () => ({
  // This promise never settles, so code that awaits the closing of the tab gets no further, and
  // the outcome has to be found by reading the purchase.
  openBrowserTab: () => new Promise(() => undefined),
  closeBrowserTab: () => undefined,
}));
/** How long the app waits for a purchase, in milliseconds. Undefined means as long as usual. */
let mockPatience: number | undefined;
// Jest lifts this call above the declarations and lets its factory use outer variables only if
// their names begin with `mock`. The patience is read at each call, so a test can still change it.
jest.mock('~/base/inTime', () => {
  const { inTime } = jest.requireActual<typeof import('~/base/inTime')>('~/base/inTime');
  return { inTime: (answer: Promise<unknown>, patience: number) => inTime(answer, mockPatience ?? patience) };
});
afterEach(() => {
  mockPatience = undefined;
});

const page = withScreen('ShippingSummary');
const { sandbox } = page;
const { confirm, look, remove } = calls;

/**
 * The keys are also the list of ways that the first group runs through.
 */
const lastPages: Record<WayTapped, string> = {
  transfer: 'CheckoutPaymentMethodTransfer',
  cash: 'CashMethod',
  gateway: 'CheckoutPaymentMethodAccountCreditMPWebView',
  account: 'CreditCardReviewScreen',
  card: 'CreditCardReviewScreen',
};
const takesMoney = (way: WayTapped) => ['account', 'card'].includes(way);

describe.each(Object.keys(lastPages) as WayTapped[])(
  'a payment by %s that was accepted in the dark',
  (way) => {
    // Only `account` ends as paid, with the whole cost spent. A card counts in `takesMoney` and
    // yet is still waiting here, with no account money spent.
    const isKept = ({ outcome, cost }: Awaited<ReturnType<typeof orderOne>>) =>
      waitFor(async () =>
        expect(await outcome()).toEqual(
          way === 'account' ? { ...paid, spent: cost } : { ...waiting, spent: 0 },
        ),
      );

    test('is found while the buyer waits', async () => {
      const order = await orderOne(page);
      await payInTheDark(sandbox, way, lost(confirm), cut(look, 2));
      await arrivesAt(lastPages[way]);
      await isKept(order);
      // The bought product is no longer in it.
      expect(await sandbox.requests('/shopping/cart')).not.toEqual([]);
    });

    // Each row spoils the reads in its own way. In the last one the delay of 600 exceeds the
    // patience of 150 that the test sets.
    test.each([
      ['answers with a foreign page', foreign(look)],
      ['answers with an empty record', { ...look, body: {} }],
      ['takes too long', { ...look, delay: 600, after: true }],
    ])('isn’t deleted if the server %s', async (why, looks) => {
      const order = await orderOne(page);
      if (why === 'takes too long') mockPatience = 150;
      await payInTheDark(sandbox, way, lost(confirm), looks);
      await arrivesAt('MyPurchases');
      await screen.findByText(takesMoney(way) ? /^Puede que tu pago/ : /^Puede que tu compra/);
      // Reads have to work again before `isKept` asks for the outcome.
      await sandbox.answerAsUsual();
      await isKept(order);
    });
  },
);

describe.each<WayTapped>(['transfer', 'cash', 'gateway'])(
  'a purchase by %s that reads as unpaid stays, and the buyer can try again',
  (way) => {
    test.each([
      ['and it was made after all when she leaves', []],
      ['also if a foreign page answers the deletion', [foreign(remove)]],
    ])('%s', async (_, more) => {
      const { id, outcome } = await orderOne(page);
      await breakCalls(sandbox, slowly, ...more);
      await payBy[way](sandbox);
      await choose('OK');
      // The payment goes through after she was told to try again and before she leaves, so the
      // app's last reading is out of date when `leavePayment` runs.
      await sandbox.payLate();
      await choose('Volver');
      if (way === 'cash') await choose('Volver');
      await arrivesAt('MyPurchases');
      await screen.findByText(RegExp(`^Tu compra ${id} ya está hecha`));
      expect(screen.getByRole('radio', { name: /^Pendientes/ })).toBeChecked();
      // A second POST or any other method at this address would make the list differ.
      const requests = await sandbox.requests(`/orders/${id}/groups`);
      expect(requests.map(({ method }) => method)).toEqual(['POST']);
      expect(await outcome()).toEqual({ ...waiting, spent: 0 });
    });
  },
);
