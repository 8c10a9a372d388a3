/*
 * Shows the chat of an order as one comment with its replies, and adds messages to it. Both
 * functions share the order's two seen flags: reading sets the reader's flag, while writing sets
 * the writer's and clears the other side's.
 */
import type { CommentRecord } from '~/base/records/comment';
import { refuse } from '../core/refuse';
import type { Comment, Market, Order, User } from '../data/model';
import { commentRecord } from '../data/productRecords';

const OPEN_AFTER_THE_END = 6 * 24 * 60 * 60 * 1000;

/** Returns the chat, and marks it as read by the buyer or the seller who opens it. */
export function readChat(order: Order, reader: User): CommentRecord | object {
  // A reader who isn't the buyer counts as the seller.
  const isBuyer = reader === order.purchase.buyer;
  order[isBuyer ? 'seenByBuyer' : 'seenBySeller'] = true;
  const [first, ...replies] = order.chat;
  return first ? { ...commentRecord(first), child_comments: replies.map(commentRecord) } : {};
}

export function write(market: Market, order: Order, author: User, text: string, at = new Date()): Comment {
  const { finalized, purchase } = order;
  // An unfinished order has no time limit. After the end, exactly six days is already too late.
  if (finalized && at.getTime() - finalized.getTime() >= OPEN_AFTER_THE_END) {
    throw refuse(409, 'This chat is closed');
  }
  const comment = { id: market.newId(), author, text, censored: false, at };
  order.chat.push(comment);
  order.seenByBuyer = author === purchase.buyer;
  order.seenBySeller = !order.seenByBuyer;
  return comment;
}
