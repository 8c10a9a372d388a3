import type {
  ResellerSaleDetailsRecord,
  ResellerSalesPage,
  SupplierSaleRecord,
} from '~/base/records/partner';
import { family } from '../core/family';

// "PARNET" isn't a typing error here: these action types are spelled like that.
export const getPartnerResellerSales = family<{ payload: ResellerSalesPage }>()(
  'GET_PARNET_RESELLER_SALES_REQUESTED',
  'GET_PARNET_RESELLER_SALES_SUCCESSFUL',
  'GET_PARNET_RESELLER_SALES_ERRORED',
);
export const getPartnerResellerSalesDetails = family<{ payload: ResellerSaleDetailsRecord }>()(
  'GET_PARNET_RESELLER_SALE_DETAILS_REQUESTED',
  'GET_PARNET_RESELLER_SALE_DETAILS_SUCCESSFUL',
  'GET_PARNET_RESELLER_SALE_DETAILS_ERRORED',
);
/** The first page if `page` is missing. */
interface PageOf {
  page?: number;
}
export const getSupplierSales = family<PageOf & { payload: SupplierSaleRecord[] }, object, PageOf>()(
  'GET_SUPPLIER_SALES_REQUESTED',
  'GET_SUPPLIER_SALES_SUCCESSFUL',
  'GET_SUPPLIER_SALES_ERRORED',
);
