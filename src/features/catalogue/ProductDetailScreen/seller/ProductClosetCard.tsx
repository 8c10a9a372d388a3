import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectedProduct } from '~/state/product/state';
import { besidePhoto, ClosetBand } from '~/blocks/closets/ClosetBand';
import { ClosetReviewList } from '~/blocks/closets/ClosetReviewList';
import { ClosetTypeBadge } from '~/blocks/closets/ClosetTypeBadge';
import { FollowButton } from '~/blocks/closets/FollowButton';
import { StarRating } from '~/ui/inputs/StarRating';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Divider } from '~/ui/layout/Divider';
import { Loader } from '~/ui/layout/Loader';
import { openCloset } from '~/navigation/openPage';
import { ThemeColors } from '~/ui/theme';
import type { SectionState } from '~/features/catalogue/shared/useSection';
import { ProductSectionHeader } from '../ProductSectionHeader';
import { ClosetCounters, COUNTERS_HEIGHT } from './ClosetCounters';

type Seller = SelectedProduct['user'];

function Counters({ stats, state }: { stats: Seller['stats']; state: SectionState }) {
  if (state === 'waiting') {
    return (
      <View style={styles.countersLoading}>
        <Loader size="small" color={ThemeColors.black} />
      </View>
    );
  }
  if (state === 'failed' || !stats) return null;
  const { total_sales, total_followers, total_products } = stats;
  return <ClosetCounters sales={total_sales} followers={total_followers} products={total_products} />;
}

function Reviews({ user, state }: { user: Seller; state: SectionState }) {
  const { reviews = [] } = user;
  if (state === 'ready' && !reviews.length) return null;
  return (
    <>
      <Divider style={styles.divider} />
      <ProductSectionHeader
        primaryText="Últimas calificaciones"
        actionLabel="Ver todas"
        action={() => openCloset(user.id)}
      />
      {state === 'waiting' && (
        <View style={styles.reviewsLoading}>
          <Loader color={ThemeColors.black} />
        </View>
      )}
      {state === 'ready' && <ClosetReviewList reviews={reviews} user={user} />}
    </>
  );
}

interface ProductClosetCardProps {
  user: Seller;
  /** The loading state of `user.stats`. */
  stats: SectionState;
  /** The loading state of `user.reviews`. */
  reviews: SectionState;
}

/** The seller with her counters, and her latest reviews. */
export const ProductClosetCard = memo(function ProductClosetCard(props: ProductClosetCardProps) {
  const { user, stats, reviews } = props;
  return (
    <ContentCard style={styles.card}>
      <ClosetBand user={user} photoSize={PHOTO} style={styles.band}>
        <StarRating count={user.average_review_stars ?? 0} style={styles.stars} />
        <ClosetTypeBadge closetType={user.type} style={styles.badge} />
      </ClosetBand>
      <View style={styles.content}>
        <View style={styles.follow}>
          <View style={styles.underPhoto} />
          <FollowButton userId={user.id} />
          <View style={styles.rest} />
        </View>
        <Counters stats={user.stats} state={stats} />
        <Reviews user={user} state={reviews} />
      </View>
    </ContentCard>
  );
});

const PHOTO = 98;
const INSET = 14;
const SPINNER = 20;

const styles = StyleSheet.create({
  // Aligns the content of the card with the rest of the page.
  card: { marginTop: 20, marginHorizontal: 10, padding: 0 },
  band: { height: 71, rowGap: 4, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  // A light background, because the red stars are hard to see on some of the bands.
  stars: { padding: 3, paddingHorizontal: 8, borderRadius: 12, backgroundColor: 'rgba(255,255,255,0.75)' },
  badge: { width: 25, height: 25, marginLeft: 8 },
  content: { paddingHorizontal: INSET, paddingVertical: 14, rowGap: 16 },
  // The button is in the middle of the card, or further right if the card is so narrow that the photo reaches there.
  follow: { height: 44, flexDirection: 'row' },
  underPhoto: { flex: 1, minWidth: besidePhoto(PHOTO) - INSET },
  rest: { flex: 1 },
  // As high as the counters, so that nothing moves when they appear.
  countersLoading: { height: SPINNER, marginVertical: (COUNTERS_HEIGHT - SPINNER) / 2 },
  divider: { width: '50%', alignSelf: 'center' },
  reviewsLoading: { height: 220 },
});
