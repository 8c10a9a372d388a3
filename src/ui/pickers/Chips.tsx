import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '../list/ScrollArea';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';

export interface Chip {
  text: string;
  onRemove: () => void;
}

/** The chosen options in the closed field, each with a button that removes it. */
export const Chips = ({ chips }: { chips: Chip[] }) => (
  <ScrollArea horizontal style={styles.area} contentContainerStyle={styles.row}>
    {chips.map(({ text, onRemove }, i) => (
      <View key={i} style={styles.chip}>
        <ZofText fontSize={15} style={[styles.half, styles.text]}>
          {text}
        </ZofText>
        <Press label={`Quitar ${text}`} hitSlop={7} onPress={onRemove} style={[styles.half, styles.remove]}>
          <Picture name="x-circle" size={18} />
        </Press>
      </View>
    ))}
  </ScrollArea>
);

const styles = StyleSheet.create({
  // As high as the field, because a lower area would cut off the `hitSlop` of the buttons.
  area: { alignSelf: 'stretch' },
  row: { alignItems: 'center', columnGap: 6, paddingHorizontal: 8 },
  chip: { flexDirection: 'row', columnGap: 1 },
  half: { height: 30, backgroundColor: ThemeColors.mediumGray },
  text: {
    paddingLeft: 12,
    paddingRight: 6,
    lineHeight: 30,
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
  },
  remove: {
    width: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 15,
    borderBottomRightRadius: 15,
  },
});
