import type { UserMedia } from './account';

/** A question about a product with its replies, or one of these. */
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
  /** Only at a question. */
  product?: { main_image?: { product_small: string } | null };
}
