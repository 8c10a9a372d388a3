import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { ThemeColors } from '~/ui/theme';

export interface AccountFormProps<Form> {
  form: Form;
  onChange: (fields: Partial<Form>) => void;
  /** Renders the button below the fields, which can be pressed once the form `isWhole`. */
  submit: (isWhole: boolean) => ReactElement;
}

export const formStyles = StyleSheet.create({
  form: { paddingHorizontal: 32, paddingBottom: 28 },
  field: { height: 44, fontSize: 16, borderBottomWidth: 1, borderBottomColor: ThemeColors.fontColorGray },
});
