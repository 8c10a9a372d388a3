/*
 * Shows a titled, horizontally scrolling row of closet cards, each a little narrower than the
 * window. The window's width sets the carousel's step, and the step sets the card's width, so card
 * and scroll distance stay in line. With no closets, `instead` takes the carousel's place under
 * the same header.
 */
import { memo, useCallback, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ListRenderItemInfo } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { ClosetCard } from './ClosetCard';
import { Carousel } from '~/ui/carousels/Carousel';
import { CarouselHeader } from '~/ui/carousels/CarouselHeader';

interface ClosetCarouselSectionProps {
  closets?: readonly ClosetRecord[];
  title: string;
  onViewAllPress: () => unknown;
  /** Shown while there are no closets. */
  instead?: ReactNode;
}

/** Closets side by side, with their products. Renders nothing if there are neither closets nor `instead`. */
export const ClosetCarouselSection = memo(function ClosetCarouselSection(props: ClosetCarouselSectionProps) {
  const { closets = [], title, onViewAllPress, instead } = props;
  // On a window 400 wide the step is 340: a card of 330 plus its left margin of 10.
  const step = Math.round(0.85 * useWindowDimensions().width);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ClosetRecord>) => (
      <ClosetCard user={item} scrollDisabled containerStyle={{ width: step - MARGIN, marginLeft: MARGIN }} />
    ),
    [step],
  );
  // Must stay below the hooks, which React needs in the same order on each render.
  if (!closets.length && !instead) return null;
  return (
    <View style={styles.section}>
      <CarouselHeader title={title} onViewAllPress={onViewAllPress} />
      {closets.length ? (
        <Carousel
          items={closets}
          step={step}
          initialNumToRender={2}
          renderItem={renderItem}
          contentStyle={styles.content}
        />
      ) : (
        instead
      )}
    </View>
  );
});

const MARGIN = 10;

const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  content: { paddingTop: 5, paddingRight: MARGIN },
});
