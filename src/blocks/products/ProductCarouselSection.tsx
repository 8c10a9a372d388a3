import { memo, useCallback, useMemo, type ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type ListRenderItemInfo,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ProductCard } from './ProductCard';
import { ProductCardSkeleton } from './ProductCardSkeleton';
import { photoHeight } from './tile';
import { ZofMediumText } from '~/ui/text';
import { Carousel } from '~/ui/carousels/Carousel';
import { CarouselHeader } from '~/ui/carousels/CarouselHeader';

interface ProductCarouselSectionProps {
  products?: readonly ProductRecord[];
  title: string;
  onViewAllPress: () => unknown;
  /** Called by the pencil after the title. Without it there is no pencil. */
  onEditTarget?: () => unknown;
  isLoading?: boolean;
  /** Shown instead of the products. */
  instead?: ReactNode;
  /** Whether all products belong to one closet. */
  isCloset?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const MARGIN = 5;
/** The height of everything above and below the photo on a card. */
const AROUND_PHOTO = 184;

/**
 * The cards, their skeletons and the last card have the same height, so that the page
 * doesn't move when the products are loaded.
 */
const sizesIn = (window: number) => {
  const step = Math.round(0.55 * window);
  const height = photoHeight(2 * step) + AROUND_PHOTO;
  const card = { width: step - 2 * MARGIN, minHeight: height, marginHorizontal: MARGIN };
  return { step, card, end: { ...card, width: window - step - 3 * MARGIN } };
};

function useSizes() {
  const { width } = useWindowDimensions();
  return useMemo(() => sizesIn(width), [width]);
}

function Waiting() {
  const { step, card } = useSizes();
  const tile = <ProductCardSkeleton windowWidth={2 * step} style={[card, styles.skeleton]} />;
  return (
    <View style={[styles.row, styles.content]}>
      {tile}
      {tile}
    </View>
  );
}

/** Shown until the title and the kind of the row are known. */
export const ProductCarouselSkeleton = () => (
  <View style={styles.section}>
    <View style={styles.untitled} />
    <Waiting />
  </View>
);

export const ProductCarouselSection = memo(function ProductCarouselSection(
  props: ProductCarouselSectionProps,
) {
  const { products = [], title, onViewAllPress, isCloset } = props;
  const { step, card, end } = useSizes();
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ProductRecord>) => (
      <ProductCard item={item} index={index} windowWidth={2 * step} propStyles={card} />
    ),
    [step, card],
  );
  const all = isCloset ? 'Ir al vestidor' : 'Ver más';
  return (
    <View style={[styles.section, props.containerStyle]}>
      <CarouselHeader
        title={title}
        onViewAllPress={onViewAllPress}
        onEditTarget={props.onEditTarget}
        label={isCloset ? all : undefined}
      />
      {props.instead ? (
        <View style={{ height: card.minHeight }}>{props.instead}</View>
      ) : props.isLoading ? (
        <Waiting />
      ) : (
        <Carousel
          items={products}
          step={step}
          initialNumToRender={2}
          renderItem={renderItem}
          contentStyle={styles.content}
          end={
            <Press onPress={onViewAllPress} style={[styles.end, end]}>
              <ZofMediumText fontSize={16}>{all}</ZofMediumText>
              <Picture name="chevron-right" size={24} />
            </Press>
          }
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  untitled: { height: 45 },
  row: { flexDirection: 'row', overflow: 'hidden' },
  // Aligned with the title.
  content: { paddingTop: MARGIN, paddingLeft: MARGIN },
  skeleton: { gap: 0, justifyContent: 'space-between' },
  end: {
    marginBottom: 10,
    borderRadius: 4,
    backgroundColor: 'rgb(252,247,242)',
    boxShadow: softShadow,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
