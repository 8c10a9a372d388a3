import { StyleSheet } from 'react-native';
import { softShadow } from '../layout/shadow';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';

/** What a closed field shows: the chosen text, else its title in grey. */
export const FieldText = ({ text, title, color }: { text?: string; title?: string; color?: string }) => (
  <ZofText
    fontSize={15}
    numberOfLines={2}
    style={[styles.text, !text && styles.title, color !== undefined && { color }]}
  >
    {text || title}
  </ZofText>
);

export const fieldStyles = StyleSheet.create({
  row: { height: 45, paddingHorizontal: 15, columnGap: 5, flexDirection: 'row', alignItems: 'center' },
  white: { backgroundColor: ThemeColors.white },
  round: { borderRadius: 20 },
  shadow: { boxShadow: softShadow },
});

const styles = StyleSheet.create({
  // A long word gives way too.
  text: { flex: 1, minWidth: 0, lineHeight: 19 },
  title: { color: ThemeColors.fontColorGray },
});
