import { address } from '~/base/address';
import type { PromotionRecord } from '~/base/records/promotion';
import { member } from '../core/member';

/** A promotion for a whole closet. `user` is the id of its seller. */
export interface PromotionForm {
  dateStart: string;
  dateEnd: string;
  type: PromotionRecord['type'];
  user: number;
}

export const promotionService = {
  setPromotion: (form: PromotionForm) => member.post<PromotionRecord>('/promotions', form),
  removePromotion: (promotionId: number) => member.delete<unknown>(address`/promotions/${promotionId}`),
};
