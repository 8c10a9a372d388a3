/*
 * Tests the shipping side of a sandbox: where carriers have branches, which of them a seller may
 * choose, how destinations are saved and what a parcel costs. Each test signs in a newcomer to a
 * fresh sandbox. Small helpers turn names of towns and carriers into the ids that the requests
 * need, so the tests can speak in names. Prices are compared with one another rather than with
 * fixed amounts, save for the free pickup.
 */
import type { UserRecord } from '../src/base/records/account';
import type { ProductRecord } from '../src/base/records/product';
import type {
  AddressRecord,
  CarrierBranchRecord,
  CarrierRecord,
  LocalityRecord,
  ProvinceRecord,
  ShippingEstimateEntry,
} from '../src/base/records/shipping';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
type Member = Awaited<ReturnType<typeof sandbox.signIn>>;
let me: Member;
let carriers: Record<CarrierRecord['name'], number>;
// The order counts: `town` and `carriersIn` ask through `me`, so she must be signed in before the
// ids of the carriers can be read.
beforeEach(async () => {
  sandbox = await trySandbox();
  me = await sandbox.signIn('newcomer');
  const all = await carriersIn(await town('Palermo'));
  carriers = Object.fromEntries(all.map(({ id, name }) => [name, id])) as typeof carriers;
});
afterEach(() => sandbox.stop());

const read = async <T>(line: string) => (await me.ask<T>(`GET /shipping/${line}`)).body;
const names = (list: { name: string }[]) => list.map(({ name }) => name);

/**
 * The query goes to both requests, so a filter applies to provinces as well as to their
 * localities. A province that isn't in the filtered list gives an empty list instead of an error.
 */
async function regions(province: string, query = '') {
  const state = (await read<ProvinceRecord[]>(`states/list${query}`)).find(({ name }) => name === province);
  return state ? read<LocalityRecord[]>(`states/${state.id}/regions${query}`) : [];
}
/**
 * Throws on an unknown name. Towns outside the capital need their province, since the search stays
 * within one.
 */
const town = async (name: string, province = 'Ciudad Autónoma de Buenos Aires') =>
  (await regions(province)).find((one) => one.name === name)!.id;
const carriersIn = (region: number, code = '') =>
  read<CarrierRecord[]>(`carriers/${region}/region?postalCode=${code}`);
const stores = (carrier: number, region: number) =>
  read<CarrierBranchRecord[]>(`carriers/${carrier}/regions/${region}/stores`);

test("a carrier's localities are those where its branches accept parcels, or hand them out", async () => {
  expect(await read('states/list')).toHaveLength(24);
  const wanted = (action: string) => `?carrier=${carriers.Oca}&action=${action}`;
  // Gaiman is listed without a filter but is missing from the exact list below, so the filter
  // really removes towns.
  expect(names(await regions('Chubut'))).toContain('Gaiman');
  expect(names(await regions('Chubut', wanted('receive')))).toEqual([
    'Comodoro Rivadavia',
    'Esquel',
    'Puerto Madryn',
    'Trelew',
  ]);
  // Handing parcels in is possible in fewer places than collecting them: Esquel has the one but
  // not the other.
  expect(names(await regions('Chubut', wanted('deliver')))).not.toContain('Esquel');
  expect(names(await regions('Santa Cruz', wanted('deliver')))).toEqual(['Río Gallegos']);

  const palermo = await stores(carriers.Oca, await town('Palermo'));
  expect(palermo.filter((one) => one.can_deliver && !one.is_locker)).toHaveLength(3);
  expect(palermo.filter((one) => one.is_locker && !one.can_deliver)).toHaveLength(2);
  // Three branches and two lockers, and no two may share a name, or a user could not tell them
  // apart.
  expect(new Set(palermo.map(({ display_name }) => display_name)).size).toBe(5);
  // With one digit the latitude may differ by less than 0.05. `Number` accepts it as text too.
  expect(Number(palermo[0]!.address.latitude)).toBeCloseTo(-34.59, 1);
  const belgrano = await stores(carriers['Correo Argentino'], await town('Belgrano'));
  // The last branch has no position, a case that a map has to cope with.
  expect(belgrano.map(({ address }) => address.latitude === null)).toEqual([false, false, true]);
});

test('which carriers a seller may choose depends on her town and postal code', async () => {
  const all = await carriersIn(await town('Palermo'), '1425');
  expect(names(all)).toEqual(['Correo Argentino', 'Oca', 'OFFICE']);
  expect(all[2]!.stores).toEqual(await read('pickup'));
  const chalten = await town('El Chaltén', 'Santa Cruz');
  expect(names(await carriersIn(chalten, '9301'))).toEqual(['Correo Argentino']);
  // The mail serves this town although it has no branch there, so the choice of carriers doesn't
  // depend on branches.
  expect(await stores(carriers['Correo Argentino'], chalten)).toEqual([]);
  // The town is one with three carriers, so here the postal code alone rules them out.
  for (const code of ['9999', '8999']) expect(await carriersIn(await town('Palermo'), code)).toEqual([]);
  // The id of a user is not that of a locality.
  expect(await me.ask(`GET /shipping/carriers/${me.id}/region`)).toMatchObject({ status: 404 });
});

const address = (region: number, postalCode: string) => ({
  address: { street: 'Gorriti', number: '4800', postalCode, region },
  user: { firstName: 'Nina', lastName: 'Sosa', alias: 'Casa' },
});
/**
 * Returns the body whatever the status, so checks for a refusal have to call `me.ask` themselves.
 */
