import { useEffect, useRef, useState } from 'react';
import type { Id } from '~/base/address';
import { useInView } from '~/platform/inView';
import { ask, DROPPED, type Asked, type Outcome } from '~/state/core/ask';
import { userService } from '~/state/users/service';

/** Whether the user has blocked this closet, and the function that changes it. */
export function useClosetBlockState(closet: Id) {
  const [blocked, setBlocked] = useState(false);
  const isChanging = useRef(false);
  const changes = useRef(0);
  // Loaded each time the page gets the focus, because the user may have changed it on another page of this closet.
  const isInView = useInView();
  useEffect(() => {
    if (!isInView) return;
    const before = changes.current;
    void ask(() => userService.getBlock(closet), undefined, 200).then(({ body, meta }) => {
      const isOld = isChanging.current || changes.current !== before;
      if (!isOld && (body || meta?.status === 204)) setBlocked(!!body);
    });
  }, [closet, isInView]);

  /** Does nothing while another change is still running. */
  const change = async (wanted: boolean): Promise<Asked<unknown> | Outcome> => {
    if (isChanging.current) return DROPPED;
    isChanging.current = true;
    const last = await ask(() => (wanted ? userService.block(closet) : userService.unblock(closet)));
    isChanging.current = false;
    changes.current++;
    if (last.body) setBlocked(wanted);
    return last;
  };
  return { blocked, change };
}
