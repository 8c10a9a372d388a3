/*
 * Runs the summary page against a sandboxed server and the app's store, from a prepared purchase
 * to the payment page or wherever else the buyer is led. The usual path is that begin prepares the
 * products, open shows the page for the newest choice, ready waits for the pay button, and a press
 * on it is followed by checks of the route, the store or the requests sent. The moment of a change
 * matters. One made before open is already part of what the page loads, while one made after ready
 * contradicts what the buyer has read.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import { promosAvailable } from '~/base/purchase/requests';
import { summaryAmounts } from '~/base/purchase/totals';
import type { OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import { currentRoute } from '~/navigation/navigation';
import { openProduct } from '~/navigation/openPage';
import { setDiscounts } from '~/state/checkout/discountCreators';
import { calculatePromotionDiscount } from '~/state/checkout/discountFamilies';
import { setOrder } from '~/state/checkout/paymentCreators';
import { checkoutService } from '~/state/checkout/service';
import { setShippingList } from '~/state/checkout/shippingCreators';
import { setShipmentPrices } from '~/state/checkout/shippingFamilies';
import { arrivesAt, goBack, goTo, press, pressNewest, withScreen } from '~/testing/app';
import { newestChoice, newestPurchase, prepare, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent, enter, ...page } = withScreen('ShippingSummary');
const { dispatch } = store;
/**
 * Read from the store at each call, so an expectation after a press sees the state of that moment
 * and not an older snapshot.
 */
const choice = () => newestChoice(store);
/**
 * The id is read when open is called, so a purchase has to be prepared first. Params that a test
 * passes are spread last and win.
 */
const open = (params = {}) => page.open({ choiceId: choice().id, ...params });

const money = (amount: number) => `$${formatCurrency(amount)}`;

/** Prepares a purchase of two products from each of these closets. */
async function begin(...closets: string[]) {
  await enter('buyer');
  // Promise.all keeps the order of the closets and flat joins the pairs, so four closets give one
  // list of 8 products.
  const found = await Promise.all(closets.map((key) => productsOf(sandbox, key, 2)));
  await act(() => prepare(store, found.flat()));
}
/**
 * The summary passes busy on as loading until its promotions request has ended, so the button's
 * text is the sign that the buyer can pay.
 */
const ready = () => waitFor(() => expect(screen.getByText('Ir a pagar')).toBeVisible());
async function closeDialog() {
  await screen.findByRole('button', { name: 'OK' });
  await press('OK');
}

test('each parcel has its price, and the payment page shows the same total', async () => {
  await begin('promo-2x1', 'vip', 'celebrity-1', 'promo-shipping');
  await open();
  await ready();
  // Four closets make three parcels here: one holds four products, the other two hold two each,
  // and 4 + 2 + 2 gives the 8 of the detail below.
  expect(screen.getAllByText('Celebrities')).toHaveLength(1);
  screen.getByText('Productos: 4');
  expect(screen.getAllByText('Envío a domicilio')).toHaveLength(3);

  await press('Ver el detalle');
  screen.getByText('Productos (8)');
  screen.getByText('Envíos (3)');
  await press('Ir a pagar');
  await arrivesAt('CheckoutPaymentMethod');
  // False, because open passed no userFromSinglePurchase and the page takes that for a purchase
  // from the cart.
  expect(currentRoute()?.params).toMatchObject({ fromBuyNow: false });
  const { buying_total: total } = newestPurchase(store);
  expect(screen.getAllByText(money(total), { includeHiddenElements: true })).toHaveLength(1);
});

