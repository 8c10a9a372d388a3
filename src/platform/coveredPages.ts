import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';

/** Hides the pages under the open one. Phones do so by themselves; in a browser it has to be switched on. */
export const hideCoveredPages = (): void => {
  if (Platform.OS === 'web') enableScreens();
};
