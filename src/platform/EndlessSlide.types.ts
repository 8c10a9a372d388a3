import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface EndlessSlideProps {
  /** Moves the content down instead of to the left. */
  falls?: boolean;
  /** How far the content moves before the loop starts again, in pixels. With 0 it doesn't move. */
  distance: number;
  /** How long one loop takes, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
