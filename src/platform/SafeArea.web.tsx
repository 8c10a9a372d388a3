import { View } from 'react-native';
import type { SafeAreaProps } from './SafeArea.types';

/** Only a view: in a browser nothing covers the page. */
export const SafeArea = (props: SafeAreaProps) => <View {...props} />;
