/*
 * Shows where to send the money after a purchase and takes the receipt for it. The group id from
 * the route leads to the group, which fills the page, the link to the purchases and the uploader.
 * A successful upload opens the page that says the receipt is in review, with the same id.
 */
import { ReceiptUploader } from '~/blocks/receipts/ReceiptUploader';
import { openMyPurchases } from '~/features/checkout/paying/openMyPurchases';
import { PaymentDataPage } from '~/features/checkout/lastPages/PaymentDataPage';
import { useBoughtGroup } from '~/features/checkout/lastPages/useBoughtGroup';
import { openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { ThemeColors } from '~/ui/theme';
import { BankTransferDetails } from '../BankTransferDetails';

/**
 * The last page of a payment by transfer, with the bank account. The buyer can upload the receipt here, or later
 * from her purchases.
 */
export default function CheckoutPaymentMethodTransfer() {
  const dispatch = useAppDispatch();
  const { groupId } = useParams<'CheckoutPaymentMethodTransfer'>();
  // This can be undefined. The bank account is shown even then, but the uploader waits, because it
  // needs the id of the group.
  const group = useBoughtGroup(groupId);
  return (
    <PaymentDataPage
      group={group}
      toDo="subir el comprobante de pago y confirmar tu compra"
      footer={
        <OutlineButton
          text="Ir a mis compras"
          textColor={ThemeColors.black}
          onPress={() => dispatch(openMyPurchases(group))}
          style={{ margin: 20 }}
        />
      }
    >
      <BankTransferDetails />
      {group && (
        <ReceiptUploader
          order={group.id}
          onUploaded={() => openNew('CheckoutPaymentMethodTransferInReview', { groupId })}
        />
      )}
    </PaymentDataPage>
  );
}
