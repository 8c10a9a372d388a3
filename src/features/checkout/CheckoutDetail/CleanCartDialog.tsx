/*
 * Asks the buyer what to do with the products before a closet or the whole cart is emptied, and
 * then carries it out. The dialog is visible while `cleaned` is set, and both actions run `clean`
 * with a different `toFavorites`. A failure is told in a second dialog beside the first, since the
 * first is closed by then.
 */
import { StyleSheet } from 'react-native';
import type { SellerSummary } from '~/base/records/product';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { getFavouriteProductIds } from '~/state/profile/creators';
import { cleanShoppingCart } from '~/state/users/cartCreators';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Whose products are removed: those of one seller, or all, including closets that aren't chosen. */
export type Cleaned = SellerSummary | 'everything';

interface CleanCartDialogProps {
  cleaned?: Cleaned;
  /**
   * Has to clear `cleaned` in the parent, or the dialog stays open.
   */
  onClose: () => void;
}

/** Removes all products from the cart, or those of one closet. The buyer can add them to her favourites instead. */
export function CleanCartDialog({ cleaned, onClose }: CleanCartDialogProps) {
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  const clean = async (toFavorites: boolean) => {
    // Closing clears the parent's state, but this call keeps the `cleaned` it was rendered with,
    // so the seller is still known below.
    onClose();
    const seller = cleaned === 'everything' ? undefined : cleaned?.id;
    const last = await dispatch(cleanShoppingCart({ toFavorites, seller }));
    if (isFailure(last)) error.tell(last);
    // The ids of the favourites are loaded again only if the request succeeded and was to add
    // some.
    if (toFavorites && cleanShoppingCart.done.match(last)) void dispatch(getFavouriteProductIds());
  };
  return (
    <>
      <DialogModal
        visible={cleaned !== undefined}
        onClose={onClose}
        primaryActionText="Agregar a favoritos y borrar productos"
        onPrimaryAction={() => clean(true)}
        secondaryActionText="Solo borrar productos"
        onSecondaryAction={() => clean(false)}
        center
      >
        <ZofBoldText fontSize={18} accessibilityRole="header" style={styles.title}>
          Borrar productos
        </ZofBoldText>
        <ZofText fontSize={16} style={styles.text}>
          Estás a punto de borrar los productos del carrito, que querés hacer con ellos?
        </ZofText>
        <ZofText fontSize={16} style={styles.text}>
          TIP: Si los agregás a favoritos te vamos a notificar si tienen alguna promoción o descuento.
        </ZofText>
      </DialogModal>
      {error.dialog}
    </>
  );
}

const styles = StyleSheet.create({
  title: { color: ThemeColors.zofRed },
  text: { marginTop: 16, textAlign: 'center' },
});
