/*
 * Lists an order's products and runs the republishing of one of them. A row's button stores the
 * item and opens a single dialog shared by all rows. Confirming closes the dialog and sends the
 * request, and the row of the stored item then shows a loader through its missing onRepublish.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closetsOf } from '~/base/orders/closets';
import type { OrderItem, OrderRecord } from '~/base/records/order';
import { generalFailure, useSending } from '~/blocks/sending/useSending';
import { sellOn } from '~/state/order/creators';
import { ConfirmProductActionModal } from '~/ui/dialogs/ConfirmProductActionModal';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofLightText, ZofText } from '~/ui/text';
import { OrderProduct } from './OrderProduct';

interface OrderProductsListProps {
  order: OrderRecord;
  isSeller: boolean;
}

/** The products of an order. The buyer can put them up for sale in her own closet. */
export function OrderProductsList({ order, isSeller }: OrderProductsListProps) {
  // Kept when the dialog closes, because the request and the loader still need to know the item.
  // That is why the dialog's visibility has a state of its own.
  const [chosen, choose] = useState<OrderItem>();
  const [isAsking, setAsking] = useState(false);
  // One flag serves the whole list, so each row also compares its id with the chosen one.
  const { isSending, send } = useSending();
  const close = () => setAsking(false);
  const ask = (item: OrderItem) => {
    choose(item);
    setAsking(true);
  };
  const republish = () => {
    close();
    // Nothing is sent before an item has been chosen. The result isn't awaited: send gets the
    // failure text and isSending drives the loader.
    if (chosen) void send('republicar tu producto', sellOn(order.id, chosen.id), { failure: generalFailure });
  };
  return (
    <ContentCard style={styles.card}>
      <View style={styles.title}>
        <ZofText fontSize={18}>{`Productos: ${order.products.length}`}</ZofText>
        {!isSeller && <ZofLightText fontSize={14}>{`Vendido por ${closetsOf(order)}`}</ZofLightText>}
      </View>
      {order.products.map((item) => (
        <OrderProduct
          key={item.id}
          item={item}
          order={order}
          isSeller={isSeller}
          onRepublish={isSending && item.id === chosen?.id ? undefined : () => ask(item)}
        />
      ))}
      <ConfirmProductActionModal
        data={{ show: isAsking, productName: chosen?.product.title }}
        action="republicando"
        onPrimaryAction={republish}
        onSecundaryAction={close}
        onClose={close}
      />
    </ContentCard>
  );
}

const styles = StyleSheet.create({ card: { rowGap: 16 }, title: { rowGap: 4 } });
