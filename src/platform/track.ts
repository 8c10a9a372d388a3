/*
 * Gets each Firebase library through `firebase` when there is something to report, then hands the
 * report over. If no library comes back, `?.` skips the report; a rejection at either step ends in
 * `failed`.
 */
import { devToolClient } from './devTool';
import { firebase } from './firebase';
import type { Track } from './track.types';

const analytics = firebase(() => import('@react-native-firebase/analytics'));
const crashlytics = firebase(() => import('@react-native-firebase/crashlytics'));

const failed = (error: unknown) => devToolClient.error('not reported:', error);

export const track: Track = {
  event: (name, data) =>
    void analytics()
      .then((library) => library?.logEvent(library.getAnalytics(), name, data as Record<string, unknown>))
      .catch(failed),
  // `recordError` is given an `Error` in every case: a thrown string 'x' is wrapped as `new
  // Error('x')`.
  error: (error) =>
    void crashlytics()
      .then((library) =>
        library?.recordError(
          library.getCrashlytics(),
          error instanceof Error ? error : new Error(String(error)),
        ),
      )
      .catch(failed),
};
