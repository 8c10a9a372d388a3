/*
 * Sends the start or the end of a closet's promotion and passes the outcome on to the account
 * state. Both requests come with a `find`, which dispatches `statsNow` and reads from the stats
 * whether the change is there.
 */
import dayjs from '~/base/dayjs';
import { removeUserPromotion, setUserPromotion } from '../auth/accountFamilies';
import { statsNow } from '../auth/now';
import { record } from '../core/body';
import { creator } from '../core/request';
import { promotionService, type PromotionForm } from './service';

/** Starts a promotion for the whole closet of the signed-in seller. */
export const setPromotion = creator(setUserPromotion, (form: PromotionForm) => ({
  call: () => promotionService.setPromotion(form),
  deed: ({ dispatch }) => ({
    find: async () => {
      const { promotion } = await dispatch(statsNow());
      // Seconds don't count: 10:00:05 and 10:00:40 are the same start, 10:00:59 and 10:01:00 are
      // not.
      const isSame =
        promotion?.type === form.type && dayjs(promotion.date_start).isSame(form.dateStart, 'minute');
      return isSame && promotion;
    },
  }),
  expect: 200,
  done: (body) => ({ payload: { data: record(body, 'id') } }),
}));

export const removePromotion = creator(removeUserPromotion, (promotionId: number) => ({
  call: () => promotionService.removePromotion(promotionId),
  // Also true if there is no promotion at all, since undefined differs from the id.
  deed: ({ dispatch }) => ({ find: async () => (await dispatch(statsNow())).promotion?.id !== promotionId }),
  expect: 204,
}));
