import { useAnswer } from '~/blocks/useAnswer';
import { useTimesTrue } from '~/blocks/useTimesTrue';
import { useInView } from '~/platform/inView';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getTicketFields } from '~/state/tickets/creators';

/** The possible reasons for a ticket. They are loaded once. If that fails, the next visit to the page tries again. */
export function useTicketOptions() {
  const dispatch = useAppDispatch();
  const options = useAppSelector(({ tickets }) => tickets.options);
  const isMissing = options.length === 0;
  const visitsWithout = useTimesTrue(useInView() && isMissing);
  const asked = useAnswer(
    isMissing ? visitsWithout : undefined,
    async () => !isFailure(await dispatch(getTicketFields())) || undefined,
  );
  return { ...asked, options };
}
