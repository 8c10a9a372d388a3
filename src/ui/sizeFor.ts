/** A name of more than so many letters is written smaller: all of it stays on its line. */
export const sizeFor = (name: string | null | undefined, size: number, letters: number): number =>
  size * Math.min(1, letters / (name?.length || 1));
