/** On a light page the system writes the time, the battery and its other signs in dark letters; on all others in white. */
export type UseDarkSigns = (isLight: boolean) => void;
