/*
 * Renders pictures and checks which of them get an accessible name and which of two competing
 * style values wins.
 */
import { render, screen } from '@testing-library/react-native';
import { Picture } from './Picture';

test('only a picture with a label has an accessible name', () => {
  render(
    <>
      <Picture name="heart" size={24} label="Favoritos" />
      <Picture name="search" size={24} />
    </>,
  );
  expect(screen.getAllByLabelText(/./)).toHaveLength(1);
  expect(screen.getByLabelText('Favoritos')).toHaveStyle({ width: 24, height: 24 });
});

test('the style of an icon holds over its size and its colour', () => {
  render(
    <Picture
      name="heart"
      size={24}
      tint="white"
      label="Favoritos"
      style={{ width: 14, tintColor: 'grey' }}
    />,
  );
  // The style's width of 14 replaces the size of 24 before the glyph is drawn, so its font shrinks
  // too.
  expect(screen.getByLabelText('Favoritos')).toHaveStyle({ width: 14, fontSize: 14, color: 'grey' });
});
