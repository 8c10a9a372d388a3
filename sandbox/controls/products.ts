/*
 * Lets other users and the staff act on products and comments: judge, offer, ask, buy, reply,
 * pause and censor. The caller names only the product or comment; otherBuyer or the state of the
 * thread decides who acts. Texts and offer values left out of the body get defaults, so an empty
 * body is enough for offers, questions and replies.
 */
import { open } from '../core/call';
import { filled, flag, integer, optional, text } from '../core/fields';
import { ask, reply } from '../data/comments';
import { found, theProduct } from '../data/find';
import { changePrice, judge, pause, waitsForStaff } from '../data/ownProducts';
import type { Comment, Market, Product, Thread, User } from '../data/model';
import { makeOffer } from '../data/offers';
import { productMedia } from '../data/photos';
import { isOnSale, titleOf } from '../data/products';
import { says } from '../data/search';
import { deal } from '../trade/deal';

const price = integer(1, 99_999_999);
/**
 * Limits the catalogue and the list of comments. The list of products waiting for staff is not
 * cut.
 */
const MOST_SHOWN = 8;

const row = (product: Product) => ({
  id: product.id,
  title: titleOf(product),
  seller: product.seller.username,
  photo: product.photos[0] ? productMedia(product.photos[0]).default_small : null,
});

/** Another user, who hasn't made an offer for this product yet. */
function otherBuyer(market: Market, { seller, offers }: Product): User {
  // Leaves out the seller, blocked users and those with an offer for this product, so repeated
  // offers come from different users.
  const free = [...market.users.values()].filter(
    (user) => user !== seller && !user.blocked && !offers.some(({ buyer }) => buyer === user),
  );
  // Prefers the account with the key purchases and otherwise takes the last free user. After a
  // first offer by purchases, the next one comes from that last user.
  return found(free.find(({ seed }) => seed?.key === 'purchases') ?? free.at(-1));
}

/**
 * Oldest first, beginning with the opening question. The result has at least one element, which is
 * why at(-1)! is allowed on it.
 */
const wordsIn = (thread: Thread): Comment[] => [thread, ...thread.replies];

/**
 * Accepts the id of the opening question or of any reply in the thread.
 */
function threadWith(market: Market, id: number): Thread {
  const threads = [...market.products.values()].flatMap((product) => product.threads);
  return found(threads.find((thread) => wordsIn(thread).some((one) => one.id === id)));
}

/** What other users and the staff do with a product and its comments. */
export const products = [
  open('GET /products', {}, ({ market }) => [...market.products.values()].filter(waitsForStaff).map(row)),
  open('GET /catalogue', { query: { find: optional(text) } }, ({ market, query }) => {
    const fits = says(query.find ?? '');
    // In this handler the name found means this list and hides the imported function. The number
    // is part of the searched text, so a product can be found by its id too.
    const found = [...market.products.values()].filter(
      (one) => isOnSale(one) && fits(`${one.id} ${titleOf(one)} ${one.seller.username}`),
    );
    return found.slice(0, MOST_SHOWN).map(row);
  }),
  open('POST /products/{id}/approvals', {}, ({ market, path }) => judge(market, theProduct(market, path.id))),
  open('POST /products/{id}/rejections', { body: { reason: optional(filled) } }, ({ market, path, body }) =>
    judge(market, theProduct(market, path.id), body.reason ?? 'REJECTION_PHOTO_QUALITY'),
  ),

  open('POST /products/{id}/offers', { body: { value: optional(price) } }, ({ market, path, body }) => {
    const product = theProduct(market, path.id);
    // Offers 70% of the price or one more than the first listed offer, whichever is higher. At a
    // price of 10000 that is 7000 without offers, and 7001 if the first offer is 7000.
    const usual = Math.max(Math.round(product.sellingPrice * 0.7), (product.offers[0]?.value ?? 0) + 1);
    makeOffer(market, otherBuyer(market, product), product, body.value ?? usual);
  }),
  open('POST /products/{id}/questions', { body: { comment: optional(filled) } }, ({ market, path, body }) => {
    const product = theProduct(market, path.id);
    ask(market, otherBuyer(market, product), product, { text: body.comment ?? 'Hola! Sigue disponible?' });
  }),
  open('POST /products/{id}/purchases', { body: { paid: flag } }, ({ market, path, body }) => {
    const product = theProduct(market, path.id);
    const buyer = otherBuyer(market, product);
    // One buyer takes the whole stock, deal by deal. The loop ends only because deal lowers
    // product.stock, and it makes one deal before it looks at the stock.
    do deal(market, buyer, [product], { unpaid: !body.paid });
    while (product.stock);
  }),
  open('POST /products/{id}/pauses', {}, ({ market, path }) => pause(theProduct(market, path.id))),
  open('POST /products/{id}/prices', { body: { value: price } }, ({ market, path, body }) =>
    changePrice(market, theProduct(market, path.id), body.value),
  ),

  open('GET /comments', {}, ({ market }) =>
    [...market.users.values()]
      .flatMap(({ threads }) => threads)
      .sort((a, b) => wordsIn(b).at(-1)!.at.getTime() - wordsIn(a).at(-1)!.at.getTime())
      .slice(0, MOST_SHOWN)
      .map((thread) => ({
        id: thread.id,
        text: thread.text,
        last: wordsIn(thread).at(-1)!.text,
        author: thread.author.username,
        product: titleOf(thread.product),
      })),
  ),
  open('POST /comments/{id}/replies', { body: { comment: optional(filled) } }, ({ market, path, body }) => {
    const thread = threadWith(market, path.id);
    const { seller } = thread.product;
    // The side that didn't speak last replies. A question without replies is answered by the
    // seller, and a second call then lets the author of the thread say thanks.
    const isSellersTurn = (thread.replies.at(-1) ?? thread).author !== seller;
    const text = body.comment ?? (isSellersTurn ? 'Hola! Sí, está disponible.' : 'Gracias!');
    reply(market, isSellersTurn ? seller : thread.author, thread, { text });
  }),
  open('POST /comments/{id}/censors', {}, ({ market, path }) => {
    // Censors just the comment with this id, be it the question or a reply, and leaves the rest of
    // the thread alone.
    found(wordsIn(threadWith(market, path.id)).find(({ id }) => id === path.id)).censored = true;
  }),
];
