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
export const signContract = family()(
  'SIGN_CONTRACT_REQUESTED',
  'SIGN_CONTRACT_SUCCESSFUL',
  'SIGN_CONTRACT_ERRORED',
);
export const endRelation = family<Decided>()(
  'END_RELATION_REQUESTED',
  'END_RELATION_SUCCESSFUL',
  'END_RELATION_ERRORED',
);
export const requestResellerChange = family()(
  'RESELLER_CHANGE_REQUEST_REQUESTED',
  'RESELLER_CHANGE_REQUEST_SUCCESSFUL',
  'RESELLER_CHANGE_REQUEST_ERRORED',
);
export const openDispute = family()(
  'OPEN_DISPUTE_REQUESTED',
  'OPEN_DISPUTE_SUCCESSFUL',
  'OPEN_DISPUTE_ERRORED',
);

// Deliveries of garments.

export const createNoticeProposal = family()(
  'PARTNER_NOTICE_PROPOSAL_REQUESTED',
  'PARTNER_NOTICE_PROPOSAL_SUCCESSFULL',
  'PARTNER_NOTICE_PROPOSAL_ERRORED',
);
export const createNoticeDispatched = family()(
  'CREATE_PARTNER_NOTICE_DISPATCHED_REQUESTED',
  'CREATE_PARTNER_NOTICE_DISPATCHED_SUCCESSFUL',
  'CREATE_PARTNER_NOTICE_DISPATCHED_ERRORED',
);
export const approveNoticeProposal = family()(
  'PARTNER_NOTICE_APPROVE_REQUESTED',
  'PARTNER_NOTICE_APPROVE_SUCCESSFULL',
  'PARTNER_NOTICE_APPROVE_ERRORED',
);
export const rejectNoticeProposal = family()(
  'PARTNER_NOTICE_REJECT_REQUESTED',
  'PARTNER_NOTICE_REJECT_SUCCESSFULL',
  'PARTNER_NOTICE_REJECT_ERRORED',
);
