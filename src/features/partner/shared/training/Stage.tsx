import { StyleSheet, View } from 'react-native';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The heading for a stage on the way to become a reseller. */
export const Stage = ({ number, title }: { number: number; title: string }) => (
  <View>
    <ZofBoldText style={[styles.text, styles.number]}>· {number} ·</ZofBoldText>
    <ZofBoldText accessibilityRole="header" style={styles.text}>
      {title}
    </ZofBoldText>
  </View>
);

const styles = StyleSheet.create({
  text: { fontSize: 16, textAlign: 'center', color: ThemeColors.zofResellersReceiverSecondary },
  number: { fontSize: 24 },
});
