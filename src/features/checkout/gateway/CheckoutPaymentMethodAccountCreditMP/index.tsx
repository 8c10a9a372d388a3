import { KeepShoppingCarousels } from '~/features/checkout/lastPages/KeepShoppingCarousels';
import { PurchaseOrderGroupSummary } from '~/features/checkout/lastPages/PurchaseOrderGroupSummary';
import { ResultPage } from '~/features/checkout/lastPages/ResultPage';
import { useBoughtGroup } from '~/features/checkout/lastPages/useBoughtGroup';
import { useCartOnOpen } from '~/features/checkout/lastPages/useCartOnOpen';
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
