/*
 * Builds the reducer of the partner state from five groups of cases, which share one state object
 * that starts as `initialPartner`. The group defined here stores the resellers matched to a new
 * supplier and the SKUs of a reseller's agreements.
 */
import { sliceOf, type SliceCases } from '../core/sliceOf';
import { chat } from './chatCases';
import * as f from './families';
import { relations } from './relationCases';
import { sales } from './salesCases';
import { initialPartner, type PartnerState } from './state';
import { training } from './trainingCases';

const membership: SliceCases<PartnerState> = {
  cases: (on) => {
    // `matched_partners` is optional, so this can store undefined where the initial state has
    // null.
    on.addCase(f.createSupplier.done, (state, { data }) => {
      state.matchedPartners = data.matched_partners;
    });
    on.addCase(f.getResellerRelationSkus.done, (state, { payload }) => {
      state.relationsSkus = payload;
    });
  },
};

export const partnerSlice = sliceOf(initialPartner, [membership, relations, chat, training, sales]);
