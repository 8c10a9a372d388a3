import { createContext, use, useLayoutEffect, useMemo, useState } from 'react';
import { Platform } from 'react-native';

/**
 * On iOS one window comes or goes at a time, dialogs of the app and windows of the system alike. One that is asked to
 * come or go while another still moves is dropped without a word: the dialog counts as shown and never appears, or its
 * empty layer stays and takes every touch.
 *
 * A page can go at any moment, and its dialog with it. So the window of a dialog comes and goes at once, without a
 * movement in which it could be caught; what it shows fades by itself.
 */
export const inTurns = Platform.OS === 'ios';

/** How long a window of the system takes to be gone once it has answered; in milliseconds. */
const LEAVING = 500;
/** A dialog that hasn't said by then that it is there was dropped all the same. */
const COMING = 2000;
/** How long a dialog fades, in and out. */
export const FADE = 150;
/** Until iOS has taken note that a dialog's window is gone. */
const SETTLING = 100;

interface Move {
  mayBegin(): boolean;
  /** Settles when nothing moves any more. */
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

/** The window of the system that opened last: since when, how to go on without its answer, and when it is gone. */
let outside = { since: 0, forget: () => {}, gone: undefined as Promise<void> | undefined };

/** Somebody touches the app: no window of the system lies over it, also when one never said that it is gone. */
export function touched() {
  if (Date.now() - outside.since > COMING) outside.forget();
}

/**
 * For what takes pages away by itself, a link or the end of a session. Under a window of the system the dialog of such
 * a page can't go: its empty layer would stay.
 */
export function onceUncovered(work: () => void) {
  if (outside.gone) void outside.gone.then(work);
  else work();
}

/**
 * Opens a window of the system, such as the camera, when its turn has come. `covers` is for one that dialogs of the app
 * open over themselves.
 */
export function inTurn<Answer>(open: () => Promise<Answer>, covers = false): Promise<Answer> {
  if (!inTurns) return open();
  return new Promise((resolve, reject) => {
    const begin = async () => {
      const answer = open();
      answer.then(resolve, reject);
      const forgotten = new Promise<void>((forget) => {
        outside = { since: Date.now(), forget, gone: undefined };
      });
      const gone = Promise.race([answer.catch(() => undefined), forgotten]).then(() => pause(LEAVING));
      if (covers) outside.gone = gone.then(() => void (outside.gone = undefined));
      await gone;
    };
    // A dialog that the same press closes goes first.
    setTimeout(() => {
      waiting.add({ mayBegin: () => true, begin });
      next();
    });
  });
}

/** Over one view there is one dialog at a time; the next ones may open inside it. */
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
  /** Whoever has changed her mind before its turn came sees nothing move. */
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
  /** Its page has gone, and has taken the window with it. */
  drop() {
    this.want(false);
    this.shown();
  }
}

const window = new Place();

/** The dialog that lies over all others and stays there. */
export function topDialog(): Dialog | undefined {
  let top = window.holder;
  while (top?.inner.holder) top = top.inner.holder;
  return top?.isWanted ? top : undefined;
}

/** Where a dialog opens, and whether what lies below it stays. */
export const ModalPlace = createContext({ place: window, stays: true });

/**
 * Whether a dialog's window may show now, whether what it shows stays, and the place for those that open inside it.
 * `onShow` has to hear that it is there. `fade` is how long it takes to go from sight, once it isn't wanted.
 */
export function useModalTurn(visible: boolean, fade = FADE) {
  const { place, stays } = use(ModalPlace);
  const [isDrawn, draw] = useState(false);
  const [dialog] = useState(() => new Dialog(place, draw, fade));
  const isWanted = visible && stays;
  useLayoutEffect(() => dialog.want(isWanted), [dialog, isWanted]);
  useLayoutEffect(() => () => dialog.drop(), [dialog]);
  const inner = useMemo(() => ({ place: dialog.inner, stays: isWanted }), [dialog, isWanted]);
  return { visible: inTurns ? isDrawn : visible, isWanted, inner, dialog };
}
