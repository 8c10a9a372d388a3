import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getTicketFields } from '~/state/tickets/creators';

/** The possible reasons for a ticket. They are loaded once. If that fails, the next visit to the page tries again. */
export function useTicketOptions() {
  const dispatch = useAppDispatch();
  const options = useAppSelector(({ tickets }) => tickets.options);
  const [state, setState] = useState<'loading' | 'came' | 'failed'>(options.length ? 'came' : 'loading');
  const isMissing = useIsFocused() && options.length === 0;
  const load = useCallback(
    () => dispatch(getTicketFields()).then((last) => setState(isFailure(last) ? 'failed' : 'came')),
    [dispatch],
  );
  useEffect(() => {
    if (isMissing) void load();
  }, [isMissing, load]);
  const retry = () => {
    setState('loading');
    return load();
  };
  return { options, loading: state === 'loading', failed: state === 'failed' && isMissing, retry };
}
