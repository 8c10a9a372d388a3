/**
 * While a light page is open, the time, the battery and the other signs of the status bar are dark instead of
 * white.
 */
export type UseDarkSigns = (isLight: boolean) => void;

/** The option by which a stack of pages colours these signs. Only iPhones need it. */
export type UseSignsOption = () => { statusBarStyle?: 'dark' | 'light' };
