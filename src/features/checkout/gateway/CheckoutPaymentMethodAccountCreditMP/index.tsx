import { useParams } from '~/navigation/useParams';
import { useBoughtGroup } from '../../paying/useBoughtGroup';
import { KeepShoppingCarousels } from '../../paying/KeepShoppingCarousels';
import { PurchaseOrderGroupSummary } from '../../paying/PurchaseOrderGroupSummary';
import { ResultPage } from '../../paying/ResultPage';
import { useCartOnOpen } from '../../paying/useCartOnOpen';

/** The gateway has the money. */
export default function CheckoutPaymentMethodAccountCreditMP() {
  const group = useBoughtGroup(useParams<'CheckoutPaymentMethodAccountCreditMP'>().orderId);
  useCartOnOpen();
  return (
    <ResultPage title="Wohoo!" below={<KeepShoppingCarousels />}>
      {group && <PurchaseOrderGroupSummary group={group} />}
    </ResultPage>
  );
}
