/*
 * Hands on the address that the app was opened with, and later ones, through React Native's
 * `Linking`.
 */
import { Linking } from 'react-native';
import type { Links } from './links.types';

export const links: Links = {
  launchLink: async () => (await Linking.getInitialURL()) || undefined,
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
