import { memo, useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View, type ListRenderItemInfo } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { ClosetCard } from './ClosetCard';
import { Carousel } from '~/ui/carousels/Carousel';
import { CarouselHeader } from '~/ui/carousels/CarouselHeader';

interface ClosetCarouselSectionProps {
  closets?: readonly ClosetRecord[];
  title: string;
  onViewAllPress: () => unknown;
}

/** Closets side by side with what they sell; nothing where there are none. */
export const ClosetCarouselSection = memo(function ClosetCarouselSection(props: ClosetCarouselSectionProps) {
  const { closets, title, onViewAllPress } = props;
  const step = Math.round(0.85 * useWindowDimensions().width);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ClosetRecord>) => (
      <ClosetCard user={item} scrollDisabled containerStyle={{ width: step - MARGIN, marginLeft: MARGIN }} />
    ),
    [step],
  );
  if (!closets?.length) return null;
  return (
    <View style={styles.section}>
      <CarouselHeader title={title} onViewAllPress={onViewAllPress} />
      <Carousel
        items={closets}
        step={step}
        initialNumToRender={2}
        renderItem={renderItem}
        contentStyle={styles.content}
      />
    </View>
  );
});

const MARGIN = 10;

const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  content: { paddingTop: 5, paddingRight: MARGIN },
});
