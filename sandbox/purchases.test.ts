/*
 * Tests buying through the sandbox's HTTP API as the buyer sees it, from creating a purchase to
 * paying, cancelling and discounting it. A purchase takes two steps: creating a group with one
 * order for each parcel, then confirming the group with a way to pay, which can be repeated while
 * it is unpaid. The setup before each test starts a sandbox, signs the buyer in and finds her home
 * address, and the helpers rely on these shared variables. Requests under `/_sandbox` move the
 * clock, decide payments, set prices or slow a payment down, so no test has to wait for real.
 */
import type { OrderGroupRecord } from '../src/base/records/order';
import type { ProductRecord } from '../src/base/records/product';
import type { AddressRecord } from '../src/base/records/shipping';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
type Member = Awaited<ReturnType<typeof sandbox.signIn>>;
let buyer: Member;
let home: AddressRecord;
beforeEach(async () => {
  sandbox = await trySandbox();
  buyer = await sandbox.signIn('buyer');
  const { body } = await buyer.ask<AddressRecord[]>('GET /users/{user}/shippings');
  // Some saved places are a carrier's branches, with a `store`. Parcels go to the first place with
  // an `address` unless a test says otherwise.
  home = body.find(({ address }) => address)!;
});
afterEach(() => sandbox.stop());

/**
 * Signs in as the seller just to learn her id. The result is shorter than `amount` if her closet
 * holds fewer products.
 */
const productsOf = async (key: string, amount: number) => {
  const { id } = await sandbox.signIn(key);
  return (await sandbox.ask<ProductRecord[]>(`GET /products/${id}/user`)).body.slice(0, amount);
};
/**
 * One parcel becomes one order. The default for `to` is read at each call, so it is the address
 * that the setup found for the current test.
 */
const parcel = (products: ProductRecord[], to = home) => ({
  products: products.map(({ id }) => String(id)),
  shippingAddress: to.id,
  shippingEstimate: 0,
});
/**
 * `more` is spread last, so it can replace the empty discount and promotions.
 */
const create = (productsByOrder: object[], more: object = {}) =>
  buyer.ask<OrderGroupRecord>('POST /orders/creates', {
    buyer: buyer.id,
    discount: '',
    promotions: [],
    productsByOrder,
    ...more,
  });
/**
 * Takes the id of the group, not of one of its orders. Without `means` the buyer pays by bank
 * transfer.
 */
const confirm = (id: number, means: object = { paymentInType: 'Bank' }) =>
  buyer.ask<OrderGroupRecord>(`POST /orders/${id}/groups/confirms`, {
    useRefunds: false,
    useCredit: false,
    ...means,
  });
const read = async (id: number) => (await buyer.ask<OrderGroupRecord>(`GET /orders/${id}/group`)).body;
/**
 * Advances add up: "71h" and then "2h" make 73 hours.
 */
const later = (advance: string) => sandbox.ask('POST /_sandbox/clock', { advance });
const statusOf = async ({ id }: ProductRecord) =>
  (await sandbox.ask<ProductRecord>(`GET /products/${id}`)).body.status;
const cart = async () =>
  (await buyer.ask<ProductRecord[]>('GET /users/{user}/shopping/cart')).body.map(({ id }) => id);

/**
 * Gets the token that stands for a card when a purchase is confirmed. The last four digits of the
 * number select the outcome in these tests: 1111 is accredited, 2222 stays waiting, 3333 is
 * refused by the payment and 5555 makes the confirmation fail.
 */
async function cardToken(cardNumber: string, securityCode = '123') {
  const answer = await sandbox.call('/gateway/card_tokens', {
    method: 'POST',
    body: JSON.stringify({
      cardNumber,
      securityCode,
      cardholderName: 'JULIA PAZ',
      cardExpirationMonth: '07',
      cardExpirationYear: '39',
    }),
  });
  return (await answer.json()) as { id: string; error?: object };
}

