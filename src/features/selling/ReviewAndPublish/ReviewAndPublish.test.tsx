import { act, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '~/navigation/navigation';
import { changeImages, selectBrand, setPrices } from '~/state/sell/creators';
import { arrivesAt, dispatch, goBack, goTo, press, withScreen } from '~/testing/app';
import { fillDraft } from '~/testing/draft';

const { enter, open, sandbox, sent, store } = withScreen('SetPrice');
const openReview = async () => {
  await enter('seller');
  await fillDraft(store);
  await open();
  await goTo('ReviewAndPublish');
};
const rule = (more: object) => sandbox.answerOnce('/products', { method: 'POST', ...more });
const openPages = () => {
  const pages = navigationRef.getRootState()?.routes[0]?.state?.routes;
  return pages?.find(({ name }) => name === 'Sell')?.state?.routes.map(({ name }) => name);
};

test('what is read of a product', async () => {
  await openReview();
  screen.getByText(/^Mujer > Ropa > /);
  screen.getByText('$9.000');
  screen.getByText('22%OFF');
  act(() => {
    store.dispatch(selectBrand({ id: 1, name: '-Otra-' }));
    store.dispatch(setPrices('999', '500', 400));
  });
  screen.getByText('Saco');
  screen.getByText('50%OFF');
});

test.each([
  ['was cut off', { status: 'cut' }],
  ['was refused', { status: 400, body: { message: 'This category has no such size' } }],
  ['met a fault', { status: 500 }],
  ['met a pause', { status: 503 }],
  ['found no sign-in', { status: 401 }],
  ['was answered with something else', { status: 200, body: '<html></html>' }],
])('an upload that %s is told of, and can be sent again', async (_, answer) => {
  await openReview();
  await rule(answer);
  await press('PUBLICAR');
  await screen.findByText(/^No se pudo cargar tu producto/);
  await press('PUBLICAR');
  await arrivesAt('Finalize');
  expect(openPages()).toEqual(['ImageSelection', 'Finalize']);
});

test('without photos nothing is sent, and the seller reads why', async () => {
  await openReview();
  await dispatch(changeImages([]));
  await press('PUBLICAR');
  await screen.findByText(/^Hubo un error con las imágenes/);
  expect((await sent('/products')).filter(Boolean)).toEqual([]);
});

test('who comes back to an upload waits for the same one', async () => {
  await openReview();
  await rule({ delay: 2_000 });
  await press('PUBLICAR');
  await goBack();
  await goTo('ReviewAndPublish');
  screen.getByText('Estamos subiendo tu producto!');
  await arrivesAt('Finalize');
  expect((await sent('/products')).filter(Boolean)).toHaveLength(1);
});

test('the steps of a product that is published go, also when nobody waited for it', async () => {
  await openReview();
  await rule({ delay: 1_000 });
  await press('PUBLICAR');
  await goBack();
  await waitFor(() => expect(openPages()).toEqual(['ImageSelection']));
});
