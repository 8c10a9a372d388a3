/*
 * Shows the cart button of a product. A press passes the auth guard and then adds the product, or
 * opens the checkout if the product is in the cart already. Progress and errors come from
 * `useAddToCart`, but the label follows the cart in the store, so it changes whenever the cart
 * does, whoever changed it.
 */
import { navigate } from '~/navigation/navigation';
import type { ProductRecord } from '~/base/records/product';
import { useAppSelector } from '~/state/hooks';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { ThemeColors } from '~/ui/theme';
import { styles } from './styles';
import { useAddToCart } from './useAddToCart';

export function AddToCartButton({ product: { id }, isOwn }: { product: ProductRecord; isOwn: boolean }) {
  const { validateWithCallback } = useAuthGuard();
  const { add, busy, errorDialog } = useAddToCart(id);
  const isInCart = useAppSelector(({ user }) => user.cart.some((product) => product.id === id));
  const press = () => (isInCart ? navigate('CheckoutDetail') : void add());
  return (
    <>
      <OutlineButton
        text={isInCart ? 'EN TU CARRITO!' : 'AGREGAR'}
        icon="shopbag"
        disabled={isOwn}
        loading={busy}
        color={busy ? ThemeColors.white : undefined}
        onPress={() => validateWithCallback(press)}
        style={[styles.button, styles.half, busy && styles.busy]}
        styleText={styles.text}
      />
      {errorDialog}
    </>
  );
}
