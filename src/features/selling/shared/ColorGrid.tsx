/*
 * Draws colours as a wrapping grid of swatches and hands the full record of a pressed one to the
 * caller. It keeps no selection itself; the caller passes the chosen id back in.
 */
import { StyleSheet, View } from 'react-native';
import type { ColorRecord } from '~/base/records/catalogue';
import { ColorSwatch } from '~/ui/pickers/ColorSwatch';

export interface ColorGridProps {
  colors: readonly ColorRecord[];
  /** The id of the chosen colour. */
  chosen?: number;
  /** Puts the names beside the colours instead of below them. */
  beside?: boolean;
  onChoose: (color: ColorRecord) => void;
}

export const ColorGrid = ({ colors, chosen, beside, onChoose }: ColorGridProps) => (
  <View style={styles.grid}>
    {colors.map((color) => (
      <View key={color.id} style={beside ? styles.half : styles.cell}>
        <ColorSwatch
          col={!beside}
          size={50}
          color={color}
          selected={color.id === chosen}
          onPress={() => onChoose(color)}
        />
      </View>
    ))}
  </View>
);

/**
 * Four cells or two halves fill a row exactly. A column gap would add to the 100% and push the
 * last one onto the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, paddingVertical: 20, paddingHorizontal: 6 },
  cell: { width: '25%', alignItems: 'center' },
  half: { width: '50%', alignItems: 'flex-start' },
});
