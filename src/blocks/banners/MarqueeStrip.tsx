import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { BannerRecord } from '~/base/records/home';
import { EndlessSlide } from '~/platform/EndlessSlide';
import { useReducedMotion } from '~/platform/motion';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** How long the text takes for one loop, in milliseconds. */
const ROUND = 12_000;

/**
 * A text that moves across the screen in an endless loop. If the user has reduced motion in the system's settings,
 * it stands still, on as many lines as it needs.
 */
export const MarqueeStrip = memo(function MarqueeStrip({ banner }: { banner?: BannerRecord | null }) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const still = useReducedMotion();
  if (!banner?.message) return null;
  if (still) {
    return (
      <View style={styles.strip}>
        <ZofBoldText fontSize={13} style={[styles.text, styles.still]}>
          {banner.message}
        </ZofBoldText>
      </View>
    );
  }

  // A short text is repeated until it fills the screen, and then as often
  // again, so that no gap appears while it moves.
  const repeats = width && width < window.width ? Math.ceil(window.width / width) : 1;
  return (
    <View style={styles.strip}>
      <EndlessSlide distance={width * repeats} duration={ROUND} style={styles.row}>
        {Array.from({ length: 2 * (repeats + 1) }, (_, i) => (
          <ZofBoldText
            key={i}
            fontSize={13}
            numberOfLines={1}
            aria-hidden={i > 0}
            onLayout={i ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={styles.text}
          >
            {banner.message}
          </ZofBoldText>
        ))}
      </EndlessSlide>
    </View>
  );
});

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    minHeight: 28,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#D2F226',
  },
  // Wide enough to have all copies of the text on one line.
  row: { width: 20_000, flexDirection: 'row' },
  text: { paddingHorizontal: 16, color: ThemeColors.black },
  still: { paddingVertical: 4, textAlign: 'center' },
});
