/*
 * Shows that an order or a whole purchase was cancelled, and lets the buyer put its products in
 * the cart again. Payment that was accredited adds the explanation of the refund. Buying again
 * keeps the products that are still live, adds them all and then leads to the checkout; if none is
 * live, a dialog says so.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { statusText } from '~/base/orders/statusText';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { asyncAddProductCart } from '~/state/users/cartCreators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ThemeColors } from '~/ui/theme';
import { OrderStateLine } from './OrderStateLine';
import { RefundInfo } from './RefundInfo';

interface PurchaseCancelledCardProps {
  /** An order or a whole purchase. */
  order: OrderRecord | OrderGroupRecord;
}

export function PurchaseCancelledCard({ order }: PurchaseCancelledCardProps) {
  const dispatch = useAppDispatch();
  const { isSending, send } = useSending();
  const [isGone, setGone] = useState(false);

  const buyAgain = () => {
    // Only a whole purchase has purchase_orders. Wrapping a single order in a list lets the steps
    // below treat both alike.
    const orders = 'purchase_orders' in order ? order.purchase_orders : [order];
    const live = orders
      .flatMap(({ products }) => products)
      .filter(({ product }) => product.status === 'STATUS_LIVE');
    // Stops before any request is made, and also guarantees that the list of results below has a
    // first entry.
    if (!live.length) return setGone(true);
    // The requests start together rather than one after another, and each result is kept in the
    // order of the products.
    const adding = Promise.all(live.map(({ product }) => dispatch(asyncAddProductCart(product.id))));
    // One result stands for the whole batch. Of a failure followed by a success, the success is
    // passed on; only when all have failed is it the first failure.
    return send(
      'agregar los productos a tu carrito',
      // She goes on with those that could be added.
      adding.then((all) => all.find((one) => !isFailure(one)) ?? all[0]!),
      { onDone: () => navigate('CheckoutDetail') },
    );
  };
  return (
    <ContentCard style={styles.card}>
      <OrderStateLine text={statusText(order)} color={ThemeColors.error} />
      {!!order.date_accredited && <RefundInfo />}
      <PrimaryButton text="Comprar otra vez" loading={isSending} onPress={buyAgain} />
      <ErrorModal
        visible={isGone}
        onClose={() => setGone(false)}
        message="No hay stock para volver a realizar la compra"
      />
    </ContentCard>
  );
}

const styles = StyleSheet.create({ card: { rowGap: 16 } });
