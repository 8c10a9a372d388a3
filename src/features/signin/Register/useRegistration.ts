import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { apple } from '~/platform/apple';
import { useStillInView } from '~/platform/inView';
import { setAppleData } from '~/state/auth/signInFamilies';
import { FB_EVENT_REGISTRATION_START, sendMarketingEvent } from '~/state/core/marketing';
import { useAppDispatch } from '~/state/hooks';
import { signinGoogle, singGoogleOut } from '~/state/push/googleSignIn';
import { emailIn } from './identityToken';

const tellStart = (loginMethod: 'Email' | 'Apple' | 'Google') =>
  sendMarketingEvent(FB_EVENT_REGISTRATION_START, { noAdjust: true, loginMethod });

/** Opens the form of a new account, by e-mail or filled in with the user's data from Apple or Google. */
export function useRegistration() {
  const dispatch = useAppDispatch();
  const isStillInView = useStillInView();
  const [loading, setLoading] = useState(false);

  const registerEmail = () => {
    tellStart('Email');
    navigate('CreateAccount');
  };
  const onAppleButtonPress = async () => {
    try {
      const { identityToken, givenName, familyName, email } = await apple.signIn();
      if (!identityToken) return;
      // Apple sends the names only the first time. The form needs them again if the user starts over.
      if (givenName && familyName) {
        dispatch(setAppleData({ payload: { firstName: givenName, lastName: familyName } }));
      }
      if (!isStillInView()) return;
      tellStart('Apple');
      const user = givenName
        ? { first_name: givenName, last_name: familyName, email }
        : { email: emailIn(identityToken) };
      navigate('CreateAccount', { user, appleToken: identityToken });
    } catch (failure) {
      console.log('Apple login fail with error: ', failure);
    }
  };
  const loginWithGoogle = async () => {
    setLoading(true);
    // Otherwise Google takes the same account as last time, without asking.
    singGoogleOut().catch(() => undefined);
    try {
      const { givenName, familyName, email } = (await signinGoogle()).user;
      if (!isStillInView()) return;
      navigate('CreateAccount', { user: { first_name: givenName, last_name: familyName, email } });
      tellStart('Google');
    } catch (failure) {
      console.log('Google login fail with error: ', failure);
    } finally {
      setLoading(false);
    }
  };
  return { loading, registerEmail, onAppleButtonPress, loginWithGoogle };
}
