import { formatCurrency } from '~/base/money';
import { counted } from '~/base/texts';
import { useAppSelector } from '~/state/hooks';
import { ResultDialog } from './StepDialog';

export interface ChangedPrices {
  /** The products whose price has changed. */
  ids: number[];
  /** How many prices couldn't be changed. */
  failed: number;
  /** The response to an earlier change was lost, and now it turned out to be done. The new change wasn't sent. */
  isEarlier: boolean;
}

/** Tells how many prices have changed. If that isn't exactly what the seller wanted, it also lists them. */
export function PricesChanged({ ids, failed, isEarlier, onClose }: ChangedPrices & { onClose: () => void }) {
  const onSale = useAppSelector(({ profile }) => profile.sellingProducts.products);
  const changed = counted(ids.length, 'producto');
  const each = onSale
    .filter(({ id }) => ids.includes(id))
    .map(({ title, final_price }) => `${title}: $${formatCurrency(final_price)}`);
  return (
    <ResultDialog title={isEarlier ? 'Ya estaba hecho!' : 'Felicitaciones!'} onClose={onClose}>
      {isEarlier
        ? `Tu cambio anterior actualizó el precio de ${changed}. Esta vez no cambiamos nada.`
        : `Actualizaste el precio de ${changed}!`}
      {failed > 0 && `\n\nNo pudimos actualizar ${counted(failed, 'producto')}.`}
      {(isEarlier || failed > 0) && `\n\n${each.join('\n')}`}
    </ResultDialog>
  );
}
