import { inTime } from '~/base/inTime';
import type { OrderGroupRecord } from '~/base/records/order';
import { sleep } from '~/base/sleep';
import { getOrderGroup } from '~/state/order/creators';
import type { AppThunk } from '~/state/store';

const READS = 7;
const PAUSE = 2000;
/** The time limit for all requests together. */
const PATIENCE = 30_000;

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
  async (dispatch) => {
    const end = Date.now() + PATIENCE;
    for (let reads = 1; !signal?.aborted; reads += 1) {
      const read = dispatch(getOrderGroup(groupId, false));
      const last = await inTime(read, end - Date.now()).catch(() => undefined);
      if (signal?.aborted) break;
      if (!last) return 'open';
      const group = getOrderGroup.done.match(last) ? last.payload : undefined;
      if (group?.status === 'STATUS_ACCREDITED') return 'paid';
      if (group?.status === 'STATUS_CANCELLED_BY_PAYMENT') return 'refused';
      onOpen?.(group);
      if (signal?.aborted) break;
      if (reads === READS) return 'open';
      await sleep(PAUSE);
    }
    return undefined;
  };
