import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface EndlessSlideProps {
  /** Down, in place of to the left. */
  falls?: boolean;
  /** How far before it starts again; 0 stands still. */
  distance: number;
  /** How long that takes, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
