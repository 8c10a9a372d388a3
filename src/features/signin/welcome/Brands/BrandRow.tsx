/*
 * Draws one brand as a checkbox row, with a check mark and red text while it is chosen. The row
 * holds no state: the list passes `isChosen` in, and a tap hands the brand's id back through
 * `onPress`.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { BrandRecord } from '~/base/records/catalogue';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * The list takes this number as its row size and the style below as its height, so both change
 * together.
 */
export const ROW_HEIGHT = 48;

interface BrandRowProps {
  brand: BrandRecord;
  isChosen: boolean;
  onPress: (id: number) => void;
}

/**
 * `memo` compares the props shallowly, so `onPress` must keep its identity between renders, or a
 * tap on one brand renders the other rows again too.
 */
export const BrandRow = memo(({ brand: { id, name }, isChosen, onPress }: BrandRowProps) => (
  <Press
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    label={name}
    onPress={() => onPress(id)}
    style={styles.row}
  >
    {isChosen && <Picture name="check" size={18} tint={ThemeColors.zofRed} />}
    <ZofText fontSize={17} numberOfLines={1} style={isChosen && styles.chosen}>
      {name}
    </ZofText>
  </Press>
));
BrandRow.displayName = 'BrandRow';

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
  },
  chosen: { color: ThemeColors.zofRed },
});
