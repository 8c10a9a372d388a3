import { useEffect, useEffectEvent, useState } from 'react';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';

/** In place of a page about the user herself, until her record and her numbers are there. */
export function MissingAccount() {
  const dispatch = useAppDispatch();
  const [failed, setFailed] = useState(false);
  // Had the answers brought what was missing, the page would stand here by now.
  const load = () =>
    Promise.all([dispatch(callStatsPrivate()), dispatch(userDetails())]).then(() => setFailed(true));
  const first = useEffectEvent(load);
  useEffect(() => void first(), []);
  const retry = () => {
    setFailed(false);
    return load();
  };
  return failed ? <RetryNotice onRetry={retry} /> : <Loader />;
}
