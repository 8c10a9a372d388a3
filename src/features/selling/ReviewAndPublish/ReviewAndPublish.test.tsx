/*
 * Runs the review page in the app against a sandbox server, from a filled draft to the result
 * page. The tests set a special answer for the upload, press the button, and then check the texts,
 * the open pages or the requests sent. Answers have to be set before the press, since the upload
 * starts at once. A lost response has its own group, where the app must find out by itself what
 * happened.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '~/navigation/navigation';
import { changeImages, selectBrand, setPrices } from '~/state/sell/creators';
import { arrivesAt, dispatch, goBack, goTo, press, type, withScreen } from '~/testing/app';
import { fillDraft } from '~/testing/draft';
import { HELD } from '~/testing/sandbox';

const { enter, open, sandbox, sent, store } = withScreen('SetPrice');
/**
 * The draft is filled before the screen opens, so that the review finds every field it needs.
 */
const openReview = async () => {
  await enter('seller');
  await fillDraft(store);
  await open();
  await goTo('ReviewAndPublish');
};
/**
 * Changes the answer to the next upload only, so a second press gets the usual answer and
 * succeeds.
 */
const rule = (more: object) => sandbox.answerOnce('/products', { method: 'POST', ...more });
/**
 * Returns the page names inside `Sell`, from the bottom of the stack to the top, or undefined if
 * `Sell` isn't open.
 */
const openPages = () => {
  const pages = navigationRef.getRootState()?.routes[0]?.state?.routes;
  return pages?.find(({ name }) => name === 'Sell')?.state?.routes.map(({ name }) => name);
};

test('the review shows the category, the price and the discount', async () => {
  await openReview();
  screen.getByText(/^Mujer > Ropa > /);
  screen.getByText('$9.000');
  screen.getByText('22%OFF');
  act(() => {
    store.dispatch(selectBrand({ id: 1, name: '-Otra-' }));
    store.dispatch(setPrices('999', '500'));
  });
  // The brand `-Otra-` is left out of the title. The discount below comes from 100 * 500 / 999 =
  // 50.05, which rounds to 50.
  screen.getByText('Saco');
  screen.getByText('50%OFF');
});

test.each([
  ['was refused', { status: 400, body: { message: 'This category has no such size' } }],
  ['got a 500', { status: 500 }],
  ['got a 503', { status: 503 }],
  ['got HTML instead of JSON', { status: 200, body: '<html></html>' }],
])('an upload that %s shows an error, and can be sent again', async (_, answer) => {
  await openReview();
  await rule(answer);
  await press('PUBLICAR');
  await screen.findByText(/^No se pudo cargar tu producto/);
  await press('PUBLICAR');
  await arrivesAt('Finalize');
  expect(openPages()).toEqual(['ImageSelection', 'Finalize']);
});

describe('when the response is lost', () => {
  beforeEach(async () => {
    // The app looks again sooner.
    const { setInterval: every } = globalThis;
    // `every` is the real function, taken before the spy replaces it; calling `setInterval` here
    // would call the mock again without end. A pause of 2000 becomes 100, and one below 100 stays.
    jest
      .spyOn(globalThis, 'setInterval')
      .mockImplementation((run, pause) => every(run, Math.min(pause!, 100)));
    await openReview();
    // Looking for the product keeps failing, so the result stays unknown until a test restores the
    // usual answers.
    await sandbox.answer('/products/*/user?*pageSize=5', { status: 500 });
    await rule({ status: 'cut', after: true });
    await press('PUBLICAR');
    await screen.findByText('Todavía no sabemos si tu producto llegó');
    // A second upload could publish the product twice, so the button must be gone.
    expect(screen.queryByRole('button', { name: 'PUBLICAR' })).toBeNull();
  });
  afterEach(() => jest.restoreAllMocks());

  test('the app finds the product by itself, and shows the same result', async () => {
    await sandbox.answerAsUsual();
    await arrivesAt('Finalize');
  });

  test('a seller who changes the price meanwhile reads when she can change the product', async () => {
    await goBack();
    await type('Precio de venta', '6000');
    await sandbox.answerAsUsual();
    await screen.findByText(/llegó sin tus últimos cambios. Vas a poder hacerlos .* cuando lo aprobemos/);
  });
});

test('without photos nothing is sent, and the seller reads why', async () => {
  await openReview();
  // The photos are removed only now, because the draft had to be complete to reach this page.
  await dispatch(changeImages([]));
  await press('PUBLICAR');
  await screen.findByText(/^Hubo un error con las imágenes/);
  expect((await sent('/products')).filter(Boolean)).toEqual([]);
});

test('a seller who leaves during an upload and returns sees the same upload, and nothing is sent twice', async () => {
  await openReview();
  // Holds the answer back until `sendLate`, which keeps the upload running while the seller moves
  // between pages.
  await rule({ delay: HELD });
  await press('PUBLICAR');
  await goBack();
  await goTo('ReviewAndPublish');
  screen.getByText('Estamos subiendo tu producto!');
  await sandbox.sendLate();
  await arrivesAt('Finalize');
  expect((await sent('/products')).filter(Boolean)).toHaveLength(1);
});

test('the steps close once the product is published, even if the seller has left the last one', async () => {
  await openReview();
  await rule({ delay: HELD });
  await press('PUBLICAR');
  await goBack();
  await sandbox.sendLate();
  // `Finalize` is missing here, unlike after an upload that she waits for on the last page.
  await waitFor(() => expect(openPages()).toEqual(['ImageSelection']));
});
