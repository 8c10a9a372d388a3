import { address, query, type Id } from '~/base/address';
import type { CommentRecord, MessageThreadRecord } from '~/base/records/comment';
import { member } from '../core/member';

/**
 * For a seller, "unseen" are the questions that she hasn't answered or marked as seen. For a buyer, they are the
 * questions with replies that she hasn't read.
 */
type MessageFilter = 'all' | 'seen' | 'unseen';

export interface MessagePage {
  comments: MessageThreadRecord[];
  /** The numbers of seen and unseen questions, as texts. */
  totals?: { seen?: string; unseen?: string };
}

const inbox =
  (side: 'seller' | 'buyer') =>
  (userId: number, filter: MessageFilter = 'all', offset = 0, pageSize = 10) =>
    member.get<MessagePage>(address`/users/${userId}/${side}/comments` + query({ filter, pageSize, offset }));

/** The questions of buyers about products, and the replies of both sides. */
export const commentService = {
  getSellerMessages: inbox('seller'),
  getBuyerMessages: inbox('buyer'),
  getCommentsByParentId: (parentId: Id) => member.get<MessageThreadRecord>(address`/comments/${parentId}`),
  addReply: (parentId: Id, body: { comment: string }) =>
    member.post<CommentRecord | null>(address`/comments/${parentId}/comments`, body),
  markCommentAsSeen: (parentId: Id) => member.post<object | null>(address`/comments/${parentId}/seens`, {}),
};
