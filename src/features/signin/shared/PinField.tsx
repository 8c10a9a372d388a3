import { FormField, type FormFieldProps } from '~/ui/inputs/FormField';

/** The texts of the dialog that opens when a PIN may have been right, but is used up, so that a new one was sent. */
export const renewedPin = {
  title: 'Te enviamos un código nuevo!',
  message: 'Ingresá el último que recibiste ;)',
};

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
