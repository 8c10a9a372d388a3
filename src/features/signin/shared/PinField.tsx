import { FormField, type FormFieldProps } from '~/ui/inputs/FormField';

/** The field for a PIN. When the PIN arrives in a message, the phone suggests it above the keyboard. */
export const PinField = (props: FormFieldProps) => (
  <FormField
    keyboardType="number-pad"
    textContentType="oneTimeCode"
    autoComplete="one-time-code"
    returnKeyType="go"
    {...props}
  />
);
