/*
 * Runs the photo step inside the app: photos that are too small, a file that can't be read,
 * leaving the step, and returning to it after publishing has failed. The mocked `openPhoto` reads
 * the size of a photo from its uri, so "900x800" stands for a photo of 900 × 800. A saved photo
 * gets a uri that begins with "made of", which lets the tests see in the store whether a photo is
 * still the original or has been processed.
 */
import { act, screen } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { openPhoto } from '~/platform/photo';
import type { OpenPhoto } from '~/platform/photo.types';
import { publish } from '~/state/sell/families';
import { changeImages, selectImagesForSelling } from '~/state/sell/creators';
import { arrivesAt, dispatch, goBack, goTo, press, pressOn, withScreen } from '~/testing/app';
import { fillDraft } from '~/testing/draft';

// Tests can't decode photos. The journeys edit real ones in a browser.
jest.mock('~/platform/photo');
/**
 * Stands for an opened photo. The uri made by `save` names the size of the opened photo and not
 * the size asked for, so a test can tell which photo a file came from.
 */
const photo = (width: number, height: number): OpenPhoto => ({
  width,
  height,
  save: async (_, size) => ({ ...size, uri: `made of ${width} × ${height}`, type: 'image/jpeg', size: 1 }),
  weigh: async () => 1,
  close: async () => undefined,
});

const { open, store } = withScreen('ImageSelection');
const images = () => store.getState().sell.images.map(({ original }) => original);

beforeEach(() => {
  jest.mocked(openPhoto).mockImplementation(async (uri) => {
    // "3000x4000" gives 3000 and 4000. "text" gives NaN as its width, so it throws below, like a
    // file that can't be decoded.
    const [width = 0, height = 0] = uri.split('x').map(Number);
    if (!width) throw new Error('no photo');
    return photo(width, height);
  });
});
/**
 * The photos must be in the store before the step opens, because it takes them from the draft. The
 * 1000 × 1000 given here is the same for all of them; the sizes that differ come from the mock.
 */
const openWith = async (...uris: string[]) => {
  store.dispatch(selectImagesForSelling(uris.map((uri) => ({ uri, width: 1000, height: 1000 }))));
  await open();
  await goTo('Sell');
  await goTo('ImageEdition');
};

test('photos that are too small are marked; once they are deleted, the others are scaled and kept', async () => {
  await openWith('3000x4000', '900x800', '900x900');
  await press('CONTINUAR');
  await screen.findByText(/^Las imagenes marcadas en rojo/);
  await press('OK');
  // Nothing is replaced while one photo is too small, not even the two that are large enough.
  expect(images()).toEqual(['3000x4000', '900x800', '900x900']);
  screen.getByLabelText('La foto 2 es muy chica');

  await press('Borrar la foto 2');
  await press('CONTINUAR');
  await arrivesAt('CategorySelection');
  // Both photos that are left are now processed files. The one of 900 × 900 passes, although 900 ×
  // 800 was marked.
  expect(images()).toEqual(['made of 3000 × 4000', 'made of 900 × 900']);
});

test('a photo that cannot be read shows an error, and going back clears the photos if the seller agrees', async () => {
  await openWith('text');
  await press('CONTINUAR');
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('OK');
  expect(images()).toEqual(['text']);
  await goBack();
  await press('SEGUIR PUBLICANDO');
  // Staying changes neither the page nor the photos. Only after "Salir" does the step close, and
  // its clean-up then clears the photos.
  expect([currentRoute()?.name, images()]).toEqual(['ImageEdition', ['text']]);
  // The last one belongs to the hidden header around the steps.
  await pressOn(screen.getAllByRole('button', { name: 'Volver' }).at(-2)!);
  await press('Salir');
  expect([currentRoute()?.name, images()]).toEqual(['ImageSelection', []]);
});

test('the photos of a product that failed to be published can be cropped as the first time, and keep that', async () => {
  await openWith('3000x4000', '2000x3000');
  await press('CONTINUAR');
  await arrivesAt('CategorySelection');
  // These are the processed photos, each with the `source` from which it can be cropped again.
  const prepared = store.getState().sell.images;
  await act(() => fillDraft(store));
  // Puts the processed photos into the draft after `fillDraft`, so that the failed product has
  // them whatever the helper has set.
  await dispatch(changeImages(prepared));
  // Read only now, because the failed attempt must carry the complete draft with these photos.
  const { sell } = store.getState();
  await dispatch(publish.requested({}));
  await dispatch(publish.errored({ attempt: { draft: sell }, error: {} }));
  await goTo('Home');
  await goTo('Sell');
  await goTo('ImageEdition');
  await screen.findByRole('button', { name: 'Recortar la foto 2' });
  await press('Borrar la foto 1');
  await goTo('Home');
  // She left without pressing "CONTINUAR", yet the deletion is kept in the waiting product. The
  // photo has its first uri again, not one that begins with "made of", because the step stores the
  // source itself when photos change after a failure.
  expect(store.getState().sell.uploads).toMatchObject([{ draft: { images: [{ original: '2000x3000' }] } }]);
});
