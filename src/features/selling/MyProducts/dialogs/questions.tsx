/*
 * Builds four confirmation dialogs from one factory; they differ only in their texts and their
 * request. Confirming starts `act` and hands its promise to `onClose` at once, so the dialog
 * disappears while the request runs, and a caller that awaits `show` goes on only when `act` has
 * finished.
 */
import { generalFailure, useSending } from '~/blocks/sending/useSending';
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
  /** What the seller wants, as for `useSending`. */
  wish: string;
  title: string;
  confirmText: string;
  /**
   * Two creators are passed in directly, so their parameters must fit this order: the product's
   * id, then the tab.
   */
  request: (productId: number, tab: MyProductsTab) => ReturnType<typeof deleteProduct>;
}

/** A dialog that asks the seller to confirm an action. It closes before the request has finished. */
const question = ({ wish, title, confirmText, request }: Question) =>
  function QuestionModal({ product, onClose }: ProductDialogProps) {
    const dispatch = useAppDispatch();
    const tab = useAppSelector(({ profile }) => profile.activeTab);
    const { send } = useSending();
    // The promise covers the request but not the new totals: those are asked for without waiting,
    // so a row that awaits `show` isn't held up by them.
    const act = async () => {
      await send(`${wish} "${product.title}"`, request(product.id, tab), { failure: generalFailure });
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
  wish: 'eliminar',
  title: 'Estas eliminando:',
  confirmText: 'OK, CONFIRMAR',
  request: deleteProduct,
});
export const PauseProductModal = question({
  wish: 'pausar',
  title: 'Estas pausando:',
  confirmText: 'OK, CONFIRMAR',
  // Wrapped, because this creator takes the new status between the id and the tab.
  request: (productId, tab) => pauseProduct(productId, { status: 'STATUS_PAUSED' }, tab),
});
export const UnpauseProductModal = question({
  wish: 'activar',
  title: 'Estas activando:',
  confirmText: 'OK, ACTIVAR',
  request: (productId, tab) => resumeProduct(productId, { status: 'STATUS_LIVE' }, tab),
});
export const RepublishProductModal = question({
  wish: 'republicar',
  title: 'Estas republicando:',
  confirmText: 'OK, REPUBLICAR',
  request: republishProduct,
});
