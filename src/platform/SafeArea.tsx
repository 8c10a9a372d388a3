import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import type { SafeAreaProps } from './SafeArea.types';

/**
 * Keeps its children clear of the notch and the system's bars. Its own provider measures only what lies over
 * this screen: a header or a tab bar may already keep clear of the rest.
 */
export const SafeArea = (props: SafeAreaProps) => (
  <SafeAreaProvider>
    <SafeAreaView {...props} />
  </SafeAreaProvider>
);
