import type { FontFamily, UseFonts } from './fonts.types';

/** Nothing to do: the fonts are part of the installed app. */
export const useFonts: UseFonts = () => undefined;

export const fontFamily: FontFamily = (face) => face;
