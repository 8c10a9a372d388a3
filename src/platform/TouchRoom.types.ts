export interface TouchRoomProps {
  /** How far it reaches beyond what it lies in: the `hitSlop` of that. */
  by: number;
}
