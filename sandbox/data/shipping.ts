import type { Market, Product } from './model';
import { carriersOf } from './records';

// By the first digit of the postal code, from the capital to the far south.
const distances = [0, 0, 1, 2, 3, 2, 1, 1, 3, 4];

const isPostcode = (code: string) => Number(code) >= 1000 && Number(code) <= 9431;

/** What it costs to send one seller's products; nothing when they cannot be sent there. */
export function shippingCost(market: Market, products: Product[], postcode: string) {
  const [first] = products;
  if (!first || !isPostcode(postcode)) return undefined;
  const carriers = carriersOf(market, first.seller);
  const carrier = carriers.find(({ name }) => name !== 'OFFICE') ?? carriers[0];
  if (!carrier) return undefined;
  const perParcel = 3900 + 850 * (distances[Number(postcode[0])] ?? 0);
  const value = carrier.name === 'OFFICE' ? 0 : perParcel + 400 * (products.length - 1);
  return { value, carrier: { name: carrier.name } };
}
