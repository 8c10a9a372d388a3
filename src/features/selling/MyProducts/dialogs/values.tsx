import { validMinPrice } from '~/base/fieldRules';
import { formatCurrency } from '~/base/money';
import { agreedPrice } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';
import { ValueChangeModal } from '~/features/selling/shared/ValueChangeModal';
import { failureText } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { changePrice, changeStock } from '~/state/profile/ownProductCreators';
import type { ProductDialogProps } from './dialog';

interface Change {
  title: string;
  confirmText: string;
  current: { label: string; of: (product: ProductRecord) => string };
  label: string;
  /** Returns false for a text that the field doesn't accept. */
  accepts?: (text: string) => boolean;
  /** Returns an error message if the value can't be sent. */
  check?: (text: string) => string | undefined;
  change: typeof changePrice | typeof changeStock;
}

/**
 * A dialog to change a value. It stays open until the server has accepted the new value, so that the seller can
 * correct it.
 */
const valueDialog = ({ current, change, ...texts }: Change) =>
  function ValueDialog({ product, onClose }: ProductDialogProps) {
    const dispatch = useAppDispatch();
    const send = async (value: number) => {
      const last = await dispatch(change(product.id, { value }));
      if (change.errored.match(last)) return failureText(last);
      onClose();
      return undefined;
    };
    return (
      <ValueChangeModal
        {...texts}
        productName={product.title}
        current={{ label: current.label, value: current.of(product) }}
        onConfirm={send}
        onClose={onClose}
      />
    );
  };

export const ChangePriceModal = valueDialog({
  title: 'Estás cambiando de precio:',
  confirmText: 'CAMBIAR PRECIO',
  current: { label: 'Precio actual', of: (product) => `$${formatCurrency(agreedPrice(product))}` },
  label: 'Nuevo precio',
  accepts: (text) => /^\d*$/.test(text),
  check: (text) => {
    const wrong = validMinPrice(text);
    return wrong && `El precio de venta ${wrong}.`;
  },
  change: changePrice,
});

export const ChangeStockModal = valueDialog({
  title: 'Estás modificando el stock:',
  confirmText: 'CONFIRMAR',
  current: { label: 'Stock actual', of: ({ stock }) => String(stock) },
  label: 'Nuevo stock',
  change: changeStock,
});
