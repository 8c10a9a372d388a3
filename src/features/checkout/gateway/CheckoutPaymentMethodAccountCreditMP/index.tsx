import { KeepShoppingCarousels } from '~/features/checkout/paying/KeepShoppingCarousels';
import { PurchaseOrderGroupSummary } from '~/features/checkout/paying/PurchaseOrderGroupSummary';
import { ResultPage } from '~/features/checkout/paying/ResultPage';
import { useBoughtGroup } from '~/features/checkout/paying/useBoughtGroup';
import { useCartOnOpen } from '~/features/checkout/paying/useCartOnOpen';
import { useParams } from '~/navigation/useParams';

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
