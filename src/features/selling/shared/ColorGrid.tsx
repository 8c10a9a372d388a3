import { StyleSheet, View } from 'react-native';
import type { ColorRecord } from '~/base/records/catalogue';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ColorSwatch } from '~/ui/pickers/ColorSwatch';

interface ColorGridProps {
  colors: readonly ColorRecord[];
  onChoose: (color: ColorRecord) => void;
}

export const ColorGrid = ({ colors, onChoose }: ColorGridProps) => (
  <ScrollArea contentContainerStyle={styles.grid}>
    {colors.map((color) => (
      <View key={color.id} style={styles.cell}>
        <ColorSwatch col size={50} color={color} onPress={() => onChoose(color)} />
      </View>
    ))}
  </ScrollArea>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, paddingVertical: 20, paddingHorizontal: 6 },
  cell: { width: '25%', alignItems: 'center' },
});
