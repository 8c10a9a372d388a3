import { useCallback, useState } from 'react';
import type { ListRenderItemInfo, ViewabilityConfig, ViewToken } from 'react-native';
import { isSignedIn } from '../../../state/auth/selectors';
import type { HomeSection as Section } from '../../../state/home/slice';
import { useAppSelector } from '../../../state/hooks';
import { TextBanner } from '../../../ui/banners/TextBanner';
import { RetryNotice } from '../../../ui/layout/RetryNotice';
import { ScreenSafeArea } from '../../../ui/layout/ScreenSafeArea';
import { List } from '../../../ui/list/List';
import { AppReviewPrompt } from '../AppReview';
import { HomeSearchHeader } from './HomeSearchHeader';
import { ImageBannerCarousel } from './ImageBannerCarousel';
import { Popups } from './popups/Popups';
import { HomeSection } from './sections/HomeSection';
import { useHome } from './useHome';
import { WaterSavedCounter } from './WaterSavedCounter';

const top = (
  <>
    <ImageBannerCarousel />
    <TextBanner location="LIVE_GENERAL_LOCATIONS" liveEnabled />
    <WaterSavedCounter />
  </>
);

const halfInView: ViewabilityConfig = { itemVisiblePercentThreshold: 50 };

/** The shop window: publicity, and the rows of products and closets that the server chose for this user. */
export default function Home() {
  const { list, isFocused, reload } = useHome();
  const page = useAppSelector(({ home }) => home.page);
  const sections = useAppSelector(({ home }) => home.homeStructure);

  const member = useAppSelector(isSignedIn);

  /** The first section in view: it and the next one load. Guests see no closets. */
  const [first, setFirst] = useState(0);
  const next = sections.findIndex(({ type }, i) => i > first && (member || type !== 'users'));
  const look = useCallback(({ viewableItems: [item] }: { viewableItems: ViewToken<Section>[] }) => {
    if (item) setFirst(item.index ?? 0);
  }, []);
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Section>) => (
      <HomeSection section={item} sectionId={index} load={index === first || index === next} />
    ),
    [first, next],
  );
  return (
    <>
      <HomeSearchHeader />
      <ScreenSafeArea>
        <List
          ref={list}
          data={sections}
          renderItem={renderItem}
          initialNumToRender={2}
          onViewableItemsChanged={look}
          viewabilityConfig={halfInView}
          refreshing={page === 'loading'}
          onRefresh={reload}
          ListHeaderComponent={top}
          ListEmptyComponent={page === 'failed' ? <RetryNotice onRetry={reload} /> : <></>}
        />
      </ScreenSafeArea>
      <Popups />
      <AppReviewPrompt isFocused={isFocused} />
    </>
  );
}
