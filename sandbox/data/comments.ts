import type { Comment, Market, Product, Thread, User } from './model';

type Said = { text: string; at?: Date; censored?: boolean };

const comment = (
  market: Market,
  author: User,
  { text, at = new Date(), censored = false }: Said,
): Comment => ({
  id: market.newId(),
  author,
  text,
  censored,
  at,
});

export function ask(market: Market, author: User, product: Product, said: Said): Thread {
  const thread = {
    ...comment(market, author, said),
    product,
    replies: [],
    seenBySeller: false,
    seenByBuyer: true,
  };
  product.threads.unshift(thread);
  author.threads.unshift(thread);
  return thread;
}

export function reply(market: Market, author: User, thread: Thread, said: Said): Comment {
  const made = comment(market, author, said);
  thread.replies.push(made);
  thread.seenBySeller = author === thread.product.seller;
  thread.seenByBuyer = author === thread.author;
  return made;
}

/** The seller owes an answer while the last word is not hers. */
export const isUnanswered = (thread: Thread) =>
  (thread.replies.at(-1) ?? thread).author !== thread.product.seller;