test('a confirmed purchase reserves its products; cancelled, it puts them on sale and into the cart again', async () => {
  const [product] = (await productsOf('carriers-all', 1)) as [ProductRecord];
  const { body: group } = await create([parcel([product])]);
  expect(group).toMatchObject({ status: 'STATUS_CREATED', purchase_orders: [{ status: 'STATUS_CREATED' }] });
  // Creating a purchase holds nothing back yet; the confirmation reserves the product.
  expect(await statusOf(product)).toBe('STATUS_LIVE');

  await confirm(group.id);
  expect([await statusOf(product), await cart()]).toEqual([
    'STATUS_RESERVED',
    expect.not.arrayContaining([product.id]),
  ]);
  await buyer.ask(`DELETE /orders/${group.id}/groups`);
  expect([await statusOf(product), await cart()]).toEqual([
    'STATUS_LIVE',
    expect.arrayContaining([product.id]),
  ]);
  expect(await read(group.id)).toMatchObject({ status: 'STATUS_CANCELLED_BY_BUYER' });

  const { body: second } = await create([parcel([product])]);
  await confirm(second.id);
  // The deadline for a transfer without a receipt lies between these two steps: after 71 hours the
  // purchase still waits, after 73 it is cancelled and the product is live again.
  await later('71h');
  expect((await read(second.id)).status).toBe('STATUS_WAITING_ON_FINANCIAL_RECORD_IN');
  await later('2h');
  expect([await statusOf(product), (await read(second.id)).status]).toEqual([
    'STATUS_LIVE',
    'STATUS_CANCELLED_BY_PAYMENT',
  ]);
});

test('a payment slip is valid until the buyer chooses another way to pay', async () => {
  const { body: group } = await create([parcel(await productsOf('seller', 1))]);
  const { body } = await confirm(group.id, { paymentInType: 'Mercadopago', mercadoPagoMethod: 'pagofacil' });
  const { ref_id, ref_url } = body.financial_record_in!;
  // `call` gets just the path of the slip's URL and asks the sandbox itself for the page.
  const slip = async () => (await sandbox.call(new URL(ref_url!).pathname)).text();
  expect(await slip()).toContain(ref_id);
  // Changes to a bank transfer, so the slip's page must no longer show the old reference.
  await confirm(group.id);
  expect(await slip()).not.toContain(ref_id);
});

test('every way to pay gives the purchase the right status, and wrong ones are refused', async () => {
  const card = async (number: string) => ({
    paymentInType: 'Mercadopago',
    mercadoPagoMethod: 'andina',
    cardToken: (await cardToken(number)).id,
  });
  const cash = (mercadoPagoMethod: string) => ({ paymentInType: 'Mercadopago', mercadoPagoMethod });
  const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
  // Each row holds a name, the means, the expected HTTP status, the status that the purchase gets
  // and fields of its payment record. Rows without a purchase status are refused.
  const ways: [string, object, number, string?, object?][] = [
    ['card', await card('4500120000001111'), 200, 'STATUS_ACCREDITED'],
    ['card, later', await card('4500120000002222'), 200, WAITING],
    ['card, refused', await card('4500120000003333'), 200, 'STATUS_CANCELLED_BY_PAYMENT'],
    ['card, not taken', await card('4500120000005555'), 400],
    ['no such card', { ...cash('andina'), cardToken: 'x' }, 400],
    [
      'hosted',
      { paymentInType: 'Pasarela_MC' },
      200,
      WAITING,
      { method: 'PASARELA_MC', preference_id: expect.any(String) },
    ],
    ['cash', cash('pagofacil'), 200, WAITING, { ref_id: expect.any(String), ref_url: expect.any(String) }],
    ['cash by hand', cash('rapipago'), 200, WAITING, { ref_id: String(buyer.id), ref_url: null }],
    ['denied network', cash('bapropagos'), 400],
    ['transfer', { paymentInType: 'Bank' }, 200, WAITING, { type: 'Bank', method: null }],
    ['nothing', {}, 400],
  ];
  // Each way gets a product of its own, since a confirmed purchase reserves or sells the one it
  // contains.
  const products = await productsOf('seller', ways.length);
  for (const [i, [name, means, status, becomes, record = {}]] of ways.entries()) {
    const { body: group } = await create([parcel([products[i]!])]);
    const answer = await confirm(group.id, means);
    // The name is compared too, so that a failure shows which row it belongs to.
    expect([name, answer.status]).toEqual([name, status]);
    // A refused confirmation must leave the purchase as it was created.
    if (becomes) expect(answer.body).toMatchObject({ status: becomes, financial_record_in: record });
    else expect((await read(group.id)).status).toBe('STATUS_CREATED');
  }
});

