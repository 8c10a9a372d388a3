/*
 * Names the actions for loading a supplier's sales; `page` travels with request and response, so
 * that the reducer can choose between replacing and adding.
 */
import type { SupplierSaleRecord } from '~/base/records/partner';
import { family } from '../core/family';

/** The first page if `page` is missing. */
interface PageOf {
  page?: number;
}
export const getSupplierSales = family<PageOf & { payload: SupplierSaleRecord[] }, object, PageOf>()(
  'GET_SUPPLIER_SALES_REQUESTED',
  'GET_SUPPLIER_SALES_SUCCESSFUL',
  'GET_SUPPLIER_SALES_ERRORED',
);
