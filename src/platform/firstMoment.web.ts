import type { FirstMoment } from './firstMoment.types';
import { FINGER, LATELY, MOMENT } from './strayTap';

let last = { x: 0, y: 0, time: -LATELY };
const note = ({ clientX, clientY }: PointerEvent) => {
  last = { x: clientX, y: clientY, time: performance.now() };
};

/** The innermost scrolling element at the place of the last tap. */
function listBelow(): Element | null {
  let found = document.elementFromPoint(last.x, last.y);
  while (found && !/auto|scroll/.test(getComputedStyle(found).overflow)) found = found.parentElement;
  return found;
}

/**
 * Puts the shield inside the scrolling element, so that it stops only taps: a mouse wheel or a swipe on it
 * still scrolls.
 */
function layAtLastTap(made: HTMLElement) {
  const list = listBelow();
  const { left, top } = list?.getBoundingClientRect() ?? { left: 0, top: 0 };
  const x = last.x - left + (list?.scrollLeft ?? 0) - FINGER;
  const y = last.y - top + (list?.scrollTop ?? 0) - FINGER;
  const size = `width:${2 * FINGER}px;height:${2 * FINGER}px`;
  made.style.cssText = `position:absolute;z-index:2;left:${x}px;top:${y}px;${size}`;
  (list ?? document.body).append(made);
}

let shield: HTMLElement | undefined;

export const firstMoment: FirstMoment = {
  /** Covers the place with an invisible element (the shield) that takes the taps. */
  begin() {
    if (!globalThis.document) return;
    // Again at each call: a browser ignores a listener that it already has.
    addEventListener('pointerdown', note, true);
    shield?.remove();
    const made = document.createElement('div');
    // Otherwise a press on the shield would take the focus from where it is.
    made.onmousedown = (event) => event.preventDefault();
    if (performance.now() - last.time > LATELY) {
      made.style.cssText = 'position:fixed;z-index:2;inset:0';
      document.body.append(made);
    } else layAtLastTap(made);
    shield = made;
    setTimeout(() => made.remove(), MOMENT);
  },
  frame: {},
};
