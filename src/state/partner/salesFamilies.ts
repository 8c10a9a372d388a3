import type {
  ResellerSaleDetailsRecord,
  ResellerSalesPage,
  SupplierSaleRecord,
} from '~/base/records/partner';
import { family } from '../core/family';

// "PARNET" is what these types have always been called.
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
/** Without a page the first one. */
interface PageOf {
  page?: number;
}
export const getSupplierSales = family<PageOf & { payload: SupplierSaleRecord[] }, object, PageOf>()(
  'GET_SUPPLIER_SALES_REQUESTED',
  'GET_SUPPLIER_SALES_SUCCESSFUL',
  'GET_SUPPLIER_SALES_ERRORED',
);
