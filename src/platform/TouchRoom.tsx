import type { TouchRoomProps } from './TouchRoom.types';

/** Phones hear touches around a view by themselves. */
export const TouchRoom = (_: TouchRoomProps) => null;
