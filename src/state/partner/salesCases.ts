import type { Subject } from '../core/sliceOf';
import * as f from './salesFamilies';
import type { PartnerState } from './state';

const PAGE = 10;

export const sales: Subject<PartnerState> = {
  cases: (on) => {
    on.addCase(f.getPartnerResellerSales.done, (state, { payload }) => {
      state.resellerSales = payload;
    });
    // The details of another month would stand under the title of this one.
    on.addCase(f.getPartnerResellerSalesDetails.requested, (state) => {
      state.resellerSaleDetails = null;
    });
    on.addCase(f.getPartnerResellerSalesDetails.done, (state, { payload }) => {
      state.resellerSaleDetails = payload;
    });
    on.addCase(f.getSupplierSales.requested, (state, { page = 1 }) => {
      if (page > 1) return;
      state.supplierSales = [];
      state.hasMoreSupplierSales = true;
    });
    on.addCase(f.getSupplierSales.done, (state, { page = 1, payload }) => {
      state.supplierSales = page > 1 ? [...state.supplierSales, ...payload] : payload;
      state.hasMoreSupplierSales = payload.length === PAGE;
    });
  },
  flags: { loading: [f.getPartnerResellerSales, f.getSupplierSales.done, f.getSupplierSales.errored] },
  named: [f.getPartnerResellerSalesDetails, f.getSupplierSales.requested],
};
