/*
 * Turns the market's linked objects into the plain records that the app reads. Products, offers,
 * comments and reviews refer to whole users, and here each such user is cut down to a summary or
 * to a single field such as the username. The records for conversations build on each other: a
 * comment is the base, a thread adds its replies and product, and a message adds what an inbox
 * needs. Dates go through `stamp`.
 */
import type { CommentRecord, MessageThreadRecord } from '~/base/records/comment';
import type { ReviewRecord } from '~/base/records/catalogue';
import type { OfferRecord, ProductRecord, SellerSummary } from '~/base/records/product';
import { stamp } from '../core/clock';
import type { Comment, Market, Offer, Product, Review, Thread, User } from './model';
import { productMedia } from './photos';
import { finalPrice, titleOf } from './products';
import { relationSummary } from '../programme/skus';
import { closetTypeOf, personRecord, shownPromotion, sellingAddress } from './records';
import { averageStars } from './reviews';

/**
 * The fields of `personRecord` come last, so they win over a field of the same name above.
 */
const sellerSummary = (market: Market, user: User): SellerSummary => ({
  type: closetTypeOf(user),
  roles: user.roles,
  promotion: shownPromotion(user),
  sanctions: user.sanctions,
  average_review_stars: averageStars(user),
  last_activity: stamp(user.lastActivity),
  selling_address: sellingAddress(market, user),
  ...personRecord(user),
});

export const offerRecord = ({ id, status, value, counter, edited, buyer }: Offer): OfferRecord => ({
  id,
  status,
  value,
  value_counter: counter,
  date_edited: stamp(edited),
  user: personRecord(buyer),
});

/**
 * Nests the categories from the inside out: the node holds its parent, and the parent holds the
 * top category.
 */
const nodeRecord = ({ kind: { node, parent, top } }: Product): ProductRecord['sub_sub_category'] => ({
  id: node.id,
  name: node.name,
  singular: node.singular,
  sub_category: { id: parent.id, name: parent.name, category: { id: top.id, name: top.name } },
});

/**
 * `final_price` follows a live offer, while `selling_price` stays as the seller set it. A thread
 * counts as one comment plus its replies, so two threads with 3 and 0 replies give 5. Users who
 * wait for a reservation to end appear by id only.
 */
export function productRecord(market: Market, product: Product): ProductRecord {
  // The first photo is the main one, so the order of `photos` matters. Without photos,
  // `main_image` is null and `secondary_images` is empty.
  const [mainPhoto, ...photos] = product.photos;
  // A product without a relation keeps its null here. The same summary goes out under two keys
  // below.
  const relation = product.relation && relationSummary(product.relation);
  return {
    id: product.id,
    title: titleOf(product),
    description: product.description,
    status: product.status,
    condition: product.condition,
    original_price: product.originalPrice,
    selling_price: product.sellingPrice,
    final_price: finalPrice(product),
    stock: product.stock,
    sku: product.sku,
    main_image: mainPhoto ? productMedia(mainPhoto) : null,
    secondary_images: photos.map(productMedia),
    size: { id: product.size.id, name: product.size.name },
    brand: { id: product.brand.id, name: product.brand.name },
    color: product.colour,
    tags: product.tags,
    sub_sub_category: nodeRecord(product),
    user: sellerSummary(market, product.seller),
    offers: product.offers.map(offerRecord),
    waiting_on_reservation_drop: [...product.waiting].map(({ id }) => ({ id })),
    count_comments: product.threads.reduce((sum, { replies }) => sum + 1 + replies.length, 0),
    count_favourite: product.likedBy.size,
    views: product.views,
    last_rejection: product.rejection,
    republished_as: product.republishedAs && { id: product.republishedAs.id },
    related_partner_relation: relation,
    partnerRelation: relation,
  };
}

/**
 * Replies have no replies of their own, so the list of children is empty; `threadRecord` fills it
 * for the comment that opens a thread.
 */
export const commentRecord = ({ id, author, text, censored, at }: Comment): CommentRecord => ({
  id,
  comment: text,
  censored,
  date_created: stamp(at),
  type: 'App\\Entity\\Comment',
  author: personRecord(author),
  child_comments: [],
});

const smallPhoto = ({ photos: [photo] }: Product) =>
  photo ? { product_small: productMedia(photo).product_small } : null;

/**
 * The spread has to come first, because `type` and `child_comments` replace the values that
 * `commentRecord` sets.
 */
export const threadRecord = (thread: Thread): CommentRecord => ({
  ...commentRecord(thread),
  type: 'App\\Entity\\Question',
  child_comments: thread.replies.map(commentRecord),
  product: { main_image: smallPhoto(thread.product) },
});

/**
 * Replaces the author and product of `threadRecord` with fuller ones that also tell when the
 * buyer's and the seller's side were last active.
 */
export function messageRecord(thread: Thread): MessageThreadRecord {
  const { author, product, replies } = thread;
  // A thread without replies stands in for its own last comment, as it has an author, a text and a
  // time too.
  const last = replies.at(-1) ?? thread;
  return {
    ...threadRecord(thread),
    author: { ...personRecord(author), last_activity: stamp(author.lastActivity) },
    product: {
      id: product.id,
      title: titleOf(product),
      status: product.status,
      main_image: smallPhoto(product),
      user: { last_activity: stamp(product.seller.lastActivity) },
    },
    seen_by_seller: thread.seenBySeller,
    seen_by_buyer: thread.seenByBuyer,
    last_comment_author: { username: last.author.username },
    last_comment_text: last.text,
    last_comment_datetime: stamp(last.at),
  };
}

export const reviewRecord = (review: Review): ReviewRecord => ({
  id: review.id,
  stars: review.stars,
  review: review.text,
  censored_review: review.censored,
  answer: review.answer,
  censored_answer: review.answerCensored,
  datetime: stamp(review.at),
  author: personRecord(review.author),
  receivers: review.receivers.map(({ username }) => ({ username })),
});
