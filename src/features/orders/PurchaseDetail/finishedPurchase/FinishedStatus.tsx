import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { exchangeSteps } from '~/base/orders/exchange';
import { statusText } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { terms } from '~/base/terms';
import { aboutWaysToPay } from '~/base/waysToPay';
import { ShipByDeadlineText } from '~/features/orders/shared/ShippingLines';
import { HeartInfoModal } from '~/ui/dialogs/HeartInfoModal';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export function FinishedStatus({ order }: { order: OrderRecord }) {
  const isExchange = order.status === 'STATUS_CHANGE_REQUESTED';
  const { hasLabel, awaitsStaff } = exchangeSteps(order);
  const { requested, verified, punishment } = order.change_status ?? {};
  // The data of the exchange contradict each other, for example with a punishment that the staff haven't verified.
  const isOdd = isExchange && !(requested && (verified || !punishment));
  const text = statusText(order);
  return (
    <View style={styles.block}>
      <ZofText fontSize={18}>Estado:</ZofText>
      <ZofMediumText fontSize={16} style={isExchange && styles.exchange}>
        {isOdd ? text.toUpperCase() : text}
      </ZofMediumText>
      {order.status === 'STATUS_CANCELLED_BY_REFUND' && <RefundInfo />}
      {isExchange && hasLabel && <ShipByDeadlineText date={order.checkpoint} />}
      {awaitsStaff && (
        <ZofText fontSize={15}>
          Importante! Solicitaste un cambio que penalizará a tu vendedora (producto en mal estado o
          equivocado), por lo tanto tu solicitud será verificada por el equipo de ZOF dentro de los{' '}
          {terms.daysToCheckFaults} días hábiles. Te enviaremos los pasos a seguir una vez verificadas las
          fotos que subiste
        </ZofText>
      )}
    </View>
  );
}

/** Explains how the buyer gets her money back for a product that was never sent. */
function RefundInfo() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Press onPress={() => setOpen(true)} style={styles.link}>
        <ZofText fontSize={15} style={styles.red}>
          Mirá cómo te devolvimos el dinero
        </ZofText>
        <Picture name="info_red" size={18} />
      </Press>
      <HeartInfoModal visible={isOpen} onClose={() => setOpen(false)} title="Cómo te devolvemos el dinero?">
        <View style={styles.ways}>
          {aboutWaysToPay.refunds.map((way) => (
            <ZofText key={way} fontSize={15}>
              {way}
            </ZofText>
          ))}
        </View>
      </HeartInfoModal>
    </>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 6 },
  exchange: { color: ThemeColors.darkyellow },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  red: { color: ThemeColors.zofRed },
  ways: { rowGap: 16 },
});
