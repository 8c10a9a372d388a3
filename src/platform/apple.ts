/*
 * Signs the user in with Apple through Expo's library, which is imported on demand. The request
 * goes through `inTurn`, and its rejection reaches the caller.
 */
import { Platform } from 'react-native';
import type { Apple } from './apple.types';
import { inTurn } from './modalTurn';

const service = () => import('expo-apple-authentication');

export const apple: Apple = {
  // On other systems the check ends before the library is imported.
  isSupported: async () => Platform.OS === 'ios' && (await service()).isAvailableAsync(),
  signIn: async () => {
    const { signInAsync, AppleAuthenticationScope } = await service();
    const { identityToken, user, email, fullName } = await inTurn(() =>
      signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      }),
    );
    return {
      identityToken,
      user,
      email,
      givenName: fullName?.givenName ?? null,
      familyName: fullName?.familyName ?? null,
    };
  },
};
