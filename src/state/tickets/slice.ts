import { createReducer, type Action } from '@reduxjs/toolkit';
import type { TicketCommentRecord, TicketOption, TicketRecord } from '~/base/records/support';
import * as f from './families';

export interface TicketsState {
  status: string | null;
  infoStatus: string | null;
  commentsStatus: string | null;
  /** Any of the requests runs. */
  loading: boolean;
  /** Those of the ticket loaded last. A conversation shows what its own requests brought. */
  comments: TicketCommentRecord[];
  info: { request?: TicketRecord };
  /** The list of tickets is older than what the user did since. */
  didComment: boolean;
  /** The reasons to write; they stay for as long as the app runs. */
  options: TicketOption[];
  /** Its conversation says that it has arrived. */
  lastTicketCreated: number | null;
}
const initial: TicketsState = {
  status: null,
  infoStatus: null,
  commentsStatus: null,
  loading: false,
  comments: [],
  info: {},
  didComment: false,
  options: [],
  lastTicketCreated: null,
};

const families = [
  f.getTicketComments,
  f.getTicketInfo,
  f.addTicketComment,
  f.addTicket,
  f.closeTicket,
  f.getTicketFields,
];
/** Whether each of their actions starts a request. */
const starts = new Map(
  families.flatMap(({ requested, done, errored }) => [
    [requested.type as string, true],
    [done.type as string, false],
    [errored.type as string, false],
  ]),
);
/** Those that leave their name elsewhere than in `status`. */
const ownStatus: Record<string, 'infoStatus' | 'commentsStatus'> = {
  [f.getTicketInfo.requested.type]: 'infoStatus',
  [f.getTicketInfo.done.type]: 'infoStatus',
  [f.getTicketComments.done.type]: 'commentsStatus',
};

/** The help desk. The list of tickets belongs to the user's own slice. */
export const ticketsSlice = createReducer(initial, (on) => {
  on.addCase(f.getTicketComments.done, (state, { payload }) => {
    state.comments = payload.comments;
  });
  on.addCase(f.getTicketInfo.done, (state, { payload }) => {
    state.info = payload;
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
  on.addMatcher(
    ({ type }: Action) => starts.has(type),
    (state, { type }) => {
      state.loading = !!starts.get(type);
      state[ownStatus[type] ?? 'status'] = type;
    },
  );
});
