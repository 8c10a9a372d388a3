/*
 * Shows one of the store's banners, picked by `chooseBanner`, and keeps that pick in its own
 * state, so that a later load doesn't swap the text under the reader. The pick is stored with the
 * user's id, and another id makes it void. While the store has no banners, an effect requests
 * them. The banner's `url` decides whether the box can be pressed, its location whether it gets
 * the look of a live event.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { BannerRecord, BannerLocation as Location } from '~/base/records/home';
import { useReducedMotion } from '~/platform/motion';
import { getBanners } from '~/state/home/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { chooseBanner } from './chooseBanner';
import { useOpenLink } from './useOpenLink';

/**
 * The `satisfies` clause demands an entry for each location, with its own name as the value.
 */
export const BannerLocation = {
  LIVE_GENERAL_LOCATIONS: 'LIVE_GENERAL_LOCATIONS',
  STORE_LOCATIONS: 'STORE_LOCATIONS',
  BUYER_LOCATIONS: 'BUYER_LOCATIONS',
  SELLER_LOCATIONS: 'SELLER_LOCATIONS',
  SELLING_LOCATIONS: 'SELLING_LOCATIONS',
  LOGIN_LOCATIONS: 'LOGIN_LOCATIONS',
} as const satisfies { [Name in Location]: Name };

interface TextBannerProps {
  location: Location;
  marginHorizontal?: number;
  style?: StyleProp<ViewStyle>;
  /** Shows the banner for a live event, if there is one, instead of the location's own banner. */
  liveEnabled?: boolean;
}

/**
 * The server's message for this place and this user, if there is one. It doesn't change while the
 * page is open, unless another user signs in.
 */
export function TextBanner({ location, marginHorizontal, style, liveEnabled }: TextBannerProps) {
  const dispatch = useAppDispatch();
  const open = useOpenLink();
  const banners = useAppSelector(({ home }) => home.banners);
  const user = useAppSelector(({ auth }) => auth.userDetails);
  const [kept, keep] = useState<{ banner: BannerRecord; reader?: number }>();
  // A guest has no id, so `reader` may be undefined too. Without the first test, an empty state
  // would count as a pick for her.
  const isKept = kept !== undefined && kept.reader === user.id;
  const banner = isKept ? kept.banner : chooseBanner(banners ?? [], { location, liveEnabled, user });
  // Setting state while rendering makes React render again at once. `isKept` is true by then, so
  // this happens once per pick. If no banner fits, nothing is kept, and a later load can still
  // fill the place.
  if (!isKept && banner) keep({ banner, reader: user.id });

  const isEmpty = !banners?.length;
  useEffect(() => {
    // The effect depends on a boolean, so an answer without banners doesn't start another request
    // from here.
    if (isEmpty) void dispatch(getBanners());
  }, [isEmpty, dispatch]);

  if (!banner?.message) return null;
  const { url, message } = banner;
  // Tests the banner and not `liveEnabled`, because the choice falls back to the location's own
  // banner.
  const isLive = banner.location === BannerLocation.LIVE_GENERAL_LOCATIONS;
  const box = [styles.box, isLive && styles.live, { marginHorizontal }, style];
  const text = isLive ? <LiveText message={message} /> : <Message>{message}</Message>;
  if (!url) return <View style={box}>{text}</View>;
  return (
    <Press label={message} onPress={() => open(url)} style={box}>
      {text}
    </Press>
  );
}

const Message = ({ children, white }: { children: string; white?: boolean }) => (
  <ZofMediumText fontSize={16} style={[styles.message, white && styles.white]}>
    {children}
  </ZofMediumText>
);

/** The dot blinks, unless the user has reduced motion in the system's settings. */
function LiveText({ message }: { message: string }) {
  const [lit, setLit] = useState(false);
  const still = useReducedMotion();
  useEffect(() => {
    if (still) return;
    const blink = setInterval(() => setLit((before) => !before), 1000);
    return () => clearInterval(blink);
  }, [still]);
  // `lit` may still be true when motion gets reduced, so `still` is tested here as well.
  return <Message white>{`${lit && !still ? '⚪' : '🔴'} ${message}`}</Message>;
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    minHeight: 44,
    justifyContent: 'center',
    marginBottom: 20,
    padding: 10,
    borderRadius: 6,
    backgroundColor: 'rgba(239, 235, 106, 0.5)',
  },
  live: { backgroundColor: ThemeColors.liveRed },
  message: { textAlign: 'center', color: ThemeColors.zofRed },
  white: { color: ThemeColors.white },
});
