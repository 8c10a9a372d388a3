/*
 * Drives the offer page through a sandbox server: each test signs in as the seller, opens her
 * product list and goes from the first product with an offer to the page itself. From there it
 * answers the offer and compares two things, what the page shows and which requests reached the
 * server. The sandbox rules for failed, held or lost responses are set just before the press that
 * triggers the request, since an answer first loads the product again and only then sends
 * anything.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import { productService } from '~/state/product/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, press, pressOn, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

// `MyProducts` is the page below the offer, because the offer is opened from its list.
const { sandbox, store, sent, enter, open } = withScreen('MyProducts');

/**
 * Goes through the list as a seller would and returns the first product from the store. Several
 * rows can have a "Ver oferta" button, so the first one is taken to match `products[0]`.
 */
async function openFirst() {
  await press('Con Oferta', 'radio');
  const [gavel] = await screen.findAllByRole('button', { name: 'Ver oferta' });
  await pressOn(gavel!);
  await arrivesAt('Offer');
  return store.getState().profile.saleProducts.products[0]!;
}

test('the seller makes a counteroffer, then rejects the next offer', async () => {
  await enter('seller');
  await open();
  const first = await openFirst();
  const { user, value } = first.offers[0]!;
  screen.getByText(`${user.username} te hizo una oferta`);

  await press('Contraofertar');
  expect(screen.getByRole('button', { name: 'CONFIRMAR' })).toBeDisabled();
  // The button is disabled while the field is empty, but 1 is accepted by the form and refused
  // after sending. That is why the list of sent bodies below holds both values.
  await type('Contraoferta', '1');
  await press('CONFIRMAR');
  await screen.findByText('Tu oferta es demasiado baja');
  await press('OK');
  await press('Contraofertar');
  expect(screen.getByLabelText('Contraoferta').props.value).toBe('');
  // The amount is typed with the thousands separators of es-AR, yet the body must carry a plain
  // number: for an offer of 5000, "6.000" is typed and 6000 is sent.
  await type('Contraoferta', (value + 1000).toLocaleString('es-AR'));
  await press('CONFIRMAR');
  await arrivesAt('MyProducts');
  expect(await sent(`/offers/${first.id}/counter`)).toEqual([{ value: 1 }, { value: value + 1000 }]);

  await pressOn(screen.getAllByText('OFERTA PENDIENTE')[0]!);
  await arrivesAt('Offer');
  // Read again after the counteroffer, because the first place in the list now belongs to another
  // product.
  const second = store.getState().profile.saleProducts.products[0]!;
  expect(second.id).not.toBe(first.id);
  await press('Rechazar');
  await press('OK, RECHAZAR');
  await arrivesAt('MyProducts');
  await screen.findByLabelText('Por acá no hay nada todavía');
  const { final_price: price } = await bodyOf(productService.getProductById(second.id));
  expect(price).toBe(second.selling_price);
});

test('a better offer that arrives meanwhile is shown, not answered', async () => {
  await enter('seller');
  await open();
  const { id, offers } = await openFirst();
  await press('Rechazar');
  const better = offers[0]!.value + 100;
  await sandbox.control('POST', `/products/${id}/offers`, { value: better });
  // The first attempt fails while the page looks up the product, so no answer leaves. The second
  // attempt gets that lookup through, finds an offer with a different id and shows it instead of
  // rejecting it.
  await sandbox.answerOnce(`/products/${id}`, { status: 500 });
  await press('OK, RECHAZAR');
  await screen.findByText('Error!');
  await press('OK');
  await press('Rechazar');
  await press('OK, RECHAZAR');
  await screen.findByText(`$${formatCurrency(better)}`);
  await screen.findByText(/^Recibiste otra oferta/);
  expect(await sent(`/offers/${id}/product`)).toEqual([]);

  // Now the offer on the page is the best one, so the same two presses send exactly one rejection.
  await press('Rechazar');
  await press('OK, RECHAZAR');
  await arrivesAt('MyProducts');
  expect(await sent(`/offers/${id}/product`)).toHaveLength(1);
});

