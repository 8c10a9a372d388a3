/*
 * Shows the page on which the user types a PIN and hands it to `usePin`, which checks it, has it
 * sent again and reports the result. The request in the route's parameters shapes the page:
 * `phone` chooses between the phone and mail texts, and `config` takes away what belongs to a
 * registration, such as the step and the cancel buttons. The typed text and the mark on the field
 * are kept here, while the running flag, the notice and the error dialog come from `usePin`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useBack } from '~/platform/back';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { sellFlowStyles } from '~/ui/theme';
import { AuthPrimaryButton } from '../shared/AuthPrimaryButton';
import { CancelRegistrationButton, CancelRegistrationIcon } from '../shared/CancelRegistrationButton';
import { FormPage, StepTitle } from '../shared/FormPage';
import { PinField } from '../shared/PinField';
import { Contact } from './Contact';
import { Dialogs } from './Dialogs';
import { Resend } from './Resend';
import { usePin } from './usePin';

const mailTexts = {
  header: 'Validá tu mail',
  title: 'VALIDÁ TU MAIL',
  step: 'Paso 2/3',
  arrived: 'Ingresá el código que recibiste por mail. ¡No te\nolvides de revisar SPAM!',
  button: 'Validar mail',
};
/**
 * Without a method the default keeps the word "undefined" out of the sentence, which then just
 * ends after "recibiste".
 */
const phoneTexts = (method = '') => ({
  header: 'Validá tu celular',
  title: 'ASOCIÁ TU CELULAR',
  step: 'Paso 3/3',
  arrived: `Ingresá el código que recibiste ${method}`,
  button: 'Validar celular',
});

/** Asks for the PIN that was sent to a mail address or a phone. */
export default function Validate() {
  const request = useParams<'Validate'>();
  const { phone, config, edit, firstPinAction, validateAction } = request;
  // Only a new e-mail or phone can be corrected here. Before she changes the present one, the user has to confirm it.
  const isNew = !firstPinAction && !validateAction;
  const texts = phone ? phoneTexts(request.method) : mailTexts;
  const navigation = useNavigation();
  // Only a logged-in user with `config` gets a way back. During a registration the icon on the
  // right takes its place, which cancels the registration.
  useHeader({
    title: texts.header,
    back: config && request.isLoggedIn ? navigation.goBack : null,
    right: config ? undefined : CancelRegistrationIcon,
  });
  useBack(() => undefined);

  const [pin, setPin] = usePinFromLink(request.params);
  const [failed, setFailed] = useState(false);
  const { isRunning: loading, verify, resend, correct, notice, close, errorDialog } = usePin(request);
  // Runs from the button and from the key on the keyboard. The button is disabled for an empty
  // PIN, but the key isn't, so the checks have to be made here.
  const submit = () => {
    if (loading) return;
    // Blanks alone count as a filled field for the button, but are trimmed to nothing here and
    // mark the field. The mark stays while the user types and goes with the next submit that isn't
    // blank.
    setFailed(!pin.trim());
    if (pin.trim()) return verify(pin);
  };

  return (
    <FormPage style={styles.page}>
      <StepTitle title={texts.title} step={config ? undefined : texts.step} />
      <ZofText fontSize={14} style={styles.arrived}>
        {texts.arrived}
      </ZofText>
      <Contact request={request} isNew={isNew} onCorrect={correct} />
      <PinField label="Código" value={pin} onChangeText={setPin} failed={failed} onSubmitEditing={submit} />
      <AuthPrimaryButton
        text={texts.button}
        width="100%"
        disabled={!pin}
        loading={loading}
        onPress={submit}
        style={styles.button}
      />
      {request.validatingMail ? (
        <UnderlinedLinkButton text="Reenviar código" style={styles.resend} onPress={() => resend('same')} />
      ) : (
        <Resend toPhone={!!phone} resend={resend} />
      )}
      <View style={styles.foot}>
        {!config && <CancelRegistrationButton text dark />}
        {edit && isNew && (
          <PrimaryButton
            text="CANCELAR"
            style={[sellFlowStyles.secondaryButton, styles.cancel]}
            onPress={() => navigate('editInfo')}
          />
        )}
      </View>
      <Dialogs request={request} notice={notice} close={close} />
      {errorDialog}
    </FormPage>
  );
}

/** The text of the PIN field. The link in the e-mail fills it in, also while the page is already open. */
function usePinFromLink(link?: { pin: string }) {
  const [pin, setPin] = useState(link?.pin ?? '');
  const [last, setLast] = useState(link);
  // Setting state during the render makes React render again at once, before the old PIN is shown.
  // Links are compared as objects, so a new one replaces what was typed, even with the same PIN.
  // `setLast` has to run in every case, or the condition would stay true and the render would
  // never settle.
  if (link !== last) {
    setLast(link);
    // If the link goes away, the text in the field stays.
    if (link) setPin(link.pin);
  }
  return [pin, setPin] as const;
}

/**
 * The automatic top margin in `foot` takes up the free height and pushes the buttons down. The
 * padding keeps them 24 points apart from the rest when no height is left.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 40 },
  arrived: { marginTop: 24, marginBottom: 28, textAlign: 'center' },
  button: { marginTop: 28, marginBottom: 8 },
  resend: { alignSelf: 'center' },
  foot: { marginTop: 'auto', paddingTop: 24 },
  cancel: { width: '100%', marginBottom: 0 },
});
