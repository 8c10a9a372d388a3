import type { Market, Product } from '../data/model';
import { productMedia } from '../data/photos';
import { isOnSale, titleOf } from '../data/products';
import { escape, page } from './layout';

const button = (text: string, detail: object) =>
  `<button data-detail="${escape(JSON.stringify(detail))}">${text}</button>`;

function offer(product: Product): string {
  const item = String(product.id);
  const photo = product.photos[0] && productMedia(product.photos[0]).default_small.replace(/^.*\/\/here/, '');
  return `<section>${photo ? `<img src="${escape(photo)}" alt="">` : ''}
    <div><h2>${escape(titleOf(product))}</h2>
    <p>$${product.sellingPrice.toLocaleString('es-AR')}${isOnSale(product) ? '' : ' · vendido'}</p>
    ${button('Sumar al carrito', { type: 'cart-add', item })} ${button('Comprar ya', { type: 'checkout', item })}</div>
  </section>`;
}

const style = `<style>
  section { display: flex; gap: 1rem; padding: 1rem 0; border-bottom: 1px solid #eee }
  section h2 { margin-top: 0 }
  img { width: 6rem; height: 7.5rem; object-fit: cover; border-radius: .5rem }
  button { min-height: 2.75rem; margin: .25rem 0; padding: 0 1rem; font: inherit; color: #fff; background: #f15f67;
    border: 0; border-radius: .7rem }
</style>`;

// On phones the app injects a script that passes these events on. It can't do that with a frame in the
// browser, so the page does it itself.
const script = `<script>
  const toApp = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') }
  addEventListener('click', ({ target: { dataset } }) => {
    if (dataset.detail) dispatchEvent(new CustomEvent('onlive-event', { detail: JSON.parse(dataset.detail) }))
    if (dataset.text) toApp.postMessage(dataset.text)
  })
  if (parent !== window) addEventListener('onlive-event', ({ detail }) => toApp.postMessage(JSON.stringify(detail)))
</script>`;

/** A live show that sells products. Its buttons ask the app to add a product to the cart or to buy it. */
export function livePage({ products }: Market): Response {
  const all = [...products.values()];
  const sold = all.find(({ status }) => status === 'STATUS_FINISHED');
  const offered = [...all.filter(isOnSale).slice(-3), ...(sold ? [sold] : [])];
  return page(
    'En vivo ahora',
    `${style}${offered.map(offer).join('')}
    <h2>Mensajes que la app no entiende</h2>
    ${button('De otro tipo', { type: 'like', item: '1' })} <button data-text="hola">Sin formato</button>${script}`,
  );
}
