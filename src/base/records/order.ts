import type { UserMedia } from './account';

/** One seller's share of a purchase. */
export interface OrderRecord {
  id: number;
  /** Several when their products travel together. */
  sellers: { id: number; username: string; media?: UserMedia }[];
  /** What was bought; `id` is not that of the product. */
  products: { id: number; product: { id: number; title: string } }[];
}
