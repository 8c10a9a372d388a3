/*
 * Checks the seller's product tabs against a sandbox server, from pressing buttons down to the
 * products in the store. `agrees` is the core: it opens a tab, asks the server for the same
 * products and waits until list and count match. `sandbox.control` changes the server behind the
 * back of the app, as other users would, so the app has to find out by itself when a tab is
 * opened. Tests that compare before and after read the products with `held` first, since the store
 * moves on.
 */
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { getProducts } from '~/state/product/creators';
import { changeMassiveProductPrice } from '~/state/profile/massPrices';
import { getMyProducts } from '~/state/profile/ownProductCreators';
import { profileService } from '~/state/profile/service';
import type { MyProductsTab } from '~/state/profile/tabs';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, pick, press, pressOn, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { tabs } from './tabs';

// A row formats its price once per render, so the calls of `formatCurrency` tell which rows were rendered.
jest.mock('~/base/money', () => {
  // The real function still does the work, so prices on the screen stay correct while the mock
  // records each call.
  const money = jest.requireActual('~/base/money');
  return { ...money, formatCurrency: jest.fn(money.formatCurrency) };
});

const { sandbox, store, enter, open } = withScreen('MyProducts');

const labelOf = (name: MyProductsTab) => tabs.find((tab) => tab.name === name)!.label;
/**
 * Reads the store anew at each call. A result kept in a constant shows the products as they were
 * at that time.
 */
const held = (name: MyProductsTab) => store.getState().profile[name].products;
const idsOf = (products: ProductRecord[]) => products.map(({ id }) => id);

const show = (name: MyProductsTab) => press(labelOf(name), 'radio');
const turn = (name: string) => press(name, 'switch');
/** Presses the button of this name in the first row. */
const pressFirst = (name: string) => pressOn(screen.getAllByRole('button', { name })[0]!);

/** Opens a tab and waits until its products and its count are the same as on the server. */
async function agrees(name: MyProductsTab) {
  // The tab is opened before the server is asked, so the app has its chance to notice changes.
  await show(name);
  const { statuses } = tabs.find((tab) => tab.name === name)!;
  // Builds one parameter for each status, such as `&status[]=STATUS_LIVE`. For a tab without
  // `statuses` this stays undefined, and the products with offers are requested instead.
  const filter = statuses?.map((status) => `&status[]=${status}`).join('');
  // Asks for up to 100 products in one page, so the comparison holds for tabs with no more than
  // that.
  const all = await bodyOf(
    filter ? profileService.getMyProducts(1, 100, filter) : profileService.getMyOfferProducts(1, 100),
  );
  await waitFor(() => {
    const ids = idsOf(held(name));
    // The app loads page by page, so only the part it holds is compared, but at least 15 products
    // or all there are. With 40 on the server and 20 loaded, the first 20 must match; with 5
    // loaded, 15 are expected and the wait goes on.
    expect(ids).toEqual(idsOf(all).slice(0, Math.max(ids.length, Math.min(all.length, 15))));
    within(screen.getByRole('radio', { name: labelOf(name) })).getByText(String(all.length));
  });
}

test("the shop's list stays loaded, so that the seller finds it where she left it", async () => {
  await enter('seller');
  // Fills the shop's list with 20 products before the page opens. The seller's own lists must not
  // replace it.
  await store.dispatch(getProducts('?pageSize=20'));
  await open();
  await agrees('sellingProducts');
  expect(store.getState().product.products.items).toHaveLength(20);
});

test('tabs and counts agree with the server, whatever others did', async () => {
  await enter('seller');
  await open();
  await agrees('sellingProducts');
  await agrees('rejectedProducts');
  await agrees('pendingProducts');
  // The ids are taken now, because both products leave this tab in the steps below.
  const [first, second] = idsOf(held('pendingProducts'));
  await sandbox.control('POST', `/products/${first}/approvals`);
  await agrees('sellingProducts');
  await sandbox.control('POST', `/products/${second}/rejections`);
  await agrees('rejectedProducts');
  await agrees('pendingProducts');

  // An offer doesn't change the number of products on sale, but their list has to show it.
  const offered = held('sellingProducts').find(({ offers }) => !offers.length)!;
  await sandbox.control('POST', `/products/${offered.id}/offers`);
  await show('sellingProducts');
  // Looks the product up again on each try of `waitFor`, since the store gets a new list when the
  // tab is refreshed.
  const row = () => held('sellingProducts').find(({ id }) => id === offered.id)!;
  await waitFor(() => expect(row().offers).toHaveLength(1));

  // A product that the seller has searched for is sold.
  const [sold] = held('sellingProducts');
  await type('Buscar producto', sold!.title);
  await show('reservedProducts');
  await show('sellingProducts');
  // Proves that the search is in force again after the visit to another tab; only then does the
  // sale below test a searched list.
  await waitFor(() => expect(held('sellingProducts').every(({ title }) => title === sold!.title)).toBe(true));
  // The sale happens while another tab is open, so returning to the first one has to bring the
  // news.
  await show('reservedProducts');
  await sandbox.control('POST', `/products/${sold!.id}/purchases`, { paid: true });
  await show('sellingProducts');
  await waitFor(() => expect(idsOf(held('sellingProducts'))).not.toContain(sold!.id));
});

