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

/** What is taken off depends on the shipments: an answer that comes after they changed is worth nothing. */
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

/** Ends with `discountOutOfStock` when it takes nothing off this purchase. */
export const getDiscount = creator(f.getDiscount, (wanted: DiscountRequest) => ({
  ...forTheseShipments(() => checkoutService.getDiscount(wanted)),
  done: (body) => ({ payload: record(body) }),
  refused: ({ payload }) => (payload.discount > 0 ? undefined : f.discountOutOfStock()),
}));
export const getCampaigns = creator(f.getCampaigns, (productIds: number[]) => ({
  call: () => checkoutService.getCampaigns(productIds),
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: true,
}));
export const getCoupons = creator(f.getCoupons, () => ({
  call: checkoutService.getCoupons,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: true,
}));
/** What the closets' promotions take off. */
const calculatePromotionDiscount = creator(f.calculatePromotionDiscount, (purchase: PromotionsRequest) => ({
  ...forTheseShipments(() => checkoutService.calculatePromotionDiscount(purchase)),
  done: (body) => ({ payload: amounts(body, 'value', 'valueShipping') }),
  dialog: true,
}));
const nothing: PromotionEstimate = { value: 0, valueShipping: 0 };

/** Asks for that unless it is known. Answers whether it is now. */
export const findPromotions = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { checkout } = getState();
  const { promotionEstimate: known } = checkout;
  const wanted = promotionsRequest(checkout);
  if (!wanted.productsByOrder.length) return true;
  if (!wanted.promotion.length) {
    // The last one may have ended since.
    if (known.value || known.valueShipping) dispatch(f.calculatePromotionDiscount.done({ payload: nothing }));
    return true;
  }
  const isOld = promosAvailable(known).some(({ promotion }) => hasEnded(promotion));
  if (checkout.promotionsKnown && !isOld) return true;
  return calculatePromotionDiscount.done.match(await dispatch(calculatePromotionDiscount(wanted)));
};
export const setDiscounts = (discounts: f.Discounts) => f.setDiscounts({ payload: discounts });
