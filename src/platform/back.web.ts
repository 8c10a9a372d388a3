import { useEffect, useEffectEvent } from 'react';
import type { Back, Pages } from './back.types';

/** Whoever wants the back key, the newest last. */
export const backHandlers: (() => void)[] = [];

let pages: Pages = { depth: () => 0, back: () => undefined };
let last = 0;
let moving = false;

const entry = (): number => history.state?.entry ?? 0;
const steps = (): number => pages.depth() + Math.min(backHandlers.length, 1);

/** Gives the browser one entry for each step back: its button leads out of the app only when none is left. */
export const matchHistory: Back['matchHistory'] = () => {
  if (moving || !globalThis.history) return;
  last = Math.max(last, entry());
  if (entry() === last) while (last < steps()) history.pushState({ entry: ++last }, '');
  const by = Math.min(steps(), last) - entry();
  moving = by !== 0;
  if (moving) history.go(by);
};

function entryChanged() {
  let back = moving ? 0 : steps() - entry();
  moving = false;
  const newest = backHandlers.at(-1);
  if (back > 0 && newest) newest();
  else while (back-- > 0) pages.back();
  matchHistory();
}

function keyPressed(event: KeyboardEvent) {
  const newest = backHandlers.at(-1);
  if (event.key !== 'Escape' || event.isComposing || !newest) return;
  event.preventDefault();
  newest();
}

/** Adding the same listener twice changes nothing. */
function listen() {
  globalThis.addEventListener?.('popstate', entryChanged);
  // Text fields keep their keys to themselves.
  globalThis.addEventListener?.('keydown', keyPressed, true);
}

export const followPages: Back['followPages'] = (followed) => {
  pages = followed;
  listen();
  matchHistory();
};

/** For what is drawn without React. The answer gives the key back. */
export function onBack(handler: () => void): () => void {
  const own = () => handler();
  backHandlers.push(own);
  listen();
  // One dialog often follows another: only the outcome counts.
  queueMicrotask(matchHistory);
  return () => {
    backHandlers.splice(backHandlers.indexOf(own), 1);
    queueMicrotask(matchHistory);
  };
}

export const useBack: Back['useBack'] = (handler, active = true) => {
  const pressed = useEffectEvent(handler);
  useEffect(() => (active ? onBack(() => pressed()) : undefined), [active]);
};
