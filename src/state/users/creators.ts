import type { Id } from '~/base/address';
import type { ClosetSortCode } from '~/base/filters';
import type { ReviewRecord } from '~/base/records/catalogue';
import { statsNow } from '../auth/now';
import { items, list, lists, record, search } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { userService } from './service';

// Names for `list.of`. The store has one list of products and one of people for each closet. Several tabs of
// the closet's page load them, and only the latest request may fill them.
export const productsKey = (userId: Id) => `products of closet ${userId}`;
export const peopleKey = (userId: Id) => `people of closet ${userId}`;

export const getUsers = creator(f.getUsers, (query: string, append: boolean = false) => ({
  call: () => userService.getUsers(query),
  expect: 200,
  done: (body) => ({ payload: { users: search(body, 'roles', 'products'), append } }),
  list: { append },
}));
export const { resetUsers } = f;
export const saveFilters = (filters: f.BuyFilters) => f.saveFilters({ payload: filters });
export const saveSort = (sort: ClosetSortCode | null) => f.saveSort({ payload: sort });

export const getUserId = creator(f.getUserId, (username: string) => ({
  call: () => userService.getUserId(username),
  expect: 200,
  done: (body) => ({ payload: { data: record(body, 'id') } }),
  dialog: 'refusals',
}));
export const getUserInfo = creator(f.getUserInfo, (userId: Id) => ({
  call: () => userService.getUserInfo(userId),
  expect: 200,
  done: (body) => ({ payload: { data: record(body, 'id', 'username', 'roles'), userId } }),
  dialog: 'refusals',
}));
export const getUserPublicInfo = creator(f.getUserPublicInfo, (userId: Id) => ({
  call: () => userService.getUserPublicInfo(userId),
  expect: 200,
  done: (body) => ({ payload: { data: record(body, 'total_products'), userId } }),
}));

export const getProductsOfUser = creator(
  f.getProductsOfUser,
  (userId: Id, query: string, append: boolean = false) => ({
    call: () => userService.getProductsOfUser(query),
    expect: 200,
    done: (body) => ({ payload: { data: search(body, 'user', 'size'), userId, append } }),
    list: { append, of: productsKey(userId) },
  }),
);
export const getProductsFavourite = creator(
  f.getUserFavouriteProducts,
  (userId: Id, offset: number, pageSize: number, append: boolean = false) => ({
    call: () => userService.getProductsFavourite(userId, offset, pageSize),
    expect: 200,
    done: (body) => ({ payload: { data: list(body, 'user', 'size'), userId, append } }),
    list: { append, of: productsKey(userId) },
  }),
);
export const getUserFollowers = creator(
  f.getUserFollowers,
  (userId: Id, page: number, pageSize: number, append: boolean = false) => ({
    call: () => userService.getUserFollowers(userId, page, pageSize),
    expect: 200,
    done: (body) => ({ payload: { data: search(body, 'roles', 'products'), userId, append } }),
    list: { append, of: peopleKey(userId) },
  }),
);
export const getUserFollowing = creator(
  f.getUserFollowing,
  (userId: Id, page: number, pageSize: number, append: boolean = false) => ({
    call: () => userService.getUserFollowing(userId, page, pageSize),
    expect: 200,
    done: (body) => ({ payload: { data: search(body, 'roles', 'products'), userId, append } }),
    list: { append, of: peopleKey(userId) },
  }),
);
/** Adds the reviews to those in the store. Empty the list with `saveReviews` before you load its first page. */
export const getUserReceivedReviews = creator(
  f.getUserReceivedReviews,
  (userId: Id, pageSize: number, page: number) => ({
    call: () => userService.getUserReceivedReviews(userId, pageSize, page),
    expect: 200,
    done: (body) => ({ payload: { data: list(body, 'author'), userId } }),
    list: { append: page !== 1, of: `reviews of closet ${userId}` },
  }),
);

/** Removes what was loaded of a closet. A page that shows the closet loads it again. */
export const resetProductsOfUser = (userId: Id) => f.resetProductsOfUser({ payload: { userId } });
export const saveReviews = (userId: Id, data: ReviewRecord[]) => f.saveReviews({ payload: { data, userId } });
/** Changes the number of followers without waiting for the server. */
export const saveFollowers = (userId: Id, followers: number) =>
  f.saveFollowers({ payload: { userId, followers } });

export const getUserTickets = creator(f.getTickets, (userId: number) => ({
  call: () => userService.getTickets(userId),
  expect: 200,
  done: (body) => ({ payload: { requests: items(lists(body, 'requests').requests, 'id', 'fields') } }),
  dialog: 'refusals',
}));

/** `taxId` has the form "NN-NNNNNNNN-N". */
export const updatePersonId = creator(f.updatePersonId, (taxId: string) => ({
  call: () => userService.updatePersonId(taxId),
  deed: ({ dispatch }) => ({ find: async () => (await dispatch(statsNow())).person_id === taxId }),
  expect: 204,
}));
/** Loads what the tax agency knows about this tax id: eleven digits, without dashes. */
export const getUserAfipInfo = creator(f.getUserAfipInfo, (taxId: string) => ({
  call: () => userService.getBillingInfo(taxId),
  expect: 200,
  done: (body) => ({ afipInfo: record(body) }),
}));
export const allowUserTagCreation = (value: f.TagCreation) => f.tagCreation({ payload: { value } });
