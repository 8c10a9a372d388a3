import { isAnyOf } from '@reduxjs/toolkit';
import { sliceOf, type Subject } from '../core/sliceOf';
import { chat } from './chatCases';
import * as chatFamilies from './chatFamilies';
import * as f from './families';
import { relations } from './relationCases';
import * as relationFamilies from './relationFamilies';
import { sales } from './salesCases';
import * as salesFamilies from './salesFamilies';
import { initialPartner, type PartnerState } from './state';
import { training } from './trainingCases';
import * as trainingFamilies from './trainingFamilies';

/** Asking to be part of the programme, and leaving. */
const membership: Subject<PartnerState> = {
  cases: (on) => {
    on.addCase(f.createSupplier.done, (state, { data }) => {
      state.matchedPartners = data.matched_partners;
    });
    on.addCase(f.getResellerEligibility.done, (state, { payload }) => {
      state.isEligibleForReseller = payload.isEligible;
    });
    on.addCase(f.getResellerRelationSkus.done, (state, { payload }) => {
      state.relationsSkus = payload;
    });
  },
  flags: { loading: Object.values(f) },
};

const families = Object.values({
  ...f,
  ...relationFamilies,
  ...chatFamilies,
  ...trainingFamilies,
  ...salesFamilies,
});
const hasFailed = isAnyOf(...families.flatMap((one) => ('errored' in one ? [one.errored] : [])));

const failures: Subject<PartnerState> = {
  cases: (on) => {
    on.addMatcher(hasFailed, (state, { error }) => {
      state.error = error;
    });
  },
};

export const partnerSlice = sliceOf(initialPartner, [membership, relations, chat, training, sales, failures]);
