/*
 * Wraps `FormField` with an eye button that toggles `secureTextEntry`. That prop and `control`
 * come after the spread, so a caller can't replace them, unlike the capitalisation. The icon shows
 * the present state, but the spoken label names what a press will do.
 */
import { useState } from 'react';
import { IconButton } from '../buttons/IconButton';
import { FormField, type FormFieldProps } from './FormField';

/** Hides the password until the user presses the eye. */
export function PasswordField(props: Omit<FormFieldProps, 'control'>) {
  const [hidden, setHidden] = useState(true);
  return (
    <FormField
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={hidden}
      control={
        <IconButton
          icon={hidden ? 'eye-off' : 'eye'}
          medium
          accessibilityLabel={hidden ? 'Mostrar contraseña' : 'Ocultar contraseña'}
          onPress={() => setHidden(!hidden)}
        />
      }
    />
  );
}
