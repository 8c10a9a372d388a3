import { useParams } from '~/navigation/useParams';
import { selectChoice } from '~/state/checkout/selectors';
import type { Choice } from '~/state/checkout/state';
import { useAppSelector } from '~/state/hooks';

/** What the buyer has chosen on the page that calls it, or on the pages below that led there. */
export function useChoice(): Choice {
  const { choiceId } = useParams<'ShippingSummary'>();
  return useAppSelector((state) => selectChoice(state, choiceId));
}
