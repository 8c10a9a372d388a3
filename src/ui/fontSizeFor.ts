/**
 * The font size for a name that has to stay on one line: smaller than `size` if
 * the name has more than `letters` letters.
 */
export const fontSizeFor = (name: string | null | undefined, size: number, letters: number): number =>
  size * Math.min(1, letters / (name?.length || 1));
