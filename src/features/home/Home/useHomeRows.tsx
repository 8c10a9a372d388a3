import { useCallback, useState } from 'react';
import type { ListRenderItemInfo, ViewabilityConfig, ViewToken } from 'react-native';
import { isSignedIn } from '~/state/auth/selectors';
import type { LoadedHomeSection as Section } from '~/state/home/slice';
import { useAppSelector } from '~/state/hooks';
import { ProductCarouselSkeleton } from '~/blocks/products/ProductCarouselSection';
import { HomeSection } from './sections/HomeSection';

/** Null while the page is loading: then the row is a skeleton. */
export type Row = Section | null;

/** As many skeletons as `initialNumToRender`, so that the real rows replace all of them at once. */
const unknown: Row[] = [null, null];
const none: Row[] = [];

const inView: ViewabilityConfig = { itemVisiblePercentThreshold: 1 };

/** The props for the list of rows. The rows in view load their content, and so does the next one. */
export function useHomeRows() {
  const sections = useAppSelector(({ home }) => home.homeStructure);
  const page = useAppSelector(({ home }) => home.page);
  const member = useAppSelector(isSignedIn);
  const [{ first, last }, setSeen] = useState({ first: 0, last: 0 });
  // Guests see no closets.
  const next = sections.findIndex(({ type }, i) => i > last && (member || type !== 'users'));

  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const places = viewableItems.map(({ index }) => index ?? 0);
    if (places.length) setSeen({ first: Math.min(...places), last: Math.max(...places) });
  }, []);
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Row>) =>
      item ? (
        <HomeSection
          section={item}
          sectionId={index}
          load={(index >= first && index <= last) || index === next}
        />
      ) : (
        <ProductCarouselSkeleton />
      ),
    [first, last, next],
  );
  return {
    data: sections.length ? sections : page === 'loading' ? unknown : none,
    renderItem,
    initialNumToRender: 2,
    onViewableItemsChanged,
    viewabilityConfig: inView,
  };
}
