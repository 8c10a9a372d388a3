import { View } from 'react-native';
import type { SafeAreaProps } from './SafeArea.types';

/** A browser's page lies clear of everything already. */
export const SafeArea = (props: SafeAreaProps) => <View {...props} />;
