import { useCallback, useState, type ReactElement } from 'react';
import { View, type ListRenderItemInfo } from 'react-native';
import { PageDots } from '~/ui/carousels/PageDots';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { windowSize } from '~/ui/theme';

const WIDTH = windowSize.windowWidth;

/** Pages side by side, turned by swiping. The dot follows the nearest one. */
export function Guide({ title, pages }: { title: string; pages: ReactElement[] }) {
  useHeader({ title });
  const [active, setActive] = useState(0);
  const [height, setHeight] = useState(windowSize.windowHeight);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ReactElement>) => <View style={{ width: WIDTH, height }}>{item}</View>,
    [height],
  );
  return (
    <ScreenSafeArea>
      <List
        horizontal
        pagingEnabled
        data={pages}
        rowSize={WIDTH}
        renderItem={renderItem}
        initialNumToRender={1}
        // The neighbours are ready.
        windowSize={3}
        style={{ flex: 1 }}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / WIDTH))}
      />
      <PageDots total={pages.length} active={active} />
    </ScreenSafeArea>
  );
}
