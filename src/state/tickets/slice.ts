import type { TicketCommentRecord, TicketOption } from '~/base/records/support';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

interface TicketsState {
  /** Any of the requests runs. */
  loading: boolean;
  /** Those of the ticket loaded last. A conversation shows what its own requests brought. */
  comments: TicketCommentRecord[];
  /** The list of tickets is older than what the user did since. */
  didComment: boolean;
  /** The reasons to write; they stay for as long as the app runs. */
  options: TicketOption[];
  /** Its conversation says that it has arrived. */
  lastTicketCreated: number | null;
}
const initial: TicketsState = {
  loading: false,
  comments: [],
  didComment: false,
  options: [],
  lastTicketCreated: null,
};

/** The help desk. The list of tickets belongs to the user's own slice. */
export const ticketsSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getTicketComments.done, (state, { payload }) => {
        state.comments = payload.comments;
      });
      on.addCase(f.addTicketComment.done, (state) => {
        state.didComment = true;
      });
      on.addCase(f.addTicket.done, (state, { payload }) => {
        state.lastTicketCreated = payload.data.request.id ?? null;
        state.didComment = true;
      });
      on.addCase(f.closeTicket.done, (state, { payload }) => {
        state.lastTicketCreated = payload.data.request.id ?? null;
        state.didComment = true;
      });
      on.addCase(f.getTicketFields.done, (state, { payload }) => {
        state.options = payload.data;
      });
      // It may have arrived all the same.
      for (const { errored } of [f.addTicketComment, f.addTicket, f.closeTicket])
        on.addCase(errored.type, (state) => {
          state.didComment = true;
        });
      on.addCase(f.removeLastTicketCreated, (state) => {
        state.lastTicketCreated = null;
      });
      on.addCase(f.postedComment, (state, { payload }) => {
        state.didComment = payload.didCommentStatus;
      });
      on.addCase(f.clearComments, (state) => {
        state.comments = [];
      });
    },
    flags: {
      loading: [
        f.getTicketComments,
        f.getTicketInfo,
        f.addTicketComment,
        f.addTicket,
        f.closeTicket,
        f.getTicketFields,
      ],
    },
  },
]);
