import { createReducer } from '@reduxjs/toolkit';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { getCarrierStores } from './families';

interface ShippingState {
  /** The branches of each carrier in the locality that was requested last. The map pages read them. */
  carrierStores: Record<number, CarrierBranchRecord[]>;
}
const initial: ShippingState = { carrierStores: {} };

export const shippingSlice = createReducer(initial, (on) => {
  // Otherwise the map would show the branches of the previous locality until the response arrives.
  on.addCase(getCarrierStores.requested, (state, { carrierId }) => {
    delete state.carrierStores[carrierId];
  });
  on.addCase(getCarrierStores.done, (state, { payload: { carrierStores, carrierId } }) => {
    state.carrierStores[carrierId] = carrierStores;
  });
});
