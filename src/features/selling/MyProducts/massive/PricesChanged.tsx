import { formatCurrency } from '~/base/money';
import { counted } from '~/base/texts';
import { useAppSelector } from '~/state/hooks';
import { Notice } from './StepDialog';

export interface ChangedPrices {
  /** The products that cost something else now. */
  ids: number[];
  /** How many stayed as they were. */
  failed: number;
  /** What the seller asked for before turned out to be done: this time nothing was sent. */
  isEarlier: boolean;
}

/** Which prices have changed: where these aren't all that the seller asked for, one by one. */
export function PricesChanged({ ids, failed, isEarlier, onClose }: ChangedPrices & { onClose: () => void }) {
  const onSale = useAppSelector(({ profile }) => profile.sellingProducts.products);
  const changed = counted(ids.length, 'producto');
  const each = onSale
    .filter(({ id }) => ids.includes(id))
    .map(({ title, final_price }) => `${title}: $${formatCurrency(final_price)}`);
  return (
    <Notice title={isEarlier ? 'Ya estaba hecho!' : 'Felicitaciones!'} onClose={onClose}>
      {isEarlier
        ? `Tu cambio anterior actualizó el precio de ${changed}. Esta vez no cambiamos nada.`
        : `Actualizaste el precio de ${changed}!`}
      {failed > 0 && `\n\nNo pudimos actualizar ${counted(failed, 'producto')}.`}
      {(isEarlier || failed > 0) && `\n\n${each.join('\n')}`}
    </Notice>
  );
}
