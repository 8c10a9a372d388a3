import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { ReceiptUploadedModal } from '~/blocks/receipts/ReceiptUploadedModal';
import { ReceiptUploader } from '~/blocks/receipts/ReceiptUploader';
import { useAppDispatch } from '~/state/hooks';
import { getOrderById, getOrderGroupById } from '~/state/order/creators';

/** The buyer uploads the receipt of her bank transfer. */
export function ReceiptUpload({ order }: { order: OrderRecord | OrderGroupRecord }) {
  const dispatch = useAppDispatch();
  const [isUploaded, setUploaded] = useState(false);
  const close = () => {
    setUploaded(false);
    // Load the purchase again, so that the card says that the staff are checking the receipt.
    void dispatch('purchase_orders' in order ? getOrderGroupById(order.id) : getOrderById(order.id));
  };
  return (
    <>
      <ReceiptUploader order={order.id} onUploaded={() => setUploaded(true)} style={styles.uploader} />
      <ReceiptUploadedModal visible={isUploaded} onClose={close} />
    </>
  );
}

const styles = StyleSheet.create({ uploader: { alignSelf: 'stretch' } });
