import { StyleSheet } from 'react-native';
import { softShadow } from '../layout/shadow';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';

/** So many letters fit on two lines of half a phone's width. */
const SHORT = 24;

/** What a closed field shows: the chosen text, all of it, else its title in grey. */
export const FieldText = ({ text, title, color }: { text?: string; title?: string; color?: string }) => (
  <ZofText
    fontSize={15}
    style={[
      styles.text,
      !text && styles.title,
      !!text && text.length > SHORT && styles.long,
      color !== undefined && { color },
    ]}
  >
    {text || title}
  </ZofText>
);

export const fieldStyles = StyleSheet.create({
  row: { minHeight: 45, paddingHorizontal: 15, columnGap: 5, flexDirection: 'row', alignItems: 'center' },
  white: { backgroundColor: ThemeColors.white },
  round: { borderRadius: 20 },
  shadow: { boxShadow: softShadow },
});

const styles = StyleSheet.create({
  text: { flex: 1, paddingVertical: 3, lineHeight: 19 },
  long: { fontSize: 12, lineHeight: 16 },
  title: { color: ThemeColors.fontColorGray },
});
