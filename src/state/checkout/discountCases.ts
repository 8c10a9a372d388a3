/*
 * Stores what the requests for discounts, campaigns, coupons and promotions bring back. Where an
 * action belongs to one choice, `inChoice` passes that choice to the case; the coupons are shared
 * by all choices. `campaignValues` depends on the other amounts, so cases that can make it
 * outdated set it to null, and `findCampaigns` fills it again through `setCampaignValues`.
 */
import type { SliceCases } from '../core/sliceOf';
import * as f from './discountFamilies';
import { inChoice } from './inChoice';
import { confirmOrder } from './paymentFamilies';
import type { CheckoutState } from './state';

/** The discounts and promotions of a purchase. */
export const discounts: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(
      f.getDiscount.done,
      inChoice((choice, { payload: { id, discount } }) => {
        // The amount is kept as text with two decimals: 150 becomes 150.00.
        choice.discounts = { id, value: discount.toFixed(2) };
      }),
    );
    on.addCase(
      f.discountOutOfStock,
      inChoice((choice) => {
        // The server has just given 0 for a discount, so the amounts that it gave earlier may not
        // hold any more.
        choice.campaignValues = null;
      }),
    );
    on.addCase(confirmOrder.done, ({ choices }) => {
      // What she has just bought may have used up a discount, or was her first purchase.
      for (const choice of Object.values(choices)) choice.campaignValues = null;
    });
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
    on.addCase(
      f.setCampaignValues,
      inChoice((choice, { payload }) => {
        choice.campaignValues = payload;
      }),
    );
    on.addCase(f.getCoupons.done, (state, { payload }) => {
      state.coupons = payload;
    });
    on.addCase(
      f.calculatePromotionDiscount.done,
      inChoice((choice, { payload }) => {
        choice.promotionEstimate = payload;
        // Tells an amount of 0 that the server has given from one that was never asked for. While
        // this is true and no promotion has ended, `findPromotions` doesn't ask again.
        choice.promotionsKnown = true;
        choice.promotionsTotal = payload.value + payload.valueShipping;
        // The campaigns are calculated from the price after promotions, so their values go
        // whenever that amount is stored anew.
        choice.campaignValues = null;
      }),
    );
  },
  flags: { loading: [f.calculatePromotionDiscount] },
};
