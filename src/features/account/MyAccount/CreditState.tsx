import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface CreditStateProps {
  color: string;
  title: string;
  amount: number;
  /** What the amount can be used for, or which amounts it consists of. */
  details: { text: string; amount?: number }[];
}

/** How much of the credit is in one state. */
export const CreditState = ({ color, title, amount, details }: CreditStateProps) => (
  <View style={styles.block}>
    <View style={styles.line}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <ZofMediumText fontSize={19} style={styles.text}>
        {title}
      </ZofMediumText>
      <ZofMediumText fontSize={17}>${formatCurrency(amount)}</ZofMediumText>
    </View>
    {details.map((detail) => (
      <View key={detail.text} style={[styles.line, styles.detail]}>
        <ZofText fontSize={15} style={[styles.text, styles.grey]}>
          {detail.text}
        </ZofText>
        {detail.amount !== undefined && (
          <ZofText fontSize={15} style={styles.grey}>
            ${formatCurrency(detail.amount)}
          </ZofText>
        )}
      </View>
    ))}
  </View>
);

const DOT = 9;
const GAP = 10;

const styles = StyleSheet.create({
  block: { rowGap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: GAP },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  text: { flex: 1 },
  // Aligned with the title, which is to the right of the dot.
  detail: { paddingLeft: DOT + GAP },
  grey: { color: ThemeColors.warmGray },
});
