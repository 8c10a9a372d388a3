/*
 * Keeps the user's membership, the counts of her agreements and the agreements themselves. Loading
 * the membership sets the first two together, and a decision on an agreement does so too. The list
 * of agreements changes only when it is loaded, and is then replaced as a whole.
 */
import type { PartnerRecord } from '~/base/records/partner';
import type { SliceCases } from '../core/sliceOf';
import { getPartner } from './families';
import * as f from './relationFamilies';
import type { PartnerState } from './state';

/**
 * Without totals in the record each count becomes undefined, not 0.
 */
const totalsOf = ({ relations_total: totals }: PartnerRecord): PartnerState['relationsTotal'] => ({
  activeRelations: totals?.active_relations,
  pendingRelations: totals?.pending_relations,
  pendingContract: totals?.pending_contract,
});

/** How each decision changes the counts of agreements, for a response that has no counts. */
const decisions = [
  [f.approveSupplier.done, { pendingRelations: -1, activeRelations: 1 }],
  [f.rejectSupplier.done, { pendingRelations: -1 }],
  [f.endRelation.done, { activeRelations: -1 }],
] as const;

/** The user's membership and her agreements. */
export const relations: SliceCases<PartnerState> = {
  cases: (on) => {
    on.addCase(getPartner.done, (state, { payload }) => {
      state.partner = payload;
      state.relationsTotal = totalsOf(payload);
    });
    for (const [step, changes] of decisions) {
      on.addCase(step, (state, { payload }) => {
        state.partner = payload;
        const totals = state.relationsTotal;
        // Counts in the response already include the decision, so they are taken as they are;
        // adding the change would count it twice. Without them, approving turns 1 pending and 3
        // active into 0 and 4, and a count that is undefined starts from 0.
        if (payload.relations_total) state.relationsTotal = totalsOf(payload);
        else
          for (const [name, change] of Object.entries(changes) as [keyof typeof totals, number][])
            totals[name] = (totals[name] ?? 0) + change;
      });
    }
    on.addCase(f.getPartnerRelations.done, (state, { payload }) => {
      state.partnerRelations = payload;
    });
  },
};