test('a purchase by transfer waits for its receipt, and can be paid in another way until then', async () => {
  const { body: group } = await create([parcel(await productsOf('carriers-all', 2))]);
  await confirm(group.id);
  const receipt = async (bytes: string) => {
    const form = new FormData();
    form.append('pdf', new Blob([bytes]) as never, 'file.pdf');
    form.append('identifier', '27-30111000-4');
    return (await buyer.ask(`POST /orders/${group.id}/groups/receipts`, form)).status;
  };
  // Both uploads are called file.pdf, so the refusal of the first shows that the content is
  // checked and not just the name.
  expect([await receipt('<html>'), await receipt('%PDF-1.4')]).toEqual([400, 204]);
  // Seven days are well past the deadline of a transfer without a receipt. One whose receipt is
  // being processed must outlast it.
  await later('7d');
  expect(await read(group.id)).toMatchObject({
    status: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
    financial_record_in: { status: 'STATUS_PROCESSING' },
  });
  const decide = (accept: boolean) =>
    sandbox.ask(`POST /_sandbox/orders/${group.id}/payments`, { accept, reason: 'No se lee' });
  // The staff turns the receipt down. The buyer gets the reason and a deadline that is still
  // ahead, so the next confirmation can choose another way to pay.
  await decide(false);
  const refused = await read(group.id);
  expect(refused.financial_record_in).toMatchObject({ rejection_reason: 'No se lee' });
  expect(Date.parse(refused.checkpoint!)).toBeGreaterThan(Date.now());
  expect(await confirm(group.id, { paymentInType: 'Pasarela' })).toMatchObject({ status: 200 });
  await decide(true);
  expect((await read(group.id)).status).toBe('STATUS_ACCREDITED');
  // Once the payment is accredited, the buyer can't cancel any more.
  expect(await buyer.ask(`DELETE /orders/${group.id}/groups`)).toMatchObject({ status: 409 });
});

test('a purchase costs exactly as much less as its promotions and discount announced', async () => {
  const closets = ['promo-2x1', 'promo-3x2', 'promo-20', 'promo-shipping', 'carriers-all'];
  // Asks for four garments of the second closet and three of each other one, 16 in all.
  const lists = await Promise.all(closets.map((key, i) => productsOf(key, i === 1 ? 4 : 3)));
  // Garments of these two closets share one parcel, which is refused for the closets mixed in a
  // later test. With the five lists above this makes the six orders expected below.
  const joint = (await Promise.all(['vip', 'celebrity-1'].map((key) => productsOf(key, 2)))).flat();
  const productsByOrder = [...lists, joint].map((products) => parcel(products));
  const all = [...lists.flat(), ...joint];
  // Closets without a promotion add nothing, and the set keeps one id for the several garments of
  // a closet.
  const promotion = [...new Set(all.flatMap(({ user }) => user.promotion?.id ?? []))];

  type Promotions = { value: number; valueShipping: number } & Record<string, { id: number }>;
  const said = (await buyer.ask<Promotions>('POST /users/{user}/promotions', { promotion, productsByOrder }))
    .body;
  // The code is written in small letters here and in capitals in the next test; both are worth
  // 500. `previousPromotions` tells the request which promotions already apply.
  const discount = await buyer.ask<{ id: number; discount: number }>('POST /users/{user}/discounts', {
    discount: '',
    code: 'hola500',
    productsByOrder,
    previousPromotions: promotion,
  });
  expect([said.valueShipping > 0, discount.body.discount]).toEqual([true, 500]);

  const { body: group } = await create(productsByOrder, {
    promotions: promotion,
    discount: discount.body.id,
  });
  // The total has to follow from the announced amounts. With garments for 20000, shipping for
  // 3000, promotions of 4000 and 1000 on shipping, and the code, it would be 20000 + 3000 - 4000 -
  // 1000 - 500 = 17500.
  const usual = all.reduce((sum, { final_price }) => sum + final_price, 0);
  expect(group.total_purchase_orders).toBe(6);
  expect(group.buying_total).toBeCloseTo(
    usual + group.total_shippings_price - said.value - said.valueShipping - 500,
    2,
  );
  // The orders' own totals must add up to the group's, so no part of a shared reduction is lost or
  // counted twice.
  const sum = group.purchase_orders.reduce((total, order) => total + order.buying_total!, 0);
  expect(sum).toBeCloseTo(group.buying_total, 2);
  const free = group.purchase_orders.flatMap(({ products }) => products.filter((one) => !one.buying_price));
  expect(free).toHaveLength(2);
});

