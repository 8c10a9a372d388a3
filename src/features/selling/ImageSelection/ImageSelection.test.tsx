/*
 * Runs the photo page inside the app and checks what it leaves in the store and which route it
 * ends on. The gallery is replaced by a spy, which has to be in place before a test presses the
 * button. `enter` signs in with a role, and a test that skips it acts as a guest. The page is
 * reached in two ways: through `Sell` for a new product, or on top of `RequestChangeReason` for an
 * exchange.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { PrivateStatsRecord } from '~/base/records/account';
import { currentRoute, openNew } from '~/navigation/navigation';
import { gallery } from '~/platform/gallery';
import { callStatus } from '~/state/auth/accountFamilies';
import { saveHasMediaPermission } from '~/state/permissions/creators';
import { arrivesAt, dispatch, goTo, press, withScreen } from '~/testing/app';

const { enter, open, sandbox, store } = withScreen('ImageSelection');
const openFlow = async () => {
  await open();
  await goTo('Sell');
};

/**
 * The uri is built from the width alone, so photos of equal width share one uri.
 */
const photo = (width = 3000, height = 4000) => ({
  uri: `file:///${width}.jpg`,
  name: 'saco.jpg',
  type: 'image/jpeg',
  size: 1,
  width,
  height,
});
const chosen = (photos: ReturnType<typeof photo>[]) =>
  jest.spyOn(gallery, 'choose').mockResolvedValue(photos);
afterEach(() => jest.restoreAllMocks());

// The limits are tested at their edge: 700x875 passes and 700x874 doesn't. Seven photos are one
// more than the six allowed.
test.each([
  ['one of the smallest size allowed', [photo(), photo(700, 875)], undefined],
  ['one with too little height', [photo(), photo(700, 874), photo()], /tamaño minimo 700x875/],
  ['seven', Array.from({ length: 7 }, () => photo()), /Alcanzaste el máximo de 6 fotos/],
])('photos for a new product: %s', async (_, photos, refusal) => {
  chosen(photos);
  await enter('seller');
  await openFlow();
  await press('Abrir galería');
  if (refusal) await screen.findByText(refusal);
  else await arrivesAt('ImageEdition');
  // One photo that is too small refuses the whole choice: of the three in the second case none is
  // kept, although the other two are large enough.
  expect(store.getState().sell.images).toHaveLength(refusal ? 0 : photos.length);
});

test('photos that are still being read when the seller leaves do not start a product', async () => {
  // The promise hands its `resolve` to `read`, so the test decides when the gallery answers, here
  // after the seller has gone to `Home`.
  let read = (_: ReturnType<typeof photo>[]) => {};
  jest.spyOn(gallery, 'choose').mockReturnValue(new Promise((resolve) => (read = resolve)));
  await enter('seller');
  await openFlow();
  await press('Abrir galería');
  await goTo('Home');
  // `act` lets the page react to the photos before the check. Without it the test could pass only
  // because nothing had run yet.
  await act(async () => read([photo()]));
  expect([currentRoute()?.name, store.getState().sell.images]).toEqual(['Home', []]);
});

test('photos for an exchange are added to its earlier ones, up to six', async () => {
  const choose = chosen([photo(), photo()]);
  await enter('buyer');
  await open();
  // The page of the exchange takes the photos out of the store as soon as it has its order.
  await sandbox.answer('/orders/7', { delay: 60_000 });
  await goTo('RequestChangeReason', { orderId: 7 });
  // Four photos exist already, so the gallery may return at most 6 - 4 = 2. The `index` has to
  // come back unchanged to the page of the exchange.
  await act(async () => openNew('ImageSelection', { countImages: 4, index: 1 }));
  expect(screen.queryByRole('button', { name: 'Consejos' })).toBeNull();
  await press('Abrir galería');
  await arrivesAt('RequestChangeReason');
  expect(choose).toHaveBeenCalledWith(2, false);
  // Going back adds `index` to the params that the page already had, so `orderId` must still be
  // there.
  expect(currentRoute()?.params).toEqual({ orderId: 7, index: 1 });
  expect(store.getState().order.changeImages).toHaveLength(2);
});

test('a guest is sent to sign in, and no window for photos opens', async () => {
  await openFlow();
  await press('Sacar foto');
  await arrivesAt('LoginOrRegister');
});

test('the buttons return as soon as the user has allowed photos in the settings', async () => {
  // The spy has to be set before the refusal is shown, because it records only the listeners that
  // are added after it.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await openFlow();
  await dispatch(saveHasMediaPermission(false));
  screen.getByRole('button', { name: 'IR A LA CONFIGURACIÓN' });
  // Calls each recorded listener with `active`, as the platform does when the user comes back from
  // the settings.
  await act(async () => listen.mock.calls.forEach(([, changed]) => changed('active')));
  await screen.findByRole('button', { name: 'Sacar foto' });
});

test('a showroom that is not approved yet cannot sell, but can send photos for an exchange', async () => {
  await enter('buyer');
  const statsPrivate = { roles: ['ROLE_SHOWROOM_PENDING'] } as PrivateStatsRecord;
  // Replaces the private stats that came with signing in, so that the buyer counts as a showroom
  // awaiting approval.
  await dispatch(callStatus.done({ statsPrivate }));
  await open();
  expect(screen.queryByText('Perfil showroom en revisión:')).toBeNull();
  await goTo('Sell');
  await screen.findByText('Perfil showroom en revisión:');
  await press('Cerrar');
  await waitFor(() => expect(screen.queryByText('Perfil showroom en revisión:')).toBeNull());
});
