import type { AddressRecord, CarrierRecord } from '~/base/records/shipping';
import type { Market, Product, Town, User } from './model';
import { carriersOf } from './records';

export interface Shipping {
  carrier: CarrierRecord;
  value: number;
}

// The greatest distance in kilometres, and the price of a parcel up to there.
const fares = [
  [60, 3900],
  [300, 4700],
  [800, 5600],
  [1500, 6900],
  [Infinity, 8200],
] as const;
const PER_FURTHER_PRODUCT = 400;
const TO_THE_DOOR = 1200;
const BY_OCA = 300;

/**
 * Whether the postal code exists and a carrier delivers there. Nobody delivers to 8999, so that this case can
 * be tried.
 */
export const isServed = (code: string) => /^[1-9]\d{3}$/.test(code) && code <= '9431' && code !== '8999';

/**
 * The carriers that serve a town: the mail everywhere, Oca where it has branches, the pickup offices in their
 * own province.
 */
export function carriersIn(market: Market, town: Town, code = ''): CarrierRecord[] {
  if (code && !isServed(code)) return [];
  const offices = market.branches.filter(({ shipping_carrier: by }) => by.name === 'OFFICE');
  const near = offices.some(({ address }) => address.region.state.id === town.region.state.id);
  return market.carriers.flatMap((carrier) => {
    if (carrier.name === 'OFFICE') return near ? { ...carrier, stores: offices } : [];
    return carrier.name === 'Oca' && !town.branches.includes('O') ? [] : carrier;
  });
}

/** Finds the town with the closest postal code, because neighbouring towns have similar codes. */
function townAt({ towns }: Market, code: string): Town {
  const wanted = Number(code);
  let best = towns[0]!;
  let least = Infinity;
  for (const town of towns) {
    const apart = town.postalCode > wanted ? town.postalCode - wanted : wanted - town.postalCode;
    if (apart >= least) continue;
    best = town;
    least = apart;
  }
  return best;
}

function kilometres(from: Town, to: Town) {
  const [perDegreeSouth, perDegreeWest] = [111, 90];
  return Math.hypot((from.south - to.south) * perDegreeSouth, (from.west - to.west) * perDegreeWest);
}

function price(market: Market, products: Product[], to: Town, carrier: CarrierRecord) {
  if (carrier.name === 'OFFICE') return 0;
  const from = townAt(market, products[0]?.seller.sellingAddress?.postalCode ?? '');
  const [, fare] = fares.find(([most]) => kilometres(from, to) <= most)!;
  return fare + PER_FURTHER_PRODUCT * (products.length - 1) + (carrier.name === 'Oca' ? BY_OCA : 0);
}

/**
 * The carrier that brings this seller's parcels to a home. It is the mail if she has chosen none, or only the
 * pickup offices.
 */
function homeCarrier(market: Market, seller: User): CarrierRecord {
  const carriers = carriersOf(market, seller).filter(({ name }) => name !== 'OFFICE');
  return (
    carriers.find((one) => one.is_default) ?? carriers[0] ?? market.carriers.find((one) => one.is_default)!
  );
}

/**
 * What one parcel to a home costs, or undefined if no carrier delivers there. It is sent from the seller of
 * the first product.
 */
export function shippingHome(market: Market, products: Product[], code: string): Shipping | undefined {
  const [first] = products;
  if (!first || !isServed(code)) return undefined;
  const carrier = homeCarrier(market, first.seller);
  return { carrier, value: TO_THE_DOOR + price(market, products, townAt(market, code), carrier) };
}

/** What one parcel to a saved destination costs, be it a home or a branch. */
export function shippingTo(market: Market, products: Product[], to: AddressRecord): Shipping | undefined {
  if (!to.store) return shippingHome(market, products, to.address?.postal_code ?? '');
  const { shipping_carrier: by, address } = to.store;
  const carrier = market.carriers.find(({ id }) => id === by.id)!;
  const town = market.towns.find(({ region }) => region.id === address.region.id)!;
  return { carrier, value: price(market, products, town, carrier) };
}
