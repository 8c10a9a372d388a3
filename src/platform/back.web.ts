import { useEffect, useEffectEvent } from 'react';
import type { Back, OpenPages } from './back.types';
import { useInView } from './inView';

/** The handlers of the back key, the newest last. */
export const backHandlers: (() => void)[] = [];

let pages: OpenPages = { depth: () => 0, back: () => undefined };
let last = 0;
let moving = false;

const entry = (): number => history.state?.entry ?? 0;
const steps = (): number => pages.depth() + Math.min(backHandlers.length, 1);

/**
 * Keeps one entry in the browser's history for each step back in the app. So the browser's back button leaves
 * the app only when no step is left.
 */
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

/** May be called again and again: a browser ignores a listener that it already has. */
function listen() {
  globalThis.addEventListener?.('popstate', entryChanged);
  // In the capture phase, because text fields stop key events before they reach the window.
  globalThis.addEventListener?.('keydown', keyPressed, true);
}

export const followPages: Back['followPages'] = (followed) => {
  pages = followed;
  listen();
  matchHistory();
};

/** `useBack` for dialogs that don't use React. Returns the function that removes the handler. */
export function onBack(handler: () => void): () => void {
  const own = () => handler();
  backHandlers.push(own);
  listen();
  // Not at once: often one dialog closes as the next one opens, and the history can stay as it is.
  queueMicrotask(matchHistory);
  return () => {
    backHandlers.splice(backHandlers.indexOf(own), 1);
    queueMicrotask(matchHistory);
  };
}

export const useBack: Back['useBack'] = (handler, active = true) => {
  const pressed = useEffectEvent(handler);
  const listens = useInView() && active;
  useEffect(() => (listens ? onBack(() => pressed()) : undefined), [listens]);
};