test('a discount code that is used up or needs a larger purchase is worth nothing, an unknown one is a 404', async () => {
  const productsByOrder = [parcel(await productsOf('carriers-all', 1))];
  const ask = async (code: string) => {
    const { status, body } = await buyer.ask<{ discount: number }>('POST /users/{user}/discounts', {
      discount: '',
      code,
      productsByOrder,
    });
    // Mixes two kinds of number: the discount if the request succeeds, otherwise the HTTP status.
    // Used-up codes and codes for larger purchases thus show as 0, unknown and blank ones as 404.
    return status === 200 ? body.discount : status;
  };
  expect(await Promise.all(['HOLA500', 'AGOTADO', 'GRANDE', 'NADA', ' '].map(ask))).toEqual([
    500, 0, 0, 404, 404,
  ]);
});

test('free shipping counts closet by closet, and from $10.000 it pays only for parcels to a branch', async () => {
  const found = await Promise.all(['premium', 'carriers-one'].map((key) => productsOf(key, 1)));
  const products = found.flat();
  const { body: saved } = await buyer.ask<AddressRecord[]>('GET /users/{user}/shippings');
  const branch = saved.find(({ store }) => store?.shipping_carrier.name === 'Correo Argentino')!;
  const { body: campaigns } = await buyer.ask<{ id: number; name: string }[]>(
    'POST /users/{user}/discounts/campaigns',
    { products: products.map(({ id }) => id) },
  );
  const freeShipping = campaigns.filter(({ name }) => name === 'Envío gratis');

  /** Whether "a sucursal" and "a domicilio" take something off a parcel at each price. */
  const pays = async (...parcels: [price: number, to: AddressRecord][]) => {
    // The prices must be set before the discounts are asked for, because the request names the
    // products without their prices.
    for (const [i, [value]] of parcels.entries())
      await sandbox.ask(`POST /_sandbox/products/${products[i]!.id}/prices`, { value });
    const productsByOrder = parcels.map(([, to], i) => parcel([products[i]!], to));
    // Here `discount` carries a campaign's id, where the tests of codes send a `code`.
    const answers = freeShipping.map(({ id: discount }) =>
      buyer.ask<{ discount: number }>('POST /users/{user}/discounts', { discount, productsByOrder }),
    );
    return (await Promise.all(answers)).map(({ body }) => body.discount > 0);
  };
  // Together the parcels cost 13800, but neither closet gets there alone, so nothing is taken off.
  expect(await pays([4900, branch], [8900, branch])).toEqual([false, false]);
  expect(await pays([10000, branch], [8900, branch])).toEqual([false, false]);
  // The same 12500 that pays for a branch in the next check pays nothing for a home.
  expect(await pays([12500, home], [8900, branch])).toEqual([false, false]);
  expect(await pays([12500, branch], [8900, home])).toEqual([true, false]);
  // Above 20000 the parcel to a home is paid for, while the cheap one to a branch still gets
  // nothing.
  expect(await pays([20001, home], [8900, branch])).toEqual([false, true]);
});

// Creation itself fails here, before there is anything to pay. The bodies matter as well as the
// statuses: `data` holds a plain string for a sanctioned seller but an object with a `message` for
// a shared device.
test('impossible purchases are refused with the errors that the app recognises', async () => {
  const refused = async (key: string) => create([parcel(await productsOf(key, 1))]);
  expect(await refused('blocks-buyer')).toMatchObject({ status: 419 });
  expect(await refused('sanctioned-order')).toMatchObject({
    status: 400,
    body: { error: { exception: { data: ['Seller is Sanctioned'] } } },
  });
  expect(await refused('same-device')).toMatchObject({
    status: 400,
    body: { error: { exception: { data: [{ message: 'Buyer and seller with the same deviceToken' }] } } },
  });
  expect(await refused('buyer')).toMatchObject({ status: 400 });
  const [mine, hers] = [await productsOf('carriers-all', 1), await productsOf('seller', 1)];
  // Garments of two ordinary closets can't travel in one parcel.
  expect(await create([parcel([...mine, ...hers])])).toMatchObject({ status: 400 });
  expect(await create([{ ...parcel(mine), shippingAddress: 1 }])).toMatchObject({ status: 400 });
  expect(await create([])).toMatchObject({ status: 400 });
});

