import { instantOf } from '~/base/dayjs';
import type { PartnerMessageRecord } from '~/base/records/partner';
import type { SliceCases } from '../core/sliceOf';
import * as f from './chatFamilies';
import { FETCH_BUTTON, type ChatRow, type PartnerState } from './state';

const momentOf = (row: ChatRow) => (row === FETCH_BUTTON ? -Infinity : instantOf(row.date_created));

/**
 * Adds the messages that the chat doesn't have yet. A message that the user has just sent may also be among the latest
 * ones that are fetched, and the two responses may arrive in any order.
 */
function add(state: PartnerState, messages: PartnerMessageRecord[]) {
  const held = new Set(state.comments.map((row) => (row === FETCH_BUTTON ? row : row.id)));
  const fresh = messages.filter(({ id }) => !held.has(id));
  if (fresh.length) state.comments = [...state.comments, ...fresh].sort((a, b) => momentOf(a) - momentOf(b));
}

/** The chat of one agreement. Responses for the chat of another one are ignored. */
export const chat: SliceCases<PartnerState> = {
  cases: (on) => {
    on.addCase(f.getPartnerRelationsMessages.requested, (state, { relation }) => {
      if (state.chatRelation === relation) return;
      Object.assign(state, {
        chatRelation: relation,
        comments: [],
        hasNextPage: false,
      });
    });
    on.addCase(f.getPartnerRelationsMessages.done, (state, { relation, payload }) => {
      if (state.chatRelation !== relation) return;
      state.comments = [FETCH_BUTTON, ...[...payload.messages].reverse()];
      state.hasNextPage = payload.hasNextPage;
    });
    on.addCase(f.postPartnerMessage.done, (state, { relation, payload }) => {
      if (state.chatRelation === relation) add(state, [payload]);
    });
    on.addCase(f.getLatestMessages.done, (state, { relation, payload }) => {
      if (state.chatRelation === relation) add(state, [...payload].reverse());
    });
  },
};
