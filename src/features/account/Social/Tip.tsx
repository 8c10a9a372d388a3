/*
 * Draws a coloured box with a heading and a short tip, used by the social lists when they have
 * nobody to show.
 */
import { StyleSheet, View } from 'react-native';
import { ZofMediumText, ZofScriptText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * Exactly two lines, joined into one text so that they are centred together.
 */
export const Tip = ({ lines }: { lines: [string, string] }) => (
  <View style={styles.box}>
    <ZofScriptText fontSize={28}>Tip:</ZofScriptText>
    <ZofMediumText fontSize={16} style={styles.text}>
      {lines.join('\n')}
    </ZofMediumText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    margin: 16,
    padding: 20,
    rowGap: 8,
    borderRadius: 12,
    alignItems: 'center',
    backgroundColor: ThemeColors.cream,
  },
  text: { textAlign: 'center' },
});