test('the line of the discounts names the largest one for the shipping that is chosen now', async () => {
  await enter('buyer');
  const [{ id }] = (await productsOf(sandbox, 'premium', 1)) as [ProductRecord];
  // A known price makes the discount predictable: the $1.250 expected below is a tenth of 12500.
  await sandbox.control('POST', `/products/${id}/prices`, { value: 12500 });
  // The product is fetched again, because the record from before the change carries the old price.
  await act(async () => prepare(store, await productsOf(sandbox, 'premium', 1)));
  await open();
  // Free shipping pays only for parcels to a branch.
  await screen.findByText('Descuento: tenés uno de $1.250');

  await press('Cambiar medio de envío');
  await arrivesAt('ShippingSelection');
  const branch = /^Retiro en punto de entrega Correo/;
  await waitFor(() => expect(screen.getByRole('button', { name: branch })).toBeEnabled());
  await press(branch);
  await arrivesAt('ShippingSummary');
  // Both are read before the discount is applied. The line has to name shipping now instead of
  // $1.250, and total is what the purchase must come to once free shipping is applied.
  const { totalShippingEstimate: shipping, total } = choice();
  await screen.findByText(`Descuento: tenés uno de ${money(shipping!)}`);

  await press('Aplicar');
  await press(/^Envío gratis/);
  await arrivesAt('ShippingSummary');
  await ready();
  expect(screen.queryByText(/^Descuento: /)).toBeNull();
  await press('Ir a pagar');
  await arrivesAt('CheckoutPaymentMethod');
  expect(newestPurchase(store).buying_total).toBe(total);
});

test('nobody waits for what the discounts are worth, and nobody is told if that can’t be found out', async () => {
  await sandbox.answer('*/discounts', { status: 500 });
  await begin('premium');
  await open();
  await ready();
  // Waits until the discounts have been asked for more than once, so that the bare label below is
  // the result of failed requests and not of requests still to come.
  await waitFor(async () => expect((await sent('/discounts')).length).toBeGreaterThan(1));
  screen.getByText('Descuento');
  await press('Ir a pagar');
  await arrivesAt('CheckoutPaymentMethod');
});

test('promotions that failed to load are loaded before the purchase is made', async () => {
  await begin('promo-2x1');
  // Set after begin, so the purchase is prepared as usual and the failures start with the page's
  // own request.
  await sandbox.answer('*/promotions', { status: 400 });
  await open();
  await closeDialog();
  await ready();
  await press('Ir a pagar');
  await closeDialog();
  // pay requests the promotions again and stops if that fails, so no order may have been sent yet.
  expect(await sent('/orders/creates')).toEqual([]);
  await sandbox.answerAsUsual();
  await ready();
  await press('Ir a pagar');
  await arrivesAt('CheckoutPaymentMethod');
  // Arrays have to match in length too, so this proves a single creation request with a single
  // promotion in it.
  expect(await sent('/orders/creates')).toMatchObject([{ promotions: [expect.any(Number)] }]);
});

test('if a parcel has no price yet, its shipping has to be chosen first', async () => {
  await begin('premium', 'promo-20');
  // The second parcel is used because its step, 1, can't be mistaken for a default of 0.
  const [, second] = choice().shippingList;
  const estimateInfo = { ...second!.estimateInfo, estimate: {} };
  // void keeps the result of dispatch from act, which would turn asynchronous and need an await if
  // it were given a promise.
  act(() => void dispatch(setShippingList(choice().id, { ...second!, estimateInfo })));
  await open();
  await ready();
  await press('Ir a pagar');
  await arrivesAt('ShippingSelection');
  expect(currentRoute()?.params).toMatchObject({ editingStep: 1 });
  await press('Volver');
  await arrivesAt('ShippingSummary');
});

// Each row pairs the body of a refusal with the text for the buyer. The reason can sit in the
// message, in a list of strings or in a list of objects, and an unknown one gets the general text.
test.each([
  [{ message: 'Error 5021' }, 'Error 5021: Contactá a atención al cliente'],
  [
    { error: { exception: { data: ['Seller is Sanctioned'] } } },
    'Este producto por el momento no puede comprarse porque la vendedora está sancionada para vender',
  ],
  [
    { error: { exception: { data: [{ message: 'Buyer and seller with the same deviceToken' }] } } },
    'La compra no puede ser processada',
  ],
  [{ message: 'No way' }, 'Algo salió mal, por favor intenta nuevamente.'],
])('a purchase that the server refuses with %j shows the reason', async (body, text) => {
  await begin('premium');
  // Refuses the first attempt alone, so the second press gets through and shows that the page
  // stays usable after a refusal.
  await sandbox.answerOnce('/orders/creates', { status: 400, body });
  await open();
  await ready();
  await press('Ir a pagar');
  await screen.findByText(text);
  await press('OK');
  await press('Ir a pagar');
  await arrivesAt('CheckoutPaymentMethod');
});

