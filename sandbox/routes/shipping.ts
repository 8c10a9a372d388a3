/*
 * Estimates what it costs to ship products, either to a postcode or for several sellers at once,
 * each with a chosen destination. Ids are first resolved to products and destinations, then the
 * shipping module works out the price, which may be missing.
 */
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import { open } from '../core/call';
import { id, like, list, record } from '../core/fields';
import { found, theProduct } from '../data/find';
import { closetTypeOf, personRecord } from '../data/records';
import { shippingHome, shippingTo } from '../data/shipping';

export const shipping = [
  open(
    'POST /shipping/estimates',
    { body: { products: list(id), postcode: like(/^\d{4}$/, 'four digits') } },
    ({ market, body }) => {
      const products = body.products.map((wanted) => theProduct(market, wanted));
      const cost = shippingHome(market, products, body.postcode);
      // Without a price the route returns a Response of its own in place of the object with value
      // and carrier.
      return cost ? { value: cost.value, carrier: { name: cost.carrier.name } } : new Response('');
    },
  ),
  open(
    'POST /shipping/estimates/multis',
    { body: { addressBySellers: list(record({ shippingAddress: id, products: list(id) })) } },
    ({ market, body }) =>
      body.addressBySellers.map(({ shippingAddress, products: ids }): ShippingEstimateEntry => {
        const to = found(market.destinations.get(shippingAddress));
        const products = ids.map((wanted) => theProduct(market, wanted));
        // The first product's seller stands for the whole entry, so an entry must hold products of
        // one seller. An empty list passes undefined to `found`.
        const { seller } = found(products[0]);
        // A missing price doesn't drop the entry: its estimate has an undefined value, and the
        // answers stay in the order of the request. For a store the carrier's name serves as the
        // address.
        const cost = shippingTo(market, products, to);
        return {
          seller: { ...personRecord(seller), type: closetTypeOf(seller) },
          products: products.map((product) => ({ id: product.id })),
          addressId: to.id,
          address: to.store ? { name: cost?.carrier.name } : {},
          estimate: { value: cost?.value },
        };
      }),
  ),
];
