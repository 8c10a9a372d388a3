import { createContext, use, useLayoutEffect, useMemo, useState } from 'react';
import { Platform } from 'react-native';

/**
 * iOS opens or closes only one window at a time, be it a dialog of the app or a window of the system such as the camera.
 * If a dialog opens or closes during the animation of another window, iOS silently ignores it: the dialog counts as
 * open but never appears, or it stays as an invisible layer that takes every touch. So all windows wait for their turn.
 *
 * A page can close at any moment, and its dialog with it. So the window of a dialog opens and closes without an
 * animation, which could be interrupted. Only the content of the dialog fades in and out.
 */
export const inTurns = Platform.OS === 'ios';

/**
 * How long a window of the system takes to disappear after its promise has settled; all times are in
 * milliseconds.
 */
const LEAVING = 500;
/** If a dialog hasn't called `onShow` after this time, iOS has ignored it. */
const COMING = 2000;
/** How long the content of a dialog fades in and out. */
export const DIALOG_FADE = 150;
/** How long iOS takes to register that the window of a dialog is closed. */
const SETTLING = 100;

/** The opening or closing of a window. */
interface Move {
  mayBegin(): boolean;
  /** Settles when the window has finished opening or closing. */
  begin(): Promise<unknown>;
}
const waiting = new Set<Move>();
let isMoving = false;

function next() {
  const move = !isMoving && [...waiting].find((one) => one.mayBegin());
  if (!move) return;
  waiting.delete(move);
  isMoving = true;
  const end = () => {
    isMoving = false;
    next();
  };
  move.begin().then(end, end);
}
const pause = (ms: number) => new Promise((over) => setTimeout(over, ms));

/**
 * The system window that opened last. `forget` stops waiting for it; `gone` is set while it covers a dialog,
 * and resolves when it is closed.
 */
let outside = { since: 0, forget: () => {}, gone: undefined as Promise<void> | undefined };

/**
 * Called at every touch. If the user can touch the app, no system window covers it, even if the promise of one
 * never settled.
 */
export function touched() {
  if (Date.now() - outside.since > COMING) outside.forget();
}

/**
 * Runs `work` that closes pages without the user's doing, such as opening a link or ending the session. It waits while a
 * system window covers a dialog: iOS couldn't close that dialog together with its page, and an invisible layer would
 * stay.
 */
export function onceUncovered(work: () => void) {
  if (outside.gone) void outside.gone.then(work);
  else work();
}

/**
 * Opens a window of the system, such as the camera, when no other window is opening or closing. Pass `covers` if a
 * dialog of the app may stay open under it. `unanswered` is the answer of a window that is gone although its promise has
 * never settled.
 */
export function inTurn<Answer>(
  open: () => Promise<Answer>,
  covers = false,
  unanswered?: Answer,
): Promise<Answer> {
  if (!inTurns) return open();
  return new Promise((resolve, reject) => {
    const begin = async () => {
      const answer = open();
      answer.then(resolve, reject);
      const forgotten = new Promise<void>((forget) => {
        outside = { since: Date.now(), forget, gone: undefined };
      });
      if (unanswered !== undefined) void forgotten.then(() => resolve(unanswered));
      const gone = Promise.race([answer.catch(() => undefined), forgotten]).then(() => pause(LEAVING));
      if (covers) outside.gone = gone.then(() => void (outside.gone = undefined));
      await gone;
    };
    // Later, so that a dialog that closes at the same press gets its turn first.
    setTimeout(() => {
      waiting.add({ mayBegin: () => true, begin });
      next();
    });
  });
}

/** Where dialogs open: over the app's window, or inside another dialog. Each place shows one dialog at a time. */
class Place {
  holder?: Dialog;
}

export class Dialog implements Move {
  readonly inner = new Place();
  isWanted = false;
  isThere = false;
  private isShown: (yes: true) => void = () => undefined;

  constructor(
    private readonly place: Place,
    private readonly draw: (visible: boolean) => void,
    private readonly fade: number,
  ) {}

  want(visible: boolean) {
    if (!inTurns) return;
    this.isWanted = visible;
    this.queue();
    if (!visible) this.leaving.forEach((heard) => heard());
  }
  private readonly leaving = new Set<() => void>();
  onLeaving(heard: () => void) {
    this.leaving.add(heard);
    return () => void this.leaving.delete(heard);
  }
  /** If the dialog was opened and closed again before its turn came, nothing is shown. */
  private queue() {
    if (this.isWanted === this.isThere) waiting.delete(this);
    else waiting.add(this);
    next();
  }
  mayBegin() {
    return this.isThere ? !this.inner.holder : !this.place.holder;
  }
  async begin() {
    if (this.isThere) {
      await pause(this.fade);
      if (this.isWanted) return this.queue();
    } else {
      this.place.holder = this;
      const shown = new Promise<boolean>((resolve) => (this.isShown = resolve));
      this.draw(true);
      this.isThere = await Promise.race([shown, pause(COMING).then(() => false)]);
      if (this.isThere) return this.queue();
    }
    this.draw(false);
    await pause(SETTLING);
    this.isThere = false;
    this.place.holder = undefined;
    this.queue();
  }
  shown = () => this.isShown(true);
  /** To be called when the component unmounts, which also closes its window. */
  drop() {
    this.want(false);
    this.shown();
  }
}

const window = new Place();

/** The dialog over all others; undefined if there is none, or if it is about to close. */
export function topDialog(): Dialog | undefined {
  let top = window.holder;
  while (top?.inner.holder) top = top.inner.holder;
  return top?.isWanted ? top : undefined;
}

/** The place where a dialog opens, and whether the dialog around it stays open. */
export const ModalPlace = createContext({ place: window, stays: true });

/**
 * Makes a dialog wait for its turn. `visible` is for the system's modal, whose `onShow` must call `dialog.shown`;
 * `isWanted` says whether the content should be faded in; `inner` is the `ModalPlace` for dialogs inside this one.
 * `fade` is how long the content takes to fade out before the window closes.
 */
export function useModalTurn(visible: boolean, fade = DIALOG_FADE) {
  const { place, stays } = use(ModalPlace);
  const [isDrawn, draw] = useState(false);
  const [dialog] = useState(() => new Dialog(place, draw, fade));
  const isWanted = visible && stays;
  useLayoutEffect(() => dialog.want(isWanted), [dialog, isWanted]);
  useLayoutEffect(() => () => dialog.drop(), [dialog]);
  const inner = useMemo(() => ({ place: dialog.inner, stays: isWanted }), [dialog, isWanted]);
  return { visible: inTurns ? isDrawn : visible, isWanted, inner, dialog };
}