describe('if something has changed since the summary was opened', () => {
  const discount = { id: 5, value: '500.00' };
  // Returns the sum of the purchase that reached the payment page, for comparison with the total
  // that the buyer has read.
  const goOn = async () => {
    await press('OK');
    await press('Ir a pagar');
    await arrivesAt('CheckoutPaymentMethod');
    return newestPurchase(store).buying_total;
  };

  test.each([
    [
      'a price',
      'promo-20',
      (id: number) => sandbox.control('POST', `/products/${id}/prices`, { value: 1500 }),
    ],
    ['the end of a promotion', 'promo-2x1', () => sandbox.control('POST', '/clock', { advance: '60d' })],
    // In the last two, the page still has a price from before.
    [
      'the end of a promotion that the app notices by itself',
      'promo-2x1',
      () => {
        // Rewrites the estimate in the store alone, with a promotion that has ended and a value
        // raised by 1000. The server isn't told anything.
        const { promotionEstimate: known } = choice();
        const [applied] = promosAvailable(known);
        const promotion = { ...applied!.promotion, date_end: '2020-01-01' };
        const payload = { ...known, value: known.value + 1000, [applied!.id]: { ...applied!, promotion } };
        return dispatch(calculatePromotionDiscount.done({ choiceId: choice().id, payload }));
      },
    ],
    [
      'the price of the shipping',
      'premium',
      () => {
        // A shipping price of 1 goes into the store alone, so the page's total no longer agrees
        // with the server's.
        const { id: choiceId, shippingList } = choice();
        const { estimateInfo } = shippingList[0]!;
        return dispatch(
          setShipmentPrices({ choiceId, payload: [{ ...estimateInfo, estimate: { value: 1 } }] }),
        );
      },
    ],
  ])('%s: the buyer reads the new total before she can pay', async (_, closet, change) => {
    await begin(closet);
    await open();
    await ready();
    // A change gives either a promise or a plain action, and awaiting it inside act covers both.
    await act(async () => void (await change(choice().completeProducts[0]!.id)));
    const { total } = summaryAmounts(choice());
    await press('Ir a pagar');
    await screen.findByText('Cambió el total de tu compra');
    expect(currentRoute()?.name).toBe('ShippingSummary');
    // The choice is refreshed before the dialog is shown, so the store has the new total by now.
    // The second press must then make a purchase of exactly this sum.
    const now = summaryAmounts(choice()).total;
    expect(now).not.toBe(total);
    expect(await goOn()).toBe(now);
  });

  test('a sold product is named, and then the cart opens', async () => {
    await begin('premium');
    await open();
    await ready();
    const { id, title } = choice().completeProducts[0]!;
    await sandbox.control('POST', `/products/${id}/purchases`, { paid: true });
    await press('Ir a pagar');
    await screen.findByText(`“${title}” ya no está a la venta.`);
    await press('OK');
    await arrivesAt('CheckoutDetail');
  });

  test('a discount that can’t be used any more is removed', async () => {
    await begin('premium');
    await open();
    await ready();
    act(() => void dispatch(setDiscounts(choice().id, discount)));
    // A 400 without a body gives no reason, so usePlaceOrder refreshes the purchase to look for
    // one. There it finds the discount worth 0.
    await sandbox.answerOnce('/orders/creates', { status: 400 });
    await sandbox.answer('*/discounts', { body: { id: 5, discount: 0 } });
    await press('Ir a pagar');
    await screen.findByText(/^El descuento ya no se puede usar/);
    await goOn();
  });

  test('choosing the same shipping again keeps the discount, another one removes it, and says so', async () => {
    await begin('premium');
    await open();
    await ready();
    act(() => void dispatch(setDiscounts(choice().id, discount)));
    // The order of the pairs matters: the same delivery comes first and keeps the discount, then
    // the branch removes it. The other way round, nothing would be left to keep.
    for (const [way, text] of [
      [/^Enviar a domicilio: /, '-$500'],
      [/^Retiro en punto de entrega Correo/, 'Volvé a aplicar tu descuento'],
    ] as const) {
      await press('Cambiar medio de envío');
      await arrivesAt('ShippingSelection');
      await waitFor(() => expect(screen.getByRole('button', { name: way })).toBeEnabled());
      await press(way);
      await arrivesAt('ShippingSummary');
      screen.getByText(text);
    }
    await press('OK');
    // Coming back gives the summary the focus again, which runs usePromotions once more. It
    // emptied the discounts when it told the buyer, so the message must not return.
    await goTo('ProtectedPurchase');
    await goBack();
    expect(screen.queryByText('Volvé a aplicar tu descuento')).toBeNull();
  });

  const deleteElsewhere = () =>
    checkoutService.deleteShippingAddress(choice().shippingList[0]!.estimateInfo.addressId);

  test('an address that was deleted on another phone has to be replaced', async () => {
    await begin('premium');
    await open();
    await ready();
    act(() => void dispatch(setDiscounts(choice().id, discount)));
    await deleteElsewhere();
    await press('Ir a pagar');
    await screen.findByText(/^Ya no podemos enviar tu compra al destino que elegiste/);
    await press('OK');
    await arrivesAt('ShippingSelection');
    await waitFor(() => expect(screen.getByRole('button', { name: /^Enviar a domicilio: / })).toBeEnabled());
    await press(/^Enviar a domicilio/);
    await arrivesAt('ShippingSummary');
    screen.getByText('Volvé a aplicar tu descuento');
    await goOn();
  });

  test('the same, if the promotions can’t be loaded because of it', async () => {
    await begin('promo-2x1');
    // Deleted before the page opens, so the promotions request is the first to fail. usePromotions
    // then refreshes the shipments, and paying leads to the parcel without a price.
    await deleteElsewhere();
    await open();
    await closeDialog();
    await ready();
    await press('Ir a pagar');
    await arrivesAt('ShippingSelection');
  });
});

