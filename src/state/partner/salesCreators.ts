import { list, lists, record, search } from '../core/body';
import { creator } from '../core/request';
import * as f from './salesFamilies';
import { partnerService, type SalesAsked } from './service';

/** Loads the sales of a reseller, one record for each supplier and month. */
export const getPartnerResellerSales = creator(f.getPartnerResellerSales, (asked: SalesAsked = {}) => ({
  call: () => partnerService.getPartnerResellerSales(asked),
  expect: 200,
  list: { append: !!asked.offset },
  done: (body) => ({ payload: search(body, 'relation') }),
}));

/** Loads the products that a reseller sold of one supplier in one month. */
export const getPartnerResellerSalesDetails = creator(
  f.getPartnerResellerSalesDetails,
  (relationId: number, month: number, year: number) => ({
    call: () => partnerService.getPartnerResellerSalesDetails(relationId, month, year),
    expect: 'any',
    list: { append: false },
    done: (body) => {
      record(body, 'totals');
      return { payload: lists(body, 'products') };
    },
  }),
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
