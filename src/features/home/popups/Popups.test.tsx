/*
 * Renders the home page dialogs against a real store and checks when each one opens, waits or
 * stays away. The current page and the typing state come from two mocked variables, while server
 * responses come from the sandbox or are dispatched as finished actions. The welcome dialog is
 * tested on fake timers because it counts seconds; the closet and review tests sign in to sandbox
 * accounts first. Many checks also look at the modal queue in the store, since a dialog can be
 * queued without being visible.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import dayjs from '~/base/dayjs';
import type { PrivateStatsRecord } from '~/base/records/account';
import { navigate } from '~/navigation/navigation';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { callStatus, closePendingReviewPopUp, closetSeen } from '~/state/auth/accountFamilies';
import { logoutDone, setRegistrationSuccess } from '~/state/auth/signInFamilies';
import * as checkout from '~/state/checkout/purchaseFamilies';
import { addTypeModal, removeTypeModal } from '~/state/modal/slice';
import { configureStore, type AppStore } from '~/state/store';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { Popups } from './Popups';

// Jest lifts these mocks above the imports and allows their factories to use outer variables whose
// names start with `mock`. The variables must be read inside the functions, as here, since they
// have no value yet when the factories run.
jest.mock('~/navigation/navigation', () => ({
  ...jest.requireActual<object>('~/navigation/navigation'),
  navigate: jest.fn(),
  currentRoute: () => ({ name: mockPage }),
}));
jest.mock('~/platform/input', () => ({
  ...jest.requireActual<object>('~/platform/input'),
  isWriting: () => mockWriting,
}));
let mockPage = 'Home';
let mockWriting = false;

const sandbox = withSandbox();

/**
 * Takes a prepared store if a test needs a signed-in user. The page is set back to Home because an
 * earlier test may have ended elsewhere.
 */
function start(store = configureStore()) {
  // Builds new elements on each call; with the same element again, React could skip the render and
  // miss the changed page.
  const popups = () => (
    <Provider store={store}>
      <Popups />
    </Provider>
  );
  mockPage = 'Home';
  render(popups());
  // No navigation event is fired here: the new render makes `Popups` read the current page again.
  const show = (page: string) => {
    mockPage = page;
    screen.rerender(popups());
  };
  return { store, show };
}
const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

describe('the gifts for a first purchase and a first sale', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const gift = { name: '', description: '' };
  // The amounts are chosen to show the formatting: 1500 has to appear as "$1.500", and the minimum
  // of 899 as "$900".
  const forBuyers = checkout.getWelcomeBuyerCampaign.done({
    payload: { ...gift, type_parameter: 1500, order_min_cost: 899 },
  });
  const forSellers = checkout.getWelcomeSellerCampaign.done({
    payload: { ...gift, type_parameter: 10, order_min_cost: 0 },
  });
  const isOpen = () => screen.queryByText('GRANDES BENEFICIOS') !== null;

  test('a guest sees the dialog once, after ten seconds, and its button opens the shop', () => {
    const { store } = start();
    act(() => void store.dispatch(forBuyers));
    // The clock ticks once a second, so 9999 ms make nine ticks, and the next millisecond brings
    // the tenth.
    wait(9999);
    expect(isOpen()).toBe(false);
    wait(1);
    screen.getByText('$1.500');
    screen.getByText('en tu primera compra + $900');
    expect(screen.queryByText('de comisión')).toBeNull();
    press('IR A COMPRAR');
    expect(jest.mocked(navigate).mock.lastCall).toEqual(['Comprar']);
    // Closing has ended the telling for good, so even a gift that arrives later must not open the
    // dialog again.
    act(() => void store.dispatch(forSellers));
    wait(60_000);
    expect(isOpen()).toBe(false);
  });

  test('the dialog waits for the gift, for the home page, for the end of typing and for other dialogs', () => {
    const { store, show } = start();
    // The ten seconds pass before any gift is known. From then on each tick tries again, so one
    // second is enough after every change below.
    wait(10_000);
    mockWriting = true;
    act(() => void store.dispatch(forSellers));
    wait(1000);
    expect(isOpen()).toBe(false);
    mockWriting = false;
    show('BuyProducts');
    wait(1000);
    expect(isOpen()).toBe(false);
    act(() => void store.dispatch(addTypeModal({ payload: 'maintainance' })));
    // This tick does ask for the dialog, but it queues behind the other one. That is why it
    // appears below as soon as that one is removed, without another wait.
    show('Home');
    wait(1000);
    expect(isOpen()).toBe(false);
    act(() => void store.dispatch(removeTypeModal({ payload: 'maintainance' })));
    screen.getByText('10%');
  });

  test('a member never sees the dialog, and after signing out she first has ten seconds without it', () => {
    const { store } = start();
    act(() => void store.dispatch(forSellers));
    act(() => void store.dispatch(setRegistrationSuccess()));
    wait(60_000);
    expect(isOpen()).toBe(false);
    act(() => void store.dispatch(logoutDone()));
    act(() => void store.dispatch(forSellers));
    // Signing in stopped the clock, and signing out starts a new one from zero. The minute spent
    // as a member therefore doesn't count towards the ten seconds.
    wait(9000);
    expect(isOpen()).toBe(false);
    wait(1000);
    expect(isOpen()).toBe(true);
  });
});

