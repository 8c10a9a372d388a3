/*
 * Asks for the mobile number in the last step of registration and has a PIN sent to it by WhatsApp
 * or SMS. `usePhone` holds the boxes, their marks and the check of the number, while
 * `useContactRequest` runs the request and has a dialog of its own. Both buttons go through
 * `send`, which checks the number before anything is sent. They share one request, so neither can
 * be used while the other's is running.
 */
import { StyleSheet } from 'react-native';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { pinRequest } from '~/navigation/pinValidation';
import { useParams } from '~/navigation/useParams';
import { useBack } from '~/platform/back';
import { phoneRegister, phoneRegisterWhatsapp } from '~/state/auth/signInCreators';
import { useHeader } from '~/ui/header/useHeader';
import { ButtonPress } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { AuthPrimaryButton } from '../shared/AuthPrimaryButton';
import { CancelRegistrationButton, CancelRegistrationIcon } from '../shared/CancelRegistrationButton';
import { PhoneBoxes } from '../shared/contact/PhoneBoxes';
import { useContactRequest } from '../shared/contact/useContactRequest';
import { usePhone } from '../shared/contact/usePhone';
import { FormPage, StepTitle } from '../shared/FormPage';

/**
 * The keys do double duty: they pick the request, and `send` also hands them on to
 * `pinRequest.registrationPhone` as the method. Renaming one changes what that function receives.
 */
const roads = { 'por Whatsapp': phoneRegisterWhatsapp, 'por SMS': phoneRegister };

export default function PhoneRegister() {
  const { userName } = useParams<'PhoneRegister'>();
  useHeader({ title: 'Asociá tu celular', back: null, right: CancelRegistrationIcon });
  // Going back does nothing here, in keeping with `back: null` in the header. The page offers
  // cancelling the registration instead, by the icon in the header and by the button at the
  // bottom.
  useBack(() => undefined);
  const phone = usePhone();
  const request = useContactRequest('phone');
  // Applies only when the number is filled in and no request is running, so a half-typed number is
  // left without a question.
  useLeavingQuestion(phone.isFilled && !request.loading);

  // A number that fails the check goes to `phone.refuse` with its marks, and no request is made.
  // For an accepted one the marks of an earlier try are cleared first, otherwise the boxes would
  // still look wrong while the PIN is being sent.
  const send = (method: keyof typeof roads) => {
    const { number } = phone;
    const { accepted, marks } = phone.check();
    if (!accepted) return phone.refuse(marks);
    phone.mark({});
    return request.send(roads[method](number), pinRequest.registrationPhone(number, userName, method));
  };
  // `ButtonPress` gets no `loading` of its own as the WhatsApp button does, so the running request
  // is counted in here. The same value greys the text.
  const smsDisabled = !phone.isFilled || request.loading;

  return (
    <FormPage style={styles.page}>
      <StepTitle title="ASOCIÁ TU CELULAR" step="Paso 3/3" />
      <ZofText fontSize={14} style={styles.purpose}>
        Ingresá tu número para validar tu cuenta
      </ZofText>
      <PhoneBoxes {...phone.boxes} />
      <AuthPrimaryButton
        text="Validar por Whatsapp"
        width="100%"
        disabled={!phone.isFilled}
        loading={request.loading}
        onPress={() => send('por Whatsapp')}
        style={styles.whatsapp}
      />
      <ButtonPress disabled={smsDisabled} onPress={() => send('por SMS')} style={styles.sms}>
        <ZofMediumText fontSize={14} style={[styles.smsText, smsDisabled && styles.inert]}>
          Validar por SMS
        </ZofMediumText>
      </ButtonPress>
      <CancelRegistrationButton text dark />
      {phone.dialog}
      {request.dialog}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 40, paddingBottom: 40 },
  purpose: { marginTop: 24, marginBottom: 28, textAlign: 'center' },
  whatsapp: { marginTop: 36 },
  sms: { alignSelf: 'center', minHeight: 45, marginTop: 8, marginBottom: 'auto', justifyContent: 'center' },
  smsText: { color: ThemeColors.black, textDecorationLine: 'underline' },
  inert: { color: ThemeColors.fontColorGray },
});
