import { newPriceText, type NewPrice } from '~/base/purchase/newPrices';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

interface NewPricesNoticeProps {
  visible: boolean;
  prices: NewPrice[];
  onClose: () => void;
}

/** Tells the buyer which prices have changed: by the seller, or because an offer or a promotion has ended. */
export const NewPricesNotice = ({ prices, ...rest }: NewPricesNoticeProps) => (
  <ErrorModal {...rest} title="Cambiaron los precios" message={prices.map(newPriceText).join('\n\n')} />
);
