import { act, cleanup, render, screen } from '@testing-library/react-native';
import { useEffect, useRef, type ReactNode } from 'react';
import { inTurn, ModalPlace, touched, useModalTurn } from './modalTurn';

/** How long the phone takes to show a window, and to take it away. */
const MOVING = 400;

/** What moves at this moment. A phone drops whatever else is asked for meanwhile: that is the fault. */
let moving: string[] = [];
const shown = new Set<string>();
const faults: string[] = [];

function move(name: string, isComing: boolean, then?: () => void) {
  if (moving.length) faults.push(`${name} while ${moving.join()} moves`);
  moving.push(name);
  setTimeout(() => {
    moving = moving.filter((one) => one !== name);
    if (isComing) shown.add(name);
    else shown.delete(name);
    then?.();
  }, MOVING);
}

/** As iOS draws a dialog. */
function SystemModal({ name, visible, onShow }: { name: string; visible: boolean; onShow: () => void }) {
  const was = useRef(false);
  useEffect(() => {
    if (visible !== was.current) move(name, visible, visible ? onShow : undefined);
    was.current = visible;
  }, [name, visible, onShow]);
  return null;
}
function Modal({ name, visible, children }: { name: string; visible: boolean; children?: ReactNode }) {
  const turn = useModalTurn(visible);
  return (
    <>
      <SystemModal name={name} visible={turn.visible} onShow={turn.onShow} />
      <ModalPlace value={turn.inner}>{turn.visible && children}</ModalPlace>
    </>
  );
}

/** React draws at the end of each step. */
async function wait(ms: number) {
  for (let past = 0; past < ms; past += 50) await act(() => jest.advanceTimersByTimeAsync(50));
}
const camera = async (open: number) => {
  move('camera', true);
  await new Promise((over) => setTimeout(over, open));
  move('camera', false);
  return 'photo';
};

beforeEach(() => {
  jest.useFakeTimers();
  moving = [];
  shown.clear();
  faults.length = 0;
});
afterEach(async () => {
  cleanup();
  await wait(5000);
  jest.useRealTimers();
  expect(faults).toEqual([]);
});

const page = (first: boolean, second: boolean, list = first) => (
  <>
    <Modal name="first" visible={first}>
      <Modal name="its list" visible={list} />
    </Modal>
    <Modal name="second" visible={second} />
  </>
);

test('dialogs side by side come one after the other, one inside another over it', async () => {
  render(page(true, true));
  await wait(2000);
  expect([...shown]).toEqual(['first', 'its list']);
  screen.rerender(page(false, true));
  await wait(3000);
  expect([...shown]).toEqual(['second']);
  screen.rerender(page(true, false));
  await wait(3000);
  expect([...shown]).toEqual(['first', 'its list']);
});

test('one that closes at once is hidden only after it was shown, and the next one comes', async () => {
  render(page(true, false, false));
  await wait(50);
  screen.rerender(page(false, true));
  await wait(3000);
  expect([...shown]).toEqual(['second']);
  screen.rerender(page(true, true, false));
  screen.rerender(page(false, true));
  await wait(3000);
  expect([...shown]).toEqual(['second']);
});

test('a dialog waits until the camera is gone, and the camera for a dialog that leaves', async () => {
  render(page(true, false, false));
  await wait(1000);
  screen.rerender(page(false, false));
  const photo = inTurn(() => camera(3000));
  await wait(3800);
  screen.rerender(page(false, true));
  expect(await photo).toBe('photo');
  await wait(100);
  expect(shown).not.toContain('second');
  await wait(2000);
  expect([...shown]).toEqual(['second']);
});

test('a window of the system that never answers holds nothing back once the app is touched', async () => {
  render(page(false, false));
  void inTurn(() => new Promise(() => undefined));
  await wait(5000);
  screen.rerender(page(false, true));
  await wait(3000);
  expect([...shown]).toEqual([]);
  touched();
  await wait(2000);
  expect([...shown]).toEqual(['second']);
});
