import type { PartnerNoticeRecord, PartnerRecord, PartnerRelationRecord } from '~/base/records/partner';
import { list, record, type Raw } from '../core/body';
import type { AppState, AppThunk } from '../store';
import { getPartner } from './families';
import { getPartnerRelations } from './relationFamilies';
import { partnerService } from './service';

export const readPartner = (body: Raw<PartnerRecord>) => record(body, 'id', 'user');
export const readRelations = (body: Raw<PartnerRelationRecord[]>) =>
  list(body, 'id', 'status', 'supplier', 'reseller', 'partner_notices', 'disputes');

/** The id of the user's membership. Throws if she has none. */
const ownId = ({ auth }: AppState): number => auth.userDetails.partner!.id;

/** Loads the user's agreements into the store, so that all pages show them as they are now. Rejects if that fails. */
export const relationsNow = (): AppThunk<Promise<PartnerRelationRecord[]>> => async (dispatch, getState) => {
  const payload = readRelations((await partnerService.getPartnerRelations(ownId(getState()))).data);
  dispatch(getPartnerRelations.done({ payload }));
  return payload;
};

/** Loads all agreements like `relationsNow`, and returns one of them. Undefined if it no longer exists. */
export const relationNow =
  (id: number): AppThunk<Promise<PartnerRelationRecord | undefined>> =>
  async (dispatch) =>
    (await dispatch(relationsNow())).find((relation) => relation.id === id);

/** Loads all agreements like `relationsNow`, and returns one of their deliveries of garments. */
export const deliveryNow =
  (id: number): AppThunk<Promise<PartnerNoticeRecord | undefined>> =>
  async (dispatch) =>
    (await dispatch(relationsNow()))
      .flatMap((relation) => relation.partner_notices)
      .find((one) => one.id === id);

/** Loads the user's membership into the store. Rejects if that fails. */
export const membershipNow = (): AppThunk<Promise<PartnerRecord>> => async (dispatch, getState) => {
  const payload = readPartner((await partnerService.getPartner(ownId(getState()))).data);
  dispatch(getPartner.done({ payload }));
  return payload;
};
