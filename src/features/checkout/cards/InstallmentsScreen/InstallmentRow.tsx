/*
 * Draws one instalment plan as a radio button, with the amount of each instalment on the left and
 * the total on the right. It keeps no state: the parent says whether it is selected and handles
 * the press.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { softShadow } from '~/ui/layout/shadow';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Plan } from './plans';

interface InstallmentRowProps {
  plan: Plan;
  selected: boolean;
  onPress: () => void;
}

export function InstallmentRow({ plan, selected, onPress }: InstallmentRowProps) {
  // `installments` is the number meant for the buyer. A plan with the gateway's code 13 arrives
  // here as 3, with the code in `real_installments`.
  const { installments, installment_amount: amount, installment_rate: rate, total_amount: total } = plan;
  // A single payment never gets the interest-free label, even at rate 0; three instalments at rate
  // 0 do.
  const isSeveral = installments > 1;
  return (
    <Press accessibilityRole="radio" aria-checked={selected} onPress={onPress} style={styles.row}>
      <RadioDot selected={selected} />
      <View style={styles.texts}>
        <ZofMediumText fontSize={15}>
          {installments} {isSeveral ? 'cuotas' : 'cuota'} de ${formatCurrency(amount)}
        </ZofMediumText>
        {isSeveral && rate === 0 && (
          <ZofText fontSize={13} style={styles.free}>
            Sin interés!
          </ZofText>
        )}
      </View>
      <ZofText fontSize={14}>${formatCurrency(total)}</ZofText>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 66,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  texts: { flex: 1 },
  free: { color: ThemeColors.zofRed },
});
