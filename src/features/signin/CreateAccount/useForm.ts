import { useRef, useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import type { FieldRef } from '~/ui/inputs/TextField';
import { check, type FieldName, type Form } from './form';
import { infoField, type InfoKey } from './infoField';
import { useDebounce } from './useDebounce';

/** Fields whose rule is too long for a remark, so that a dialog explains it. */
const explained: Partial<Record<FieldName, InfoKey>> = {
  email: 'email',
  userName: 'username',
  password: 'password',
};

/** The form while the user fills it in, with its checks and its dialog. */
export function useForm(start: () => Form) {
  const [form, setForm] = useState(start);
  const latest = useRef(form);
  /** The present form. After an `await` the variable `form` may be old, because it belongs to an earlier render. */
  const getForm = () => latest.current;
  const change = (step: (form: Form) => Form): Form => {
    latest.current = step(latest.current);
    setForm(latest.current);
    return latest.current;
  };

  const dialog = useErrorDialog();
  const info = (key: InfoKey) => dialog.show(infoField(key, getForm().values.userName));
  const isValid = (field: FieldName): boolean => {
    const { errors } = change((form) => check(form, field));
    const key = explained[field];
    // Another message may still be open: it stays until the user has read it.
    if (errors[field] && key && !dialog.visible) info(key);
    return errors[field] === false;
  };

  const debouncedValidation = useDebounce((field: FieldName) => void isValid(field), 1500);
  const changeText = (field: FieldName, typed: string) => {
    const text = field === 'userName' ? typed.toLowerCase() : typed;
    const { values } = change((form) => ({ ...form, values: { ...form.values, [field]: text } }));
    if (field === 'password' || field === 'repeatPassword') debouncedValidation.start(field);
    // The passwords match: remove the error mark at once, without waiting for a pause in typing.
    if (field === 'repeatPassword' && text && text === values.password) isValid(field);
  };

  const inputs = useRef<Partial<Record<FieldName, FieldRef | null>>>({});
  const inputRef = (field: FieldName) => (input: FieldRef | null) => {
    inputs.current[field] = input;
  };
  const focus = (field: FieldName | undefined) => field && inputs.current[field]?.focus();
  return { form, getForm, change, isValid, info, dialog, changeText, debouncedValidation, inputRef, focus };
}
