import type { ViewProps } from 'react-native';

/**
 * What has just come takes no tap for a moment: none where the last one fell, and none at all if it came by itself. The
 * keyboard and screen readers name what they press, and are never held back.
 */
export interface FirstMoment {
  /** A page or a dialog has come, or has gone from what lay under it. */
  begin(): void;
  /** For the view around the whole app. */
  frame: ViewProps;
}
