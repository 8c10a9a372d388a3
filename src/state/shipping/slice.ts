import { createReducer } from '@reduxjs/toolkit';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { getCarrierStores } from './families';

interface ShippingState {
  /** By carrier: its branches in the locality that was chosen last, for the page that shows them on a map. */
  carrierStores: Record<number, CarrierBranchRecord[]>;
}
const initial: ShippingState = { carrierStores: {} };

/** Provinces, localities and carriers are kept by the page that asks for them. */
export const shippingSlice = createReducer(initial, (on) => {
  // Nobody is sent to a branch of the locality before.
  on.addCase(getCarrierStores.requested, (state, { carrierId }) => {
    delete state.carrierStores[carrierId];
  });
  on.addCase(getCarrierStores.done, (state, { payload: { carrierStores, carrierId } }) => {
    state.carrierStores[carrierId] = carrierStores;
  });
});
