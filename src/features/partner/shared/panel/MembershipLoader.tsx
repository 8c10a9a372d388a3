import { useAnswer } from '~/blocks/useAnswer';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';

/** In place of a panel, until the own membership is known. */
export function MembershipLoader() {
  const dispatch = useAppDispatch();
  const { failed, retry } = useAnswer('own', async () => {
    await dispatch(userDetails());
    // Had the answer brought it, the panel would stand here by now.
    return undefined;
  });
  return failed ? <RetryNotice onRetry={retry} /> : <Loader />;
}
