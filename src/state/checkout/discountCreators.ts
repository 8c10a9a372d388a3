import type { DiscountRequest, PromotionsRequest } from '~/base/records/order';
import { isPromotionOver } from '~/base/purchase/promotions';
import { promosAvailable, promotionsRequest } from '~/base/purchase/requests';
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { PromotionEstimate } from '~/base/records/promotion';
import type { Answer } from '../core/client';
import { amounts, list, record } from '../core/body';
import { creator } from '../core/request';
import type { AppState, AppThunk } from '../store';
import * as f from './discountFamilies';
import { selectChoice } from './selectors';
import { checkoutService } from './service';

/**
 * For requests whose result depends on the confirmed shipments of a choice. If these change before the response arrives,
 * it isn't stored.
 */
function forTheseShipments<Body>(choiceId: number, call: () => Promise<Answer<Body>>) {
  let asked: SellerShippingChoice[];
  return {
    call: (state: AppState) => {
      asked = selectChoice(state, choiceId).shippingList;
      return call();
    },
    expect: 200,
    hasPlace: (state: AppState) => selectChoice(state, choiceId).shippingList === asked,
    list: { append: false },
  };
}

/** Requests the amount of a discount. Ends with `discountOutOfStock` if it is 0 for this purchase. */
export const getDiscount = creator(f.getDiscount, (choiceId: number, wanted: DiscountRequest) => ({
  ...forTheseShipments(choiceId, () => checkoutService.getDiscount(wanted)),
  done: (body) => ({ choiceId, payload: record(body) }),
  refused: ({ payload }) => (payload.discount > 0 ? undefined : f.discountOutOfStock({ choiceId })),
}));
/** Loads the campaigns for the products of a choice. `findCampaigns` also asks what they take off. */
export const getCampaigns = creator(f.getCampaigns, (choiceId: number, quiet: boolean) => ({
  call: (state: AppState) => {
    const products = selectChoice(state, choiceId).completeProducts.map(({ id }) => id);
    return checkoutService.getCampaigns(products, { quiet });
  },
  expect: 200,
  done: (body) => ({ choiceId, payload: list(body, 'id') }),
  dialog: !quiet && 'refusals',
}));
export const getCoupons = creator(f.getCoupons, () => ({
  call: checkoutService.getCoupons,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
}));
/** Requests the amount that the promotions of the closets take off. */
const calculatePromotionDiscount = creator(
  f.calculatePromotionDiscount,
  (choiceId: number, purchase: PromotionsRequest, dialog: boolean) => ({
    ...forTheseShipments(choiceId, () => checkoutService.calculatePromotionDiscount(purchase)),
    done: (body) => ({ choiceId, payload: amounts(body, 'value', 'valueShipping') }),
    dialog,
  }),
);
const nothing: PromotionEstimate = { value: 0, valueShipping: 0 };

/**
 * Requests the amount of the promotions, unless it is up to date. Resolves to false if the request failed. Pass `dialog`
 * as false if the caller tells the user what is wrong with her purchase.
 */
export const findPromotions =
  (choiceId: number, dialog = true): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const choice = selectChoice(getState(), choiceId);
    const { promotionEstimate: known } = choice;
    const wanted = promotionsRequest(choice);
    if (!wanted.productsByOrder.length) return true;
    if (!wanted.promotion.length) {
      // No product has a promotion any more, but the store may still have the amount of one that has ended.
      if (known.value || known.valueShipping)
        dispatch(f.calculatePromotionDiscount.done({ choiceId, payload: nothing }));
      return true;
    }
    const isOld = promosAvailable(known).some(({ promotion }) => isPromotionOver(promotion));
    if (choice.promotionsKnown && !isOld) return true;
    const last = await dispatch(calculatePromotionDiscount(choiceId, wanted, dialog));
    return calculatePromotionDiscount.done.match(last);
  };
export const setDiscounts = (choiceId: number, discounts: f.Discounts) =>
  f.setDiscounts({ choiceId, payload: discounts });
