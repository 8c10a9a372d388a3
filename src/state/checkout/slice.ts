import { sliceOf, type SliceCases } from '../core/sliceOf';
import { discounts } from './discountCases';
import { payment } from './paymentCases';
import * as f from './purchaseFamilies';
import { shipping } from './shippingCases';
import { initialCheckout, type CheckoutState } from './state';

/** Makes a reducer that stores the payload in `field`. */
const into =
  <Field extends keyof CheckoutState>(field: Field) =>
  (state: CheckoutState, { payload }: { payload: CheckoutState[Field] }) => {
    state[field] = payload;
  };

/** The products of the purchase, and the campaigns. */
const purchase: SliceCases<CheckoutState> = {
  cases: (on) => {
    // The campaigns don't belong to a purchase, and the buyer may go back to the payment of the last one.
    on.addCase(f.resetState, (state) => ({
      ...initialCheckout,
      welcomeBuyerCampaign: state.welcomeBuyerCampaign,
      welcomeSellerCampaign: state.welcomeSellerCampaign,
      freeShippingCampaigns: state.freeShippingCampaigns,
      purchases: state.purchases,
      orderConfirmation: state.orderConfirmation,
      failedElsewhere: state.failedElsewhere,
    }));
    on.addCase(f.setPurchase, (state, { payload }) => {
      // The sellers may have started or ended a promotion since the last estimate.
      Object.assign(state, payload, { promotionsKnown: false });
    });
    on.addCase(f.getWelcomeBuyerCampaign.done, into('welcomeBuyerCampaign'));
    on.addCase(f.getWelcomeSellerCampaign.done, into('welcomeSellerCampaign'));
    on.addCase(f.getFreeShippingCampaigns.done, into('freeShippingCampaigns'));
    on.addCase(f.toggleCartActionSheet, (state, { open }) => {
      state.cartActionSheetOpen = open;
    });
  },
};

export const checkoutSlice = sliceOf(initialCheckout, [purchase, shipping, discounts, payment]);
