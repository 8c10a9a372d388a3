import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import type { Failure } from '../core/client';
import type { Identified, SocialTotals } from './families';
import type { MassiveResults } from './ownProductFamilies';
import { emptyTabs, type MyProductsTab, type Tab } from './tabs';

export interface ProfileState extends Record<MyProductsTab, Tab> {
  status: string | null;
  loading: boolean;
  loadingProducts: boolean;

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
  favouriteProducts: ProductRecord[];
  favouriteProductsUpdateRequired: boolean;
  /** Products on which the user made an offer. */
  offers: ProductRecord[];

  /** How many products have an offer that waits, as they were last counted. */
  offersTotal?: number;
  /** The one that "Mis productos" shows. */
  activeTab: MyProductsTab;
  /** The seller's last action failed; the message is for the dialog in which she acted. */
  error: boolean;
  errorMessage: string | null;
  massiveEditingResults: Partial<MassiveResults> & { error?: Failure };
}

export const initialProfile: ProfileState = {
  status: null,
  loading: false,
  loadingProducts: false,

  allFollowedUsers: [],
  socialLastSync: null,
  followedUsers: [],
  followerUsers: [],
  socialTotals: {},
  socialUpdateRequired: true,

  favouriteProductsIds: [],
  favouriteProductsLastSync: null,
  favouriteProductsLoading: false,
  favouriteProducts: [],
  favouriteProductsUpdateRequired: false,
  offers: [],

  ...emptyTabs,
  activeTab: 'sellingProducts',
  error: false,
  errorMessage: null,
  massiveEditingResults: {},
};
