import { useEffect, useEffectEvent, useState } from 'react';
import { formatTimeString } from '~/base/dates';
import { paymentState } from '~/base/purchase/paymentState';
import { waitsUntil } from '~/base/purchase/unanswered';
import { useInView } from '~/platform/inView';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { readPurchase } from '~/state/checkout/paymentNow';
import { unansweredOf } from '~/state/checkout/unanswered';
import { joinRunning } from '~/state/core/deed';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { showNews } from '~/state/settings/slice';
import type { AppThunk } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';

const outcomes = {
  paid: 'Pagaste tu compra',
  refused: 'No se pudo hacer el pago de tu compra',
  inReview: 'Estamos procesando el pago de tu compra',
};
export type PaymentOutcome = keyof typeof outcomes;
/** How a payment has ended, in a few words. */
export const paymentNews = (outcome: PaymentOutcome, groupId: number) => `${outcomes[outcome]} ${groupId}.`;
/** Why the buyer has to wait, and until when. */
export const waitText = (until: number) =>
  `Puede que lo estemos cobrando. Para que no pagues dos veces, esperá hasta las ${formatTimeString(until)}.`;

type Answer = 'answered' | 'unanswered' | undefined;
/**
 * Reads the purchase of a payment without an answer. If there is one by now, tells the buyer how the payment has ended.
 * Resolves to undefined if the purchase can't be read.
 */
const lookForAnswer =
  (groupId: number): AppThunk<Promise<Answer>> =>
  (dispatch, getState) =>
    // Several components may ask at the same time, but she is told once.
    joinRunning(`answer ${groupId}`, async () => {
      const now = await dispatch(readPurchase(groupId));
      if (!now) return undefined;
      if (unansweredOf(getState(), groupId).length) return 'unanswered';
      const state = paymentState(now);
      if (state in outcomes) dispatch(showNews(paymentNews(state as PaymentOutcome, groupId), 'bottom'));
      // The products are no longer in the cart, and the purchase counts for another tab of the list.
      void dispatch(getUserCart());
      void dispatch(callStatsPrivate());
      return 'answered';
    });

/** How often the purchase is read, in milliseconds: while the buyer has to wait, and afterwards. */
const PAUSES = [5000, 30_000] as const;

/**
 * For everything that speaks of a purchase whose payment may have no answer. Reads the purchase as long as the buyer looks at
 * it. `until` is the moment until which she can neither pay nor cancel it, in milliseconds, and `isRead` tells whether the
 * purchase was read since the component is there. `onAnswer` is called when the answer is found.
 */
export function useUnanswered(groupId: number, onAnswer?: () => void) {
  const dispatch = useAppDispatch();
  // `unansweredOf` makes a new list each time, so the selector can't call it.
  const unanswered = useAppSelector((state) => state.unanswered);
  const payments = unansweredOf({ unanswered }, groupId);
  const isUnanswered = payments.length > 0;
  const until = waitsUntil(payments);
  const [isRead, setRead] = useState(false);

  const [, setOver] = useState<number>();
  useEffect(() => {
    if (until === undefined) return;
    const timer = setTimeout(() => setOver(until), until - Date.now());
    return () => clearTimeout(timer);
  }, [until]);

  const learn = useEffectEvent((found: Answer) => {
    if (found) setRead(true);
    if (found === 'answered') onAnswer?.();
  });
  const isLooking = useInView() && isUnanswered;
  const pause = PAUSES[until === undefined ? 1 : 0];
  useEffect(() => {
    if (!isLooking) return;
    const look = () => void dispatch(lookForAnswer(groupId)).then((found) => learn(found));
    look();
    const timer = setInterval(look, pause);
    return () => clearInterval(timer);
  }, [isLooking, pause, dispatch, groupId]);
  return { isUnanswered, until, isRead, takesMoney: payments.some((one) => one.takesMoney) };
}
