import { useState } from 'react';
import type { PartnerRelationRecord, PartnerSide, PartnerStatus } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch } from '~/state/hooks';
import { getPartner } from '~/state/partner/creators';
import { getPartnerRelations } from '~/state/partner/relationCreators';
import { usePartnerId } from '../usePartnerId';

/** Which agreements a panel wants: without `status` all. A new object asks again. */
export interface RelationsQuestion {
  status?: PartnerStatus[];
  isPulled?: boolean;
}

/**
 * The agreements of a panel, asked for as soon as the own membership is known. The last ones stay until others come.
 * Who sells for some and has others sell for her finds in each panel those in which she is on its `side`.
 */
export function useRelations(side: PartnerSide, question: RelationsQuestion | undefined) {
  const dispatch = useAppDispatch();
  const partnerId = usePartnerId();
  const [relations, setRelations] = useState<PartnerRelationRecord[]>();
  const { loading, failed, retry } = useAnswer(
    partnerId === undefined ? undefined : question,
    async ({ status }) => {
      // With the counts.
      void dispatch(getPartner(partnerId!));
      const last = await dispatch(getPartnerRelations(partnerId!, { status }));
      if (!getPartnerRelations.done.match(last)) return undefined;
      setRelations(last.payload.filter((relation) => relation[side].id === partnerId));
      return true;
    },
  );
  return { relations, loading, failed, retry, isPulled: loading && !!question?.isPulled };
}
export type Relations = ReturnType<typeof useRelations>;
