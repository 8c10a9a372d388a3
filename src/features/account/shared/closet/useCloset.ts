import type { Id } from '~/base/address';
import { useAnswer } from '~/blocks/useAnswer';
import { useTimesTrue } from '~/blocks/useTimesTrue';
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
  const timesMissing = useTimesTrue(!isThere);
  const asked = useAnswer(asHeld && isThere ? undefined : timesMissing, async () => {
    const last = await Promise.all([dispatch(getUserInfo(userId)), dispatch(getUserPublicInfo(userId))]);
    return !last.some(isFailure) || undefined;
  });
  return { ...asked, closet, publicInfo };
}
