import type { UserRecord } from '~/base/records/account';
import type { BannerLocation, BannerRecord } from '~/base/records/home';

interface Place {
  location: BannerLocation;
  /** A banner for a live event comes first. */
  liveEnabled?: boolean;
  user: Partial<Pick<UserRecord, 'id' | 'type'>>;
}

const isTargeted = ({ sellers, user_types }: BannerRecord) => !!sellers?.length || !!user_types?.length;

/** The banner for this user with the lowest `priority`, otherwise the banner for everybody with the highest one. */
function best(banners: BannerRecord[], { id, type }: Place['user']): BannerRecord | undefined {
  const hers = banners.filter(
    ({ sellers, user_types }) =>
      sellers?.some((seller) => seller === id) || user_types?.some((kind) => kind === type),
  );
  if (hers.length) return hers.sort((a, b) => a.priority - b.priority)[0];
  return banners.filter((banner) => !isTargeted(banner)).sort((a, b) => b.priority - a.priority)[0];
}

/** Chooses the one text banner that a user sees in a place. */
export function chooseBanner(banners: BannerRecord[], { location, liveEnabled, user }: Place) {
  const at = (place: BannerLocation) =>
    best(
      banners.filter((banner) => banner.type === 'TextBanner' && banner.location === place),
      user,
    );
  return (liveEnabled ? at('LIVE_GENERAL_LOCATIONS') : undefined) ?? at(location);
}
