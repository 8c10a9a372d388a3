import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { List } from '../list/List';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ZofText } from '../text';
import { textOf, type Field } from './options';

interface OptionListProps<T extends object> {
  title?: string;
  options: readonly T[];
  optName: Field<T>;
  optValue: Field<T>;
  onSelect: (option: T) => void;
  isSelected: (option: T) => boolean;
  isGrey?: (option: T) => boolean;
  /** Several options can be chosen. */
  several?: boolean;
  withDot?: boolean;
  withCheck?: boolean;
  /** Shown if there are no options. */
  note?: ReactNode;
  /**
   * Whether an option belongs to the one above it, and so is indented. If this is
   * given, only such options get a check mark.
   */
  isInner?: (option: T) => boolean;
}

export const OptionList = <T extends object>({ options, optName, note, ...props }: OptionListProps<T>) => (
  <List
    accessibilityRole={props.several ? undefined : 'radiogroup'}
    accessibilityLabel={props.title}
    // The dialog around the pop-up already makes room for the keyboard.
    automaticallyAdjustKeyboardInsets={false}
    data={options.length > 0 || note ? options : null}
    ListEmptyComponent={<>{note}</>}
    keyExtractor={(option) => textOf(option, props.optValue)}
    renderItem={({ item, index }) => {
      const checked = props.isSelected(item);
      const text = textOf(item, optName);
      const inner = props.isInner?.(item);
      return (
        <Press
          label={text}
          accessibilityRole={props.several ? 'checkbox' : 'radio'}
          aria-checked={checked}
          onPress={() => props.onSelect(item)}
          style={[styles.row, inner && styles.inner, index < options.length - 1 && styles.line]}
        >
          {props.withCheck && checked && inner !== false && <Picture name="check/check" size={18} />}
          <ZofText fontSize={15} style={[styles.text, props.isGrey?.(item) && styles.grey]}>
            {props.withDot && '· '}
            {text}
          </ZofText>
        </Press>
      );
    }}
  />
);

const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    marginHorizontal: 15,
    paddingVertical: 8,
    columnGap: 8,
    flexDirection: 'row',
    alignItems: 'center',
  },
  inner: { marginLeft: 40 },
  line: { borderBottomWidth: 1, borderBottomColor: '#AFAFB0' },
  text: { flex: 1, lineHeight: 24 },
  grey: { color: 'grey' },
});
