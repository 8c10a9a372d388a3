/*
 * Supplies the seller card with the user stored in the product and with separate loading states
 * for her stats and her reviews, so that either part can fail without hiding the other.
 */
import { useSection } from '~/features/catalogue/shared/useSection';
import { getUserPublicStats, getSellerReviews } from '~/state/product/creators';
import type { SelectedProduct } from '~/state/product/state';
import { ProductClosetCard } from './ProductClosetCard';

const REVIEWS = 2;

interface SellerSectionProps {
  product: SelectedProduct;
  near: boolean;
}

/** The section about the seller of the product. */
export function SellerSection({ product: { id, user }, near }: SellerSectionProps) {
  const stats = useSection(near, user.stats, () => getUserPublicStats(user.id, id));
  const reviews = useSection(near, user.reviews, () => getSellerReviews(user.id, id, REVIEWS));
  return <ProductClosetCard user={user} stats={stats} reviews={reviews} />;
}
