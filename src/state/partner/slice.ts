import type { RelationSkuRecord } from '~/base/records/partner';
import type { Failure } from '../core/client';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface PartnerState {
  status: string;
  loading: boolean;
  /** Of the last request that failed. */
  error?: Failure;
  relationsSkus: RelationSkuRecord[];
}
const initial: PartnerState = { status: '', loading: false, error: {}, relationsSkus: [] };

export const partnerSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getResellerRelationSkus.done, (state, { payload }) => {
        state.relationsSkus = payload;
      });
      on.addCase(f.getResellerRelationSkus.errored, (state, { error }) => {
        state.error = error;
      });
    },
    flags: { loading: [f.getResellerRelationSkus] },
  },
]);
