import type { Google } from './google.types';
import { inTurn } from './modalTurn';

// iOS needs a client id of its own. It is in the file of the Firebase project; a build without that file sets
// it here.
const iosClientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || undefined;

async function ready(webClientId: string) {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ webClientId, iosClientId, offlineAccess: false });
  return GoogleSignin;
}

export const google: Google = {
  signIn: async (clientId) => {
    if (!clientId) throw new Error('no Google client id in this build');
    const service = await ready(clientId);
    await service.hasPlayServices();
    const answer = await inTurn(() => service.signIn());
    if (answer.type === 'cancelled') throw new Error('Google sign-in cancelled');
    return answer.data;
  },
  signOut: async (clientId) => {
    if (!clientId) return;
    const service = await ready(clientId);
    if (service.hasPreviousSignIn()) await service.signOut();
  },
};
