/*
 * Builds the requests for followed users, followers, favourites, the user's own offers and a
 * communication preference. Each creator ties an action family to a function that turns the
 * arguments into a description of the request: the call, the expected status and `done`, which
 * shapes the payload of the success action. The lists take their payload from the response body,
 * while the changes hand back what the caller passed in.
 */
import type { NotificationPreferences } from '~/base/records/account';
import type { ProductRecord } from '~/base/records/product';
import * as account from '../auth/accountFamilies';
import { authService } from '../auth/service';
import { EVENT_ADD_TO_FAVOURITES, sendMarketingEvent, type MarketingData } from '../core/marketing';
import { list, search, type Raw } from '../core/body';
import { creator } from '../core/request';
import type { AppState } from '../store';
import * as f from './families';
import { profileService, type Closets } from './service';

/**
 * True while the profile's status is still the `requested` type of the given steps. The two loads
 * that fetch a whole list use it as their `unless` condition.
 */
const isRunning =
  ({ requested }: { requested: { type: string } }) =>
  ({ profile }: AppState) =>
    profile.status === requested.type;

/**
 * Shapes a page of closets for the two paged lists of people, so that both payloads have the same
 * fields.
 */
const people = (body: Raw<Closets>, append: boolean) => {
  const { totals, items } = search(body, 'roles', 'products');
  return { totals, users: items, append };
};

export const getFollowedUsers = creator(
  f.getFollowed,
  (page: number, pageSize: number, promotion: boolean = false) => ({
    call: () => profileService.getFollowed(page, pageSize, promotion),
    expect: 200,
    // Page 1 gives `append` false and page 2 gives true. `narrowed` records whether the promotion
    // filter was on, because the users alone don't show it.
    done: (body) => ({ payload: { ...people(body, page !== 1), narrowed: promotion } }),
    dialog: 'refusals',
    list: { append: page !== 1 },
  }),
);
export const getFollowerUsers = creator(
  f.getFollowers,
  (page: number, pageSize: number, promotion: boolean = false) => ({
    call: () => profileService.getFollowers(page, pageSize, promotion),
    expect: 200,
    done: (body) => ({ payload: people(body, page !== 1) }),
    dialog: 'refusals',
    list: { append: page !== 1 },
  }),
);
export const getAllFollowedUsers = creator(f.getAllFollowed, () => ({
  unless: isRunning(f.getAllFollowed),
  call: profileService.getAllFollowed,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
}));
export const followUser = creator(f.followUser, (userId: number) => ({
  call: () => profileService.followUser(userId),
  expect: 204,
  // A 204 response has no content, so the id comes from the argument.
  done: () => ({ payload: userId }),
  dialog: true,
}));
export const unfollowUser = creator(f.unfollowUser, (userId: number) => ({
  call: () => profileService.unfollowUser(userId),
  expect: 204,
  done: () => ({ payload: userId }),
  dialog: true,
}));

export const getFavouriteProductIds = creator(f.getFavouriteProductIds, () => ({
  unless: isRunning(f.getFavouriteProductIds),
  call: profileService.getFavouriteProductIds,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
}));
export const addToFavourites = creator(
  f.addToFavourites,
  (productId: number, product: ProductRecord, auth: NonNullable<MarketingData['auth']>) => ({
    call: () => profileService.addToFavourites(productId),
    expect: 204,
    done: () => ({ payload: productId }),
    dialog: true,
    // The event needs the whole product and `auth`, which is why the caller passes them along with
    // the id. The request itself sends only the id.
    after: () => sendMarketingEvent(EVENT_ADD_TO_FAVOURITES, { auth, product }),
  }),
);
export const removeFromFavourites = creator(f.removeFromFavourites, (productId: number) => ({
  call: () => profileService.removeFromFavourites(productId),
  expect: 204,
  done: () => ({ payload: productId }),
  dialog: true,
}));

export const getMyOffers = creator(f.getMyOffers, (page: number, pageSize: number, append: boolean) => ({
  call: () => profileService.getMyOffers(page, pageSize),
  expect: 200,
  // Here the caller decides about `append`. It isn't derived from the page number as in the lists
  // of people.
  done: (body) => ({ payload: { offers: list(body, 'offers', 'user', 'size'), append } }),
  list: { append },
}));

/** Changes one preference at a time: only the first key counts. */
export const updateCommunicationPreference = creator(
  account.updateCommunicationPreference,
  (data: { communicationsPreferences: Partial<NotificationPreferences> }) => ({
    call: () => authService.userInfo(data),
    expect: 200,
    // The payload is the data that was sent, not the response body.
    done: () => ({ payload: { data } }),
  }),
);

export const { cleanProfileStatus } = f;
