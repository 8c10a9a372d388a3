import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { useVisits } from './useVisits';

/** In place of a page that shows the user's own numbers, until they are there. */
export function MissingStats() {
  const dispatch = useAppDispatch();
  const { failed, retry } = useVisits(() => dispatch(callStatsPrivate()));
  return failed ? <RetryNotice onRetry={retry} /> : <Loader />;
}
