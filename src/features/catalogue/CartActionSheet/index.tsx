/*
 * Connects the sheet to the store and to its actions. The flag in the store decides whether it is
 * visible, `useCartActionSheet` supplies what the list and the buttons do, and `CartList` reads
 * the products by itself.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Sheet } from '~/ui/dialogs/Sheet';
import { DialogTitle } from '~/ui/dialogs/texts';
import { Spacer } from '~/ui/layout/Spacer';
import { ThemeColors } from '~/ui/theme';
import { CartList } from './CartList';
import { useCartActionSheet } from './useCartActionSheet';

/** Tells the user that a product was added to her cart, and shows the whole cart. */
export default function CartActionSheet() {
  // Nothing here sets this flag directly: closing goes through the store as well.
  const open = useAppSelector(({ checkout }) => checkout.cartActionSheetOpen);
  // The hook needs `open` because it requests the cart whenever the sheet opens, and listens for
  // page changes only while it is open. A failed removal keeps the sheet open and shows
  // `errorDialog`.
  const { close, remove, keepShopping, goToCart, errorDialog } = useCartActionSheet(open);
  return (
    <Sheet visible={open} onClose={close} header={<DialogTitle>Se agregó el producto 🤩</DialogTitle>}>
      <CartList onRemove={remove} />
      <Spacer />
      <PrimaryButton
        text="SEGUIR COMPRANDO"
        onPress={keepShopping}
        style={styles.outlined}
        textStyle={styles.red}
      />
      <Spacer />
      <PrimaryButton text="IR AL CARRITO" icon="shopbag" onPress={goToCart} />
      {errorDialog}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  outlined: { borderWidth: 1, borderColor: ThemeColors.zofRed, backgroundColor: ThemeColors.white },
  red: { color: ThemeColors.zofRed },
});
