import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { ModalPlace, useModalTurn } from './modalTurn';

function Modal({
  name,
  visible = true,
  children,
}: {
  name: string;
  visible?: boolean;
  children?: ReactNode;
}) {
  const turn = useModalTurn(visible);
  return turn.visible ? (
    <ModalPlace value={turn.inner}>
      <Text>{name}</Text>
      {children}
    </ModalPlace>
  ) : null;
}
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children as string);

test('modals side by side come one after the other; one inside another comes at once', () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const page = (first: boolean, second: boolean) => (
    <>
      <Modal name="first" visible={first}>
        <Modal name="its list" />
      </Modal>
      <Modal name="second" visible={second} />
    </>
  );
  render(page(true, true));
  expect(shown()).toEqual(['first', 'its list']);
  screen.rerender(page(false, true));
  wait(400);
  expect(shown()).toEqual([]);
  screen.rerender(page(true, true));
  wait(1000);
  expect(shown()).toEqual(['first', 'its list']);
  screen.rerender(page(false, true));
  wait(500);
  expect(shown()).toEqual(['second']);
  screen.rerender(page(true, false));
  wait(500);
  expect(shown()).toEqual(['first', 'its list']);
  screen.unmount();
  jest.useRealTimers();
});
