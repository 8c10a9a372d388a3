import { StyleSheet } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { ThemeColors } from '~/ui/theme';

// What a product's card and its stand-in share, so that nothing moves when the one gives way to the other.

/** The photo of one of two tiles side by side. */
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
