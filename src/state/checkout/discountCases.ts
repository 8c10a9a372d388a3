import type { SliceCases } from '../core/sliceOf';
import * as f from './discountFamilies';
import { inChoice } from './inChoice';
import type { CheckoutState } from './state';

/** The discounts and promotions of a purchase. */
export const discounts: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(
      f.getDiscount.done,
      inChoice((choice, { payload: { id, discount } }) => {
        choice.discounts = { id, value: discount.toFixed(2) };
      }),
    );
    on.addCase(
      f.setDiscounts,
      inChoice((choice, { payload }) => {
        choice.discounts = payload;
      }),
    );
    on.addCase(
      f.getCampaigns.done,
      inChoice((choice, { payload }) => {
        choice.campaigns = payload;
      }),
    );
    on.addCase(f.getCoupons.done, (state, { payload }) => {
      state.coupons = payload;
    });
    on.addCase(
      f.calculatePromotionDiscount.done,
      inChoice((choice, { payload }) => {
        choice.promotionEstimate = payload;
        choice.promotionsKnown = true;
        choice.promotionsTotal = payload.value + payload.valueShipping;
      }),
    );
  },
  flags: { loading: [f.calculatePromotionDiscount] },
};