describe('a paused closet', () => {
  const title = 'Tu vestidor está pausado';
  // `day(0)` is today and `day(1)` yesterday, in the format in which the store keeps the day of
  // the pause.
  const day = (ago: number) => dayjs().subtract(ago, 'days').format('YYYY-MM-DD');
  /** Starts the app for a user whose closet the phone last saw paused on this day. */
  async function startOn(pausedOn: string | null, account = 'vacation') {
    const store = configureStore();
    await signIn(store, sandbox, account);
    // The remembered day has to be in the store before `userDetails` responds, because the
    // response is compared with it.
    store.dispatch(closetSeen({ pausedOn }));
    start(store);
    await act(async () => void (await store.dispatch(userDetails())));
    return store.getState;
  }

  test('a seller is reminded of it on a later day, and can open the page that ends the pause', async () => {
    const state = await startOn(day(1));
    screen.getByText(title);
    press('SI');
    expect(jest.mocked(navigate).mock.lastCall).toEqual(['editInfo', { toSwitches: true }]);
    expect(screen.queryByText(title)).toBeNull();
    // The reminder moves the remembered day to today, which is what prevents a second one on the
    // same day.
    expect(state()).toMatchObject({ auth: { pausedOn: day(0) }, modal: { modals: [] } });
  });

  // Each row gives the remembered day, the account that signs in and the day expected afterwards.
  // A closet that is no longer paused ends with null.
  test.each([
    ['on the day of the pause, or a second time on the same day', day(0), 'vacation', day(0)],
    ['on a phone that does not know since when it is paused', null, 'vacation', day(0)],
    ['if the pause was ended on another phone', day(3), 'seller', null],
  ])('nobody is reminded %s', async (_, pausedOn, account, remembered) => {
    const state = await startOn(pausedOn, account);
    expect(screen.queryByText(title)).toBeNull();
    expect(state().auth.pausedOn).toBe(remembered);
  });
});

describe('the review of a purchase', () => {
  // Loads the private stats before anything is rendered, so that the tests know which purchase
  // awaits its review.
  async function member() {
    const store = configureStore();
    await signIn(store, sandbox, 'carriers-one');
    await store.dispatch(callStatsPrivate());
    return { store, stats: store.getState().auth.statsPrivate as PrivateStatsRecord };
  }

  // Plays a finished status response with these stats, without a request.
  const tell = (store: AppStore, statsPrivate: PrivateStatsRecord) =>
    act(() => void store.dispatch(callStatus.done({ statsPrivate })));
  const isAsked = () => screen.queryByText(/^Cómo calificarías tu compra a/) !== null;

  test('a review that fails keeps its stars and text; once sent or put off, it is not asked for again', async () => {
    const { store, stats } = await member();
    start(store);
    await waitFor(() => expect(isAsked()).toBe(true));
    press('4 estrellas', 'radio');
    fireEvent.changeText(screen.getByPlaceholderText(/^Este mensaje/), 'Todo divino');
    await sandbox.answerOnce('/orders/*/reviews', { status: 503 });
    press('Enviar');
    // Waiting for the busy state first matters: the button is also idle before the request starts,
    // so the second wait alone could pass too early.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Enviar' })).toBeBusy());
    await waitFor(() => expect(screen.getByRole('button', { name: 'Enviar' })).not.toBeBusy());
    press('Enviar');
    await waitFor(() => expect(isAsked()).toBe(false));

    const sent = await sandbox.requests();
    const reviews = sent.filter(({ path }) => path.endsWith(`/orders/${stats.pending_review!.id}/reviews`));
    // Two equal bodies prove that the second attempt sent the same stars and text without their
    // being entered again.
    expect(reviews.map(({ body }) => body)).toEqual(Array(2).fill({ review: 'Todo divino', stars: 4 }));

    // A late response names the same purchase once more.
    tell(store, stats);
    expect(store.getState().modal.modals).toEqual([]);
    // Now the last review was for another purchase, so the dialog opens again. The user puts it off.
    act(() => void store.dispatch(closePendingReviewPopUp({ orderId: 5 })));
    tell(store, stats);
    await waitFor(() => expect(isAsked()).toBe(true));
    press('Más tarde');
    expect(store.getState()).toMatchObject({
      auth: { ratedId: stats.pending_review!.id },
      modal: { modals: [] },
    });
  });

  test('the dialog waits for its purchase and for other dialogs, and leaves the queue if no review is due', async () => {
    const { store, stats } = await member();
    const orders = `/orders/${stats.pending_review!.id}`;
    const asked = async () => (await sandbox.requests()).filter(({ path }) => path.endsWith(orders)).length;
    // The first two requests for the purchase get a failure and an empty body. Neither may put a
    // dialog in the queue, and each return to the home page asks again.
    await sandbox.answerOnce(orders, { status: 500 });
    await sandbox.answerOnce(orders, { body: {} });
    const { show } = start(store);
    await waitFor(async () => expect(await asked()).toBe(1));
    show('Comprar');
    show('Home');
    await waitFor(async () => expect(await asked()).toBe(2));
    expect(store.getState().modal.modals).toEqual([]);

    store.dispatch(addTypeModal({ payload: 'ServerError' }));
    show('Comprar');
    show('Home');
    // The third visit gets the real purchase. Its dialog is the second in the queue, so it stays
    // hidden until the error is gone.
    await waitFor(() => expect(store.getState().modal.modals).toHaveLength(2));
    expect(isAsked()).toBe(false);
    act(() => void store.dispatch(removeTypeModal({ payload: 'ServerError' })));
    expect(isAsked()).toBe(true);

    act(() => void store.dispatch(addTypeModal({ payload: 'mustUpdate' })));
    // Without a due review only this dialog leaves the queue; the one added after it must remain.
    tell(store, { ...stats, pending_review: undefined });
    expect(store.getState().modal.modals).toEqual(['mustUpdate']);
  });
});
