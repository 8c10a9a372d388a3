/*
 * Tests how a product is edited, from the field pages to the request that saves everything, with
 * the app's real store and a sandbox in place of the server. A test signs in with `start`, finds a
 * product with `own`, opens it with `edit` and changes it with `choose` or `write`. Field pages
 * put their change into `editableProduct` in the store; the product page sends the changes
 * together. Many tests hold an answer back with `HELD` and release it with `sendLate`, to leave or
 * open pages while a request is running.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ProductRecord } from '~/base/records/product';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { currentRoute, openNew } from '~/navigation/navigation';
import { productService } from '~/state/product/service';
import { profileService } from '~/state/profile/service';
import { getMyProducts, setStateActiveTab } from '~/state/profile/ownProductCreators';
import { bodyOf } from '~/testing/answers';
import {
  arrivesAt,
  dispatch,
  goBack,
  goTo,
  pick,
  press,
  pressNewest,
  pressOn,
  type,
  withScreen,
} from '~/testing/app';
import { HELD } from '~/testing/sandbox';

// The component that sorts the photos never loads in this test. The photos can be edited without it.
jest.mock('~/ui/gestures/useGestures', () => ({ useGestures: () => undefined }));

/** The page below `EditProduct`, to which the tests go back. It has little to render. */
const BELOW = 'Promotions';
const { sandbox, store, sent, enter, open } = withScreen(BELOW);

/**
 * Reads the store at each call, because a value kept from before a change would be out of date.
 */
const edited = () => store.getState().product.editableProduct;

/**
 * Both account requests are finished before a page opens, so that no test depends on when their
 * answers arrive.
 */
async function start(key: string) {
  await enter(key);
  await act(async () => {
    await Promise.all([store.dispatch(callStatsPrivate()), store.dispatch(userDetails())]);
  });
}
/**
 * Opens the page below first, so that leaving the product has a place to lead to.
 */
const edit = async (productId: number) => {
  await open();
  await goTo('EditProduct', { productId });
};
/**
 * Asks the server, not the store, so the result has no unsaved changes. If no product fits, it is
 * undefined despite the `!`, and the test fails where it first uses it.
 */
const own = async (status: string, fits: (product: ProductRecord) => unknown) => {
  const all = await bodyOf(profileService.getMyProducts(1, 200, `&status[]=${status}`));
  return all.find(fits)!;
};

/**
 * For pages that close by themselves as soon as something is chosen.
 */
async function choose(field: string, name: string, role?: string) {
  await pressNewest(`Editar ${field}`);
  await pressNewest(name, role);
  await arrivesAt('EditProduct');
}
/**
 * For pages with a text field. This "GUARDAR" belongs to the field's page: it keeps the text in
 * the store and sends nothing to the product's path.
 */
async function write(field: string, label: string, text: string) {
  await pressNewest(`Editar ${field}`);
  await type(label, text);
  await pressNewest('GUARDAR');
  await arrivesAt('EditProduct');
}

test('every change is kept until all are saved, also when photos are sent between them', async () => {
  await start('seller');
  const product = await own('STATUS_REJECTED', ({ title }) => title.startsWith('Saco'));
  // Puts the list of rejected products in the store and makes it the active tab, so that the test
  // can see the product leave it below.
  await act(async () => {
    await store.dispatch(getMyProducts(1, 20, '&status[]=STATUS_REJECTED', 'rejectedProducts', false));
    store.dispatch(setStateActiveTab('rejectedProducts'));
  });
  await edit(product.id);
  await choose('la marca', 'Caleta');
  await choose('el talle', 'XL');
  await choose('el color', 'Azul', 'checkbox');
  await pressNewest('Editar los tags');
  await pressNewest('Tags de material');
  // An unchecked box is a tag that can be added. Its name is read from the label, so the test
  // doesn't depend on which tags exist.
  const [material] = await screen.findAllByRole('checkbox', { checked: false });
  const { accessibilityLabel: added } = material!.props as { accessibilityLabel: string };
  await pressOn(material!);
  await pressNewest('GUARDAR');
  await arrivesAt('EditProduct');
  await write('la descripción', 'Descripción', 'Sin uso');
  await write('el SKU', 'SKU', 'A-12');
  const { original_price, selling_price: before } = product;
  await write('el precio', 'Precio de venta', String(before - 100));

  // Photos are sent from their own page, before the other changes. Going back with a deleted photo
  // brings up the question first.
  await pressNewest('Editar las fotos');
  await pressNewest('Borrar la foto 1');
  await goBack();
  await press('SEGUIR EDITANDO');
  await pressNewest('GUARDAR');
  await arrivesAt('EditProduct');
  // The answer to the photos brings a new status and new images, but must not overwrite the
  // description that is still unsaved.
  expect(edited()).toMatchObject({
    status: 'STATUS_PENDING_APPROVAL_CORRECTED',
    main_image: { original: expect.any(String) },
    description: 'Sin uso',
  });
  // The deleted photo was the main one, so one of the others takes its place: from one main and
  // three others, one main and two others remain.
  expect(edited()!.secondary_images).toHaveLength(product.secondary_images.length - 1);
  expect(store.getState().profile).toMatchObject({
    activeTab: 'pendingProducts',
    rejectedProducts: { products: [] },
  });

  // This is the button of the product page, which sends the changes kept so far.
  await pressNewest('GUARDAR');
  await arrivesAt(BELOW);
  // Counted before the next step, because that one requests the same path itself.
  await waitFor(async () => expect(await sent(`/products/${product.id}`)).toHaveLength(3));
  await waitFor(async () =>
    expect(await bodyOf(productService.getProductById(product.id))).toMatchObject({
      brand: { name: 'Caleta' },
      size: { name: 'XL' },
      color: { name: 'Azul' },
      tags: expect.arrayContaining([...product.tags, expect.objectContaining({ name: added })]),
      description: 'Sin uso',
      sku: 'A-12',
      original_price,
      selling_price: before - 100,
    }),
  );
});

