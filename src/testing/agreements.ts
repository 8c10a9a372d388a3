import { act } from '@testing-library/react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { userDetails } from '../state/auth/accountCreators';
import { partnerService } from '../state/partner/service';
import type { AppStore } from '../state/store';
import { bodyOf } from './answers';

/** The signed-in member's first agreement with this status, as her panel passes it to the next page. */
export async function agreementOf(
  store: AppStore,
  status: PartnerRelationRecord['status'],
  expired = false,
): Promise<PartnerRelationRecord> {
  await act(async () => void (await store.dispatch(userDetails())));
  const { partner } = store.getState().auth.userDetails!;
  const all = await bodyOf(partnerService.getPartnerRelations(partner!.id));
  return all.find((one) => one.status === status && one.contract_expired === expired)!;
}
