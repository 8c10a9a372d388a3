/*
 * Runs the bargaining over a product's price, from a buyer's offer to the seller's acceptance,
 * counter or rejection. The state is the list `product.offers`, newest first. Since no new offer
 * may be lower than the one in front, the first entry is also the highest, and the other steps
 * read the status and the least acceptable value from it alone.
 */
import { refuse } from '../core/refuse';
import type { Market, Offer, Product, User } from './model';
import { pesos, tell } from './notifications';
import { isOnSale, titleOf } from './products';
import { closetTypeOf } from './records';

/**
 * In milliseconds, counted from `edited`. Accepting or countering an offer sets that date again,
 * so the 48 hours then start anew.
 */
const LIFE = 48 * 60 * 60 * 1000;

/** Removes offers after 48 hours. One of the checks in due.ts. */
export function endOffers(market: Market) {
  const oldest = Date.now() - LIFE;
  for (const product of market.products.values()) {
    if (product.offers.some(({ edited }) => edited.getTime() <= oldest)) {
      product.offers = product.offers.filter(({ edited }) => edited.getTime() > oldest);
    }
  }
}

/**
 * At a selling price of 1000 with a best offer of 600, values from 600 to 999 pass; without other
 * offers, from 500. Counters go through the same check, with the buyer's own value as the least.
 */
function mustBeFair(product: Product, value: number, leastFromOthers: number) {
  if (value < product.sellingPrice / 2) throw refuse(400, 'The offer is lower than the min required');
  if (value >= product.sellingPrice) throw refuse(400, 'The offer has to be lower than the selling price');
  if (value < leastFromOthers) throw refuse(400, 'Offer is lower than a previous offer');
}

export function makeOffer(market: Market, buyer: User, product: Product, value: number): Offer {
  const { seller, offers } = product;
  if (seller === buyer) throw refuse(400, "Can't offer on your own product");
  if (!isOnSale(product)) throw refuse(400, 'Product is not live');
  if (closetTypeOf(seller) === 'ROLE_SHOWROOM') throw refuse(400, "Showrooms don't accept offers");
  if (offers.some((offer) => offer.buyer === buyer)) {
    throw refuse(400, 'User has already offered on this product');
  }
  // Looking at the first offer is enough, because acceptOffer leaves no others beside the live
  // one.
  if (offers[0]?.status === 'STATUS_LIVE') throw refuse(400, 'An offer is already live on the product');
  mustBeFair(product, value, offers[0]?.value ?? 0);
  const offer: Offer = {
    id: market.newId(),
    buyer,
    status: 'STATUS_PENDING',
    value,
    counter: null,
    edited: new Date(),
  };
  // Has to go to the front, where acceptOffer takes the best offer from.
  offers.unshift(offer);
  tell(market, seller, {
    as: 'SELLER',
    title: 'Recibiste una oferta',
    body: `${buyer.username} te ofrece ${pesos(value)} por ${titleOf(product)}`,
    link: '/mis-ventas/mis-productos',
    by: buyer,
    about: product,
  });
  return offer;
}

const answer = (market: Market, buyer: User, product: Product, said: string) =>
  tell(market, buyer, {
    as: 'BUYER',
    title: 'Respondieron tu oferta',
    body: `${product.seller.username} sobre ${titleOf(product)}: ${said}`,
    link: `/producto/id/${product.id}`,
    by: product.seller,
    about: product,
  });

/** Accepts the best offer, or counters it with a higher price. All other offers are removed. */
export function acceptOffer(market: Market, product: Product, counter?: number) {
  const [offer] = product.offers;
  if (offer?.status !== 'STATUS_PENDING') throw refuse(400, 'No offer waits for an answer');
  if (counter !== undefined) mustBeFair(product, counter, offer.value);
  // A null `counter` means that the offer was accepted at the buyer's own value.
  Object.assign(offer, { status: 'STATUS_LIVE', counter: counter ?? null, edited: new Date() });
  product.offers = [offer];
  answer(market, offer.buyer, product, counter ? `Te la deja a ${pesos(counter)}` : 'Aceptó tu oferta');
}

/**
 * Refuses if there are no offers or one is already live. Once the list is empty, the same buyers
 * may offer again.
 */
export function rejectOffers(market: Market, product: Product) {
  if (product.offers[0]?.status !== 'STATUS_PENDING') throw refuse(400, 'No offer waits for an answer');
  for (const { buyer } of product.offers) answer(market, buyer, product, 'Rechazó tu oferta');
  product.offers = [];
}
