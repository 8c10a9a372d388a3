import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openNew } from '~/navigation/navigation';
import store from '../app/store';
import { pressOn, type withScreen } from './app';
import { cardAnswer } from './card';
import { newestPurchase, ofNewestChoice, outcomeOf, prepare, productsOf } from './purchase';
import { HELD, type ForcedAnswer, type withSandbox } from './sandbox';

type Sandbox = ReturnType<typeof withSandbox>;

/** Waits for the element, then presses it. */
export const choose = async (name: string | RegExp, role = 'button') => {
  const option = await screen.findByRole(role, { name });
  await pressOn(option);
};

/** What the buyer presses to pay, from the choice of the ways to pay on. */
export const payBy = {
  transfer: () => choose('Transferencia bancaria'),
  gateway: () => choose(/^Dinero en Mercado Pago/),
  cash: async () => {
    await choose(/^Pago Fácil, Rapipago/);
    await choose('Cobro Express', 'radio');
    await choose('Confirmar');
  },
  account: async () => {
    await choose(/^Crédito en cuenta/);
    await choose(/Disponible y solo/, 'switch');
    await choose(/Solo para comprar · cambios/, 'switch');
    await choose('OK, CONTINUAR');
    await choose('CONFIRMAR COMPRA');
  },
  /**
   * Opens the instalments at once: the pages before them only ask for the card. The gateway never finishes charging a
   * card that ends in 4444; one that ends in 1111 is charged at once.
   */
  card: async (sandbox: Sandbox, lastDigits = '4444') => {
    const data = await cardAnswer(sandbox, `450012000000${lastDigits}`);
    const groupId = newestPurchase(store).id;
    await act(async () => openNew('InstallmentsScreen', { groupId, data, userData: {} }));
    fireEvent.press(await screen.findByRole('radio', { name: /^3\s+cuotas/ }));
    await choose('Confirmar');
  },
} satisfies Record<string, (sandbox: Sandbox, lastDigits?: string) => Promise<void>>;
export type WayTapped = keyof typeof payBy;

/** What the server says of a purchase of one product, and of the product. */
export const made = { purchase: 'STATUS_CREATED', product: 'STATUS_LIVE' };
export const deleted = { purchase: 'STATUS_CANCELLED_BY_UNCONFIRMED', product: 'STATUS_LIVE' };
export const waiting = { purchase: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN', product: 'STATUS_RESERVED' };
export const paid = { purchase: 'STATUS_ACCREDITED', product: 'STATUS_FINISHED' };

/** A request that goes wrong. */
export type BrokenCall = ForcedAnswer & { path: string };
export const calls = {
  confirm: { method: 'POST', path: '*/groups/confirms' },
  create: { method: 'POST', path: '*/orders/creates' },
  remove: { method: 'DELETE', path: '*/groups' },
  look: { method: 'GET', path: '*/group' },
};
export const cut = (call: BrokenCall, times = 1): BrokenCall => ({ ...call, status: 'cut', times });
/** The server does what was requested, but its response is lost. */
export const lost = (call: BrokenCall): BrokenCall => ({ ...cut(call), after: true });
/** The response is the sign-in page of a hotel's network. */
export const foreign = (call: BrokenCall): BrokenCall => ({
  ...call,
  page: '<html>Ingresá al wifi del hotel</html>',
});
/** The line breaks, and the server takes the money, or makes the purchase, only when the test says so. */
export const slowly = { ...cut(calls.confirm), payAfter: HELD };

interface OrderOptions {
  /** The first attempt to make the purchase fails. */
  broken?: BrokenCall;
  /** Buys a product of which there are several. */
  isInStock?: boolean;
}

/** Buys one product as far as the ways to pay. For tests of the screen `ShippingSummary`. */
export async function orderOne(
  { enter, open, sandbox }: ReturnType<typeof withScreen<'ShippingSummary'>>,
  { broken, isInStock }: OrderOptions = {},
) {
  await enter('buyer');
  const products = await productsOf(sandbox, isInStock ? 'showroom' : 'seller', isInStock ? 20 : 1);
  const product = products.find(({ stock }) => stock > 1 || !isInStock);
  await act(() => prepare(store, [product!]));
  await open(ofNewestChoice(store));
  if (broken) {
    await breakCalls(sandbox, broken);
    await choose('Ir a pagar');
    await choose('OK');
  }
  await choose('Ir a pagar');
  await screen.findByText('TOTAL:');
  const { id, buying_total: cost } = newestPurchase(store);
  // The page loads the purchase too. That request must not get one of the responses that the test sets.
  await waitFor(() => expect(store.getState().order.currentOrderGroup.id).toBe(id));
  const { money: before } = await outcomeOf(id, product!.id);
  const outcome = async () => {
    const { money, ...rest } = await outcomeOf(id, product!.id);
    return { ...rest, spent: before - money };
  };
  return { id, cost, outcome };
}

/**
 * Pays, and breaks other requests once the server has the payment. So it doesn't matter what the app reads before it pays,
 * nor how often.
 */
export async function payInTheDark(
  sandbox: Sandbox,
  way: WayTapped,
  answer: BrokenCall,
  ...afterwards: BrokenCall[]
) {
  await breakCalls(sandbox, { ...answer, delay: HELD });
  await payBy[way](sandbox);
  await waitFor(async () => expect(await sandbox.requests('/confirms')).toHaveLength(1));
  await breakCalls(sandbox, ...afterwards);
  await sandbox.sendLate();
}

export async function breakCalls(sandbox: Sandbox, ...broken: BrokenCall[]) {
  for (const { path, ...forced } of broken) await sandbox.answer(path, forced);
}
