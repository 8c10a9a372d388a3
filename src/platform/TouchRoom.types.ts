export interface TouchRoomProps {
  /** How far touches count beyond the edges of the parent: the same as the parent's `hitSlop`. */
  by: number;
}
