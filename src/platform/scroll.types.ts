import type { ScrollViewProps } from 'react-native';

export interface Refresh {
  refreshing?: boolean;
  onRefresh?: () => unknown;
}

/** What a scroll view needs to tell of its scrolls and to be pulled down, wherever the app runs. */
export type ScrollExtras = (
  props: ScrollViewProps & Refresh,
  color: string,
) => Pick<ScrollViewProps, 'refreshControl'>;
