/*
 * Shows the cart of the store as rows with a button to remove each product. The order is worked
 * out at each render from the cart and the id of the product added last. A removal only goes up
 * through `onRemove` with the product's id, so the row stays until the cart in the store changes.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { useAppSelector } from '~/state/hooks';
import { IconButton } from '~/ui/buttons/IconButton';
import { Loader } from '~/ui/layout/Loader';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ProductImage } from '~/blocks/products/ProductImage';
import { ZofText } from '~/ui/text';

interface CartListProps {
  onRemove: (productId: number) => unknown;
}

/** All products in the cart, with the one that was added last at the top. */
export function CartList({ onRemove }: CartListProps) {
  const cart = useAppSelector(({ user }) => user.cart);
  const added = useAppSelector(({ user }) => user.productId);
  // Decides on the loader alone. It takes the place of the new product at the top until the cart
  // contains it.
  const isLoading = useAppSelector(({ user }) => user.loadingCart);
  // Nothing can be removed while the cart is loading, because the response would bring the removed product back.
  const busy = useAppSelector(({ user }) => user.loading || user.loadingCart);
  // With the products 4, 7 and 9 in the cart and 7 added last, the rows are 7, 4, 9. If the added
  // product isn't in the cart, this is empty and the cart keeps its own order.
  const first = cart.filter(({ id }) => id === added);
  const others = cart.filter(({ id }) => id !== added);
  return (
    <ScrollArea showsVerticalScrollIndicator style={styles.list}>
      {isLoading && first.length === 0 && (
        <View style={styles.row}>
          <Loader size="small" />
        </View>
      )}
      {[...first, ...others].map((product) => (
        <CartRow key={product.id} product={product} disabled={busy} onRemove={() => onRemove(product.id)} />
      ))}
    </ScrollArea>
  );
}

interface CartRowProps {
  product: ProductRecord;
  /**
   * The same value for all rows, so one request in progress locks every button.
   */
  disabled: boolean;
  onRemove: () => unknown;
}

const CartRow = ({ product, disabled, onRemove }: CartRowProps) => (
  <View style={styles.row}>
    <ProductImage source={product.main_image?.product_small} style={styles.photo} />
    <ZofText fontSize={14} numberOfLines={2} style={styles.title}>
      {product.title}
    </ZofText>
    <IconButton
      icon="trash"
      medium
      accessibilityLabel={`Eliminar ${product.title}`}
      disabled={disabled}
      onPress={onRemove}
      style={disabled && styles.faded}
    />
  </View>
);

/**
 * Three rows of 56 take 168 of the 200, so a fourth is cut off and the area scrolls. The negative
 * margin widens the area by 20 on both sides, and the equal padding keeps the rows where they
 * were.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: 200, marginHorizontal: -20, paddingHorizontal: 20 },
  row: { height: 56, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  photo: { width: 46, height: 46, borderRadius: 4 },
  // `minWidth` makes a long word wrap.
  title: { flex: 1, minWidth: 0 },
  faded: { opacity: 0.3 },
});