describe('a payment that takes long', () => {
  const byCard = async (last: string) => ({
    paymentInType: 'Mercadopago',
    mercadoPagoMethod: 'andina',
    cardToken: (await cardToken(`450012000000${last}`)).id,
  });
  // Makes the next confirmation answer 504 while its payment stays open for 600000 ms, ten
  // minutes, which is longer than a test runs. With `times: 1` later confirmations behave normally
  // again.
  const slow = (more: object = {}) =>
    sandbox.ask('POST /_sandbox/rules', {
      path: '*/groups/confirms',
      status: 504,
      payAfter: 600_000,
      times: 1,
      ...more,
    });
  // Makes the open payments at once instead of waiting; the answer's `made` counts them.
  const end = () => sandbox.ask('DELETE /_sandbox/delays/payments');
  const charges = async () => (await sandbox.ask('GET /_sandbox/charges')).body;
  // The rule has to be set right before the confirmation that it is meant for, since it applies
  // once. A test that passes its own rule expects 200 instead of 504.
  const begin = async (means: object, rule?: object) => {
    const { body } = await create([parcel(await productsOf('seller', 1))]);
    await slow(rule);
    expect(await confirm(body.id, means)).toMatchObject({ status: rule ? 200 : 504 });
    return { id: body.id, value: body.buying_total };
  };
  // Pays from the buyer's own credit and refunds; such a charge is listed as coming from
  // "account".
  const account = { useCredit: true, useRefunds: true };
  const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

  test('goes on after its response, and leaves the purchase unpaid until it is made', async () => {
    // The third entry is the source of the charge. It is absent for the ways that just start to
    // wait for money, where the list of charges must stay the same.
    const ways: [object, string, string?][] = [
      [await byCard('1111'), 'STATUS_ACCREDITED', '1111'],
      [account, 'STATUS_ACCREDITED', 'account'],
      [{ paymentInType: 'Bank' }, WAITING],
      [{ paymentInType: 'Pasarela' }, WAITING],
      [{ paymentInType: 'Mercadopago', mercadoPagoMethod: 'pagofacil' }, WAITING],
    ];
    for (const [means, status, from] of ways) {
      // Charges pile up over the loop, so each round compares with the list as it was before.
      const before = (await charges()) as object[];
      const { id, value } = await begin(means);
      expect([(await read(id)).status, await charges()]).toEqual(['STATUS_CREATED', before]);
      expect(await end()).toMatchObject({ body: { made: 1 } });
      expect([(await read(id)).status, await charges()]).toEqual([
        status,
        from ? [...before, { purchase: id, from, value }] : before,
      ]);
    }
  });

  test('takes the money although the purchase was deleted or paid meanwhile', async () => {
    // The purchase is deleted while its payment is still open. The charge is made all the same,
    // and the purchase ends as cancelled.
    const lost = await begin(await byCard('1111'));
    await buyer.ask(`DELETE /orders/${lost.id}/groups`);
    await end();
    expect((await read(lost.id)).status).toBe('STATUS_CANCELLED_BY_UNCONFIRMED');
    const twice = await begin(account);
    // The rule is used up, so this card is charged immediately. The slow payment from the account
    // follows at `end`, which charges the purchase twice and explains why 7777 comes first below.
    await confirm(twice.id, await byCard('7777'));
    await end();
    // A card that is refused leaves no charge, even when its payment ends late.
    const refused = await begin(await byCard('3333'));
    await buyer.ask(`DELETE /orders/${refused.id}/groups`);
    await end();
    expect(await charges()).toEqual([
      { purchase: lost.id, from: '1111', value: lost.value },
      { purchase: twice.id, from: '7777', value: twice.value },
      { purchase: twice.id, from: 'account', value: twice.value },
    ]);
  });

  test('answers at its end unless a response is forced', async () => {
    // With `status` undefined no response is forced, so the confirmation answers when the payment
    // ends, 5 ms later, and the purchase is already accredited without a call to `end`.
    const { id } = await begin(await byCard('1111'), { status: undefined, payAfter: 5 });
    expect((await read(id)).status).toBe('STATUS_ACCREDITED');
  });

  // Card 2222 leaves the purchase waiting, so a second card can still be confirmed. The first
  // charge isn't withdrawn, and both are listed.
  test('is made although another way replaces the card that the gateway has accepted', async () => {
    const { body } = await create([parcel(await productsOf('seller', 1))]);
    await confirm(body.id, await byCard('2222'));
    await confirm(body.id, await byCard('1111'));
    expect(await charges()).toMatchObject([{ from: '2222' }, { from: '1111' }]);
  });
});
