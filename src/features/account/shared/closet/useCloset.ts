import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '~/base/address';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getUserInfo, getUserPublicInfo } from '~/state/users/creators';

interface Options {
  /** If the store already has the closet, don't load it again. */
  asHeld?: boolean;
}

/** Loads a closet's record and counts, also again after a sign-in or a sign-out, which remove them from the store. */
export function useCloset(userId: Id, { asHeld = false }: Options = {}) {
  const dispatch = useAppDispatch();
  const { closet, publicInfo } = useAppSelector(({ user }) => user.selectedCloset[userId]) ?? {};
  const isThere = !!closet && !!publicInfo;
  const [answer, setAnswer] = useState(asHeld && isThere ? 'came' : 'coming');
  const isWanted = answer === 'coming' || (answer === 'came' && !isThere);
  const load = useEffectEvent(() =>
    Promise.all([dispatch(getUserInfo(userId)), dispatch(getUserPublicInfo(userId))]),
  );
  useEffect(() => {
    if (isWanted) void load().then((last) => setAnswer(last.some(isFailure) ? 'failed' : 'came'));
  }, [isWanted]);
  return {
    closet,
    publicInfo,
    failed: answer === 'failed' && !isThere,
    retry: () => setAnswer('coming'),
  };
}