test('unsaved changes are not lost without a question, whichever way the seller leaves', async () => {
  await start('seller');
  const { id } = await own('STATUS_LIVE', ({ offers }) => !offers.length);
  await edit(id);
  await write('la descripción', 'Descripción', 'Sin uso');
  await pressNewest('Volver');
  await screen.findByText('Tenés cambios sin guardar');
  await pressNewest('SEGUIR EDITANDO');
  await screen.findByText('Sin uso');

  // Now one change is in the store and another is only typed in the open field. Staying must keep
  // the typed text too.
  await pressNewest('Editar el SKU');
  await type('SKU', 'A-12');
  await goBack();
  await pressNewest('SEGUIR EDITANDO');
  expect(screen.getByLabelText('SKU').props.value).toBe('A-12');
  // A notification opens another page. One question is enough for the open field and for the changes before it.
  await goTo(BELOW);
  await pressNewest('Salir sin guardar');
  await arrivesAt(BELOW);

  // Waits for the edit button before it looks for the text. On a page that is still loading the
  // text would be missing in any case, and the check would prove nothing.
  const expectSaved = async () => {
    await goTo('EditProduct', { productId: id });
    await screen.findByRole('button', { name: 'Editar el SKU' });
    expect(screen.queryByText('Sin uso')).toBeNull();
  };
  await expectSaved();
  await write('la descripción', 'Descripción', 'Sin uso');
  await pressNewest('Volver');
  await pressNewest('Salir sin guardar');
  await expectSaved();
  // Nothing has been changed since the product was opened, so this time no question comes up.
  await pressNewest('Volver');
  await arrivesAt(BELOW);
  // One request for each of the three times the product was opened. They have no body, so no
  // change was sent.
  expect(await sent(`/products/${id}`)).toEqual([null, null, null]);
});

test('the seller can leave while her changes are being saved; if that fails, a dialog leads back to them', async () => {
  await start('seller');
  const { id, title } = await own('STATUS_LIVE', ({ offers }) => !offers.length);
  // The answer waits for `sendLate`, which gives the test time to leave the page while the request
  // is running.
  const hold = (path: string, answer: object) => sandbox.answerOnce(path, { delay: HELD, ...answer });
  await edit(id);
  await write('la descripción', 'Descripción', 'Sin uso');
  await hold(`/products/${id}`, { method: 'PATCH', status: 500 });
  await pressNewest('GUARDAR');
  await goBack();
  await arrivesAt(BELOW);
  await sandbox.sendLate();
  await screen.findByText(`No pudimos guardar tus cambios en "${title}"`);
  // She leaves again before the product is loaded.
  await hold(`/products/${id}`, { method: 'GET' });
  await pressNewest('VOLVER A INTENTAR');
  await arrivesAt('EditProduct');
  // The dialog has led back to the product, but she leaves before it has loaded. The changes that
  // failed to be saved must outlast this as well.
  await goBack();
  await sandbox.sendLate();
  await goTo('EditProduct', { productId: id });
  await screen.findByText('Sin uso');

  await hold(`/products/${id}`, { method: 'PATCH', after: true });
  await pressNewest('GUARDAR');
  await goTo(BELOW);
  await arrivesAt(BELOW);
  await sandbox.sendLate();
  // The new status shows that the save has succeeded although the page was closed. No dialog may
  // appear then.
  await waitFor(() => expect(edited()).toMatchObject({ status: 'STATUS_PENDING_APPROVAL_EDITED' }));
  expect(screen.queryByText(/tus cambios/i)).toBeNull();
});

