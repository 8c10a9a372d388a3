import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { hasUnsentChanges } from '~/state/product/changes';
import { unsavedTold } from '~/state/product/sellerCreators';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';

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
  const message = unsaved.unsure
    ? `Fijate cómo quedó "${title}". Si falta algo, te espera ahí para que lo guardes de nuevo.`
    : `Lo que cambiaste en "${title}" te espera ahí para que lo guardes de nuevo.`;
  return (
    <ConfirmModal
      visible
      title={unsaved.unsure ? 'No sabemos si se guardaron tus cambios' : 'Tus cambios no se guardaron'}
      message={message}
      confirmText="VER MIS CAMBIOS"
      cancelText="Ahora no"
      onConfirm={() => {
        close();
        navigate('EditProduct', { productId: id });
      }}
      onCancel={close}
    />
  );
}
