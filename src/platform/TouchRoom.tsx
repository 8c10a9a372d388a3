import type { TouchRoomProps } from './TouchRoom.types';

/** Nothing to do: phones support `hitSlop`. */
export const TouchRoom = (_: TouchRoomProps) => null;
