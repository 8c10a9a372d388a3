/*
 * Creates questions about products and the replies to them, and notifies the other side. A thread
 * is itself the first comment, with its replies and seen flags added.
 */
import type { Comment, Market, Product, Thread, User } from './model';
import { tell } from './notifications';
import { titleOf } from './products';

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

/** Notifies the seller of a question, and the buyer of an answer. */
function announce(market: Market, { product, author: buyer }: Thread, { author, text, at }: Comment) {
  // A further message from the buyer in her own thread also counts as a question and goes to the
  // seller.
  const isQuestion = author === buyer;
  tell(
    market,
    isQuestion ? product.seller : buyer,
    {
      as: isQuestion ? 'SELLER' : 'BUYER',
      title: isQuestion ? 'Te hicieron una pregunta' : 'Respondieron tu pregunta',
      body: `${author.username} sobre ${titleOf(product)}: "${text}"`,
      link: isQuestion ? '/mis-ventas/mensajes' : '/mis-compras/mensajes',
      by: author,
      about: product,
    },
    at,
  );
}

export function ask(market: Market, author: User, product: Product, said: Said): Thread {
  const thread = {
    ...comment(market, author, said),
    product,
    replies: [],
    seenBySeller: false,
    seenByBuyer: true,
  };
  // Both lists hold the same object, so a later reply or a changed flag shows in the product and
  // in the buyer's threads alike.
  product.threads.unshift(thread);
  author.threads.unshift(thread);
  announce(market, thread, thread);
  return thread;
}

export function reply(market: Market, author: User, thread: Thread, said: Said): Comment {
  const made = comment(market, author, said);
  thread.replies.push(made);
  // Whoever writes has seen the thread, and the other side has something new: after the seller's
  // answer `seenBySeller` is true and `seenByBuyer` false.
  thread.seenBySeller = author === thread.product.seller;
  thread.seenByBuyer = author === thread.author;
  announce(market, thread, made);
  return made;
}
