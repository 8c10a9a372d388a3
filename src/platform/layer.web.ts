/** What lies over the page, the newest last: only that one can be touched, focused and read aloud. */
const layers: HTMLElement[] = [];

function settle() {
  const top = layers.at(-1);
  for (const child of document.body.children) {
    (child as HTMLElement).inert = top !== undefined && child !== top;
  }
}

/** Lays an element over everything else; `fade` is in milliseconds. The answer takes it away again. */
export function openLayer(layer: HTMLElement, role: 'dialog' | 'alertdialog', fade: number): () => void {
  const before = document.activeElement;
  layer.style.cssText = 'position:fixed;inset:0;z-index:1;display:flex;flex-direction:column;outline:none';
  document.body.append(layer);
  layers.push(layer);
  settle();
  layer.setAttribute('role', role);
  layer.setAttribute('aria-modal', 'true');
  layer.setAttribute('aria-label', layer.innerText.trim().split('\n')[0] ?? '');
  layer.setAttribute('tabindex', '-1');
  layer.focus();
  layer.animate({ opacity: [0, 1] }, fade);

  return () => {
    layers.splice(layers.indexOf(layer), 1);
    settle();
    layer.removeAttribute('role');
    layer.style.pointerEvents = 'none';
    // A text field would open the keyboard again, and perhaps the very thing that was closed.
    if (before instanceof HTMLElement && !before.matches('input, textarea'))
      before.focus({ preventScroll: true });
    layer.animate({ opacity: [1, 0] }, fade).onfinish = () => {
      if (!layers.includes(layer)) layer.remove();
    };
  };
}
