import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { useVisits } from './useVisits';

/** In place of a page about the user herself, until her record and her numbers are there. */
export function MissingAccount() {
  const dispatch = useAppDispatch();
  const { failed, retry } = useVisits(async () => {
    const [stats, record] = await Promise.all([dispatch(callStatsPrivate()), dispatch(userDetails())]);
    return isFailure(stats) ? stats : record;
  });
  return failed ? <RetryNotice onRetry={retry} /> : <Loader />;
}
