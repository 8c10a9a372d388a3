/*
 * Leaves a fixed vertical gap of 10 between its neighbours.
 */
import { View } from 'react-native';

export const Spacer = () => <View style={{ height: 10 }} />;
