import { newPriceText, type NewPrice } from '~/base/purchase/newPrices';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

interface NewPricesNoticeProps {
  visible: boolean;
  prices: NewPrice[];
  onClose: () => void;
}

/** A seller, an offer that ran out or a promotion that ended. */
export const NewPricesNotice = ({ prices, ...rest }: NewPricesNoticeProps) => (
  <ErrorModal {...rest} title="Cambiaron los precios" message={prices.map(newPriceText).join('\n\n')} />
);
