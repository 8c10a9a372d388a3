/*
 * Lets a user who can't sign in choose whether her PIN comes by e-mail or SMS. The possible
 * destinations are read from `auth.pinOptions`, which must be in the store before the page opens.
 * Each one is shown in a disabled field with its own button, and pressing it requests the PIN and,
 * on success, opens 'PinRecover'. If the account has neither, a text refers her to the help.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { requestPin } from '~/state/auth/signInCreators';
import * as f from '~/state/auth/signInFamilies';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileInView } from '~/blocks/useWhileInView';
import { FormField } from '~/ui/inputs/FormField';
import { ZofText } from '~/ui/text';
import { RecoveryButton, RecoveryPage } from '../shared/RecoveryPage';
import { useRunning } from '../shared/useRunning';

/**
 * The order here is the order on the page. `as const` keeps the channels as the literals 'EMAIL'
 * and 'SMS', so that they can index `destinations` and be passed to `send`.
 */
const channels = [
  { channel: 'EMAIL', name: 'Mail', button: 'ENVIAR EMAIL' },
  { channel: 'SMS', name: 'Celular', button: 'ENVIAR SMS' },
] as const;

export default function PinOptions() {
  const { user, recoverPassword } = useParams<'PinOptions'>();
  const whileInView = useWhileInView();
  const { isRunning, run } = useRunning();
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  // Keeps the destinations found when the page mounted. The selector still runs on later renders,
  // but `useState` ignores its new values, so a change in the store can't make a button vanish or
  // appear.
  const [destinations] = useState(useAppSelector(({ auth }) => auth.pinOptions));
  const hasPhone = !!destinations.SMS;
  // Tells the store whether there is a phone, also when there is none, so that no older true
  // remains. As `destinations` is fixed, `hasPhone` doesn't change while the page is mounted.
  useEffect(() => {
    dispatch(f.setPhoneVerified({ payload: { value: hasPhone } }));
  }, [dispatch, hasPhone]);

  // The next page needs both params: the channel for its wording and for requesting another PIN,
  // and the user as the identifier that goes with the PIN.
  const send = async (channel: 'EMAIL' | 'SMS') => {
    const last = await whileInView(run(dispatch(requestPin(user, channel, recoverPassword))));
    if (requestPin.done.match(last)) navigate('PinRecover', { channel, identifier: user });
    else error.tell(last, { title: 'UPS!', message: 'Hubo un error solicitando un pin' });
  };

  // With an address but no phone, for example, only the field "Mail" and "ENVIAR EMAIL" appear. An
  // empty destination counts as a missing one.
  return (
    <RecoveryPage
      heading={'Por qué medio querés que te\nmandemos el código?'}
      loading={isRunning}
      dialogs={error.dialog}
    >
      {channels.map(
        ({ channel, name, button }) =>
          !!destinations[channel] && (
            <View key={channel} style={styles.channel}>
              <FormField accessibilityLabel={name} value={destinations[channel]} disabled />
              <RecoveryButton text={button} onPress={() => send(channel)} />
            </View>
          ),
      )}
      {!destinations.EMAIL && !destinations.SMS && (
        <ZofText fontSize={16} style={styles.none}>
          Tu cuenta no tiene un mail ni un celular confirmado. Escribinos desde “Ayuda” para volver a entrar.
        </ZofText>
      )}
    </RecoveryPage>
  );
}

const styles = StyleSheet.create({
  channel: { marginBottom: 24 },
  none: { textAlign: 'center' },
});
