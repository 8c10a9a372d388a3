/*
 * Builds the screen of one product. The id in the route parameters selects it, useProductPage
 * delivers it together with the state of the request, and Ready shows the spinner until there is
 * something to draw. Content then lays out the page and shares two things among its sections: the
 * moment `at` from useShown, and what useNear reports about the lower sections while the user
 * scrolls. A failed or running refresh replaces just the block at the top, and the sections below
 * it stay.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import { MarqueeStrip } from '~/blocks/banners/MarqueeStrip';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import type { SelectedProduct } from '~/state/product/state';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { NotYet, Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { ProductGone } from '../shared/ProductGone';
import { CommentsSection } from './CommentsSection';
import { ProductBuyFooter } from './buy/ProductBuyFooter';
import { ProductOfferCommentRow } from './buy/ProductOfferCommentRow';
import { Carousels } from './Carousels';
import { ProductInfo } from './ProductInfo';
import { PurchaseInfo } from './PurchaseInfo';
import { SellerSection } from './seller/SellerSection';
import { useNear } from './useNear';
import { useProductPage } from './useProductPage';
import { useShown } from './useShown';

const spinner = <Loader color={ThemeColors.black} />;
/**
 * The names link each `place` to its `isNear` in Content, and `as const` keeps them as literal
 * types instead of plain strings. Outside the component, the array stays the same one between
 * renders.
 */
const loadedLater = ['seller', 'comments', 'carousels'] as const;

interface ContentProps {
  product: SelectedProduct;
  /** The product couldn't be loaded again, so its prices may be outdated and aren't shown. */
  failed: boolean;
  /**
   * Hides the price block as well, until the refresh has ended.
   */
  refreshing: boolean;
  refresh: () => void;
}

function Content({ product, failed, refreshing, refresh }: ContentProps) {
  const { isNear, place, onScroll } = useNear(loadedLater);
  // One result for the price block and the footer, so that both work with the same `at`.
  const shown = useShown(product);
  return (
    <>
      <ScrollArea onScroll={onScroll}>
        <View style={styles.info}>
          {failed || refreshing ? (
            <View style={styles.missing}>
              <NotYet failed={failed} retry={refresh} waiting={spinner} />
            </View>
          ) : (
            <ProductInfo {...shown} />
          )}
        </View>
        {product.status === 'STATUS_LIVE' && <ProductOfferCommentRow product={product} />}
        <PurchaseInfo product={product} />
        <View onLayout={place('seller')}>
          <SellerSection product={product} near={isNear('seller')} />
        </View>
        <View onLayout={place('comments')}>
          <CommentsSection product={product} near={isNear('comments')} />
        </View>
        <View onLayout={place('carousels')}>
          <Carousels product={product} near={isNear('carousels')} />
        </View>
      </ScrollArea>
      <ProductBuyFooter product={product} at={shown.at} />
    </>
  );
}

function ProductPage({ productId }: { productId: Id }) {
  const { shouldRefresh } = useParams<'ProductDetailScreen'>();
  const { product, isGone, loading, ...asked } = useProductPage(productId, shouldRefresh);
  // Read before the check of `isGone`, because hooks have to run in the same order on every
  // render.
  const marquees = useAppSelector(({ home }) => home.marquees);
  if (isGone) return <ProductGone />;
  // While `loading` is true the answer is withheld, even if a product is at hand. Content gets
  // `asked` too, because it shows the progress or failure of a refresh in its own layout.
  return (
    <Ready of={{ ...asked, answer: loading ? undefined : product }} waiting={spinner}>
      {(held) => (
        <>
          <MarqueeStrip banner={marquees?.[0]} />
          <Content product={held} {...asked} />
        </>
      )}
    </Ready>
  );
}

/** One product: what it is, what it costs, who sells it, and everything a buyer can do with it. */
export default function ProductDetailScreen() {
  const { productId } = useParams<'ProductDetailScreen'>();
  useHeader({ right: ShopButtons });
  // The key mounts a new page when the id changes, so that no state of the previous product, such
  // as the scroll position, carries over.
  return (
    <ScreenSafeArea style={styles.page}>
      <ProductPage key={productId} productId={productId} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.lightGray },
  info: { paddingHorizontal: 24 },
  missing: { height: 300 },
});
