import { useEffect } from 'react';
import { useInView } from '~/platform/inView';
import { endSignIn } from '~/state/auth/attempt';

/** Cancels the running sign-in when the user leaves the page, so that a late response doesn't sign her in. */
export function useCancelSignInOnLeave() {
  const isInView = useInView();
  useEffect(() => (isInView ? endSignIn : undefined), [isInView]);
}
