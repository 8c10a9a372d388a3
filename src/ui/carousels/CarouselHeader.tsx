import { StyleSheet, View } from 'react-native';
import { IconButton } from '../buttons/IconButton';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ZofMediumText, ZofText } from '../text';

interface CarouselHeaderProps {
  title: string;
  onViewAllPress: () => unknown;
  /** Draws a pencil after the title. */
  onEditTarget?: () => unknown;
  /** The spoken name of the way to all of them, which then shows no text. */
  label?: string;
}

/** Names the items below it and leads to all of them. */
export const CarouselHeader = ({ title, onViewAllPress, onEditTarget, label }: CarouselHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.start}>
      <ZofMediumText fontSize={18} accessibilityRole="header" style={styles.title}>
        {title}
      </ZofMediumText>
      {onEditTarget && (
        <IconButton icon="edit" small accessibilityLabel={`Editar ${title}`} onPress={onEditTarget} />
      )}
    </View>
    <Press label={label ?? `Ver todo: ${title}`} onPress={onViewAllPress} style={styles.all}>
      {!label && <ZofText fontSize={14}>Ver todo</ZofText>}
      <Picture name="chevron-right" size={20} />
    </Press>
  </View>
);

const styles = StyleSheet.create({
  header: { minHeight: 45, marginHorizontal: 10, flexDirection: 'row', alignItems: 'center' },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  all: { minWidth: 45, height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
