/** What the live page asks of the app. */
interface SiteMessage {
  type: 'cart-add' | 'checkout';
  productId: number;
}

/** Nothing for what the page says to others, or in other words. */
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

/** Runs in the page: hands over what it tells its own window. */
export const listenToSite = `window.addEventListener('onlive-event', function (event) {
  window.ReactNativeWebView.postMessage(JSON.stringify(event.detail));
})`;
