import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { scrollExtras } from '~/platform/scroll';
import type { Refresh } from '~/platform/scroll.types';
import { ThemeColors } from '../theme';

interface ScrollAreaProps extends Omit<ScrollViewProps, 'refreshControl'>, Refresh {
  ref?: Ref<ScrollView>;
}

/** The scroll view for pages that aren't lists. With `onRefresh` it can be pulled down to refresh. */
export const ScrollArea = ({ refreshing, onRefresh, ...rest }: ScrollAreaProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets={!rest.horizontal}
    scrollEventThrottle={16}
    showsVerticalScrollIndicator={false}
    showsHorizontalScrollIndicator={false}
    {...rest}
    {...scrollExtras({ ...rest, refreshing, onRefresh }, ThemeColors.zofRed)}
  />
);
