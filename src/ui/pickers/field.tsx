import { StyleSheet } from 'react-native';
import { softShadow } from '../layout/shadow';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';

/** So many letters fit on two lines of a field that is half as wide as a phone. A longer text gets a smaller font. */
const SHORT = 24;

/** The text of a closed field: the whole text of the chosen option, or the title in grey. */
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
