/*
 * Names the actions for loading agreements and for the three decisions about one. The creators
 * turn a response into the payload typed here, and the reducer cases store it from the `done`
 * action.
 */
import type { PartnerRecord, PartnerRelationRecord } from '~/base/records/partner';
import { family } from '../core/family';

/** The response to a decision is the user's membership, with the new counts of her agreements. */
interface Decided {
  payload: PartnerRecord;
}

export const getPartnerRelations = family<{ payload: PartnerRelationRecord[] }>()(
  'GET_PARTNER_RELATIONS_REQUESTED',
  'GET_PARTNER_RELATIONS_SUCCESSFUL',
  'GET_PARTNER_RELATIONS_ERRORED',
);
export const approveSupplier = family<Decided>()(
  'APPROVE_SUPPLIER_REQUESTED',
  'APPROVE_SUPPLIER_SUCCESSFUL',
  'APPROVE_SUPPLIER_ERRORED',
);
export const rejectSupplier = family<Decided>()(
  'REJECT_SUPPLIER_REQUESTED',
  'REJECT_SUPPLIER_SUCCESSFUL',
  'REJECT_SUPPLIER_ERRORED',
);
export const endRelation = family<Decided>()(
  'END_RELATION_REQUESTED',
  'END_RELATION_SUCCESSFUL',
  'END_RELATION_ERRORED',
);
