import { RefreshControl } from 'react-native';
import type { ScrollExtras } from './scroll.types';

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
