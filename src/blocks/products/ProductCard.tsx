/*
 * Lays out one product for lists and carousels: the seller on top, then the photo with its texts,
 * then a footer of buttons. Prices and the corner badge are derived from the product by `pricesOf`
 * and `badgeOf`, and the photo's height from a window width by `photoHeight`. The card keeps no
 * state of its own and is memoized, so it is drawn again when a prop or the window's size changes.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatPrice } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { generateShareLink } from '~/base/urls';
import { ClosetTypeBadge } from '../closets/ClosetTypeBadge';
import { openCloset, openProduct } from '~/navigation/openPage';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { UserPhoto } from '~/ui/UserPhoto';
import { CommentsButton } from './CommentsButton';
import { FavouriteButton } from './FavouriteButton';
import { pricesOf } from './prices';
import { ProductImage } from './ProductImage';
import { ProductPriceRow } from './ProductPriceRow';
import { badgeOf } from './promotions';
import { ShareButton } from './ShareButton';
import { photoHeight, tile } from './tile';

interface ProductCardProps {
  item: ProductRecord;
  /** The index in a list of two columns. */
  index: number;
  /**
   * Applied last, so it overrides the tile's size and the column margins. Pass the same object
   * each time, since a new one defeats `memo`.
   */
  propStyles?: StyleProp<ViewStyle>;
  /** The closet, if the card is on that closet's own page: then pressing the seller does nothing. */
  closetId?: number;
  /**
   * The width from which the photo's height is computed, by default the window's. The carousel
   * passes twice its step, as if two of its cards filled a window.
   */
  windowWidth?: number;
}

/**
 * How long a touch takes to dim the card, in milliseconds. Otherwise cards would
 * flash whenever the user starts to scroll.
 */
const PATIENCE = 100;

function Seller({ user, closetId }: { user: ProductRecord['user']; closetId?: number }) {
  // With this as the only role the badge stands beside the name, otherwise above it. A user
  // without roles gets no badge.
  const isPlain = user.roles.length === 1 && user.roles[0] === 'ROLE_ROOT';
  return (
    <Press
      label={`Vestidor de ${user.username}`}
      disabled={user.id === closetId}
      delayPressIn={PATIENCE}
      onPress={() => openCloset(user.id)}
      style={styles.seller}
    >
      <UserPhoto media={user.media} size={36} />
      <View style={[styles.name, isPlain && styles.inRow]}>
        {user.roles.length > 0 && <ClosetTypeBadge closetType={user.type} style={styles.kind} />}
        <ZofMediumText fontSize={14} numberOfLines={1} style={styles.username}>
          {user.username}
        </ZofMediumText>
      </View>
    </Press>
  );
}

/**
 * Names the price that is valid now, the one in bold on the card. Earlier prices that are struck
 * through are left out.
 */
const spoken = (product: ProductRecord) =>
  `${product.title}, $${formatPrice(pricesOf(product).now)}, talle ${product.size.name}`;

/** A product in a list: who sells it, how it looks, what it costs. */
export const ProductCard = memo(function ProductCard(props: ProductCardProps) {
  const { item, index, propStyles, closetId } = props;
  // Called even when `windowWidth` is given, because a hook must run on each render.
  const window = useWindowDimensions();
  const corner = badgeOf(item);
  // The seller, the product and the footer are siblings and not nested, so a press on a footer
  // button doesn't also open the product.
  return (
    <View style={[tile, index % 2 ? styles.right : styles.left, propStyles]}>
      <Seller user={item.user} closetId={closetId} />
      <Press label={spoken(item)} delayPressIn={PATIENCE} onPress={() => openProduct(item.id)}>
        <ProductImage
          source={item.main_image?.product_small}
          style={{ height: photoHeight(props.windowWidth ?? window.width), borderRadius: 4 }}
        />
        {corner && <Picture name={corner} size={42} style={styles.corner} />}
        <ZofMediumText fontSize={17} numberOfLines={1} style={styles.title}>
          {item.title}
        </ZofMediumText>
        <ProductPriceRow product={item} />
        <ZofText fontSize={13} numberOfLines={1} style={styles.size}>
          Talle {item.size.name}
        </ZofText>
      </Press>
      <View style={styles.footer}>
        <CommentsButton product={item} count={item.count_comments} />
        <FavouriteButton product={item} productId={item.id} count={item.count_favourite} />
        <ShareButton title="Compartir producto" link={generateShareLink(item.id)} />
      </View>
    </View>
  );
});

/**
 * Even indexes are the left column and odd ones the right. The two inner margins of 5 make a gap
 * of 10, equal to the `columnGap` of the skeleton grid.
 */
const styles = StyleSheet.create({
  left: { marginRight: 5 },
  right: { marginLeft: 5 },
  seller: { height: 44, marginTop: -4, flexDirection: 'row', alignItems: 'center', gap: 7 },
  name: { flex: 1, justifyContent: 'center' },
  inRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 5 },
  kind: { width: 16, height: 16 },
  username: { flexShrink: 1 },
  corner: { position: 'absolute', top: 0, right: 0 },
  title: { marginTop: 8, textAlign: 'center' },
  size: { textAlign: 'center' },
  footer: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
