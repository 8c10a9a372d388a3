/*
 * Sends events through the public entry of the marketing code and compares what ends up in
 * `window.recorded` for the two services. One purchase is compared in full; tables then cover the
 * ways to pay and the routing of other kinds. The last tests check the limit on listed products
 * and that a failing event throws nothing. The tests share the sample products and the helper
 * `told`, which relies on the variable and the array set before each test.
 */
import * as marketing from '.';

beforeEach(() => {
  process.env.EXPO_PUBLIC_SANDBOX = '1';
  window.recorded = [];
});
// `void` drops the boolean that `delete` gives, so the hook returns nothing.
afterEach(() => void delete process.env.EXPO_PUBLIC_SANDBOX);

/** Sends an event, and returns what each service has got. */
function told(kind: string, data?: marketing.MarketingData) {
  // Emptied at each call, so that a test can call `told` twice and the second result doesn't
  // contain the records of the first.
  window.recorded = [];
  marketing.sendMarketingEvent(kind, data);
  // Read directly after sending, without waiting, so an event has to be recorded before
  // `sendMarketingEvent` returns.
  const of = (what: string) => window.recorded!.filter((each) => each.what === what).map(({ data }) => data);
  return { analytics: of('event'), attribution: of('attribution') };
}

const auth = { user: 7, email: 'ana@zof.ar' };
/**
 * Has every field that `itemRecord` reads, and a title that itself contains quotes.
 */
const bag = {
  id: 12,
  title: 'Cartera "Luna"',
  final_price: 100,
  brand: { id: 3, name: 'Luna' },
  sub_sub_category: { id: 'c1', name: 'Carteras' },
};
/**
 * The opposite of `bag`: the price is text, the brand is null, and title and category are left
 * out.
 */
const bare = { id: 13, final_price: '250.5', brand: null };
/**
 * The quotes inside the title stay unescaped here, because `quoted` only puts a pair around the
 * text. Escaping happens later, when the attribution parameters become JSON.
 */
const bagItem = {
  id: '"12"',
  price: '"100"',
  title: '"Cartera "Luna""',
  brand: '"Luna"',
  brand_id: '"3"',
  category: '"Carteras"',
  category_id: '"c1"',
};
/**
 * Missing values become a pair of quotes with nothing between them; their keys are not left out.
 */
const bareItem = {
  id: '"13"',
  price: '"250.5"',
  title: '""',
  brand: '""',
  brand_id: '""',
  category: '""',
  category_id: '""',
};
/**
 * Compared as text, so the order of the keys must be that of `userRecord`: first `id`, then
 * `email`.
 */
const user = JSON.stringify({ id: 7, email: 'ana@zof.ar' });

test('a purchase is sent to both services, with its total and the way to pay', () => {
  const order = { paymentInType: 'Mercadopago', mercadoPagoMethod: 'rapipago' } as const;
  // The total is 100 + Number('250.5') = 350.5. Analytics gets `paymentMethod` as it is, while the
  // attribution service gets the type that `paymentType` derives from `order`.
  const data = { auth, order, products: [bag, bare], orderId: 99, paymentMethod: 'Efectivo' };
  expect(told(marketing.EVENT_SUCCESSFUL_PURCHASE, data)).toEqual({
    analytics: [
      {
        name: 'purchase',
        data: {
          screen_name: undefined,
          items: [bagItem, bareItem],
          currency: 'ARS',
          value: 350.5,
          quantity: 2,
          id_compradora: 7,
          tipo_de_medio_de_pago: 'Efectivo',
          flujo: null,
        },
      },
    ],
    attribution: [
      {
        token: marketing.EVENT_SUCCESSFUL_PURCHASE,
        transactionId: '99',
        parameters: {
          items: JSON.stringify([bagItem, bareItem]),
          user,
          currency: 'ARS',
          value: '350.5',
          quantity: '2',
          payment_type: 'efectivo',
          transaction: '99',
        },
      },
    ],
  });
});

// A card token turns a cash method into "tarjeta", but doesn't change a bank transfer. A method
// outside the cash list, such as account_money, gives an empty type.
test.each<[string, marketing.MarketingData['order']]>([
  ['credito', {}],
  ['transferencia', { paymentInType: 'Bank', cardToken: 'x' }],
  ['efectivo', { paymentInType: 'Mercadopago', mercadoPagoMethod: 'bapropagos' }],
  ['tarjeta', { paymentInType: 'Mercadopago', mercadoPagoMethod: 'rapipago', cardToken: 'x' }],
  ['', { paymentInType: 'Mercadopago', mercadoPagoMethod: 'account_money' }],
  ['', { paymentInType: 'Pasarela', cardToken: 'x' }],
])('a purchase is paid by "%s" when %j', (expected, order) => {
  // The empty list is needed: this kind is sent only if `products` is given, and an empty array
  // counts as given.
  const { attribution } = told(marketing.EVENT_SUCCESSFUL_PURCHASE, { auth, order, products: [] });
  expect(attribution).toMatchObject([{ parameters: { payment_type: expected } }]);
});

