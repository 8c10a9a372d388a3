import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { endSignIn } from '~/state/auth/attempt';

/** Whoever leaves the page gives up the sign-in that runs there: a late answer neither signs her in nor out. */
export function useGiveUp() {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? endSignIn : undefined), [isFocused]);
}
