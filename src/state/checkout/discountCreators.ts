import type { DiscountRequest, PromotionsRequest } from '~/base/records/order';
import { list, record } from '../core/body';
import { creator } from '../core/request';
import * as f from './discountFamilies';
import { checkoutService } from './service';

/** Ends with `discountOutOfStock` when it takes nothing off this purchase. */
export const getDiscount = creator(f.getDiscount, (wanted: DiscountRequest) => ({
  call: () => checkoutService.getDiscount(wanted),
  expect: 200,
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
export const calculatePromotionDiscount = creator(
  f.calculatePromotionDiscount,
  (purchase: PromotionsRequest) => ({
    call: () => checkoutService.calculatePromotionDiscount(purchase),
    expect: 200,
    done: (body) => ({ payload: record(body) }),
    dialog: true,
    list: { append: false },
  }),
);
export const setDiscounts = (discounts: f.Discounts) => f.setDiscounts({ payload: discounts });
