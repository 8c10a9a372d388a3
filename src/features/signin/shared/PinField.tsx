import { FormField, type FormFieldProps } from '~/ui/inputs/FormField';

/** For the PIN from a message: the phone offers it above the keyboard. */
export const PinField = (props: FormFieldProps) => (
  <FormField
    keyboardType="number-pad"
    textContentType="oneTimeCode"
    autoComplete="one-time-code"
    returnKeyType="go"
    {...props}
  />
);
