import type { ReactNode } from 'react';
import { useKeyboardFocus } from '../platform/focus';
import { useFonts } from '../platform/fonts';
import { ThemeColors } from './theme';

/** Stands around the whole app: nothing is drawn before its texts can be. */
export function Fonts({ children }: { children: ReactNode }) {
  useKeyboardFocus(ThemeColors.darkGrey);
  return useFonts() ? children : null;
}
