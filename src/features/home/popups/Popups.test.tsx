import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PrivateStatsRecord } from '~/base/records/account';
import type { OrderItem, OrderRecord } from '~/base/records/order';
import { navigate } from '~/navigation/navigation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { callStatus } from '~/state/auth/accountFamilies';
import { setRegistrationSuccess } from '~/state/auth/signInFamilies';
import * as checkout from '~/state/checkout/purchaseFamilies';
import { addTypeModal, removeTypeModal } from '~/state/modal/slice';
import * as order from '~/state/order/families';
import { configureStore, type AppStore } from '~/state/store';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { Popups } from './Popups';

jest.mock('~/navigation/navigation', () => ({
  ...jest.requireActual<object>('~/navigation/navigation'),
  navigate: jest.fn(),
  currentRoute: () => ({ name: 'Home' }),
}));

const sandbox = withSandbox();

function start(store = configureStore()) {
  render(
    <Provider store={store}>
      <Popups />
    </Provider>,
  );
  return store;
}
const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

describe('the gifts for a first purchase and a first sale', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const gift = { name: '', description: '' };
  const forBuyers = checkout.getWelcomeBuyerCampaign.done({
    payload: { ...gift, type_parameter: 1500, order_min_cost: 899 },
  });
  const forSellers = checkout.getWelcomeSellerCampaign.done({
    payload: { ...gift, type_parameter: 10, order_min_cost: 0 },
  });
  const isOpen = () => screen.queryByText('GRANDES BENEFICIOS') !== null;

  test('a guest is told once, after ten seconds, and led on', () => {
    const store = start();
    act(() => void store.dispatch(forBuyers));
    wait(9999);
    expect(isOpen()).toBe(false);
    wait(1);
    screen.getByText('$1.500');
    screen.getByText('en tu primera compra + $900');
    expect(screen.queryByText('de comisión')).toBeNull();
    press('IR A COMPRAR');
    expect(jest.mocked(navigate).mock.lastCall).toEqual(['Comprar']);
    act(() => void store.dispatch(forSellers));
    wait(60_000);
    expect(isOpen()).toBe(false);
  });

  test('one that arrives late opens then; members are told nothing', () => {
    const store = start();
    wait(10_000);
    expect(isOpen()).toBe(false);
    act(() => void store.dispatch(forSellers));
    screen.getByText('10%');
    act(() => void store.dispatch(setRegistrationSuccess()));
    expect(isOpen()).toBe(false);
  });
});

describe('the review of a purchase', () => {
  async function member() {
    const store = configureStore();
    await signIn(store, sandbox, 'carriers-one');
    await store.dispatch(callStatsPrivate());
    return { store, stats: store.getState().auth.statsPrivate as PrivateStatsRecord };
  }
  const rule = (path: string, answer: object) =>
    sandbox.control('POST', '/rules', { path, times: 1, ...answer });
  const tell = (store: AppStore, statsPrivate: PrivateStatsRecord) =>
    act(() => void store.dispatch(callStatus.done({ statsPrivate })));
  const isAsked = () => screen.queryByText(/^Cómo calificarías tu compra a/) !== null;

  test('a refused one keeps stars and words; sent or put off, it is not asked for again', async () => {
    const { store, stats } = await member();
    start(store);
    await waitFor(() => expect(isAsked()).toBe(true));
    press('4 estrellas', 'radio');
    fireEvent.changeText(screen.getByPlaceholderText(/^Este mensaje/), 'Todo divino');
    await rule('/orders/*/reviews', { status: 503 });
    press('Enviar');
    await screen.findByText('Ups!');
    press('OK');
    press('Enviar');
    await waitFor(() => expect(isAsked()).toBe(false));

    const sent = (await sandbox.control('GET', '/requests')) as { path: string; body: unknown }[];
    const reviews = sent.filter(({ path }) => path.endsWith(`/orders/${stats.pending_review!.id}/reviews`));
    expect(reviews.map(({ body }) => body)).toEqual(Array(2).fill({ review: 'Todo divino', stars: 4 }));

    // An answer that was on its way tells of the same purchase once more.
    tell(store, stats);
    expect(store.getState().modal.modals).toEqual([]);
    tell(store, { ...stats, pending_review: { id: 5 } });
    press('Más tarde');
    expect([store.getState().auth.ratedId, store.getState().modal.modals]).toEqual([5, []]);
  });

  test('it waits for its turn, shows no other order, and leaves the queue with its reason', async () => {
    const { store, stats } = await member();
    store.dispatch(addTypeModal({ payload: 'ServerError' }));
    const another = { id: 5, sellers: [{ id: 1, username: 'otra' }], products: [] as OrderItem[] };
    store.dispatch(order.getOrderById.done({ payload: another as OrderRecord }));
    start(store);
    await rule('/orders/*', { status: 404 });
    expect(store.getState().order.status).toBe(order.getOrderById.done.type);
    act(() => void store.dispatch(removeTypeModal({ payload: 'ServerError' })));
    await screen.findByText('Dejale un mensaje a la vendedora!');
    expect(isAsked()).toBe(false);

    act(() => void store.dispatch(addTypeModal({ payload: 'mustUpdate' })));
    tell(store, { ...stats, pending_review: undefined });
    expect(store.getState().modal.modals).toEqual(['mustUpdate']);
  });
});
