import { paymentState } from '~/base/purchase/paymentState';
import type { OrderGroupRecord } from '~/base/records/order';
import { sleep } from '~/base/sleep';
import type { Payment } from '~/state/checkout/paymentFamilies';
import { acceptedLate } from '~/state/checkout/paymentNow';
import { getUser, inSessionTime } from '~/state/core/session';
import { getOrderGroup } from '~/state/order/creators';
import type { AppThunk } from '~/state/store';

const READS = 7;
const PAUSE = 2000;
/** The time limit for all requests together. */
const PATIENCE = 30_000;

/** Tells whether the requests have to end, because they were stopped or because the buyer has signed out. */
function watchStop(signal?: AbortSignal): () => boolean {
  const user = getUser();
  return () => !!signal?.aborted || getUser() !== user;
}

/** Calls `look` until it finds something. Resolves to `otherwise` if it never does, and to undefined if it was stopped. */
async function lookUntilFound<Found, Otherwise>(
  look: () => Promise<Found | undefined>,
  otherwise: Otherwise,
  isStopped: () => boolean,
): Promise<Found | Otherwise | undefined> {
  const end = Date.now() + PATIENCE;
  for (let looks = 1; !isStopped(); looks += 1) {
    const found = await inSessionTime(look(), end - Date.now()).catch(() => otherwise);
    if (isStopped()) break;
    if (found || looks === READS) return found ?? otherwise;
    await sleep(PAUSE);
  }
  return undefined;
}

interface Following {
  /** Called after each request if the payment isn't decided yet. `group` is undefined if the request failed. */
  onUndecided?: (group?: OrderGroupRecord) => void;
  /** Stops the requests. `followPayment` then resolves to undefined. */
  signal?: AbortSignal;
}

/**
 * Loads a purchase repeatedly until its payment is decided. Resolves to "inReview" if it still isn't after the last
 * request, or after half a minute, and to undefined if the buyer has signed out.
 */
export const followPayment =
  (
    groupId: number,
    { onUndecided, signal }: Following = {},
  ): AppThunk<Promise<'paid' | 'refused' | 'inReview' | undefined>> =>
  (dispatch) => {
    const isStopped = watchStop(signal);
    return lookUntilFound(
      async () => {
        const last = await dispatch(getOrderGroup(groupId, false));
        if (isStopped()) return undefined;
        const group = getOrderGroup.done.match(last) ? last.payload : undefined;
        const state = group && paymentState(group);
        if (state === 'paid' || state === 'refused') return state;
        onUndecided?.(group);
        return undefined;
      },
      'inReview' as const,
      isStopped,
    );
  };

/**
 * After a payment without an answer: reads the purchase repeatedly until it shows that the payment was accepted. Resolves to
 * "unanswered" if it never does, to "unread" if the purchase can't be read, and to undefined if the buyer has signed out.
 */
export const awaitAnswer =
  (payment: Payment): AppThunk<Promise<OrderGroupRecord | 'unanswered' | 'unread' | undefined>> =>
  async (dispatch) => {
    let isRead = false;
    const look = async () => {
      const now = await dispatch(acceptedLate(payment));
      isRead = now !== undefined;
      return now || undefined;
    };
    const found = await lookUntilFound(look, 'unanswered' as const, watchStop());
    return found === 'unanswered' && !isRead ? 'unread' : found;
  };
