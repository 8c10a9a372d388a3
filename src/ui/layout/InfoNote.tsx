import { StyleSheet, View } from 'react-native';
import { Picture } from '../Picture';
import { ZofText } from '../text';
import { fitFontSize, ThemeColors } from '../theme';

export const InfoIcon = ({ gray }: { gray?: boolean }) => (
  <Picture name={gray ? 'info' : 'info_red'} size={20} />
);

/** Leaves space for the icon at the beginning of the first line. */
const indent = ' '.repeat(7);

export const InfoNote = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <Picture name="info_red" size={fitFontSize(18)} style={styles.icon} />
    <ZofText style={styles.text}>{indent + text}</ZofText>
  </View>
);

const styles = StyleSheet.create({
  note: { width: '100%', padding: 10, borderRadius: 10, backgroundColor: ThemeColors.primaryLightV2 },
  icon: { position: 'absolute', top: 12, left: 10 },
  text: { fontSize: 12.5, lineHeight: 22, color: ThemeColors.black },
});
