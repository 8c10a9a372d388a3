import { screen } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { openPhoto } from '~/platform/photo';
import type { OpenPhoto } from '~/platform/photo.types';
import { selectImagesForSelling } from '~/state/sell/creators';
import { arrivesAt, goBack, goTo, press, pressOn, withScreen } from '~/testing/app';

// Tests can't decode photos. The journeys edit real ones in a browser.
jest.mock('~/platform/photo');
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
    const [width = 0, height = 0] = uri.split('x').map(Number);
    if (!width) throw new Error('no photo');
    return photo(width, height);
  });
});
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
  expect(images()).toEqual(['3000x4000', '900x800', '900x900']);
  screen.getByLabelText('La foto 2 es muy chica');

  await press('Borrar la foto 2');
  await press('CONTINUAR');
  await arrivesAt('CategorySelection');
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
  expect([currentRoute()?.name, images()]).toEqual(['ImageEdition', ['text']]);
  // The last one belongs to the hidden header around the steps.
  await pressOn(screen.getAllByRole('button', { name: 'Volver' }).at(-2)!);
  await press('Salir');
  expect([currentRoute()?.name, images()]).toEqual(['ImageSelection', []]);
});
