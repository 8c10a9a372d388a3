import type { ClosetType, UserRole } from '../roles';

// Filters list the entries of each table in this order.

export const closetTypeLabels = {
  ROLE_PREMIUM: 'Premium',
  ROLE_CELEBRITY: 'Celebrity',
  ROLE_VIP: 'VIP',
  ROLE_SHOWROOM: 'Showroom',
  ROLE_MARKETPLACE: 'Marketplace',
} satisfies Partial<Record<ClosetType, string>>;

export const SubTypeRoles = {
  ROLE_RESELLER: 'ZAR EDU',
  ROLE_SOLIDARY: 'Solidaria',
} satisfies Partial<Record<UserRole, string>>;

export const USERS_FILTER_CLOSET_TYPE = {
  ROLE_PREMIUM: 'Premium',
  ROLE_CELEBRITY: 'Celebrities',
  ROLE_VIP: 'VIP',
  ROLE_SHOWROOM: 'Showrooms',
} satisfies Partial<Record<ClosetType, string>>;

/** The lists on a closet's page. Each opens when its count is pressed. */
export type ClosetTab = 'products' | 'followers' | 'following' | 'favourites';
