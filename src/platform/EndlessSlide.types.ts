import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface EndlessSlideProps {
  /** How far to the left before it starts again; 0 stands still. */
  distance: number;
  /** How long that takes, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
