import { ReceiptUploader } from '~/blocks/receipts/ReceiptUploader';
import { openMyPurchases } from '~/features/checkout/paying/openMyPurchases';
import { PaymentDataPage } from '~/features/checkout/lastPages/PaymentDataPage';
import { openNew } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { ThemeColors } from '~/ui/theme';
import { BankTransferDetails } from '../BankTransferDetails';

/**
 * The last page of a payment by transfer, with the bank account. The buyer can upload the receipt here, or later
 * from her purchases.
 */
export default function CheckoutPaymentMethodTransfer() {
  const dispatch = useAppDispatch();
  const groupId = useAppSelector(({ checkout }) => checkout.order?.id);
  return (
    <PaymentDataPage
      footer={
        <OutlineButton
          text="Ir a mis compras"
          textColor={ThemeColors.black}
          onPress={() => dispatch(openMyPurchases())}
          style={{ margin: 20 }}
        />
      }
    >
      <BankTransferDetails />
      {groupId !== undefined && (
        <ReceiptUploader
          order={groupId}
          onUploaded={() => openNew('CheckoutPaymentMethodTransferInReview')}
        />
      )}
    </PaymentDataPage>
  );
}
