import { shippingTotal } from '~/base/purchase/totals';
import type { SliceCases } from '../core/sliceOf';
import * as f from './shippingFamilies';
import { noDestinations, type CheckoutState } from './state';

function shipmentsChanged(state: CheckoutState) {
  state.totalShippingEstimate = shippingTotal(state.shippingList);
  // These were worked out for the shipments as they were.
  state.discounts = {};
  state.promotionsKnown = false;
}

/** Where the parcels go, and what that costs. */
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
        // It may have been read with the others already.
        const others = state.shippingMethods.filter(({ id }) => id !== payload.id);
        state.shippingMethods = [payload, ...others];
      });
    }
    on.addCase(f.deleteShippingAddress.done, (state, { payload: gone }) => {
      state.shippingMethods = state.shippingMethods.filter(({ id }) => id !== gone);
      // Nothing may be sent there any more: its steps have to be chosen anew.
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
