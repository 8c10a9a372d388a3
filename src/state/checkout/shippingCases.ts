/*
 * Keeps the saved destinations, the pickup offices and what each choice holds of them. When
 * confirmed shipments or their prices change, the shipping total is computed again, and promotions
 * and campaign values count as unknown. If the shipments themselves change, a discount that has an
 * id is lost too. A destination that disappears from the shared list is also removed from every
 * choice, not just from the one on the screen.
 */
import { shippingTotal } from '~/base/purchase/totals';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import type { SliceCases } from '../core/sliceOf';
import { inChoice } from './inChoice';
import * as f from './shippingFamilies';
import { noDestinations, type CheckoutState, type Choice } from './state';

/**
 * Call it after `shippingList` has changed, because the total is computed from that list.
 */
function pricesChanged(choice: Choice) {
  choice.totalShippingEstimate = shippingTotal(choice.shippingList);
  choice.promotionsKnown = false;
  choice.campaignValues = null;
}
/** For changes that the buyer makes. Her discount was computed for the previous shipments. */
function shipmentsChanged(choice: Choice) {
  pricesChanged(choice);
  if (choice.discounts.id !== undefined) choice.discounts = { isLost: true };
}

/** Nothing can be sent to a deleted destination, so the buyer has to choose the shipping of these parcels again. */
function forgetDestinations({ choices }: CheckoutState, isGone: (id: number) => boolean) {
  for (const choice of Object.values(choices)) {
    for (const kind of Object.keys(noDestinations) as (keyof typeof noDestinations)[]) {
      const chosen = choice.shippingMethodSelected[kind];
      if (chosen && isGone(chosen.id)) choice.shippingMethodSelected[kind] = null;
    }
    const left = choice.shippingList.filter(({ estimateInfo }) => !isGone(estimateInfo.addressId));
    // Clearing a destination that was only selected changes no price, so such a choice keeps its
    // total and discount.
    if (left.length === choice.shippingList.length) continue;
    choice.shippingList = left;
    shipmentsChanged(choice);
  }
}

/**
 * Compares only destination and price: destination 7 at 500 equals 7 at 500, but not 7 at 550.
 */
const isSameShipment = (one: ShippingEstimateEntry, other: ShippingEstimateEntry) =>
  one.addressId === other.addressId && one.estimate.value === other.estimate.value;

/** The destinations of the parcels, and the shipping prices. */
export const shipping: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(f.getShippingMethods.requested, (state) => {
      state.shippingMethods = [];
    });
    // With an empty payload `every` is true for any id, so all selected destinations and confirmed
    // shipments are dropped.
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

    on.addCase(
      f.selectShippingMethod,
      inChoice((choice, { payload }) => {
        choice.shippingMethodSelected = payload;
      }),
    );
    on.addCase(
      f.setShippingList,
      inChoice((choice, { payload }) => {
        const { shippingList: confirmed } = choice;
        // With steps 0 and 1 confirmed, step 1 is found at index 1 and replaced. Step 2 gives -1,
        // so it is appended at index 2.
        const known = confirmed.findIndex(({ step }) => step === payload.step);
        const before = confirmed[known]?.estimateInfo;
        // Confirming the same shipment again must not cost the buyer her discount.
        if (before && isSameShipment(before, payload.estimateInfo)) return;
        confirmed[known < 0 ? confirmed.length : known] = payload;
        shipmentsChanged(choice);
      }),
    );
    on.addCase(
      f.setShipmentPrices,
      inChoice((choice, { payload }) => {
        // Prices belong to shipments by position. If two prices come for three shipments, the
        // third keeps its estimate.
        choice.shippingList.forEach((shipment, i) => {
          shipment.estimateInfo = payload[i] ?? shipment.estimateInfo;
        });
        // The discount stays here, because the buyer hasn't changed her shipments.
        pricesChanged(choice);
      }),
    );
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
