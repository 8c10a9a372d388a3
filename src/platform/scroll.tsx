/*
 * Gives a scroll view the system's pull-to-refresh, or no extra props if there is nothing to call.
 */
import { RefreshControl } from 'react-native';
import type { DrawWhileScrolling, ScrollExtras } from './scroll.types';

/**
 * Android takes the spinner's colour from `colors`, iOS from `tintColor`.
 */
export const scrollExtras: ScrollExtras = ({ refreshing = false, onRefresh }, color) =>
  onRefresh
    ? {
        refreshControl: (
          <RefreshControl
            refreshing={refreshing}
            onRefresh={() => void onRefresh()}
            colors={[color]}
            tintColor={color}
          />
        ),
      }
    : {};

/** Nothing to do: phones do so by themselves. */
export const drawWhileScrolling: DrawWhileScrolling = () => undefined;
