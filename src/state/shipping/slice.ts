import type {
  CarrierBranchRecord,
  CarrierRecord,
  LocalityRecord,
  ProvinceRecord,
} from '~/base/records/shipping';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface ShippingState {
  status: string | null;
  /** Null until they are asked for. */
  stateStruct: ProvinceRecord[] | null;
  /** Of the province that was chosen last. */
  regionStruct: LocalityRecord[] | null;
  /** Of the locality that was chosen last, with the branches of each that were loaded. */
  carrierOptions: CarrierRecord[];
  carrierStores: Record<number, CarrierBranchRecord[]> | null;
}
const initial: ShippingState = {
  status: null,
  stateStruct: null,
  regionStruct: null,
  carrierOptions: [],
  carrierStores: null,
};

/** Places, and who carries parcels there. */
export const shippingSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getStates.done, (state, { statesData }) => {
        state.stateStruct = statesData;
      });
      on.addCase(f.getRegions.done, (state, { regionStruct }) => {
        state.regionStruct = regionStruct;
      });
      on.addCase(f.getCarrierOptions.requested, (state) => {
        state.carrierOptions = [];
      });
      on.addCase(f.getCarrierOptions.done, (state, { payload }) => {
        state.carrierOptions = payload.carriersData;
        state.carrierStores = null;
      });
      // Nobody is sent to a branch of the locality before.
      on.addCase(f.getCarrierStores.requested, (state, { carrierId }) => {
        delete state.carrierStores?.[carrierId];
      });
      on.addCase(f.getCarrierStores.done, (state, { payload: { carrierStores, carrierId } }) => {
        state.carrierStores = { ...state.carrierStores, [carrierId]: carrierStores };
      });
    },
    named: [f.getStates, f.getRegions, f.getCarrierOptions, f.getCarrierStores],
  },
]);
