import type { PartnerNoticeRecord, PartnerRecord, PartnerRelationRecord } from '~/base/records/partner';
import { list, record, type Raw } from '../core/body';
import type { AppState, AppThunk } from '../store';
import { getPartner } from './families';
import { getPartnerRelations } from './relationFamilies';
import { partnerService } from './service';

export const readPartner = (body: Raw<PartnerRecord>) => record(body, 'id', 'user');
export const readRelations = (body: Raw<PartnerRelationRecord[]>) =>
  list(body, 'id', 'status', 'supplier', 'reseller', 'partner_notices', 'disputes');

/** Of the own membership. Whoever has none can't be told about it. */
const ownId = ({ auth }: AppState): number => auth.userDetails.partner!.id;

/** Reads the own agreements of which nobody knows what became of them; the pages that show them follow. */
export const relationsNow = (): AppThunk<Promise<PartnerRelationRecord[]>> => async (dispatch, getState) => {
  const payload = readRelations((await partnerService.getPartnerRelations(ownId(getState()))).data);
  dispatch(getPartnerRelations.done({ payload }));
  return payload;
};

/** One of them; nothing when it is gone. */
export const relationNow =
  (id: number): AppThunk<Promise<PartnerRelationRecord | undefined>> =>
  async (dispatch) =>
    (await dispatch(relationsNow())).find((relation) => relation.id === id);

/** A delivery of garments. */
export const deliveryNow =
  (id: number): AppThunk<Promise<PartnerNoticeRecord | undefined>> =>
  async (dispatch) =>
    (await dispatch(relationsNow()))
      .flatMap((relation) => relation.partner_notices)
      .find((one) => one.id === id);

/** The same for the own membership. */
export const membershipNow = (): AppThunk<Promise<PartnerRecord>> => async (dispatch, getState) => {
  const payload = readPartner((await partnerService.getPartner(ownId(getState()))).data);
  dispatch(getPartner.done({ payload }));
  return payload;
};
