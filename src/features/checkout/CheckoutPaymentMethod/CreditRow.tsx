import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { Switch } from '~/ui/buttons/Switch';
import { ZofLightText, ZofText } from '~/ui/text';

interface CreditRowProps {
  amount: number;
  /** What this kind of money can be used for. */
  hint: string;
  value: boolean;
  disabled: boolean;
  testID: string;
  onChange: (isOn: boolean) => void;
}

/** One kind of account money, with the switch that applies it. */
export const CreditRow = ({ amount, hint, ...rest }: CreditRowProps) => (
  <View style={styles.row}>
    <ZofText fontSize={14} style={styles.text}>
      ${formatCurrency(amount)} · <ZofLightText fontSize={13}>{hint}</ZofLightText>
    </ZofText>
    <Switch label={`$${formatCurrency(amount)} · ${hint}`} {...rest} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingBottom: 10 },
  text: { flex: 1 },
});
