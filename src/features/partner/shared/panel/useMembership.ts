import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner } from '~/state/partner/creators';
import { usePartnerId } from '../usePartnerId';

/** The own membership, asked for anew. What is known of it already can be shown meanwhile. */
export function useMembership() {
  const dispatch = useAppDispatch();
  const partnerId = usePartnerId();
  // Whoever left and came back has another one.
  const record = useAppSelector(({ partner: { partner } }) => (partner?.id === partnerId ? partner : null));
  const asked = useAnswer(partnerId, async (id) => {
    const last = await dispatch(getPartner(id));
    return getPartner.done.match(last) ? last.payload : undefined;
  });
  return { ...asked, answer: record ?? undefined };
}
