import { act, screen, waitFor } from '@testing-library/react-native';
import { closeSignInAgain } from '~/navigation/closing';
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
const { sandbox } = page;
const { confirm, look, remove } = calls;

const lastPages: Record<WayTapped, string> = {
  transfer: 'CheckoutPaymentMethodTransfer',
  cash: 'CashMethod',
  gateway: 'CheckoutPaymentMethodAccountCreditMPWebView',
  account: 'CreditCardReviewScreen',
  card: 'CreditCardReviewScreen',
};
const takesMoney = (way: WayTapped) => ['account', 'card'].includes(way);
/** How often the app reads a purchase before it stops waiting for the answer. */
const LOOKS = 8;

/** Pays, and loses the response. `looks` is what happens to the requests for the purchase after that. */
async function payInTheDark(way: WayTapped, looks: () => BrokenCall, ...more: BrokenCall[]) {
  const { id, outcome, cost } = await orderOne(page);
  await breakCalls(sandbox, lost(confirm), looks(), ...more);
  await payBy[way](sandbox);
  const isKept = () =>
    waitFor(async () =>
      expect(await outcome()).toEqual(
        way === 'account' ? { ...paid, spent: cost } : { ...waiting, spent: 0 },
      ),
    );
  return { id, isKept };
}

test('if her session ends before the payment is known, the buyer signs in, and then it is found', async () => {
  const { isKept } = await payInTheDark('account', () => ({ ...look, status: 401, times: 1 }));
  await arrivesAt('LoginOrRegister');
  await page.enter('buyer');
  await act(async () => void closeSignInAgain());
  await arrivesAt('CreditCardReviewScreen');
  await isKept();
});

describe.each(Object.keys(lastPages) as WayTapped[])(
  'a payment by %s that was accepted in the dark',
  (way) => {
    test('is found while the buyer waits', async () => {
      const { isKept } = await payInTheDark(way, () => cut(look, 2));
      await arrivesAt(lastPages[way]);
      await isKept();
      // The bought product is no longer in it.
      expect(await sandbox.requests('/shopping/cart')).not.toEqual([]);
    });

    test.each([
      ['answers with a foreign page', () => foreign(look, LOOKS)],
      ['answers with an empty record', () => ({ ...look, body: {}, times: LOOKS })],
      ['takes too long', () => ({ ...look, delay: 600, after: true, times: LOOKS })],
    ])('isn’t deleted if the server %s', async (why, looks) => {
      if (why === 'takes too long') mockPatience = 150;
      const { isKept } = await payInTheDark(way, looks);
      await arrivesAt('MyPurchases');
      await screen.findByText(takesMoney(way) ? /^Puede que tu pago/ : /^Puede que tu compra/);
      await isKept();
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
      const { id, isKept } = await payInTheDark(way, () => tooEarly(LOOKS), ...more);
      await choose('OK');
      await choose('Volver');
      if (way === 'cash') await choose('Volver');
      await arrivesAt('MyPurchases');
      await screen.findByText(RegExp(`^Tu compra ${id} ya está hecha`));
      expect(screen.getByRole('radio', { name: /^Pendientes/ })).toBeChecked();
      const requests = await sandbox.requests(`/orders/${id}/groups`);
      expect(requests.map(({ method }) => method)).toEqual(['POST']);
      await isKept();
    });
  },
);