test('the pages of two products do not know each other', async () => {
  await start('seller');
  const all = await bodyOf(profileService.getMyProducts(1, 200, '&status[]=STATUS_LIVE'));
  const [first, second] = all.filter(({ offers }) => !offers.length);
  // Holds only the PATCH, so that requests that load the product are answered as usual.
  const saveFirst = async (answer: object) => {
    await sandbox.answerOnce(`/products/${first!.id}`, { method: 'PATCH', delay: HELD, ...answer });
    await pressNewest('GUARDAR');
  };
  await edit(first!.id);
  await write('la descripción', 'Descripción', 'Primera');
  await saveFirst({ status: 500 });
  // As from a list that a notification has opened over the page.
  await act(async () => openNew('EditProduct', { productId: second!.id }));
  await write('la descripción', 'Descripción', 'Segunda');
  // The first save fails while the second product is on top. The dialog has to name the first one,
  // and the second must keep its own text.
  await sandbox.sendLate();
  await screen.findByText(`No pudimos guardar tus cambios en "${first!.title}"`);
  await pressNewest('Ahora no');
  screen.getByText('Segunda');
  await goBack();
  await pressNewest('Salir sin guardar');

  // Dropping the changes of the second product leaves those of the first alone.
  await screen.findByText('Primera');
  await saveFirst({});
  await act(async () => openNew('EditProduct', { productId: second!.id }));
  await write('la descripción', 'Descripción', 'Segunda');
  await sandbox.sendLate();
  await waitFor(() =>
    expect(store.getState().product.selectedProduct[first!.id]?.description).toBe('Primera'),
  );
  // A save that succeeds must not close a page that shows another product by now.
  expect(currentRoute()?.params).toMatchObject({ productId: second!.id });
  screen.getByText('Segunda');
});

test('new photos that failed to be saved after the seller had left wait in the product', async () => {
  await start('seller');
  // Needs at least three photos, so that the product still has a secondary one after the deletion.
  const { id } = await own('STATUS_LIVE', ({ secondary_images: others }) => others.length > 1);
  await edit(id);
  await pressNewest('Editar las fotos');
  const count = (await screen.findAllByRole('button', { name: /^Borrar la foto/ })).length;
  await pressNewest('Borrar la foto 1');
  await sandbox.answerOnce(`/products/${id}/images`, { delay: HELD, status: 500 });
  await pressNewest('GUARDAR');
  // Without this wait she could leave before the request has started, and the test would cover
  // another case.
  await waitFor(async () => expect(await sent(`/products/${id}/images`)).toHaveLength(1));
  await goBack();
  await arrivesAt('EditProduct');
  // The photos are already on their way, so leaving needs no question.
  expect(screen.queryByText('Tenés cambios sin guardar')).toBeNull();
  await sandbox.sendLate();
  await pressNewest('VOLVER A INTENTAR');

  await pressNewest(/^Tus fotos nuevas no se guardaron/);
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: /^Borrar la foto/ })).toHaveLength(count - 1),
  );
  // Photos that wait after a failed save count as unsaved, so here the question does come up.
  await goBack();
  await pressNewest('SEGUIR EDITANDO');
  await sandbox.answerOnce(`/products/${id}/images`, { delay: HELD, status: 500 });
  await pressNewest('GUARDAR');
  await waitFor(async () => expect(await sent(`/products/${id}/images`)).toHaveLength(2));
  await goBack();
  await sandbox.sendLate();
  await pressNewest('VOLVER A INTENTAR');
  // The button for the whole product saves them too.
  await pressNewest('GUARDAR');
  await arrivesAt(BELOW);
  // `count` includes the main photo. With four photos, one is deleted and one is the main photo,
  // which leaves two.
  expect(store.getState().product.selectedProduct[id]!.secondary_images).toHaveLength(count - 2);
});

test('a product that is opened again while its changes are being saved shows them, and keeps the next ones', async () => {
  await start('seller');
  const { id } = await own('STATUS_LIVE', ({ offers }) => !offers.length);
  await edit(id);
  await write('la descripción', 'Descripción', 'Sin uso');
  await sandbox.answerOnce(`/products/${id}`, { method: 'PATCH', delay: HELD });
  await pressNewest('GUARDAR');
  await goBack();
  // Clears the list of requests, so that the check below sees only what reopening the product has
  // caused.
  await sandbox.forgetRequests();
  await goTo('EditProduct', { productId: id });
  // The page would have requested the product before this.
  await dispatch(userDetails());
  expect(await sent(`/products/${id}`)).toEqual([]);
  await sandbox.sendLate();
  // Written after the first save was answered. The new change has to be added to the saved
  // description, not replace it.
  await write('el SKU', 'SKU', 'A-12');
  expect(edited()).toMatchObject({ description: 'Sin uso', sku: 'A-12' });
});

