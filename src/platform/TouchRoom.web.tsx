import { View } from 'react-native';
import type { TouchRoomProps } from './TouchRoom.types';

/** A browser knows no `hitSlop`: something unseen lies around what can be pressed, and belongs to it. */
export const TouchRoom = ({ by }: TouchRoomProps) => <View style={{ position: 'absolute', inset: -by }} />;
