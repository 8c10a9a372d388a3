/** Lets texts be drawn in the app's own letters. */
export type UseFonts = () => void;

/** The faces to draw a text with: the wanted one first. */
export type FontFamily = (face: string) => string;
