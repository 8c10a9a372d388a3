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
  /**
   * `followedUsers` has to be loaded again: it is empty, contains only closets with a promotion, or the user
   * has followed or unfollowed somebody since.
   */
  socialUpdateRequired: boolean;

  /** The user's favourite products, and when the list was loaded. */
  favouriteProductsIds: Identified[];
  favouriteProductsLastSync: string | null;
  favouriteProductsLoading: boolean;
  /** Products for which the user has made an offer. */
  offers: ProductRecord[];

  /** How many of the user's own products had an unanswered offer at the server's last count. */
  offersTotal?: number;
  /** The open tab of "Mis productos". */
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
