/*
 * Draws the title of the photo page in two centred lines, the words "primera impresión" in bold
 * red, with a small picture below; it takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export const Headline = () => (
  <View style={styles.area}>
    <ZofText fontSize={20} style={styles.text} accessibilityRole="header">
      La <ZofBoldText style={styles.red}>primera impresión</ZofBoldText>
      {'\nes la que cuenta!'}
    </ZofText>
    <Picture name="stars/stars" size={30} />
  </View>
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', rowGap: 10 },
  text: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
