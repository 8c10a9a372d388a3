/*
 * Runs the real `useModalTurn` and `useGuest` against a simulated phone, whose windows are just
 * names in `shown`. `move` notes in `faults` each attempt that breaks the rules of iOS. A test
 * changes the props, lets fake time pass and compares `shown`; `afterEach` then demands that no
 * fault and no window is left. The queue under test is module state, so it carries over from one
 * test to the next.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, render, screen } from '@testing-library/react-native';
import { useLayoutEffect, useRef, type ReactNode, type RefObject } from 'react';
import { Guests, useGuest } from './modalGuests';
import { inTurn, ModalPlace, onceUncovered, touched, useModalTurn, type Dialog } from './modalTurn';

/** How long the phone takes to open or close a window of the system. Windows of dialogs open and close at once. */
const MOVING = 400;

/** The open windows, the topmost last, and those that are opening or closing at this moment. */
let shown: string[] = [];
let moving: string[] = [];
/** Attempts that a real phone would have ignored, or that would have left an invisible layer. */
let faults: string[] = [];

/** Opens or closes a window. Returns false if the phone ignores the attempt. */
function move(name: string, isComing: boolean, time = 0): boolean {
  if (moving.length) faults.push(`${name} while ${moving.join()} moves`);
  if (!isComing && shown.at(-1) !== name) faults.push(`${name} stays under ${shown.at(-1)}`);
  if (moving.length) return false;
  shown = isComing ? [...shown, name] : shown.filter((one) => one !== name);
  if (time) moving.push(name);
  setTimeout(() => (moving = moving.filter((one) => one !== name)), time);
  return true;
}

/**
 * Behaves like React Native's modal on iOS: asks the phone once to open the window and once to close it, also
 * when it unmounts.
 */
function SystemModal({ name, visible, onShow }: { name: string; visible: boolean; onShow: () => void }) {
  const isPresented = useRef(false);
  // Keeps the first `onShow`, which is enough because `dialog.shown` stays the same for the life
  // of a dialog.
  const show = useRef(onShow);
  useLayoutEffect(() => {
    if (visible === isPresented.current) return;
    // Set even if the phone ignores the attempt, so a new one needs `visible` to become false and
    // then true again.
    isPresented.current = visible;
    // A window that the phone has ignored never calls `onShow`, and can't be closed.
    if (visible && move(name, true)) setTimeout(() => show.current(), 30);
    if (!visible && shown.includes(name)) move(name, false);
  }, [name, visible]);
  useLayoutEffect(
    () => () => {
      if (shown.includes(name)) move(name, false);
    },
    [name],
  );
  return null;
}
interface DialogProps {
  name: string;
  visible: boolean;
  children?: ReactNode;
}
function Modal(props: DialogProps) {
  const dialogRef = useRef<Dialog>(null);
  return useGuest(props.visible, dialogRef, <Window {...props} dialogRef={dialogRef} />);
}
function Window({
  name,
  visible,
  dialogRef,
  children,
}: DialogProps & { dialogRef: RefObject<Dialog | null> }) {
  const turn = useModalTurn(visible);
  useLayoutEffect(() => {
    dialogRef.current = turn.dialog;
  }, [dialogRef, turn.dialog]);
  // The children come before their own window, so that React cleans up the inner windows first
  // when all unmount. In the other order the outer one would close while it is covered, which is a
  // fault.
  return (
    <>
      <ModalPlace value={turn.inner}>
        {turn.visible && children}
        {turn.visible && <Guests dialog={turn.dialog} />}
      </ModalPlace>
      <SystemModal name={name} visible={turn.visible} onShow={turn.dialog.shown} />
    </>
  );
}

/** Advances the time in small steps, so that React renders in between. */
async function wait(ms: number) {
  for (let past = 0; past < ms; past += 50) await act(() => jest.advanceTimersByTimeAsync(50));
}
/**
 * `open` counts from the start of the opening, and the promise settles when the closing begins.
 * The window then moves for 400 ms more, which the queue has to wait out.
 */
const camera = async (open: number) => {
  move('camera', true, MOVING);
  await new Promise((over) => setTimeout(over, open));
  move('camera', false, MOVING);
  return 'photo';
};

beforeEach(() => {
  jest.useFakeTimers();
  shown = [];
  moving = [];
  faults = [];
});
afterEach(async () => {
  cleanup();
  // Lets the queue finish its moves before the next test, while the timers are still fake.
  await wait(5000);
  jest.useRealTimers();
  expect(faults).toEqual([]);
  expect(shown).toEqual([]);
});

const page = (first: boolean, second: boolean, list = first) => (
  <NavigationContext value={{} as never}>
    <Modal name="first" visible={first}>
      <Modal name="its list" visible={list} />
    </Modal>
    <Modal name="second" visible={second} />
  </NavigationContext>
);

