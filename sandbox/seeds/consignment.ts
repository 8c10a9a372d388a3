/*
 * Gives the account "purchases" past orders of garments that resellers sell for suppliers. Each
 * sale takes a relation found in the market, has garments made for it and passes them to `deal`;
 * an order that has been received also gets a review. Accounts and relations must exist
 * beforehand, because the lookups assume a match.
 */
import type { ShippingStatus } from '~/base/records/shipping';
import type { Market, Relation } from '../data/model';
import { deal } from '../trade/deal';
import { review, type Tailor } from './past';
import { account } from './people';

/** Adds sales of garments that resellers got from their suppliers. */
export function addConsignments(market: Market, garment: Tailor) {
  const buyer = account(market, 'purchases');
  let number = 0;
  const sell = (
    relation: Relation,
    days: number,
    amount = 1,
    parcels: ShippingStatus = 'STATUS_RECEIVED',
  ) => {
    const { key } = relation.reseller.user.seed!;
    const products = Array.from({ length: amount }, () => {
      // Counts across all sales, not per relation, so no two garments share a number in their SKU.
      number += 1;
      return garment(key, { relation, sku: `${relation.code}-V${number}` });
    });
    // Adds a garment without a relation when the count after this sale divides by 5. The first
    // sales bring it to 2, 3 and 5, so the third is mixed. A sale that steps over a multiple, such
    // as 9 to 11, adds none.
    const own = number % 5 ? [] : [garment(key)];
    const [order] = deal(market, buyer, [...products, ...own], { days, parcels }).orders;
    if (parcels === 'STATUS_RECEIVED') review(market, order!, 5, 'Gracias! Todo perfecto.');
  };
  const of = (reseller: string, supplier: string) =>
    market.relations.find(
      (one) =>
        one.reseller === account(market, reseller).partner &&
        one.supplier === account(market, supplier).partner,
    )!;

  const [sol, lara] = [of('reseller', 'supplier-1'), of('reseller', 'supplier-2')];
  for (let month = 0; month < 9; month += 1) sell(lara, 10 + month * 30, month % 2 ? 1 : 2);
  for (const days of [3, 20, 28]) sell(sol, days);

  const [gala, cata] = [of('reseller-1', 'supplier'), of('reseller-2', 'supplier')];
  sell(gala, 1, 4, 'STATUS_TRAVELING');
  sell(gala, 9, 5);
  for (const days of [40, 70, 100, 130]) sell(cata, days, 4);
}
