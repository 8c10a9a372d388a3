/*
 * Lets the user type a new password twice and saves it. Both texts are checked on each render,
 * which enables the button, but the fields show a failure only after an attempt to submit.
 * `useNewPassword` sends the password and reports an `outcome`, which opens one of the two
 * dialogs. With `edit` the hook sets no outcome after saving, because a PIN has to follow.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { isPassword, passwordRule } from '~/base/fieldRules';
import { useBack } from '~/platform/back';
import { useAppSelector } from '~/state/hooks';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';
import { useHeader } from '~/ui/header/useHeader';
import { PasswordField } from '~/ui/inputs/PasswordField';
import type { FieldRef } from '~/ui/inputs/TextField';
import { ZofText } from '~/ui/text';
import { RecoveryButton, RecoveryPage } from '../shared/RecoveryPage';
import { ReopenDialog } from '../shared/ReopenDialog';
import { useNewPassword } from './useNewPassword';

export default function ResetPassword() {
  const { edit } = useParams<'ResetPassword'>();
  // The header and the phone's own back action share this function, so both lead to the page that
  // fits `edit`.
  const back = () => navigate(edit ? 'editInfo' : 'RecoverPasswordEmail');
  useHeader({ title: 'Contraseña', back });
  useBack(back);

  const username = useAppSelector(({ auth }) => auth.username);
  const email = useAppSelector(({ auth }) => auth.email);
  const { save, isSending, outcome, enter } = useNewPassword(edit);
  const repeatedInput = useRef<FieldRef>(null);
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  // Holds the result of the last attempt, not of the present text, so that a field isn't marked
  // while the user is still typing in it.
  const [marks, setMarks] = useState({ password: false, repeated: false });

  const isRefused = (text: string) => !isPassword(text, { username, email });
  // The repeated text has to pass the rule and match too. With an acceptable "clave1234" and then
  // "clave1235", only the second field is wrong. Two empty fields match, so there the rule alone
  // decides.
  const wrong = {
    password: isRefused(password),
    repeated: isRefused(repeated) || repeated !== password,
  };
  const incomplete = wrong.password || wrong.repeated;
  const submit = () => {
    Keyboard.dismiss();
    // The button is disabled while something is wrong, but the keyboard's "go" key still gets
    // here. That is how the marks become visible.
    setMarks(wrong);
    if (!incomplete) return save(password);
  };

  return (
    <RecoveryPage
      loading={isSending}
      dialogs={
        <>
          <NoticeDialog
            visible={outcome === 'saved'}
            onClose={enter}
            title="Woohoo!"
            message="Cambiaste tu contraseña!"
          />
          <ReopenDialog visible={outcome === 'closed'} />
        </>
      }
    >
      <PasswordField
        label="Nueva contraseña"
        value={password}
        onChangeText={setPassword}
        failed={marks.password}
        {...newPassword}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => repeatedInput.current?.focus()}
      />
      <PasswordField
        inputRef={repeatedInput}
        label="Repetir contraseña"
        value={repeated}
        onChangeText={setRepeated}
        failed={marks.repeated}
        {...newPassword}
        returnKeyType="go"
        onSubmitEditing={submit}
        containerStyle={styles.repeated}
      />
      <RecoveryButton text="GUARDAR" disabled={incomplete} onPress={submit} />
      <ZofText fontSize={13} style={styles.help}>
        {passwordRule}
      </ZofText>
    </RecoveryPage>
  );
}

/**
 * Tells the system that both fields take a new password, so it can suggest one instead of filling
 * in the old one.
 */
const newPassword = { textContentType: 'newPassword', autoComplete: 'new-password' } as const;

const styles = StyleSheet.create({
  repeated: { marginTop: 24 },
  // Narrow enough to keep "e-mail" on one line on common phones.
  help: { marginTop: 6, paddingHorizontal: 24, lineHeight: 19, textAlign: 'center' },
});
