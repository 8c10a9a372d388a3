import { getProductsTotal } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import {
  deleteProduct,
  pauseProduct,
  republishProduct,
  resumeProduct,
} from '~/state/profile/ownProductCreators';
import type { MyProductsTab } from '~/state/profile/tabs';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import type { ProductDialogProps } from './dialog';

interface Question {
  title: string;
  confirmText: string;
  send: (productId: number, tab: MyProductsTab) => ReturnType<typeof deleteProduct>;
}

/**
 * A dialog that asks the seller to confirm an action. It closes before the request has finished, because the app
 * itself shows an error if the request fails.
 */
const question = ({ title, confirmText, send }: Question) =>
  function QuestionModal({ product, onClose }: ProductDialogProps) {
    const dispatch = useAppDispatch();
    const tab = useAppSelector(({ profile }) => profile.activeTab);
    const act = async () => {
      await dispatch(send(product.id, tab));
      // Also after a failure, because the product may have been sold meanwhile.
      void dispatch(getProductsTotal());
    };
    return (
      <ConfirmModal
        visible
        title={title}
        message={product.title}
        confirmText={confirmText}
        onConfirm={() => onClose(act())}
        onCancel={onClose}
      />
    );
  };

export const DeleteProductModal = question({
  title: 'Estas eliminando:',
  confirmText: 'OK, CONFIRMAR',
  send: deleteProduct,
});
export const PauseProductModal = question({
  title: 'Estas pausando:',
  confirmText: 'OK, CONFIRMAR',
  send: (productId, tab) => pauseProduct(productId, { status: 'STATUS_PAUSED' }, tab),
});
export const UnpauseProductModal = question({
  title: 'Estas activando:',
  confirmText: 'OK, ACTIVAR',
  send: (productId, tab) => resumeProduct(productId, { status: 'STATUS_LIVE' }, tab),
});
export const RepublishProductModal = question({
  title: 'Estas republicando:',
  confirmText: 'OK, REPUBLICAR',
  send: republishProduct,
});
