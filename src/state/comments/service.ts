import { address, query, type Id } from '~/base/address';
import type { CommentRecord, MessageThreadRecord } from '~/base/records/comment';
import { member } from '../core/member';

/** "Unseen" is what a seller has to answer and a buyer to read. */
type MessageFilter = 'all' | 'seen' | 'unseen';

export interface MessagePage {
  comments: MessageThreadRecord[];
  /** How many there are of both kinds, as text. */
  totals?: { seen?: string; unseen?: string };
}

const inbox =
  (side: 'seller' | 'buyer') =>
  (userId: number, filter: MessageFilter = 'all', offset = 0, pageSize = 10) =>
    member.get<MessagePage>(address`/users/${userId}/${side}/comments` + query({ filter, pageSize, offset }));

/** The questions about products, between who asked and who sells. */
export const commentService = {
  getSellerMessages: inbox('seller'),
  getBuyerMessages: inbox('buyer'),
  getCommentsByParentId: (parentId: Id) => member.get<MessageThreadRecord>(address`/comments/${parentId}`),
  /** The replies of both sides: a buyer's, too, belongs under her question. */
  addSellerComment: (parentId: Id, body: { comment: string }) =>
    member.post<CommentRecord | null>(address`/comments/${parentId}/comments`, body),
  markCommentAsSeen: (parentId: Id) => member.post<object | null>(address`/comments/${parentId}/seens`, {}),
};
