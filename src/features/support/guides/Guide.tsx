import { useState, type ReactElement } from 'react';
import {
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { PageDots } from '~/ui/carousels/PageDots';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { windowSize } from '~/ui/theme';

const width = windowSize.windowWidth;

/** Pages side by side, which the user turns by swiping. The dots show which page is open. */
export function Guide({ title, pages }: { title: string; pages: ReactElement[] }) {
  useHeader({ title });
  const [active, setActive] = useState(0);
  const [height, setHeight] = useState(windowSize.windowHeight);
  // While another screen covers the guide, a browser reports that all sizes and the scroll position are 0. Both
  // functions ignore that, otherwise the guide would start again at its first page.
  const measured = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.height && setHeight(layout.height);
  const moved = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    if (layoutMeasurement.width) setActive(Math.round(contentOffset.x / width));
  };
  return (
    <ScreenSafeArea>
      <ScrollArea horizontal pagingEnabled onLayout={measured} onScroll={moved} style={{ flex: 1 }}>
        {pages.map((page, place) => (
          <View key={page.key} style={{ width, height }}>
            {/* Renders only the open page and its neighbours: a cheap phone can't hold all pictures at once. */}
            {Math.abs(place - active) <= 1 && page}
          </View>
        ))}
      </ScrollArea>
      <PageDots total={pages.length} active={active} />
    </ScreenSafeArea>
  );
}
