/*
 * Gathers what the app shows a user about her own account into one record: identity, contact data,
 * totals, payment and shipping options, and the counters for purchases, sales, products and
 * comments. The values are worked out anew on each call from what the user object holds, mostly by
 * helpers, and the market itself serves only to look up her carriers.
 */
import type { PrivateStatsRecord } from '~/base/records/account';
import { stamp } from '../core/clock';
import type { Market, User } from './model';
import { countUnseen } from './notifications';
import { countByStatus, isOnSale } from './products';
import { carriersOf, closetTypeOf, promotionOf } from './records';
import { averageStars } from './reviews';
import { toReview } from '../trade/afterwards';
import { firstPaid } from '../trade/discounts';
import { countBought, countSold } from '../trade/lists';
import { balanceOf } from '../trade/money';
import { runningWithdrawal } from '../trade/withdrawals';

/** The app requests this at every change of screen, so nothing here may search the whole market. */
export function privateStats(market: Market, user: User): PrivateStatsRecord {
  // If nothing waits for a review, the record has no `pending_review` key at all.
  const unreviewed = toReview(user);
  // Without a paid purchase this is undefined, and the record passes that on instead of stamping
  // it.
  const firstPurchase = firstPaid(user)?.accredited;
  // An e-mail address or phone number is given only once it is verified. `stars` is 0 where the
  // public profile has null. `promotionOf` is used because the owner also sees a promotion that
  // hasn't started. One filled-in payout value is enough for `hasPaymentAccount`, whereas an
  // object with only empty values doesn't count. Unseen comments are counted by role: her own
  // threads as a buyer, and those under her products as a seller.
  return {
    roles: user.roles,
    type: closetTypeOf(user),
    name: user.firstName,
    last_name: user.lastName,
    email: user.emailVerified ? user.email : null,
    phone: user.phoneVerified ? user.phone : null,
    emailVerified: user.emailVerified,
    phoneVerified: user.phoneVerified,
    birth_date: user.birthDate && stamp(new Date(user.birthDate)),
    gender: user.gender,
    person_id: user.personId,
    stars: averageStars(user) ?? 0,
    account_total_balance: balanceOf(user).total,
    total_products: user.products.filter(isOnSale).length,
    total_followers: user.followers.size,
    notifications_count: countUnseen(user),
    zof_commission: user.commission,
    last_activity: stamp(user.lastActivity),
    hasPaymentAccount: Object.values(user.payout).some(Boolean),
    hasShippingOptions: user.carriers.length > 0,
    withraw_pending: !!runningWithdrawal(user),
    payment_options: user.payout,
    shipping_options: carriersOf(market, user),
    promotion: promotionOf(user),
    communicationsPreferences: user.preferences,
    ...(unreviewed && { pending_review: { id: unreviewed.id } }),
    first_purchase_date: firstPurchase && stamp(firstPurchase),
    products_favourite_last_updated: user.favouritesChanged && stamp(user.favouritesChanged),
    users_following_last_updated: user.followingChanged && stamp(user.followingChanged),
    COUNTERS_GROUP_BUYING: countBought(user),
    COUNTERS_GROUP_SELLING: countSold(user),
    COUNTERS_GROUP_PRODUCTS: countByStatus(user),
    COUNTERS_GROUP_COMMENTS: {
      buyer: { unseen: user.threads.filter((thread) => !thread.seenByBuyer).length },
      seller: {
        unseen: user.products.flatMap(({ threads }) => threads).filter((thread) => !thread.seenBySeller)
          .length,
      },
    },
  };
}