test('an answer that the seller has left on its way is sent, or she reads that it was not', async () => {
  await enter('seller');
  await open();
  const { id } = await openFirst();
  // Holds the response to the product lookup, which comes between the confirmation and the answer
  // itself. The seller leaves during that wait, and `sendLate` then lets the lookup finish. With
  // status 500 the answer is never sent and she is offered another try; with `{}` the lookup
  // succeeds and the acceptance follows.
  const acceptAndLeave = async (answer: object) => {
    await press('Aceptar');
    await sandbox.answerOnce(`/products/${id}`, { delay: HELD, ...answer });
    await press('ACEPTAR');
    await goBack();
    await sandbox.sendLate();
  };
  await acceptAndLeave({ status: 500 });
  await screen.findByText('No pudimos responder la oferta');
  await press('VOLVER A INTENTAR');
  await acceptAndLeave({});
  await screen.findByText('Aceptaste la oferta');
  expect(await sent(`/offers/${id}/product`)).toHaveLength(1);
});

test('after a counteroffer whose response was lost, the page says which one counts, and sends no other', async () => {
  await enter('seller');
  await open();
  const { id, offers } = await openFirst();
  const counter = offers[0]!.value + 1000;
  const makeCounteroffer = async (value: number) => {
    await press('Contraofertar');
    await type('Contraoferta', String(value));
    await press('CONFIRMAR');
  };
  // With `after: true` the server carries out the counteroffer but its response is lost. The
  // lookup before it must succeed once, while the refresh after it is cut off, so the page goes on
  // showing the offer as unanswered.
  await sandbox.answer(`/offers/${id}/counter/product`, { status: 'cut', after: true });
  // The first response shows that the offer can still be answered.
  await sandbox.answerOnce(`/products/${id}`, { body: store.getState().profile.saleProducts.products[0] });
  await sandbox.answer(`/products/${id}`, { status: 'cut' });
  await makeCounteroffer(counter);
  await screen.findByText(/^No recibimos la respuesta/);
  await press('OK');
  await sandbox.answerAsUsual();

  // A different amount shows which counteroffer counts. For an offer of 5000, 6000 was sent first
  // and 6500 is tried now; the lookup finds the offer already answered, so 6500 stays unsent and
  // the page names 6000.
  await makeCounteroffer(counter + 500);
  await screen.findByText(RegExp(`^Contraofertaste \\$${formatCurrency(counter)}`));
  expect(screen.queryByRole('button', { name: 'Contraofertar' })).toBeNull();
  expect(await sent(`/offers/${id}/counter`)).toEqual([{ value: counter }]);
});

test('an offer that has lapsed meanwhile can no longer be answered, and the page says so', async () => {
  await enter('seller');
  await open();
  const { id } = await openFirst();
  // The clock moves after the page was opened, so the page still shows the offer and its buttons.
  // The lookup on confirming is what discovers that it has lapsed.
  await sandbox.control('POST', '/clock', { advance: '49h' });
  await press('Aceptar');
  await press('ACEPTAR');
  await screen.findByText('Esta oferta ya no está.');
  expect(await sent(`/offers/${id}/product`)).toEqual([]);
});

test.each(['Aceptar', 'Rechazar'])(
  'a failed answer shows an error, and the offer is still there: %s',
  async (name) => {
    await enter('seller');
    await open();
    const { id } = await openFirst();
    // Only the answer is refused. The product lookups before and after it work as usual and find
    // the same pending offer, so the page keeps it and its buttons return once sending has ended.
    await sandbox.answer(`/offers/${id}/product`, { status: 400 });
    await press(name);
    await press(/^(ACEPTAR|OK, RECHAZAR)$/);
    await screen.findByText('Algo salió mal. Vuelve a intentarlo.');
    await press('OK');
    await waitFor(() => screen.getByRole('button', { name }));
  },
);
