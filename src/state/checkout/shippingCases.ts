import { shippingTotal } from '~/base/purchase/totals';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import type { SliceCases } from '../core/sliceOf';
import * as f from './shippingFamilies';
import { noDestinations, type CheckoutState } from './state';

function pricesChanged(state: CheckoutState) {
  state.totalShippingEstimate = shippingTotal(state.shippingList);
  state.promotionsKnown = false;
}
/** For changes that the buyer makes. Her discount was computed for the previous shipments. */
function shipmentsChanged(state: CheckoutState) {
  pricesChanged(state);
  if (state.discounts.id !== undefined) state.discounts = { isLost: true };
}

/** Nothing can be sent to a deleted destination, so the buyer has to choose the shipping of these parcels again. */
function forgetDestinations(state: CheckoutState, isGone: (id: number) => boolean) {
  for (const kind of Object.keys(noDestinations) as (keyof typeof noDestinations)[]) {
    const chosen = state.shippingMethodSelected[kind];
    if (chosen && isGone(chosen.id)) state.shippingMethodSelected[kind] = null;
  }
  const left = state.shippingList.filter(({ estimateInfo }) => !isGone(estimateInfo.addressId));
  if (left.length === state.shippingList.length) return;
  state.shippingList = left;
  shipmentsChanged(state);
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
      // The buyer may have deleted some on another phone.
      forgetDestinations(state, (id) => payload.every((one) => one.id !== id));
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
      forgetDestinations(state, (id) => id === gone);
    });
    on.addCase(f.getPickup.done, (state, { payload }) => {
      state.pickupOptions = payload;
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
    on.addCase(f.setShipmentPrices, (state, { payload }) => {
      state.shippingList.forEach((shipment, i) => {
        shipment.estimateInfo = payload[i] ?? shipment.estimateInfo;
      });
      pricesChanged(state);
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
