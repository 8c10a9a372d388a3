import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { loginPin, resendPin } from '~/state/auth/signInCreators';
import { useAppDispatch } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { PinField } from '../shared/PinField';
import { useCancelSignInOnLeave } from '../shared/useCancelSignInOnLeave';
import { RecoveryButton, RecoveryPage } from '../shared/RecoveryPage';

export default function PinRecover() {
  const { channel, identifier = '' } = useParams<'PinRecover'>();
  const byMail = channel === 'EMAIL';
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  useCancelSignInOnLeave();
  const [pin, setPin] = useState('');
  const [missing, setMissing] = useState(false);
  const [sentAgain, setSentAgain] = useState(false);

  const fail = (message: string) => error.show({ title: 'UPS!', message });
  const submit = async () => {
    Keyboard.dismiss();
    setMissing(!pin.trim());
    if (!pin.trim()) return;
    const last = await dispatch(loginPin(identifier, pin));
    if (!navigation.isFocused()) return;
    if (loginPin.done.match(last)) {
      navigate('Auth', { screen: 'ResetPassword', params: { edit: false } });
    } else if (last.meta?.status === 400) fail('El pin ingresado es incorrecto.');
    else fail('Parece que hubo un problema al validar el pin.');
  };
  const sendAgain = async () => {
    const last = await dispatch(resendPin(identifier));
    if (!navigation.isFocused()) return;
    if (resendPin.done.match(last)) setSentAgain(true);
    else fail('Hubo un error reenviando el pin.');
  };

  return (
    <RecoveryPage
      heading={`Completá acá el código que recibiste\nen tu ${byMail ? 'mail' : 'celular'}:`}
      dialogs={
        <>
          {error.dialog}
          <NoticeDialog visible={sentAgain} onClose={() => setSentAgain(false)} message="Codigo Enviado" />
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
