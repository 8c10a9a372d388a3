import { ask } from '../core/ask';
import { list, lists, record, search } from '../core/body';
import { creator } from '../core/request';
import * as f from './salesFamilies';
import { partnerService, type SalesAsked } from './service';

/** Loads the sales of a reseller, one record for each supplier and month. */
export const getPartnerResellerSales = (asked: SalesAsked) =>
  ask(
    () => partnerService.getPartnerResellerSales(asked),
    (body) => search(body, 'relation'),
    200,
  );

/** Loads the products that a reseller sold of one supplier in one month. */
export const getPartnerResellerSalesDetails = (relationId: number, month: number, year: number) =>
  ask(
    () => partnerService.getPartnerResellerSalesDetails(relationId, month, year),
    (body) => {
      record(body, 'totals');
      return lists(body, 'products');
    },
  );

/** Loads a page of the sold garments of a supplier. */
export const getSupplierSales = creator(
  f.getSupplierSales,
  (partnerId: number, page?: number, limit?: number) => ({
    call: () => partnerService.getSupplierSales(partnerId, page, limit),
    expect: 'any',
    list: { append: page !== undefined && page > 1 },
    requested: { page },
    done: (body) => ({ page, payload: list(body, 'product_id') }),
  }),
);