test('two dialogs of a page open one after the other, a dialog inside another opens over it', async () => {
  render(page(true, true));
  await wait(300);
  expect(shown).toEqual(['first', 'its list']);
  screen.rerender(page(false, true));
  // The list closes before the dialog around it. Each takes 150 ms to fade and 100 ms to settle,
  // so the second dialog opens after about 500 ms.
  await wait(1000);
  expect(shown).toEqual(['second']);
  screen.rerender(page(true, false));
  await wait(1000);
  expect(shown).toEqual(['first', 'its list']);
});

test('a dialog that closes while it opens is closed only after it was shown, and the next one opens', async () => {
  render(page(true, false, false));
  // Comes before the 30 ms after which the window calls `onShow`, so the first dialog is still
  // opening.
  screen.rerender(page(false, true));
  await wait(1000);
  expect(shown).toEqual(['second']);
  // Now the second dialog holds the place, so the first one only queues, and leaves the queue when
  // it is no longer wanted.
  screen.rerender(page(true, true, false));
  screen.rerender(page(false, true));
  await wait(1000);
  expect(shown).toEqual(['second']);
});

test('a page that closes also closes its dialogs, even those still opening, and the next page opens its own', async () => {
  render(page(true, false));
  await wait(1000);
  screen.rerender(<Modal key="next" name="next" visible />);
  await wait(1000);
  expect(shown).toEqual(['next']);
  screen.rerender(page(false, false));
  await wait(1000);
  screen.rerender(page(true, false));
  expect(shown).toEqual(['first']);
  // `drop` reports the unmounted dialog as shown. So the queue goes on after about 250 ms, instead
  // of waiting 2000 ms for an `onShow`.
  screen.rerender(<Modal key="other" name="other" visible />);
  await wait(500);
  expect(shown).toEqual(['other']);
});

test('a dialog of the app itself opens over a dialog of the page, and stays when that one closes', async () => {
  const all = (dialog: boolean, list: boolean, failure: boolean) => (
    <>
      {page(dialog, false, list)}
      <Modal name="failure" visible={failure} />
    </>
  );
  render(all(true, true, false));
  await wait(500);
  screen.rerender(all(true, true, true));
  await wait(1000);
  expect(shown).toEqual(['first', 'its list', 'failure']);
  // The host of `failure` leaves, so it stops being a guest: its window closes with the others and
  // opens again over the app's window.
  screen.rerender(all(false, false, true));
  await wait(2000);
  expect(shown).toEqual(['failure']);
  screen.rerender(all(true, false, false));
  await wait(1000);
  expect(shown).toEqual(['first']);
  // Now the page's dialog closes because its request has failed.
  screen.rerender(all(true, false, true));
  // Shorter than the 400 ms that `useGuest` waits, so `failure` doesn't become a guest of the
  // closing dialog.
  await wait(100);
  screen.rerender(all(false, false, true));
  await wait(1000);
  expect(shown).toEqual(['failure']);
});

test('a dialog waits until the camera is closed, and the camera waits for a dialog that the same press closes', async () => {
  render(page(true, false, false));
  await wait(1000);
  const photo = inTurn(() => camera(3000));
  screen.rerender(page(false, false));
  // The first dialog is gone after about 250 ms. So the camera starts to close at 3250, stops
  // moving at 3650, and the queue is free at 3750. The second dialog, wanted at 3500, has to wait
  // until then.
  await wait(3500);
  screen.rerender(page(false, true));
  expect(await photo).toBe('photo');
  await wait(100);
  expect(shown).not.toContain('second');
  await wait(1000);
  expect(shown).toEqual(['second']);
});

test('a link that arrives while the camera covers a dialog closes the page only after the camera', async () => {
  render(page(true, false, false));
  await wait(1000);
  const leave = jest.fn(() => screen.rerender(page(false, false)));
  void inTurn(() => camera(3000), true);
  await wait(1000);
  onceUncovered(leave);
  await wait(2000);
  expect(leave).not.toHaveBeenCalled();
  await wait(1000);
  expect(leave).toHaveBeenCalled();
  onceUncovered(leave);
  expect(leave).toHaveBeenCalledTimes(2);
});

test('a dialog that the phone ignores because of some unknown window opens after that window', async () => {
  render(page(false, false));
  move('menu of a web page', true, MOVING);
  screen.rerender(page(false, true));
  await wait(1000);
  // Taking the expected fault out of the list keeps `afterEach` from failing.
  expect(faults.splice(0)).toEqual(['second while menu of a web page moves']);
  shown = [];
  // The dialog gives up 2000 ms after its ignored attempt, settles for 100 ms and queues again, so
  // it appears at about 2100.
  await wait(2000);
  expect(shown).toEqual(['second']);
});

test('a system window that never answers counts as closed once the user touches the app', async () => {
  render(page(false, false));
  const answer = inTurn(() => new Promise(() => undefined), false, 'closed');
  await wait(5000);
  screen.rerender(page(false, true));
  await wait(3000);
  expect(shown).toEqual([]);
  // Counts only because the window opened more than 2000 ms ago; an earlier touch would change
  // nothing.
  touched();
  expect(await answer).toBe('closed');
  await wait(1000);
  expect(shown).toEqual(['second']);
});
