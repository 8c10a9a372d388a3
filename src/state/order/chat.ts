import type { CommentRecord } from '~/base/records/comment';
import { messageDeed } from '../comments/messageDeed';
import { ask, type Asked } from '../core/ask';
import { list, optional, record, type Raw } from '../core/body';
import { getUser } from '../core/session';
import { orderService } from './service';

/** Returns all messages of a chat. The server sends the first message with the others in it, or an empty record. */
function messagesIn(body: Raw<Partial<CommentRecord>>): CommentRecord[] {
  const first = optional(body);
  const messages = first?.id ? [first, ...(first.child_comments ?? [])] : [];
  return list(messages as unknown as Raw<CommentRecord[]>, 'id', 'author');
}

export const lastOwn = (messages: CommentRecord[]): CommentRecord | undefined =>
  messages.findLast(({ author }) => author.id === getUser());

/** Loads the messages between the buyer and the seller of an order. */
export const getChat = (orderId: number): Promise<Asked<CommentRecord[]>> =>
  ask(() => orderService.getComments(orderId), messagesIn);

/**
 * Sends a message. `messages` are those that the page showed when the user wrote it. If the response is lost, they tell
 * the new message from earlier ones with the same text.
 */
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
