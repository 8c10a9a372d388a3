/*
 * Draws the closed field as a row of chips beside a button that opens the picker. Without chips
 * the button stretches over the field and shows the title. With chips it shrinks to the chevron,
 * and the title remains only as its label.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '../press';
import { Chevron } from './Chevron';
import { Chips, type Chip } from './Chips';
import { fieldStyles, FieldText } from './field';

interface ChipsFieldProps {
  /**
   * Points to the outer view, so a pop-up placed by it lines up with the whole field and not with
   * the button.
   */
  ref: Ref<View>;
  title?: string;
  chips: Chip[];
  isOpen: boolean;
  onOpen: () => void;
}

/** The closed field of a picker for several values. The whole field opens it, until chips take up its room. */
export const ChipsField = ({ ref, title, chips, isOpen, onOpen }: ChipsFieldProps) => (
  <View
    ref={ref}
    style={[fieldStyles.row, fieldStyles.white, fieldStyles.round, fieldStyles.shadow, styles.field]}
  >
    {chips.length > 0 && <Chips chips={chips} />}
    <Press
      label={title}
      aria-expanded={isOpen}
      onPress={onOpen}
      style={[styles.button, chips.length === 0 && styles.whole]}
    >
      {chips.length === 0 && <FieldText title={title} />}
      <Chevron />
    </Press>
  </View>
);

const styles = StyleSheet.create({
  field: { paddingHorizontal: 0, overflow: 'hidden' },
  button: { minHeight: 45, paddingHorizontal: 12.5, flexDirection: 'row', alignItems: 'center' },
  whole: { flex: 1, paddingLeft: 15, columnGap: 5 },
});
