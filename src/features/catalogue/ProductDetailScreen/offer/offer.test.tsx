/*
 * Drives the offer dialog of the product page from outside, against a sandboxed server. A test
 * usually signs a buyer in, opens a product of the seller account named by a key, and then presses
 * and types by the Spanish labels on the screen. The results are read from three places: the texts
 * shown, the requests sent to `/offers/`, and the store. Sign-in comes before the page is opened,
 * except in the test about a guest.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { productService } from '~/state/product/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, goTo, press, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { accountOf, signIn } from '~/testing/signIn';

const { sandbox, store, sent, open: openPage } = withScreen('ProductDetailScreen');

/** Opens a product on which nobody has offered yet. */
async function openProductOf(key: string) {
  const { username } = await accountOf(sandbox, key);
  const { items } = await bodyOf(productService.getProducts('?pageSize=500'));
  // The `!` only quiets the type checker. If the account has no product without offers among those
  // fetched, `product.id` throws below.
  const product = items.find(({ user, offers }) => user.username === username && !offers.length)!;
  await openPage({ productId: product.id });
  // Waits until the page has drawn its buttons, because the tests go on to press them at once.
  await screen.findByRole('button', { name: 'Comentar' });
  return product;
}
const offer = async (amount: number) => {
  await type('Oferta', String(amount));
  await press('OFERTAR');
};
const typed = () => screen.getByLabelText('Oferta').props.value as string;

test('an offer that is too high or too low is refused, and a good one can be made only once', async () => {
  await act(() => signIn(store, sandbox));
  const { title, selling_price: price } = await openProductOf('premium');
  await press('Ofertar');
  screen.getByText('Estás ofertando en:');

  // The full price is the boundary: an offer has to be lower, so this one is refused before any
  // request is made.
  await offer(price);
  screen.getByText('Tu oferta tiene que\nser menor al precio de venta');
  expect(await sent('/offers/')).toEqual([]);
  // An offer of 1 does go out, as the list of requests at the end shows, so its refusal has to be
  // awaited.
  await offer(1);
  await screen.findByText('Tu oferta es demasiado baja');
  screen.getByText('Mejorala!');
  for (const nothing of ['', '0']) {
    await type('Oferta', nothing);
    expect(screen.getByRole('button', { name: 'OFERTAR' })).toBeDisabled();
  }

  // Closing and opening again must drop the earlier refusal, or the new try would start with an
  // old error.
  await press('Cancelar');
  await press('Ofertar');
  screen.getByText('Estás ofertando en:');
  expect(screen.queryByText('Mejorala!')).toBeNull();
  await offer(price - 1);
  await screen.findByText('Oferta pendiente de\nrespuesta por la vendedora:');
  expect(screen.getAllByText(title)).toHaveLength(2);
  // Just two requests: the refused 1 and the accepted `price - 1`. The full price, the empty text
  // and the zero left no trace.
  expect(await sent('/offers/')).toEqual([{ value: 1 }, { value: price - 1 }]);
  await press('OK');
  expect(screen.getByRole('button', { name: 'Ofertaste' })).toBeDisabled();
});

test('the field takes up to seven digits and nothing else', async () => {
  await act(() => signIn(store, sandbox));
  await openProductOf('premium');
  await press('Ofertar');
  // Dots are only grouping and are set anew: '1.2345', a 5 typed after '1.234', has the digits
  // 12345 and becomes '12.345'. A comma ends the number, and an eighth digit is dropped.
  for (const [text, shown] of [
    ['1234', '1.234'],
    ['1.234,5', '1.234'],
    ['1.2345', '12.345'],
    ['1234567', '1.234.567'],
    ['12345678', '1.234.567'],
    ['', ''],
  ] as const) {
    await type('Oferta', text);
    expect(typed()).toBe(shown);
  }
});

test('a late response does not change a dialog that was opened since', async () => {
  await act(() => signIn(store, sandbox));
  const { selling_price: price } = await openProductOf('premium');
  // Holds the response back until `sendLate`, so that the dialog can be closed and opened again in
  // between.
  await sandbox.answer('/offers/*', { delay: HELD });
  await press('Ofertar');
  await offer(price - 1);
  await press('Cerrar');
  await press('Ofertar');
  await sandbox.sendLate();
  // The page itself does take the late response. Waiting for its button ensures that the response
  // has arrived before the dialog is checked.
  await screen.findByRole('button', { name: 'Ofertaste' });
  screen.getByText('Estás ofertando en:');
  expect(typed()).toBe('');
});

test('the dialog belongs to its page: it waits there while another one is open', async () => {
  await act(() => signIn(store, sandbox));
  await openProductOf('premium');
  await press('Ofertar');
  await type('Oferta', '500');
  await goTo('Help');
  expect(screen.queryByLabelText('Oferta')).toBeNull();
  await goBack();
  expect(typed()).toBe('500');
});

test('only one dialog says that the seller has blocked the buyer', async () => {
  await act(() => signIn(store, sandbox));
  const { selling_price: price } = await openProductOf('blocks-buyer');
  await press('Ofertar');
  await offer(price - 1);
  await screen.findByText(/^La vendedora bloqueó a tu usuario/);
  // The offer dialog shows the refusal itself, so the store must not hold a second dialog with the
  // same news.
  await waitFor(() => expect(store.getState().modal.modals).toEqual([]));
});

test('a guest has to sign in before she makes an offer, and a promotion allows none', async () => {
  await openProductOf('promo-20');
  await press('Ofertar');
  await arrivesAt('LoginOrRegister');
  await act(() => signIn(store, sandbox));
  await openProductOf('promo-20');
  await press('Ofertar');
  screen.getByText('Ups :(');
  expect(screen.queryByText('Estás ofertando en:')).toBeNull();
});
