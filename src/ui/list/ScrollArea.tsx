import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { scrollExtras } from '~/platform/scroll';
import type { Refresh } from '~/platform/scroll.types';
import { ThemeColors } from '../theme';

export interface ScrollAreaProps extends Omit<ScrollViewProps, 'refreshControl'>, Refresh {
  ref?: Ref<ScrollView>;
}

/** Scrolls a page that isn't a list. Refreshed by pulling it down where `onRefresh` is given. */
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
