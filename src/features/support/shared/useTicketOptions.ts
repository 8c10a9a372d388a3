import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { TicketOption } from '~/base/records/support';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getTicketFields } from '~/state/tickets/creators';

/** The reasons to write to the help desk. They are asked for once, and again on a later visit when they didn't come. */
export function useTicketOptions(): readonly TicketOption[] {
  const dispatch = useAppDispatch();
  const options = useAppSelector(({ tickets }) => tickets.options);
  const isMissing = useIsFocused() && options.length === 0;
  useEffect(() => {
    if (isMissing) void dispatch(getTicketFields());
  }, [dispatch, isMissing]);
  return options;
}