test('if the buyer leaves while the purchase is being made, it is deleted and no payment page opens', async () => {
  await begin('premium');
  // The answer is held back until sendLate, which gives the buyer time to leave in the middle of
  // the request.
  await sandbox.answer('/orders/creates', { delay: HELD });
  await open();
  await ready();
  await press('Ir a pagar');
  await goTo('CheckoutDetail');
  await sandbox.sendLate();
  await waitFor(async () => expect(await sent('/groups')).toHaveLength(1));
  expect(currentRoute()?.name).toBe('CheckoutDetail');
});

test('opening an earlier purchase in between doesn’t change the amounts', async () => {
  await begin('premium');
  act(() => void dispatch(setDiscounts(choice().id, { id: 5, value: '500.00' })));
  // Taken before the other purchase enters the store, because this is the figure that has to
  // survive it.
  const { total } = summaryAmounts(choice());
  act(() => void dispatch(setOrder({ id: 1, buying_total: 1 } as OrderGroupRecord)));
  await open();
  await ready();
  screen.getByText('-$500');
  screen.getAllByText(money(total));
});

test('back from the summary of another product of the same closet, the buyer buys the first one', async () => {
  await enter('buyer');
  const [first, second] = (await productsOf(sandbox, 'premium', 2)) as [ProductRecord, ProductRecord];
  await act(() => prepare(store, [first]));
  await open();
  await ready();
  const { total } = summaryAmounts(choice());

  // A notification leads her to the other product.
  await act(async () => openProduct(second.id));
  await pressNewest('COMPRAR YA');
  await arrivesAt('ShippingSelection');
  await waitFor(() => expect(screen.getByRole('button', { name: /^Enviar a domicilio: / })).toBeEnabled());
  await press(/^Enviar a domicilio: /);
  await arrivesAt('ShippingSummary');
  await ready();
  // choice now gives the second product's purchase. Its total has to differ, or the check after
  // going back couldn't tell the two summaries apart.
  expect(summaryAmounts(choice()).total).not.toBe(total);
  for (const page of ['ShippingSelection', 'ProductDetailScreen', 'ShippingSummary']) {
    await press('Volver');
    await arrivesAt(page);
  }

  await ready();
  screen.getAllByText(money(total));
  await press('Ir a pagar');
  await arrivesAt('CheckoutPaymentMethod');
  // One order with one product: the second product must not have slipped into the first purchase.
  expect(newestPurchase(store).purchase_orders).toMatchObject([
    { products: [{ product: { id: first.id } }] },
  ]);
});
