import type { Market, Product } from '../data/model';
import { tell } from '../data/notifications';
import { onSaleStatus, titleOf } from '../data/products';

/**
 * Updates the status after the stock has changed: sold out, reserved, or on sale again. A product that is
 * paused or rejected stays so while there is stock.
 */
function restate(market: Market, product: Product) {
  const { status, stock, held, seller, waiting } = product;
  const wasGone = status === 'STATUS_RESERVED' || status === 'STATUS_FINISHED';
  if (!stock) product.status = held ? 'STATUS_RESERVED' : 'STATUS_FINISHED';
  else if (wasGone) {
    product.status = onSaleStatus(seller);
    for (const user of waiting) {
      tell(market, user, {
        as: 'BUYER',
        title: 'Está otra vez a la venta',
        body: titleOf(product),
        link: `/producto/id/${product.id}`,
        by: seller,
        about: product,
      });
    }
    waiting.clear();
  }
}

function move(market: Market, product: Product, stock: number, held: number) {
  product.stock += stock;
  product.held += held;
  restate(market, product);
}

/** Reserves one unit for a purchase that waits for its payment. */
export const hold = (market: Market, product: Product) => move(market, product, -1, 1);

/** Releases a reserved unit, because its purchase was cancelled. */
export const letGo = (market: Market, product: Product) => move(market, product, 1, -1);

export function sell(market: Market, product: Product) {
  move(market, product, 0, -1);
  if (!product.stock) product.offers = [];
}

/** Puts a sold unit on sale again, because its order won't be sent. */
export const takeBack = (market: Market, product: Product) => move(market, product, 1, 0);
