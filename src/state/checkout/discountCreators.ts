import type { DiscountRequest, PromotionsRequest } from '~/base/records/order';
import { hasEnded } from '~/base/purchase/promotions';
import { promosAvailable, promotionsRequest } from '~/base/purchase/requests';
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { PromotionEstimate } from '~/base/records/promotion';
import type { Answer } from '../core/client';
import { amounts, list, record } from '../core/body';
import { creator } from '../core/request';
import type { AppState, AppThunk } from '../store';
import * as f from './discountFamilies';
import { checkoutService } from './service';

/**
 * For requests whose result depends on the confirmed shipments. If these change before the response arrives, it isn't
 * stored.
 */
function forTheseShipments<Body>(call: () => Promise<Answer<Body>>) {
  let asked: SellerShippingChoice[];
  return {
    call: ({ checkout }: AppState) => {
      asked = checkout.shippingList;
      return call();
    },
    expect: 200,
    hasPlace: ({ checkout }: AppState) => checkout.shippingList === asked,
    list: { append: false },
  };
}

/** Requests the amount of a discount. Ends with `discountOutOfStock` if it is 0 for this purchase. */
export const getDiscount = creator(f.getDiscount, (wanted: DiscountRequest) => ({
  ...forTheseShipments(() => checkoutService.getDiscount(wanted)),
  done: (body) => ({ payload: record(body) }),
  refused: ({ payload }) => (payload.discount > 0 ? undefined : f.discountOutOfStock()),
}));
export const getCampaigns = creator(f.getCampaigns, (productIds: number[]) => ({
  call: () => checkoutService.getCampaigns(productIds),
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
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
  (purchase: PromotionsRequest, dialog: boolean) => ({
    ...forTheseShipments(() => checkoutService.calculatePromotionDiscount(purchase)),
    done: (body) => ({ payload: amounts(body, 'value', 'valueShipping') }),
    dialog,
  }),
);
const nothing: PromotionEstimate = { value: 0, valueShipping: 0 };

/**
 * Requests the amount of the promotions, unless it is up to date. Resolves to false if the request failed. Pass `dialog`
 * as false if the caller tells the user what is wrong with her purchase.
 */
export const findPromotions =
  (dialog = true): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { checkout } = getState();
    const { promotionEstimate: known } = checkout;
    const wanted = promotionsRequest(checkout);
    if (!wanted.productsByOrder.length) return true;
    if (!wanted.promotion.length) {
      // No product has a promotion any more, but the store may still have the amount of one that has ended.
      if (known.value || known.valueShipping)
        dispatch(f.calculatePromotionDiscount.done({ payload: nothing }));
      return true;
    }
    const isOld = promosAvailable(known).some(({ promotion }) => hasEnded(promotion));
    if (checkout.promotionsKnown && !isOld) return true;
    return calculatePromotionDiscount.done.match(await dispatch(calculatePromotionDiscount(wanted, dialog)));
  };
export const setDiscounts = (discounts: f.Discounts) => f.setDiscounts({ payload: discounts });
