/*
 * Confirms and pays a purchase with a payment method that needs no more data than its code. The
 * amount comes from the store, the icon and name from `waysToPay`, and `useConfirmation` runs the
 * payment. Its `isPaying` goes to the layout as `processing`, and its dialog is drawn among the
 * layout's children.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { PaymentMethodCode } from '~/base/records/checkout';
import { waysToPay } from '~/base/waysToPay';
import { selectAmountToPay } from '~/state/checkout/selectors';
import { useAppSelector } from '~/state/hooks';
import { Picture } from '~/ui/Picture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { useConfirmation } from '../paying/useConfirmation';
import { ConfirmOrderLayout } from './ConfirmOrderLayout';
import { PayingWithCard } from './PayingWithCard';

interface ConfirmWayProps {
  groupId: number;
  /**
   * Must have an entry in `waysToPay`, because the icon is read from there even when `name` is
   * given.
   */
  way: PaymentMethodCode;
  /** Shown instead of the name in `waysToPay`. */
  name?: string;
}

/** Asks the buyer once more before she pays in this way. */
export function ConfirmWay({ groupId, way, name }: ConfirmWayProps) {
  const amount = useAppSelector((state) => selectAmountToPay(state, groupId));
  const { confirm, isPaying, dialog } = useConfirmation(groupId, {
    title: 'Confirmá tu compra',
    swipe: false,
  });
  // Sends only the code of the method. The amount on the page is just for the buyer to read and
  // isn't passed on.
  const pay = () => confirm({ paymentInType: way }, '');
  return (
    <ConfirmOrderLayout groupId={groupId} onConfirm={pay} processing={isPaying}>
      <PayingWithCard groupId={groupId}>
        <View style={styles.row}>
          <Picture name={waysToPay[way].icon} size={30} />
          <ZofMediumText fontSize={16}>{name ?? waysToPay[way].name}</ZofMediumText>
        </View>
        <ZofText fontSize={16}>Monto: ${formatCurrency(amount)}</ZofText>
      </PayingWithCard>
      {dialog}
    </ConfirmOrderLayout>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 } });