const save = async (kind: 'addresses' | 'stores', body: object) =>
  (await me.ask<AddressRecord>(`POST /users/{user}/shippings/${kind}`, body)).body;
const saved = async () => (await me.ask<AddressRecord[]>('GET /users/{user}/shippings')).body;

test('saved destinations are listed newest first, without the branches where she hands parcels in', async () => {
  const palermo = await town('Palermo');
  const home = await save('addresses', address(palermo, '1425'));
  // The region was sent as an id and comes back as a record with its name.
  expect(home).toMatchObject({
    alias: 'Casa',
    first_name: 'Nina',
    address: { postal_code: '1425', region: { id: palermo, name: 'Palermo' } },
  });
  const [branch] = await stores(carriers.Oca, palermo);
  const store = await save('stores', { store: branch!.id, firstName: 'Ana', lastName: 'Paz', personId: '1' });
  expect(store).toMatchObject({ first_name: 'Ana', store: branch });
  // The same branch as before, now for handing parcels in. It is returned like the other but must
  // not show up in the list below.
  const handIn = await save('stores', { store: branch!.id, isChange: false, isSelling: true });
  expect(handIn).toMatchObject({ store: branch });
  expect(await saved()).toEqual([store, home]);

  const other = await sandbox.signIn('buyer');
  // Someone else's destination counts as not found, and the list below still loses it only through
  // its owner.
  expect(await other.ask(`DELETE /users/{user}/shippings/${home.id}`)).toMatchObject({ status: 404 });
  expect(await me.ask(`DELETE /users/{user}/shippings/${home.id}`)).toMatchObject({ status: 200 });
  expect(await saved()).toEqual([store]);

  // A user's id as region, a postal code of three digits, and a locality's id as store.
  const refused = [
    ['addresses', address(me.id, '1425')],
    ['addresses', address(palermo, '142')],
    ['stores', { store: palermo }],
  ] as const;
  for (const [kind, body] of refused) {
    expect(await me.ask(`POST /users/{user}/shippings/${kind}`, body)).toMatchObject({ status: 400 });
  }
});

/**
 * Asks without signing in, so the ids are those of products that others can see. It takes two at
 * most, enough to compare one product with two.
 */
async function productsOf(key: string) {
  const seller = await sandbox.signIn(key);
  const { body } = await sandbox.ask<ProductRecord[]>(`GET /products/${seller.id}/user`);
  return { seller, products: body.slice(0, 2).map(({ id }) => id) };
}
/**
 * The body is undefined when nobody delivers to the postal code.
 */
const estimate = async (products: number[], postcode: string) =>
  (
    await sandbox.ask<{ value: number; carrier: { name: string } } | undefined>('POST /shipping/estimates', {
      products,
      postcode,
    })
  ).body;

test('every call gives a parcel the same price, which rises with distance and number of products', async () => {
  const { seller, products } = await productsOf('carriers-all');
  // Her own postal code serves as the nearest destination there can be.
  const { selling_address } = (await seller.ask<UserRecord>('GET /users/{user}')).body;
  const near = await estimate(products, selling_address!.postal_code!);
  const far = await estimate(products, '9410');
  expect(far!.value).toBeGreaterThan(near!.value);
  // Same distance with one product less, so the number of products alone makes the difference.
  expect((await estimate(products.slice(0, 1), '9410'))!.value).toBeLessThan(far!.value);
  expect([await estimate(products, '9999'), await estimate(products, '8999')]).toEqual([
    undefined,
    undefined,
  ]);

  const offices = await read<CarrierBranchRecord[]>('pickup');
  const [branch] = await stores(carriers.Oca, await town('Ushuaia', 'Tierra del Fuego'));
  const home = await save('addresses', address(await town('Ushuaia', 'Tierra del Fuego'), '9410'));
  const nowhere = await save('addresses', address(await town('Palermo'), '8999'));
  const office = await save('stores', { store: offices[0]!.id });
  const store = await save('stores', { store: branch!.id });
  const { body } = await sandbox.ask<ShippingEstimateEntry[]>('POST /shipping/estimates/multis', {
    addressBySellers: [home, nowhere, office, store].map(({ id }) => ({ shippingAddress: id, products })),
  });
  // The entries come in the order sent. The home must cost exactly what the single estimate said
  // for 9410, collecting at an office costs 0, and a home out of reach keeps its entry without a
  // price instead of making the request fail. Homes have no name, hence undefined.
  expect(body.map(({ addressId, address: to, estimate: cost }) => [addressId, to.name, cost.value])).toEqual([
    [home.id, undefined, far!.value],
    [nowhere.id, undefined, undefined],
    [office.id, 'OFFICE', 0],
    [store.id, 'Oca', expect.any(Number)],
  ]);
  expect(body[0]).toMatchObject({ seller: { id: seller.id }, products: products.map((id) => ({ id })) });
});

test("the seller's own carrier delivers to homes, or the mail if she has none for that", async () => {
  const carrier = async (key: string) =>
    (await estimate((await productsOf(key)).products, '1425'))?.carrier.name;
  // An office can't bring a parcel to a home, so the mail steps in, as it does for a seller
  // without carriers.
  expect(await carrier('carriers-office')).toBe('Correo Argentino');
  expect(await carrier('seller-no-carriers')).toBe('Correo Argentino');
  const { seller, products } = await productsOf('carriers-all');
  // Drops the mail from her carriers. Oca must then deliver, which shows that her choice goes
  // before the fallback.
  await seller.ask('PATCH /users/{user}', { shippingCarrier: [carriers.Oca, carriers.OFFICE] });
  expect((await estimate(products, '1425'))!.carrier.name).toBe('Oca');
});