test('editing starts from the product on the server, not from earlier unsaved changes, and keeps its supplier', async () => {
  await start('reseller');
  const first = await own('STATUS_LIVE', ({ sku }) => sku === 'LARA01');
  const second = await own('STATUS_LIVE', ({ sku }) => sku === 'LARA02');
  await edit(first.id);
  await choose('el color', 'Azul', 'checkbox');
  await pressNewest('Editar el SKU');
  await screen.findByText('SKU asignado');
  await pick('Seleccioná un vendedor', /^SOL/);
  await pressNewest('GUARDAR');
  await arrivesAt('EditProduct');
  // Choosing a supplier also assigns a SKU that starts with hers: "LARA01" becomes "SOL02". This
  // stays unsaved.
  expect(edited()).toMatchObject({ sku: 'SOL02', partnerRelation: { sku: 'SOL' } });

  await goTo('EditProduct', { productId: second.id });
  await screen.findByText('SKU: LARA02');
  await write('la descripción', 'Descripción', 'Sin uso');
  await pressNewest('GUARDAR');
  await arrivesAt(BELOW);
  // The second product must have kept its own colour and supplier. "Azul" or "SOL" here would mean
  // that changes of the first one had leaked into it.
  await waitFor(async () =>
    expect(await bodyOf(productService.getProductById(second.id))).toMatchObject({
      description: 'Sin uso',
      color: second.color,
      related_partner_relation: { sku: 'LARA' },
    }),
  );
  expect(await bodyOf(productService.getProductById(first.id))).toMatchObject({ sku: 'LARA01' });

  // Without changes she isn't asked when she leaves.
  await goTo('EditProduct', { productId: second.id });
  await screen.findByText('SKU: LARA02');
  await pressNewest('Volver');
  await arrivesAt(BELOW);
});

test('every condition can be chosen if the category no longer exists; lists that failed can be loaded again', async () => {
  await start('seller');
  const { id } = await own('STATUS_LIVE', () => true);
  // The tree has only a category without children, so the product's own kind can't be found in it.
  await sandbox.answerOnce('/categories/tree', { body: [{ id: 'casa', name: 'Casa', sub_categories: [] }] });
  await edit(id);
  await choose('el estado', 'Usado');
  for (const [field, path] of [
    ['los tags', '/subsubcategories/*'],
    ['el color', '/colors'],
  ] as const) {
    // HTML can't be read as the expected JSON, so the list fails. The answer is used once, and the
    // retry gets the usual one.
    await sandbox.answerOnce(path, { body: '<html></html>' });
    await pressNewest(`Editar ${field}`);
    await pressNewest('Reintentar');
    await waitFor(() => expect(screen.queryByText('Reintentar')).toBeNull());
    await pressNewest('Volver');
    await arrivesAt('EditProduct');
  }
  expect(edited()).toMatchObject({ condition: 'CONDITION_USED' });
});

test.each([
  ['was cut off', { status: 'cut' }],
  ['got a 500', { status: 500 }],
  ['got HTML instead of JSON', { status: 200, body: '<html></html>' }],
])('a save that %s shows an error, and the changes stay', async (_, answer) => {
  await start('showroom');
  const product = await own('STATUS_LIVE', (one) => one.original_price === one.selling_price);
  const path = `/products/${product.id}`;
  // The same fault strikes twice: here when the product is loaded, and further down when it is
  // saved.
  await sandbox.answerOnce(path, answer);
  await edit(product.id);
  await pressNewest('Reintentar');

  // A showroom sells only its own brand, always new, so it can edit neither of them. It may also have only one
  // price.
  await screen.findByRole('button', { name: 'Editar el talle' });
  expect(screen.queryByRole('button', { name: 'Editar la marca' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Editar el estado' })).toBeNull();
  // Only the original price is typed. As the showroom has a single price, the selling price has to
  // follow, which the last check confirms.
  await write('el precio', 'Precio original', '12345');
  await screen.findByText('$12.345');

  // Limited to PATCH, so that a request that loads the product can't use up the answer.
  await sandbox.answerOnce(path, { ...answer, method: 'PATCH' });
  await pressNewest('GUARDAR');
  await pressNewest('OK');
  await screen.findByText('$12.345');
  await pressNewest('GUARDAR');
  await arrivesAt(BELOW);
  await waitFor(async () =>
    expect(await bodyOf(productService.getProductById(product.id))).toMatchObject({
      original_price: 12345,
      selling_price: 12345,
    }),
  );
});
