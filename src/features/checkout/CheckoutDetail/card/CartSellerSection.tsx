/*
 * Shows a seller's products in the cart, with a header to choose, open or clear the closet. The
 * promotion and both prices of each product are worked out for the same `at`, so they can't
 * disagree about whether a promotion has ended. The section keeps no state and passes choosing,
 * removing and cleaning up to its parent. Only the row that closes a card adds the free shipping
 * and the link, so VIPs who share a card get them once.
 */
import { StyleSheet, View } from 'react-native';
import { agreedPrice } from '~/base/offers';
import { pricesWithPromotion, productsPerFreeOne, promotionOf } from '~/base/purchase/promotions';
import type { ProductRecord, SellerSummary } from '~/base/records/product';
import { ClosetTypeBadge } from '~/blocks/closets/ClosetTypeBadge';
import { openCloset, openProductsOnTop } from '~/navigation/openPage';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';
import { CartPromotionBanner } from './CartPromotionBanner';
import { CartCheckBox } from '../CartCheckBox';
import type { CartSellerGroup } from '../groups';
import { CartProductRow } from './CartProductRow';
import { CartTrashButton } from './CartTrashButton';
import { FreeShippingProgress } from './FreeShippingProgress';

export interface CartSellerSectionProps {
  group: CartSellerGroup;
  /** The time for which the prices are shown. */
  at: number;
  onToggle: (group: CartSellerGroup) => void;
  onRemove: (product: ProductRecord) => void;
  onClean: (seller: SellerSummary) => void;
}

/** One closet of the cart: the seller, the products, and how much is missing for free shipping. */
export function CartSellerSection({ group, at, onToggle, onRemove, onClean }: CartSellerSectionProps) {
  const { products, checked } = group;
  // Relies on a group having at least one product, and on all its products being from the same
  // seller.
  const seller = products[0]!.user;
  const { username } = seller;
  // The banner appears only if there are enough products for the promotion: where
  // `productsPerFreeOne` has 2 for its type, a single product shows none. A type without an entry
  // needs just one.
  const promotion = promotionOf(seller, at);
  // This is `false` for a chosen closet, which a style list ignores. Otherwise the name and the
  // products turn grey.
  const grey = !checked && styles.grey;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <CartCheckBox
          accessibilityLabel={`Comprar a ${username}`}
          checked={checked}
          onPress={() => onToggle(group)}
          style={styles.check}
        />
        <Press label={`Vestidor de ${username}`} onPress={() => openCloset(seller.id)} style={styles.seller}>
          <View>
            <UserPhoto media={seller.media} size={50} />
            <ClosetTypeBadge closetType={seller.type} style={styles.badge} />
          </View>
          <ZofBoldText fontSize={15} numberOfLines={1} style={[styles.name, grey]}>
            {username}
          </ZofBoldText>
        </Press>
        <CartTrashButton label={`Borrar productos de ${username}`} onPress={() => onClean(seller)} small />
      </View>
      {promotion && products.length >= (productsPerFreeOne[promotion.type] ?? 1) && (
        <CartPromotionBanner promotion={promotion} />
      )}
      {pricesWithPromotion(products, at).map(({ product, price }) => (
        <CartProductRow
          key={product.id}
          product={product}
          price={price}
          before={agreedPrice(product, at)}
          textStyle={grey}
          onRemove={onRemove}
        />
      ))}
      {group.closesCard && (
        <>
          <FreeShippingProgress group={group} />
          <ClosetLink group={group} />
        </>
      )}
    </View>
  );
}

/**
 * A card of VIPs can have several sellers, so its link leads to products of celebrities and not to
 * one closet.
 */
function ClosetLink({ group: { isVip, userId } }: Pick<CartSellerSectionProps, 'group'>) {
  const open = () => (isVip ? openProductsOnTop({ role: ['ROLE_CELEBRITY'] }) : openCloset(userId));
  return (
    <Press onPress={open} style={styles.link}>
      <ZofText fontSize={14}>{isVip ? 'Ir a vestidores celebrities' : 'Ir al vestidor'}</ZofText>
      <Picture name="chevron-right" size={18} />
    </Press>
  );
}

/**
 * The link is at least 44 high for the finger, but its margins of -5 above and below make it take
 * up only 34 in the section.
 */
const styles = StyleSheet.create({
  section: { rowGap: 10, paddingVertical: 10, paddingHorizontal: 12 },
  header: { flexDirection: 'row', alignItems: 'center' },
  // The touch area reaches to the edge of the card.
  check: { width: 46, marginLeft: -12, paddingLeft: 12 },
  seller: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  badge: { position: 'absolute', right: -4, bottom: -2, width: 20, height: 20 },
  name: { flex: 1 },
  grey: { color: ThemeColors.disabledGrey },
  link: {
    minHeight: 44,
    marginVertical: -5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
  },
});
