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

/** Asks the buyer once more before she pays in this way. `name` is shown instead of the name in `waysToPay`. */
export function ConfirmWay({ way, name }: { way: PaymentMethodCode; name?: string }) {
  const amount = useAppSelector(selectAmountToPay);
  const { confirm, isPaying, dialog } = useConfirmation({ title: 'Confirmá tu compra', swipe: false });
  const pay = () => confirm({ paymentInType: way }, '');
  return (
    <ConfirmOrderLayout onConfirm={pay} processing={isPaying}>
      <PayingWithCard>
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
