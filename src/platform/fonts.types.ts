/** Whether texts can be drawn. */
export type UseFonts = () => boolean;

/** The faces to draw a text with: the wanted one first. */
export type FontFamily = (face: string) => string;
