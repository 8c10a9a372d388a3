import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { apple } from '~/platform/apple';
import { setAppleData } from '~/state/auth/signInFamilies';
import { FB_EVENT_REGISTRATION_START, sendMarketingEvent } from '~/state/core/marketing';
import { useAppDispatch } from '~/state/hooks';
import { signinGoogle, singGoogleOut } from '~/state/push/googleSignIn';
import { emailIn } from './identityToken';

const tellStart = (loginMethod: 'Email' | 'Apple' | 'Google') =>
  sendMarketingEvent(FB_EVENT_REGISTRATION_START, { noAdjust: true, loginMethod });

/** The ways to the form of a new account, filled with what Apple or Google knows of her. */
export function useRegistration() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [loading, setLoading] = useState(false);

  const registerEmail = () => {
    tellStart('Email');
    navigate('CreateAccount');
  };
  const onAppleButtonPress = async () => {
    try {
      const { identityToken, givenName, familyName, email } = await apple.signIn();
      if (!identityToken) return;
      // The names come only once: the form needs them again if she starts over.
      if (givenName && familyName) {
        dispatch(setAppleData({ payload: { firstName: givenName, lastName: familyName } }));
      }
      if (!navigation.isFocused()) return;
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
    // So that she is asked for the account again.
    singGoogleOut().catch(() => undefined);
    try {
      const { givenName, familyName, email } = (await signinGoogle()).user;
      if (!navigation.isFocused()) return;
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
