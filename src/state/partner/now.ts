import type { PartnerNoticeRecord, PartnerRecord, PartnerRelationRecord } from '~/base/records/partner';
import { list, record, type Raw } from '../core/body';
import { readNow } from '../core/now';
import type { AppState, AppThunk } from '../store';
import { getPartner } from './families';
import { getPartnerRelations } from './relationFamilies';
import { partnerService } from './service';

export const readPartner = (body: Raw<PartnerRecord>) => record(body, 'id', 'user');
export const readRelations = (body: Raw<PartnerRelationRecord[]>) =>
  list(body, 'id', 'status', 'supplier', 'reseller', 'partner_notices', 'disputes');

/** The id of the user's membership. Throws if she has none. */
const ownId = ({ auth }: AppState): number => auth.userDetails.partner!.id;

/** Loads the user's agreements, so that all pages show them as they are now. */
export const relationsNow = () =>
  readNow(
    (state) => partnerService.getPartnerRelations(ownId(state)),
    readRelations,
    (payload) => getPartnerRelations.done({ payload }),
  );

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

/** Loads the user's membership. */
export const membershipNow = () =>
  readNow(
    (state) => partnerService.getPartner(ownId(state)),
    readPartner,
    (payload) => getPartner.done({ payload }),
  );
