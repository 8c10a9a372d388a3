import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { endSignIn } from '~/state/auth/attempt';

/** Cancels the running sign-in when the user leaves the page, so that a late response doesn't sign her in. */
export function useCancelSignInOnLeave() {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? endSignIn : undefined), [isFocused]);
}
