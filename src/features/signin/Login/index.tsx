/*
 * Draws the sign-in page and holds what the user types, while `useSignIn` does the signing in.
 * `submit` marks empty fields and passes complete ones on to the hook, whose `outcome` then opens
 * one of the `Dialogs`. Whether the page is in view decides the flag for the rest of the app and
 * is also given to `useSocialSignIn`, which tells which of the Apple and Google buttons appear.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { navigate, resetTo } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useInView } from '~/platform/inView';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { LoggingInContext } from '~/blocks/guard/LoggingInContext';
import { useHeader } from '~/ui/header/useHeader';
import { FormField } from '~/ui/inputs/FormField';
import { PasswordField } from '~/ui/inputs/PasswordField';
import type { FieldRef } from '~/ui/inputs/TextField';
import { Picture } from '~/ui/Picture';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { AuthPrimaryButton } from '../shared/AuthPrimaryButton';
import { FormPage } from '../shared/FormPage';
import { useSocialSignIn } from '../shared/useSocialSignIn';
import { Dialogs } from './Dialogs';
import { useSignIn } from './useSignIn';

export default function Login() {
  const { passwordEdition = false } = useParams<'Login'>();
  // With `passwordEdition`, going back resets the navigation to `App` instead of returning to the
  // page before.
  useHeader({
    light: ThemeColors.white,
    back: passwordEdition ? () => resetTo({ name: 'App' }) : undefined,
  });
  const isInView = useInView();
  useLoggingInFlag(isInView);
  const social = useSocialSignIn(isInView);
  const signIn = useSignIn();

  // Lets the "next" key of the first field move the focus to the password.
  const passwordInput = useRef<FieldRef>(null);
  const [identifier, setIdentifier] = useState('');
  const [password, setPassword] = useState('');
  const [missing, setMissing] = useState({ identifier: false, password: false });
  // Focusing either field clears both marks. They come back only with the next `submit`.
  const clearMarks = () => setMissing({ identifier: false, password: false });
  // Hands over the name as it stands, even when empty, so that it needn't be typed again.
  const recover = () => navigate('RecoverPasswordEmail', { username: identifier });
  const submit = () => {
    // The "go" key of the keyboard also calls `submit`, so the state of the button alone wouldn't
    // prevent a second attempt.
    if (signIn.running) return;
    // Blanks alone count as missing: '   ' trims to '' and gives `true`.
    const marks = { identifier: !identifier.trim(), password: !password.trim() };
    setMissing(marks);
    // Passes the texts untrimmed, because blanks at the ends may belong to the password. It reads
    // `marks`, since `missing` still has its old value until the next render.
    if (!marks.identifier && !marks.password) return signIn.byPassword(identifier, password);
  };

  return (
    <FormPage style={styles.page}>
      <Picture name="logo" size={80} label="zof" style={styles.logo} />
      <ZofBoldText fontSize={20} accessibilityRole="header" style={styles.title}>
        Ya tenés cuenta?
      </ZofBoldText>
      <FormField
        label="Mail o apodo"
        value={identifier}
        onChangeText={(text) => setIdentifier(text.toLowerCase())}
        onFocus={clearMarks}
        failed={missing.identifier}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        textContentType="username"
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordField
        inputRef={passwordInput}
        label="Contraseña"
        value={password}
        onChangeText={setPassword}
        onFocus={clearMarks}
        failed={missing.password}
        textContentType="password"
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={submit}
        containerStyle={styles.password}
      />
      <UnderlinedLinkButton text="Olvidaste tu contraseña?" style={styles.forgotten} onPress={recover} />
      <AuthPrimaryButton text="Ingresar" width="100%" loading={signIn.running} onPress={submit} />
      {social.apple && (
        <OutlineButton
          {...besides}
          label="Ingresar con Apple"
          icon="apple2"
          iconSize={25}
          iconColor={ThemeColors.black}
          disabled={signIn.running}
          onPress={signIn.byApple}
        />
      )}
      {social.google && (
        <OutlineButton
          {...besides}
          label="Ingresar con Google"
          icon="googleColorful"
          iconNoColor
          disabled={signIn.running}
          onPress={signIn.byGoogle}
        />
      )}
      <UnderlinedLinkButton
        text="No tenés cuenta? Registrate"
        style={styles.register}
        onPress={signIn.register}
      />
      <Dialogs {...signIn} recover={recover} />
      {signIn.errorDialog}
    </FormPage>
  );
}

/**
 * Shared by the Apple and Google buttons, which spread it before their own props. It can stand
 * below the component because it is read only while rendering, when the module has been loaded.
 */
const besides = {
  text: 'O ingresá con',
  iconRight: true,
  textColor: ThemeColors.black,
  style: { marginTop: 14 },
};

/** Tells the rest of the app that a sign-in may be running, so that it doesn't check or load the account meanwhile. */
function useLoggingInFlag(isInView: boolean) {
  const { toggleIsLoggingIn } = useContext(LoggingInContext);
  // Follows the view, not the request: the flag is on as long as the page is in view, even before
  // anything is pressed.
  useEffect(() => {
    toggleIsLoggingIn(isInView);
    // Runs before each new effect and on unmounting. Without it, a page removed while in view
    // would leave the flag on for the rest of the app.
    return () => toggleIsLoggingIn(false);
  }, [isInView, toggleIsLoggingIn]);
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.white },
  logo: { alignSelf: 'center', marginBottom: 20 },
  title: { marginBottom: 32, color: ThemeColors.black, textAlign: 'center' },
  password: { marginTop: 24 },
  forgotten: { alignSelf: 'flex-start', marginBottom: 16 },
  register: { alignSelf: 'center', marginTop: 12 },
});
