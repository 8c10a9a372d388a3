import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '../press';
import { Chevron } from './Chevron';
import { Chips, type Chip } from './Chips';
import { fieldStyles, FieldText } from './field';

interface ChipsFieldProps {
  ref: Ref<View>;
  title?: string;
  chips: Chip[];
  isOpen: boolean;
  onOpen: () => void;
}

/** The closed field of a picker for several values. */
export const ChipsField = ({ ref, title, chips, isOpen, onOpen }: ChipsFieldProps) => (
  <View
    ref={ref}
    style={[fieldStyles.row, fieldStyles.white, fieldStyles.round, fieldStyles.shadow, styles.field]}
  >
    {chips.length > 0 ? (
      <Chips chips={chips} />
    ) : (
      <View style={styles.title}>
        <FieldText title={title} />
      </View>
    )}
    <Press label={title} aria-expanded={isOpen} onPress={onOpen} style={styles.chevron}>
      <Chevron />
    </Press>
  </View>
);

const styles = StyleSheet.create({
  field: { paddingHorizontal: 0, overflow: 'hidden' },
  title: { flex: 1, flexDirection: 'row', paddingLeft: 15 },
  chevron: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
});
