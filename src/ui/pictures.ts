/** The app's own pictures by name. */
export const pictures = {
  heart: require('../assets/heart.svg'),
  search: require('../assets/search.svg'),
} satisfies Record<string, number>;

export type PictureName = keyof typeof pictures;