test('tabs and counts agree with the server, whatever the seller did', async () => {
  await enter('seller');
  await open();
  // Both lists are in the store before anything changes, so the later checks meet lists that have
  // to be brought up to date.
  await agrees('saleProducts');
  await agrees('sellingProducts');

  await pressFirst('Pausar');
  await press('OK, CONFIRMAR');
  await agrees('pausedProducts');
  await agrees('sellingProducts');

  await pressFirst('Eliminar');
  await press('OK, CONFIRMAR');
  await agrees('sellingProducts');

  await show('soldProducts');
  // `pressFirst` doesn't wait, so the button has to be on the screen first. This query also fails
  // if more than one product can be published again.
  await screen.findByText('Republicar');
  await pressFirst('Republicar');
  await press('OK, REPUBLICAR');
  await waitFor(() => expect(screen.queryByText('Republicar')).toBeNull());
  await agrees('sellingProducts');

  // This product is in two tabs.
  await show('saleProducts');
  // Pausing in one tab has to remove the product from the list and the count of the other tab as
  // well.
  await pressFirst('Pausar');
  await press('OK, CONFIRMAR');
  await agrees('saleProducts');
  await agrees('sellingProducts');
});

test('each tab keeps its search text, and never shows the result of another search', async () => {
  await enter('seller');
  // The same filter that the tab of products on sale uses, with the search text added.
  const search = '&status[]=STATUS_LIVE&query=Remera';
  // The store still has the result of this search from an earlier visit.
  await store.dispatch(getMyProducts(1, 20, search, 'sellingProducts', false));
  // The field is still empty here, so the tab has to show all its products and not the stored
  // search result.
  await open();
  await agrees('sellingProducts');
  const all = await bodyOf(profileService.getMyProducts(1, 100, search));

  // The seller leaves the field by pressing another tab.
  await type('Buscar producto', 'Remera');
  await show('pausedProducts');
  // The text belongs to the tab where it was typed, so this tab starts with an empty field.
  expect(screen.getByLabelText('Buscar producto').props.value).toBe('');
  await show('sellingProducts');
  // The search has to be applied although the seller left the tab right after typing.
  await waitFor(() => expect(idsOf(held('sellingProducts'))).toEqual(idsOf(all)));
  expect(screen.getByLabelText('Buscar producto').props.value).toBe('Remera');
});

test('a refused price shows an error and can be corrected; the new price renders only its own row again', async () => {
  await enter('seller');
  await open();
  await agrees('sellingProducts');
  // Keeps the product with its old price, which is needed below to leave out the call made by the
  // dialog.
  const [product] = held('sellingProducts');
  await pressFirst('Cambiar precio');
  await type('Nuevo precio', '99');
  screen.getByText('El precio de venta no debe ser menor a $100.');
  await type('Nuevo precio', '1a');
  // Input with a letter is ignored as a whole, so the field keeps the earlier `99` and not `1`.
  expect(screen.getByLabelText('Nuevo precio').props.value).toBe('99');
  await type('Nuevo precio', '1234');
  // Only the next request is refused. The seller must see a Spanish text instead of the server's
  // message.
  await sandbox.answerOnce('*/prices', { status: 400, body: { message: 'Price must be int' } });
  await press('CAMBIAR PRECIO');
  await screen.findByText('El precio debe ser entero');

  const drawn = jest.mocked(formatCurrency);
  // Forgets the calls so far, so that only those caused by the second attempt are counted.
  drawn.mockClear();
  // The dialog stayed open with its price after the refusal, so nothing is typed again.
  await press('CAMBIAR PRECIO');
  await screen.findByText(/^\$1\.234 ·/);
  // The dialog formats the old price.
  const prices = drawn.mock.calls.flat().filter((price) => price !== product!.final_price);
  // A single call with 1234 means that one row was drawn once. Another price in this list would
  // show that other rows were rendered too.
  expect(prices).toEqual([1234]);
  expect(screen.queryByLabelText('Nuevo precio')).toBeNull();
});

test('many prices change at once, and the dialog counts those that did', async () => {
  await enter('seller');
  await open();
  await agrees('sellingProducts');
  await turn('Edición masiva');
  await press('OK');
  // Pressed with no row ticked. `Volver` has to lead back to the list, where rows can still be
  // chosen.
  await press('Editar precio');
  await pressOn(screen.getByText('Volver'));

  const [first, second] = held('sellingProducts');
  const rows = screen.getAllByRole('checkbox');
  for (const row of rows.slice(0, 2)) await pressOn(row);
  // The offer reaches the server after the row was ticked. The app still counts two products, but
  // the server refuses to change this one.
  await sandbox.control('POST', `/products/${second!.id}/offers`);
  await press('Editar precio');
  await press('Rebajar', 'radio');
  await pick('Porcentaje', '-20%');
  await press('CAMBIAR PRECIO');
  await screen.findByText('Estás BAJANDO el precio de 2 productos en un 20%');
  await press('Confirmar');
  // One success and one failure are counted apart, and the last line gives a reason that ends in
  // an amount.
  await screen.findByText(
    /^Actualizaste el precio de 1 producto!\s+No pudimos actualizar 1 producto\.\s+[^\n]+: \$[\d.]+$/,
  );
  // Only the first price falls by 20%, for example from 1000 to 800; the refused one keeps its
  // value.
  expect(held('sellingProducts').slice(0, 2)).toMatchObject([
    { final_price: Math.round(first!.final_price * 0.8) },
    { final_price: second!.final_price },
  ]);
  // Every row is unticked afterwards, including that of the refused product.
  expect(screen.getAllByRole('checkbox', { checked: false })).toHaveLength(rows.length);
});

