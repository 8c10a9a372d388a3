/*
 * Loads the supplier relations of the signed-in partner into the store, and returns them with the
 * state of that request. The list comes from the store, while `useAnswer` only learns whether
 * loading worked.
 */
import type { RelationSummary } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getResellerRelationSkus } from '~/state/partner/creators';

/** Loads the reseller's agreements with suppliers, each with the next free SKU. */
export function useRelationSkus() {
  const dispatch = useAppDispatch();
  const partner = useAppSelector(({ auth }) => auth.userDetails?.partner?.id);
  const relations = useAppSelector((state) => state.partner.relationsSkus);
  const load = useAnswer(partner, async (id) => {
    const last = await dispatch(getResellerRelationSkus(id));
    // Turns `false` into `undefined`, so that a rejected request counts as a failure.
    return getResellerRelationSkus.done.match(last) || undefined;
  });
  return { ...load, relations };
}

export const nameOfRelation = ({ sku, supplier }: RelationSummary): string =>
  `${sku} - ${supplier.user.username}`;
