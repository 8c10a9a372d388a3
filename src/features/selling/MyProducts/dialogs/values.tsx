import { validMinPrice } from '~/base/fieldRules';
import { formatCurrency } from '~/base/money';
import { agreedPrice } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';
import { ValueChangeModal } from '~/features/selling/shared/ValueChangeModal';
import { useSending } from '~/blocks/sending/useSending';
import { failureText } from '~/state/core/ask';
import { changePrice, changeStock } from '~/state/profile/ownProductCreators';
import type { ProductDialogProps } from './dialog';

interface Change {
  /** What the seller wants, as for `useSending`. */
  wish: string;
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
    const { send } = useSending();
    const save = async (value: number) => {
      let refusal: string | undefined;
      const isDone = await send(`${texts.wish} de "${product.title}"`, change(product.id, { value }), {
        failure: (last) => ({
          message: failureText(last),
          show: ({ message }) => {
            refusal = message;
          },
        }),
      });
      if (isDone) onClose();
      return refusal;
    };
    return (
      <ValueChangeModal
        {...texts}
        productName={product.title}
        current={{ label: current.label, value: current.of(product) }}
        onConfirm={save}
        onClose={onClose}
      />
    );
  };

export const ChangePriceModal = valueDialog({
  wish: 'cambiar el precio',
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
  wish: 'cambiar el stock',
  title: 'Estás modificando el stock:',
  confirmText: 'CONFIRMAR',
  current: { label: 'Stock actual', of: ({ stock }) => String(stock) },
  label: 'Nuevo stock',
  change: changeStock,
});
