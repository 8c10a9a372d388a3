import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';

/** Pages under the open one are not drawn. Phones do so by themselves, a browser has to be told. */
export const hideCoveredPages = (): void => {
  if (Platform.OS === 'web') enableScreens();
};
