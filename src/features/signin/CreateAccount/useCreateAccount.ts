/*
 * Joins the form, the server's check of e-mail and nickname, and the sending of the registration
 * into one object for the page. Leaving a field runs its local check first and then, for an
 * identifier, the request. `register` runs the same checks itself, so `leave` stays idle while it
 * is under way.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import type { SignInRoutes } from '~/navigation/signIn';
import { useStillInView } from '~/platform/inView';
import { isWriting } from '~/platform/input';
import { useAppSelector } from '~/state/hooks';
import { isIdentifier, isReady, nextField, type FieldName, type Identifier, type TypedField } from './form';
import { prefill } from './prefill';
import { useForm } from './useForm';
import { useRegister } from './useRegister';
import { useUserExists } from './useUserExists';
import { useRunning } from '../shared/useRunning';

/** The state of the page: the form, the server's checks of its fields, and the registration. */
export function useCreateAccount() {
  const params = useRoute().params as SignInRoutes['CreateAccount'];
  const { appleData, registerShowroom } = useAppSelector(({ auth }) => auth);
  const state = useForm(() => prefill(params ?? {}, appleData, registerShowroom));
  const { form, getForm, isValid, focus, info } = state;
  const [hint, setHint] = useState<'email' | 'userName'>();
  const { isRunning, run } = useRunning();
  const ask = useUserExists(state);
  const userExists = (field: Identifier) => run(ask(field));
  const { send, creating, isCreated } = useRegister(state, userExists, params ? params.fbToken : '');

  const typed = Object.values(form.values).join();
  // Keeps the joined values of the first render, so that texts filled in by Apple or Google don't
  // count as changes when the user leaves.
  const [prefilled] = useState(typed);
  useLeavingQuestion(typed !== prefilled && !creating && !isCreated);

  const isStillInView = useStillInView();
  // A ref, not state: dismissing the keyboard ends the editing of a field, and the `leave` this
  // calls must already see `true`, without waiting for a render.
  const sending = useRef(false);
  const register = async () => {
    sending.current = true;
    Keyboard.dismiss();
    await send();
    sending.current = false;
  };

  // `free` holds the text that was found free, not a flag. After 'ana' passes, typing 'anab' makes
  // the two differ, and the server is asked again.
  const isFree = (field: FieldName) =>
    isIdentifier(field) && getForm().free[field] === getForm().values[field];
  const leave = async (field: FieldName) => {
    // The button checks all fields itself. And if a dialog has taken the focus, the user hasn't finished the field.
    if (sending.current || hint || state.dialog.visible) return;
    // The field is checked right now, so a check still waiting for its pause would only repeat it.
    state.debouncedValidation.cancel();
    if (!isIdentifier(field) || isFree(field)) return void isValid(field);
    await userExists(field);
    // The request takes time, so the focus moves only if this text is free and the user hasn't
    // left the page or begun writing elsewhere.
    if (isFree(field) && isStillInView() && !isWriting()) focus(nextField(getForm(), field));
  };
  const opened = useEffectEvent(() => {
    // Nobody has to touch a prefilled e-mail, so it is checked when the page opens.
    if (form.values.email) void leave('email');
    else if (params?.appleToken) info('email');
  });
  useEffect(() => opened(), []);

  const input = (field: TypedField) => {
    const next = nextField(form, field);
    return {
      inputRef: state.inputRef(field),
      value: form.values[field],
      onChangeText: (text: string) => state.changeText(field, text),
      onEndEditing: () => void leave(field),
      returnKeyType: next ? ('next' as const) : ('done' as const),
      submitBehavior: next ? ('submit' as const) : ('blurAndSubmit' as const),
      onSubmitEditing: () => focus(next),
    };
  };
  return {
    ...state,
    input,
    leave,
    info,
    register,
    loading: creating || isRunning,
    creating,
    isReady: isReady(form),
    hint,
    setHint,
  };
}
