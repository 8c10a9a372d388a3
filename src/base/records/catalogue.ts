import type { PromotionRecord } from './promotion';
import type { UserMedia } from './account';

/** A seller in a list. */
export interface ClosetRecord {
  id: number;
  username: string;
  type?: string | null;
  roles: string[];
  media?: UserMedia;
  followers_total: number;
  promotion?: PromotionRecord | null;
  products: { id: number; main_image?: { product_small: string } | null }[];
}
