/*
 * Lets the user enter another e-mail and has a PIN sent there. `submit` sorts out malformed and
 * unchanged addresses, and passes any other to `useContactRequest`, which gets the action for the
 * server together with the PIN request and supplies the loading flag and the dialog.
 */
import { useState } from 'react';
import { isEmail } from '~/base/fieldRules';
import { pinRequest } from '~/navigation/pinValidation';
import { useParams } from '~/navigation/useParams';
import { validateEmail } from '~/state/auth/signInCreators';
import { useAppSelector } from '~/state/hooks';
import { FormField } from '~/ui/inputs/FormField';
import { ContactPage } from '../shared/contact/ContactPage';
import { useContactRequest } from '../shared/contact/useContactRequest';

export default function ValidateEmail() {
  const params = useParams<'ValidateEmail'>();
  const own = useAppSelector(({ auth }) => auth.email);
  // When editing, the address in the store goes before the one in the parameters, which stands in
  // if the store has none.
  const current = params.email && ((params.edit && own) || params.email);
  const [email, setEmail] = useState('');
  const [failed, setFailed] = useState(false);
  const request = useContactRequest('email');

  const submit = () => {
    // Both are compared, because they can differ when editing. The comparison is exact, so other
    // capitals make another address.
    const isSame = [current, params.email].includes(email);
    setFailed(isSame || !isEmail(email));
    // Comes before the check for the same address, so a malformed text only marks the field and
    // opens no dialog.
    if (!isEmail(email)) return;
    if (isSame) return request.refuseSame();
    return request.send(validateEmail(email), pinRequest.newContact({ email }, params));
  };

  return (
    <>
      <ContactPage
        name="Mail"
        current={current}
        edit={params.edit}
        loading={request.loading}
        button="VALIDAR MAIL"
        isFilled={email !== ''}
        onSubmit={submit}
      >
        <FormField
          accessibilityLabel="Mail"
          value={email}
          onChangeText={setEmail}
          failed={failed}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          textContentType="emailAddress"
          autoComplete="email"
          returnKeyType="send"
          onSubmitEditing={submit}
        />
      </ContactPage>
      {request.dialog}
    </>
  );
}
