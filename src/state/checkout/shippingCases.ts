import { shippingTotal } from '~/base/purchase/totals';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import type { SliceCases } from '../core/sliceOf';
import * as f from './shippingFamilies';
import { noDestinations, type CheckoutState } from './state';

function shipmentsChanged(state: CheckoutState) {
  state.totalShippingEstimate = shippingTotal(state.shippingList);
  // The discount and the promotions were computed for the previous shipments.
  if (state.discounts.id !== undefined) state.discounts = { isLost: true };
  state.promotionsKnown = false;
}

const isSameShipment = (one: ShippingEstimateEntry, other: ShippingEstimateEntry) =>
  one.addressId === other.addressId && one.estimate.value === other.estimate.value;

/** The destinations of the parcels, and the shipping prices. */
export const shipping: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(f.getShippingMethods.requested, (state) => {
      state.shippingMethods = [];
    });
    on.addCase(f.getShippingMethods.done, (state, { payload }) => {
      state.shippingMethods = payload;
    });
    for (const { done } of [f.saveShippingStore, f.addShippingAddress]) {
      on.addCase(done, (state, { payload }) => {
        // The list may already have it: if the first response was lost, the whole list was loaded again.
        const others = state.shippingMethods.filter(({ id }) => id !== payload.id);
        state.shippingMethods = [payload, ...others];
      });
    }
    on.addCase(f.deleteShippingAddress.done, (state, { payload: gone }) => {
      state.shippingMethods = state.shippingMethods.filter(({ id }) => id !== gone);
      // Nothing can be sent there any more, so the buyer has to choose the shipping of these parcels again.
      for (const kind of Object.keys(noDestinations) as (keyof typeof noDestinations)[]) {
        if (state.shippingMethodSelected[kind]?.id === gone) state.shippingMethodSelected[kind] = null;
      }
      const left = state.shippingList.filter(({ estimateInfo }) => estimateInfo.addressId !== gone);
      if (left.length === state.shippingList.length) return;
      state.shippingList = left;
      shipmentsChanged(state);
    });
    on.addCase(f.getPickup.done, (state, { payload }) => {
      state.pickupOptions = payload;
    });
    on.addCase(f.getMultiEstimates.done, (state, { payload }) => {
      state.shippingMultiEstimate = payload;
    });

    on.addCase(f.selectShippingMethod, (state, { payload }) => {
      state.shippingMethodSelected = payload;
    });
    on.addCase(f.setShippingList, (state, { payload }) => {
      const known = state.shippingList.findIndex(({ step }) => step === payload.step);
      const before = state.shippingList[known]?.estimateInfo;
      if (before && isSameShipment(before, payload.estimateInfo)) return;
      state.shippingList[known < 0 ? state.shippingList.length : known] = payload;
      shipmentsChanged(state);
    });
  },
  flags: {
    loading: [
      f.getShippingMethods,
      f.getPickup,
      f.getMultiEstimates,
      f.saveShippingStore,
      f.addShippingAddress,
      f.deleteShippingAddress,
    ],
  },
};
