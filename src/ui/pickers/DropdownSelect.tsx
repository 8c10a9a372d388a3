/*
 * Shows the chosen option in a closed field and opens a pop-up with all options when the field is
 * pressed. The choice itself belongs to the caller: a pressed option goes out through `onSelect`,
 * and the field changes only when a new `optSelected` comes in. Only whether the pop-up is open is
 * kept here, in `usePopUp`.
 */
import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Press } from '../press';
import { ThemeColors } from '../theme';
import { Chevron } from './Chevron';
import { fieldStyles, FieldText } from './field';
import { OptionList } from './OptionList';
import { textOf, type Field } from './options';
import { popUpHeight, popUpTop } from './place';
import { PopUp } from './PopUp';
import { usePopUp } from './usePopUp';

interface DropdownSelectProps<T extends object> {
  title?: string;
  /** The accessible name, where the title only asks the user to choose. */
  label?: string;
  options: readonly T[];
  /** The field of an option that is shown. */
  optName: Field<T>;
  /** The field of an option that `optSelected` is compared with. */
  optValue: Field<T>;
  /**
   * Compared with `===`, so the number 3 doesn't select an option whose value is '3'. Without a
   * match the field has no text to show besides its title.
   */
  optSelected?: unknown;
  onSelect: (option: T) => void;
  withDot?: boolean;
  disabled?: boolean;
  /**
   * Rounds the field; `false` also gives the pop-up square corners.
   */
  radius?: boolean;
  shadow?: boolean;
  /** Draws a line under the field. */
  border?: boolean;
  borderColor?: string;
  transparent?: boolean;
  chevronColor?: string;
}

/** A picker for one option of a short list. */
export function DropdownSelect<T extends object>({
  title,
  label = title,
  options,
  optName,
  optValue,
  radius = true,
  shadow = true,
  ...props
}: DropdownSelectProps<T>) {
  const field = useRef<View>(null);
  // The position depends on the number of options, and so does the `maxHeight` of the pop-up
  // below. Both have to use the same count to fit together.
  const popUp = usePopUp(field, (top, height) => popUpTop(top, options.length, height));
  const isSelected = (option: T) => option[optValue] === props.optSelected;
  const selected = options.find(isSelected);
  const text = selected && textOf(selected, optName);

  // The label joins name and choice, such as "Talla: M". `filter` drops a missing part, so that no
  // lone colon is read out.
  return (
    <>
      <Press
        ref={field}
        label={[label, text].filter(Boolean).join(': ')}
        aria-expanded={popUp.visible}
        disabled={props.disabled}
        onPress={popUp.open}
        style={[
          fieldStyles.row,
          !props.transparent && fieldStyles.white,
          radius && fieldStyles.round,
          shadow && fieldStyles.shadow,
          props.border && [styles.border, { borderBottomColor: props.borderColor ?? ThemeColors.black }],
          props.disabled && styles.disabled,
        ]}
      >
        <FieldText text={text} title={title} color={props.disabled ? '#707070' : undefined} />
        <Chevron color={props.chevronColor} />
      </Press>
      <PopUp
        state={popUp}
        title={title}
        chevronColor={props.chevronColor}
        style={[{ maxHeight: popUpHeight(options.length) }, !radius && styles.square]}
      >
        <OptionList
          title={label}
          options={options}
          optName={optName}
          optValue={optValue}
          withDot={props.withDot}
          isSelected={isSelected}
          onSelect={(option) => {
            // Also runs for the option that is already selected, so the caller must accept the
            // same value again.
            props.onSelect(option);
            popUp.close();
          }}
        />
      </PopUp>
    </>
  );
}

/**
 * `disabled` stands last in the style array of the field, so its grey also covers a transparent
 * one.
 */
const styles = StyleSheet.create({
  border: { borderBottomWidth: 1 },
  disabled: { backgroundColor: '#E0E0E0' },
  square: { borderRadius: 0 },
});
