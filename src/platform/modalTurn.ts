import { createContext, use, useLayoutEffect, useMemo, useState } from 'react';
import { Platform } from 'react-native';

/** How long a window takes to be gone once it was told to go, or has answered; in milliseconds. */
const LEAVING = 500;
/** One that hasn't said by then that it is there will not say it any more. */
const COMING = 2000;

interface Move {
  mayBegin(): boolean;
  /** Settles when nothing moves any more. */
  begin(): Promise<unknown>;
}

/**
 * On iOS one window comes or goes at a time, dialogs of the app and windows of the system alike. One that is asked to
 * come or go while another still moves is dropped without a word: the dialog counts as shown and never appears, or its
 * empty layer stays and takes every touch.
 */
const inTurns = Platform.OS === 'ios';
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
function enqueue(move: Move) {
  waiting.add(move);
  next();
}
const pause = (ms: number) => new Promise((over) => setTimeout(over, ms));

/** The window of the system that is open, if any: since when, and how to go on without its answer. */
let outside = { since: 0, forget: () => {} };

/** Somebody touches the app: no window of the system lies over it, also when one never said that it is gone. */
export function touched() {
  if (Date.now() - outside.since > COMING) outside.forget();
}

/** Opens a window of the system, such as the camera, when its turn has come. */
export function inTurn<Answer>(open: () => Promise<Answer>): Promise<Answer> {
  if (!inTurns) return open();
  return new Promise((resolve, reject) => {
    enqueue({
      mayBegin: () => true,
      begin: async () => {
        const answer = open();
        answer.then(resolve, reject);
        const forgotten = new Promise<void>((forget) => (outside = { since: Date.now(), forget }));
        await Promise.race([answer.catch(() => undefined), forgotten]);
        await pause(LEAVING);
      },
    });
  });
}

/** Over one view there is one dialog at a time; the next ones may open inside it. */
class Place {
  holder?: Dialog;
}

class Dialog implements Move {
  readonly inner = new Place();
  private isWanted = false;
  private isThere = false;
  private isShown: () => void = () => undefined;

  constructor(
    private readonly place: Place,
    private readonly draw: (visible: boolean) => void,
  ) {}

  want(visible: boolean) {
    if (!inTurns) return;
    this.isWanted = visible;
    // Who has changed her mind before its turn came sees nothing move.
    if (visible === this.isThere) waiting.delete(this);
    else enqueue(this);
  }
  mayBegin() {
    return this.isThere ? !this.inner.holder : !this.place.holder;
  }
  async begin() {
    this.isThere = this.isWanted;
    if (this.isThere) {
      this.place.holder = this;
      const shown = new Promise<void>((resolve) => (this.isShown = resolve));
      this.draw(true);
      await Promise.race([shown, pause(COMING)]);
    } else {
      this.draw(false);
      await pause(LEAVING);
      this.place.holder = undefined;
    }
    if (this.isWanted !== this.isThere) waiting.add(this);
  }
  shown = () => this.isShown();
}

/** Where a dialog opens, and whether what lies below it stays. */
export const ModalPlace = createContext({ place: new Place(), stays: true });

/** Whether a dialog may show now, and the place for those that open inside it. `onShow` has to hear that it is there. */
export function useModalTurn(visible: boolean) {
  const { place, stays } = use(ModalPlace);
  const [isDrawn, draw] = useState(false);
  const [dialog] = useState(() => new Dialog(place, draw));
  const isWanted = visible && stays;
  useLayoutEffect(() => dialog.want(isWanted), [dialog, isWanted]);
  useLayoutEffect(() => () => dialog.want(false), [dialog]);
  const inner = useMemo(() => ({ place: dialog.inner, stays: isWanted }), [dialog, isWanted]);
  return { visible: inTurns ? isDrawn : visible, inner, onShow: dialog.shown };
}
