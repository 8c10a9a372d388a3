/*
 * Checks when a second tap counts. A sending button is locked by its own pending promise, while a
 * plain `Press` is held back only once its page has lost the focus.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { PrimaryButton } from './buttons/PrimaryButton';
import { Press } from './press';

const tap = () => fireEvent.press(screen.getByRole('button', { name: 'Pagar' }));

test('a double tap sends one request; when it has ended, the button can be pressed again', async () => {
  // Replaced by the promise's `resolve` when `pay` runs, so the test decides when the request
  // ends.
  let end = () => undefined as void;
  const pay = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(<PrimaryButton text="Pagar" onPress={pay} />);
  tap();
  tap();
  expect(pay).toHaveBeenCalledTimes(1);
  // The lock is released in a `finally` callback, which runs after `end()` returns; the awaited
  // `act` lets it run before the next tap.
  await act(async () => end());
  tap();
  expect(pay).toHaveBeenCalledTimes(2);
});

test.each([
  ['loading', { loading: true }, 0],
  ['disabled', { disabled: true }, 0],
  ['active', { active: true }, 1],
])('a %s button', (_, state, presses) => {
  const onPress = jest.fn();
  render(<PrimaryButton text="Pagar" onPress={onPress} {...state} />);
  tap();
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('a card or a tab can be pressed again before the promise of onPress settles', () => {
  // This promise never settles, so a lock like the one of `ButtonPress` would swallow the second
  // tap.
  const open = jest.fn(() => new Promise(() => undefined));
  render(<Press label="Pagar" onPress={open} />);
  tap();
  tap();
  expect(open).toHaveBeenCalledTimes(2);
});

test('a double tap on a card opens its page only once', () => {
  let isFocused = true;
  // The focus is lost during the first press, as when a page opens.
  const open = jest.fn(() => {
    isFocused = false;
  });
  const page = { isFocused: () => isFocused } as never;
  render(
    <NavigationContext value={page}>
      <Press label="Pagar" onPress={open} />
    </NavigationContext>,
  );
  tap();
  tap();
  expect(open).toHaveBeenCalledTimes(1);
});
