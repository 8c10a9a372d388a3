import { StyleSheet } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { ThemeColors } from '~/ui/theme';

// Shared by a product's card and its skeleton, so that nothing moves when the card replaces the skeleton.

/** The height of the photo on a tile, if two tiles share the width. */
export const photoHeight = (windowWidth: number): number => Math.round(1.25 * (windowWidth / 2 - 34));

export const { tile } = StyleSheet.create({
  tile: {
    marginBottom: 10,
    padding: 9,
    paddingBottom: 0,
    borderRadius: 8,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
});
