import { open } from '../core/call';
import { id, like, list } from '../core/fields';
import { theProduct } from '../data/find';
import { shippingCost } from '../data/shipping';

export const shipping = [
  open(
    'POST /shipping/estimates',
    { body: { products: list(id), postcode: like(/^\d{4}$/, 'four digits') } },
    ({ market, body }) => {
      const products = body.products.map((wanted) => theProduct(market, wanted));
      return shippingCost(market, products, body.postcode) ?? new Response('');
    },
  ),
];
