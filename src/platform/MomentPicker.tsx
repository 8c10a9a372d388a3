/*
 * Shows the system's picker for a date or time: on iOS as an element inside the caller's `frame`,
 * otherwise as a dialog that an effect opens and dismisses.
 */
import Picker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import type { MomentPickerProps } from './MomentPicker.types';

export const MomentPicker = ({ frame, ...props }: MomentPickerProps) =>
  Platform.OS === 'ios' ? (
    frame(
      <Picker
        value={props.value}
        mode={props.mode}
        display="spinner"
        // The iOS picker has no prop for the 24-hour clock, but Spain's locale uses it.
        locale="es-ES"
        onValueChange={(_, value) => props.onChange(value)}
      />,
    )
  ) : (
    <AndroidDialog {...props} />
  );

function AndroidDialog({ visible, mode, value, onChange, onClose }: Omit<MomentPickerProps, 'frame'>) {
  // Reads the latest `value` and callbacks without being a dependency of the effect, so a new
  // `value` doesn't close and reopen the dialog.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode,
      value,
      display: 'spinner',
      is24Hour: true,
      onValueChange: (_, chosen) => {
        onClose();
        onChange(chosen);
      },
      onDismiss: onClose,
    }),
  );
  useEffect(() => {
    if (!visible) return;
    open();
    // Runs also if the component unmounts or the mode changes while the dialog is open.
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [visible, mode]);
  return null;
}
