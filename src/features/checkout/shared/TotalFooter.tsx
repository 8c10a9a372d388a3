import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface TotalFooterProps {
  amount: string;
  /** Shown below the amount, for example a button. */
  children?: ReactNode;
}

/** The amount that is left to pay. It stays visible while the rest of the page scrolls. */
export const TotalFooter = ({ amount, children }: TotalFooterProps) => (
  <View style={styles.footer}>
    <View style={styles.total}>
      <ZofBoldText fontSize={18}>TOTAL:</ZofBoldText>
      <ZofBoldText fontSize={18}>${amount}</ZofBoldText>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  footer: {
    rowGap: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  total: { flexDirection: 'row', justifyContent: 'space-between' },
});
