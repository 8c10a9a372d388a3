import type { OrderGroupRecord } from '~/base/records/order';
import { sleep } from '~/base/sleep';
import { paymentNow, type PaymentAnswer } from '~/state/checkout/paymentNow';
import { inSessionTime } from '~/state/core/session';
import { getOrderGroup } from '~/state/order/creators';
import type { AppThunk } from '~/state/store';

const READS = 7;
const PAUSE = 2000;
/** The time limit for all requests together. */
const PATIENCE = 30_000;

/** Calls `look` until it finds something. Resolves to "open" if it never does, and to undefined if it was stopped. */
async function lookAgain<Found>(
  look: () => Promise<Found | undefined>,
  isStopped = () => false,
): Promise<Found | 'open' | undefined> {
  const end = Date.now() + PATIENCE;
  for (let looks = 1; !isStopped(); looks += 1) {
    const found = await inSessionTime(look(), end - Date.now()).catch(() => 'open' as const);
    if (isStopped()) break;
    if (found || looks === READS) return found ?? 'open';
    await sleep(PAUSE);
  }
  return undefined;
}

interface Following {
  /** Called after each request if the payment isn't decided yet. `group` is undefined if the request failed. */
  onOpen?: (group?: OrderGroupRecord) => void;
  /** Stops the requests. `followPayment` then resolves to undefined. */
  signal?: AbortSignal;
}

/**
 * Loads a purchase repeatedly until its payment is decided. Resolves to "open" if it still isn't after the last
 * request, or after half a minute.
 */
export const followPayment =
  (
    groupId: number,
    { onOpen, signal }: Following = {},
  ): AppThunk<Promise<'paid' | 'refused' | 'open' | undefined>> =>
  (dispatch) =>
    lookAgain(
      async () => {
        const last = await dispatch(getOrderGroup(groupId, false));
        if (signal?.aborted) return undefined;
        const group = getOrderGroup.done.match(last) ? last.payload : undefined;
        if (group?.status === 'STATUS_ACCREDITED') return 'paid';
        if (group?.status === 'STATUS_CANCELLED_BY_PAYMENT') return 'refused';
        onOpen?.(group);
        return undefined;
      },
      () => !!signal?.aborted,
    );

/** After a payment without an answer: reads the purchase repeatedly until it shows that the payment was accepted. */
export const awaitAnswer =
  (groupId: number): AppThunk<Promise<PaymentAnswer>> =>
  async (dispatch) => {
    let answer: PaymentAnswer = { is: 'unknown', hasExpired: false };
    await lookAgain(async () => {
      answer = await dispatch(paymentNow(groupId));
      return answer.is === 'accepted' || (answer.is === 'unknown' && answer.hasExpired) || undefined;
    });
    return answer;
  };
