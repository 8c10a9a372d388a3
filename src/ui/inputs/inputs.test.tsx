import { fireEvent, render, screen } from '@testing-library/react-native';
import { ReviewMessageInput } from './ReviewMessageInput';
import { StarRating } from './StarRating';

test.each([
  ['no text', '', {}, false],
  ['a text', 'Todo bien', {}, true],
  ['a text and stars', 'Todo bien', { stars: 4 }, true],
  ['a text, but no star chosen', 'Todo bien', { stars: 0 }, false],
  ['a text that is being sent', 'Todo bien', { isLoading: true }, false],
])('a review with %s', (_, text, state, sends) => {
  const onPress = jest.fn();
  render(<ReviewMessageInput placeholder="Tu mensaje" onPress={onPress} {...state} />);
  fireEvent.changeText(screen.getByPlaceholderText('Tu mensaje'), text);
  fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  expect(onPress.mock.calls).toEqual(sends ? [[text]] : []);
  expect(screen.getByPlaceholderText('Tu mensaje').props.value).toBe(text);
});

test('stars can be chosen only with `enabled`, and onUpdate is called only when their number changes', () => {
  const onUpdate = jest.fn();
  render(<StarRating count={2} enabled onUpdate={onUpdate} />);
  fireEvent.press(screen.getByRole('radio', { name: '4 estrellas' }));
  fireEvent.press(screen.getByRole('radio', { name: '2 estrellas' }));
  expect(onUpdate.mock.calls).toEqual([[4]]);

  screen.rerender(<StarRating count={2} onUpdate={onUpdate} />);
  expect(screen.queryAllByRole('radio')).toEqual([]);
  screen.getByLabelText('2 estrellas');
});
