import { View } from 'react-native';
import type { TouchRoomProps } from './TouchRoom.types';

/**
 * A browser has no `hitSlop`. Instead, this invisible child makes the area larger in which its parent can be
 * pressed.
 */
export const TouchRoom = ({ by }: TouchRoomProps) => <View style={{ position: 'absolute', inset: -by }} />;
