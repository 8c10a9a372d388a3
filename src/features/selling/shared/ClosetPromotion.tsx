import { StyleSheet, View } from 'react-native';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ClosetPromotionProps {
  heading: string;
  title?: string;
  /** The dates of the promotion. */
  children: string;
}

/** The text of a dialog about a promotion that the seller activates or cancels. */
export const ClosetPromotion = ({ heading, title, children }: ClosetPromotionProps) => (
  <View style={styles.text}>
    <ZofMediumText fontSize={18} accessibilityRole="header" style={styles.heading}>
      {heading}
    </ZofMediumText>
    <ZofMediumText fontSize={20}>{title}</ZofMediumText>
    <ZofText fontSize={16}>en tu vestidor</ZofText>
    <ZofText fontSize={15} style={styles.dates}>
      {children}
    </ZofText>
  </View>
);

const styles = StyleSheet.create({
  text: { flex: 1, rowGap: 8, alignItems: 'center', justifyContent: 'center' },
  heading: { color: ThemeColors.zofRed, textAlign: 'center' },
  dates: { lineHeight: 24, textAlign: 'center' },
});
