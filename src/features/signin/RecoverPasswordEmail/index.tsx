/*
 * Asks for the e-mail address or nickname of a user who has forgotten her password, and looks up
 * how a PIN can reach her. On success it opens 'PinOptions' with the identifier. While she types
 * an address, `MailDomains` offers endings for it; submitting, choosing a domain or touching
 * beside the field closes that list. `missing` marks an empty field and is taken back when the
 * field gets the focus.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { isEmail } from '~/base/fieldRules';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { pinLoginOptions } from '~/state/auth/signInCreators';
import { isRefused } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileInView } from '~/blocks/useWhileInView';
import { FormField } from '~/ui/inputs/FormField';
import { RecoveryButton, RecoveryPage } from '../shared/RecoveryPage';
import { useRunning } from '../shared/useRunning';
import { MailDomains } from './MailDomains';

export default function RecoverPasswordEmail() {
  const { username = '' } = useParams<'RecoverPasswordEmail'>();
  const whileInView = useWhileInView();
  const { isRunning, run } = useRunning();
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  const [identifier, setIdentifier] = useState(username);
  const [missing, setMissing] = useState(false);
  // The list is open from the start only if the name brought along is an unfinished address:
  // 'ana@gma' opens it, while 'ana' and a complete address don't.
  const [suggesting, setSuggesting] = useState(username.includes('@') && !isEmail(username));

  // The identifier is kept in lower case, so 'Ana@' becomes 'ana@'. Typing "@" opens the list, but
  // deleting it doesn't close it again; that is left to `stopTyping`.
  const type = (text: string) => {
    setIdentifier(text.toLowerCase());
    if (text.includes('@')) setSuggesting(true);
  };
  const stopTyping = () => {
    Keyboard.dismiss();
    setSuggesting(false);
  };
  const submit = async () => {
    stopTyping();
    // The button is disabled while the field is empty, but the keyboard's "go" key still gets
    // here, so the empty case needs its own test.
    setMissing(!identifier);
    if (!identifier) return;
    const last = await whileInView(run(dispatch(pinLoginOptions(identifier))));
    if (pinLoginOptions.done.match(last)) {
      return navigate('PinOptions', { user: identifier, recoverPassword: true });
    }
    // Blames the identifier only if the server has refused it. For other failures, such as a lost
    // connection, no text is passed and `error.tell` chooses the wording.
    const wrong = { title: 'Ups!', message: 'El mail/apodo que ingresaste no es correcto' };
    error.tell(last, isRefused(last) ? wrong : undefined);
  };

  return (
    <RecoveryPage
      heading="Ingresá tu mail o apodo:"
      loading={isRunning}
      onTouchBeside={stopTyping}
      dialogs={error.dialog}
    >
      {/* Takes the touches on the field, otherwise they would call `onTouchBeside`. */}
      <View onStartShouldSetResponder={() => true}>
        <FormField
          accessibilityLabel="Mail o apodo"
          value={identifier}
          onChangeText={type}
          onFocus={() => setMissing(false)}
          failed={missing}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          textContentType="username"
          autoComplete="username"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </View>
      {suggesting && (
        <MailDomains
          onChoose={(domain) => {
            setIdentifier(`${identifier.split('@')[0]}@${domain}`);
            stopTyping();
          }}
        />
      )}
      <RecoveryButton text="RECUPERAR CONTRASEÑA" disabled={!identifier} onPress={submit} />
    </RecoveryPage>
  );
}
