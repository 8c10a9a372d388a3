import type { Google } from './google.types';

async function ready(webClientId: string) {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ webClientId, offlineAccess: false });
  return GoogleSignin;
}

export const google: Google = {
  signIn: async (clientId) => {
    if (!clientId) throw new Error('no Google client id in this build');
    const service = await ready(clientId);
    await service.hasPlayServices();
    const answer = await service.signIn();
    if (answer.type === 'cancelled') throw new Error('Google sign-in cancelled');
    return answer.data;
  },
  signOut: async (clientId) => {
    if (!clientId) return;
    const service = await ready(clientId);
    if (service.hasPreviousSignIn()) await service.signOut();
  },
};
