/** Makes the app's own fonts available. */
export type UseFonts = () => void;

/** The value of the `fontFamily` style for one of the app's fonts; in a browser with its fallbacks. */
export type FontFamily = (face: string) => string;
