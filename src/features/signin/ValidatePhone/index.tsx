/*
 * Lets the user enter another phone number and has a PIN sent there. `usePhone` holds the boxes,
 * their marks and the dialog about a bad number, while `useContactRequest` sends the number or
 * refuses an unchanged one, with a dialog of its own.
 */
import { pinRequest } from '~/navigation/pinValidation';
import { useParams } from '~/navigation/useParams';
import { phoneRegister } from '~/state/auth/signInCreators';
import { useAppSelector } from '~/state/hooks';
import { ContactPage } from '../shared/contact/ContactPage';
import { PhoneBoxes } from '../shared/contact/PhoneBoxes';
import { useContactRequest } from '../shared/contact/useContactRequest';
import { usePhone } from '../shared/contact/usePhone';

export default function ValidatePhone() {
  const params = useParams<'ValidatePhone'>();
  const own = useAppSelector(({ auth }) => auth.statsPrivate?.phone);
  // The private data may not be loaded yet. Then the number in the parameters is used, also when
  // editing.
  const current = params.phone && ((params.edit && own) || params.phone);
  const phone = usePhone();
  const request = useContactRequest('phone');

  const submit = () => {
    const { number } = phone;
    const { accepted, marks, brokenArgentineRule } = phone.check();
    // A number that breaks an Argentine rule skips this, so that the user sees which boxes are
    // wrong.
    if (!brokenArgentineRule && [current, params.phone].includes(number)) {
      phone.mark({ countryCode: true, areaCode: true, number: true });
      return request.refuseSame();
    }
    // Boxes are marked only if the number breaks a rule for Argentine numbers. Otherwise there is only the dialog.
    if (!accepted) return phone.refuse(brokenArgentineRule ? marks : {});
    // Clears the marks of an earlier try before the number is sent.
    phone.mark({});
    return request.send(phoneRegister(number), pinRequest.newContact({ phone: number }, params));
  };

  return (
    <>
      <ContactPage
        name="Celular"
        current={current}
        edit={params.edit}
        optional
        loading={request.loading}
        button="VALIDAR CON SMS"
        isFilled={phone.isFilled}
        onSubmit={submit}
      >
        <PhoneBoxes {...phone.boxes} onSubmit={submit} />
      </ContactPage>
      {phone.dialog}
      {request.dialog}
    </>
  );
}
