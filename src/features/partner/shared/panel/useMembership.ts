import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner } from '~/state/partner/creators';
import { usePartnerId } from '../usePartnerId';

/** Loads the user's membership. Until the response arrives, returns the one in the store. */
export function useMembership() {
  const dispatch = useAppDispatch();
  const partnerId = usePartnerId();
  // The store may still have an old membership, if the user has left the programme and joined it again.
  const record = useAppSelector(({ partner: { partner } }) => (partner?.id === partnerId ? partner : null));
  const asked = useAnswer(partnerId, async (id) => {
    const last = await dispatch(getPartner(id));
    return getPartner.done.match(last) ? last.payload : undefined;
  });
  return { ...asked, answer: record ?? undefined };
}
