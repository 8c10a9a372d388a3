import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import type { Identified, SocialTotals } from './families';
import { emptyTabs, type MyProductsTab, type Tab } from './tabs';

export interface ProfileState extends Record<MyProductsTab, Tab> {
  status: string | null;
  loading: boolean;

  /** Everyone the user follows, and when the list was loaded. */
  allFollowedUsers: Identified[];
  socialLastSync: string | null;
  /** The pages of closets that "Social" shows. */
  followedUsers: ClosetRecord[];
  followerUsers: ClosetRecord[];
  socialTotals: Partial<SocialTotals>;
  /** `followedUsers` is not whom she follows: not loaded yet, only those with a promotion, or changed since. */
  socialUpdateRequired: boolean;

  /** The user's favourite products, and when the list was loaded. */
  favouriteProductsIds: Identified[];
  favouriteProductsLastSync: string | null;
  favouriteProductsLoading: boolean;
  /** Products on which the user made an offer. */
  offers: ProductRecord[];

  /** How many products have an offer that waits, as they were last counted. */
  offersTotal?: number;
  /** The one that "Mis productos" shows. */
  activeTab: MyProductsTab;
}

export const initialProfile: ProfileState = {
  status: null,
  loading: false,

  allFollowedUsers: [],
  socialLastSync: null,
  followedUsers: [],
  followerUsers: [],
  socialTotals: {},
  socialUpdateRequired: true,

  favouriteProductsIds: [],
  favouriteProductsLastSync: null,
  favouriteProductsLoading: false,
  offers: [],

  ...emptyTabs,
  activeTab: 'sellingProducts',
};
