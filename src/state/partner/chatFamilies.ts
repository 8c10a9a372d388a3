import type { PartnerMessageRecord } from '~/base/records/partner';
import { family } from '../core/family';

/** Tells whose chat a response belongs to, because the chat of another agreement may be open when it arrives. */
interface OfRelation {
  relation: number;
}

export const getPartnerRelationsMessages = family<
  OfRelation & { payload: { messages: PartnerMessageRecord[]; hasNextPage: boolean } },
  object,
  OfRelation
>()(
  'GET_PARTNER_RELATIONS_MESSAGES_REQUESTED',
  'GET_PARTNER_RELATIONS_MESSAGES_SUCCESSFUL',
  'GET_PARTNER_RELATIONS_MESSAGES_ERRORED',
);
export const postPartnerMessage = family<OfRelation & { payload: PartnerMessageRecord }>()(
  'CREATE_PARTNER_MESSAGE_REQUESTED',
  'CREATE_PARTNER_MESSAGE_SUCCESSFUL',
  'CREATE_PARTNER_MESSAGE_ERRORED',
);
export const getLatestMessages = family<OfRelation & { payload: PartnerMessageRecord[] }>()(
  'GET_LATEST_MESSAGES_REQUESTED',
  'GET_LATEST_MESSAGES_SUCCESSFULL',
  'GET_LATEST_MESSAGES_ERRORED',
);
