import { StyleSheet, View } from 'react-native';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ClosetPromotionProps {
  heading: string;
  title?: string;
  /** When it is. */
  children: string;
}

/** What a dialog says of a promotion that was set up, or is given up. */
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
