import { address } from '~/base/address';
import type { PromotionRecord } from '~/base/records/promotion';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

/** For a whole closet, by its seller's id. */
export interface PromotionForm {
  dateStart: string;
  dateEnd: string;
  type: PromotionRecord['type'];
  user: number;
}

export const promotionService = {
  setPromotion: (form: PromotionForm) => ApiClient.post<PromotionRecord>('/promotions', form, getHeaders()),
  removePromotion: (promotionId: number) =>
    ApiClient.delete<unknown>(address`/promotions/${promotionId}`, getHeaders()),
};
