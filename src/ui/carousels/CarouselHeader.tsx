import { StyleSheet, View } from 'react-native';
import { IconButton } from '../buttons/IconButton';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ZofMediumText, ZofText } from '../text';

interface CarouselHeaderProps {
  title: string;
  onViewAllPress: () => unknown;
  /** Called by the pencil after the title. Without it there is no pencil. */
  onEditTarget?: () => unknown;
  /** The accessible name of the link to all items. With it the link shows only its arrow, without "Ver todo". */
  label?: string;
}

/** The title above a row of items, with a link to all of them. */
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
