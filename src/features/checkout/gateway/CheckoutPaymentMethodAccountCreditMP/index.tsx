/*
 * Celebrates a purchase paid through the gateway, with its summary and carousels for further
 * shopping below. The page opens even if the purchase isn't at hand yet; the summary is left out
 * until it is.
 */
import { KeepShoppingCarousels } from '~/features/checkout/lastPages/KeepShoppingCarousels';
import { PurchaseOrderGroupSummary } from '~/features/checkout/lastPages/PurchaseOrderGroupSummary';
import { PaymentResultPage } from '~/features/checkout/lastPages/PaymentResultPage';
import { useBoughtGroup } from '~/features/checkout/lastPages/useBoughtGroup';
import { useCartOnOpen } from '~/features/checkout/lastPages/useCartOnOpen';
import { useParams } from '~/navigation/useParams';

/** The last page after a payment on the gateway's page. */
export default function CheckoutPaymentMethodAccountCreditMP() {
  // The id comes as a string, as the polling page opens this one with `String(result)`, while
  // `useBoughtGroup` takes a number.
  const group = useBoughtGroup(Number(useParams<'CheckoutPaymentMethodAccountCreditMP'>().orderId));
  useCartOnOpen();
  return (
    <PaymentResultPage title="Wohoo!" group={group} below={<KeepShoppingCarousels />}>
      {group && <PurchaseOrderGroupSummary group={group} />}
    </PaymentResultPage>
  );
}
