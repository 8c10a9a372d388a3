import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { agreedPrice, hasPendingOffer } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';
import { ProductImage } from '~/blocks/products/ProductImage';
import { softShadow } from '~/ui/layout/shadow';
import { navigate } from '~/navigation/navigation';
import { openProduct } from '~/navigation/openPage';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { TabLook } from '../tabs';
import { ProductActions } from './actions';

interface MyProductCardProps {
  data: ProductRecord;
  look: TabLook;
  isSelected?: boolean;
  /**
   * Given while the seller edits many products at once: then a press selects the product, and its buttons are
   * hidden.
   */
  onSelect?: (product: ProductRecord) => void;
}

const PHOTO = 110;
const PADDING = 10;
const ACTIONS = 45;
const GAP = 10;

/** 46 for title and price, and 20 for each line below them. */
const contentHeight = ({ lines }: TabLook) => Math.max(PHOTO, 46 + 20 * lines.length);

/**
 * The height of each row, with the gap below. All rows of a tab have the same, so that the list doesn't have to
 * measure them.
 */
export const heightOf = (look: TabLook, isSelecting: boolean): number =>
  contentHeight(look) + 2 * PADDING + (look.actions && !isSelecting ? ACTIONS : 0) + GAP;

const openRow = (product: ProductRecord) =>
  hasPendingOffer(product) ? navigate('Offer', { data: product }) : openProduct(product.id);

/**
 * A row for one of the seller's products. It uses `memo`, so that a change of one product doesn't render all rows
 * again.
 */
export const MyProductCard = memo(function MyProductCard(props: MyProductCardProps) {
  const { data, look, isSelected = false, onSelect } = props;
  const content = (
    <>
      <ProductImage source={data.main_image?.product_small} contentFit="contain" style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <ZofMediumText fontSize={18} numberOfLines={1} style={styles.title}>
            {data.title}
          </ZofMediumText>
          {isSelected && <Picture name="check-circle-red/check-circle-red" size={22} />}
        </View>
        <ZofText fontSize={15} numberOfLines={1}>
          {`$${formatCurrency(agreedPrice(data))} · Talle ${data.size.name}`}
        </ZofText>
        {look.lines.map((Line, place) => (
          <Line key={place} item={data} />
        ))}
      </View>
    </>
  );
  return (
    <View style={[styles.card, { height: heightOf(look, !!onSelect) - GAP }, isSelected && styles.selected]}>
      {look.opensProduct ? (
        <Press
          accessibilityRole={onSelect ? 'checkbox' : undefined}
          aria-checked={onSelect && isSelected}
          delayPressIn={100}
          activeOpacity={0.5}
          onPress={() => (onSelect ?? openRow)(data)}
          style={[styles.product, { height: contentHeight(look) }]}
        >
          {content}
        </Press>
      ) : (
        <View style={[styles.product, { height: contentHeight(look) }]}>{content}</View>
      )}
      {look.actions && !onSelect && <ProductActions item={data} names={look.actions} />}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginBottom: GAP,
    padding: PADDING,
    borderRadius: 11,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  selected: { backgroundColor: 'rgb(252,223,225)' },
  product: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  photo: { width: 90, height: PHOTO, borderRadius: 6 },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  title: { flexShrink: 1 },
});
