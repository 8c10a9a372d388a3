import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Id } from '~/base/address';
import { ask, isFailure } from '~/state/core/ask';
import { userService } from '~/state/users/service';

/** Whether the signed-in user has blocked this closet, and how to change it. */
export function useClosetBlockState(closet: Id) {
  const [blocked, setBlocked] = useState(false);
  const busy = useRef(false);
  // Another page of this closet may have changed it meanwhile.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    void ask(() => userService.getBlock(closet), undefined, 200).then(({ body, meta }) => {
      if (body || meta?.status === 204) setBlocked(!!body);
    });
  }, [closet, isFocused]);

  /** Answers whether it could be done. */
  const toggle = async (): Promise<boolean> => {
    if (busy.current) return true;
    busy.current = true;
    const last = await ask(() => (blocked ? userService.unblock(closet) : userService.block(closet)));
    busy.current = false;
    if (last.body) setBlocked(!blocked);
    return !isFailure(last);
  };
  return { blocked, toggle };
}
