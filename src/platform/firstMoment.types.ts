import type { ViewProps } from 'react-native';

/**
 * Keeps the user from pressing a button that appears just as she taps on something else. For a moment after a page or a
 * dialog has appeared, taps at the place of the last tap are ignored; if it appeared without a tap, all taps are.
 * Keyboards and screen readers choose a button and not a place, so they always work.
 */
export interface FirstMoment {
  /** To be called when a page or a dialog has appeared or disappeared. */
  begin(): void;
  /** Props for the view around the whole app. */
  frame: ViewProps;
}
