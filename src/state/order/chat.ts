import type { CommentRecord } from '~/base/records/comment';
import { messageDeed } from '../comments/said';
import { ask, type Asked } from '../core/ask';
import { list, optional, record, type Raw } from '../core/body';
import { getUser } from '../core/session';
import { orderService } from './service';

/** The first message carries the others; without any there is nothing. */
function messagesIn(body: Raw<Partial<CommentRecord>>): CommentRecord[] {
  const first = optional(body);
  const messages = first?.id ? [first, ...(first.child_comments ?? [])] : [];
  return list(messages as unknown as Raw<CommentRecord[]>, 'id', 'author');
}

export const lastOwn = (messages: CommentRecord[]): CommentRecord | undefined =>
  messages.findLast(({ author }) => author.id === getUser());

/** What the buyer and the seller of an order write to each other. */
export const getChat = (orderId: number): Promise<Asked<CommentRecord[]>> =>
  ask(() => orderService.getComments(orderId), messagesIn);

/** Adds to the chat, as it was when she wrote. */
export const writeInChat = (
  orderId: number,
  comment: string,
  messages: CommentRecord[],
): Promise<Asked<CommentRecord>> =>
  ask(
    () => orderService.sendComment(orderId, { comment }),
    (body) => record(body, 'id', 'author'),
    'any',
    messageDeed({
      to: `order ${orderId}`,
      text: comment,
      last: lastOwn(messages),
      readLast: async () => lastOwn(messagesIn((await orderService.getComments(orderId)).data)),
      textOf: (said) => said.comment,
    }),
  );
