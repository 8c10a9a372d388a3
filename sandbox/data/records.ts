import type { PublicStatsRecord, UserRecord } from '../../src/base/records/account';
import type { ClosetRecord } from '../../src/base/records/catalogue';
import type { PromotionRecord } from '../../src/base/records/promotion';
import { stamp } from '../core/clock';
import type { Market } from './market';
import { userMedia } from './photos';
import type { User } from './users';

const kinds = [
  'ROLE_PREMIUM',
  'ROLE_CELEBRITY',
  'ROLE_VIP',
  'ROLE_SHOWROOM',
  'ROLE_MARKETPLACE',
  'ROLE_SOLIDARY',
];
/** The kind of a closet; null for a plain user's. */
export const kindOf = (user: User) => user.roles.find((role) => kinds.includes(role)) ?? null;

const named = <T extends { id: number; name: string }>(list: T[], id: number | null) => {
  const found = list.find((one) => one.id === id);
  return found ? { id: found.id, name: found.name } : null;
};

export function promotionOf({ promotion }: User): PromotionRecord | null {
  if (!promotion) return null;
  const { starts, ends, ...rest } = promotion;
  return { ...rest, date_start: stamp(starts), date_end: stamp(ends) };
}

export const carriersOf = (market: Market, user: User) =>
  market.carriers.filter((carrier) => user.carriers.includes(carrier.id));

const picture = (user: User) => (user.picture ? { media: userMedia(user.picture) } : {});

function sellingAddress(market: Market, { sellingAddress: address }: User, own: boolean) {
  const region = market.localities.find((one) => one.id === address?.region);
  if (!address || !region) return null;
  const { street, number, additional, postalCode } = address;
  return own ? { region, street, number, additional, postal_code: postalCode } : { region };
}

/** The owner sees more of it than others. */
export function userRecord(market: Market, user: User, viewer?: User): UserRecord {
  const own = user === viewer;
  return {
    id: user.id,
    username: user.username,
    first_name: user.firstName,
    last_name: user.lastName,
    type: kindOf(user),
    roles: user.roles,
    sub_types: user.roles.filter((role) => role === 'ROLE_RESELLER' || role === 'ROLE_SOLIDARY'),
    ...picture(user),
    description: user.description,
    creation_date: stamp(user.created),
    last_activity: stamp(user.lastActivity),
    following_total: 0,
    average_review_stars: null,
    selling_address: sellingAddress(market, user, own),
    shipping_carrier: carriersOf(market, user),
    brands: market.brands.filter((brand) => user.brands.includes(brand.id)),
    size_top: named(market.sizes, user.sizes.top),
    size_bottom: named(market.sizes, user.sizes.bottom),
    size_shoes: named(market.sizes, user.sizes.shoes),
    user_profiles: user.interests,
    promotion: promotionOf(user),
    sanctions: user.sanctions,
    ...(own && user.payout),
  };
}

export function closetRecord(user: User): ClosetRecord {
  return {
    id: user.id,
    username: user.username,
    type: kindOf(user),
    roles: user.roles,
    ...picture(user),
    followers_total: 0,
    promotion: promotionOf(user),
    products: [],
  };
}

export function publicStats(user: User): PublicStatsRecord {
  return {
    total_products: 0,
    total_followers: 0,
    total_favourites: 0,
    total_sales: 0,
    total_reviews: 0,
    last_activity: stamp(user.lastActivity),
  };
}
