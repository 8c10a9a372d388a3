/*
 * Turns the market's users into the records that the app receives: the profile, the card of a
 * closet, the public statistics and the smaller parts they share. `userRecord` gives more when the
 * viewer is the user herself, while `closetRecord` and `publicStats` know no viewer and answer
 * everyone alike. Brands, sizes, carriers and regions are stored as ids and looked up on each
 * call; an id that isn't found is left out or becomes null. Nothing here changes the user or the
 * market.
 */
import type { PublicStatsRecord, UserRecord } from '~/base/records/account';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { PromotionRecord } from '~/base/records/promotion';
import type { HomeAddress } from '~/base/records/shipping';
import type { ClosetType } from '~/base/roles';
import { stamp } from '../core/clock';
import type { Market, User } from './model';
import { productMedia, userMedia } from './photos';
import { byNewest, isOnSale, isShown } from './products';
import { averageStars } from './reviews';

/**
 * The order decides: a user with several of these roles gets the type that comes first here, so
 * ROLE_SHOWROOM and ROLE_VIP together give ROLE_VIP.
 */
export const closetTypes = [
  'ROLE_PREMIUM',
  'ROLE_CELEBRITY',
  'ROLE_VIP',
  'ROLE_SHOWROOM',
  'ROLE_MARKETPLACE',
  'ROLE_SOLIDARY',
] as const satisfies ClosetType[];
/** The type of a closet; null for a plain user. */
export const closetTypeOf = (user: User) => closetTypes.find((kind) => user.roles.includes(kind)) ?? null;

/**
 * An id of null matches no entry and so gives null, just like an unknown id. That lets a size
 * which was never chosen pass through without a check.
 */
const named = <T extends { id: number; name: string }>(list: T[], id: number | null) => {
  const found = list.find((one) => one.id === id);
  return found ? { id: found.id, name: found.name } : null;
};

/** A closet's promotion as its owner sees it: also before it starts, but not after its end. */
export function promotionOf({ promotion }: User): PromotionRecord | null {
  if (!promotion || promotion.ends.getTime() <= Date.now()) return null;
  // The two dates are taken out of `rest`, so that the record has them only in stamped form, under
  // their other names.
  const { starts, ends, ...rest } = promotion;
  return { ...rest, date_start: stamp(starts), date_end: stamp(ends) };
}

export function runningPromotion({ promotion }: User): User['promotion'] {
  const now = Date.now();
  // The moment of the start belongs to the promotion, the moment of the end doesn't. `promotionOf`
  // draws the same line at the end, so both turn null together.
  return promotion && promotion.starts.getTime() <= now && now < promotion.ends.getTime() ? promotion : null;
}

/** A closet's promotion as buyers see it: only while it is running. */
export const shownPromotion = (user: User) => (runningPromotion(user) ? promotionOf(user) : null);

export const carriersOf = (market: Market, user: User) =>
  market.carriers.filter((carrier) => user.carriers.includes(carrier.id));

/**
 * Gives an object to spread, so that a user without a picture has no `media` key at all.
 */
const picture = (user: User) => (user.picture ? { media: userMedia(user.picture) } : {});

/** The short form of a user, as the author of a comment, an offer or a review. */
export const personRecord = (user: User) => ({ id: user.id, username: user.username, ...picture(user) });

export const subTypesOf = ({ roles }: User) =>
  roles.filter((role) => role === 'ROLE_RESELLER' || role === 'ROLE_SOLIDARY');

/** The address from which a seller sends parcels and to which returns go. */
export function homeOf(market: Market, { sellingAddress: address }: User): HomeAddress | null {
  const region = market.localities.find((one) => one.id === address?.region);
  // There is no home either if the stored region isn't among the market's localities, even though
  // the rest of the address is there.
  if (!address || !region) return null;
  const { street, number, additional, postalCode } = address;
  return { region, street, number: number ?? '', additional, postal_code: postalCode };
}

export function sellingAddress(market: Market, user: User, own = false) {
  const home = homeOf(market, user);
  // Others learn only the region; the street, number and postal code stay with the owner.
  if (!own) return home && { region: home.region };
  // `homeOf` turns a missing number into an empty string, and here the owner gets the stored value
  // back. The `!` holds because `home` is null whenever there is no address.
  return home && { ...home, number: user.sellingAddress!.number };
}

/** A user's profile. The user herself gets more of it than others do. */
export function userRecord(market: Market, user: User, viewer?: User): UserRecord {
  // Compares objects, not ids, so the viewer has to be the very object that the market holds.
  // Without a viewer the public form is returned.
  const own = user === viewer;
  return {
    id: user.id,
    username: user.username,
    first_name: user.firstName,
    last_name: user.lastName,
    type: closetTypeOf(user),
    roles: user.roles,
    sub_types: subTypesOf(user),
    ...picture(user),
    description: user.description,
    creation_date: stamp(user.created),
    last_activity: stamp(user.lastActivity),
    following_total: user.following.size,
    average_review_stars: averageStars(user),
    selling_address: sellingAddress(market, user, own),
    shipping_carrier: carriersOf(market, user),
    brands: user.brands.flatMap((id) => named(market.brands, id) ?? []),
    size_top: named(market.sizes, user.sizes.top),
    size_bottom: named(market.sizes, user.sizes.bottom),
    size_shoes: named(market.sizes, user.sizes.shoes),
    user_profiles: user.interests,
    promotion: own ? promotionOf(user) : shownPromotion(user),
    sanctions: user.sanctions,
    ...(own && user.payout),
    ...(own && user.partner && { partner: { id: user.partner.id, active_program: user.partner.active } }),
  };
}

const SHOWN_IN_A_CARD = 10;

export function closetRecord(user: User): ClosetRecord {
  // `filter` makes a new array, so the sorting leaves the order of the user's own list as it is.
  const products = user.products.filter(isOnSale).sort(byNewest).slice(0, SHOWN_IN_A_CARD);
  return {
    ...personRecord(user),
    type: closetTypeOf(user),
    roles: user.roles,
    followers_total: user.followers.size,
    promotion: shownPromotion(user),
    products: products.map(({ id, photos: [photo] }) => ({
      id,
      main_image: photo ? { product_small: productMedia(photo).product_small } : null,
    })),
  };
}

/**
 * With 12 earlier sales and three in the list, two of them finalized, the result is 14.
 */
export const finishedSales = ({ sales, earlierSales }: User) =>
  earlierSales + sales.filter(({ finalized }) => finalized).length;

/**
 * A favourite counts only while its product passes `isShown`, so the total can be lower than the
 * number of stored likes.
 */
export function publicStats(user: User): PublicStatsRecord {
  return {
    total_products: user.products.filter(isOnSale).length,
    total_followers: user.followers.size,
    total_favourites: [...user.favourites.keys()].filter(isShown).length,
    total_sales: finishedSales(user),
    total_reviews: user.reviews.length,
    last_activity: stamp(user.lastActivity),
  };
}
