import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldLabel, FormField, type FormFieldProps } from '~/ui/inputs/FormField';
import { PasswordField } from '~/ui/inputs/PasswordField';
import type { TypedField } from './form';
import type { useCreateAccount } from './useCreateAccount';

type Account = Pick<ReturnType<typeof useCreateAccount>, 'form' | 'input'>;
type Details = Omit<FormFieldProps, 'remark'> & { label: string; remark: string };

const taken = '· Obligatorio y que ya no esté registrado!';
const name: Partial<Details> = { hint: '(dato privado)', autoCapitalize: 'words', autoCorrect: false };
const plain: Partial<Details> = { autoCapitalize: 'none', autoCorrect: false };
// Keeps the phone from filling in a stored password and from suggesting a new one.
const secret: Partial<Details> = { autoComplete: 'off', textContentType: 'oneTimeCode' };
const address: Partial<Details> = { ...plain, keyboardType: 'url' };

const details: Record<TypedField, Details> = {
  firstName: { ...name, label: 'Nombre', remark: '· Obligatorio y solo letras!', autoComplete: 'given-name' },
  surName: {
    ...name,
    label: 'Apellido',
    remark: '· Obligatorio y solo letras!',
    autoComplete: 'family-name',
  },
  email: { ...plain, label: 'Email', remark: taken, keyboardType: 'email-address', autoComplete: 'email' },
  userName: { ...plain, label: 'Apodo de tu vestidor', remark: taken, autoComplete: 'off' },
  password: { ...secret, label: 'Contraseña', remark: '· Dato obligatorio!' },
  repeatPassword: { ...secret, label: 'Verificar contraseña', remark: '· ups! tienen que coincidir' },
  network: { ...address, label: 'Instagram / Facebook / Tik tok', remark: '· Debe ser una url!' },
  showroomWeb: { ...address, label: 'Sitio web', remark: '· Debe ser una url' },
};

interface EntryProps {
  of: Account;
  field: TypedField;
  label?: string;
  control?: ReactNode;
}

/** A text field of the form. Renders nothing for a hidden field, because its text is already known. */
export function Entry({ of: { form, input }, field, ...own }: EntryProps) {
  if (form.hidden.includes(field)) return null;
  const error = form.errors[field];
  const { remark, ...texts } = { ...details[field], ...own };
  const Field = field === 'password' || field === 'repeatPassword' ? PasswordField : FormField;
  return (
    <Field
      {...texts}
      {...input(field)}
      failed={!!error}
      // No remark if the server couldn't check the text ('unanswered'), because the text may be right.
      remark={error === true ? remark : undefined}
      containerStyle={styles.entry}
    />
  );
}

interface ChoiceProps {
  label: string;
  failed?: boolean;
  children: ReactNode;
}

/** The layout of `Entry` for a control that isn't a text field. */
export const Choice = ({ label, failed, children }: ChoiceProps) => (
  <View style={[styles.entry, styles.choice]}>
    <FieldLabel text={label} remark={failed ? '· Dato obligatorio!' : undefined} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Leaves space above the label for a remark that takes a line of its own.
  entry: { minHeight: 90, justifyContent: 'flex-end' },
  // A message below the control can use up `minHeight`, so this keeps the space above the label.
  choice: { paddingTop: 26 },
});
