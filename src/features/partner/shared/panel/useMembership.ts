import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner } from '~/state/partner/creators';
import { usePartnerId } from '../usePartnerId';

/** The own membership, asked for anew. What is known of it already can be shown meanwhile. */
export function useMembership() {
  const dispatch = useAppDispatch();
  const record = useAppSelector(({ partner }) => partner.partner);
  const { failed, retry } = useAnswer(usePartnerId(), async (id) => {
    const last = await dispatch(getPartner(id));
    return getPartner.done.match(last) ? last.payload : undefined;
  });
  return { record, failed, retry };
}
