import { useEffect, useMemo, useState } from 'react';
import { AppState, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { BannerRecord } from '~/base/records/home';
import { useInView } from '~/platform/inView';
import { useAppSelector } from '~/state/hooks';
import { useOpenLink } from '~/blocks/banners/useOpenLink';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ThemeColors } from '~/ui/theme';
import { LoopingPager } from './LoopingPager';

const EVERY = 5000;

function useIsInForeground() {
  const [active, setActive] = useState(true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setActive(state === 'active'));
    return () => subscription.remove();
  }, []);
  return active;
}

interface BannerProps {
  banner: BannerRecord;
  label?: string;
  /** Whether to load the picture now. */
  load: boolean;
  onLoadEnd: () => void;
}

/** An advertisement. Without a label it can't be pressed, and screen readers skip it. */
function Banner({ banner: { url, media }, label, load, onLoadEnd }: BannerProps) {
  const open = useOpenLink();
  const picture = (
    <RemotePicture
      source={load ? media?.original : undefined}
      onLoadEnd={onLoadEnd}
      contentFit="contain"
      accessible={!!label && !url}
      accessibilityLabel={(!url && label) || ''}
      style={styles.picture}
    />
  );
  if (!url || !label) return picture;
  return (
    <Press label={label} onPress={() => open(url)}>
      {picture}
    </Press>
  );
}

/**
 * The advertisements at the top of the home page. Their space is reserved before they are loaded, so that the rest of
 * the page doesn't move.
 */
export function ImageBannerCarousel() {
  const width = Math.round(useWindowDimensions().width);
  const isInForeground = useIsInForeground();
  const isInView = useInView() && isInForeground;
  const all = useAppSelector(({ home }) => home.banners);
  const banners = useMemo(
    () => (all ?? []).filter(({ type, media }) => type === 'ImageBanner' && media),
    [all],
  );
  // The other pictures are loaded after the visible one, which therefore appears sooner on a slow network.
  const [firstCame, setFirstCame] = useState(false);
  const count = banners.length;
  if (all && !count) return null;

  const draw = (i: number, isCopy?: boolean) =>
    banners[i] && (
      <Banner
        banner={banners[i]}
        label={isCopy ? undefined : `Publicidad ${i + 1} de ${count}`}
        load={firstCame || (i === 0 && !isCopy)}
        onLoadEnd={() => setFirstCame(true)}
      />
    );
  return (
    <View style={[styles.frame, { height: width / 2 }]}>
      {count > 1 ? (
        <LoopingPager key={count} count={count} render={draw} every={EVERY} inView={isInView} />
      ) : (
        draw(0)
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: ThemeColors.backgroundGrey },
  picture: { width: '100%', aspectRatio: 2 },
});
