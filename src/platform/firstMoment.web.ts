import type { FirstMoment } from './firstMoment.types';
import { FINGER, LATELY, MOMENT } from './strayTap';

let last = { x: 0, y: 0, time: -LATELY };
const note = ({ clientX, clientY }: PointerEvent) => {
  last = { x: clientX, y: clientY, time: performance.now() };
};

let shield: HTMLElement | undefined;

export const firstMoment: FirstMoment = {
  /** Lays something over the place that does nothing. */
  begin() {
    if (!globalThis.document) return;
    // Adding the same listener twice changes nothing.
    addEventListener('pointerdown', note, true);
    shield?.remove();
    const made = document.createElement('div');
    const byItself = performance.now() - last.time > LATELY;
    const side = `${2 * FINGER}px`;
    const place = byItself
      ? 'inset:0'
      : `left:${last.x - FINGER}px;top:${last.y - FINGER}px;width:${side};height:${side}`;
    made.style.cssText = `position:fixed;z-index:2;${place}`;
    // The focus stays where it is.
    made.onmousedown = (event) => event.preventDefault();
    document.body.append(made);
    shield = made;
    setTimeout(() => made.remove(), MOMENT);
  },
  frame: {},
};
