/*
 * Draws one pressable chip per coupon under a heading, and wraps the chips onto further rows. It
 * doesn't handle an empty list, so the heading would stand alone; the page renders it only when
 * there are coupons.
 */
import { StyleSheet, View } from 'react-native';
import type { CouponRecord } from '~/base/records/promotion';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface CouponsProps {
  coupons: CouponRecord[];
  /**
   * Gets the coupon's code and not its id, because the code is what the page applies.
   */
  onChoose: (code: string) => unknown;
}

/** The buyer's own coupons. */
export const Coupons = ({ coupons, onChoose }: CouponsProps) => (
  <View style={styles.section}>
    <ZofMediumText fontSize={15}>Utiliza tus cupones</ZofMediumText>
    <View style={styles.chips}>
      {coupons.map(({ id, code }) => (
        <Press key={id} onPress={() => onChoose(code)} style={styles.chip}>
          <ZofBoldText fontSize={14} style={styles.code}>
            {code}
          </ZofBoldText>
        </Press>
      ))}
    </View>
  </View>
);

/**
 * A radius of 22 is half the minimum height of 44, which makes the ends of a one-line chip round.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', rowGap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: ThemeColors.darkGrey,
  },
  code: { color: ThemeColors.white },
});
