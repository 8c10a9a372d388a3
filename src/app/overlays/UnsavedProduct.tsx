import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { hasUnsentChanges } from '~/state/product/changes';
import { unsavedTold } from '~/state/product/sellerCreators';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/**
 * Tells the seller that changes of a product on sale weren't saved after she had left it, and leads her back to them. If
 * she is changing another one by then, that comes first.
 */
export function UnsavedProduct() {
  const dispatch = useAppDispatch();
  const unsaved = useAppSelector(({ product }) => product.unsaved.find(({ isTold }) => !isTold));
  const isBusy = useAppSelector(
    (state) => hasUnsentChanges(state) && state.product.editableProduct?.id !== unsaved?.product.id,
  );
  if (!unsaved || isBusy) return null;
  const { id, title } = unsaved.product;
  const close = () => dispatch(unsavedTold(id));
  return (
    <DialogModal
      visible
      onClose={close}
      primaryActionText="VER MIS CAMBIOS"
      onPrimaryAction={() => {
        close();
        navigate('EditProduct', { productId: id });
      }}
      secondaryActionText="Ahora no"
      onSecondaryAction={close}
    >
      <DialogTitle>
        {unsaved.unsure ? 'No sabemos si se guardaron tus cambios' : 'Tus cambios no se guardaron'}
      </DialogTitle>
      <DialogMessage>
        {unsaved.unsure
          ? `Fijate cómo quedó "${title}". Si falta algo, te espera ahí para que lo guardes de nuevo.`
          : `Lo que cambiaste en "${title}" te espera ahí para que lo guardes de nuevo.`}
        {unsaved.reason && ` ${unsaved.reason}`}
      </DialogMessage>
    </DialogModal>
  );
}
