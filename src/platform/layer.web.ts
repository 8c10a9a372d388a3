import { firstMoment } from './firstMoment.web';
import { keyboardTrail } from './focus.web';

/** What lies over the page, the newest last: only that one can be touched, focused and read aloud. */
const layers: HTMLElement[] = [];

function cover(element: HTMLElement, covered: boolean) {
  element.inert = covered;
  // Not every screen reader knows `inert`.
  if (covered) element.setAttribute('aria-hidden', 'true');
  else element.removeAttribute('aria-hidden');
}

function settle() {
  const top = layers.at(-1);
  for (const child of document.body.children) {
    cover(child as HTMLElement, top !== undefined && child !== top);
  }
}

/** Its heading, also one of several lines; without one its first text. */
function nameOf(layer: HTMLElement): string {
  const heading = layer.querySelector<HTMLElement>('[role=heading], h1, h2');
  return heading?.innerText.replace(/\s+/g, ' ').trim() || (layer.innerText.trim().split('\n')[0] ?? '');
}

/** What the layer shows may have changed: its spoken name, and the button that had the focus. */
export function followContent(layer: HTMLElement, name = nameOf(layer)): void {
  if (layers.at(-1) !== layer) return;
  layer.setAttribute('aria-label', name);
  if (document.activeElement === document.body) layer.focus();
}

/** Not what has left the page since, or can't be used now. */
function canHaveFocus(place: HTMLElement): boolean {
  const layer = place.closest<HTMLElement>('[aria-modal]');
  return place.isConnected && !place.matches(':disabled, [inert] *') && (!layer || layers.includes(layer));
}

/** How long a layer takes to come and to go, in milliseconds. */
export const FADE = 100;

/** Lays an element with one child over everything else. The answer takes it away again. */
export function openLayer(layer: HTMLElement, role: 'dialog' | 'alertdialog', name?: string): () => void {
  const content = layer.firstElementChild as HTMLElement;
  const before = keyboardTrail();
  layer.style.cssText = 'position:fixed;inset:0;z-index:1;display:flex;flex-direction:column;outline:none';
  cover(content, false);
  document.body.append(layer);
  layers.push(layer);
  layer.setAttribute('role', role);
  layer.setAttribute('aria-modal', 'true');
  layer.setAttribute('aria-label', name ?? nameOf(layer));
  layer.setAttribute('tabindex', '-1');
  layer.focus();
  settle();
  layer.animate({ opacity: [0, 1] }, FADE);
  firstMoment.begin();

  return () => {
    layers.splice(layers.indexOf(layer), 1);
    settle();
    before.findLast(canHaveFocus)?.focus({ preventScroll: true });
    // What lies below can be scrolled at once.
    layer.style.pointerEvents = 'none';
    firstMoment.begin();
    layer.removeAttribute('role');
    cover(content, true);
    // It may go before it has quite come.
    layer.animate({ opacity: [getComputedStyle(layer).opacity, '0'] }, FADE).onfinish = () => {
      if (!layers.includes(layer)) layer.remove();
    };
  };
}
