/*
 * Shows the status of a finished purchase and, during an exchange, the explanation that fits its
 * current step. The steps come from exchangeSteps and the details from change_status, and both are
 * read from the same order. The texts about deadline and costs also require an open exchange,
 * while the one about the staff's check depends on its step alone.
 */
import { StyleSheet, View } from 'react-native';
import { exchangeSteps, isExchange } from '~/base/orders/exchange';
import { statusText } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { terms } from '~/base/terms';
import { exampleOfCost, refundTerms } from '~/features/orders/shared/exchange/refundTerms';
import { RefundInfo } from '~/features/orders/shared/RefundInfo';
import { ShipByDeadlineText } from '~/features/orders/shared/ShippingLines';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export function FinishedStatus({ order }: { order: OrderRecord }) {
  const isOpen = isExchange(order);
  const { hasLabel, lacksLabel, awaitsStaff } = exchangeSteps(order);
  // An order may have no change_status. All three values are then undefined, and an open exchange
  // counts as contradictory because nothing was requested.
  const { requested, verified, punishment } = order.change_status ?? {};
  // The data of the exchange contradict each other, for example with a punishment that the staff haven't verified.
  const isOdd = isOpen && !(requested && (verified || !punishment));
  // Contradictory data only change the text to capital letters. A request without a punishment is
  // consistent even when unverified, so it keeps the normal spelling. The example of the cost,
  // further down, is likewise added only when there is no punishment.
  const text = statusText(order);
  return (
    <View style={styles.block}>
      <ZofText fontSize={18}>Estado:</ZofText>
      <ZofMediumText fontSize={16} style={isOpen && styles.exchange}>
        {isOdd ? text.toUpperCase() : text}
      </ZofMediumText>
      {order.status === 'STATUS_CANCELLED_BY_REFUND' && <RefundInfo />}
      {isOpen && hasLabel && <ShipByDeadlineText date={order.checkpoint} />}
      {awaitsStaff && (
        <ZofText fontSize={15}>
          Importante! Solicitaste un cambio que penalizará a tu vendedora (producto en mal estado o
          equivocado), por lo tanto tu solicitud será verificada por el equipo de ZOF dentro de los{' '}
          {terms.daysToCheckFaults} días hábiles. Te enviaremos los pasos a seguir una vez verificadas las
          fotos que subiste
        </ZofText>
      )}
      {isOpen && lacksLabel && (
        <ZofText fontSize={15}>
          Importante! {refundTerms(order, punishment)} {!punishment && exampleOfCost(order)}
        </ZofText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 6 },
  exchange: { color: ThemeColors.darkyellow },
});
