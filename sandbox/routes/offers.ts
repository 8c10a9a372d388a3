/*
 * Carries an offer from the buyer who makes it to the seller who accepts, rejects or counters it.
 * The seller's calls name the product and not an offer, and `ownProduct` stands before each
 * change. Both lists pair offers with their products, sort the pairs by the latest edit and build
 * the records only for the page that is returned.
 */
import { member } from '../core/call';
import { integer } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { mustBeWelcome, theProduct } from '../data/find';
import { ownProduct } from '../data/ownProducts';
import type { Offer } from '../data/model';
import { acceptOffer, makeOffer, rejectOffers } from '../data/offers';
import { offerRecord, productRecord } from '../data/productRecords';
import { waitsForAnswer } from '../data/products';

/** Low amounts pass here, because `makeOffer` refuses them with the messages that the app knows. */
const amount = integer(0, 100_000_000);

/**
 * Compares pairs by the time of the last edit, so changing an old offer moves it to the top.
 */
const newestFirst = (a: { offer: Offer }, b: { offer: Offer }) =>
  b.offer.edited.getTime() - a.offer.edited.getTime();

export const offers = [
  member('POST /offers/{productId}/products', { body: { value: amount } }, ({ me, market, path, body }) => {
    const product = theProduct(market, path.productId);
    // Runs before the offer is made, so a buyer who is refused here leaves no offer behind.
    mustBeWelcome(me, product.seller);
    return offerRecord(makeOffer(market, me, product, body.value));
  }),

  member('GET /offers/seller', { query: paging }, ({ me, market, query }) => {
    // Each product gives one entry or none: `flatMap` drops the empty arrays. Only the first offer
    // is looked at, for the date that the list is sorted by.
    const waiting = me.products.flatMap((product) => {
      const [offer] = product.offers;
      return offer && waitsForAnswer(product) ? [{ product, offer }] : [];
    });
    return pageOf(waiting.sort(newestFirst), query).map(({ product }) => productRecord(market, product));
  }),
  member('GET /offers/buyer', { query: paging }, ({ me, market, query }) => {
    // Offers are kept on the products, so the buyer's own are gathered by going through the whole
    // market. A product on which she has two offers appears twice, each time with a different
    // offer in front.
    const mine = [...market.products.values()].flatMap((product) =>
      product.offers.filter(({ buyer }) => buyer === me).map((offer) => ({ product, offer })),
    );
    return pageOf(mine.sort(newestFirst), query).map(({ product, offer }) => {
      const others = product.offers.filter((one) => one !== offer);
      // The buyer's own offer comes first, even if somebody has offered more.
      return { ...productRecord(market, product), offers: [offer, ...others].map(offerRecord) };
    });
  }),

  member('PATCH /offers/{productId}/product', {}, ({ me, market, path }) => {
    acceptOffer(market, ownProduct(market, me, path.productId));
    return {};
  }),
  member('DELETE /offers/{productId}/product', {}, ({ me, market, path }) => {
    rejectOffers(market, ownProduct(market, me, path.productId));
    return {};
  }),
  member(
    'PATCH /offers/{productId}/counter/product',
    { body: { value: amount } },
    ({ me, market, path, body }) => {
      // A counter-offer is the same acceptance with an amount added. Without that third argument,
      // as in the call above, the offer is accepted as it stands.
      acceptOffer(market, ownProduct(market, me, path.productId), body.value);
      return {};
    },
  ),
];
