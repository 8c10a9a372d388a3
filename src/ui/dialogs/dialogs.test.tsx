/*
 * Tests the dialogs through what a user can do: press a button, use the back key or drag a sheet.
 * The dialogs leave it to their caller to change `visible`, so the tests count the calls of the
 * handlers and then render again with new props.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { backHandlers } from '~/platform/back.web';
import { ActionModal } from './ActionModal';
import { ConfirmModal } from './ConfirmModal';
import { ConfirmProductActionModal } from './ConfirmProductActionModal';
import { ErrorModal } from './ErrorModal';
import { Sheet } from './Sheet';

/**
 * The labels come in the order of the rendered tree, so comparing them also checks the order of
 * the buttons.
 */
const buttons = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Runs the handler added last. With no handler it does nothing.
 */
const pressBack = () => act(() => backHandlers.at(-1)?.());

test('an error without texts shows the default ones, and only `visible` closes it', () => {
  const onClose = jest.fn();
  // Empty strings have to give the default texts just as missing props do.
  const { rerender } = render(<ErrorModal visible onClose={onClose} title="" message="" />);
  screen.getByText('Ups!');
  screen.getByText('Algo salió mal, por favor intenta nuevamente.');
  press('OK');
  pressBack();
  // One call comes from "OK" and one from the back key. The title is still there afterwards,
  // because `visible` hasn't changed.
  expect(onClose).toHaveBeenCalledTimes(2);
  screen.getByText('Ups!');

  rerender(<ErrorModal visible={false} onClose={onClose} />);
  expect(screen.queryByText('Ups!')).toBeNull();
  // A hidden dialog must not leave its back handler behind, or it would go on catching the key.
  expect(backHandlers).toEqual([]);
});

test('a question can still be cancelled while its request is being sent', () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  render(<ConfirmModal visible title="Estas segura?" onConfirm={onConfirm} onCancel={onCancel} loading />);
  press('SI');
  press('Cancelar');
  pressBack();
  expect(onConfirm).not.toHaveBeenCalled();
  // "Cancelar" and the back key make two calls, while the press on the loading "SI" makes none.
  expect(onCancel).toHaveBeenCalledTimes(2);
});

test.each([
  ['no footer', {}, ['Cerrar']],
  ['only the close button', { closeText: 'Volver' }, ['Volver', 'Cerrar']],
  ['the close button last', { closeText: 'Volver', primaryActionText: 'Ir' }, ['Ir', 'Volver', 'Cerrar']],
  ['in a row first', { closeText: 'Volver', primaryActionText: 'Ir', row: true }, ['Volver', 'Ir', 'Cerrar']],
  ['no dismiss icon', { noClose: true }, []],
])('action dialog: %s', (_, props, expected) => {
  render(<ActionModal visible {...props} />);
  expect(buttons()).toEqual(expected);
});

test('every way to close the question about a product passes on the data that hides it', () => {
  const closed = jest.fn();
  // A price of 0 would get lost in a plain truthiness check, so this one shows that "$0" appears.
  const data = { show: true, productName: 'Campera', price: 0 };
  render(
    <ConfirmProductActionModal
      data={data}
      action="republicando"
      onClose={closed}
      onSecundaryAction={closed}
    />,
  );
  screen.getByText('Estás republicando:');
  screen.getByText('$0');
  press('Cancelar');
  press('Cerrar');
  pressBack();
  expect(closed.mock.calls).toEqual([[{ show: false }], [{ show: false }], [{ show: false }]]);
});

// The layout event below makes the way out 600 + 60 = 660, so a drag beyond 220 closes at any
// speed. A shorter one has to exceed 20 and be faster than 0.5: 60 / 80 = 0.75 closes, 60 / 600 =
// 0.1 doesn't. The touch is fast, 2 / 1 = 2, but too short.
test.each([
  ['a long way', 400, 1000, true],
  ['a flick', 60, 80, true],
  ['a little, slowly', 60, 600, false],
  ['a touch', 2, 1, false],
])('a sheet that is dragged down: %s', (_, way, time, closes) => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  const sheet = (visible: boolean) => (
    <Sheet visible={visible} onClose={onClose} header={<Text>Listo!</Text>}>
      <Text>Seguí comprando</Text>
    </Sheet>
  );
  const { rerender, unmount } = render(sheet(true));
  // The event passes from the text up to the sheet's `onLayout`. Without it the way out would
  // still be the window's height.
  fireEvent(screen.getByText('Seguí comprando'), 'layout', {
    nativeEvent: { layout: { height: 600 } },
  });
  const touch = (event: string, pageY: number, timestamp: number) =>
    fireEvent(screen.getByText('Listo!'), event, { nativeEvent: { pageY, timestamp } });
  touch('responderGrant', 100, 0);
  touch('responderMove', 100 + way, time);
  touch('responderRelease', 100 + way, time);
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);

  // While the sheet slides out it keeps its content and ignores touches and the back key.
  rerender(sheet(false));
  screen.getByText('Seguí comprando');
  pressBack();
  // The handle has no touch handlers once `visible` is false, so this long way down must not call
  // `onClose` again.
  touch('responderRelease', 700, 2000);
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
  // Longer than the slide of 250, after which the modal closes and its content goes.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Seguí comprando')).toBeNull();
  unmount();
  jest.useRealTimers();
});
