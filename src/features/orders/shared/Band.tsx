import { StyleSheet, View } from 'react-native';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface BandProps {
  title: string;
  /** Shown above the title. */
  carrier?: string;
}

/** The heading of a page, on a coloured background as wide as the page. */
export const Band = ({ title, carrier }: BandProps) => (
  <View style={styles.band}>
    {!!carrier && (
      <ZofText fontSize={16} style={styles.text}>
        {carrier}
      </ZofText>
    )}
    <ZofText fontSize={20} accessibilityRole="header" style={styles.text}>
      {title}
    </ZofText>
  </View>
);

const styles = StyleSheet.create({
  band: { rowGap: 12, paddingVertical: 20, paddingHorizontal: 20, backgroundColor: ThemeColors.cream },
  text: { textAlign: 'center' },
});
