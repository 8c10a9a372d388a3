import { useState } from 'react';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner, pauseReseller, unpauseReseller } from '~/state/partner/creators';
import { usePartnerId } from '../shared/usePartnerId';

/** Whether the reseller has paused the search for new suppliers. */
export function usePause() {
  const dispatch = useAppDispatch();
  const partnerId = usePartnerId()!;
  const record = useAppSelector(({ partner }) => partner.partner);
  /** What the reseller has set. It counts until the store has a newer `record`. */
  const [changed, setChanged] = useState({ record, isPaused: record?.paused });
  const isPaused = !!(changed.record === record ? changed.isPaused : record?.paused);
  const toggle = async () => {
    const last = await dispatch((isPaused ? unpauseReseller : pauseReseller)(partnerId));
    if (!isFailure(last)) {
      setChanged({ record, isPaused: !isPaused });
      void dispatch(getPartner(partnerId));
    }
    return last;
  };
  return { isPaused, toggle, isOffered: record?.active_program !== false };
}
export type Pause = ReturnType<typeof usePause>;
