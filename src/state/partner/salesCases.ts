/*
 * Keeps the list of a supplier's sold garments, which grows page by page.
 */
import type { SliceCases } from '../core/sliceOf';
import * as f from './salesFamilies';
import type { PartnerState } from './state';

export const sales: SliceCases<PartnerState> = {
  cases: (on) => {
    // Asking for the first page empties the list before the response is there, so a failed request
    // leaves it empty.
    on.addCase(f.getSupplierSales.requested, (state, { page = 1 }) => {
      if (page === 1) state.supplierSales = [];
    });
    on.addCase(f.getSupplierSales.done, (state, { page = 1, payload }) => {
      state.supplierSales = page > 1 ? [...state.supplierSales, ...payload] : payload;
    });
  },
};
