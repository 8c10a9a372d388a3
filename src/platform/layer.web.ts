import { firstMoment } from './firstMoment.web';
import { keyboardTrail } from './focus.web';

/** The open dialogs, the newest last. Only the newest can be touched, focused and read by a screen reader. */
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

/** The text of the layer's heading, or its first line of text if it has no heading. */
function nameOf(layer: HTMLElement): string {
  const heading = layer.querySelector<HTMLElement>('[role=heading], h1, h2');
  return heading?.innerText.replace(/\s+/g, ' ').trim() || (layer.innerText.trim().split('\n')[0] ?? '');
}

/**
 * To be called when the content of the layer may have changed. Updates the accessible name, and gives the focus
 * back to the layer if the focused button is gone.
 */
export function followContent(layer: HTMLElement, name = nameOf(layer)): void {
  if (layers.at(-1) !== layer) return;
  layer.setAttribute('aria-label', name);
  if (document.activeElement === document.body) layer.focus();
}

/** False for an element that was removed from the document, is disabled, or lies under another dialog. */
function canHaveFocus(place: HTMLElement): boolean {
  const layer = place.closest<HTMLElement>('[aria-modal]');
  return place.isConnected && !place.matches(':disabled, [inert] *') && (!layer || layers.includes(layer));
}

/** How long a layer fades in and out, in milliseconds. */
export const LAYER_FADE = 100;

/** Shows an element, which must have one child, over everything else. Returns the function that removes it. */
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
  layer.animate({ opacity: [0, 1] }, LAYER_FADE);
  firstMoment.begin();

  return () => {
    layers.splice(layers.indexOf(layer), 1);
    settle();
    before.findLast(canHaveFocus)?.focus({ preventScroll: true });
    // While the layer fades out, the user can already scroll what lies below it.
    layer.style.pointerEvents = 'none';
    firstMoment.begin();
    layer.removeAttribute('role');
    cover(content, true);
    // The layer may still be fading in: fade out from its present opacity.
    layer.animate({ opacity: [getComputedStyle(layer).opacity, '0'] }, LAYER_FADE).onfinish = () => {
      if (!layers.includes(layer)) layer.remove();
    };
  };
}
