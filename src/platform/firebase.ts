import { devToolClient } from './devTool';
import { firstScreen } from './splash';

/**
 * Returns a function that loads one of the Firebase libraries at its first call. In a build without the files of the
 * Firebase project it resolves to null: there the libraries fail when they are used, some already when they load.
 */
export function firebase<Library>(load: () => Promise<Library>): () => Promise<Library | null> {
  const open = async () => {
    await firstScreen;
    try {
      const { getApps } = await import('@react-native-firebase/app');
      return getApps().length ? await load() : null;
    } catch (error) {
      devToolClient.error('Firebase not loaded:', error);
      return null;
    }
  };
  let part: Promise<Library | null> | undefined;
  return () => (part ??= open());
}
