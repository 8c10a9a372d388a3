import { StyleSheet, View } from 'react-native';
import { TextField } from '~/ui/inputs/TextField';
import { Picture } from '~/ui/Picture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface PriceFieldProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
}

export const PriceField = ({ label, ...field }: PriceFieldProps) => (
  <View style={styles.column}>
    <ZofText fontSize={15}>{label}</ZofText>
    <View style={styles.line}>
      <Picture name="dollar-sign" size={18} />
      <TextField accessibilityLabel={label} keyboardType="number-pad" {...field} style={styles.input} />
    </View>
  </View>
);

/** What the seller earns if the product is sold. */
export const Earnings = ({ label, value }: { label: string; value: string }) => (
  <View accessible accessibilityLiveRegion="polite" style={styles.earnings}>
    <ZofText fontSize={15}>{label}</ZofText>
    <View style={styles.amount}>
      <Picture name="dollar-sign" size={22} />
      <ZofMediumText fontSize={25}>{value}</ZofMediumText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 0 },
  line: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.darkGrey,
  },
  input: { flex: 1, minWidth: 0, height: 44, paddingVertical: 0, paddingHorizontal: 0, fontSize: 20 },
  earnings: { alignItems: 'center', rowGap: 6 },
  amount: { flexDirection: 'row', alignItems: 'center' },
});