test('a price change that starts while another one runs tells what became of its own products', async () => {
  await enter('seller');
  await open();
  await agrees('sellingProducts');
  await turn('Edición masiva');
  await press('OK');
  const [first, second] = held('sellingProducts');
  /** Raises the prices in these rows, while an earlier change of `running` isn't finished. */
  const raise = async (rows: number[], running: ProductRecord) => {
    for (const row of rows) await pressOn(screen.getAllByRole('checkbox')[row]!);
    await press('Editar precio');
    // No option is picked, so the dialog's defaults apply: a raise of 10%, which `raised` below
    // expects.
    await press('CAMBIAR PRECIO');
    // Holds back the answer to the next price request only. It has to be set right before the
    // dispatch, so that it catches the earlier change and not the one confirmed in the dialog.
    await sandbox.answerOnce('*/massives/prices', { after: true, delay: HELD });
    // The result isn't awaited: the answer comes only with `sendLate`, so waiting here would block
    // the test.
    await act(async () => void store.dispatch(changeMassiveProductPrice([running.id], 10)));
    await press('Confirmar');
    await sandbox.sendLate();
  };

  // The two changes concern different products. The dialog has to report one, its own, although
  // both prices go up.
  await raise([1], first!);
  await screen.findByText('Actualizaste el precio de 1 producto!');
  const raised = ({ final_price }: ProductRecord) => ({ final_price: Math.round(final_price * 1.1) });
  // Each price is raised exactly once, for example from 1000 to 1100.
  expect(held('sellingProducts').slice(0, 2)).toMatchObject([raised(first!), raised(second!)]);
  await press('Ok');

  // Its own request would raise the second price twice.
  await raise([0, 1], second!);
  await screen.findByText(
    /^Tu cambio anterior actualizó el precio de 1 producto. Esta vez no cambiamos nada/,
  );
  // Of the two ticked rows one stays ticked, so the seller can go on with it.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
});

test('a closet on vacation sells nothing, and everything comes back', async () => {
  await enter('seller');
  await open();
  await agrees('sellingProducts');
  await turn('Modo Vacaciones');
  await press('Si! Me voy de vacaciones!');
  await screen.findByLabelText('Vestidor de vacaciones');
  await agrees('pausedProducts');
  // A paused product normally offers these buttons; during the vacation it must not.
  expect(screen.queryByRole('button', { name: 'Activar' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Editar' })).toBeNull();

  await show('sellingProducts');
  // Tries again until the switch can be pressed, because the tab may not be ready at once.
  await waitFor(() => turn('Modo Vacaciones'));
  await press('OK, ACTIVAR');
  // Waits for a full first page of 20, since `agrees` alone would be content with 15.
  await waitFor(() => expect(held('sellingProducts')).toHaveLength(20));
  await agrees('sellingProducts');
});

test('a tab that could not be loaded is not shown as empty', async () => {
  await enter('seller');
  // Fails only the first request for the products, so that pressing `Reintentar` gets a normal
  // answer.
  await sandbox.answerOnce('/products/*/user?*', { status: 400 });
  await open();
  await screen.findByText('Reintentar');
  // This button belongs to the empty state, which would wrongly tell the seller that she has no
  // products.
  expect(screen.queryByText('PUBLICÁ TUS PRODUCTOS')).toBeNull();
  await press('OK');
  await press('Reintentar');
  await agrees('sellingProducts');
});

test('the seller reads why a product was refused, and can edit it if that helps', async () => {
  await enter('seller');
  await open();
  await agrees('rejectedProducts');
  // The reasons are in the order of the rows, so the position of a code is also the position of
  // its button.
  const reasons = held('rejectedProducts').map(({ last_rejection }) => last_rejection);
  const ask = async (code: string) => {
    const buttons = screen.getAllByRole('button', { name: 'Por qué lo rechazaron' });
    await pressOn(buttons[reasons.indexOf(code)]!);
  };
  await ask('REJECTION_USED');
  screen.getByText('En esta categoría aceptamos solo productos nuevos.');
  // A used product can't be put right by editing it, so this reason offers no way to the edit
  // page, unlike the next one.
  expect(screen.queryByText('EDITAR PUBLICACIÓN')).toBeNull();
  await press('Cancelar');
  await ask('REJECTION_MAPPING');
  await press('EDITAR PUBLICACIÓN');
  await arrivesAt('EditProduct');
});
