/*
 * Takes the PIN that the user has received, signs her in with it, and goes on to the page for a
 * new password. A PIN can also be sent again, and both paths report a new sending through
 * `tellOfSending`. They share `mayBeUsedUp`, which remembers that an earlier try ended without a
 * clear answer, so that a later "wrong PIN" can be understood properly. Failures go to the error
 * dialog, and a successful sending to the notice.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useStillInView } from '~/platform/inView';
import { loginPin, requestPin, resendPin } from '~/state/auth/signInCreators';
import { isFailure, isRefused, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { PinField, renewedPin } from '../shared/PinField';
import { useCancelSignInOnLeave } from '../shared/useCancelSignInOnLeave';
import { RecoveryButton, RecoveryPage } from '../shared/RecoveryPage';
import { useRunning } from '../shared/useRunning';

export default function PinRecover() {
  const { channel, identifier } = useParams<'PinRecover'>();
  const byMail = channel === 'EMAIL';
  const isStillInView = useStillInView();
  const { isRunning, run } = useRunning();
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  useCancelSignInOnLeave();
  const [pin, setPin] = useState('');
  const [missing, setMissing] = useState(false);
  // Holds the props of the notice, and undefined keeps it closed. It is partial because sending
  // again gives only a message.
  const [notice, setNotice] = useState<Partial<typeof renewedPin>>();

  const fail = (last: Outcome, message: string) => error.tell(last, { title: 'UPS!', message });
  // Asks for a new PIN, unlike `resendPin`. The last argument is the `recoverPassword` of
  // 'PinOptions', and is true here because this page leads to a new password.
  const sendAnew = () => run(dispatch(requestPin(identifier, byMail ? 'EMAIL' : 'SMS', true)));
  /** The response to a try was lost. So its PIN may have been right, and is used up now. */
  const mayBeUsedUp = useRef(false);
  // Only a successful sending clears `mayBeUsedUp`, since the new PIN hasn't been tried yet. If
  // the sending fails, the old PIN remains in doubt and the next 400 asks for a new one again.
  const tellOfSending = (last: Outcome, sent: Partial<typeof renewedPin>) => {
    if (isFailure(last)) return fail(last, 'Hubo un error reenviando el pin.');
    mayBeUsedUp.current = false;
    setNotice(sent);
  };

  const submit = async () => {
    Keyboard.dismiss();
    // A PIN of spaces counts as missing and marks the field. The trimming serves this test only:
    // the PIN is sent as it was typed.
    setMissing(!pin.trim());
    if (!pin.trim()) return;
    const last = await run(dispatch(loginPin(identifier, pin)));
    // If she has left the page, a late success must not pull her to 'ResetPassword', nor a failure
    // open a dialog.
    if (!isStillInView()) return;
    if (loginPin.done.match(last)) {
      return navigate('Auth', { screen: 'ResetPassword', params: { edit: false } });
    }
    // Suppose the first try is cut off: `mayBeUsedUp` becomes true and an error is shown. She
    // sends the same PIN again and gets 400. It may have been right the first time, so instead of
    // calling it incorrect, the code has a new one sent and shows `renewedPin`. Without a lost try
    // before it, a 400 simply means "El pin ingresado es incorrecto."
    const isWrong = last.meta?.status === 400;
    if (isWrong && mayBeUsedUp.current) return tellOfSending(await sendAnew(), renewedPin);
    if (!isRefused(last)) mayBeUsedUp.current = true;
    fail(
      last,
      isWrong ? 'El pin ingresado es incorrecto.' : 'Parece que hubo un problema al validar el pin.',
    );
  };
  // Tries to send the existing PIN again first. Only if the server refuses that, and the page is
  // still in view, is a new one requested; `tellOfSending` then judges the result of the last
  // request made.
  const sendAgain = async () => {
    const last = await run(dispatch(resendPin(identifier)));
    // The server refuses if the last PIN is used up.
    tellOfSending(isRefused(last) && isStillInView() ? await sendAnew() : last, {
      message: 'Codigo Enviado',
    });
  };

  return (
    <RecoveryPage
      heading={`Completá acá el código que recibiste\nen tu ${byMail ? 'mail' : 'celular'}:`}
      loading={isRunning}
      dialogs={
        <>
          {error.dialog}
          <NoticeDialog visible={!!notice} onClose={() => setNotice(undefined)} {...notice} />
        </>
      }
    >
      <PinField
        accessibilityLabel="Código"
        value={pin}
        onChangeText={setPin}
        failed={missing}
        onSubmitEditing={submit}
      />
      <RecoveryButton text="CAMBIAR CONTRASEÑA" onPress={submit} />
      <UnderlinedLinkButton
        text={`Reenviar ${byMail ? 'mail' : 'SMS'}`}
        onPress={sendAgain}
        style={styles.again}
      />
    </RecoveryPage>
  );
}

const styles = StyleSheet.create({ again: { alignSelf: 'center' } });
