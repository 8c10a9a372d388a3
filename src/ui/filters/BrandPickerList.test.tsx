/*
 * Checks that a long brand list stays cheap: few rows exist at a time, and a new choice draws only
 * the row whose check mark changes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { BrandPickerList } from './BrandPickerList';

test('only the visible ones of many brands are rendered, and only a changed check mark renders a row again', () => {
  const drawn: number[] = [];
  const brands = Array.from({ length: 600 }, (_, id) => ({
    id,
    // Reading the name records the id, which shows which rows were drawn.
    get name() {
      drawn.push(id);
      return `Marca ${id}`;
    },
  }));
  const press = jest.fn();
  const draw = (...chosen: (string | number)[]) => (
    <BrandPickerList
      brands={brands}
      brandText=""
      handleChangeBrandText={() => {}}
      filter={{ brands: chosen }}
      onPress={(brand) => press(brand.id)}
    />
  );
  render(draw());
  expect(screen.getAllByRole('checkbox').length).toBeLessThan(30);

  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y: 46 * 300 } } });
  // Forgets the reads made so far, so that only those of the next render count.
  drawn.length = 0;
  // In a filter that was opened by a link the ids are strings.
  screen.rerender(draw('303'));
  expect(new Set(drawn)).toEqual(new Set([303]));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Marca 303', checked: true }));
  expect(press).toHaveBeenCalledWith(303);
});
