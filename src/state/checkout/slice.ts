import { sliceOf, type SliceCases } from '../core/sliceOf';
import { discounts } from './discountCases';
import { inChoice } from './inChoice';
import { payment } from './paymentCases';
import * as f from './purchaseFamilies';
import { shipping } from './shippingCases';
import { initialCheckout, initialChoice, type CheckoutState } from './state';

/** Makes a reducer that stores the payload in `field`. */
const into =
  <Field extends keyof CheckoutState>(field: Field) =>
  (state: CheckoutState, { payload }: { payload: CheckoutState[Field] }) => {
    state[field] = payload;
  };

/** The products of the purchase, and the campaigns. */
const purchase: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(f.resetState, (state, { choiceId }) => {
      state.choices[choiceId] = { ...initialChoice, id: choiceId };
      state.cartActionSheetOpen = false;
    });
    on.addCase(
      f.setPurchase,
      inChoice((choice, { payload }) => {
        // The sellers may have started or ended a promotion since the last estimate.
        Object.assign(choice, payload, { promotionsKnown: false, campaignValues: null });
      }),
    );
    on.addCase(f.getWelcomeBuyerCampaign.done, into('welcomeBuyerCampaign'));
    on.addCase(f.getWelcomeSellerCampaign.done, into('welcomeSellerCampaign'));
    on.addCase(f.getFreeShippingCampaigns.done, into('freeShippingCampaigns'));
    on.addCase(f.toggleCartActionSheet, (state, { open }) => {
      state.cartActionSheetOpen = open;
    });
  },
};

export const checkoutSlice = sliceOf(initialCheckout, [purchase, shipping, discounts, payment]);
