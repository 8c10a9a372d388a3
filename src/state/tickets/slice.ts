import type { TicketCommentRecord, TicketOption } from '~/base/records/support';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

interface TicketsState {
  /** Whether one of the requests below is running. */
  loading: boolean;
  /** The comments of the ticket that was loaded last. The page of a ticket renders the ones from its own request. */
  comments: TicketCommentRecord[];
  /** Whether the user may have changed a ticket since the list of tickets was loaded. */
  didComment: boolean;
  /** The reasons for a ticket, loaded only once. */
  options: TicketOption[];
  /** The id of the ticket that was just created or closed. Its page then tells that the help desk has received it. */
  lastTicketCreated: number | null;
  /** Whether that ticket lacks files that the user wanted to send with it. */
  lacksFiles: boolean;
}
const initial: TicketsState = {
  loading: false,
  comments: [],
  didComment: false,
  options: [],
  lastTicketCreated: null,
  lacksFiles: false,
};

/** The help desk. The list of the user's tickets is in the slice `user`. */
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
        state.lacksFiles = payload.lacksFiles;
        state.didComment = true;
      });
      on.addCase(f.closeTicket.done, (state, { payload }) => {
        state.lastTicketCreated = payload.data.request.id ?? null;
        state.lacksFiles = false;
        state.didComment = true;
      });
      on.addCase(f.getTicketFields.done, (state, { payload }) => {
        state.options = payload.data;
      });
      // A request that failed may have reached the server all the same.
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
