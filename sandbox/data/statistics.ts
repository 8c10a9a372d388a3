import type { PrivateStatsRecord } from '../../src/base/records/account';
import { stamp } from '../core/clock';
import type { Market } from './market';
import { carriersOf, kindOf, promotionOf } from './records';
import type { User } from './users';

/** Read at every change of screen: nothing here may search through everything the market holds. */
export function privateStats(market: Market, user: User): PrivateStatsRecord {
  return {
    roles: user.roles,
    type: kindOf(user),
    name: user.firstName,
    last_name: user.lastName,
    email: user.emailVerified ? user.email : null,
    phone: user.phoneVerified ? user.phone : null,
    emailVerified: user.emailVerified,
    phoneVerified: user.phoneVerified,
    birth_date: user.birthDate && stamp(new Date(user.birthDate)),
    gender: user.gender,
    person_id: user.personId,
    stars: 0,
    account_total_balance: 0,
    total_products: 0,
    total_followers: 0,
    notifications_count: 0,
    zof_commission: 20,
    last_activity: stamp(user.lastActivity),
    hasPaymentAccount: Object.values(user.payout).some(Boolean),
    hasShippingOptions: user.carriers.length > 0,
    withraw_pending: false,
    payment_options: user.payout,
    shipping_options: carriersOf(market, user),
    promotion: promotionOf(user),
    communicationsPreferences: user.preferences,
    first_purchase_date: null,
    products_favourite_last_updated: null,
    users_following_last_updated: null,
    COUNTERS_GROUP_BUYING: [],
    COUNTERS_GROUP_SELLING: [],
    COUNTERS_GROUP_PRODUCTS: [],
    COUNTERS_GROUP_COMMENTS: { buyer: { unseen: 0 }, seller: { unseen: 0 } },
  };
}
