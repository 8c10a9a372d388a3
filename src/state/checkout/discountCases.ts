import type { SliceCases } from '../core/sliceOf';
import * as f from './discountFamilies';
import type { CheckoutState } from './state';

/** The discounts and promotions of a purchase. */
export const discounts: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(f.getDiscount.done, (state, { payload: { id, discount } }) => {
      state.discounts = { id, value: discount.toFixed(2) };
    });
    on.addCase(f.setDiscounts, (state, { payload }) => {
      state.discounts = payload;
    });
    on.addCase(f.getCampaigns.done, (state, { payload }) => {
      state.campaigns = payload;
    });
    on.addCase(f.getCoupons.done, (state, { payload }) => {
      state.coupons = payload;
    });
    on.addCase(f.calculatePromotionDiscount.done, (state, { payload }) => {
      state.promotionEstimate = payload;
      state.promotionsKnown = true;
      state.promotionsTotal = payload.value + payload.valueShipping;
    });
  },
  flags: { loading: [f.calculatePromotionDiscount] },
};
