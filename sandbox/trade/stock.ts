import type { Market, Product } from '../data/model';
import { tell } from '../data/notices';
import { onSaleStatus, titleOf } from '../data/products';

/** Sold out, promised to somebody, or on sale again; what is paused or rejected stays so. */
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

/** One unit is in a purchase that waits for its payment. */
export const hold = (market: Market, product: Product) => move(market, product, -1, 1);

/** That purchase came to nothing. */
export const letGo = (market: Market, product: Product) => move(market, product, 1, -1);

export function sell(market: Market, product: Product) {
  move(market, product, 0, -1);
  if (!product.stock) product.offers = [];
}

/** It was paid, and will not be sent. */
export const takeBack = (market: Market, product: Product) => move(market, product, 1, 0);
