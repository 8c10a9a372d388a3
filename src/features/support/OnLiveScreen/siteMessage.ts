/** A message from the page for live sales to the app. */
interface SiteMessage {
  type: 'cart-add' | 'checkout';
  productId: number;
}

/** Returns undefined for a message that isn't meant for the app or isn't valid. */
export function readSiteMessage(text: string): SiteMessage | undefined {
  try {
    const { type, item } = JSON.parse(text) as { type?: unknown; item?: unknown };
    const productId = Number(item);
    if (!Number.isInteger(productId) || productId <= 0) return undefined;
    return type === 'cart-add' || type === 'checkout' ? { type, productId } : undefined;
  } catch {
    return undefined;
  }
}

/** JavaScript that runs in the page and forwards the page's own events to the app. */
export const listenToSite = `window.addEventListener('onlive-event', function (event) {
  window.ReactNativeWebView.postMessage(JSON.stringify(event.detail));
})`;
