import type { FontFamily, UseFonts } from './fonts.types';

/** The faces are built into the app. */
export const useFonts: UseFonts = () => undefined;

export const fontFamily: FontFamily = (face) => face;
