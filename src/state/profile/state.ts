import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { ClosetRecord } from '../../base/records/catalogue';
import type { ProductRecord } from '../../base/records/product';
import type { Id, SocialTotals } from './families';

export interface ProfileState {
  status: string | null;
  loading: boolean;
  loadingProducts: boolean;

  /** Everyone the user follows, and when the list was loaded. */
  allFollowedUsers: Id[];
  socialLastSync: string | null;
  /** The pages of closets that "Social" shows. */
  followedUsers: ClosetRecord[];
  followerUsers: ClosetRecord[];
  socialTotals: Partial<SocialTotals>;
  /** The closets that the user follows have changed since their first page was loaded. */
  socialUpdateRequired: boolean;

  /** The user's favourite products, and when the list was loaded. */
  favouriteProductsIds: Id[];
  favouriteProductsLastSync: string | null;
  favouriteProductsLoading: boolean;
  favouriteProducts: ProductRecord[];
  favouriteProductsUpdateRequired: boolean;
}
export type On = ActionReducerMapBuilder<ProfileState>;

export const initialProfile: ProfileState = {
  status: null,
  loading: false,
  loadingProducts: false,

  allFollowedUsers: [],
  socialLastSync: null,
  followedUsers: [],
  followerUsers: [],
  socialTotals: {},
  socialUpdateRequired: false,

  favouriteProductsIds: [],
  favouriteProductsLastSync: null,
  favouriteProductsLoading: false,
  favouriteProducts: [],
  favouriteProductsUpdateRequired: false,
};
