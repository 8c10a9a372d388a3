import { devToolClient } from './devTool';
import { firstScreen } from './splash';

/**
 * A part of Firebase, loaded when it is first asked for. A build without the project's own files has none: there the
 * libraries would fail at each use, and some as soon as they are loaded.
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
