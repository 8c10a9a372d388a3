import { useMemo } from 'react';
import type { PartnerSide } from '~/base/records/partner';
import { usePages } from '~/blocks/pages/usePages';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner } from '~/state/partner/creators';
import { getPartnerRelations } from '~/state/partner/relationCreators';

/**
 * Loads all agreements of a panel at each visit, because the other side may have changed them. For a member who is
 * both a supplier and a reseller, it returns only the agreements in which she is on this `side`.
 */
export function useRelations(side: PartnerSide, partnerId: number) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ partner }) => partner.partnerRelations);
  const relations = useMemo(
    () => held.filter((relation) => relation[side].id === partnerId),
    [held, side, partnerId],
  );
  const pages = usePages({
    ask: () => {
      // This response has the numbers of agreements.
      void dispatch(getPartner(partnerId));
      return dispatch(getPartnerRelations(partnerId));
    },
    hasMore: () => false,
    held: relations.length,
    size: Infinity,
    reload: 'visits',
  });
  return { relations, pages };
}
