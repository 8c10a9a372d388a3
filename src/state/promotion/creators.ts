import dayjs from '~/base/dayjs';
import type { PromotionRecord } from '~/base/records/promotion';
import { callStatsPrivate } from '../auth/accountCreators';
import { removeUserPromotion, setUserPromotion } from '../auth/accountFamilies';
import { record } from '../core/body';
import { problem } from '../core/failure';
import { creator } from '../core/request';
import type { AppThunk } from '../store';
import { promotionService, type PromotionForm } from './service';

/** The one that the seller's closet has, by her private numbers. */
const promotionNow = (): AppThunk<Promise<PromotionRecord | null | undefined>> => async (dispatch) => {
  const last = await dispatch(callStatsPrivate());
  if (!callStatsPrivate.done.match(last)) throw new Error('The numbers did not come');
  return last.statsPrivate.promotion;
};

/** For the whole closet of the signed-in seller. */
export const setPromotion = creator(setUserPromotion, (form: PromotionForm) => ({
  call: () => promotionService.setPromotion(form),
  deed: ({ dispatch }) => ({
    find: async () => {
      const promotion = await dispatch(promotionNow());
      const isSame =
        promotion?.type === form.type && dayjs(promotion.date_start).isSame(form.dateStart, 'minute');
      return isSame && promotion;
    },
  }),
  expect: 200,
  done: (body) => ({ payload: { data: record(body, 'id') } }),
  errored: problem,
}));

export const removePromotion = creator(removeUserPromotion, (promotionId: number) => ({
  call: () => promotionService.removePromotion(promotionId),
  deed: ({ dispatch }) => ({ find: async () => (await dispatch(promotionNow()))?.id !== promotionId }),
  expect: 204,
  errored: problem,
}));
