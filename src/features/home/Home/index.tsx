/*
 * Puts the home page together: `useHome` decides when the page is loaded, and `useHomeRows`
 * supplies the rows and the way to render them. Pulling the list down and the retry button both
 * call the same `reload`, which also scrolls to the top through the `list` ref.
 */
import { TextBanner } from '~/blocks/banners/TextBanner';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { AppReviewPrompt } from './AppReview';
import { HomeSearchHeader } from './HomeSearchHeader';
import { ImageBannerCarousel } from './ImageBannerCarousel';
import { useHome } from './useHome';
import { useHomeRows } from './useHomeRows';
import { WaterSavedCounter } from './WaterSavedCounter';

/**
 * Created once, outside the component, so the list gets the same header element at each render.
 */
const top = (
  <>
    <ImageBannerCarousel />
    <TextBanner location="LIVE_GENERAL_LOCATIONS" liveEnabled />
    <WaterSavedCounter />
  </>
);

/** The home page: advertisements, and rows of products and closets that the server has chosen for this user. */
export default function Home() {
  const { list, page, isInView, reload } = useHome();
  return (
    <>
      <HomeSearchHeader />
      <ScreenSafeArea>
        <List
          {...useHomeRows()}
          ref={list}
          refreshing={page === 'loading'}
          onRefresh={reload}
          ListHeaderComponent={top}
          ListEmptyComponent={<RetryNotice onRetry={reload} />}
        />
      </ScreenSafeArea>
      <AppReviewPrompt isFocused={isInView} />
    </>
  );
}
