/**
 * While a light page is open, the time, the battery and the other signs of the status bar are dark instead of
 * white.
 */
export type UseDarkSigns = (isLight: boolean) => void;
