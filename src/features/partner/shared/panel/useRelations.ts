import { useMemo } from 'react';
import type { PartnerSide } from '~/base/records/partner';
import { usePages } from '~/blocks/pages/usePages';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner } from '~/state/partner/creators';
import { getPartnerRelations } from '~/state/partner/relationCreators';

/**
 * All agreements of a panel, asked for at each visit: the other side may have gone on with them. Who sells for some and
 * has others sell for her finds in each panel those in which she is on its `side`.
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
      // With the counts.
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
