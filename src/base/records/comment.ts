import type { ProductStatus } from '../labels/products';
import type { UserMedia } from './media';

/** A question about a product with its replies, or a single reply. */
export interface CommentRecord {
  id: number;
  comment: string;
  /** Hidden by the moderators. */
  censored: boolean;
  date_created: string;
  /** "App\Entity\Comment" for a reply. */
  type: string;
  author: { id: number; username: string; media?: UserMedia };
  /** Oldest first. */
  child_comments: CommentRecord[];
  /** Only questions have it. */
  product?: { main_image?: { product_small: string } | null };
}

/** A question, as the buyer and the seller see it in their lists of messages. */
export interface MessageThreadRecord extends CommentRecord {
  author: CommentRecord['author'] & { last_activity: string };
  product: {
    id: number;
    title: string;
    status: ProductStatus;
    main_image?: { product_small: string } | null;
    user: { last_activity: string };
  };
  seen_by_seller: boolean;
  seen_by_buyer: boolean;
  last_comment_author?: { username: string } | null;
  last_comment_text?: string | null;
  last_comment_datetime?: string | null;
}
