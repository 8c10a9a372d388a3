import { useMemo } from 'react';
import type { PartnerSide } from '~/base/records/partner';
import { usePages, type Pages } from '~/blocks/pages/usePages';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner } from '~/state/partner/creators';
import { getPartnerRelations } from '~/state/partner/relationCreators';

/** Whether the agreements in the store are those that the member has. */
export const areLoaded = ({ running, failed }: Pages): boolean => running !== 'opening' && !failed;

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
    ask: async () => {
      const [last] = await Promise.all([
        dispatch(getPartnerRelations(partnerId)),
        // This response has the numbers of agreements, and whether the search for others is paused.
        dispatch(getPartner(partnerId)),
      ]);
      return last;
    },
    hasMore: () => false,
    held: relations.length,
    size: Infinity,
    reload: 'visits',
  });
  return { relations, pages };
}
