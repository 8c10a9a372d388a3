import type { UserRecord } from '~/base/records/account';
import { useAnswer } from '~/blocks/useAnswer';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/** The signed-in user's record. A page that a link has opened may come before it: then it is asked for. */
export function useOwnRecord() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.userDetails);
  const isKnown = user.id !== undefined;
  const { failed, retry } = useAnswer(isKnown ? undefined : 'user', async () => {
    const last = await dispatch(userDetails());
    return userDetails.done.match(last) ? last.userDetails : undefined;
  });
  return { user: isKnown ? (user as UserRecord) : undefined, failed, retry };
}
