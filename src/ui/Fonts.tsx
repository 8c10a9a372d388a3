import type { ReactNode } from 'react';
import { useFocusRing } from '../platform/focus';
import { useFonts } from '../platform/fonts';
import { ThemeColors } from './theme';

/** Stands around the whole app: nothing is drawn before its texts can be. */
export function Fonts({ children }: { children: ReactNode }) {
  useFocusRing(ThemeColors.darkGrey);
  return useFonts() ? children : null;
}
