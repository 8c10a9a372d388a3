/*
 * Runs the discount page inside the app against a sandbox server, starting from the summary of a
 * prepared purchase. Most tests go through choose, which returns only when both campaigns and
 * coupons are on the screen. They then press or type, and compare the texts with the discounts
 * kept in the store. Responses set through the sandbox must be in place before the press that
 * sends the request.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import { setDiscounts } from '~/state/checkout/discountCreators';
import { getDiscount } from '~/state/checkout/discountFamilies';
import { arrivesAt, goTo, press, type, withScreen } from '~/testing/app';
import { newestChoice, ofNewestChoice, prepare, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, enter, open, comes } = withScreen('ShippingSummary');
/**
 * Sets how the sandbox responds to requests for a discount.
 */
const answer = (rule: object) => sandbox.answer('*/discounts', rule);
const discounts = () => newestChoice(store).discounts;

/** Prepares a purchase from this closet, and opens the discounts from its summary. */
async function choose(closet = 'premium') {
  await enter('buyer');
  const products = await productsOf(sandbox, closet, 2);
  await act(() => prepare(store, products));
  await open(ofNewestChoice(store));
  // From now on, the app only asks for the discount that she applies.
  await screen.findByText(/^Descuento: tenés uno/);
  await press('Aplicar');
  await screen.findByText('Semana del placard');
  await screen.findByText('Utiliza tus cupones');
}

test('a campaign is applied by its id, a coupon by its code', async () => {
  await choose();
  // The typed code must not get in the way: pressing a coupon applies that coupon's own code.
  await type('Código de promo', 'HOLA500');
  await press('GRACIAS750');
  await arrivesAt('ShippingSummary');
  await screen.findByText('-$750');

  // She can exchange it for another one.
  await press('Cambiar el descuento: -$750');
  await arrivesAt('Discount');
  const { campaigns, campaignValues } = newestChoice(store);
  const { id } = campaigns.find(({ name }) => name === 'Semana del placard')!;
  const value = campaignValues![id]!;
  screen.getByText(`Ahorrás $${formatCurrency(value)}`);
  await press(/Semana del placard/);
  await arrivesAt('ShippingSummary');
  // The campaign replaces the coupon entirely. Its value is kept as text with two decimals, so
  // 1234.5 would be "1234.50".
  expect(discounts()).toEqual({ id, value: value.toFixed(2) });
});

test.each([
  ['premium', true],
  ['promo-20', true],
  ['promo-3x2', false],
])('a purchase from %s can use a 2x1 campaign: %s', async (closet, isOffered) => {
  // This has already waited for another campaign, so a missing 2x1 isn't just a list that is still
  // loading.
  await choose(closet);
  expect(screen.queryAllByText('2x1 en toda tu compra')).toHaveLength(isOffered ? 1 : 0);
});

const notHers = 'Este descuento no existe';
const unknown = 'Algo salió mal, por favor intenta nuevamente.';
// The first two rows keep the sandbox's normal response and expect a specific reason. The last two
// make the request itself fail, which gives the general message.
test.each([
  ['NADA', {}, notHers],
  ['AGOTADO', {}, 'El descuento está agotado o tu carrito no cumple los requisitos minimos para aplicarlo'],
  ['HOLA500', { status: 500 }, unknown],
  ['HOLA500', { status: 'cut' }, unknown],
])('the code %s isn’t applied, with the response %j', async (code, rule, text) => {
  await choose();
  expect(screen.getByRole('button', { name: 'Aplicar' })).toBeDisabled();
  if ('status' in rule) await answer({ ...rule, times: 1 });
  await type('Código de promo', code);
  await press('Aplicar');
  await screen.findByText(text);
  await press('OK');
  // The field is unmounted during the request, but the page holds its text, so the buyer can
  // correct the code.
  expect(screen.getByLabelText('Código de promo').props.value).toBe(code);
  expect(discounts()).toEqual({});
});

test('a campaign that takes nothing off any more is gone after the refusal', async () => {
  await choose();
  // The request succeeds here, yet a discount of 0 has to be treated as a refusal.
  await answer({ body: { id: 1, discount: 0 } });
  await press(/Semana del placard/);
  await screen.findByText(/^El descuento está agotado/);
  await press('OK');
  await waitFor(() => expect(screen.queryByText('Semana del placard')).toBeNull());
});

test('coupons that failed to load can be loaded again', async () => {
  await sandbox.answerOnce('*/coupons', { status: 'cut' });
  await enter('buyer');
  await act(async () => prepare(store, await productsOf(sandbox, 'premium', 2)));
  await open(ofNewestChoice(store));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Aplicar' })).toBeEnabled());
  await press('Aplicar');
  await screen.findByText('Reintentar');
  // A failed load is reported within the page by the retry notice, not by a dialog to dismiss.
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
  await press('Reintentar');
  await screen.findByText('Utiliza tus cupones');
});

test('if the buyer leaves before the response comes, she keeps the discount that she had', async () => {
  await choose();
  // Covers a buyer without a discount and one who already had 500.00.
  for (const before of [{}, { id: 5, value: '500.00' }]) {
    act(() => void store.dispatch(setDiscounts(newestChoice(store).id, before)));
    // Holds the response back, so that she can leave while the request is still open.
    await answer({ delay: HELD });
    await press('GRACIAS750');
    await press('Volver');
    await arrivesAt('ShippingSummary');
    await sandbox.sendLate();
    await comes(getDiscount.done);
    // The hook puts the earlier discount back only after the request has finished, so the store
    // may need a moment to match.
    await waitFor(() => expect(discounts()).toEqual(before));
    await goTo('Discount', ofNewestChoice(store));
    await screen.findByText('Utiliza tus cupones');
  }
});
