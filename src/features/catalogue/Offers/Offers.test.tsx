/*
 * Tests the page of offers with answers from a sandbox, some of them replaced for a single
 * request. Two tests look at the card: its state, its button and its present price. The other two
 * look at the paging: a first page that fails, and a later one that fails and is asked for again.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { profileService } from '~/state/profile/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, pressOn, scrollToEnd, withScreen } from '~/testing/app';

const { sandbox, store, sent, enter, open } = withScreen('Offers');

/**
 * The `&` after the number keeps a rule for page 1 from matching page 10, and the `*` covers the
 * remaining parameters.
 */
const answerOnce = (page: number, rule: { status?: number; body?: unknown }) =>
  sandbox.answerOnce(`/offers/buyer?page=${page}&*`, rule);

test('each offer shows its state, and its product can be bought at once', async () => {
  await enter('buyer');
  const products = await bodyOf(profileService.getMyOffers(1, 30));
  await open();
  await screen.findByText('Quedan 1 día y 12 hs para responder');
  screen.getByText('Disponible por 20 hs');
  screen.getByText('Contraoferta');
  // Takes the first counter-offer there is, skipping products without one.
  const counter = products.map(({ offers }) => offers[0]?.value_counter).find(Boolean);
  screen.getByText(`$${formatCurrency(counter)}`);

  await pressOn(screen.getAllByRole('button', { name: 'Comprar' })[0]!);
  await arrivesAt('CheckoutDetail');
  // The card opens the checkout without waiting for the request, so the test has to wait for it.
  await waitFor(async () => expect(await sent(`/shoppings/${products[0]!.id}/carts`)).toHaveLength(1));
});

test('a promotion that replaces the price of an accepted offer shows what the product costs now', async () => {
  await enter('buyer');
  const products = await bodyOf(profileService.getMyOffers(1, 30));
  // Takes a product whose offer was accepted, and separates `user` and `offers` so that both can
  // be put back below, the user with a promotion.
  const { user, offers, ...product } = products.find(
    ({ offers: [offer] }) => offer!.status === 'STATUS_LIVE',
  )!;
  const promotion = { id: 1, type: 'TWENTY_PERCENT', date_start: '', date_end: '2999-01-01' };
  // Twenty percent off 7999 is 6399.20. A discount on the 5000 would give 4000, so the expected
  // text shows which price was used.
  const prices = { selling_price: 7999, final_price: 5000 };
  await answerOnce(1, { body: [{ ...product, ...prices, offers, user: { ...user, promotion } }] });
  await open();
  await screen.findByText('$6.399,20');
  screen.getByText('Precio actual');
});

test('offers that fail to load are not shown as an empty list', async () => {
  await enter('newcomer');
  // Applies to one request only, so the retry gets the real answer, which for this account has no
  // offers.
  await answerOnce(1, { status: 400 });
  await open();
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('Reintentar');
  await screen.findByLabelText('Por acá no hay nada todavía');
});

test('a later page that fails to load is requested again and not skipped', async () => {
  await enter('buyer');
  const [product] = await bodyOf(profileService.getMyOffers(1, 1));
  // Makes copies of one product with ids and titles that count up from `from`.
  const made = (from: number, count: number): ProductRecord[] =>
    Array.from({ length: count }, (_, i) => ({ ...product!, id: from + i, title: `Saco ${from + i}` }));
  // Page 1 is full with 30 products, so the list goes on. Page 2 fails first and then brings 2,
  // which makes 32 in the end. Had the failed page been skipped, those two would be missing.
  await answerOnce(1, { body: made(1, 30) });
  await answerOnce(2, { status: 400 });
  await answerOnce(2, { body: made(31, 2) });
  await open();
  await screen.findByText('Saco 1');

  await scrollToEnd(screen.getByText('Saco 1'));
  // The second scroll must come after the failure, as it is the one that asks for page 2 again.
  await waitFor(() => expect(store.getState().profile.status).toBe('PROFILE::GET_MY_OFFERS_ERRORED'));
  await scrollToEnd(screen.getByText('Saco 1'));
  await waitFor(() => expect(store.getState().profile.offers).toHaveLength(32));
});