const {
  EVENT_ADD_TO_WISHLIST,
  EVENT_PRODUCT_DETAIL,
  EVENT_REGISTRATION_COMPLETED,
  EVENT_VIEW_CART,
  EVENT_VIEW_HOME,
  FB_EVENT_CLICK_BUY_NOW,
  FB_EVENT_REGISTRATION_START,
  FB_EVENT_SELECT_PAYMENT,
  FB_EVENT_SHIPPING_METHOD_CONFIRMED,
  FB_EVENT_START_PAYMENT,
} = marketing;
// The columns are the kind, its data, the name in analytics, some of the parameters there, and the
// names of the attribution parameters. Null means that the service gets nothing, whereas [] means
// that it gets the event without parameters. In the last row the null product counts in the
// quantity, 2, but adds 0 to the value, 100.
test.each<[string, marketing.MarketingData | undefined, string | null, object | null, string[] | null]>([
  [EVENT_ADD_TO_WISHLIST, { auth, product: bare }, null, null, ['items', 'user']],
  [EVENT_PRODUCT_DETAIL, { auth, product: null }, 'view_item', { user: { id: 7 } }, ['items', 'user']],
  [EVENT_VIEW_HOME, undefined, null, null, []],
  [EVENT_VIEW_CART, { auth }, null, null, null],
  [EVENT_REGISTRATION_COMPLETED, undefined, 'registration_complete', {}, []],
  [EVENT_REGISTRATION_COMPLETED, { noAdjust: true }, 'registration_complete', {}, null],
  [FB_EVENT_REGISTRATION_START, { loginMethod: 'Apple' }, 'registration_start', { method: 'Apple' }, null],
  [FB_EVENT_CLICK_BUY_NOW, { userId: 7 }, 'click_buy_now', { id_compradora: 7 }, null],
  [FB_EVENT_START_PAYMENT, { products: [bag] }, 'start_payment', { flujo: 'cart' }, null],
  [
    FB_EVENT_SHIPPING_METHOD_CONFIRMED,
    { userId: 7, shippingNumber: 1, fromBuyNow: true },
    'shipping_method_confirmed',
    { numero_de_envio: 'Envio 1', flujo: 'buy_now' },
    null,
  ],
  [
    FB_EVENT_SELECT_PAYMENT,
    { userId: 7, products: [null, bag] },
    'select_payment',
    { value: 100, quantity: 2, id_compradora: 7, flujo: 'cart' },
    ['items', 'currency', 'value', 'quantity', 'user'],
  ],
])(
  '%s with %j is sent to the right services, with the right parameters',
  (kind, data, name, holds, parameters) => {
    const { analytics, attribution } = told(kind, data);
    expect(analytics).toMatchObject(name ? [{ name, data: holds }] : []);
    expect(analytics).toHaveLength(name ? 1 : 0);
    // The keys are compared in order, so moving a spread in `rules` can fail this test although
    // the values stay the same.
    expect(attribution.map((each) => Object.keys((each as { parameters: object }).parameters))).toEqual(
      parameters ? [parameters] : [],
    );
  },
);

test('the event of a listing contains its first four products', () => {
  // The two entries without an id come first to show that they are removed before the list is cut.
  // Cutting first would leave only the ids 1 and 2.
  const products = [null, { title: 'sin id' }, ...Array.from({ length: 40 }, (_, i) => ({ id: i + 1 }))];
  const [event] = told(marketing.EVENT_VIEW_BUY, { auth, products }).attribution;
  const { items } = (event as { parameters: { items: string } }).parameters;
  expect(JSON.parse(items).map(({ id }: { id: string }) => id)).toEqual(['"1"', '"2"', '"3"', '"4"']);
});

test('an event that cannot be sent throws no error', () => {
  // The getter throws only when `products` is read, which `send` does before it calls either
  // service. So neither has a record of the event.
  const broken = {
    get products(): [] {
      throw new Error('broken');
    },
  };
  jest.spyOn(console, 'warn').mockImplementation();
  expect(told(marketing.EVENT_VIEW_CART, broken)).toEqual({ analytics: [], attribution: [] });
  // A kind without an entry in `rules` is skipped silently; it isn't an error.
  expect(told('unknown')).toEqual({ analytics: [], attribution: [] });
});
