import { removeUserPromotion, setUserPromotion } from '../auth/accountFamilies';
import { record } from '../core/body';
import { problem } from '../core/failure';
import { creator } from '../core/request';
import { promotionService, type PromotionForm } from './service';

/** For the whole closet of the signed-in seller. */
export const setPromotion = creator(setUserPromotion, (form: PromotionForm) => ({
  call: () => promotionService.setPromotion(form),
  expect: 200,
  done: (body) => ({ payload: { data: record(body, 'id') } }),
  errored: problem,
}));

export const removePromotion = creator(removeUserPromotion, (promotionId: number) => ({
  call: () => promotionService.removePromotion(promotionId),
  expect: 204,
  errored: problem,
}));
