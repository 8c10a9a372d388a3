import type { ScrollViewProps } from 'react-native';

export interface Refresh {
  refreshing?: boolean;
  onRefresh?: () => unknown;
}

/**
 * The props that a scroll view needs so that it can be pulled down to refresh and, in a browser, reports its
 * scroll events.
 */
export type ScrollExtras = (
  props: ScrollViewProps & Refresh,
  color: string,
) => Pick<ScrollViewProps, 'refreshControl'>;

/** Lets lists render their next rows while the user scrolls. To be called once, when the app starts. */
export type DrawWhileScrolling = () => void;
