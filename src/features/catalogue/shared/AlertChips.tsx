/*
 * Draws each text as a grey pill in a row that wraps, with the position as key, so that two equal
 * texts don't clash.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The filters of an alert. */
export const AlertChips = ({ chips, style }: { chips: string[]; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    {chips.map((text, i) => (
      <ZofMediumText key={i} fontSize={15} style={styles.chip}>
        {text}
      </ZofMediumText>
    ))}
  </View>
);

/**
 * `maxWidth` keeps a long text within the row. Without `overflow`, iOS would paint the background
 * of a text past its rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    maxWidth: '100%',
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: ThemeColors.mediumGray,
  },
});
