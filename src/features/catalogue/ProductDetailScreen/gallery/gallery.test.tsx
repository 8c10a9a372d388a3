import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ProductRecord } from '~/base/records/product';
// Imported here, so that loading it doesn't count towards the time of a test.
import '~/ui/gestures/parts';
import { pictures } from '~/ui/pictures';
import { ProductGallery } from './ProductGallery';

const product = {
  main_image: null,
  secondary_images: [{ product_big: 'b' }, { product_big: '', default_big: 'c' }],
} as ProductRecord;

/** The last button with this name. If the viewer is open, that is its own, because it is rendered after the page. */
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
const press = (name: string) => act(async () => void fireEvent.press(button(name)));
const photos = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source as unknown);

test('the touched photo opens on the whole screen, and from there the others', async () => {
  render(<ProductGallery product={product} width={330} />);
  await press('Ampliar foto 1');
  screen.getByText('1/3');
  await screen.findAllByTestId('child');
  // When the photo with zoom is loaded, it replaces the plain one, and the arrows stay mounted.
  const arrow = button('Siguiente');
  const drawn = photos().length;
  act(() => screen.UNSAFE_getAllByType(Image)[1]!.props.onLoad({ source: { width: 960, height: 1200 } }));
  expect(photos()).toHaveLength(drawn - 1);
  expect(button('Siguiente') === arrow).toBe(true);
  await press('Siguiente');
  screen.getByText('2/3');
  expect(photos().slice(-3)).toEqual([pictures.placeholder, 'b', 'c']);
  await press('Cerrar');
  expect(screen.queryByText('2/3')).toBeNull();
});
